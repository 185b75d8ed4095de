namespace Brackenride;

public sealed partial class Road
{
    public enum RaycastSmoothing { None, UseMaxValue, Smooth }

    /// <summary>The surface, and how it follows the ground.</summary>
    public sealed class RoadParameters
    {
        public Material? Material;

        /// <summary>Metres.</summary>
        public float Width = 6;

        public bool RaycastToGround = true;

        /// <summary>Metres.</summary>
        public float AboveGroundAmount = 2;

        /// <summary>Takes only what is tagged "terrain" for ground.</summary>
        public bool RaycastOnlyTerrain;

        public RaycastSmoothing RaycastSmoothingType = RaycastSmoothing.Smooth;

        /// <summary>Pairs of points to each side.</summary>
        public int SmoothingWindow = 3;
    }

    /// <summary>The slope beside a road, down to the ground.</summary>
    public sealed class BankParameters
    {
        public bool DrawRoadBanks = true;
        public Material? Material;
        public float UvScale = 1;

        /// <summary>Metres from the road's edge to the bank's foot.</summary>
        public float Height = 50;

        /// <summary>Degrees by which it bends down; 90 is a wall.</summary>
        public float Angle = 90;

        /// <summary>Above 0.01 the same seed gives other segments. No bank turns by it.</summary>
        public float RandomAngleAmount;

        /// <summary>Metres by which its segments differ at the most.</summary>
        public float MaxRandomTriangleDeltaSize;

        /// <summary>Segments from edge to foot: the more there are, the rounder it is.</summary>
        public int TriCount = 1;
    }

    public sealed class MeshOptimizationParameters
    {
        /// <summary>Metres from one pair of points to the next.</summary>
        public float TriangleSize = 10;

        /// <summary>Metres after which another mesh begins.</summary>
        public float SplitMeshSize = 200;
    }

    /// <summary>A road that was laid out before.</summary>
    public sealed class DONT_TOUCH_RoadData
    {
        /// <summary>In the world, in pairs: the left edge, then the right one.</summary>
        public List<Vector3> RoadPoints = [];

        /// <summary>Lets the banks look the same each time. 0 until it is chosen.</summary>
        public long RoadBankSeed;

        /// <summary>Where the road's object stood then.</summary>
        public Vector3 PiecePathPosition;
    }
}
