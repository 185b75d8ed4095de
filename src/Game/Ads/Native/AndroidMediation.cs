namespace Brackenride;

/// <summary>Brings the ads that the publisher's own library draws: full-screen ones in groups, one for rewards, overlays, and a banner.</summary>
public sealed partial class AndroidMediation
{
    readonly FSNAControl[] _listFSNA, _listONA;

    public AndroidMediation(FSNAInfo[] fsnaInfos, RWNAInfo rwnaInfo, OverlayNAInfo[] onaInfos, BNNAInfo bnnaInfo)
    {
        Log.Info("Android Mediation Init");
        _listFSNA = Array.ConvertAll(fsnaInfos, static info => new FSNAControl(info, FSNAControl.AdType.Interstitial));
        _listONA = Array.ConvertAll(onaInfos, static info => new FSNAControl(info.CreateFSNAInfo(), FSNAControl.AdType.Overlay));
        RWNA = new FSNAControl(rwnaInfo.CreateFSNAInfo(), FSNAControl.AdType.Rewarded);
        BNNA = new BNNAControl(bnnaInfo);
    }

    public FSNAControl RWNA { get; }

    public BNNAControl BNNA { get; }

    /// <summary>False when there is no such group. An empty name means the first one.</summary>
    public bool InitializeInterstitial(string group) => Initialize(_listFSNA, group);

    public bool IsInterstitialReady(string pos) => FullScreen(pos, "IsInterstitialReady: No interstitial found") is { IsReady: true };

    public void ShowInterstitial(string pos) => FullScreen(pos, "ShowInterstitial: No interstitial available to show")?.ShowAdFS();

    public void StopReloadFS(string pos) => FullScreen(pos, "StopReloadFS: No interstitial found")?.StopReloadOnFail();

    public bool InitializeOverlay(string group) => Initialize(_listONA, group);

    public bool IsOverlayReady(string pos) => Overlay(pos, "IsReady: Cannot found") is { IsReady: true };

    public void ShowOverlay(string pos, float x, float y) => Overlay(pos, "ShowOverlay: No overlay available to show")?.ShowAdOverlay(x, y);

    public void ShowOverlay(string pos) => Overlay(pos, "ShowOverlay: No overlay available to show")?.ShowAdOverlay();

    public void ClearOverlay(string pos) => Overlay(pos, "ClearOverlay: No overlay available to show")?.ClearAdOverlay();

    public void CloseOverlay(string pos) => Overlay(pos, "CloseOverlay: No overlay available to show")?.CloseAdOverlay();

    public void StopReloadONA(string pos) => Overlay(pos, "StopReloadONA: No overlay found")?.StopReloadOnFail();

    static bool Initialize(FSNAControl[] controls, string group)
    {
        var control = group == "" ? controls.FirstOrDefault() : Array.Find(controls, c => c.Info.groupName == group);
        control?.InitializeAd();
        return control is not null;
    }

    FSNAControl? FullScreen(string pos, string complaint) => Find(_listFSNA, pos, "[FSNA Android] " + complaint);

    FSNAControl? Overlay(string pos, string complaint) => Find(_listONA, pos, "[ONA Android] " + complaint);

    static FSNAControl? Find(FSNAControl[] controls, string pos, string complaint)
    {
        var control = Array.Find(controls, c => c.Info.pos.Contains(pos));
        if (control is null) Log.Error($"{complaint} for position '{pos}'");
        return control;
    }
}
