/*
 * Checks which event the calendar gives for a date. Weeks are counted from Friday to Friday,
 * beginning with 0 on 2025-01-24, and a holiday or a forced event can take the place of a week's
 * own event. The calendar is made anew for each case, so forcing an event in one test doesn't
 * reach the others.
 */
namespace Brackenride.Tests;

public sealed class EventCalendarTests
{
    readonly EventRewardLadderRotation _calendar = Events.CreateCalendar();

    /// <summary>
    /// The dates sit on the edges: Thursday 23:59 still belongs to the old week, and Friday 00:00
    /// opens the new one. Week 100 begins 700 days after the first Friday, on 2026-12-25.
    /// </summary>
    [Theory]
    [InlineData("2025-01-24 00:00", 0, "Lantern Ride")]
    [InlineData("2025-01-31 00:00", 1, "Harvest Cup")]
    [InlineData("2025-02-06 23:59", 1, "Harvest Cup")]
    [InlineData("2025-02-07 10:00", 2, "Scrap Derby")]
    [InlineData("2026-12-24 23:59", 99, "The White Mile")]
    [InlineData("2026-12-25 00:00", 100, "Twelve Bells")]
    [InlineData("2027-03-28 12:00", 113, "Egg Run")]
    [InlineData("2028-10-31 12:00", 196, "Pumpkin Night")]
    public void Each_week_has_its_event_from_friday_on(string date, int week, string name)
    {
        var now = DateTime.Parse(date, System.Globalization.CultureInfo.InvariantCulture);

        Assert.Equal(week, _calendar.GetFridaysSinceFirstFriday(0, now));
        Assert.Equal(name, _calendar.GetCurrentEventByDate(0, now)!.EventName);
    }

    [Fact]
    public void An_event_can_be_tried_in_the_week_of_any_day()
    {
        Assert.Null(_calendar.GetForcedEventByDate());
        (_calendar.createFrom, _calendar.forcedEventToDate) = (new(2025, 2, 6), _calendar.EventBank[^1]);
        _calendar.ForceEventsByDate.Add(_calendar.GetForcedEventByDate()!);

        // The chosen day, 2025-02-06, is a Thursday. Its week runs from 2025-01-31 to that day, so
        // the days just before and after it keep their usual event.
        Assert.Equal([false, true, true, false], new DateTime[] { new(2025, 1, 30), new(2025, 1, 31), new(2025, 2, 6), new(2025, 2, 7) }
            .Select(day => _calendar.GetCurrentEventByDate(0, day) == _calendar.forcedEventToDate));
    }

    [Fact]
    public void Clocks_before_the_first_week_have_an_event_too()
    {
        // Runs through the 61 days of November and December 2024, which lie before week 0.
        for (var day = new DateTime(2024, 11, 1); day.Year < 2025; day = day.AddDays(1)) Assert.NotNull(_calendar.GetCurrentEventByDate(0, day));
    }

    [Fact]
    public void Files_can_name_each_event_and_every_opponent_rides_a_level_that_exists()
    {
        Assert.Distinct(_calendar.EventBank.Select(e => e.ID));
        Assert.All(_calendar.EventBank.SelectMany(e => e.Levels), level => Assert.NotNull(Levels.Find(level)));
    }

    /// <summary>
    /// A flag that has just been reached counts: six wins stay six, while five fall back to two.
    /// One win is too few for a flag and falls to zero.
    /// </summary>
    [Theory]
    [InlineData(9, 6)]
    [InlineData(6, 6)]
    [InlineData(5, 2)]
    [InlineData(1, 0)]
    [InlineData(0, 0)]
    public void Who_has_lost_all_lives_falls_back_to_his_last_flag(int wins, int left) => Assert.Equal(left, _calendar.GetPreviousCheckpoint(wins, 0));
}
