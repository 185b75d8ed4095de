namespace Brackenride;

/// <summary>Directs the menu's picture: each of its views has a virtual camera that is on only then, and can have an object of its own.</summary>
public sealed class MainMenuCameraHandler : Component
{
    /// <summary>By the view's number.</summary>
    public MenuView?[] VirtualCameras = [];

    /// <summary>By the view's number: whatever else is there only in that view.</summary>
    public SceneObject?[] RotationScripts = [];

    public Camera mainCamera = null!;

    readonly Listeners<MainMenuCameraState> _stateChanged = new();
    bool _isFirstSet = true;

    public static MainMenuCameraHandler? Instance { get => field.IfExists(); private set; }

    public MainMenuCameraState currentCameraState { get; private set; }

    public Camera GetMenuCamera => mainCamera;

    public event Action<MainMenuCameraState> OnMainMenuCameraStateChanged { add => _stateChanged.Add(value); remove => _stateChanged.Remove(value); }

    public static MainMenuCameraState GetCameraStateAccordingToMenuState(MainMenuState state) => state switch
    {
        MainMenuState.Null or MainMenuState.WorldSpacePreview => MainMenuCameraState.Null,
        MainMenuState.Garage => MainMenuCameraState.Default,
        MainMenuState.Levels or MainMenuState.Level_Challenge => MainMenuCameraState.Levels,
        MainMenuState.CustomizeCharacter => MainMenuCameraState.Torso,
        MainMenuState.CustomizeBike => MainMenuCameraState.Bike,
        MainMenuState.Tournament or MainMenuState.GameModeSelection or MainMenuState.TournamentSelection => MainMenuCameraState.Tournament,
        MainMenuState.PvpScreen => MainMenuCameraState.PVPScreen,
        MainMenuState.Shop => MainMenuCameraState.Shop,
        MainMenuState.UpgradeBike => MainMenuCameraState.UpgradeBike,
        MainMenuState.UpgradeBikeCeremony => MainMenuCameraState.UpgradeBikeCeremony,
        MainMenuState.PreviewShopPack => MainMenuCameraState.PreviewShopPack,
        MainMenuState.Ranked => MainMenuCameraState.Ranked,
        MainMenuState.Friends or MainMenuState.Events => MainMenuCameraState.Friends,
        MainMenuState.BoxCeremony => MainMenuCameraState.BoxCeremony,
        _ => throw new NotImplementedException($"State {state} not defined in MainMenuCameraHandler"),
    };

    /// <param name="cameraState">Wins over that of the menu's state, if it is one.</param>
    public void SetCameraAccordingToState(MainMenuState state, MainMenuCameraState cameraState) =>
        SetAllCameras(cameraState == MainMenuCameraState.Null ? GetCameraStateAccordingToMenuState(state) : cameraState);

    public void SetAllCameras(MainMenuCameraState state)
    {
        currentCameraState = state;
        mainCamera.SceneObject.SetActive(state != MainMenuCameraState.Null);
        for (var i = 0; i < VirtualCameras.Length; i++)
            if (i != (int)MainMenuCameraState.Bike) VirtualCameras[i]?.SceneObject.SetActive(i == (int)state);
        ShowBikeCamera(state == MainMenuCameraState.Bike);
        // Whoever looks at a bike keeps what he came from.
        if (state != MainMenuCameraState.Bike)
            for (var i = 0; i < RotationScripts.Length; i++) RotationScripts[i]?.SetActive(i == (int)state);
        _stateChanged.Raise(state);
    }

    /// <summary>For the page on which bikes are chosen: from its second opening on, the picture waits there until there is a bike to see.</summary>
    public void SetBikeCustomizationCameraByBike(Bike bike) => VirtualCameras[(int)MainMenuCameraState.Bike]?.SceneObject.SetActive(true);

    public void SetBikeUpgradeCameraByBike(Bike bike) => VirtualCameras[(int)MainMenuCameraState.UpgradeBike]?.SceneObject.SetActive(true);

    protected override void OnCreate()
    {
        var views = Enum.GetValues<MainMenuCameraState>().Length;
        if (RotationScripts.Length > 0 && RotationScripts.Length != views)
            Log.Error($"Rotation script count and mainmenucamera state do not match! {RotationScripts.Length} vs {views}");
        Instance = this;
        Statics.ResetWithHost(static () => Instance = null);
    }

    void ShowBikeCamera(bool isBikeShown)
    {
        var camera = VirtualCameras[(int)MainMenuCameraState.Bike];
        if (!isBikeShown) camera?.SceneObject.SetActive(false);
        else if (_isFirstSet)
        {
            _isFirstSet = false;
            camera?.SceneObject.SetActive(true);
        }
    }
}
