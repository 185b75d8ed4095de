namespace Brackenride;

/// <summary>One place of the ranking, as the race service tells it.</summary>
public struct LeaderboardData
{
    public string name, flag;
    public int trophies;

    /// <summary>From 0; less where it isn't known.</summary>
    public int rank;

    public string playerId;

    public readonly bool IsLocalPlayer => playerId == RaceLink.PlayerId && playerId != "";
}
