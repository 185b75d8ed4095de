namespace Brackenride;

/// <summary>
/// Brings advertising into the game for those who work on it: sample ads, what players are told about them, and a panel that shows what goes on.
/// </summary>
sealed class SampleAds : Component
{
    /// <summary>It is said before the game starts. Without them there is no advertising at all.</summary>
    public static bool AreWanted { get; set; }

    /// <param name="services">Not yet active.</param>
    public static void AddTo(SceneObject services)
    {
        NetConfigsSO.Register(SampleAdsSettings.Create);
        AndroidRuntime.Current = new SampleAndroid();
        services.GetComponent<TF_SETUP>()!.isDebugRunTime = true;
        services.GetComponent<AdsManager>()!.listAvailableAdCore =
            [services.AddComponent<AdAdmobCommonCore>(), services.AddComponent<Game3DCore2>(static c => c.type = AdCoreType.Core3)];
        services.AddComponent<AdmobNativeConfigs>(static c => c.IsAble = true);
        services.AddComponent<AppOpenCaller>();
        services.AddComponent<BreakAdsInterstitial>();
        services.AddComponent<SampleAds>();
    }

    protected override void OnCreate()
    {
        AdNotices.Build();
        DebugPage.Build();
    }
}
