namespace Brackenride;

public sealed partial class SupportStandCreator
{
    /// <summary>A tube across the track that rests in two rings on posts. In metres.</summary>
    public sealed class CylinderParameters
    {
        /// <summary>Of the tube; rings and posts have the stand's own.</summary>
        public MaterialType Material;
        public Material? OverridedMaterial;

        /// <summary>The tube is as thick as its square says.</summary>
        public float Radius = 0.7f;

        /// <summary>Points round the tube, of which the last is the first one again.</summary>
        public int NumberOfSides = 15;

        public float UvScale = 1;

        /// <summary>Of rings and posts.</summary>
        public float RibbonWidth = 0.2f;

        /// <summary>By which the tube reaches beyond its rings.</summary>
        public float OusideRibbonAmount = 0.5f;
    }
}
