namespace Brackenride;

/// <summary>A race between friends, for nothing but honour.</summary>
public sealed class PVPUIFriendlyChallenge(PVPUI pvpUI, TrackData? data) : PVPUIHandlerBase(pvpUI, data)
{
    public override void SetData(TrackData? drive)
    {
        base.SetData(drive);
        OnEnable();
    }

    public override void OnEnable()
    {
        Present("Challenge", hasTrophies: false);
        PresentSearch();
    }

    public override void WaitForOtherPlayer() { }

    public override void OnOtherPlayerReady() { }

    public override void OnStartPressed()
    {
        if (!IsGreeting)
        {
            Menu.SetMainMenuToFriendsState();
            AdManager.Instance?.TryToShowInterstitial();
        }
        else if (data is not null) SceneController.Instance.Race(GameType.FriendlyChallenge, data);
        else pvpUI.SetWaitingForOtherPlayerAnim();
    }

    public override void OnBackPressed()
    {
        if (data is null) Menu.SetMainMenuToFriendsState();
    }
}
