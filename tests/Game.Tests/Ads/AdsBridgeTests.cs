/*
 * Checks the calls that reach the Android side, first from the static AdsBridge and then from an
 * AdsBridgeInstance, which picks the call by the name of a layout. An AndroidRecorder takes the
 * place of the device and writes each call down as text. TakeCalls returns that text and empties
 * the record, so it has to be called after setting up an instance and between steps.
 */
namespace Brackenride.Tests;

public sealed class AdsBridgeTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly AndroidRecorder _device = new();

    /// <summary>
    /// AndroidRuntime.Current is shared by the whole process. xUnit makes a new instance of the
    /// class for each case, so each puts its own empty recorder there.
    /// </summary>
    public AdsBridgeTests() => AndroidRuntime.Current = _device;

    public void Dispose() => _host.Dispose();

    [Fact]
    public void The_device_gets_each_call_under_its_name_and_with_its_arguments_in_order()
    {
        // The activity comes first in some calls and later in others, and hideBannerCollapsed gets
        // none, so the order cannot be guessed from a neighbour. The whole number 1 is expected as
        // 1.0f where a float is due, since the device tells the kinds of number apart.
        const string a = "alias", l = "layout";
        (Action Call, string Expected)[] calls =
        [
            (() => AdsBridge.SetEnvironment("staging"), "setEnvironment(staging)"),
            (() => AdsBridge.CreateInstance(a, "{}"), "createInstance(activity, alias, {})"),
            (() => AdsBridge.Clear(a), "clear(alias, activity)"),
            (() => AdsBridge.PreloadOne(a, "unit"), "preloadOneAd(alias, unit, activity)"),
            (() => AdsBridge.PreloadAll(a), "preloadAllAds(alias, activity)"),
            (() => AdsBridge.ShowSingle(a, l, 5), "showSingleAd(activity, alias, layout, 5)"),
            (() => AdsBridge.ShowSingleAdTransparent(a, l, 5), "showSingleAdTransparent(activity, alias, layout, 5)"),
            (() => AdsBridge.ShowAll(a, l, 5), "showAllAdsAtSameTime(activity, alias, layout, 5)"),
            (() => AdsBridge.ShowSequence(a, l, [7, 8]), "showAdsInSequence(activity, alias, layout, [7 8])"),
            (() => AdsBridge.ShowOverlayCloseManually(a, l, 5, 6), "showOverlayManualClose(alias, activity, layout, 5, 6)"),
            (() => AdsBridge.ShowOverlayCloseAutomatically(a, l, 5), "showOverlayAutoClose(alias, activity, layout, 5)"),
            (() => AdsBridge.ShowManualOverlayAtCoordinate(a, l, 5, 0.25f, 1), "showManualOverlayAtCoordinate(alias, activity, layout, 5, 0.25f, 1.0f)"),
            (() => AdsBridge.ShowAutoOverlayAtCoordinate(a, l, 5, 0.25f, 1), "showAutoOverlayAtCoordinate(alias, activity, layout, 5, 0.25f, 1.0f)"),
            (() => AdsBridge.HideOverlay(a), "hideOverlay(alias, activity)"),
            (() => AdsBridge.CloseOverlay(a), "closeOverlay(alias, activity)"),
            (() => AdsBridge.ShowOverlayTime(a, l, 5), "showOverlayTime(alias, activity, layout, 5)"),
            (() => AdsBridge.HideOverlayTime(a), "hideOverlayTime(alias, activity)"),
            (() => AdsBridge.ShowOverlayLoading(a, l, 5), "showOverlayLoading(alias, activity, layout, 5)"),
            (() => AdsBridge.HideOverlayLoading(a), "hideOverlayLoading(alias, activity)"),
            (() => AdsBridge.ShowCustomBanner(a, l, 5), "showBannerCollapsed(activity, alias, layout, 5)"),
            (() => AdsBridge.ExpandBanner(a, 5), "expandBannerCollapsed(alias, activity, 5)"),
            (() => AdsBridge.HideCustomBanner(a), "hideBannerCollapsed(alias)"),
            (() => AdsBridge.OpenInspector(a), "openAdInspector(activity, alias)"),
            (() => AdsBridge.SetCallback(a, new AdsCallback()), "setVireoCallback(alias, listener)"),
        ];

        foreach (var (call, expected) in calls)
        {
            call();
            // The record holds only what this one call did; a second call to the device would be
            // joined on with a semicolon and fail the comparison.
            Assert.Equal(expected, _device.TakeCalls());
        }
    }

    [Theory]
    [InlineData("fs_single_transparent", "showSingleAdTransparent")]
    [InlineData("fs_single_multi", "showSingleAd")]
    [InlineData("fs_multi_01", "showAllAdsAtSameTime")]
    [InlineData("fs_sequence_01", "showAdsInSequence")]
    [InlineData("single", "")]
    public void The_name_of_a_layout_says_how_a_full_screen_ad_is_shown(string layout, string method)
    {
        var ad = new AdsBridgeInstance(new AndroidNAConfig("one", "two"));
        // Making an instance sends two calls under one alias, first the creation with the ids as
        // JSON, then the listener. Taking them here leaves the record empty for the show.
        Assert.Equal($$"""createInstance(activity, {{ad.Alias}}, {"ids":["one","two"]}); setVireoCallback({{ad.Alias}}, listener)""", _device.TakeCalls());

        // In "fs_single_multi" the word single wins over multi. A name without the "fs_" start,
        // such as "single", sends nothing.
        ad.ShowAdFS(layout, [7, 8]);

        // Only the name before the bracket is compared. Splitting an empty text gives one empty
        // string, so "" in a case stands for no call.
        Assert.Equal(method, _device.TakeCalls().Split('(')[0]);
    }

    [Theory]
    [InlineData("auto_manual", "showAutoOverlayAtCoordinate", "", "closeOverlay")]
    [InlineData("manual_top", "showManualOverlayAtCoordinate", "showOverlayTime", "closeOverlay")]
    [InlineData("bottom", "", "showOverlayTime", "hideOverlayTime")]
    [InlineData("loading", "", "showOverlayLoading", "hideOverlayLoading")]
    [InlineData("BOTTOM", "", "", "")]
    public void It_also_says_where_an_overlay_goes_and_how_it_is_closed(string layout, string atPoint, string inPlace, string close)
    {
        var ad = new AdsBridgeInstance(new AndroidNAConfig("one"));
        // Throws away the calls that made the instance, which would otherwise be read as the first
        // result.
        _device.TakeCalls();

        // Only the names with auto or manual in them are placed at a point, and "auto_manual"
        // counts as auto.
        ad.ShowOverlayByPos(layout, 5, 0, 0);
        Assert.Equal(atPoint, _device.TakeCalls().Split('(')[0]);
        ad.ShowOverlay(layout, 5);
        Assert.Equal(inPlace, _device.TakeCalls().Split('(')[0]);
        // The close has to match the way of showing: "bottom" and "loading" have calls of their
        // own, the others share closeOverlay. "BOTTOM" gets no call at all, so capitals matter.
        ad.CloseOverlay(layout);
        Assert.Equal(close, _device.TakeCalls().Split('(')[0]);
    }
}
