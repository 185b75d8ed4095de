namespace Brackenride;

/// <summary>A place in which the menu plays, with its own light.</summary>
sealed record MenuPlace(Transform Stage, Atmosphere Air)
{
    /// <summary>What one sees outside follows the calendar, however long the game has been running.</summary>
    public bool HasSeasons { get; init; }

    public Atmosphere AirNow => HasSeasons ? Air.In(GlobalSettings.CurrentSeasonalEvent()) : Air;
}
