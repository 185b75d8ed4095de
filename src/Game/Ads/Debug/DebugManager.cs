/*
 * Connects the debug panel's texts to the ad events, the remote settings and the attribution
 * service. DebugPage creates the texts and views and sets them as fields; OnCreate then fills in
 * what is known at the start and subscribes to the rest. When the settings arrive,
 * OnSettingsComplete redraws the chosen config and runs the full check. ShowConfig and
 * Adjust_OnClickUserSource answer the panel's buttons. _shownConfig links the two paths, as it
 * holds the choice until there is something to show.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Brackenride;

/// <summary>Shows those who work on the advertising what goes on in it, and lets them switch parts of it off.</summary>
public sealed class DebugManager : Component
{
    /// <summary>
    /// DebugPage reads the same key as a literal to mark the saved choice, so both must change
    /// together.
    /// </summary>
    const string SourceKey = "debug_source_path";

    /// <summary>What can have brought the player, in the order of their buttons.</summary>
    internal static readonly string[] Sources = ["organic", "google", "applovin", "mtg", "vireo"];

    public Text versionText = null!, firebaseText = null!, adCoreDebug = null!, configText = null!,
        adjustStatusText = null!, adjustNote = null!, adjustSourceNormalNetwork = null!;
    public AdFormatViewManager banner = null!, interstitial = null!, reward = null!, appOpen = null!, native = null!, mrec = null!;
    public TabRow adjustSources = null!;

    /// <summary>
    /// The key chosen last, kept so that it can be drawn again once the settings have come.
    /// </summary>
    string _shownConfig = RemoteConfig.AdsKey;

    static AdCoreConfigs? BuiltCores => NetConfigsSO.Ins.AdCoreConfigsDefault;

    /// <summary>All that doesn't fit together in the settings.</summary>
    public static string RecheckOverviewWithMediation() =>
        AdsOverview.Write(AdsManager.Config, AdsManager.Ins?.listAvailableAdCore, AdmobNativeConfigs.Ins?.DebugRecheckNativeConfigs() ?? "");

    /// <summary>Whether two JSON texts say the same, however they are written.</summary>
    /// <exception cref="System.Text.Json.JsonException">One of them is none.</exception>
    public static bool AreSame(string json, string other) => JsonNode.DeepEquals(JsonNode.Parse(json), JsonNode.Parse(other));

    /// <summary>From the next start on, the game takes the player for one whom this has brought.</summary>
    /// <param name="order">Its place among <see cref="Sources"/>; any other takes the choice back.</param>
    public void Adjust_OnClickUserSource(int order)
    {
        // The order 1 gives "google". Both -1 and 5 lie outside the list and give an empty text,
        // which is stored in place of the earlier choice.
        var source = Sources.ElementAtOrDefault(order) ?? "";
        Preferences.SetString(SourceKey, source);
        Preferences.Save();
        adjustSourceNormalNetwork.Value = source;
        adjustSources.SetOpen(order);
        Log.Info("Re-open app for applying");
    }

    /// <summary>Shows one of the texts that can come from afar: green is what this build has by itself.</summary>
    internal void ShowConfig(string key)
    {
        // Remembered before any early return, so that a choice made during loading is shown when
        // the fetch completes.
        _shownConfig = key;
        // The empty key stands for the report on this build, which doesn't have to wait for the
        // fetch.
        if (key == "")
        {
            (configText.Value, configText.Color) = (NetConfigsSO.Ins.ReportAllInfo_Manual(), Palette.Cream);
            return;
        }
        // The text stays at LOADING until OnSettingsComplete calls this method again with the
        // remembered key.
        if (RemoteConfig.Ins is not { isDataFetched: true } settings)
        {
            configText.Value = "LOADING ...";
            return;
        }
        var (text, built) = Find(settings, key);
        // Compares the exact texts, unlike AreSame: the same JSON with other spacing counts as
        // different and isn't green.
        configText.Color = text == built ? Palette.Teal : Palette.Cream;
        // A text that can't be read as JSON members is shown as it came, so that a broken one can
        // still be looked at.
        if (string.IsNullOrWhiteSpace(text)) configText.Value = DebugSigns.Draw("⚠️ No remote config available");
        else configText.Value = Json.ReadMembers(text) is null ? text : JsonTool.FormatJson(text);
    }

    protected override void OnCreate()
    {
        // Shows one to three decimals, so 2 becomes "2.0". Where no last version is stored, the
        // current one is shown twice.
        var version = Helpers.GetGameVersion().ToString("0.0##", CultureInfo.InvariantCulture);
        versionText.Value = $"VER: {version}| LAST VER: {Preferences.GetString("LastVersion", version)}";
        adCoreDebug.Value = "CHECKING ...";
        (adjustStatusText.Value, adjustStatusText.Color) = AdjustManager.Service is LocalAttribution
            ? ("Adjust object not found", Skin.Red)
            : ("Adjust available " + (NetConfigsSO.Ins.adjustVersion == AdjustVersion.Adjust_v5 ? "v5" : "v4"), Palette.Teal);
        // Init goes before Listen, because it resets the texts and would wipe out anything an
        // event had already written. All six views must be set by now.
        foreach (var view in (AdFormatViewManager[])[banner, interstitial, reward, appOpen, native, mrec]) view.Init();
        Listen();
        ShowConfig(_shownConfig);
    }

    protected override void OnDestroy()
    {
        // These events are static and would go on calling this component, and keep it in memory,
        // after it is gone.
        RemoteConfig.OnFetchComplete -= OnSettingsComplete;
        AdjustManager.OnNetworkReady -= ShowAttribution;
    }

    void Listen()
    {
        var (ads, wishes) = (TF_Event.AdmobMediation, TF_Event.Common);
        TF_Event.FB_UpdateStatus.Add(UpdateFirebaseText);
        interstitial.Listen(ads.Interstitial, wishes.FA_UpdateStatus);
        // The same card listens to a second source: it is the one built with a view for the own
        // library.
        interstitial.Listen(AndroidMediationEvent.FullScreenNative);
        reward.Listen(ads.Rewarded, wishes.RW_UpdateStatus);
        appOpen.Listen(ads.AppOpen, wishes.AO_UpdateStatus);
        banner.Listen(ads.Banner, wishes.BN_UpdateStatus);
        mrec.Listen(ads.Mrec, wishes.MRec_UpdateStatus);
        native.Listen(ads.NativeAdvance);
        RemoteConfig.OnFetchComplete += OnSettingsComplete;
        AdjustManager.OnNetworkReady += ShowAttribution;
    }

    void UpdateFirebaseText(string text) => firebaseText.Value = "REMOTE STT: " + text;

    /// <summary>
    /// Completes what OnCreate left open: the config that was LOADING, the check that was CHECKING,
    /// and the name of the network.
    /// </summary>
    void OnSettingsComplete()
    {
        ShowConfig(_shownConfig);
        adCoreDebug.Value = DebugSigns.Draw(RecheckOverviewWithMediation());
        adjustSourceNormalNetwork.Value = AdjustManager.Ins?.NetworkName ?? "";
    }

    void ShowAttribution()
    {
        // Without an attribution the note stays as it is.
        if (AdjustManager.Ins?.AdjustAttri is not { } player) return;
        adjustNote.Value = $"""
            Attribution: {AdjustManager.Ins.NetworkName}
            Tracker token: {player.TrackerToken}
            Tracker name: {player.TrackerName}
            Network: {player.Network}
            Campaign: {player.Campaign}
            Adgroup: {player.Adgroup}
            Creative: {player.Creative}
            Click label: {player.ClickLabel}
            Cost type: {player.CostType}
            Cost amount: {player.CostAmount?.ToString(CultureInfo.InvariantCulture)}
            Cost currency: {player.CostCurrency}
            Install referrer: {player.FbInstallReferrer}
            """;
    }

    /// <summary>What holds now, and what this build has by itself.</summary>
    static (string Text, string Built) Find(RemoteConfig settings, string key)
    {
        var build = NetConfigsSO.Ins;
        // Tested ahead of the prefix, so that this key can't end up in the parsing of a core's
        // number.
        if (key == RemoteConfig.NativeKey) return (settings.ad_core_configs.AdmobNative ?? "", BuiltCores?.AdmobNative ?? "");
        if (key.StartsWith(RemoteConfig.CoreKey, StringComparison.Ordinal))
        {
            // The rest of the key is the number of the core, as DebugPage writes it: the prefix
            // with "2" gives the core of value 2. A rest that is neither a number nor a name
            // throws.
            var core = Enum.Parse<AdCoreType>(key.AsSpan(RemoteConfig.CoreKey.Length));
            return (settings.ad_core_configs[core] ?? "", BuiltCores?[core] ?? "");
        }
        // A key with a source at its end, such as the ads key with "_google", is measured against
        // the same built-in text as the plain key.
        return (settings[key], key.StartsWith(RemoteConfig.AdsKey, StringComparison.Ordinal) ? build.AdsConfigsDefault : build.CustomConfigsDefault);
    }
}
