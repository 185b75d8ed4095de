namespace Brackenride;

/// <summary>Brings to life what stands behind the game: settings from afar, analytics, reminders. Nothing in the game waits for them.</summary>
static class GameServices
{
    /// <summary>Asking again changes nothing.</summary>
    public static void Create()
    {
        if (TF_SETUP.Ins is not null) return;
        NetConfigsSO.Register(ServiceSettings.Create);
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
        if (SampleAds.AreWanted) SampleAds.AddTo(root);
        else AdsManager.ignoreInterstitial = AdsManager.ignoreReward = true;
        root.SetActive(true);
        new SceneObject("First ads").AddComponent<AdManager>();
    }
}
