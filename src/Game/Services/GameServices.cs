/*
 * Builds one root object that carries the service components, then a separate object for the first
 * ads. The sample ads decide the rest: when wanted, AddAds and the notice and debug pages join in;
 * otherwise interstitials and rewards are set to be ignored.
 */
namespace Brackenride;

/// <summary>Brings to life what stands behind the game: settings from afar, analytics, reminders. Nothing in the game waits for them.</summary>
static class GameServices
{
    /// <summary>Asking again changes nothing.</summary>
    public static void Create()
    {
        if (TF_SETUP.Ins is not null) return;
        // Registered before any component is added, so the settings can be found from the start.
        NetConfigsSO.Register(SampleAdsSdk.IsWanted ? SampleAdsSettings.Create : ServiceSettings.Create);
        // Stays inactive until all components are on it and AddAds has handed over the cores and
        // flags.
        var root = new SceneObject("Services", active: false);
        root.AddComponent<TF_SETUP>();
        root.AddComponent<AdsManager>();
        root.AddComponent<CallAdsManager>();
        root.AddComponent<RemoteConfigControl>();
        root.AddComponent<CommonRemoteConfig>();
        root.AddComponent<RemoteConfig>();
        root.AddComponent<AdjustManager>();
        root.AddComponent<TrackingControl>();
        root.AddComponent<NotificationControl>();
        if (SampleAdsSdk.IsWanted) AddAds(root);
        else AdsManager.ignoreInterstitial = AdsManager.ignoreReward = true;
        root.SetActive(true);
        new SceneObject("First ads").AddComponent<AdManager>();
        if (!SampleAdsSdk.IsWanted) return;
        AdNotices.Build();
        DebugPage.Build();
    }

    static void AddAds(SceneObject root)
    {
        var cores = new AdsCore[] { root.AddComponent<AdAdmobCommonCore>(), root.AddComponent<Game3DCore2>(static c => c.type = AdCoreType.Core3) };
        // AdsManager must already be on the root here, as must TF_SETUP below, so Create adds both
        // before calling this.
        root.GetComponent<AdsManager>()!.listAvailableAdCore = cores;
        root.AddComponent<AdmobNativeConfigs>(static c => c.IsAble = true);
        root.AddComponent<AppOpenCaller>();
        root.AddComponent<BreakAdsInterstitial>();
        root.GetComponent<TF_SETUP>()!.isDebugRunTime = true;
        AndroidRuntime.Current = new SampleAndroid();
    }
}
