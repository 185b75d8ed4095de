/*
 * Holds one fixed record for each kind of ad, so that AdReport can treat them alike and needs few
 * cases of its own. The report puts Tag and the fitting text into the log, sends Format and
 * Placement to the analytics, and raises the events that Hub picks. A new kind has to bring its
 * own Loaded and LoadFailed, which are empty otherwise; the other texts have a general wording.
 */
namespace Brackenride;

/// <summary>What tells the kinds of ads apart when they are reported: their name in the analytics, who listens to them, and the words of the log.</summary>
public sealed record AdKind(string Format, string Tag, Func<TF_Event.AdmobEvents, AdEvents> Hub)
{
    /// <summary>
    /// Placement is a function because the position changes while the game runs: it is read when a
    /// payment or click is reported, not when the kind is made.
    /// </summary>
    public static readonly AdKind Interstitial = new("INTER", "[FA Admob]", static all => all.Interstitial)
    {
        Placement = static () => AdsManager.LastInterstitialPos,
        Loaded = "Interstitial ad loaded with response : ",
        LoadFailed = "Interstitial ad failed to load an ad with error : ",
    };

    public static readonly AdKind Rewarded = new("REWARDED", "[RW Admob]", static all => all.Rewarded)
    {
        Placement = static () => AdsManager.LastRewardedPos,
        Loaded = "Rewarded ad loaded with response: ",
        LoadFailed = "Rewarded ad failed to load: ",
        Paid = "Rewarded Ad Revenue Paid: ",
        Impression = "Rewarded impression recorded.",
        Clicked = "Rewarded ad clicked.",
        Opened = "Rewarded fullscreen opened.",
        Closed = "Rewarded fullscreen closed.",
        FailedToOpen = "Rewarded fullscreen failed to open: ",
    };

    public static readonly AdKind AppOpen = new("APPOPEN", "[AO Admob]", static all => all.AppOpen)
    {
        Placement = static () => AdsManager.LastAppOpenPos,
        Loaded = "App Open ad loaded with response: ",
        LoadFailed = "App Open ad failed to load: ",
    };

    /// <summary>
    /// Banner and Mrec set no Placement, so their reports name the screen of that moment.
    /// </summary>
    public static readonly AdKind Banner = new("BANNER", "[BN Admob]", static all => all.Banner)
    {
        Loaded = "Banner view loaded an ad with response : ",
        LoadFailed = "Banner view failed to load an ad with error : ",
    };

    public static readonly AdKind Mrec = new("MREC", "[MREC Admob]", static all => all.Mrec)
    {
        Loaded = "view loaded an ad with response : ",
        LoadFailed = "view failed to load an ad with error : ",
    };

    public AdEvents Events => Hub(TF_Event.AdmobMediation);

    /// <summary>Where in the game the ad is.</summary>
    public Func<string> Placement { get; private init; } = static () => AdsManager.ScreenName;

    /// <summary>
    /// The response or error is joined on directly, so these texts bring their own colon and space.
    /// </summary>
    public string Loaded { get; private init; } = "";
    public string LoadFailed { get; private init; } = "";
    public string Paid { get; private init; } = "Revenue Paid: ";
    public string Impression { get; private init; } = "recorded an impression.";
    public string Clicked { get; private init; } = "was clicked.";
    public string Opened { get; private init; } = "full screen content opened.";
    public string Closed { get; private init; } = "full screen content closed.";
    /// <summary>
    /// Logged without the reason, except for Rewarded, whose own text ends in a colon for the
    /// message that follows.
    /// </summary>
    public string FailedToOpen { get; private init; } = "failed to open full screen content.";
}
