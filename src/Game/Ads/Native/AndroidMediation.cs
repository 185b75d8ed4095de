/*
 * Builds one control for each interstitial group and each overlay, one for rewards and one for the
 * banner, and passes calls on to the control that a name leads to. Groups are named to initialize,
 * positions to ask, show, close or stop reloading. A position that no control has is logged as an
 * error and the call ends there, while an unknown group gives null or false without a log line.
 */
namespace Brackenride;

/// <summary>Brings the ads that the publisher's own library draws: full-screen ones in groups, one for rewards, overlays, and a banner.</summary>
public sealed partial class AndroidMediation
{
    const string FullScreenTag = "[FSNA Android]", OverlayTag = "[ONA Android]";

    readonly FSNAControl[] _listFSNA, _listONA;

    public AndroidMediation(FSNAInfo[] fsnaInfos, RWNAInfo rwnaInfo, OverlayNAInfo[] onaInfos, BNNAInfo bnnaInfo)
    {
        Log.Info("Android Mediation Init");
        // No check for an earlier object: Ins gives the one that was made last.
        Ins = this;
        Statics.ResetWithHost(static () => Ins = null);
        _listFSNA = Array.ConvertAll(fsnaInfos, static info => new FSNAControl(info, FSNAControl.AdType.Interstitial));
        // Overlays and the rewarded ad have settings of their own kind; CreateFSNAInfo turns them
        // into the one that FSNAControl takes, so a single class serves all three types.
        _listONA = Array.ConvertAll(onaInfos, static info => new FSNAControl(info.CreateFSNAInfo(), FSNAControl.AdType.Overlay));
        RWNA = new FSNAControl(rwnaInfo.CreateFSNAInfo(), FSNAControl.AdType.Rewarded);
        BNNA = new BNNAControl(bnnaInfo);
    }

    public static AndroidMediation? Ins { get; private set; }

    public FSNAControl RWNA { get; }

    public BNNAControl BNNA { get; }

    /// <summary>An empty name means the first group.</summary>
    public FSNAControl? GetFSNAByGroup(string group) => FindGroup(_listFSNA, group);

    /// <summary>
    /// The first match wins, in the order of the settings: a position that stands in two groups
    /// reaches only the earlier one.
    /// </summary>
    public FSNAControl? GetFSNAByPos(string pos) => Array.Find(_listFSNA, c => c.Info.pos.Contains(pos));

    /// <summary>An empty name means the first group.</summary>
    public FSNAControl? GetOverlayByGroup(string group) => FindGroup(_listONA, group);

    public FSNAControl? GetOverlayByPos(string pos) => Array.Find(_listONA, c => c.Info.pos.Contains(pos));

    /// <summary>False when there is no such group.</summary>
    public bool InitializeInterstitial(string group) => Initialize(GetFSNAByGroup(group));

    /// <summary>
    /// A position without a group counts as not ready, and each such question writes the error
    /// again, which matters to a caller that asks in every frame.
    /// </summary>
    public bool IsInterstitialReady(string pos) => FullScreen(pos, "IsInterstitialReady: No interstitial found") is { IsReady: true };

    public void ShowInterstitial(string pos) => FullScreen(pos, "ShowInterstitial: No interstitial available to show")?.ShowAdFS();

    public void StopReloadFS(string pos) => FullScreen(pos, "StopReloadFS: No interstitial found")?.StopReloadOnFail();

    public bool InitializeOverlay(string group) => Initialize(GetOverlayByGroup(group));

    public bool IsOverlayReady(string pos) => Overlay(pos, "IsReady: Cannot found") is { IsReady: true };

    public void ShowOverlay(string pos, float x, float y) => Overlay(pos, "ShowOverlay: No overlay available to show")?.ShowAdOverlay(x, y);

    public void ShowOverlay(string pos) => Overlay(pos, "ShowOverlay: No overlay available to show")?.ShowAdOverlay();

    public void ClearOverlay(string pos) => Overlay(pos, "ClearOverlay: No overlay available to show")?.ClearAdOverlay();

    public void CloseOverlay(string pos) => Overlay(pos, "CloseOverlay: No overlay available to show")?.CloseAdOverlay();

    public void StopReloadONA(string pos) => Overlay(pos, "StopReloadONA: No overlay found")?.StopReloadOnFail();

    /// <summary>
    /// With groups "a" and "b", an empty name gives "a", "b" gives the second and "c" gives null.
    /// Without any groups the result is null for every name.
    /// </summary>
    static FSNAControl? FindGroup(FSNAControl[] controls, string group) =>
        group == "" ? controls.FirstOrDefault() : Array.Find(controls, c => c.Info.groupName == group);

    /// <summary>
    /// True says only that there is such a control, not that an ad was loaded or that InitializeAd
    /// got through.
    /// </summary>
    static bool Initialize(FSNAControl? control)
    {
        control?.InitializeAd();
        return control is not null;
    }

    FSNAControl? FullScreen(string pos, string complaint) => GetFSNAByPos(pos) ?? Complain($"{FullScreenTag} {complaint}", pos);

    FSNAControl? Overlay(string pos, string complaint) => GetOverlayByPos(pos) ?? Complain($"{OverlayTag} {complaint}", pos);

    /// <summary>
    /// Has the return type of a control, though it gives only null, so that it can stand behind ??
    /// in the two lookups above.
    /// </summary>
    static FSNAControl? Complain(string complaint, string pos)
    {
        Log.Error($"{complaint} for position '{pos}'");
        return null;
    }
}
