namespace Brackenride;

/// <summary>The rewards along the level map, and which of them the player has taken.</summary>
/// <param name="LevelProgressUnlocks">In the order of the map.</param>
public sealed record LevelProgressUnlocksSO(IReadOnlyList<LevelProgressUnlock> LevelProgressUnlocks)
{
    static int HighestOpenLevel => LevelDataManager.Instance.GetHighestOpenLevelNumber();

    public static Dictionary<int, bool> GetCurrentClaimedList() => LocalDataManager.Instance.LevelProgressRewardsClaimed ?? [];

    public static bool IsRewardClaimed(LevelProgressUnlock unlock) => GetCurrentClaimedList().GetValueOrDefault(unlock.RewardID);

    /// <summary>Gives the player a reward and shows it.</summary>
    public void ClaimRewardWithID(int rewardId)
    {
        var claimed = GetCurrentClaimedList();
        if (claimed.GetValueOrDefault(rewardId))
        {
            Log.Info("ALREADY CLAIMED!");
            return;
        }
        if (GetRewardWithId(rewardId) is not { } unlock)
        {
            Log.Error($"There is no reward {rewardId} on the level map.");
            return;
        }
        claimed[rewardId] = true;
        LocalDataManager.Instance.LevelProgressRewardsClaimed = claimed;
        unlock.Reward.GetReward(equip: false, showRewardEffect: true, giveReplacementReward: true);
    }

    public void ClaimReward(LevelProgressUnlock unlock) => ClaimRewardWithID(unlock.RewardID);

    public static void ClaimRewardWithoutNotification(LevelProgressUnlock unlock) =>
        unlock.Reward.GetReward(equip: false, showRewardEffect: false, giveReplacementReward: true);

    /// <summary>Marks all that the player has passed as taken. The one at the last finished level still waits for its ceremony on the map.</summary>
    public void ClaimAllRewardsThatAreUnClaimed(bool grant)
    {
        var claimed = GetCurrentClaimedList();
        foreach (var unlock in LevelProgressUnlocks)
        {
            if (unlock.UnlocksAfterLevel >= HighestOpenLevel || claimed.GetValueOrDefault(unlock.RewardID)) continue;
            claimed[unlock.RewardID] = true;
            LocalDataManager.Instance.LevelProgressRewardsClaimed = claimed;
            if (grant) ClaimRewardWithoutNotification(unlock);
        }
    }

    /// <summary>The first one that waits for the player. It still has to be claimed.</summary>
    public LevelProgressUnlock? GetAndClaimUnlockedRewardIfExists() => FirstWaiting(HighestOpenLevel);

    /// <summary>The same for somebody who has finished a level.</summary>
    public LevelProgressUnlock? FirstWaiting(int finishedLevel)
    {
        var claimed = GetCurrentClaimedList();
        return LevelProgressUnlocks.FirstOrDefault(u => u.UnlocksAfterLevel <= finishedLevel && !claimed.GetValueOrDefault(u.RewardID));
    }

    public LevelProgressUnlock? GetNextReward() => LevelProgressUnlocks.FirstOrDefault(static u => u.UnlocksAfterLevel > HighestOpenLevel);

    public LevelProgressUnlock? GetRewardAtIndex(int level) => LevelProgressUnlocks.FirstOrDefault(u => u.UnlocksAfterLevel == level);

    public LevelProgressUnlock? GetRewardWithId(int rewardId) => LevelProgressUnlocks.FirstOrDefault(u => u.RewardID == rewardId);

    public LevelProgressUnlock? GetBikeUnlock() => LevelProgressUnlocks.FirstOrDefault(static u => u.Reward.storeItemType == RewardData.Type.Bike);

    public bool IsBikeUnlockClaimed() => GetBikeUnlock() is { } unlock && HighestOpenLevel >= unlock.UnlocksAfterLevel;

    public static void ClearRewardData() => LocalDataManager.Instance.LevelProgressRewardsClaimed = [];

    /// <summary>The room that all rewards take on the map. Only the whole map shows them.</summary>
    public int GetTotalAdditionOfScrollRectFromRewards(LevelSelectFilter filter) => GetTotalPixelsNeededUntilLevel(int.MaxValue, filter);

    /// <summary>The room that the rewards before a level take.</summary>
    public int GetTotalPixelsNeededUntilLevel(int level, LevelSelectFilter filter) =>
        filter == LevelSelectFilter.NoFilter
            ? LevelProgressUnlocks.TakeWhile(u => u.UnlocksAfterLevel < level).Sum(static u => u.RequiredPixelInLevelSelection)
            : 0;

    public int GetAdditionalPixelsBetweenLevels(int level) => GetRewardAtIndex(level)?.RequiredPixelInLevelSelection ?? 0;
}
