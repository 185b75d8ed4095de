/*
 * Checks which seasonal event a given moment falls into, and that a season forced in the game data
 * wins over the calendar. The dates go straight to SeasonAt and need no host; the forced season is
 * read through a component, so that test runs inside one.
 */
using static Brackenride.GlobalSettings;

namespace Brackenride.Tests;

public sealed class SeasonTests
{
    /// <summary>
    /// Both sides of an end are tried: 2026-01-01 00:00 still counts as Christmas and 00:01 no
    /// longer does, so the end is inclusive but covers only the midnight of its day.
    /// </summary>
    [Theory]
    [InlineData("2025-11-30 23:59", SeasonalEvent.None)]
    [InlineData("2025-12-01 00:00", SeasonalEvent.Christmas)]
    [InlineData("2025-12-31 23:59", SeasonalEvent.Christmas)]
    [InlineData("2026-01-01 00:00", SeasonalEvent.Christmas)]
    [InlineData("2026-01-01 00:01", SeasonalEvent.None)]
    [InlineData("2026-01-16 00:00", SeasonalEvent.LNY)]
    [InlineData("2026-02-02 00:00", SeasonalEvent.LNY)]
    [InlineData("2026-02-02 00:01", SeasonalEvent.None)]
    [InlineData("2026-02-22 00:00", SeasonalEvent.ValentinesDay)]
    [InlineData("2026-02-22 00:01", SeasonalEvent.None)]
    public void Seasons_end_with_the_first_instant_of_their_last_day(string now, SeasonalEvent season) =>
        Assert.Equal(season, SeasonAt(DateTime.Parse(now, System.Globalization.CultureInfo.InvariantCulture)));

    [Fact]
    public void A_forced_season_holds_whatever_the_date_says()
    {
        using var host = new HeadlessHost();
        new SceneObject("data").AddComponent<GameData>().ForcedSeasonalEvent = SeasonalEvent.Halloween;

        Assert.Equal(SeasonalEvent.Halloween, CurrentSeasonalEvent());
    }
}
