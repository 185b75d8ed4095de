namespace Brackenride;

// From the first picture to the menu or, for a new player, to the first level.
public sealed partial class SceneController
{
    /// <summary>While the first base scene loads, nobody knows how much of it is done: the bar goes on by a little every half second.</summary>
    const int SplashSteps = 15;
    const float SecondsForStep = 0.5f, ShareOfStep = 0.03f;

    /// <summary>Where the first banner would have been: it has to come before the menu, or not at all.</summary>
    const string LaunchAds = "launch";

    /// <summary>The first level of every catalogue that there was.</summary>
    const int FirstLevelId = 85;

    /// <summary>Nobody has played before this start.</summary>
    public bool IsFirstSession { get; private set; }

    /// <summary>Who has never played rides first, and sees the menu afterwards.</summary>
    internal bool IsBoundForFirstLevel { get; private set; }

    /// <summary>A new player's first level comes behind the same bar as the menu before it, which must not fall back to its start.</summary>
    float StartOfBar => IsBoundForFirstLevel ? 0.5f : 0;

    /// <summary>Loads what all levels share, and the menu on top of that.</summary>
    internal void StartGame() => StartRoutine(EndInAnyCase(LoadBaseScenes()));

    /// <summary>Whatever fails on the way, nobody is left before the loading page.</summary>
    IEnumerator<Wait?> EndInAnyCase(IEnumerator<Wait?> start)
    {
        while (true)
        {
            try
            {
                if (!start.MoveNext()) yield break;
            }
            catch (Exception error)
            {
                Log.Exception(error, "The game's start failed");
                OpenGarage(error);
                yield break;
            }
            yield return start.Current;
        }
    }

    /// <param name="fault">What has kept the start from going its way: without a menu, players read it.</param>
    void OpenGarage(Exception fault)
    {
        IsBoundForFirstLevel = false;
        try
        {
            MainMenuUI.Instance!.SetMainMenuState(MainMenuState.Garage);
            ToggleLoadingScreen(false);
        }
        catch (Exception) { Host.Current!.Fail($"The game can't be started: {fault.Message}"); }
    }

    IEnumerator<Wait?> LoadBaseScenes()
    {
        LoadinStatus01 = 0;
        // A splash as long as the load: players don't wait for ads, and whoever brings them has to be quick.
        var (splash, ads) = (StartRoutine(ShowSplash()), StartRoutine(WarmUpAds()));
        yield return null;
        yield return Wait.For(Scenes.Load(ControllersScene.Name, SceneLoad.Single));
        StopRoutine(splash);
        IsFirstSession = PlayerPrefsHelper.IsFirstStart;
        IsBoundForFirstLevel = IsNewPlayer();

        var menu = Scenes.Load(MenuScene.Name);
        while (!menu.IsDone)
        {
            menu.AllowActivation = LoadingScreenUI.Instance is not { IsGdprDialogOpen: true };
            LoadinStatus01 = menu.Progress / 0.9f * (IsBoundForFirstLevel ? StartOfBar : 1);
            yield return null;
        }
        if (menu.Failure is { } fault) throw new InvalidOperationException($"The menu could not be built. {fault.Message}", fault);
        StopRoutine(ads);
        SplashTracking.SetUserProperty();
        StartAds();
        yield return null;

        if (IsBoundForFirstLevel)
        {
            StartFirstLevel();
            yield break;
        }
        SoundController.Instance?.PlayMenuMusic();
        for (var pages = MainMenuUI.Instance!.OpenAllOnce(); pages.MoveNext();) yield return null;
        for (var stage = SetStage(); stage.MoveNext();) yield return null;
        ToggleLoadingScreen(false);
    }

    IEnumerator<Wait?> ShowSplash()
    {
        for (var step = 0; step < SplashSteps; step++)
        {
            yield return Wait.RealSeconds(SecondsForStep);
            LoadinStatus01 += ShareOfStep;
        }
    }

    static IEnumerator<Wait?> WarmUpAds()
    {
        while (RemoteConfig.Ins is not { isDataFetched: true }) yield return null;
        yield return Wait.RealSeconds(1);
        CallAdsManager.InitBannerNA();
        CallAdsManager.LoadInterByGroup(LaunchAds);
        while (!CallAdsManager.BannerNAReady) yield return null;
        CallAdsManager.ShowBannerNA();
    }

    static void StartAds()
    {
        CallAdsManager.ShowInter(LaunchAds);
        CallAdsManager.HideBannerNA();
        CallAdsManager.ClearBannerNA();
        CallAdsManager.LoadBanner();
        CallAdsManager.StopReloadFS(LaunchAds);
        var (completed, needed) = (LevelDataManager.Instance.GetAmountOfLevelsCompleted(), RemoteConfigControl.customConfig.ads_level);
        LogHelper.CheckPoint($"Get ads level{completed} , {needed}");
        if (completed < needed) return;
        CallAdsManager.LoadInterByGroup("gameplay");
        CallAdsManager.LoadInterByGroup("break");
    }

    bool IsNewPlayer()
    {
        if (!IsFirstSession || LevelDataManager.Instance.GetStarsFromLevel(0) > 0) return false;
        if (!DeepLinkHandler.DoesDeepLinkAffectFirstGameLaunch()) return true;
        PlayerPrefsHelper.IsFirstStart = false;
        return false;
    }

    /// <summary>The loading screen stays until the level is there.</summary>
    void StartFirstLevel()
    {
        LocalDataManager.Instance.UsePlayfabData = true;
        PlayerPrefsHelper.IsFirstStart = false;
        Ride(LevelDataManager.Instance.Exists() ? LevelDataManager.Instance.GetFirstLevelIndex() : FirstLevelId);
    }

    /// <summary>Leaves the menu for a level, which the player rides alone.</summary>
    internal void Ride(int levelId)
    {
        LoadLevel(levelId);
        TrackingControl.instance?.SetLevel(levelId);
        MainMenuUI.Instance?.SetMainMenuState(MainMenuState.Null);
        InGameUIController.Instance!.OnStartLevel();
    }
}
