namespace Brackenride;

/// <summary>Where a recorded bike was at one moment, and what its rider pressed.</summary>
public struct TrackDataPoint
{
    /// <summary>Seconds on the opponents' clock.</summary>
    public float Time;

    /// <summary>Metres above the world's zero.</summary>
    public float Y;

    /// <summary>How far along the level, 0 at the start and 1 at the goal.</summary>
    public float Z;

    /// <summary>Degrees from the level's forward direction, positive with the nose up.</summary>
    public float AngleX;

    public bool Gas;
    public bool Brake;
    public bool FlipF;
    public bool FlipB;
    public bool Jump;
}
