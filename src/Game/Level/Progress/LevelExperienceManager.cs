namespace Brackenride;

/// <summary>Turns finished rides into experience, and experience into player levels and their rewards.</summary>
public sealed class LevelExperienceManager : Singleton<LevelExperienceManager>
{
    const int ForWonRace = 1000;
    const int ForLostRace = 500;
    const int MostForTricks = 10000;

    public PlayerLevelDataSO PlayerLevelDataSO = null!;
    public int experiencePerStar = 250;

    /// <summary>What the bar on the won page shows.</summary>
    /// <param name="startExp">What the player had within the level at which he began.</param>
    /// <param name="expReq">What that level asks for.</param>
    public sealed record ExperienceData(int startExp, int expReq, int expGot, int startLevel);

    /// <summary>Within the player's level.</summary>
    public int currentExperience { get; private set; }

    public int currentLevel { get; private set; } = 1;

    public int ExpAtStartOfLevel { get; private set; }

    public int LevelAtStartOfLevel { get; private set; }

    /// <summary>Before what the rider's items add.</summary>
    public int TotalExpGainedDuringLevel { get; private set; }

    public int GetCurrentLevel() => currentLevel;

    public int GetCurrentExperience() => currentExperience;

    public int GetExperienceRequiredForNextLevel() => RequirementOf(currentLevel);

    public ExperienceData GetExperienceDataForLevel(int level, int startExperience, int experienceGot) =>
        new(startExperience, RequirementOf(level), experienceGot, level);

    /// <summary>Of the ride that was just finished.</summary>
    public ExperienceData GetBaseExperienceData() => GetExperienceDataForLevel(LevelAtStartOfLevel, ExpAtStartOfLevel, TotalExpGainedDuringLevel);

    /// <summary>A new ride begins.</summary>
    public void OnLevelReset()
    {
        (LevelAtStartOfLevel, ExpAtStartOfLevel) = (LocalDataManager.Instance.PlayerLevel, LocalDataManager.Instance.PlayerExperience);
        TotalExpGainedDuringLevel = 0;
    }

    public void LevelFinishedWithStars(int stars) => Reward(stars * experiencePerStar);

    public void VersusLevelFinished(bool won) => Reward(won ? ForWonRace : ForLostRace);

    /// <param name="isFirstPass">The rider's items add their share.</param>
    public void AddExperience(int amount, bool isFirstPass = true)
    {
        if (LevelController.Instance is { DEBUG_TESTAUSTILA: true }) return;

        if (isFirstPass) amount = (int)(amount * ItemDataManager.GetExpModifierFromCollectedItems());
        currentExperience += amount;
        while (currentExperience >= RequirementOf(currentLevel))
        {
            currentExperience -= RequirementOf(currentLevel);
            // A reward that can't be given costs nobody his level.
            try { GetRewardsOnLevelUp(); }
            catch (Exception error) { Log.Exception(error, $"The reward of player level {currentLevel} failed"); }
            currentLevel++;
        }
        SaveExperience();
    }

    /// <summary>What the level that the player leaves pays.</summary>
    public void GetRewardsOnLevelUp()
    {
        LocalDataManager.Instance.ModifyCurrency(PlayerLevelDataSO.GetCoinReward(currentLevel), Currency.Coins);
        LocalDataManager.Instance.ModifyCurrency(PlayerLevelDataSO.GetGemReward(currentLevel), Currency.Gems);
        if (ItemDataManager.Instance is not { } items || !PlayerLevelDataSO.HasItemRewardOnLevel(currentLevel)) return;

        var (slot, item) = (PlayerLevelDataSO.GetItemSlotOfAwardedItem(currentLevel), PlayerLevelDataSO.GetIndexOfRewardItem(currentLevel));
        if (items.DoesPlayerOwnTheItem(item, slot)) return;
        items.OnItemAddedToInventory(item, slot);
        items.AddNotificationToItem(slot, item);
    }

    public void SaveExperience() => (LocalDataManager.Instance.PlayerExperience, LocalDataManager.Instance.PlayerLevel) = (currentExperience, currentLevel);

    public void GetSavedDataFromLocalDataManager() =>
        (currentExperience, currentLevel) = (LocalDataManager.Instance.PlayerExperience, LocalDataManager.Instance.PlayerLevel);

    protected override void OnStart()
    {
        GetSavedDataFromLocalDataManager();
        OnLevelReset();
    }

    void Reward(int amount)
    {
        amount += ForTricks();
        AddExperience(amount);
        TotalExpGainedDuringLevel += amount;
    }

    static int ForTricks()
    {
        if (InGameUIController.Instance?.GetUI<InGameUI_On>()?.GetGainedPointsDuringGame() is not var (gained, modifier)) return 0;
        return (int)Math.Min(gained[^1].points * modifier, MostForTricks);
    }

    /// <summary>A level that asks for nothing would be left over and over again.</summary>
    int RequirementOf(int level) => PlayerLevelDataSO.GetNextLevelLevelRequirements(level) is > 0 and var needed ? needed : PlayerLevelDataSO.ExperienceNeedCap;
}
