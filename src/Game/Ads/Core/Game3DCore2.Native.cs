/*
 * Lets pages use the native banner and the overlays through static calls that reach the core held
 * in _ins. Most calls pass through Banner or Overlays, which hand out the object to call only if
 * that kind of ad is switched on. Otherwise these warn and give null, so a request does nothing
 * and a question about readiness is answered with false. Without a core the calls do nothing and
 * log nothing.
 */
namespace Brackenride;

// The native banner and the overlays. Pages ask for them through the facade, whichever core serves the ads.
public sealed partial class Game3DCore2
{
    /// <summary>There is one only while this core serves the ads.</summary>
    static Game3DCore2? _ins;

    string? _lastWarning;

    /// <summary>
    /// Asking while the banner is switched off leaves a warning too, which is why Warn holds back
    /// repeats.
    /// </summary>
    public static bool IsBNNAReady => Banner("Get ready") is { IsReady: true };

    public static bool BNNAIsShowing => Banner("Show") is { IsShowing: true };

    public static void InitializeBNNA() => Banner("Init")?.InitializeAd();

    public static void ShowBNNA() => Banner("Show")?.ShowAd();

    public static void HideBNNA() => Banner("Hide")?.HideAd();

    public static void ClearBNNA() => Banner("Clear")?.ClearAd();

    public static void ExpandBNNA() => Banner("Expand")?.ExpandAd();

    /// <summary>That holds for one that is switched off too.</summary>
    public static void StopReloadBNNA()
    {
        if (_ins is { } core) core._native.BNNA.reloadOnFail = false;
    }

    public static bool CheckEnableOverlay(string pos)
    {
        if (_ins is not { _overlays: { isEnable: true } overlays }) return false;
        // The first entry for the position decides. A position without an entry counts as switched
        // off and is logged.
        if (Array.Find(overlays.posInfos ?? [], p => p.pos == pos) is { } place) return place.isEnable;
        Log.Info("[ONA Android] Check fail: " + pos);
        return false;
    }

    public static void InitializeONA(string group)
    {
        // A group is not a position, so only the switch for all overlays is checked here.
        if (_ins is { _overlays.isEnable: true } core) core._native.InitializeOverlay(group);
        else _ins?.Warn("[ONA Android] Init fail - Enable false");
    }

    /// <summary>
    /// The comparison turns the null of a refused position into false.
    /// </summary>
    public static bool IsONAReady(string pos) => Overlays(pos, "Get ready")?.IsOverlayReady(pos) == true;

    public static void ShowONA(string pos, float x, float y) => Overlays(pos, "Show")?.ShowOverlay(pos, x, y);

    public static void ShowONA(string pos) => Overlays(pos, "Show")?.ShowOverlay(pos);

    public static void ClearONA(string pos) => Overlays(pos, "Clear")?.ClearOverlay(pos);

    public static void CloseONA(string pos) => Overlays(pos, "Close")?.CloseOverlay(pos);

    public static void StopReloadONA(string pos) => Overlays(pos, "Stop Reload")?.StopReloadONA(pos);

    public static void StopReloadFA(string pos)
    {
        if (_ins is { } core && core.IsServed(pos, out _)) core._native.StopReloadFS(pos);
    }

    static AndroidMediation.BNNAControl? Banner(string wish)
    {
        if (_ins is { Settings.bnna_info.isEnable: true } core) return core._native.BNNA;
        _ins?.Warn($"[BNNA Android] {wish} fail - Mediation Null or Enable: False");
        return null;
    }

    static AndroidMediation? Overlays(string pos, string wish)
    {
        // The check is true only when there is a core, so _ins can't be null here.
        if (CheckEnableOverlay(pos)) return _ins!._native;
        _ins?.Warn($"[ONA Android] {wish} fail - Pos enable false");
        return null;
    }

    /// <summary>Some ask in every frame. They are told once.</summary>
    void Warn(string text)
    {
        // Only the latest text is compared: the warnings A, A, B, A are logged as A, B, A.
        if (text == _lastWarning) return;
        _lastWarning = text;
        Log.Warning(text);
    }
}
