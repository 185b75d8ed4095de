namespace Brackenride;

public sealed partial class TrainCreator
{
    /// <summary>How a railway runs over the map, and how finely its heights are given.</summary>
    public sealed class PathParameters
    {
        /// <summary>Height points a metre.</summary>
        public float BallFrequency = 0.5f;

        /// <summary>Laid end to end from the builder's place, in the direction that it faces.</summary>
        public List<TrackPiece> TrackPieces = [];
    }

    /// <summary>One stretch of a railway: straight, or an arc that turns right by positive degrees.</summary>
    public sealed class TrackPiece
    {
        public enum PieceType { Null, Straight, Circle }

        public PieceType Type = PieceType.Straight;

        /// <summary>Of straight pieces.</summary>
        public float Length;

        /// <summary>Of arcs; so is the angle.</summary>
        public float Radius;

        public float Angle;

        public bool IsLine => Type == PieceType.Straight;
    }
}
