namespace Brackenride;

/// <summary>How far the player has come in the weekly event.</summary>
public sealed class EventProgressData
{
    /// <summary>The event that this belongs to; -1 for none.</summary>
    public int ID;

    /// <summary>The week in which it began.</summary>
    public int FridaysSince;

    public int CurrentWins;
    public int CurrentLosses;
    public int HighestWins;

    /// <summary>1 for each step of the reward ladder whose prize was taken.</summary>
    public int[]? PrizesClaimed;

    public bool HasTriedEvent;
}
