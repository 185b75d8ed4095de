namespace Brackenride;

public sealed partial class SupportStandCreator
{
    public enum SupportStandType { None, AStand, Cylinder, ConstructionScaffolding, StraightSteelStructure, SingleStand }

    /// <summary>The first one stands for a material that the stand brings along itself.</summary>
    public enum MaterialType { None, Plank, Steel, WoodRailing, RustedSteel1, RustedSteel2, RustedSteel3, White }

    /// <summary>Measures that all kinds of stands share, in metres.</summary>
    public sealed class UniversalParameters
    {
        /// <summary>Makes what bears the load solid.</summary>
        public bool AddCollider = true;

        /// <summary>From the top down.</summary>
        public float Length = 20;

        /// <summary>From side to side.</summary>
        public float Width = 5;

        public float BeamWidth = 0.1f;
        public MaterialType Material = MaterialType.RustedSteel1;
        public Material? OverridedMaterial;

        /// <summary>Stands in the middle instead of at both sides.</summary>
        public bool CreateSingle;

        /// <summary>A row of stands instead of one.</summary>
        public bool CreateMultiple;

        public int NumberOfStands = 3;
        public float DistanceBetweenStands = 8;
    }
}
