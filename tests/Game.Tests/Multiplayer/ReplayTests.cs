/*
 * Plays recorded drives back in a headless game and checks that the world looks the same however a
 * moment is reached. Watch starts a replay with two drives: the first becomes ReplayGhost, the
 * rider who is followed, and the second becomes Ghost. A test then runs frames until a game time
 * or a state is reached. Look writes decks, trains, boulders, gates, bridges and riders down as
 * lines of text, so that two moments can be compared as lists. The lists agree only if order and
 * positions, rounded to two decimals, are the same.
 */
namespace Brackenride.Tests;

public sealed class ReplayTests
{
    /// <summary>Everything that moves depends on what happened before: lifts and trains that a rider has set off, bridges that he has broken, falls.</summary>
    [Fact]
    public void Whoever_jumps_about_in_a_replay_sees_each_moment_of_any_level_as_it_was()
    {
        using var game = new TestMenu();
        foreach (var level in Levels.All.Select(static l => l.Number))
        {
            // The drive with the longest DeathData is followed, so a level with recorded falls is
            // tested with them. A drive without DeathData counts as 0.
            var drives = HouseDrives.Of(level).ToList();
            var (page, run) = Watch(game, level, drives.MaxBy(static d => d.DeathData?.Length ?? 0)!, drives[0]);
            var (followed, other) = (run.ReplayGhost!, (GhostBikeController)run.Ghost!);
            // How he came to a stand behind the goal is no part of a drive.
            var share = MathF.Min(0.6f, 0.95f * other.DataFinishTime / followed.DataFinishTime);
            // The moment has to come before either rider's finish. If the followed drive takes 100
            // seconds and the other 50, the share is 0.95 * 50 / 100 = 0.475, and the moment 47.5
            // is still ahead of the other's goal.
            var moment = share * followed.DataFinishTime;
            game.RunUntil(() => run.GhostGameTime >= moment, seconds: 100);
            var then = Look();

            // Going to the very end first lets everything move and break that can, so the jump
            // back has something to undo.
            page.slider.Value = 1;
            game.RunUntil(() => followed.IsFinished && other.IsFinished, seconds: 100);
            game.RunFrames(100);
            Assert.True(followed.IsAlive && other.IsAlive, $"Somebody fell behind the goal of level {level}.");

            page.slider.Value = share;
            game.RunUntil(() => run.GhostGameTime >= moment, seconds: 100);
            Assert.Equal(then, Look());

            page.OnExitPressed();
            game.RunFrames(5);
            Assert.Empty(game.Errors);
        }
    }

    [Fact]
    public void The_other_rider_finds_the_lifts_as_he_found_them_when_the_camera_turns_to_him()
    {
        using var game = new TestMenu();
        var drives = HouseDrives.Of(25).ToList();
        var (page, run) = Watch(game, level: 25, drives[0], drives[^1]);
        game.RunUntil(() => run.GhostGameTime > 20, seconds: 30);
        // After the toggle the wait is repeated, so that the picture is again taken at a game time
        // past 20.
        page.OnTogglePressed();
        game.RunUntil(() => run.GhostGameTime > 20, seconds: 30);
        var turned = Look();

        page.OnExitPressed();
        game.RunFrames(5);
        (_, run) = Watch(game, level: 25, drives[^1], drives[0]);
        game.RunUntil(() => run.GhostGameTime > 20, seconds: 30);
        Assert.Equal(Look().Where(IsDeck), turned.Where(IsDeck));

        // Lines of the other rider's own decks begin with "Deck" too and are compared. "Blinking
        // deck" doesn't pass, and neither do the riders, whose roles are swapped between the two
        // runs.
        static bool IsDeck(string part) => part.StartsWith("Deck", StringComparison.Ordinal);
    }

    [Fact]
    public void Who_comes_second_over_a_falling_bridge_still_rides_on_planks()
    {
        using var game = new TestMenu();
        var drives = HouseDrives.Of(10).ToList();
        var (_, run) = Watch(game, level: 10, drives[0], drives[^1]);
        // The bridge farthest along Z is taken. Once the second rider is 5 beyond it, the first
        // must have broken it down to its last piece.
        var bridge = Scenes.FindAll<BreakRamp>().MaxBy(static b => b.Transform.Position.Z)!;
        var second = (GhostBikeController)run.Ghost!;
        game.RunUntil(() => second.Position.Z > bridge.Transform.Position.Z + 5, seconds: 60);
        Assert.True(bridge.hasCollided && bridge.freeObjects[^1].hascollided);

        // The smallest gap under his wheels has to be near zero: a large one would mean that he
        // hangs in the air, a negative one that he has sunk in.
        Assert.InRange(second.Wheels.Min(RecordedRide.GapBelow), -0.1f, 0.1f);
        game.RunUntil(() => second.IsFinished, seconds: 60);
        Assert.Empty(Scenes.FindAll<GhostDeck>());
    }

    [Fact]
    public void A_fall_is_watched_through_the_lens_of_the_moment_before()
    {
        using var game = new TestMenu();
        var drives = HouseDrives.Of(0).ToList();
        // The drive is given a fall of its own, which has to come within the 10 seconds waited for
        // below.
        drives[0].DeathData = [5, 8];
        var (_, run) = Watch(game, level: 0, drives[0], drives[1]);
        game.RunUntil(() => !run.ReplayGhost!.IsAlive, seconds: 10);
        var camera = CameraController.Instance!.BikeCam;
        // Read once the fall has happened, and compared exactly 50 frames later: even a slow zoom
        // would show.
        var before = camera.FieldOfView;

        game.RunFrames(50);

        Assert.Equal(before, camera.FieldOfView);
    }

    /// <summary>
    /// The level is loaded before the replay page is switched on, and the controller is handed out
    /// only when the game runs, so callers can use its ghosts at once.
    /// </summary>
    static (InGameUI_Replay Page, LevelController Run) Watch(TestMenu game, int level, TrackData main, TrackData second)
    {
        game.Menu.SetMainMenuState(MainMenuState.Null);
        SceneController.Instance.LoadLevel(level, new RunPurpose(GameType.Repaly, main, second));
        InGameUIController.Instance!.Switch<InGameUI_Replay>();
        var run = LevelController.Instance;
        game.RunUntil(() => run.IsGameRunning, seconds: 10);
        return (InGameUIController.Instance.GetUI<InGameUI_Replay>()!, run);
    }

    /// <summary>All that has its place or state from what riders did.</summary>
    static List<string> Look() =>
    [
        .. Scenes.FindAll<MovingPlatform>().SelectMany(static p => p.Parts).Select(static p => $"Deck {p.Deck.Transform.Position:0.00}"),
        .. Scenes.FindAll<TrainCreator>().Where(static t => t.TrainTransform.ChildCount > 0)
            .Select(static t => $"Train {t.TrainTransform.GetChild(0).Position:0.00}"),
        .. Scenes.FindAll<RollingBoulder>().Select(static b => $"Boulder {b.Transform.Position:0.00}"),
        .. Scenes.FindAll<LoopGate>().Select(static g => $"Loop {g.IsWayOutOpen}"),
        .. Scenes.FindAll<BreakRamp>().Select(static b => $"Bridge {b.hasCollided}"),
        .. Scenes.FindAll<ActivateObjectTimer>().Select(static t => $"Blinking deck {t.areObjectsEnabled}"),
        .. Scenes.FindAll<GhostDeck>()
            .Where(static d => Vector3.Distance(d.Transform.Position, LevelController.Instance.Ghost!.Rigidbody.Transform.Position) < 20)
            .Select(static d => $"Deck of the other one {d.Transform.Position:0.00}"),
        .. Scenes.FindAll<GhostBikeController>().Select(static g => $"{g.PlayerName} {g.Position:0.00} {g.IsAlive}"),
    ];
}
