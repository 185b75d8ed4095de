namespace Brackenride;

// What there is to show, and in which states.
// A new screen is built by the menu's scene, which puts it into its field here; the player can go there from then on.
public sealed partial class MainMenuUI
{
    /// <summary>The pages. Those that aren't there can't be reached.</summary>
    public SceneObject? GarageUI, LevelSelectionUI, CustomizePlayerUI, CustomizeBikeUI, TournamentScreen, PvpScreen, GameModeSelectionScreen, UpgradeBikeWindow,
        TournamentSelectionScreen, RankedScreen, FriendsScreen, EventScreen, boxCeremony, worldSpacePreview;

    /// <summary>The places behind the pages: that of lists, the garage, and where two riders meet before a race.</summary>
    public SceneObject MenuEnvironment = null!, CustomizationEnvironment = null!;
    public SceneObject? PvpEnvironment;

    /// <summary>Darken the picture's edges, on which bars and titles lie.</summary>
    public Image VignetteUpper = null!, VignetteLower = null!;

    /// <summary>Lies over whatever page the player came from, and gives him back to it.</summary>
    public ShopController? Shop;

    public PC_SettingsMenu SettingsMenu = null!;
    public TopBarUI resourcesUI = null!;
    public NavigationBarUI SideBarUI = null!;
    public MainMenuCameraHandler mainMenuCameraHandler = null!;

    SceneObject? _screen;
    bool _isForFriend;

    public TopBarUI GetTopBar => resourcesUI;

    /// <summary>Whether the player finds something there.</summary>
    public bool HasScreen(MainMenuState state) => ScreenOf(state) is not null;

    /// <summary>Nothing lies over the page, and whoever leaves it now leaves nothing unfinished there.</summary>
    internal bool CanBeCalledAway =>
        state is not (MainMenuState.Tournament or MainMenuState.PvpScreen or MainMenuState.Level_Challenge
            or MainMenuState.UpgradeBikeCeremony or MainMenuState.BoxCeremony)
        && LevelSelection is not { ShouldOpenNewUnlock: true } && _screen?.GetComponent<FocusScope>() is { IsOnTop: true };

    /// <summary>Nothing that matters stands in the middle of the page's upper edge.</summary>
    internal bool HasRoomAbove => state is not (MainMenuState.PvpScreen or MainMenuState.BoxCeremony)
        && !RewardScreenUI.SceneObject.IsActive && !SettingsMenu.SceneObject.IsActive;

    /// <summary>Whether a window, the settings or the options lie over the page.</summary>
    public bool IsPopUpOpen() =>
        PopupController.Instance is { IsPopupOpen: true } || SettingsMenu.IsActiveAndEnabled || PauseButtonsUI.Instance is { Sheet.IsActive: true };

    public void NotEnoughResourceFlash(Currency currency) => resourcesUI.FlashNoResources(currency);

    /// <summary>The way to the settings and out of the game.</summary>
    public void OpenOptions() => PauseButtonsUI.Instance?.SetPauseMenu(resumeCb: null, () => ToggleSettingsScreen(true, null), menuCb: null);

    /// <param name="closeCallback">Run once, when the player has closed the settings.</param>
    public void ToggleSettingsScreen(bool active, Action? closeCallback)
    {
        SettingsMenu.closeCallback = closeCallback;
        SettingsMenu.SceneObject.SetActive(active);
    }

    /// <summary>Tells that something new waits in another part of the menu.</summary>
    public void ShowSidebarNotification(bool show, MainMenuState place) => SideBarUI.ShowNotification(show, place);

    /// <summary>For the time behind the loading screen: pages take longer when they are seen for the first time. At the end the player is home.</summary>
    internal IEnumerator<Wait?> OpenAllOnce()
    {
        TrackingControl.instance?.IsMuted = true;
        try
        {
            foreach (var place in Enum.GetValues<MainMenuState>())
            {
                if (ScreenOf(place) is not { } screen || screen == _screen) continue;
                try { SetMainMenuState(place); }
                catch (Exception error) { Log.Exception(error, $"The page '{place}' can't be opened"); }
                yield return null;
            }
            SetMainMenuState(MainMenuState.Garage);
        }
        finally { TrackingControl.instance?.IsMuted = false; }
        TrackingControl.instance?.CurrentScreen = "main_menu";
        Welcome();
    }

    SceneObject? ScreenOf(MainMenuState state) => state switch
    {
        MainMenuState.Garage => GarageUI,
        MainMenuState.Levels or MainMenuState.Level_Challenge => LevelSelectionUI,
        MainMenuState.CustomizeCharacter => CustomizePlayerUI,
        MainMenuState.CustomizeBike => CustomizeBikeUI,
        MainMenuState.Tournament => TournamentScreen,
        MainMenuState.PvpScreen => PvpScreen,
        MainMenuState.GameModeSelection => GameModeSelectionScreen,
        MainMenuState.UpgradeBike or MainMenuState.UpgradeBikeCeremony => UpgradeBikeWindow,
        MainMenuState.TournamentSelection => TournamentSelectionScreen,
        MainMenuState.Ranked => RankedScreen,
        MainMenuState.Friends => FriendsScreen,
        MainMenuState.Events => EventScreen,
        MainMenuState.BoxCeremony => boxCeremony,
        MainMenuState.WorldSpacePreview => worldSpacePreview,
        _ => null,
    };

    static bool HasTopBar(MainMenuState state) => state is MainMenuState.Garage or MainMenuState.CustomizeCharacter or MainMenuState.CustomizeBike
        or MainMenuState.GameModeSelection or MainMenuState.UpgradeBike or MainMenuState.TournamentSelection or MainMenuState.Ranked
        or MainMenuState.Friends or MainMenuState.Events;

    static bool HasSideBar(MainMenuState state) => state == MainMenuState.Levels || (HasTopBar(state) && state != MainMenuState.UpgradeBike);

    void ShowPlaces()
    {
        var isInMenu = state != MainMenuState.Null;
        MenuEnvironment.SetActive(isInMenu);
        CustomizationEnvironment.SetActive(isInMenu && state != MainMenuState.PvpScreen);
        PvpEnvironment?.SetActive(state == MainMenuState.PvpScreen);
        VignetteUpper.SceneObject.SetActive(isInMenu);
        VignetteLower.SceneObject.SetActive(isInMenu);
    }

    /// <summary>The old one goes first: some hand something on to the next.</summary>
    void ShowScreen()
    {
        var screen = ScreenOf(state);
        Shop?.Leave();
        // The level map has two uses, and begins anew for each.
        var isForFriend = state == MainMenuState.Level_Challenge;
        if (_screen != screen || _isForFriend != isForFriend) _screen?.SetActive(false);
        _isForFriend = isForFriend;
        _screen = screen;
        RewardScreenUI.CloseScreen();
        if (_screen is null) return;
        LetKeysReachBars(_screen);
        _screen.SetActive(true);
    }

    /// <summary>For what lies over a page and needs its room, its keys and the bars. Setting the state brings the page back.</summary>
    internal void CoverScreen(SceneObject cover)
    {
        _screen?.SetActive(false);
        resourcesUI.SceneObject.SetActive(true);
        SideBarUI.SceneObject.SetActive(true);
        LetKeysReachBars(cover);
    }

    /// <summary>A race can begin by itself, and nobody can answer a question then.</summary>
    void CloseWindows()
    {
        PopupController.Instance?.EnqueueRequest(new CloseAllRequest());
        PauseButtonsUI.Instance?.ClosePauseMenu();
        SettingsMenu.CloseSettings();
    }

    void LetKeysReachBars(SceneObject screen)
    {
        if (screen.GetComponent<FocusScope>() is { Neighbours: [] } focus) focus.Neighbours.AddRange([SideBarUI.Transform, resourcesUI.Transform]);
    }

    void ShowBars()
    {
        resourcesUI.CloseOffer();
        resourcesUI.SceneObject.SetActive(HasTopBar(state));
        SideBarUI.SceneObject.SetActive(HasSideBar(state));
        SideBarUI.SetAccordingToState(state);
        if (!Curtain.IsDown) SideBarUI.Visit(state);
    }
}
