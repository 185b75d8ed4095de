namespace Brackenride;

/// <summary>How much experience each player level asks for, and what comes with it.</summary>
public sealed record PlayerLevelDataSO
{
    /// <summary>Levels beyond the list give what this one gives.</summary>
    const int LevelForAllOthers = 2;

    /// <param name="RequiredExperience">From the level below to this one.</param>
    /// <param name="AwardedCoins">For lists of what there is to reach, as are the gems: every level pays <see cref="GetCoinReward"/>.</param>
    /// <param name="IdOfSlotItem">The item that comes with the level, or -1.</param>
    public sealed record PlayerLevelInfo(
        int RequiredExperience, int AwardedCoins = 0, int AwardedGems = 0, ItemEquipmentSlot ItemReward = default, int IdOfSlotItem = -1);

    /// <summary>The place in the list is the level.</summary>
    public PlayerLevelInfo[] PlayerLevels { get; set; } = [];

    public int PlayerExperienceNeedAtStart { get; init; } = 2000;

    /// <summary>The most that a level asks for on top of that.</summary>
    public int ExperienceNeedCap { get; init; } = 20000;

    /// <summary>What levels ask for on top of the start, by the level.</summary>
    public AnimationCurve ExperienceNeedCurve { get; init; } = AnimationCurve.Linear(1, 0, 25, 20000);

    /// <summary>Later levels ask for the most.</summary>
    public int LevelUntilCurveIsInEffect { get; init; } = 25;

    public int ExtraLevelCoinReward { get; init; }

    public int ExtraLevelGemReward { get; init; }

    public int MaximumSetLevel { get; init; } = 100;

    /// <summary>Makes the list from the figures above.</summary>
    /// <param name="overrideOld">Makes levels anew, too, that are in the list already.</param>
    public void CreatePlayerLevelData(bool overrideOld = false)
    {
        var kept = overrideOld ? [] : PlayerLevels;
        PlayerLevels = [.. kept, .. Enumerable.Range(0, MaximumSetLevel).Skip(kept.Length).Select(CreateLevel)];
    }

    public int GetNextLevelLevelRequirements(int currentLevel) =>
        currentLevel + 1 < PlayerLevels.Length ? PlayerLevels[currentLevel + 1].RequiredExperience : ExperienceNeedCap + PlayerExperienceNeedAtStart;

    public bool HasItemRewardOnLevel(int lvl) => InfoAt(lvl + 1).IdOfSlotItem != -1;

    public ItemEquipmentSlot GetItemSlotOfAwardedItem(int lvl) => InfoAt(lvl + 1).ItemReward;

    public int GetIndexOfRewardItem(int lvl) => InfoAt(lvl + 1).IdOfSlotItem;

    public static int GetCoinReward(int lvl) => 1000;

    public static int GetGemReward(int lvl) => 0;

    PlayerLevelInfo InfoAt(int level) => PlayerLevels[level < PlayerLevels.Length ? level : LevelForAllOthers];

    PlayerLevelInfo CreateLevel(int level)
    {
        var more = level <= LevelUntilCurveIsInEffect ? (int)MathF.Round(ExperienceNeedCurve.Evaluate(level)) : ExperienceNeedCap;
        return new(PlayerExperienceNeedAtStart + Math.Min(more, ExperienceNeedCap), ExtraLevelCoinReward, ExtraLevelGemReward);
    }
}
