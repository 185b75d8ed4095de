/*
 * Checks the state of a run in LevelController: how it starts, counts down, comes back to
 * checkpoints, counts flips, resets and awards stars. Most tests open a TestGame, press keys or
 * call the controller directly, let game time pass and then read the state. The order matters in
 * them: handlers are attached before the step that raises their event, and values to compare with
 * are read before the change.
 */
using System.Runtime.CompilerServices;
using InputType = Brackenride.InputManager.InputType;

namespace Brackenride.Tests;

public sealed class LevelRunTests
{
    [Fact]
    public void The_run_waits_for_the_first_key_and_the_frame_of_that_key_is_free()
    {
        using var game = TestGame.Level(0);
        var started = 0;
        game.Run.OnGameStarted += () => started++;
        game.RunFor(1);
        Assert.Equal(GameState.NotStarted, game.Run.GameState);

        // Leaning is enough to start the run; it doesn't take the throttle.
        game.Hold(InputType.rotateLeft);
        game.RunUntil(() => game.Run.IsGameRunning, seconds: 0.1f);

        // One start is expected, and a clock still at 0: the frame that starts the run adds no
        // time to it.
        Assert.Equal((1, 0f), (started, game.Run.GameTime));
    }

    [Fact]
    public void A_key_that_is_held_while_the_level_loads_waits_for_the_bike()
    {
        using var host = new HeadlessHost();
        InputSystem.Keyboard!["w"] = 1;
        GameStart.PlayLevel(0);
        var loaded = 0;
        // The handler can be attached only when the controller exists, and has to be there before
        // the level has loaded.
        host.RunUntil(() => LevelController.Instance is not null, seconds: 1);
        LevelController.Instance.OnLevelLoaded += () => loaded++;

        host.RunUntil(() => LevelController.Instance.IsGameRunning, seconds: 5);

        Assert.NotNull(LevelController.Instance.PlayerBike);
        Assert.Equal(1, loaded);
    }

    [Fact]
    public void A_countdown_shows_its_digits_and_holds_the_run_back_for_three_seconds()
    {
        using var game = TestGame.Level(0);
        var sign = InGameUIController.Instance!.GetUI<InGameUI_On>()!.GetComponent<CountdownSign>()!;
        game.Run.StartCountdown();
        // Held all through the countdown, the throttle must not start the run early, though
        // without a countdown it would.
        game.Hold(InputType.moveGas);

        game.RunFor(0.5f);
        Assert.Equal((true, "3"), (sign.Disc.IsActive, sign.Number.Value));
        game.RunFor(2.4f);
        // 2.9 s have passed, so about 0.1 s is left and the sign still shows 1. At 3.1 s the run
        // is on, at 3.5 s the disc is gone and GO! stands alone, and at 3.9 s the sign is empty.
        Assert.Equal((GameState.NotStarted, "1"), (game.Run.GameState, sign.Number.Value));
        Assert.InRange(game.Run.CountdownLeftTime, 0.05f, 0.15f);

        game.RunFor(0.2f);
        Assert.Equal((GameState.Running, false, 0f), (game.Run.GameState, game.Run.IsCountdownOn, game.Run.CountdownLeftTime));
        game.RunFor(0.4f);
        Assert.Equal((false, "GO!"), (sign.Disc.IsActive, sign.Number.Value));
        game.RunFor(0.4f);
        Assert.Equal("", sign.Number.Value);
    }

    [Fact]
    public void A_bike_that_must_stand_absolutely_still_does_so_to_the_end_of_the_countdown()
    {
        using var game = TestGame.Level(0);
        // Lets the bike settle on its springs first, or that movement would count as leaving its
        // place.
        game.RunFor(2);
        var place = game.Bike.Position;
        game.Run.MetaData!.ShouldUseCoundown = game.Run.MetaData.ShouldHoldAbsolutelyStillDuringCountdown = true;

        game.Run.StartCountdown();
        // Ends at whichever comes first, the start of the run or a move of more than 1 cm. After a
        // move the run isn't on yet, and the check below fails.
        game.RunUntil(() => game.Run.IsGameRunning || Vector3.Distance(place, game.Bike.Position) > 0.01f, seconds: 4);

        Assert.True(game.Run.IsGameRunning);
    }

    [Theory]
    [InlineData(10)]
    [InlineData(3)]
    public void Whoever_rides_backwards_from_the_start_finds_the_money_there_and_never_falls_off_the_track(float secondsToLeanBack)
    {
        using var game = TestGame.Level(85);
        // The box with the smallest Z is the one furthest back.
        var box = Scenes.FindAll<SecretCollectible>().MinBy(static b => b.Position.Z)!;

        game.Hold(InputType.moveBrake);
        game.RunFor(secondsToLeanBack);
        game.Hold(InputType.rotateLeft);
        game.RunFor(5);

        Assert.True(game.Bike.IsAlive);
        Assert.InRange(game.Bike.Position.Z, 0, 2);
        // A box that was collected is no longer active.
        Assert.False(box.SceneObject.IsActive);
    }

    [Fact]
    public void Whoever_comes_back_to_a_checkpoint_sees_his_bike_as_at_the_start()
    {
        using var game = TestGame.Level(4);
        var camera = CameraController.Instance!.BikeCam;
        game.RunFor(3);
        // The camera's values after 3 s at the start are the measure for each checkpoint below.
        var (distance, aim) = (camera.FollowStage!.Offset.X, camera.AimStage!.TrackedObjectOffset.Y);

        foreach (var checkpoint in Scenes.FindAll<CheckPoint>())
        {
            // Marks the checkpoint as reached without riding there, then goes back to it as the
            // button would. The 10 s let the camera come to rest before it is compared.
            game.Run.SetCheckpointReached(checkpoint.SceneObject);
            game.Run.SetCheckpointButtonClicked();
            game.RunFor(10);
            Assert.Equal(distance, camera.FollowStage.Offset.X, 0.01f);
            Assert.Equal(aim, camera.AimStage.TrackedObjectOffset.Y, 0.01f);
        }
    }

    [Fact]
    public void A_triple_flip_counts_as_three_flips_one_double_and_one_triple()
    {
        using var game = TestGame.Level(0);
        var heard = new List<(bool, int)>();
        game.Run.OnFlip += (backflip, degree) => heard.Add((backflip, degree));

        for (var degree = 1; degree <= 4; degree++) game.Run.SetFlip(backflip: true, degree);

        // Each call adds one backflip, whatever its degree, which makes four. Degree 2 adds the
        // double and degree 3 the triple; degree 4 adds to neither.
        Assert.Equal((0, 4, 1, 1),
            (game.Run.NumberOfFrontflipsDone, game.Run.NumberOfBackflipsDone, game.Run.NumberOfDoubleflipsDone, game.Run.NumberOfTripleflipsDone));
        Assert.Equal([(true, 1), (true, 2), (true, 3), (true, 4)], heard);
    }

    [Fact]
    public void A_reset_forgets_the_run_but_not_its_level_and_latest_result()
    {
        using var game = TestGame.Level(0);
        game.Hold(InputType.moveGas);
        game.RunFor(1);
        // The explosion and the ranked type leave values that differ from those after a reset, so
        // the checks below can tell that they were cleared.
        game.Bike.SetBikeExploded();
        game.Run.GameType = GameType.Ranked;
        (GameState, GameType, float, GameResult) seen = default;
        // Reads the values inside the event, so they must have been reset before it is raised.
        game.Run.OnDataReset += () => seen = (game.Run.GameState, game.Run.GameType, game.Run.GameTime, game.Run.GameResult);

        game.Run.ResetData();

        Assert.Equal((GameState.Null, GameType.SinglePlayer, 0f, GameResult.Null), seen);
        Assert.Equal((0, GameResult.Defeat), (game.Run.LevelID, game.Run.LatestGameResult));
    }

    [Fact]
    public void A_machine_that_was_too_slow_for_shadows_has_none_until_the_player_sets_them_anew()
    {
        using var game = TestGame.RiddenLevel(0);
        // The target is set so high that the measured rate misses it. The component switches
        // itself off when it has decided, which the next line waits for.
        var watch = new SceneObject("Picture quality").AddComponent<FpsQualityManager>(static q => q.targetFps = 1000);
        game.RunUntil(() => !watch.Enabled, seconds: 10);

        // Loading the level again must not bring the shadows back; only the player's setting below
        // does.
        SceneController.Instance.LoadLevel(0);
        Assert.False(Display.HasShadows);

        foreach (var wanted in (ReadOnlySpan<bool>)[false, true])
        {
            PlayerPrefsHelper.UseShadows = wanted;
            game.Run.SetShadowDistanceQualitySettings(menu: true);
            Assert.Equal(wanted, Display.HasShadows);
        }
    }

    [Fact]
    public void Nothing_keeps_a_level_in_memory_that_was_left()
    {
        using var game = TestGame.Level(0);
        var old = FirstLevel();
        for (var i = 0; i < 2; i++)
        {
            game.Press(InputType.restart);
            game.RunFor(0.5f);
        }

        // The restarts have to come first, since the collector can free the old level only when
        // nothing refers to it any more.
        GC.Collect();
        Assert.False(old.IsAlive);

        // Kept out of line so that no reference to the component stays behind in the test method's
        // own frame, where it could keep the object alive.
        [MethodImpl(MethodImplOptions.NoInlining)]
        static WeakReference FirstLevel() => new(Scenes.FindFirst<LevelMetaData>());
    }

    [Fact]
    public void A_finish_in_exactly_the_target_time_earns_its_stars()
    {
        using var game = TestGame.Level(0);
        var level = game.Run.MetaData!;

        // Both limits belong to the better result: exactly the three-star time gives 3 and exactly
        // the two-star time gives 2, while 0.01 s more leaves 1.
        game.Run.OverrideGameTime(level.TargetTimeFor3Stars);
        Assert.Equal(3, game.Run.GetStarsGot());
        game.Run.OverrideGameTime(level.TargetTimeFor2Stars);
        Assert.Equal(2, game.Run.GetStarsGot());
        game.Run.OverrideGameTime(level.TargetTimeFor2Stars + 0.01f);
        Assert.Equal(1, game.Run.GetStarsGot());
    }
}
