namespace Brackenride;

// Interstitials come in groups, each with an ad unit of its own for the places in the game that it serves.
public sealed partial class AdmobMediation
{
    readonly InterstitialControl[] _listFA;

    /// <summary>An empty name means the first group.</summary>
    public InterstitialControl? GetInterstitialByGroup(string group) => group == "" ? _listFA.FirstOrDefault() : Array.Find(_listFA, c => c.GroupName == group);

    public InterstitialControl? GetInterstitialByPos(string position) => Array.Find(_listFA, c => c.Pos.Contains(position));

    /// <summary>False when there is no such group.</summary>
    public bool InitializeInterstitial(string group)
    {
        if (GetInterstitialByGroup(group) is not { } control) return false;
        control.Initialize();
        return true;
    }

    public bool IsInterstitialReady(string position)
    {
        if (GetInterstitialByPos(position) is { } control) return control.IsReady;
        Log.Error($"{AdKind.Interstitial.Tag} IsInterstitialReady: No interstitial found for position '{position}'");
        return false;
    }

    public void ShowInterstitial(string position)
    {
        if (GetInterstitialByPos(position) is { } control) control.Show();
        else Log.Error($"{AdKind.Interstitial.Tag} ShowInterstitial: No interstitial available to show for position '{position}'");
    }

    /// <summary>The ads of one group.</summary>
    public sealed class InterstitialControl(InterstitialInfo info) : FullScreenAdControl(AdKind.Interstitial, info.id)
    {
        public string GroupName => info.groupName;

        public string[] Pos => info.pos;

        protected override string InitializedText => "Initialize Interstitial: " + string.Join(", ", info.pos);

        protected override bool IsComplete => base.IsComplete && info.pos.Length > 0;

        protected override bool ReloadsAfterShow => info.reloadAfterShow;

        protected override void OnHidden() => AdsManager.Ins?.isFAHidden = true;
    }
}
