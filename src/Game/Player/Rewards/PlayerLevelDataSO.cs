namespace Brackenride;

/// <summary>How much experience each player level asks for, and what comes with it.</summary>
/// <param name="PlayerLevels">The place in the list is the level.</param>
public sealed record PlayerLevelDataSO(IReadOnlyList<PlayerLevelDataSO.PlayerLevelInfo> PlayerLevels)
{
    /// <summary>Levels beyond the list give what this one gives.</summary>
    const int LevelForAllOthers = 2;

    /// <param name="RequiredExperience">From the level below to this one.</param>
    /// <param name="IdOfSlotItem">The item that comes with the level, or -1.</param>
    public sealed record PlayerLevelInfo(int RequiredExperience, ItemEquipmentSlot ItemReward = default, int IdOfSlotItem = -1);

    public int ExperienceNeedCap { get; init; } = 20000;

    public int PlayerExperienceNeedAtStart { get; init; } = 2000;

    public int GetNextLevelLevelRequirements(int currentLevel) =>
        currentLevel + 1 < PlayerLevels.Count ? PlayerLevels[currentLevel + 1].RequiredExperience : ExperienceNeedCap + PlayerExperienceNeedAtStart;

    public bool HasItemRewardOnLevel(int lvl) => InfoAt(lvl + 1).IdOfSlotItem != -1;

    public ItemEquipmentSlot GetItemSlotOfAwardedItem(int lvl) => InfoAt(lvl + 1).ItemReward;

    public int GetIndexOfRewardItem(int lvl) => InfoAt(lvl + 1).IdOfSlotItem;

    public static int GetCoinReward(int lvl) => 1000;

    public static int GetGemReward(int lvl) => 0;

    PlayerLevelInfo InfoAt(int level) => PlayerLevels[level < PlayerLevels.Count ? level : LevelForAllOthers];
}
