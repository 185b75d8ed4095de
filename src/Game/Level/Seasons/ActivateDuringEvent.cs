using Season = Brackenride.GlobalSettings.SeasonalEvent;

namespace Brackenride;

/// <summary>Shows what belongs to the season, and hides what belongs to the others. The calendar is read when the level starts.</summary>
public sealed class ActivateDuringEvent : Component
{
    /// <summary>By the numbers of the seasons; those that have no entry count as none.</summary>
    public SeasonalEvent[] SeasonalEvents = [];

    /// <summary>For <see cref="SetSeason"/>.</summary>
    public Season ForceSetSeason;

    public sealed record SeasonalEvent
    {
        public string EventName = "";
        public Season EventType;
        public List<SceneObject?>? ActiveThese = [];
        public List<SceneObject?> DeactiveThese = [];
    }

    public void SetBySeason(Season season)
    {
        var current = (int)season < SeasonalEvents.Length ? (int)season : 0;
        for (var i = 0; i < SeasonalEvents.Length; i++) Show(SeasonalEvents[i], i == current);
        // What belongs to several seasons may have been hidden again by a later one.
        if ((int)season < SeasonalEvents.Length) Show(SeasonalEvents[current], true);
    }

    /// <summary>Lets a designer see a season before it comes.</summary>
    public void SetSeason() => SetBySeason(ForceSetSeason);

    protected override void OnStart() => SetBySeason(GlobalSettings.CurrentSeasonalEvent());

    static void Show(SeasonalEvent season, bool isCurrent)
    {
        if (season.ActiveThese is null) return;
        foreach (var thing in season.ActiveThese) thing.IfExists()?.SetActive(isCurrent);
        foreach (var thing in season.DeactiveThese) thing.IfExists()?.SetActive(!isCurrent);
    }
}
