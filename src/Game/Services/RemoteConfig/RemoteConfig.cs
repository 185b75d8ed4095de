using System.Globalization;

namespace Brackenride;

/// <summary>
/// Fetches the settings that can be changed from afar, once in each run. Until then those of the last run hold, and in the first run those of the build.
/// The game starts without waiting for it.
/// </summary>
public sealed class RemoteConfig : Component
{
    public const string AdsKey = "ads_config", CustomKey = "custom_config", NativeKey = "admob_native_config", CoreKey = "ad_core_config_";

    /// <summary>Which ad network has brought a player can change what holds for him.</summary>
    public static readonly string[] Sources = ["google", "applovin", "mtg", "vireo"];

    static readonly Listeners _onFetchComplete = new();
    static readonly Listeners _onAllJsonsComplete = new();

    readonly Dictionary<string, string> _texts = [];

    public static RemoteConfig? Ins { get => field.IfExists(); private set; }

    /// <summary>Where the settings come from.</summary>
    public static IRemoteSettings Service
    {
        get;
        set
        {
            field = value;
            Statics.ResetWithHost(static () => Service = new LocalSettings());
        }
    } = new LocalSettings();

    /// <summary>Settings and advertising are ready.</summary>
    public static event Action OnFetchComplete { add => _onFetchComplete.Add(value); remove => _onFetchComplete.Remove(value); }

    /// <summary>All texts are there, but nobody has read them yet.</summary>
    public static event Action OnAllJsonsComplete { add => _onAllJsonsComplete.Add(value); remove => _onAllJsonsComplete.Remove(value); }

    /// <summary>The settings are as they will be in this run.</summary>
    public bool isDataFetched { get; private set; }

    /// <summary>The service can be used.</summary>
    public bool isFirebaseInitialized { get; private set; }

    public string ads_config { get => this[AdsKey]; set => _texts[AdsKey] = value; }

    public string custom_config { get => this[CustomKey]; set => _texts[CustomKey] = value; }

    public AdCoreConfigs ad_core_configs { get; private set; } = new("", "", "", "", "");

    /// <summary>Any of the texts by its key, also those for the players of one <see cref="Sources">source</see>.</summary>
    public string this[string key] => _texts.GetValueOrDefault(key, "");

    static AdsCore[] Cores => AdsManager.Ins?.listAvailableAdCore ?? [];

    static bool HasNativeAds => AdmobNativeConfigs.Ins is { IsAble: true };

    public static void RaiseFetchComplete() => _onFetchComplete.Raise();

    /// <summary>Lets the present texts hold for advertising.</summary>
    public void StartAds()
    {
        AdsManager.InitAdsConfig(ads_config);
        AdsManager.InitMediation(ad_core_configs);
    }

    protected override void OnCreate()
    {
        Ins = this;
        Statics.ResetWithHost(static () => Ins = null);
    }

    protected override void OnStart()
    {
        Report("Init Firebase");
        Service.Check(OnChecked);
    }

    void OnChecked(string status)
    {
        if (status != IRemoteSettings.Available)
        {
            Log.Error("Could not resolve all Firebase dependencies: " + status);
            return;
        }
        isFirebaseInitialized = true;
        var texts = BuildTexts();
        foreach (var key in texts.Keys) texts[key] = Preferences.GetString(key, texts[key]);
        Service.SetDefaults(texts);
        Report("RemoteConfig configured and ready, cache: False");
        Service.Fetch(OnFetched);
    }

    static Dictionary<string, string> BuildTexts()
    {
        var build = NetConfigsSO.Ins;
        var texts = new Dictionary<string, string>
            { [AdsKey] = build.AdsConfigsDefault, [CustomKey] = build.CustomConfigsDefault, [CommonRemoteConfig.Key] = "{}" };
        foreach (var core in Cores) texts[KeyOf(core.type)] = build.AdCoreConfigsDefault?[core.type] ?? "";
        if (HasNativeAds) texts[NativeKey] = build.AdCoreConfigsDefault?.AdmobNative ?? "";
        return texts;
    }

    void OnFetched(SettingsFetch fetch)
    {
        switch (fetch.How)
        {
            case SettingsFetch.Ending.Success:
                Report("Fetch completed successfully!");
                // What nobody changes from afar any more is as this build has it, and no longer as the last run had it.
                Service.SetDefaults(BuildTexts());
                Service.Activate(RefrectProperties);
                Report(string.Create(CultureInfo.InvariantCulture, $"Remote data loaded and ready (last fetch time {fetch.Time})."));
                return;
            case SettingsFetch.Ending.Canceled:
                Report("Fetch canceled");
                break;
            case SettingsFetch.Ending.Pending:
                Report("Latest Fetch call still pending.");
                break;
            case SettingsFetch.Ending.Throttled:
                Report(string.Create(CultureInfo.InvariantCulture, $"Fetch throttled until {fetch.Time}"));
                break;
            default:
                Report("Fetch failed for unknown reason");
                break;
        }
        RefrectProperties();
    }

    /// <summary>Takes over what the service says now, keeps it for the next run, and lets advertising start.</summary>
    void RefrectProperties()
    {
        foreach (var key in SourceKeys()) _texts[key] = Service.GetText(key);
        ad_core_configs = new AdCoreConfigs(TextOf(AdCoreType.Core0), TextOf(AdCoreType.Core1), TextOf(AdCoreType.Core2),
            TextOf(AdCoreType.Core3), HasNativeAds ? Service.GetText(NativeKey) : "");
        _onAllJsonsComplete.Raise();
        Keep();
        isDataFetched = true;

        var start = NetConfigsSO.Ins.SetupAdType;
        if (start == InitNetType.RemoteConfigs) StartAds();
        if (start != InitNetType.MMP) RaiseFetchComplete();

        static string? TextOf(AdCoreType core) => Array.Exists(Cores, c => c.type == core) ? Service.GetText(KeyOf(core)) : null;
    }

    /// <summary>What is as this build has it isn't kept: the next build may have it otherwise.</summary>
    void Keep()
    {
        var build = BuildTexts();
        foreach (var key in SourceKeys()) Keep(key, this[key]);
        foreach (var core in Cores) KeepUnlessEmpty(KeyOf(core.type), ad_core_configs[core.type]);
        KeepUnlessEmpty(NativeKey, ad_core_configs.AdmobNative);

        void KeepUnlessEmpty(string key, string? text)
        {
            if (!text.IsNullOrEmpty()) Keep(key, text);
        }

        void Keep(string key, string text)
        {
            if (text == build.GetValueOrDefault(key, "")) Preferences.DeleteKey(key);
            else Preferences.SetString(key, text);
        }
    }

    static IEnumerable<string> SourceKeys()
    {
        foreach (var key in (string[])[AdsKey, CustomKey])
        {
            yield return key;
            foreach (var source in Sources) yield return $"{key}_{source}";
        }
    }

    static string KeyOf(AdCoreType core) => CoreKey + ((int)core).ToString(CultureInfo.InvariantCulture);

    static void Report(string status) => TF_Event.FB_UpdateStatus.Raise(status);
}
