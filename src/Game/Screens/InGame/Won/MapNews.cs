namespace Brackenride;

/// <summary>What waits for the player on the level map after a ride: a chest, or else a bonus level that has just opened.</summary>
/// <param name="Picture">The thing itself.</param>
sealed record MapNews(string Title, string Name, Sprite Picture)
{
    /// <summary>Called at the goal, before the ride's stars are kept. Null when only the next level waits.</summary>
    public static MapNews? Find(int finished)
    {
        var levels = LevelDataManager.Instance;
        if (!levels.Exists() || !levels.DoesLevelExist(finished)) return null;
        if (MapRewards.All.FirstWaiting(Math.Max(levels.GetLevelOrderNumber(finished), levels.GetHighestOpenLevelNumber())) is { Reward: var reward })
            return new("Open your chest", reward.GetRewardPreviewContainerName(), ChestMarker.ChestOf(reward));
        if (levels.GetIsBonusLevel(finished) || levels.IsLevelCompleted(finished) || levels.GetIndexOfBonusLevel(finished) is not (>= 0 and var bonus))
            return null;
        return new("New bonus level", levels.GetLevelName(bonus), LevelPhotos.Of(levels.GetLevelData(bonus)));
    }
}
