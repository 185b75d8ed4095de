/*
 * Passes each request to AdsBridge under this instance's Alias, without looking at the layout's
 * name. ShowAdFS, ShowOverlay, ShowOverlayByPos, CloseOverlay and ShowBanner choose among these
 * methods by words in that name; whoever calls one directly goes past their checks.
 */
namespace Brackenride;

// Each way to show and to hide ads by itself, for whoever doesn't leave that to the name of the layout.
public sealed partial class AdsBridgeInstance
{
    public void ShowSingle(string layout, int duration) => AdsBridge.ShowSingle(Alias, layout, duration);

    public void ShowSingleAdTransparent(string layout, int duration) => AdsBridge.ShowSingleAdTransparent(Alias, layout, duration);

    public void ShowFSMulti(string layout, int duration) => AdsBridge.ShowAll(Alias, layout, duration);

    /// <summary>
    /// ShowAdFS turns back when durations is empty; a direct call hands the array on as it is.
    /// </summary>
    public void ShowFSSequence(string layout, int[] durations) => AdsBridge.ShowSequence(Alias, layout, durations);

    public void ShowAutoOverlayAtCoordinate(string layout, int timeShow, float xDp, float yDp) =>
        AdsBridge.ShowAutoOverlayAtCoordinate(Alias, layout, timeShow, xDp, yDp);

    public void ShowManualOverlayAtCoordinate(string layout, int timeShow, float xDp, float yDp) =>
        AdsBridge.ShowManualOverlayAtCoordinate(Alias, layout, timeShow, xDp, yDp);

    /// <summary>
    /// Paired with HideOverlayTime, as ShowOverlayLoading is with HideOverlayLoading; HideOverlay
    /// calls another library method.
    /// </summary>
    public void ShowOverlayTime(string layout, int timeClosed) => AdsBridge.ShowOverlayTime(Alias, layout, timeClosed);

    public void HideOverlayTime() => AdsBridge.HideOverlayTime(Alias);

    public void ShowOverlayLoading(string layout, int timeClosed) => AdsBridge.ShowOverlayLoading(Alias, layout, timeClosed);

    public void HideOverlayLoading() => AdsBridge.HideOverlayLoading(Alias);

    public void HideOverlay() => AdsBridge.HideOverlay(Alias);

    public void ShowCustomBanner(string layout, int timeReload) => AdsBridge.ShowCustomBanner(Alias, layout, timeReload);
}
