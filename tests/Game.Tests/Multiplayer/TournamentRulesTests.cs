/*
 * Checks the rules of tournaments without menus or races: which levels a day has, what pays once a
 * day, which opponents fit a round and who takes part. The constructor loads just the scene of
 * controllers, and TournamentManager is asked directly. Time comes from a field that SetClock
 * changes, so a test can go to any day, also backwards.
 */
using System.Globalization;

namespace Brackenride.Tests;

public sealed class TournamentRulesTests : IDisposable
{
    readonly HeadlessHost _host = new();
    DateTime _now;

    public TournamentRulesTests()
    {
        // The time is set and the clock replaced before the scene loads, so that nothing starts
        // with the real date.
        SetClock("2024-02-14 12:00");
        Clock.Use(() => _now);
        Scenes.Register("Game", ControllersScene.Build);
        Scenes.Load("Game", SceneLoad.Single);
        _host.RunFrames(3);
    }

    public void Dispose() => _host.Dispose();

    static TournamentManager Rules => TournamentManager.Instance!;

    /// <summary>
    /// The days go round in twelves: 31 January and 12 February have the same levels, and level 1
    /// of 1 February returns on the 13th. The day before the first therefore gets the last set, not
    /// a negative index.
    /// </summary>
    [Theory]
    [InlineData("2024-02-01 00:00", 1, 2, new[] { 223, 227, 230 })]
    [InlineData("2024-02-14 23:59", 2, 3, new[] { 231, 233, 237 })]
    [InlineData("2024-02-12 12:00", 85, 1, new[] { 160, 154, 157 })]
    [InlineData("2024-01-31 12:00", 85, 1, new[] { 160, 154, 157 })]
    public void Each_day_has_its_levels_even_before_the_first(string day, int today, int tomorrow, int[] second)
    {
        SetClock(day);
        Rules.SetLevelIndexes();

        // In the first tournament the third round, index 2, is ridden on the day's level.
        Assert.Equal((today, tomorrow), (Rules.GetTournamentLevelId(0, 2), Rules.TommorrowsDefaultTournamentLevelIndex));
        Assert.Equal(second, Enumerable.Range(0, 3).Select(static round => Rules.GetTournamentLevelId(1, round)));
    }

    /// <summary>
    /// Claimed days are remembered one by one. The 13th still pays after the 14th, but going back
    /// to the 14th doesn't pay again.
    /// </summary>
    [Fact]
    public void A_victory_and_a_ticket_pay_once_on_each_day_wherever_the_clock_goes()
    {
        foreach (var (day, isNew) in (ReadOnlySpan<(string, bool)>)[("2024-02-14 13:00", true), ("2024-02-14 23:59", false),
            ("2024-02-13 12:00", true), ("2024-02-14 12:00", false), ("2024-02-15 00:00", true)])
        {
            SetClock(day);
            Assert.Equal((isNew, isNew), (Rules.IsDailyTournamentWinRewardAvailable(1), Rules.IsFreeTicketAvailable()));
            if (!isNew) continue;
            Rules.ClaimDailyTournamentReward(1);
            Rules.GetFreeTicket();
        }
        // Tournaments are kept apart: claiming for the second has left the first open.
        Assert.True(Rules.IsDailyTournamentWinRewardAvailable(0));
        // Three of the five times were new days, and a ticket is paid out in coins.
        Assert.Equal(3 * LocalDataManager.CoinsPerTicket, LocalDataManager.Instance.Coins);
    }

    /// <param name="late">Seconds over the time for three stars.</param>
    [Theory]
    [InlineData(10, 0, false)]
    [InlineData(10.5f, 0, true)]
    [InlineData(0, 1, false)]
    [InlineData(19.5f, 1, true)]
    [InlineData(-9.5f, 2, true)]
    [InlineData(20, 2, false)]
    public void Opponents_are_neither_too_good_nor_too_slow_for_their_round(float late, int round, bool fits) =>
        Assert.Equal(fits, TournamentManager.IsTimeGoodForNoobs(new TrackData { Time = TournamentManager.GetTargetTime(2) + late }, 2, round));

    [Fact]
    public void Nobody_takes_part_twice_and_no_place_stays_empty()
    {
        PlayerProfileSimple[] riders = [];
        TournamentManager.SendProfiles(all => riders = all, [new() { Name = "Ada" }, new() { Name = "Ada" }, new() { Name = "Bo" }]);

        // The second Ada is dropped, and five others fill the places up to seven. Those who were
        // given stay in front, in their order.
        Assert.Equal(7, riders.Length);
        Assert.Equal(["Ada", "Bo"], riders.Take(2).Select(static r => r.Name));
    }

    void SetClock(string time) => _now = DateTime.Parse(time, CultureInfo.InvariantCulture);
}
