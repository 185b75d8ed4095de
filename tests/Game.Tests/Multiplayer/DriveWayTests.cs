/*
 * Drives whole rides in the running game with a scripted rider and follows the recorded drive from
 * there. The first test records a ride, then races its ghost; the second loads one drive twice
 * into the replay and moves through it with toggle and slider. Both leave to the menu at the end,
 * where no ghost may remain and no error may have been logged.
 */
namespace Brackenride.Tests;

/// <summary>The way of a drive through the whole game: it is ridden, kept, raced and watched.</summary>
public sealed class DriveWayTests
{
    [Fact]
    public void The_best_ride_is_kept_and_rides_along_when_the_player_wants_it()
    {
        using var game = new TestMenu();
        SceneController.Instance.Ride(0);
        var first = Ride(game);
        var drive = TrackDataManager.LoadTrackData()!;
        Assert.Equal((0, PlayerPrefsHelper.PlayerName), (drive.LevelId, drive.Profile!.Name));
        Assert.Equal(first, drive.Time, 0.001f);

        InGameUIController.Instance!.OnForceRestart();
        Ride(game);
        // A drive has been kept by now, but ghosts weren't asked for yet, so none rides along.
        Assert.Null(LevelController.Instance.Ghost);

        PlayerPrefsHelper.UseGhosts = true;
        InGameUIController.Instance.OnForceRestart();
        var started = -1f;
        // Subscribed after the restart and before the rider is there. The starting value of -1
        // would fail the comparison below if the event weren't raised.
        LevelController.Instance.OnGameStarted += () => started = Time.Now;
        // The helper below isn't used here, because it returns only when the race is over, and the
        // ghost has to be looked at when it starts.
        new SceneObject("Rider").AddComponent<ScriptedRider>();
        game.RunUntil(() => LevelController.Instance.Ghost is not null, seconds: 10);
        Assert.Equal(started, Time.Now, 0.05f);
        game.RunUntil(() => LevelController.Instance.GameState == GameState.GameOver, seconds: 60);
        // Nobody loses against himself.
        Assert.Equal(GameResult.Victory, LevelController.Instance.GameResult);

        InGameUIController.Instance.OnMenuButtonClicked(toMain: true);
        game.RunFrames(5);
        Assert.Null(Scenes.FindFirst<GhostBikeController>());
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Two_drives_are_watched_from_the_start_to_the_goal_and_back()
    {
        // Recorded before the menu is opened. The same drive serves for both bikes, so they must
        // agree at any moment.
        var ride = new RecordedRide(0).Drive;
        using var game = new TestMenu();
        game.Menu.SetMainMenuState(MainMenuState.Null);
        SceneController.Instance.LoadLevel(0, new RunPurpose(GameType.Repaly, ride, ride));
        var run = LevelController.Instance;
        InGameUIController.Instance!.Switch<InGameUI_Replay>();
        var page = InGameUIController.Instance.GetUI<InGameUI_Replay>()!;
        game.RunUntil(() => run.IsGameRunning, seconds: 10);
        var (own, friends) = (run.ReplayGhost!, (GhostBikeController)run.Ghost!);

        // The toggle swaps the two roles, and the player's bike then refers to the other ghost's
        // body.
        page.OnTogglePressed();
        game.RunFrames(2);
        Assert.Equal((friends, own), (run.ReplayGhost, run.Ghost));
        Assert.Same(friends.Rigidbody, run.PlayerBike!.Rigidbody);

        // First to the goal, so that the jump back to the middle has to bring two finished ghosts
        // back onto the path.
        page.slider.Value = 1;
        game.RunUntil(() => own.IsFinished && friends.IsFinished, seconds: 60);
        page.slider.Value = 0.5f;
        game.RunUntil(() => run.GhostGameTime >= run.ReplayMoment, seconds: 30);
        Assert.Equal((false, false), (own.IsFinished, friends.IsFinished));
        Assert.Equal(ride.Time / 2, run.GhostGameTime, 0.3f);
        Assert.Equal(own.PercentageOnPath, friends.PercentageOnPath, 0.001f);
        Assert.InRange(own.PercentageOnPath, 0.2f, 0.8f);

        page.OnExitPressed();
        game.RunFrames(5);
        Assert.Equal(GameState.Null, run.GameState);
        Assert.Null(Scenes.FindFirst<GhostBikeController>());
        Assert.Empty(game.Errors);
    }

    /// <summary>To the goal; answers in which time.</summary>
    static float Ride(TestMenu game)
    {
        var rider = new SceneObject("Rider").AddComponent<ScriptedRider>();
        game.RunUntil(() => LevelController.Instance.GameState == GameState.GameOver, seconds: 60);
        // The recording ends a step later.
        game.RunFrames(2);
        // The rider is removed at once, or the next ride would have two of them.
        rider.SceneObject.DestroyNow();
        return LevelController.Instance.GameTime;
    }
}
