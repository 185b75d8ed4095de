namespace Brackenride;

/// <summary>Settings of the game that can be changed from afar. Until they arrive, the defaults hold.</summary>
public sealed class RemoteConfigControl : Component
{
    public static RemoteConfigControl? instance { get => field.IfExists(); private set; }

    public static ConfigCustom customConfig { get; private set; } = new();

    public static RemoteConfigControl GetInstance() => instance ?? new SceneObject("RemoteConfig").AddComponent<RemoteConfigControl>();

    /// <summary>Reads what has arrived. What it leaves out keeps its default, and so does what can't be read.</summary>
    public static void FetchComplete() => Take(RemoteConfig.Ins!.custom_config);

    static void Take(string text)
    {
        var config = new ConfigCustom();
        if (Json.Fill(text, config)) customConfig = config;
        else Log.Warning("The game's settings from afar are no JSON object, and are left out.");
    }

    protected override void OnCreate()
    {
        instance = this;
        Statics.ResetWithHost(static () => (instance, customConfig) = (null, new()));
        RemoteConfig.OnFetchComplete += FetchComplete;
        // The list of levels is read before anything can arrive.
        if (Preferences.GetString(RemoteConfig.CustomKey) is { Length: > 0 } kept) Take(kept);
    }

    protected override void OnDestroy() => RemoteConfig.OnFetchComplete -= FetchComplete;

    /// <summary>The game's own settings, named as they are sent.</summary>
    public sealed class ConfigCustom
    {
        public bool showBannerInGameplay;
        public float posYBtnParentWhenNoBanner;

        /// <summary>What a new player owns.</summary>
        public int startCoin;

        /// <summary>Completed levels before ads show up in and after levels.</summary>
        public int ads_level = 3;

        /// <summary>Completed levels before ads show up after a crash.</summary>
        public int adsLevelLose = 2;

        public string levelJSonName = "Levels_Zelph";
    }
}
