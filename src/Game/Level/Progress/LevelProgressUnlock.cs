namespace Brackenride;

/// <summary>A reward that stands beside the way on the level map.</summary>
/// <param name="RewardID">What the save remembers it by: never change or reuse one.</param>
/// <param name="UnlocksAfterLevel">The place of the level that it stands behind.</param>
public sealed record LevelProgressUnlock(int RewardID, int UnlocksAfterLevel, RewardData Reward)
{
    /// <summary>The room that it takes on the map.</summary>
    public int RequiredPixelInLevelSelection { get; init; } = 25;
}
