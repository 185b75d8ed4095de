namespace Brackenride;

/// <summary>Decides what the menu shows. It stays loaded while a level is played, and then shows nothing.</summary>
public sealed partial class MainMenuUI : Component
{
    /// <summary>Where the player wants to be after the level that he is about to play, unless it's the usual place.</summary>
    public MainMenuState openThisUponEnteringMenu;

    /// <summary>Absent in the test mode, which has no menu.</summary>
    public static MainMenuUI? Instance { get => field.IfExists(); private set; }

    public MainMenuState state { get; private set; }

    /// <summary>Where the player was before a box took him away, if one did.</summary>
    public MainMenuState previouslyOpenedUI { get; private set; }

    public MainMenuState GetCurrentState() => state;

    public void SetMainMenuState(MainMenuState wanted)
    {
        if (wanted == MainMenuState.Shop)
        {
            Log.Error("TRYING TO OPEN SHOP.. ignoring");
            return;
        }
        // Whoever turns back before the ride challenges nobody.
        if (previouslyOpenedUI == MainMenuState.Level_Challenge
            && wanted is not (MainMenuState.Null or MainMenuState.Level_Challenge or MainMenuState.BoxCeremony))
            FriendListManager.ResetAutoChallengeFriend();
        var (isInMenu, hasLeftBox) = (wanted != MainMenuState.Null, state == MainMenuState.BoxCeremony && wanted != MainMenuState.BoxCeremony);
        InputManager.Instance?.SwitchInputMap(isInMenu ? InputManager.InputMapType.UI : InputManager.InputMapType.Core);
        LocalDataManager.Instance.ExchangeTicketsToCoins();
        if (!isInMenu && state != MainMenuState.Null) CloseWindows();
        state = wanted;
        if (state != MainMenuState.BoxCeremony) previouslyOpenedUI = state;
        CameraController.Instance?.SetGameCameraEnabled(!isInMenu);
        ShowPlaces();
        ShowScreen();
        ShowBars();
        SetCameraAccordingToState(state, MainMenuCameraState.Null);
        if (isInMenu) LevelController.Instance.SetShadowDistanceQualitySettings(menu: true);
        if (hasLeftBox) BoxCeremonyManager.Instance?.LetGo();
    }

    public void OpenPreviouslyOpenedMainMenuState() => SetMainMenuState(previouslyOpenedUI);

    public void OpenCharacterCustomization() => SetMainMenuState(MainMenuState.CustomizeCharacter);

    public void OpenBikeCustomization() => SetMainMenuState(MainMenuState.CustomizeBike);

    public void OpenShopUI() => SetMainMenuState(MainMenuState.Shop);

    public void OnSideBarLevelSelectionClicked() => SetMainMenuState(MainMenuState.Levels);

    public void SetMainMenuToRankedState() => SetMainMenuState(MainMenuState.Ranked);

    public void SetMainMenuToFriendsState() => SetMainMenuState(MainMenuState.Friends);

    public void SetMainMenuToPVPState() => SetMainMenuState(MainMenuState.PvpScreen);

    public void SetMainMenuToGameModeSelectionScreen() => SetMainMenuState(MainMenuState.GameModeSelection);

    /// <summary>Back to a tournament that goes on, or to the choice of one.</summary>
    public void SetMainMenuToTournamentState() =>
        SetMainMenuState(TournamentScreenUI.Instance is { tournamentState: not TournamentScreenUI.TournamentState.NotStarted }
            ? MainMenuState.Tournament
            : MainMenuState.TournamentSelection);

    public void OnTournamentButtonPressed() => SetMainMenuState(MainMenuState.Tournament);

    /// <summary>The rider alone, for whoever shows something on him.</summary>
    public void SetToPreviewShopPack() => SetMainMenuState(MainMenuState.PreviewShopPack);

    /// <summary>A camera of its own wins over that of the state.</summary>
    public void SetCameraAccordingToState(MainMenuState state, MainMenuCameraState cameraState) =>
        mainMenuCameraHandler.SetCameraAccordingToState(state, cameraState);

    public void SetCameraStateTo(MainMenuCameraState cameraState) => mainMenuCameraHandler.SetAllCameras(cameraState);

    public void SetAllCameras(MainMenuCameraState cameraState) => mainMenuCameraHandler.SetAllCameras(cameraState);

    protected override void OnCreate()
    {
        Instance = this;
        Statics.ResetWithHost(static () => Instance = null);
        ConfirmableTemplateProvider.ShopWanted += OpenShop;
    }

    protected override void OnDestroy() => ConfirmableTemplateProvider.ShopWanted -= OpenShop;

    void OpenShop(ShopCategoryType shelf) => Shop?.OpenToCategory(shelf);

    protected override void OnStart()
    {
        if (SceneController.Instance is { IsLevelLoaded: false, IsBoundForFirstLevel: false }) SetMainMenuState(MainMenuState.Garage);
        DeepLinkHandler.HandleDeepLink();
        Host.ForegroundChanged += OnForegroundChanged;
    }

    /// <summary>A link may have brought the player back.</summary>
    void OnForegroundChanged(bool isInForeground)
    {
        if (isInForeground && state != MainMenuState.Null) DeepLinkHandler.HandleDeepLink();
    }
}
