namespace Brackenride;

/// <summary>Decides whether an ad may be shown, lets the ad core show it, and pays what the player was promised for it.</summary>
public sealed partial class AdsManager : Component
{
    const string NoCore = "AdsCore null";

    static readonly StructAdsConfig _nothingAllowed = new();

    /// <summary>The first one of the wanted kind is used.</summary>
    public AdsCore[] listAvailableAdCore = [];

    /// <summary>When the last ad has uncovered the game, in seconds of real time since the start.</summary>
    public float LastTimeFSAd;

    /// <summary>The player has watched enough of a rewarded ad.</summary>
    public bool isGetReward;

    /// <summary>An interstitial has uncovered the game.</summary>
    public bool isFAHidden;

    public static AdsManager? Ins { get => field.IfExists(); private set; }

    /// <summary>Whether ads are told to the analytics.</summary>
    public static bool IsTrackingRevByEvent { get; private set; }

    /// <summary>What is allowed; nothing, as long as there is no manager.</summary>
    public static StructAdsConfig Config => Ins?.adsConfig ?? _nothingAllowed;

    /// <summary>Where the player is, for banners.</summary>
    public static string ScreenName { get; set; } = "";

    public StructAdsConfig adsConfig { get; private set; } = new();

    public AdsCore? AdsCoreIns { get; private set; }

    /// <summary>The core was looked for, be there one or not.</summary>
    public bool isCallInitMediation { get; private set; }

    /// <summary>Can come again: the newest text holds.</summary>
    public static void InitAdsConfig(string text)
    {
        if (Ins is not { } ads) return;
        LogHelper.LogYellow(text);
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
        SceneObject.KeepAcrossLoads();
        TF_Event.ResetWithHost();
        AndroidMediationEvent.ResetWithHost();
        Statics.ResetWithHost(static () =>
        {
            (Ins, IsTrackingRevByEvent, ignoreInterstitial, ignoreReward) = (null, false, false, false);
            ScreenName = LastInterstitialPos = LastRewardedPos = LastAppOpenPos = "";
        });
        if (NetConfigsSO.Ins is not { SetupAdType: InitNetType.AtCreation } settings) return;
        InitAdsConfig(settings.AdsConfigsDefault);
        if (settings.AdCoreConfigsDefault is { } configs) InitMediation(configs);
    }

    protected override void OnUpdate()
    {
        // The player wants to see what he gets.
        if (isGetReward && Host.Current is not { IsCovered: true }) PayReward();
        if (isFAHidden) EndInterstitial();
    }

    /// <summary>Who has watched an ad and then leaves isn't cheated.</summary>
    protected override void OnQuit()
    {
        if (isGetReward) PayReward();
    }

    /// <summary>The core, or null with a word about that to those who look into the ads.</summary>
    static AdsCore? CoreOr(Listeners<string> status)
    {
        if (Ins?.AdsCoreIns is { } core) return core;
        status.Raise(NoCore);
        return null;
    }

    /// <summary>The core when a kind of ad is to be loaded by hand, and may be.</summary>
    static AdsCore? CoreToLoad(bool isManual, AdFormatInfor format, string name, Listeners<string> status)
    {
        if (isManual && format.isEnable) return CoreOr(status);
        status.Raise($"Reject init {name} manually, {(isManual ? name + " is not enable" : "please check setup")}");
        return null;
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
