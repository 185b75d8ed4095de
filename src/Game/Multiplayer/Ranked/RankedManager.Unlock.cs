namespace Brackenride;

// When the player may race others.
public sealed partial class RankedManager
{
    /// <summary>Has to be behind the player, as a place in the list of levels.</summary>
    public int RankedUnlockLevel = 18;

    public bool IsRankedUnlocked => RankedUnlockLevel < LevelDataManager.Instance.GetHighestOpenLevelNumber();

    /// <summary>Tells once that ranked races are open.</summary>
    public bool TryShowRankedModeUnlockedPopUp()
    {
        if (!IsRankedUnlocked || PlayerPrefsHelper.IsRankedModeUnlockedShown) return false;
        PlayerPrefsHelper.IsRankedModeUnlockedShown = true;
        OpenRankedPopUp();
        return true;
    }

    public static void OpenRankedPopUp() => new Confirmable.Builder()
        .SetTitleAndDescr("New Game Mode Unlocked", "Ranked mode unlocked, try it out?")
        .SetRightCallback(static () =>
        {
            MainMenuUI.Instance?.SetMainMenuToGameModeSelectionScreen();
            MainMenuUI.Instance?.GameModeSelectionScreen?.GetComponent<GameModeSelectionUI>()?.OnRankedClicked();
        })
        .BuildAndOpen();

    /// <summary>Drives of newer versions may need what this one doesn't have.</summary>
    /// <returns>Whether the player must update first; he has been told so.</returns>
    public static bool IsLockedForGameModeLockedbyVersion(Action? onDeclinePressed)
    {
        var needed = LevelController.Instance.ForcedMultiplayerVersion;
        if (needed <= 0 || Helpers.GetGameVersion() is not (> 0 and var version) || version >= needed) return false;
        ConfirmableTemplateProvider.Update("Update Available", "Your game version is too old for this game mode, please update to play this mode!", "No",
            static () => MainMenuUI.Instance?.OpenBikeCustomization(), onDeclinePressed);
        return true;
    }
}
