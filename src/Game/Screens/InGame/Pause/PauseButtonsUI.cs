namespace Brackenride;

/// <summary>The sheet on which the player goes on, changes settings or leaves. Any page can open it and says what its buttons do.</summary>
public sealed class PauseButtonsUI : Singleton<PauseButtonsUI>, ICancelHandler
{
    public GenericButton resumeButton = null!, settingsButton = null!, menuButton = null!, quitButton = null!;
    public Button defaultFirstSelected = null!;

    /// <summary>All that shows.</summary>
    internal SceneObject Sheet = null!;

    internal Text Title = null!;

    /// <summary>Keeps the page below from being touched where nothing else does.</summary>
    internal SceneObject Veil = null!;

    Action? _resumeCallback, _settingCallback, _menuCallback;
    int _openedIn;

    /// <summary>Without something to do a button isn't there.</summary>
    public void SetPauseMenu(Action? resumeCb, Action? settingsCb, Action? menuCb)
    {
        (_resumeCallback, _settingCallback, _menuCallback) = (resumeCb, settingsCb, menuCb);
        settingsButton.SceneObject.SetActive(settingsCb is not null);
        menuButton.SceneObject.SetActive(menuCb is not null);
        var isInMenu = MainMenuUI.Instance is { state: not MainMenuState.Null };
        Veil.SetActive(isInMenu);
        Title.Value = isInMenu ? "Options" : LevelController.Instance.IsVersusLevel ? "Racing" : "Paused";
        resumeButton.text!.Value = isInMenu ? "Back" : "Resume";
        _openedIn = Time.FrameCount;
        Sheet.SetActive(true);
        defaultFirstSelected.Select();
    }

    public void ClosePauseMenu()
    {
        Veil.SetActive(false);
        Sheet.SetActive(false);
        _resumeCallback = _settingCallback = _menuCallback = null;
    }

    /// <summary>Presses the button that is selected, for devices that the interface doesn't hear.</summary>
    public void ClickSelected() => (EventSystem.Selected?.GetComponent<Button>() ?? defaultFirstSelected).Click();

    public bool OnCancel()
    {
        // The press that has opened the sheet arrives here too.
        if (Sheet.IsActive && _openedIn != Time.FrameCount) resumeButton.Click();
        return true;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        resumeButton.AddListener(OnResume);
        settingsButton.AddListener(OnSettings);
        menuButton.AddListener(OnMenu);
        quitButton.AddListener(static () => Host.Current?.Quit());
        ClosePauseMenu();
    }

    void OnResume()
    {
        LevelAds.Offer(ConstAds.Pause_Resume);
        _resumeCallback?.Invoke();
        ClosePauseMenu();
    }

    void OnSettings()
    {
        LevelAds.Offer(ConstAds.Pause_Option);
        _settingCallback?.Invoke();
        ClosePauseMenu();
    }

    void OnMenu()
    {
        LevelAds.Offer(ConstAds.Pause_MainMenu);
        TrackingControl.instance?.SendLevelEndEvent("quit");
        _menuCallback?.Invoke();
        ClosePauseMenu();
    }
}
