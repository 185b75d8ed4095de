namespace Brackenride;

/// <summary>Holds what is allowed in advertising, and the ad core that brings it.</summary>
public sealed partial class AdsManager : Component
{
    /// <summary>The first one of the wanted kind is used.</summary>
    public AdsCore[] listAvailableAdCore = [];

    public static AdsManager? Ins { get => field.IfExists(); private set; }

    /// <summary>Whether ads are told to the analytics.</summary>
    public static bool IsTrackingRevByEvent { get; private set; }

    public StructAdsConfig adsConfig { get; private set; } = new();

    public AdsCore? AdsCoreIns { get; private set; }

    /// <summary>The core was looked for, be there one or not.</summary>
    public bool isCallInitMediation { get; private set; }

    /// <summary>Can come again: the newest text holds.</summary>
    public static void InitAdsConfig(string text)
    {
        if (Ins is not { } ads) return;
        ads.adsConfig = JsonTool.DeserializeObject<StructAdsConfig>(text);
        IsTrackingRevByEvent = ads.adsConfig.trackingRevByEvent;
    }

    /// <summary>Chooses the ad core and starts it, once.</summary>
    public static void InitMediation(AdCoreConfigs configs)
    {
        if (Ins is { isCallInitMediation: false } ads && !NetConfigsSO.Ins.IsMediationManually) ads.StartCore(configs);
    }

    protected override void OnCreate()
    {
        if (Ins is not null)
        {
            SceneObject.Destroy();
            return;
        }
        Ins = this;
        IsTrackingRevByEvent = false;
        Statics.ResetWithHost(static () => Ins = null);
        if (NetConfigsSO.Ins is not { SetupAdType: InitNetType.AtCreation } settings) return;
        InitAdsConfig(settings.AdsConfigsDefault);
        if (settings.AdCoreConfigsDefault is { } configs) InitMediation(configs);
    }

    void StartCore(AdCoreConfigs configs)
    {
        isCallInitMediation = true;
        AdsCoreIns = Array.Find(listAvailableAdCore, c => (int)c.type == adsConfig.typeMediation);
        if (AdsCoreIns is not { } core)
        {
            Log.Error($"[TF AD] No Ad Core Setup: {adsConfig.typeMediation}");
            return;
        }
        core.InitStats(configs[core.type] ?? "");
        var settings = NetConfigsSO.Ins;
        core.InitializeMediation(
            initFA: !settings.IsInitFAManually && adsConfig.interstitial.isEnable,
            initRW: !settings.IsInitRWManually && adsConfig.rewarded.isEnable,
            initAO: !settings.IsInitAOManually && adsConfig.openApp.isEnable,
            initAR: !settings.IsInitARManually && adsConfig.openApp.isEnable,
            initBN: !settings.IsInitBNManually && adsConfig.banner.isEnable,
            initMRec: !settings.IsInitMRECManually && adsConfig.mrec.isEnable);
        if (GetComponent<AdmobNativeConfigs>() is { IsAble: true } native) native.InitConfigs(configs.AdmobNative ?? "");
    }
}
