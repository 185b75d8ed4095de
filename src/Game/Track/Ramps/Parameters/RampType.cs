namespace Brackenride;

/// <summary>What line a ramp follows.</summary>
public enum RampType
{
    /// <summary>A height profile over a straight run, or over the level's path.</summary>
    Curve,

    /// <summary>An arc of a standing circle.</summary>
    Circle,

    /// <summary>A full loop that leaves beside where it was entered.</summary>
    Loop,
}
