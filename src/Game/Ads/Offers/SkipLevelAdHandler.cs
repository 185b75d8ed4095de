namespace Brackenride;

/// <summary>Lets a player who has watched an ad go past a level that he can't ride.</summary>
public static class SkipLevelAdHandler
{
    /// <summary>Asks him whether he wants to, for an ad of the first generation.</summary>
    public static void OnSkipLevelClicked() => new Confirmable.Builder()
        .SetTitleAndDescr("Watch Ad?", "Do you want to skip the level?")
        .SetRightButton(new(isAd: true)).SetRightCallback(OnLevelSkipLevelAccepted)
        .BuildAndOpen();

    public static void OnLevelSkipLevelAccepted()
    {
        if (AdManager.Instance is not { } ads) return;
        // After an ad that failed it still listens.
        ads.OnRewardedAdRewarded -= OnRewardedAdWatched;
        ads.OnRewardedAdRewarded += OnRewardedAdWatched;
        ads.TryToShowRewardedAd(AdManager.RewardedAdPlacement.SkipLevel);
    }

    public static void OnRewardedAdWatched(AdManager.RewardedAdPlacement placement)
    {
        AdManager.Instance?.OnRewardedAdRewarded -= OnRewardedAdWatched;
        if (placement == AdManager.RewardedAdPlacement.SkipLevel) OnSkipLevelAdWatched();
    }

    /// <summary>Back to the menu, where the next level waits.</summary>
    public static void OnSkipLevelAdWatched()
    {
        var (levels, current) = (LevelDataManager.Instance, LevelController.Instance.LevelID);
        levels.SkipLevelWithID(current);
        var next = levels.GetNextMainLevelIDfromID(current, LevelSelectFilter.NoFilter);
        if (next >= 0)
        {
            PlayerPrefsHelper.LastLevelOpened = next;
            MainMenuUI.Instance?.LevelSelection?.IDofSelectedButton = next;
        }
        InGameUIController.Instance!.OnMenuButtonClicked(toMain: true);
    }
}
