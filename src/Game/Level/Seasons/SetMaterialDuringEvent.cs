using Season = Brackenride.GlobalSettings.SeasonalEvent;

namespace Brackenride;

/// <summary>Dresses things in other materials while a season lasts: flags, banners, shop fronts.</summary>
public sealed class SetMaterialDuringEvent : Component
{
    /// <summary>By the numbers of the seasons. The first one holds for all that have none of their own.</summary>
    public SeasonalEvent[] SeasonalEvents = [];

    /// <summary>For <see cref="SetSeason"/>.</summary>
    public Season ForceSetSeason;

    public sealed record SeasonalEvent
    {
        public string EventName = "";
        public Season EventType;
        public Renderer[]? Renderers;

        /// <summary>One for each renderer; those without one keep theirs.</summary>
        public Material[]? Materials;
    }

    public void SetBySeason(Season season)
    {
        if (SeasonalEvents.Length == 0) return;
        var entry = SeasonalEvents[(int)season < SeasonalEvents.Length ? (int)season : 0];
        if (entry.Renderers.IsNullOrEmpty() || entry.Materials.IsNullOrEmpty()) entry = SeasonalEvents[0];
        if (entry.Renderers is not { } renderers || entry.Materials is not { } materials) return;
        for (var i = 0; i < Math.Min(renderers.Length, materials.Length); i++) renderers[i].Material = materials[i];
    }

    /// <summary>Lets a designer see a season before it comes.</summary>
    public void SetSeason() => SetBySeason(ForceSetSeason);

    protected override void OnStart() => SetBySeason(GlobalSettings.CurrentSeasonalEvent());
}
