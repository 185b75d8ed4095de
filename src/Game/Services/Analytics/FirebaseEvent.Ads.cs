/*
 * Turns what happens to ads into analytics events with shared parameter names. Events that have a
 * placement go through LogAd, which puts the common parameters first and the event's own after
 * them, while a request has no placement and builds its list itself. An impression takes a second
 * path as well, to the attribution service, and that one doesn't depend on the setting.
 */
using System.Globalization;

namespace Brackenride;

// Ads are told to the analytics only when their settings ask for it. What an ad has earned always goes to the service that brought the player.
public static partial class FirebaseEvent
{
    public static void LogEventAdRequest(string adFormat, string adMediation, string adSource, string adUnitId, bool isLoad, int loadTime)
    {
        if (AdsManager.IsTrackingRevByEvent)
            LogEvent("ad_request", ("ad_format", adFormat), ("ad_platform", adMediation), ("ad_source", adSource),
                ("ad_unit_id", adUnitId), ("is_load", Text(isLoad)), ("load_time", Text(loadTime)));
    }

    public static void LogEventAdClick(string adFormat, string adMediation, string adSource, string adUnitId, string placement) =>
        LogAd("ad_click", adFormat, adMediation, adSource, adUnitId, placement);

    public static void LogEventAdExpanded(string adFormat, string adMediation, string adSource, string adUnitId, string placement) =>
        LogAd("ad_expanded", adFormat, adMediation, adSource, adUnitId, placement);

    public static void LogEventAdCollapsed(string adFormat, string adMediation, string adSource, string adUnitId, string placement) =>
        LogAd("ad_collapsed", adFormat, adMediation, adSource, adUnitId, placement);

    public static void LogEventAdComplete(string adFormat, string adMediation, string adSource, string adUnitId, string placement, int adDuration) =>
        LogAd("ad_complete", adFormat, adMediation, adSource, adUnitId, placement, ("ad_duration", Text(adDuration)));

    /// <param name="adValue">In whole units of the currency.</param>
    public static void LogEventAdImpression(string adFormat, string adMediation, string adSource,
        string adUnitId, string placement, bool isShow, double adValue, string currencyCode)
    {
        // This already reports the earnings, so a caller that also calls AdjustAdImpression for
        // the same ad would count them twice.
        AdjustAdImpression(adMediation, adValue, currencyCode, adSource, adUnitId, placement);
        // The value stays a double, so that it can be summed as a number, while the flag goes out
        // as text.
        LogAd("ad_impression", adFormat, adMediation, adSource, adUnitId, placement, ("is_show", Text(isShow)), ("value", adValue), ("currency", currencyCode));
    }

    /// <summary>
    /// The platform becomes the record's Source and adSource its Network. Most of these arguments
    /// are strings passed by position, so the compiler won't notice two that are swapped.
    /// </summary>
    public static void AdjustAdImpression(string platform, double adRev, string currencyCode, string adSource, string adsUnitName, string adsPlacement) =>
        AdjustManager.Service.TrackAdRevenue(new AdRevenue(platform, adRev, currencyCode, adSource, adsUnitName, adsPlacement));

    /// <summary>
    /// The extra parameters follow the five common ones: "ad_complete" ends up with six,
    /// "ad_impression" with eight.
    /// </summary>
    static void LogAd(string name, string adFormat, string adMediation, string adSource,
        string adUnitId, string placement, params ReadOnlySpan<(string, object)> more)
    {
        if (AdsManager.IsTrackingRevByEvent)
            LogEvent(name, [("ad_format", adFormat), ("ad_platform", adMediation), ("ad_source", adSource),
                ("ad_unit_id", adUnitId), ("placement", placement), .. more]);
    }

    static string Text(bool value) => value ? "1" : "0";

    /// <summary>
    /// Analytics takes texts, 64-bit integers or doubles, so a plain int is made a text first, in
    /// the same form whatever the machine's language.
    /// </summary>
    static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
}
