/*
 * Turns each request into a call by name on one class of the Android library, through the current
 * Android runtime. It keeps no state: the alias says which instance is meant, and every call but
 * SetEnvironment carries one. AdsBridgeInstance makes up the alias and, in its constructor, calls
 * CreateInstance and then SetCallback before anything else is asked of it.
 */
namespace Brackenride;

/// <summary>All that the game can ask of the publisher's library for native ads. An alias names one of its instances, a layout one of its looks.</summary>
public static class AdsBridge
{
    /// <summary>
    /// Class and method names are plain text that is looked up at run time, so the C# compiler
    /// doesn't notice when the library renames one.
    /// </summary>
    const string BridgeClass = "com.tallowfen.aar.ads.bridge.AdsActivityBridge";

    static IAndroidRuntime Device => AndroidRuntime.Current;

    /// <summary>
    /// Asked for at each call and not kept, since Android can destroy an activity and make a new
    /// one while the game runs.
    /// </summary>
    static object Activity => Device.Activity;

    public static bool IsOverlayOrBannerShowing(string alias) => Ask("isOverlayOrBannerShowing", alias);

    public static bool IsReady(string alias) => Ask("isReady", alias);

    public static bool IsReadyAll(string alias) => Ask("isReadyAll", alias);

    public static void SetEnvironment(string environment) => Call("setEnvironment", environment);

    /// <summary>
    /// The activity stands before the alias here, but behind it in Clear and the overlay calls. All
    /// arguments travel as object, so the compiler can't tell when two of them have changed places.
    /// </summary>
    public static void CreateInstance(string alias, string configJson) => Call("createInstance", Activity, alias, configJson);

    /// <summary>
    /// From here on the library's events for this alias arrive in AdsCallback.Call.
    /// </summary>
    public static void SetCallback(string alias, AdsCallback callback) => Call("setVireoCallback", alias, callback);

    public static void Clear(string alias) => Call("clear", alias, Activity);

    public static void PreloadOne(string alias, string adUnitId) => Call("preloadOneAd", alias, adUnitId, Activity);

    public static void PreloadAll(string alias) => Call("preloadAllAds", alias, Activity);

    public static void ShowSingle(string alias, string layout, int duration) => Call("showSingleAd", Activity, alias, layout, duration);

    public static void ShowSingleAdTransparent(string alias, string layout, int duration) => Call("showSingleAdTransparent", Activity, alias, layout, duration);

    public static void ShowAll(string alias, string layout, int duration) => Call("showAllAdsAtSameTime", Activity, alias, layout, duration);

    /// <summary>
    /// The array is one argument among four and isn't spread by params: durations [5, 3] arrive as
    /// a single int array in the last place.
    /// </summary>
    public static void ShowSequence(string alias, string layout, int[] durations) => Call("showAdsInSequence", Activity, alias, layout, durations);

    /// <summary>
    /// Takes two times, where the automatic kind below takes one.
    /// </summary>
    public static void ShowOverlayCloseManually(string alias, string layout, int timeShow, int timeAutoClose) =>
        Call("showOverlayManualClose", alias, Activity, layout, timeShow, timeAutoClose);

    public static void ShowOverlayCloseAutomatically(string alias, string layout, int timeShow) =>
        Call("showOverlayAutoClose", alias, Activity, layout, timeShow);

    public static void ShowManualOverlayAtCoordinate(string alias, string layout, int timeShow, float xDp, float yDp) =>
        Call("showManualOverlayAtCoordinate", alias, Activity, layout, timeShow, xDp, yDp);

    public static void ShowAutoOverlayAtCoordinate(string alias, string layout, int timeShow, float xDp, float yDp) =>
        Call("showAutoOverlayAtCoordinate", alias, Activity, layout, timeShow, xDp, yDp);

    public static void HideOverlay(string alias) => Call("hideOverlay", alias, Activity);

    /// <summary>
    /// A different library method from hideOverlay. AdsBridgeInstance.CloseOverlay uses this one
    /// for layouts with "manual" or "auto" in their name.
    /// </summary>
    public static void CloseOverlay(string alias) => Call("closeOverlay", alias, Activity);

    public static void ShowOverlayTime(string alias, string layout, int timeClosed) => Call("showOverlayTime", alias, Activity, layout, timeClosed);

    public static void HideOverlayTime(string alias) => Call("hideOverlayTime", alias, Activity);

    public static void ShowOverlayLoading(string alias, string layout, int timeClosed) => Call("showOverlayLoading", alias, Activity, layout, timeClosed);

    public static void HideOverlayLoading(string alias) => Call("hideOverlayLoading", alias, Activity);

    /// <summary>
    /// The three banner calls have other names in the library, where each ends in
    /// "BannerCollapsed".
    /// </summary>
    public static void ShowCustomBanner(string alias, string layout, int timeReload) => Call("showBannerCollapsed", Activity, alias, layout, timeReload);

    public static void ExpandBanner(string alias, int timeCollapsed) => Call("expandBannerCollapsed", alias, Activity, timeCollapsed);

    /// <summary>
    /// Alone among the hide calls, it sends no activity.
    /// </summary>
    public static void HideCustomBanner(string alias) => Call("hideBannerCollapsed", alias);

    public static void OpenInspector(string alias) => Call("openAdInspector", Activity, alias);

    /// <summary>
    /// Gives nothing back: whether an ad was loaded or shown is learnt from AdsCallback or from the
    /// three questions above.
    /// </summary>
    static void Call(string method, params object[] arguments) => Device.Call(BridgeClass, method, arguments);

    /// <summary>
    /// Nothing is cached, so two questions in a row can have different answers.
    /// </summary>
    static bool Ask(string method, params object[] arguments) => Device.Ask(BridgeClass, method, arguments);
}
