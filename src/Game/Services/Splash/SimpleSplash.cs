/*
 * Runs two routines side by side from OnStart. ControlAds waits for settings and ads, asks for the
 * launch ad and puts up the banner; Load fills the bar, calls for the launch ad and goes on to the
 * menu. Neither waits for the other, so a late banner doesn't hold up the way to the menu.
 */
namespace Brackenride;

/// <summary>A first page that gives the ads for the start of the game their time, and then leads into the menu.</summary>
public sealed class SimpleSplash : SingletonMono<SimpleSplash>
{
    /// <summary>Seconds of game time.</summary>
    const float LoadDuration = 15, LongestWaitForSettings = 5, SecondsToFill = 0.5f;

    const string LaunchAds = "launch";

    public SplashBar Bar = null!;

    /// <summary>Makes room for the native banner.</summary>
    public SceneObject loading = null!;

    public IEnumerator<Wait?> HandleLoadingProgress() => Bar.Fill(LoadDuration);

    public void FinishLoadingPhase() => Bar.Complete("Starting game...", SecondsToFill);

    /// <summary>Leads into the menu.</summary>
    public void FinishLoading()
    {
        CallAdsManager.FinishSplash();
        LoadingScene.instance.LoadMenu();
        AppOpenCaller.IgnoreAppOpenResume = false;
    }

    protected override void OnStart()
    {
        SplashTracking.loading_duration.Restart();
        StartRoutine(ControlAds());
        StartRoutine(Load());
    }

    IEnumerator<Wait?> ControlAds()
    {
        yield return Wait.Until(static () => CommonRemoteConfig.instance.fetchComplete);
        yield return Wait.Until(static () => AdmobMediation.IsInitComplete);
        SplashTracking.TrackRetryInternet();
        CallAdsManager.InitBannerNA();
        CallAdsManager.LoadInterByGroup(LaunchAds);
        yield return Wait.Until(static () => CallAdsManager.BannerNAReady);
        loading.SetActive(false);
        CallAdsManager.ShowBannerNA();
    }

    IEnumerator<Wait?> Load()
    {
        // The bar starts after at most five seconds, with or without settings. With its own
        // fifteen, the way to the menu takes between 15 and about 20 seconds of game time.
        var latest = Time.Now + LongestWaitForSettings;
        yield return Wait.Until(() => RemoteConfig.Ins is { isDataFetched: true } || Time.Now >= latest);
        yield return Wait.For(StartRoutine(HandleLoadingProgress()));
        // The tween isn't waited for: the ad and the menu are called for while the bar may still
        // be filling.
        FinishLoadingPhase();

        AppOpenCaller.IgnoreAppOpenResume = true;
        SplashTracking.SetUserProperty();
        CallAdsManager.ShowInter(LaunchAds);
        FinishLoading();
    }
}
