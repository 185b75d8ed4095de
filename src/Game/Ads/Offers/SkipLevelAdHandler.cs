namespace Brackenride;

/// <summary>Lets a player who has watched an ad go past a level that he can't ride.</summary>
public static class SkipLevelAdHandler
{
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
