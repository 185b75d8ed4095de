/*
 * Guards the static calls for native ads, so that a caller needs no check of its own. Most banner
 * calls go through Banner and most overlay calls through Overlays. Each hands out its target only
 * if the core, its mediation and the matching switch are there, and otherwise returns null, with a
 * warning if there is a core to give it. On null an action does nothing and a question is answered
 * with false. The core is looked up at the moment of the call, so nothing is kept for one that
 * comes later.
 */
namespace Brackenride;

// The native banner and the overlays. Pages ask for them through the facade, be there such a core or not.
public sealed partial class Game3DCore2
{
    static Game3DCore2? _ins;

    string? _lastWarning;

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
        if (_ins?._native is { } native) native.BNNA.reloadOnFail = false;
        else _ins?.Warn("[BNNA Android] Stop Reload fail - Mediation Null or Enable: False");
    }

    public static bool CheckEnableOverlay(string pos)
    {
        if (_ins is not { _overlays: { isEnable: true } overlays }) return false;
        // The first entry for the place decides by its own switch. A place that isn't listed, or a
        // missing list, counts as off.
        if (Array.Find(overlays.posInfos ?? [], p => p.pos == pos) is { } place) return place.isEnable;
        Log.Info("[ONA Android] Check fail: " + pos);
        return false;
    }

    public static void InitializeONA(string group)
    {
        // This takes a group and not a place, so only the common switch is checked here.
        if (_ins?._native is null) _ins?.Warn("[ONA Android] Init fail - Mediation Null");
        else if (!_ins._overlays.isEnable) _ins.Warn("[ONA Android] Init fail - Enable false");
        else _ins._native.InitializeOverlay(group);
    }

    public static bool IsONAReady(string pos) => Overlays(pos, "Get ready")?.IsOverlayReady(pos) == true;

    public static void ShowONA(string pos, float x, float y) => Overlays(pos, "Show")?.ShowOverlay(pos, x, y);

    public static void ShowONA(string pos) => Overlays(pos, "Show")?.ShowOverlay(pos);

    public static void ClearONA(string pos) => Overlays(pos, "Clear")?.ClearOverlay(pos);

    public static void CloseONA(string pos) => Overlays(pos, "Close")?.CloseOverlay(pos);

    public static void StopReloadONA(string pos) => Overlays(pos, "Stop Reload")?.StopReloadONA(pos);

    public static void StopReloadFA(string pos)
    {
        if (_ins is { } core && core.IsServed(pos, out _)) core._native!.StopReloadFS(pos);
    }

    static AndroidMediation.BNNAControl? Banner(string wish)
    {
        if (_ins is { _native: { } native, Settings.bnna_info.isEnable: true }) return native.BNNA;
        // Without a core the whole call is skipped, its text included, so Settings is never read
        // through a null _ins.
        _ins?.Warn($"[BNNA Android] {wish} fail - Mediation Null or Enable: {_ins.Settings.bnna_info.isEnable}");
        return null;
    }

    static AndroidMediation? Overlays(string pos, string wish)
    {
        if (_ins?._native is not { } native) _ins?.Warn($"[ONA Android] {wish} fail - Mediation Null");
        else if (CheckEnableOverlay(pos)) return native;
        else _ins.Warn($"[ONA Android] {wish} fail - Pos enable false");
        return null;
    }

    /// <summary>Some ask in every frame. They are told once.</summary>
    void Warn(string text)
    {
        // Only the latest text is remembered. The same wish in 60 frames gives one line, but texts
        // A, B, A give three.
        if (text == _lastWarning) return;
        _lastWarning = text;
        Log.Warning(text);
    }
}
