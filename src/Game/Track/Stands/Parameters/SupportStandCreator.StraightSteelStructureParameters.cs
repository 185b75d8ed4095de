namespace Brackenride;

public sealed partial class SupportStandCreator
{
    /// <summary>Square lattices of steel. In metres.</summary>
    public sealed class StraightSteelStructureParameters
    {
        /// <summary>Of a lattice's side.</summary>
        public float Width = 1;

        /// <summary>Of the block on top of each leg.</summary>
        public float BlockWidth = 1.2f;

        public float DistanceBetweenHorizontalBeams = 2;

        /// <summary>Degrees by which braces lean.</summary>
        public float HorizontalBeamAngle = 45;

        public float HorizontalBeamWidht = 0.05f;
    }
}
