namespace Brackenride;

/// <summary>How the services and the advertising are set up in this build, before anything from afar is known.</summary>
public sealed partial class NetConfigsSO
{
    const string AssetName = "Configs SO";

    static NetConfigsSO? _ins;

    /// <summary>Tells the log everything that goes to the analytics.</summary>
    public bool firebaseDebuggable;

    public AdjustVersion adjustVersion = AdjustVersion.Adjust_v5;
    public InitNetType SetupAdType;

    /// <summary>Keeps advertising from starting by itself, or one kind of ads from being loaded by itself: interstitials, rewarded ads ...</summary>
    public bool IsMediationManually, IsInitAOManually, IsInitARManually, IsInitFAManually, IsInitRWManually, IsInitBNManually, IsInitMRECManually;

    /// <summary>Ads that come by the clock count real time.</summary>
    public bool breakAdsIgnoreTimeScale = true;

    public bool isUseCollapByDefault = true;

    public string adsConfigsAndroid = "", adsConfigsIOS = "";
    public AdCoreConfigs? adCoreConfigsAndroid, adCoreConfigsIOS;
    public string customConfigsAndroid = "", customConfigsIOS = "";

    public static NetConfigsSO Ins
    {
        get
        {
            if (_ins is not null) return _ins;
            Statics.ResetWithHost(static () => _ins = null);
            return _ins = LoadSource.LoadObject<NetConfigsSO>(AssetName) ?? new NetConfigsSO();
        }
    }

    public string AdsConfigsDefault => adsConfigsAndroid;

    public AdCoreConfigs? AdCoreConfigsDefault => adCoreConfigsAndroid;

    public string CustomConfigsDefault => customConfigsAndroid;

    /// <summary>Offers the settings of this build under their name.</summary>
    public static void Register(Func<NetConfigsSO> make) => Resources.Register(AssetName, make);
}
