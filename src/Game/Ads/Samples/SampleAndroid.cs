/*
 * Answers the calls that would go to the publisher's library, by method name, and keeps one record
 * of units, listener and surface for each alias. createInstance has to come first, then
 * setVireoCallback, or nobody hears the events. Loading fills the record's set of loaded units,
 * from which Ask tells what is ready. Showing opens a full page or draws a surface beside the
 * game, and the events follow through Tell once the call has returned.
 */
namespace Brackenride;

/// <summary>Stands in for a device with the publisher's own library, which draws its ads itself: here the sample ads.</summary>
sealed class SampleAndroid : IAndroidRuntime
{
    /// <summary>Seconds of real time that an ad unit takes to load.</summary>
    const float LoadTime = 1.2f;

    readonly Dictionary<string, NativeAds> _instances = [];

    public object Activity => this;

    public string GetSecureSetting(string name) => Environment.MachineName;

    public bool Ask(string className, string method, params object[] arguments)
    {
        var ads = _instances.GetValueOrDefault((string)arguments[0]);
        // An alias that isn't known gives null, for which each arm answers false. Any method name
        // other than the first two asks whether a surface is there and not hidden.
        return method switch
        {
            "isReady" => ads is { Loaded.Count: > 0 },
            "isReadyAll" => ads is not null && ads.Loaded.Count == ads.Units.Length,
            _ => ads is { Surface.IsHidden: false },
        };
    }

    public void Call(string className, string method, params object[] arguments)
    {
        // The game's window comes first in some calls, and later in others.
        var texts = arguments.OfType<string>().ToArray();
        // Among the strings the alias comes first and the JSON second, whose member "ids" lists
        // the ad units. Creating an alias again replaces its record, so its loaded units and
        // listener have to be set up anew.
        if (method == "createInstance") _instances[texts[0]] = new NativeAds(Json.Read<string[]>(Json.ReadMembers(texts[1])!["ids"])!);
        if (!_instances.TryGetValue(texts[0], out var ads)) return;
        switch (method)
        {
            case "setVireoCallback":
                // This index counts all arguments, not just the strings in texts.
                ads.Listener = (IAndroidListener)arguments[1];
                break;
            case "preloadAllAds":
                foreach (var unit in ads.Units) Load(ads, unit);
                break;
            case "preloadOneAd":
                Load(ads, texts[1]);
                break;
            case "showSingleAd" or "showSingleAdTransparent" or "showAllAdsAtSameTime" or "showAdsInSequence":
                Cover(ads);
                break;
            case "showManualOverlayAtCoordinate" or "showAutoOverlayAtCoordinate":
                ShowBeside(ads, isStrip: false, PlaceAt((float)arguments[4], (float)arguments[5]));
                break;
            case "showOverlayTime" or "showOverlayLoading":
                ShowBeside(ads, isStrip: false, AdPosition.Bottom);
                break;
            case "showBannerCollapsed":
                ShowBeside(ads, isStrip: true, AdPosition.Bottom);
                break;
            case "closeOverlay" or "hideOverlay" or "hideOverlayTime" or "hideOverlayLoading" or "hideBannerCollapsed":
                Hide(ads);
                break;
            case "clear":
                ads.Surface?.Clear();
                _instances.Remove(texts[0]);
                break;
        }
    }

    /// <summary>
    /// With two different units, the first to load brings onAdDisplayable and the second
    /// onAllAdsSuccess; with a single unit both come together. Loaded is a set, so loading a unit
    /// again doesn't raise the count.
    /// </summary>
    static void Load(NativeAds ads, string unit) => SampleAdsSdk.Later(() =>
    {
        ads.Loaded.Add(unit);
        ads.Tell("onAdLoaded", unit);
        if (ads.Loaded.Count == 1) ads.Tell("onAdDisplayable");
        if (ads.Loaded.Count == ads.Units.Length) ads.Tell("onAllAdsSuccess");
    }, LoadTime);

    static void Cover(NativeAds ads)
    {
        // Without a page there is nothing to follow, and the listener gets no event.
        if (SampleAdPage.Open(SampleProduct.Next(), isRewarded: false) is not { } page) return;
        page.Clicked.Add(() => ads.Tell("onAdClicked", ads.Units[0]));
        page.Closed.Add(() => ads.Tell("onAdFullScreenClosed"));
        SampleAdsSdk.Later(() => Open(ads, "onAdFullScreenDisplayed", SampleAdsSdk.LargeValue));
    }

    static void ShowBeside(NativeAds ads, bool isStrip, AdPlace place)
    {
        // The old canvas has to go before its surface is replaced, since only that surface can
        // destroy it.
        ads.Surface?.Clear();
        ads.Surface = new SampleAdSurface(isStrip, place, () => ads.Tell("onAdClicked", ads.Units[0]));
        ads.Surface.Draw(SampleProduct.Next());
        SampleAdsSdk.Later(() => Open(ads, "onAdOverlayDisplayed", SampleAdsSdk.SmallValue));
    }

    /// <summary>
    /// Both ways of showing end here and report under the first unit, whichever units have loaded.
    /// </summary>
    static void Open(NativeAds ads, string displayed, AdValue value)
    {
        ads.Tell("onAdOpened", ads.Units[0]);
        ads.Tell(displayed);
        ads.Tell("onPaidAdImpressionEvent", new PaidAd(ads.Units[0], value));
    }

    static void Hide(NativeAds ads)
    {
        // Closing twice, or with nothing shown, does nothing; onAdOverlayClosed is told only when
        // a surface was really taken away.
        if (ads.Surface is null) return;
        ads.Surface.Clear();
        ads.Surface = null;
        SampleAdsSdk.Later(() => ads.Tell("onAdOverlayClosed"));
    }

    /// <param name="x">The middle of the ad, as a part of the screen from the left.</param>
    /// <param name="y">From below.</param>
    static AdPlace PlaceAt(float x, float y)
    {
        // Turns the middle, measured from below, into the upper left corner of the 300 by 250
        // rectangle, hence 150 and 125. On a screen of 1080 by 1920 with density 2, x 0.5 and y
        // 0.25 give the middle (270, 720) and the place (120, 595).
        var middle = new Vector2(x * Screen.Width, (1 - y) * Screen.Height) / AdmobMediation.Sdk.Density;
        return new AdPlace(null, (int)middle.X - 150, (int)middle.Y - 125);
    }

    /// <summary>What the library knows by one alias.</summary>
    sealed class NativeAds(string[] units)
    {
        public readonly string[] Units = units;
        /// <summary>
        /// Showing an ad takes nothing out, so an alias stays ready until it is cleared or created
        /// again.
        /// </summary>
        public readonly HashSet<string> Loaded = [];
        public IAndroidListener? Listener;
        public SampleAdSurface? Surface;

        public void Tell(string method, params object?[] arguments) => Listener?.Call(method, arguments);
    }

    sealed class PaidAd(string unit, AdValue value) : IAndroidObject
    {
        /// <summary>
        /// Each value is boxed as it is and must be asked for by its own type: precisionType is an
        /// int, so Get&lt;long&gt; would throw an InvalidCastException.
        /// </summary>
        public T Get<T>(string field) => (T)(object)(field switch
        {
            nameof(NativeAdsInfo.adUnit) => unit,
            nameof(NativeAdsInfo.adValue) => value.Micros,
            nameof(NativeAdsInfo.currencyCode) => value.Currency,
            nameof(NativeAdsInfo.precisionType) => 0,
            _ => SampleAdsSdk.Response.SourceName,
        });
    }
}
