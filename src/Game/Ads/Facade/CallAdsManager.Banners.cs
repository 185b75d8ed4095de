namespace Brackenride;

// Which of the two banners is there: the native one, which begins large, or that of a network.
public sealed partial class CallAdsManager
{
    Routine? _expandBannerCR;

    static CommonConfig Settings => CommonRemoteConfig.instance.commonConfig;

    static bool HasBoth => Settings.bannerType == CommonConfig.BannerType.Mix;

    /// <summary>The game has loaded: from here on its own ads take the place of those for the start.</summary>
    public static void FinishSplash()
    {
        if (Settings.bannerType == CommonConfig.BannerType.Admob) StopReloadBNNA();
        if (Settings.bannerType != CommonConfig.BannerType.Android)
        {
            LoadBanner();
            HideBannerNA();
        }
        if (Settings.bannerType == CommonConfig.BannerType.Admob) ClearBannerNA();
        StopReloadFS("launch");
        LoadInterByGroup("gameplay");
        LoadInterByGroup("break");
        LoadReward();
    }

    public void ShowBannerGameplay()
    {
        if (HasBoth)
        {
            HideBanner();
            ShowBannerNA();
            ShowCollapseBanner();
        }
        LogHelper.CheckPoint("ShowBannerGameplay");
    }

    public void ShowBannerMenu()
    {
        if (HasBoth)
        {
            StopAutoExpandBanner();
            ShowBanner();
            HideBannerNA();
        }
        LogHelper.CheckPoint("ShowBannerMenu");
    }

    public void StopAutoExpandBanner() => StopRoutine(_expandBannerCR);

    protected override void OnCreate()
    {
        if (instance is not null)
        {
            SceneObject.Destroy();
            return;
        }
        instance = this;
        SceneObject.KeepAcrossLoads();
        Statics.ResetWithHost(static () =>
        {
            (instance, adsPlatform) = (null, new AndroidAdsPlatform());
            _rewardNotReady.Clear();
        });
        TF_Event.AdmobMediation.Mrec.OnAdLoaded.Add(MRECLoadDone);
        AndroidMediationEvent.BannerNative.OnBannerCollapsed.Add(OnBannerCollapsed);
    }

    static IEnumerator<Wait?> ExpandBanner()
    {
        for (var left = Settings.timeExpandBanner; left > 0; left -= Time.Delta) yield return null;
        ShowCollapseBanner();
    }

    /// <summary>It comes too late for the page that wanted it.</summary>
    void MRECLoadDone(string unit, AdResponse response)
    {
        LogHelper.CheckPoint("MRECLoadDone");
        if (sceneName == "") HideMREC();
    }

    /// <summary>The player has made the native banner small. It stays so for a while.</summary>
    void OnBannerCollapsed()
    {
        LogHelper.CheckPoint("Close collapsed banner, start countdown");
        if (!Settings.expandBanner) return;
        StopAutoExpandBanner();
        _expandBannerCR = StartRoutine(ExpandBanner());
    }
}
