/*
 * Makes three library instances in OnStart, for full-screen ads, overlays and the banner, and
 * offers a list of actions on them. Create gives each instance the same logging handlers and then
 * asks for its ads, so the log shows the whole course from request to close. Apart from
 * ShowSequence, the actions call the library without asking first whether an ad is ready.
 */
using System.Globalization;

namespace Brackenride;

/// <summary>Speaks to the publisher's own library directly, past all rules about when an ad may come, and logs all that it answers.</summary>
public sealed class NativeAdsDemo : Component
{
    const int Long = 7000, Short = 5000;

    /// <summary>
    /// Null until OnStart has run, so no action from Buttons may be invoked before that.
    /// </summary>
    AdsBridgeInstance _full = null!, _overlay = null!, _banner = null!;

    /// <summary>
    /// The lambdas read the instance fields when clicked, so the list itself can be taken before
    /// OnStart has filled them.
    /// </summary>
    internal (string Caption, Action Click)[] Buttons =>
    [
        ("All at once", () => _full.ShowAdFS("fs_multi_01", [Short])),
        ("One after the other", ShowSequence),
        ("One, transparent", () => _full.ShowAdFS("fs_single_transparent_tfp002002", [Short])),
        ("Load again", () => _full.RequestAd()),
        ("Inspector", () => _full.OpenInspector()),
        ("Overlay in the middle", () => _overlay.ShowOverlayByPos("mrec_single_transparent_manual_tfp002002_01", Short, 0.5f, 0.5f)),
        ("Overlay below", () => _overlay.ShowOverlayByPos("mrec_single_transparent_manual_tfp002002_02", Short, 0.2f, 0)),
        ("Close overlay", () => _overlay.CloseOverlay("mrec_single_transparent_manual_tf005_01")),
        ("Banner", () => _banner.ShowBanner("bn", Short)),
        ("Expand banner", () => _banner.ExpandBanner(3000)),
        ("Hide banner", () => _banner.HideBanner()),
    ];

    protected override void OnStart()
    {
        // Static, so one call serves all three instances. It comes before the first Create, which
        // already sends a request.
        AdsBridgeInstance.SetEnvironment("staging");
        _full = Create("sample-a", "sample-c");
        _overlay = Create("sample-a");
        _banner = Create("sample-b");
    }

    static AdsBridgeInstance Create(params string[] units)
    {
        var ads = new AdsBridgeInstance(new AndroidNAConfig(units));
        var (heard, alias) = (ads.Events, ads.Alias);
        heard.OnAdLoaded += unit => Tell("Loaded " + unit);
        heard.OnAdFailed += (unit, error) => Log.Error($"[{alias}] Failed {unit}: {error}");
        heard.OnAdOpened += unit => Tell("Opened " + unit);
        heard.OnAdClosed += unit => Tell("Closed " + unit);
        heard.OnAdsClicked += unit => Tell("Clicked " + unit);
        heard.OnAdsDisplayed += unit => Tell("Displayed " + unit);
        heard.OnAdDisplayable += () => Tell("Ad Displayable (>=1 ad ready)");
        heard.OnAllAdsFailed += () => Log.Warning($"[{alias}] All ads failed");
        heard.OnAllAdsSuccess += () => Tell("All ads loaded successfully");
        // The invariant culture keeps the format of numbers the same in the log, whatever the
        // language of the device.
        heard.OnPaidAdImpressionEvent += ad => Tell(string.Create(CultureInfo.InvariantCulture,
            $"💰 Paid Impression: {ad.adUnit}, Value={ad.adValue}, Currency={ad.currencyCode}, Adapter={ad.mediationAdapterName}"));
        heard.OnAdFullScreenDisplayed += () => Tell("On Ad Full Screen Displayed");
        heard.OnAdFullScreenClosed += () => Tell("On Ad Full Screen Closed");
        heard.OnAdOverlayDisplayed += () => Tell("On Ad Overlay Displayed");
        heard.OnAdOverlayClosed += () => Tell("On Ad Overlay Closed");
        heard.OnBannerCollapsed += () => Tell("On Ad Banner Collapsed ");
        // Asked for only after all handlers are attached, so that no answer to this first request
        // can be missed.
        ads.RequestAd();
        return ads;

        void Tell(string what) => Log.Info($"[{alias}] {what}");
    }

    void ShowSequence()
    {
        // Both states go into the log, but only IsReady decides. If it is false, the click has no
        // further effect.
        Log.Info($"{_full.IsReady} {_full.IsReadyAll}");
        if (_full.IsReady) _full.ShowAdFS("fs_sequence_01", [Long, Long]);
    }
}
