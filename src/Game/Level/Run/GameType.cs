namespace Brackenride;

/// <summary>What a run is ridden for. All but <see cref="SinglePlayer"/> count as versus.</summary>
public enum GameType
{
    Null = 0,
    SinglePlayer = 1,
    Tournament = 2,
    Ranked = 3,
    FriendlyChallenge = 4,

    /// <summary>Watching one or two recorded drives.</summary>
    Repaly = 5,
    Event = 6,
}
