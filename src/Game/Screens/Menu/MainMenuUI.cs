namespace Brackenride;

/// <summary>Decides what the menu shows. It stays loaded while a level is played, and then shows nothing.</summary>
public sealed class MainMenuUI : Component
{
    /// <summary>The one page that there is so far.</summary>
    public SceneObject Home = null!;

    /// <summary>Where the player wants to be after the level that he is about to play, unless it's the usual place.</summary>
    public MainMenuState openThisUponEnteringMenu;

    public static MainMenuUI? Instance { get => field.IfExists(); private set; }

    public MainMenuState state { get; private set; }

    public MainMenuState GetCurrentState() => state;

    public void SetOpenStateAfterLevel(MainMenuState wanted) => openThisUponEnteringMenu = wanted;

    public void SetMainMenuState(MainMenuState wanted)
    {
        if (wanted == MainMenuState.Shop)
        {
            Log.Error("TRYING TO OPEN SHOP.. ignoring");
            return;
        }
        var isInMenu = wanted != MainMenuState.Null;
        InputManager.Instance?.SwitchInputMap(isInMenu ? InputManager.InputMapType.UI : InputManager.InputMapType.Core);
        state = wanted;
        CameraController.Instance?.SetGameCameraEnabled(!isInMenu);
        Home.SetActive(isInMenu);
        if (isInMenu) LevelController.Instance.SetShadowDistanceQualitySettings(menu: true);
    }

    /// <summary>The player comes back from a level, which is gone by now.</summary>
    /// <param name="toMain">To the garage rather than to the level map.</param>
    public void OpenMainMenu(bool toMain)
    {
        var usual = toMain ? MainMenuState.Garage : MainMenuState.Levels;
        var wanted = openThisUponEnteringMenu == MainMenuState.Null ? usual : openThisUponEnteringMenu;
        openThisUponEnteringMenu = MainMenuState.Null;
        SetMainMenuState(wanted);
        SoundController.Instance?.PlayMenuMusic();
        SecretCollectibleManager.Instance?.SaveSecretCollectibleData();
        TrackingControl.instance?.CurrentScreen = "main_menu";
    }

    protected override void OnCreate()
    {
        Instance = this;
        Statics.ResetWithHost(static () => Instance = null);
    }

    protected override void OnStart()
    {
        // A new player is sent into his first level before this.
        if (!SceneController.Instance.isLoading) SetMainMenuState(MainMenuState.Garage);
    }
}
