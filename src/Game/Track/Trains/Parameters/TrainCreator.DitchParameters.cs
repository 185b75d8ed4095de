namespace Brackenride;

public sealed partial class TrainCreator
{
    /// <summary>The bed of earth that rails lie on, and how it falls away on both sides. In metres.</summary>
    public sealed class DitchParameters
    {
        public bool CreateDitch = true;

        /// <summary>The cross-section of one side from its outer edge (0) to the rails (1): 1 is as high as they are, 0 as deep as it gets.</summary>
        public AnimationCurve Curve = new();

        public float ExtraWidthNextToRailroad = 0.5f;

        /// <summary>Of each side.</summary>
        public float Width = 6;

        public float Depth = 4;
        public float TrianglesPerMeter = 1;

        /// <summary>Degrees by which the track turns before another section is built.</summary>
        public float MaxAngle = 1;

        public float UvScale = 20;
        public TrainData.TerrainMaterial TerrainMaterial = TrainData.TerrainMaterial.Desert;
        public bool ShouldOverrideMaterial;
        public Material? OverridedMaterial;
    }
}
