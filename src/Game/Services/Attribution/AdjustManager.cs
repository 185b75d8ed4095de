/*
 * Runs one routine from OnStart that finds the player's network and then applies its settings. The
 * routine asks the service until it is enabled, requests the attribution and waits a limited time
 * for it. Once RemoteConfig is initialized it matches the name to a source and tells the
 * analytics, and once the settings are fetched it ends in CompleteDetected. The callback of the
 * request shares AdjustAttri and NetworkName with the routine and may still come after the wait is
 * over.
 */
using System.Globalization;

namespace Brackenride;

/// <summary>Asks which ad network has brought the player, and lets the settings for that network's players hold.</summary>
public sealed class AdjustManager : Component
{
    /// <summary>Seconds of game time in which the answer counts.</summary>
    const float LongestWait = 7;

    const string DebugSourceKey = "debug_source_path";

    static readonly Listeners _onNetworkReady = new();

    /// <summary>What the network's name may contain, by the place of its settings in <see cref="RemoteConfig.Sources"/>.</summary>
    static readonly string[][] _namesOfSources = [["google"], ["applovin"], ["mintegral", "mtg"], ["vireo"]];

    public static AdjustManager? Ins { get => field.IfExists(); private set; }

    public static IAttribution Service
    {
        get;
        set
        {
            field = value;
            // Putting the local service back goes through this setter too, which registers the
            // reset again for the next time.
            Statics.ResetWithHost(static () => Service = new LocalAttribution());
        }
    } = new LocalAttribution();

    /// <summary>
    /// Raised when an answer arrives, even a late one, but not when the wait runs out. Whoever
    /// needs an end in any case can't rely on it alone.
    /// </summary>
    public static event Action OnNetworkReady { add => _onNetworkReady.Add(value); remove => _onNetworkReady.Remove(value); }

    public AdjustAttribution? AdjustAttri { get; private set; }

    public bool AttributionFromAdjustReady => AdjustAttri is not null;

    /// <summary>As an identifier, or "time_out".</summary>
    public string NetworkName { get; private set; } = "";

    /// <summary>The place of the player's network in <see cref="RemoteConfig.Sources"/>, or -1.</summary>
    public int UserSourceOrder { get; private set; } = -1;

    public static void SetPropertyAdjustAttribution(string propertyName, string? value) => FirebaseEvent.SetUserProperty(propertyName, value ?? "");

    /// <summary>
    /// An empty text means that this network has no settings of its own, and the general ones stay.
    /// </summary>
    public static void ChangeAdsConfigIfAble(string text)
    {
        if (text.Length > 0) RemoteConfig.Ins!.ads_config = text;
    }

    public static void ChangeCustomConfigIfAble(string text)
    {
        if (text.Length > 0) RemoteConfig.Ins!.custom_config = text;
    }

    /// <summary>Where advertising waits for the network to be known, it starts now.</summary>
    public void CompleteDetected()
    {
        // With any other setup type nothing below happens here: no settings are replaced, and
        // neither StartAds nor RaiseFetchComplete is called.
        if (NetConfigsSO.Ins.SetupAdType != InitNetType.MMP) return;
        var settings = RemoteConfig.Ins!;
        if (UserSourceOrder >= 0)
        {
            var source = RemoteConfig.Sources[UserSourceOrder];
            ChangeCustomConfigIfAble(settings[$"{RemoteConfig.CustomKey}_{source}"]);
            ChangeAdsConfigIfAble(settings[$"{RemoteConfig.AdsKey}_{source}"]);
        }
        // Comes after the replacements, so that ads start with the network's own settings, and
        // listeners to the fetch find them in place.
        settings.StartAds();
        RemoteConfig.RaiseFetchComplete();
    }

    protected override void OnCreate()
    {
        // A later component doesn't replace the first while that one exists.
        Ins ??= this;
        Statics.ResetWithHost(static () => Ins = null);
    }

    protected override void OnStart() => StartRoutine(FindSource());

    IEnumerator<Wait?> FindSource()
    {
        var isEnabled = false;
        // Several questions may be open at once, as one is asked per round. The "or" keeps a yes
        // even if a no arrives after it.
        Action<bool> hear = answer => isEnabled |= answer;
        while (!isEnabled)
        {
            Service.IsEnabled(hear);
            yield return null;
        }
        Service.GetAttribution(answer =>
        {
            AdjustAttri = answer;
            // An answer that comes too late changes nothing any more.
            if (NetworkName == "") NetworkName = Master.ConvertString(answer.Network);
            _onNetworkReady.Raise();
        });

        // The wait is counted from the request, not from the start of the game: asked at 3
        // seconds, it ends at 10.
        var latest = Time.Now + LongestWait;
        yield return Wait.Until(() => AttributionFromAdjustReady || Time.Now >= latest);
        // Besides naming the outcome, this keeps a late callback from setting the name, as it
        // fills in an empty one only. It matches no source, so the general settings stay.
        if (!AttributionFromAdjustReady) NetworkName = "time_out";

        yield return Wait.Until(static () => RemoteConfig.Ins is { isFirebaseInitialized: true });
        // In a debug run the stored name wins over the answer. It isn't converted, so it must
        // already be in lower case to match.
        if (TF_SETUP.Ins is { isDebugRunTime: true } && Preferences.GetString(DebugSourceKey) is { Length: > 0 } name) NetworkName = name;
        // The first group with a matching part wins: a name containing "mtg" gives 2, an unknown
        // one -1. The index is used on RemoteConfig.Sources, so both lists must keep the same
        // order.
        UserSourceOrder = Array.FindIndex(_namesOfSources, names => Array.Exists(names, n => NetworkName.Contains(n, StringComparison.Ordinal)));
        // Looks at the answer and not at the name, so one that came after the time limit but
        // before this point is still told.
        if (AdjustAttri is not null) TellAnalytics(AdjustAttri);

        yield return Wait.Until(static () => RemoteConfig.Ins is { isDataFetched: true });
        CompleteDetected();
    }

    /// <summary>
    /// Unknown texts are sent as empty ones, but an unknown cost is left out.
    /// </summary>
    static void TellAnalytics(AdjustAttribution attribution)
    {
        SetPropertyAdjustAttribution("user_network", attribution.Network);
        SetPropertyAdjustAttribution("user_campaign", attribution.Campaign);
        SetPropertyAdjustAttribution("user_creative", attribution.Creative);
        if (attribution.CostAmount is { } cost) SetPropertyAdjustAttribution("user_cost", cost.ToString(CultureInfo.InvariantCulture));
    }
}
