namespace Brackenride;

public sealed partial class SupportStandCreator
{
    /// <summary>Poles in two rows with ledgers and diagonals between them. In metres.</summary>
    public sealed class ConstructionScaffoldingParameters
    {
        /// <summary>Along the stand's forward axis.</summary>
        public float Length = 30;

        /// <summary>From its top down.</summary>
        public float Height = 30;

        public float ScaffoldingVerticalDivision = 6;
        public float ScaffoldingHorizontalDivision = 7;
        public float ScalloldingBasePoleWidth = 0.25f;
        public float ScaffoldingSupportPoleWidth = 0.05f;

        /// <summary>How likely each diagonal is, 0 to 1.</summary>
        public float ScaffoldingDiagonalPercentage01 = 1;

        /// <summary>Its poles end at what they hold up, each in a coupler.</summary>
        public bool ScaffoldingTrimAboveStructure;

        /// <summary>Couplers where poles meet.</summary>
        public bool ScaffoldingDrawCornerBricks = true;

        public float ScaffoldingCornerBrickWidth = 0.35f;
    }
}
