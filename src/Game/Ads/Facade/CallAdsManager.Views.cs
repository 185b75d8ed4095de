/*
 * Passes wishes for banners, rectangles and overlays to whatever adsPlatform is set at the moment
 * of the call, and apart from HideMREC each leaves a check point first. Rectangles also keep a
 * name in the platform's sceneName: showing one sets it, hiding empties it, and MRECLoadDone reads
 * it when an ad arrives.
 */
namespace Brackenride;

// Ads that stay beside the game.
public sealed partial class CallAdsManager
{
    public static void LoadBanner() => Trace("InitBanner").InitBanner();

    public static void ShowBanner() => Trace("ShowBanner").ShowBanner();

    public static void HideBanner() => Trace("HideBanner").HideBanner();

    public static void InitBannerNA() => Trace("InitBannerNA").InitBannerNA();

    public static void ShowBannerNA() => Trace("ShowBannerNA").ShowBannerNA();

    public static void HideBannerNA() => Trace("HideBannerNA").HideBannerNA();

    public static void ClearBannerNA() => Trace("DestroyBannerNA").DestroyBannerNA();

    public static void StopReloadBNNA() => Trace("StopReloadBNNA").StopReloadBNNA();

    /// <summary>Makes the native banner large again.</summary>
    public static void ShowCollapseBanner() => Trace("ShowCollapseBanner").ShowCollapseBanner();

    public static void HideCollapseBanner() => Trace("Hide Collapse Banner").HideCollapseBanner();

    public static void LoadMrec() => Trace("InitMREC").InitMREC();

    /// <summary>Lays a rectangle over an element that a page keeps free for it.</summary>
    public static void ShowMREC(SceneObject target, string pos) => TraceMrec(pos).ShowMREC(target);

    public static void ShowMREC(SceneObject target, Camera cam, string pos) => TraceMrec(pos).ShowMREC(target, cam);

    public static void ShowMREC(AdPosition adPosition, string pos) => TraceMrec(pos).ShowMREC(adPosition);

    /// <summary>
    /// The empty name outlasts this call: a rectangle that finishes loading afterwards finds it in
    /// MRECLoadDone and is hidden again through here.
    /// </summary>
    public static void HideMREC()
    {
        adsPlatform.sceneName = "";
        // A ride asks for it every few seconds: that leaves no trace.
        adsPlatform.HideMREC();
    }

    public static void InitONA(string group) => Trace("load ONA " + group).InitONA(group);

    public static void ShowONA(string pos) => Trace("ShowONA").ShowONA(pos);

    public static void ShowONA(string pos, RectTransform objectPos) => Trace("ShowONA").ShowONA(pos, objectPos);

    public static void ClearONA(string pos) => Trace("ClearONA").ClearONA(pos);

    public static void CloseONA(string pos) => Trace("CloseONA").CloseONA(pos);

    /// <summary>
    /// False too on a platform without native ads, by the interface's default. Unlike
    /// BannerNAReady, each question leaves a check point, which adds up if a page asks every frame.
    /// </summary>
    public static bool ONAReady(string pos) => Trace("ONAReady").ONAReady(pos);

    public static void StopReloadONA(string group) => Trace("Stop Reload  ONA " + group).StopReloadONA(group);

    /// <summary>
    /// The name is set before the platform is asked, so an ad that loads from then on counts as
    /// wanted. With "pause" MRECLoadDone leaves it alone; an empty pos would have it hidden.
    /// </summary>
    static IAdsPlatform TraceMrec(string pos)
    {
        adsPlatform.sceneName = pos;
        return Trace("ShowMREC");
    }
}
