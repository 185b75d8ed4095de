namespace Brackenride;

// The way into a level and back.
public sealed partial class MainMenuUI
{
    Action? _continueButtonCallback;

    /// <summary>The level map.</summary>
    public LevelSelectionUI? LevelSelection => LevelSelectionUI?.GetComponent<LevelSelectionUI>();

    public void SetOpenStateAfterLevel(MainMenuState state) => openThisUponEnteringMenu = state;

    /// <summary>The level map says how the level that is chosen there starts.</summary>
    public void SetContinueButtonCallback(Action callback) => _continueButtonCallback = callback;

    public void OnLevelSelectionButtonClicked() => _continueButtonCallback?.Invoke();

    /// <summary>The player comes back from a level, which is gone by now.</summary>
    /// <param name="toMain">To the garage rather than to the level map.</param>
    public void OpenMainMenu(bool toMain)
    {
        var usual = toMain ? MainMenuState.Garage : MainMenuState.Levels;
        var wanted = openThisUponEnteringMenu == MainMenuState.Null ? usual : openThisUponEnteringMenu;
        openThisUponEnteringMenu = MainMenuState.Null;
        SetMainMenuState(HasScreen(wanted) ? wanted : MainMenuState.Garage);
        SoundController.Instance?.PlayMenuMusic();
        SecretCollectibleManager.Instance?.SaveSecretCollectibleData();
        TrackingControl.instance?.CurrentScreen = "main_menu";
        Welcome();
    }
}
