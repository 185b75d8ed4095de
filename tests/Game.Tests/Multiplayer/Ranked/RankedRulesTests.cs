/*
 * Checks the rules behind ranked races mostly by calling the managers directly: what a race is
 * worth, which level is chosen, which drives may become opponents, and what the ranking shows. One
 * TestMenu is shared by all tests here, so trophies, level counts and pages set by one remain for
 * the next. Each test therefore sets the values it depends on, and those that replace the link or
 * disable the ranking put it back. Only a few need frames to pass.
 */
using Range = Brackenride.RankedManager.TrophyRange;

namespace Brackenride.Tests;

public sealed class RankedRulesTests(TestMenu game) : IClassFixture<TestMenu>
{
    static RankedManager Ranked => RankedManager.Instance;

    /// <summary>
    /// The more the player has, the less a victory brings and the more a defeat costs. The step at
    /// 1000 shows in two rows: from 999 to 1000 against 1000, 40 and -10 become 30 and -15. A
    /// stronger opponent softens the loss, as with 650 against 500, where 10 becomes 8.
    /// </summary>
    [Theory]
    [InlineData(500, 500, 60, -10)] // 80 is more than anybody gets
    [InlineData(500, 550, 60, -10)] // halves go to the even number
    [InlineData(500, 650, 60, -8)]
    [InlineData(999, 1000, 40, -10)]
    [InlineData(1000, 1000, 30, -15)]
    [InlineData(2500, 9000, 25, -5)] // a lead counts up to a thousand
    [InlineData(4999, 4999, 5, -30)]
    [InlineData(6000, 3000, 1, -60)]
    public void Trophies_follow_from_what_both_have(int player, int opponent, int win, int loss) => Assert.Equal(
        (win, loss),
        (RankedManager.CalculateTrophyChange(player, opponent, didWin: true), RankedManager.CalculateTrophyChange(player, opponent, didWin: false)));

    [Fact]
    public void Nobody_falls_below_zero_and_the_history_tells_what_was_really_lost()
    {
        LocalDataManager.Instance.Trophies = 5;
        // A record that can't be read counts as no wins and no losses, so the count below starts
        // from zero.
        LocalDataManager.Instance.PvPWinLossData = new() { ["Ranked1v1"] = "not:numbers" };
        // One race more than the history keeps. The first defeat can take 5 at most and the others
        // find nothing left, so the last change is 0.
        for (var race = 0; race < 101; race++)
        {
            Ranked.StartRankedRace(0);
            Ranked.SetRankedRaceFinished(wasVictory: false);
        }

        Assert.Equal(
            (0, "0", "101", 100, 0),
            (LocalDataManager.Instance.Trophies, RankedManager.GetRankedWins(), RankedManager.GetRankedLosses(),
                Ranked.MatchHistoryData.Count, Ranked.TrophiesFromLastMatch));

        // After all was erased, nothing of it may come back with the next race.
        LocalDataManager.Instance.RankedMatchHistory = "";
        // Reads the player's data again after the erasure, so that matches still in memory don't
        // count.
        PlayerData.ReadAnew();
        Assert.Empty(Ranked.MatchHistoryData);
        game.RunFrames(2);
    }

    [Fact]
    public void Levels_that_were_just_ridden_come_again_only_where_there_is_little_choice()
    {
        RankedManager.SetPreviouslyDrivenLevelsForRange(Range._0_1000, [4, 9, 2, 7, 1]);
        // Five of the six levels were just ridden, which leaves only 3. It then goes to the front
        // of the list, and 1, the oldest, drops out so that five remain.
        Ranked.SaveLevelCounts(Range._0_1000, Counts(4, 9, 2, 7, 1, 3));

        Assert.Equal(3, Ranked.GetLevelIndex(Range._0_1000));
        Assert.Equal([3, 4, 9, 2, 7], RankedManager.GetPreviouslyDrivenLevelsForRange(Range._0_1000));

        // Only level 4 has a drive now, so it is chosen although it was ridden lately.
        Ranked.SaveLevelCounts(Range._0_1000, Counts(4));
        Assert.Equal(4, Ranked.GetLevelIndex(Range._0_1000));
    }

    [Fact]
    public void Nobody_is_sent_to_a_level_that_he_has_yet_to_reach()
    {
        var levels = LevelDataManager.Instance;
        levels.SetStarsFromLevel(levels.GetIndexFromOrderNumber(Ranked.RankedUnlockLevel + 1), 1);
        // Every normal level has drives, so only the lock can keep one from being chosen.
        Ranked.SaveLevelCounts(Range._0_1000, levels.NormalLevels.ToDictionary(static l => l.ID, static _ => 3));

        // Sixty draws, because a single one could miss the locked levels by luck.
        Assert.DoesNotContain(Enumerable.Range(0, 60).Select(static _ => Ranked.GetLevelIndex(Range._0_1000)), levels.IsLevelLocked);
    }

    /// <summary>
    /// The place of a digit is the level, counted from 0, and the digit is the number of drives. In
    /// "0302" level 1 has 3 and level 3 has 2, while levels with 0 are left out. One wrong
    /// character makes the whole answer null; an empty answer is a valid map without levels.
    /// </summary>
    [Theory]
    [InlineData("0302", "1:3 3:2")]
    [InlineData("", "")]
    [InlineData("03x2", null)]
    [InlineData("-302", null)]
    public void Counts_are_read_whole_or_not_at_all(string answer, string? counts) =>
        Assert.Equal(counts, OpponentPool.ReadCounts(answer) is { } levels ? string.Join(' ', levels.Select(static l => $"{l.Key}:{l.Value}")) : null);

    [Theory]
    [InlineData(500, 0, 10, true)]
    [InlineData(500, 0, 0, false)] // nobody beats the time for three stars by such a drive
    [InlineData(500, 0, 40, false)]
    [InlineData(800, 15, 10, false)] // beginners haven't been there
    [InlineData(1200, 15, 90, true)]
    public void Only_drives_that_are_fun_to_race_become_opponents(int trophies, int place, float delay, bool isGood)
    {
        var level = LevelDataManager.Instance.GetIndexFromOrderNumber(place);
        LevelController.Instance.SetLevelIndex(level);

        // The delay is counted from the time for three stars. At 500 trophies 10 seconds more is
        // accepted, but 0 and 40 are not; at 1200 even 90 is.
        var time = LevelDataManager.Instance.GetTargetTimeFor3Stars(level) + delay;
        Assert.Equal(isGood, Ranked.IsDriveGoodForFirebase(new TrackData { LevelId = level, Trophies = trophies, Time = time }));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Of_two_searches_at_once_each_hears_how_it_went_itself(bool isRanked)
    {
        // The link is static and the game is shared, so the old one is kept and put back at the
        // end.
        var (before, link, heard) = (RaceLink.Current, new SilentLink(), new List<string>());
        RaceLink.Current = link;
        LocalDataManager.Instance.Trophies = 500;
        Ranked.SaveLevelCounts(Range._0_1000, Counts(0));
        EventDataManager.Instance!.SaveLevelCounts(Counts(0));
        Action<Action<TrackData>, Action> search = isRanked ? Ranked.GetRankedDrive : EventDataManager.Instance.GetEventReplay;
        search(_ => heard.Add("first found"), () => heard.Add("first missed"));
        search(_ => heard.Add("second found"), () => heard.Add("second missed"));

        // The first question is answered and the second fails. If a manager kept just one pair of
        // callbacks, the second search would hear both.
        link.Take("getOpponent").Answer(DriveText.Write(HouseDrives.Of(0).First()));
        link.Take("getOpponent").Fail(new RaceError(0, "away"));

        Assert.Equal(["first found", "second missed"], heard);
        RaceLink.Current = before;
    }

    [Fact]
    public void Whoever_meets_his_own_drive_sees_somebody_else_with_fewer_trophies()
    {
        var drive = new TrackData { Trophies = 900, Profile = LocalProfileProvider.GetSimple() };

        // Changes the given drive in place, so the checks below read the same object.
        Ranked.OnDriveDownloaded(drive);

        Assert.NotEqual(PlayerPrefsHelper.PlayerName, drive.Profile!.Name);
        Assert.False(drive.Profile.Flag.IsNullOrEmpty());
        // If the lowest on the ranking had 400, up to 299 would be allowed; below 101 only 0 is
        // left.
        Assert.InRange(drive.Trophies, 0, Math.Max(0, Ranked.GetLowestTrophiesOnLeaderboard() - 101));
    }

    [Fact]
    public void A_ranking_that_comes_while_an_older_one_is_being_made_takes_its_place()
    {
        game.Menu.SetMainMenuToRankedState();
        game.RunFrames(30);
        var leaderboard = Scenes.FindFirst<RankedScreenLeaderboardUI>()!;
        leaderboard.Enabled = false;

        // All three rankings are handed over without a frame between them, so the earlier ones are
        // still being made when the last arrives.
        foreach (var name in (string[])["Ann", "Ben", "Cem"]) leaderboard.SetupScrollView([new() { name = name, playerId = name, flag = "" }]);
        game.RunFrames(30);

        Assert.Equal("Cem", Assert.Single(Scenes.FindAll<LeaderboardElementUI>()).Data.name);
        leaderboard.Enabled = true;
        game.Menu.SetMainMenuState(MainMenuState.Garage);
    }

    /// <summary>
    /// The best three always stay, and the other four places go to the rows around the player. For
    /// 12 these are 10 to 13; for 15, the last, they move up to 12 to 15. With -1 he isn't in the
    /// list and the first seven are shown.
    /// </summary>
    [Theory]
    [InlineData(2, 7, "0 1 2 3 4 5 6")]
    [InlineData(12, 7, "0 1 2 10 11 12 13")]
    [InlineData(15, 7, "0 1 2 12 13 14 15")]
    [InlineData(-1, 7, "0 1 2 3 4 5 6")]
    public void The_leaderboard_shows_the_best_and_who_is_near(int own, int room, string shown)
    {
        var rows = Enumerable.Range(0, 16).Select(i => new LeaderboardData { rank = i, playerId = i == own ? RaceLink.PlayerId : "somebody" }).ToList();

        Assert.Equal(shown, string.Join(' ', RankedScreenLeaderboardUI.Choose(rows, room).Select(static row => row.rank)));
    }

    /// <summary>
    /// Gives every level one drive. A level named twice would throw.
    /// </summary>
    static Dictionary<int, int> Counts(params int[] levels) => levels.ToDictionary(static l => l, static _ => 1);
}
