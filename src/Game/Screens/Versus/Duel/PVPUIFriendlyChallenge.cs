namespace Brackenride;

/// <summary>A race between friends, for nothing but honour.</summary>
public sealed class PVPUIFriendlyChallenge(PVPUI pvpUI, TrackData? data) : PVPUIAfterSearch(pvpUI, data, GameType.FriendlyChallenge)
{
    public override void OnEnable()
    {
        Present("Challenge", hasTrophies: false);
        PresentSearch();
    }

    protected override void Leave() => Menu.SetMainMenuToFriendsState();
}
