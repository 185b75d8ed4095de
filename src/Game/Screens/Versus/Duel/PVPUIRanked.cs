namespace Brackenride;

/// <summary>A race for trophies.</summary>
public sealed class PVPUIRanked(PVPUI pvpUI, TrackData? data) : PVPUIHandlerBase(pvpUI, data)
{
    public override void SetData(TrackData? drive)
    {
        base.SetData(drive);
        OnEnable();
    }

    public override void OnEnable()
    {
        Present("Ranked", hasTrophies: true);
        PresentSearch();
        if (!IsGreeting && RankedManager.Instance.TrophiesFromLastMatch is not 0 and var change) pvpUI.ShowTrophyCeremony(change);
    }

    public override void WaitForOtherPlayer() { }

    public override void OnOtherPlayerReady() { }

    public override void OnStartPressed()
    {
        if (!IsGreeting)
        {
            Menu.SetMainMenuToRankedState();
            AdManager.Instance?.TryToShowInterstitial();
        }
        else if (data is not null) SceneController.Instance.Race(GameType.Ranked, data);
        else pvpUI.SetWaitingForOtherPlayerAnim();
    }

    public override void OnBackPressed()
    {
        if (data is null) Menu.SetMainMenuToRankedState();
    }
}
