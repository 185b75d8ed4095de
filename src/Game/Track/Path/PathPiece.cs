namespace Brackenride;

/// <summary>One stretch of a <see cref="PiecePath"/>: straight, or an arc that lies level.</summary>
public sealed class PathPiece
{
    public enum PieceType { Straight, Circle }

    public PieceType Type = PieceType.Straight;

    /// <summary>Of straight pieces.</summary>
    public float Length = 50;

    /// <summary>Of arcs; so is the angle. Positive degrees turn right.</summary>
    public float Radius = 15;

    public float Angle = 40;

    public bool IsLine => Type == PieceType.Straight;

    public bool IsCircle => Type == PieceType.Circle;

    public float GetPieceLength() => Type switch
    {
        PieceType.Straight => Length,
        PieceType.Circle => MathF.Abs(Angle / Vectors.DegreesPerRadian * Radius),
        _ => throw new NotImplementedException($"There is no path piece of the type {Type}."),
    };
}
