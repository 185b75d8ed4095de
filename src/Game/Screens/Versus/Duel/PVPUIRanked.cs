/*
 * Shows the ranked page and its search; a trophy change other than 0 is played after a result, and
 * last, since Present hides the ceremony.
 */
namespace Brackenride;

/// <summary>A race for trophies.</summary>
public sealed class PVPUIRanked(PVPUI pvpUI, TrackData? data) : PVPUIAfterSearch(pvpUI, data, GameType.Ranked)
{
    public override void OnEnable()
    {
        Present("Ranked", hasTrophies: true);
        PresentSearch();
        if (!IsGreeting && RankedManager.Instance.TrophiesFromLastMatch is not 0 and var change) pvpUI.ShowTrophyCeremony(change);
    }

    protected override void Leave() => Menu.SetMainMenuToRankedState();
}
