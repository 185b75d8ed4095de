namespace Brackenride;

/// <summary>What a level's second round asks for besides reaching the goal, and how fast.</summary>
public sealed class SecondRoundLevelMissions
{
    public int FrontFlips = 1;
    public int BackFlips = 1;
    public int DoubleFlips;
    public int TripleFlips;

    /// <summary>Metres.</summary>
    public float WheelieDistance;

    /// <summary>Seconds, like the two below.</summary>
    public float ThreeStarTime;
    public float TwoStarTime;

    /// <summary>Whoever needs longer has failed.</summary>
    public float OneStarTime;
}
