/*
 * Tests the event's bookkeeping directly through its manager: wins, losses, prizes, levels and the
 * change of weeks. The test holds the clock in a field, so time stands still until it is set.
 * After a jump the tests call SetEventDataOnStart, as a new start of the game would, and then
 * compare progress and coins. Wins and losses are reported without a race being ridden.
 */
using System.Globalization;

namespace Brackenride.Tests;

/// <summary>A player's weeks with the event, without the races themselves.</summary>
public sealed class EventWeekTests : IDisposable
{
    readonly HeadlessHost _host = new();
    DateTime _now;

    public EventWeekTests()
    {
        // A week of Spring Tide.
        SetClock("2025-02-21 18:00");
        // The clock reads the field each time it is asked, so a later change takes effect at once.
        // It is in place before the scene loads, so that the event starts out in the intended
        // week.
        Clock.Use(() => _now);
        Scenes.Register("Game", ControllersScene.Build);
        Scenes.Load("Game", SceneLoad.Single);
        _host.RunFrames(3);
    }

    public void Dispose() => _host.Dispose();

    static EventDataManager Manager => EventDataManager.Instance!;

    static EventProgressData Progress => LocalDataManager.Instance.EventProgressData;

    static int Coins => LocalDataManager.Instance.Coins;

    static RewardStepData.ElementStatus StatusOf(int step) => Manager.GetCurrentEvent().rewards[step].GetRewardStatus(step);

    [Fact]
    public void Who_has_lost_all_lives_falls_back_to_his_flag_and_keeps_what_he_has_won()
    {
        Win(5);
        Lose(3);

        // Five wins fall back to the flag at two, but the highest count stays at five. The fifth
        // prize, at index 4, can therefore still be claimed.
        Assert.Equal((2, 5, 3), (Progress.CurrentWins, Progress.HighestWins, Progress.CurrentLosses));
        Assert.False(Manager.CanPlayEvent());
        Assert.Equal(RewardStepData.ElementStatus.Unclaimed, StatusOf(4));

        Manager.RefillLives();
        Assert.True(Manager.CanPlayEvent());
    }

    [Fact]
    public void Races_take_turns_on_those_of_the_week_s_levels_that_the_player_has_reached()
    {
        var (link, levels) = (new SilentLink(), LevelDataManager.Instance);
        RaceLink.Current = link;
        Manager.SaveLevelCounts(levels.NormalLevels.ToDictionary(static l => l.ID, static _ => 3));
        // The player is brought just past the level that unlocks the event, so that only some of
        // its levels are within reach.
        levels.SetStarsFromLevel(levels.GetIndexFromOrderNumber(Manager.UnlockLevel + 1), 1);

        // Collected into an array at once, since a lazy query would search again for each
        // assertion. The silent link gives no opponent, so the level is read from the request.
        int[] raced = [.. Enumerable.Range(0, 40).Select(_ =>
        {
            Manager.GetEventReplay(static _ => { }, static () => { });
            return (int)link.Take("getOpponent").Fields["level"]!;
        })];

        Assert.Equal([0, 1, 3, 6], raced.Distinct().Order());
        // Pairs each race with the one after it: the same level mustn't come twice in a row.
        Assert.DoesNotContain(raced.Zip(raced.Skip(1)), static race => race.First == race.Second);
    }

    [Fact]
    public void Whoever_wants_to_know_hears_of_the_first_try_and_of_each_prize()
    {
        var told = new List<string>();
        // Name and values are joined into one line, so that the expected reports can be compared
        // as text.
        Analytics.EventSent += (name, details) => told.Add(string.Join(' ', [name, .. details.Select(static d => d.Value)]));
        Manager.GatherEventRealtimeData = true;
        Manager.SaveLevelCounts(new() { [0] = 3 });
        for (var i = 0; i < 2; i++) Manager.GetEventReplay(static _ => { }, static () => { });
        Win(1);
        Claim(0);

        // Two searches make one report of the first try, and the claimed prize adds one with its
        // step. Reports of other kinds are filtered out.
        Assert.Equal(["event_claim_data/Spring_Tide", "event_claim_data/Spring_Tide step_0"], told.Where(static t => t.StartsWith("event_", StringComparison.Ordinal)));
    }

    [Fact]
    public void Whoever_asks_for_the_event_s_turn_hears_it_also_while_a_holiday_has_taken_its_place()
    {
        SetClock("2026-12-26 12:00");
        Manager.SetEventDataOnStart();

        Assert.Equal("Twelve Bells", Manager.GetCurrentEvent().EventName);
        // 2026-12-26 lies in week 100. The turn is that number modulo the length of the rotation,
        // whatever event the holiday puts in its place.
        Assert.Equal(Manager.EventData.EventsInRotation[100 % Manager.EventData.EventsInRotation.Count].ID, Manager.GetCurrentEventIDByDate());
    }

    [Fact]
    public void Two_clicks_before_the_page_is_drawn_again_pay_once()
    {
        Win(1);
        var step = Manager.GetCurrentEvent().rewards[0];
        step.OnRewardClaimed(0);
        step.OnRewardClaimed(0);

        Assert.Equal(2000, Coins);
    }

    [Fact]
    public void What_was_won_and_not_taken_is_paid_when_the_next_week_begins()
    {
        Win(5);
        Claim(0);
        SetClock("2025-02-28 00:00");
        Manager.SetEventDataOnStart();

        // The first prize was claimed by hand for 2000. The new week pays the other four: 2500 and
        // 3500 coins, a piece of clothing and a box.
        Assert.Equal(2000 + 2500 + 3500, Coins);
        Assert.True(ItemDataManager.Instance.DoesPlayerOwnTheItem(Prizes.Piece("Harbour Pilot", ItemEquipmentSlot.Legs).id, ItemEquipmentSlot.Legs));
        Assert.Equal([BoxRarity.Rare], LocalDataManager.Instance.UnopenedBoxes);
        Assert.Equal((1, 5, 0), (Progress.ID, Progress.FridaysSince, Progress.HighestWins));
    }

    /// <summary>
    /// One date lies a week before, one two weeks after and one long before the calendar begins.
    /// </summary>
    [Theory]
    [InlineData("2025-02-14 12:00")]
    [InlineData("2025-03-07 12:00")]
    [InlineData("1999-01-01 12:00")]
    public void A_clock_that_goes_wrong_and_is_set_right_pays_nothing_twice(string wrong)
    {
        Win(3);
        Claim(0);
        SetClock(wrong);
        Manager.SetEventDataOnStart();
        // The wrong week has already paid what was unclaimed, so this sum is the most these three
        // wins may bring.
        var paid = Coins;
        Assert.Equal(0, Progress.HighestWins);

        SetClock("2025-02-22 12:00");
        Manager.SetEventDataOnStart();

        Assert.Equal((0, 3), (Progress.ID, Progress.HighestWins));
        // The wins are back along with their week, but its prizes must count as taken, both the
        // one claimed by hand and those paid by the change.
        for (var step = 0; step < 3; step++) Claim(step);
        Assert.Equal(paid, Coins);
    }

    [Fact]
    public void What_comes_once_a_day_comes_once_on_each_day_wherever_the_clock_goes()
    {
        Assert.True(OncePerDay.IsOpen("x"));
        OncePerDay.Close("x");
        SetClock("2025-02-22 01:00");
        OncePerDay.Close("x");
        Assert.False(OncePerDay.IsOpen("x"));
        // Back on a day that was closed before the last one. It must stay closed, although the
        // latest closing was on another day.
        SetClock("2025-02-21 23:00");
        Assert.False(OncePerDay.IsOpen("x"));
        SetClock("2025-02-23 00:00");
        Assert.True(OncePerDay.IsOpen("x"));
    }

    /// <summary>
    /// From Friday 18:00 it is six days and six hours to the next Friday's midnight, 150 hours. On
    /// Thursday at the same hour six are left.
    /// </summary>
    [Theory]
    [InlineData("2025-02-21 18:00", 150)]
    [InlineData("2025-02-27 18:00", 6)]
    public void The_event_ends_at_the_next_friday_s_midnight(string now, int hours)
    {
        SetClock(now);
        Assert.Equal(TimeSpan.FromHours(hours), Manager.GetTimeLeftTillNextEvent());
    }

    /// <summary>
    /// The invariant culture keeps the dates readable whatever the machine's language is.
    /// </summary>
    void SetClock(string time) => _now = DateTime.Parse(time, CultureInfo.InvariantCulture);

    static void Win(int races)
    {
        for (var i = 0; i < races; i++) Manager.OnEventRaceWon();
    }

    static void Lose(int races)
    {
        for (var i = 0; i < races; i++) Manager.OnEventRaceLost();
    }

    /// <summary>
    /// The step is an index from zero, so step 0 is the prize for the first win.
    /// </summary>
    static void Claim(int step) => Manager.GetCurrentEvent().rewards[step].OnRewardClaimed(step);
}
