using System.Globalization;

namespace Brackenride;

/// <summary>Some ads that the publisher's library loads and shows together. The name of a layout says how it is shown.</summary>
public sealed partial class AdsBridgeInstance
{
    static int _counter;

    public AdsBridgeInstance(AndroidNAConfig config)
    {
        Alias = "ins_" + (++_counter).ToString(CultureInfo.InvariantCulture);
        AdsBridge.CreateInstance(Alias, Json.Write(config));
        AdsBridge.SetCallback(Alias, Events);
    }

    /// <summary>The library knows it by this name, which never comes again.</summary>
    public string Alias { get; }

    /// <summary>What the library says about it, on whatever thread.</summary>
    public AdsCallback Events { get; } = new();

    /// <summary>At least one of its ads can be shown.</summary>
    public bool IsReady => AdsBridge.IsReady(Alias);

    public bool IsReadyAll => AdsBridge.IsReadyAll(Alias);

    public bool IsOverlayOrBannerShowing => AdsBridge.IsOverlayOrBannerShowing(Alias);

    public static void SetEnvironment(string environment) => AdsBridge.SetEnvironment(environment);

    public void RequestAd() => AdsBridge.PreloadAll(Alias);

    public void RequestAd(string adUnitId) => AdsBridge.PreloadOne(Alias, adUnitId);

    public void ShowAdFS(string layout, int[] durations)
    {
        if (!Has(layout, "fs") || durations.Length == 0) return;
        if (Has(layout, "single"))
        {
            if (Has(layout, "transparent")) ShowSingleAdTransparent(layout, durations[0]);
            else ShowSingle(layout, durations[0]);
        }
        else if (Has(layout, "multi")) ShowFSMulti(layout, durations[0]);
        else if (Has(layout, "sequence")) ShowFSSequence(layout, durations);
    }

    public void ShowOverlayByPos(string layout, int timeShow, float xDp, float yDp)
    {
        if (Has(layout, "auto")) ShowAutoOverlayAtCoordinate(layout, timeShow, xDp, yDp);
        else if (Has(layout, "manual")) ShowManualOverlayAtCoordinate(layout, timeShow, xDp, yDp);
    }

    public void ShowOverlay(string layout, int timeShow)
    {
        if (IsAtEdge(layout)) ShowOverlayTime(layout, timeShow);
        else if (Has(layout, "loading")) ShowOverlayLoading(layout, timeShow);
    }

    public void CloseOverlay(string layout)
    {
        if (Has(layout, "manual") || Has(layout, "auto")) AdsBridge.CloseOverlay(Alias);
        else if (IsAtEdge(layout)) HideOverlayTime();
        else if (Has(layout, "loading")) HideOverlayLoading();
    }

    public void ShowBanner(string layout, int timeReload)
    {
        if (Has(layout, "bn")) ShowCustomBanner(layout, timeReload);
    }

    public void ExpandBanner(int timeCollapsed) => AdsBridge.ExpandBanner(Alias, timeCollapsed);

    public void HideBanner() => AdsBridge.HideCustomBanner(Alias);

    /// <summary>Lets go of its ads. Who wants more makes another instance.</summary>
    public void Clear() => AdsBridge.Clear(Alias);

    public void OpenInspector() => AdsBridge.OpenInspector(Alias);

    static bool IsAtEdge(string layout) => Has(layout, "top") || Has(layout, "bottom");

    static bool Has(string layout, string word) => layout.Contains(word, StringComparison.Ordinal);
}
