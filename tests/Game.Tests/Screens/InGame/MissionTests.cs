/*
 * Plays the second round of level 0 with missions set by each test, and checks how they are
 * listed, ticked off, judged at the finish and timed. Begin has to come first: it restarts the
 * level with the missions and waits until the run can be fed with flips or a time, and Finish then
 * ends it. Shown and Panel search the scene on each read, so they also find what a restart has
 * built anew.
 */
namespace Brackenride.Tests;

public sealed class MissionTests : IDisposable
{
    readonly TestGame _game = TestGame.Level(0);

    static List<MissionUI> Shown => [.. Scenes.FindAll<MissionUI>(includeInactive: true).Where(static m => m.SceneObject.IsSwitchedOn)];

    static SceneObject Panel => Scenes.FindFirst<MissionsController>()!.MissionsUI;

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// A mission with target 0 gets no row, and the order is fixed, so in the first case the three
    /// flips push out the wheelie. A wheelie of 0.05 is too short to be listed.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 2, 0, 50, "FrontFlip 0/1, BackFlip 0/1, DoubleFlip 0/2")]
    [InlineData(0, 0, 0, 1, 37.5f, "TripleFlip 0/1, Wheelie 0.0/37.5")]
    [InlineData(0, 0, 0, 0, 0.05f, "")]
    public void The_first_three_missions_are_shown(int front, int back, int twice, int thrice, float wheelie, string shown)
    {
        Begin(new() { FrontFlips = front, BackFlips = back, DoubleFlips = twice, TripleFlips = thrice, WheelieDistance = wheelie, OneStarTime = 60 });

        Assert.Equal(shown, string.Join(", ", Shown.Select(static m => $"{m.MissionNameText.Value} {m.MissionStatusText.Value}")));
    }

    [Fact]
    public void Flips_are_ticked_off_and_the_finish_says_what_was_missed()
    {
        Begin(new() { FrontFlips = 2, BackFlips = 1, DoubleFlips = 1, OneStarTime = 60 });
        // The degree is the number of turns: 1 counts for the single backflip, 2 for the double
        // flip. One front flip of two is left open, which makes the finish a defeat.
        _game.Run.SetFlip(backflip: true, degree: 1);
        _game.Run.SetFlip(backflip: true, degree: 2);
        _game.Run.SetFlip(backflip: false, degree: 1);

        Assert.Equal(["1/2", "1/1", "1/1"], Shown.Select(static m => m.MissionStatusText.Value));
        Assert.Equal([false, true, true], Shown.Select(static m => m.WinMark.IsSwitchedOn));

        Finish();
        Assert.Equal(GameResult.Defeat, _game.Run.GameResult);
        Assert.Equal([true, false, false], Shown.Select(static m => m.FailMark.IsSwitchedOn));
        Assert.True(Panel.IsActive);
    }

    [Fact]
    public void What_has_no_room_on_the_page_is_counted_all_the_same()
    {
        using var log = new LogRecorder();
        Begin(new() { FrontFlips = 1, BackFlips = 1, DoubleFlips = 1, TripleFlips = 2, OneStarTime = 60 });
        _game.Run.SetFlip(backflip: true, degree: 3);
        _game.RunFor(Time.Step);

        // Four missions are one more than the page has rows for, which leaves this mark in the
        // log. The triple flip must still be counted, as 1/2 in the text.
        Assert.True(log.Has("????"));
        Assert.Contains(Scenes.FindAll<Text>(), static t => t.Value.EndsWith("Backflips:1/1\nDoubleflips:0/1\nTripleflips:1/2\nWheelie:0.0/0.0"));
    }

    [Fact]
    public void Missions_that_were_met_leave_the_picture_and_a_restart_brings_them_back()
    {
        Begin(new() { FrontFlips = 0, BackFlips = 1, OneStarTime = 60 });
        _game.Run.SetFlip(backflip: true, degree: 1);
        Finish();
        Assert.Equal(GameResult.Victory, _game.Run.GameResult);

        // Finish lets only 0.1 seconds pass; the panel gets a further second to leave.
        _game.RunFor(1);
        Assert.False(Panel.IsActive);

        _game.Press(InputManager.InputType.restart);
        _game.RunUntil(() => Panel.IsActive, seconds: 1);
    }

    [Theory]
    [InlineData(59, false, "1.0")]
    [InlineData(61, true, "0.0")]
    public void Whoever_is_late_sees_it(float time, bool isLate, string left)
    {
        Begin(new() { OneStarTime = 60 });
        var missions = Scenes.FindFirst<MissionsController>()!;

        // The time is set by hand, and one step lets the page follow. At 59 of 60 seconds 1.0 is
        // left; at 61 the rest would be negative and is shown as 0.0.
        _game.Run.OverrideGameTime(time);
        _game.RunFor(Time.Step);

        Assert.Equal(isLate ? missions.FailColor : missions.NeutralColor, missions.TimeLeftText.Color);
        Assert.Equal(left, missions.TimeLeftText.Value);
    }

    [Fact]
    public void A_level_without_times_for_its_second_round_takes_them_from_the_first()
    {
        Begin(new());

        // Three stars take over the time of the first round, and each star less allows five
        // seconds more.
        var (missions, best) = (_game.Run.Missions!, _game.Run.MetaData!.TargetTimeFor3Stars);
        Assert.Equal((best, best + 5, best + 10), (missions.ThreeStarTime, missions.TwoStarTime, missions.OneStarTime));
    }

    /// <summary>Starts the second round anew with these missions; its introduction is over.</summary>
    void Begin(SecondRoundLevelMissions missions)
    {
        _game.Run.DEBUG_SECOND_ROUND = true;
        // The missions are set as soon as the level is built, so the restart below already loads
        // them with it.
        Scenes.Register("0", () =>
        {
            LevelBuilder.Build(Levels.Find(0)!);
            Scenes.FindAll<LevelMetaData>(includeInactive: true)[0].Missions = missions;
        });
        SceneController.Instance.RestartGame();
        _game.RunUntil(() => _game.Run.PlayerBike is not null, seconds: 2);
        _game.RunFor(6);
    }

    void Finish()
    {
        // The run begins only with a key, so one is held until the game is running and let go
        // before the goal is reported.
        _game.Hold(InputManager.InputType.rotateLeft);
        _game.RunUntil(() => _game.Run.IsGameRunning, seconds: 1);
        _game.Release(InputManager.InputType.rotateLeft);
        _game.Run.SetGoalReached();
        _game.RunFor(0.1f);
    }
}
