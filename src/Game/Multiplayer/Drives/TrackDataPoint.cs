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

    /// <summary>
    /// In the steps of the compact form. That keeps rounded differences, whose errors would add up to metres on a slow ride:
    /// between places on its grid there are none.
    /// </summary>
    public readonly TrackDataPoint OnGrid()
    {
        return this with
        {
            Time = Round(Time, TrackData.TimeSteps),
            Y = Round(Y, TrackData.HeightSteps),
            Z = Round(Z, TrackData.WaySteps),
            AngleX = Round(AngleX, TrackData.AngleSteps),
        };

        static float Round(float value, int steps) => TrackData.CompressFloat(value, steps) / (float)steps;
    }
}
