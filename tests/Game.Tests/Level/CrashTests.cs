/*
 * Plays through crashes in a real level and checks the respawn, restarts that get in its way, the
 * spot where the next bike appears and what the camera watches. The tests drive the game by
 * holding and pressing inputs or by blowing up the bike directly, then run game time. A new bike
 * follows about 1.5 s after a death, and many of the waiting times are chosen round that moment.
 * The game's Bike changes with a respawn, so whatever belongs to the old one is kept in a variable
 * first.
 */
using InputType = Brackenride.InputManager.InputType;

namespace Brackenride.Tests;

/// <summary>What follows a crash: the next bike, where it stands, and what is seen of it all.</summary>
public sealed class CrashTests
{
    [Fact]
    public void A_dead_rider_is_back_at_the_last_checkpoint_while_the_clock_runs_on()
    {
        using var game = TestGame.Level(0);
        game.Hold(InputType.moveGas);
        game.RunUntil(() => game.Run.checkPointReachedCount == 1, seconds: 20);
        game.Release(InputType.moveGas);
        var (bike, time) = (game.Bike, game.Run.GameTime);
        var checkpoint = Scenes.FindAll<CheckPoint>()[0].Transform.Position;

        bike.SetBikeExploded();
        // A death sets the result but doesn't end the run: the state stays Running, and so the
        // clock goes on.
        Assert.Equal((GameState.Running, GameResult.Defeat), (game.Run.GameState, game.Run.GameResult));
        game.RunFor(1.4f);
        Assert.Same(bike, game.Run.PlayerBike);

        game.RunUntil(() => game.Run.PlayerBike is { IsAlive: true }, seconds: 0.5f);
        // The wait of about 1.5 s is added to the old time. A clock that was reset or stopped at
        // the crash would fall outside this range.
        Assert.InRange(game.Run.GameTime, time + 1.48f, time + 1.6f);
        Assert.InRange(Vector3.Distance(game.Bike.Position, checkpoint), 0, 1);
        Assert.Single(Scenes.FindAll<BikeController>());
    }

    [Fact]
    public void Whoever_restarts_right_after_a_death_is_not_restarted_or_respawned_again()
    {
        using var game = TestGame.Level(0);
        game.Hold(InputType.moveGas);
        game.RunFor(1);
        game.Release(InputType.moveGas);
        game.Bike.SetBikeExploded();
        game.RunFor(1);

        // Comes 1 s after the death, while the automatic respawn is still due.
        game.Press(InputType.restart);
        game.RunUntil(() => game.Run.PlayerBike is { IsAlive: true }, seconds: 1);
        var bike = game.Bike;
        // Runs well past the moment of that respawn. Had it not been called off, the bike would be
        // replaced and the check below would fail.
        game.RunFor(2);

        Assert.Same(bike, game.Run.PlayerBike);
        Assert.Equal((GameState.NotStarted, 0f), (game.Run.GameState, game.Run.GameTime));
        Assert.Single(Scenes.FindAll<LevelMetaData>());
    }

    [Fact]
    public void A_death_before_any_checkpoint_restarts_the_level_even_if_the_rider_asks_for_a_checkpoint()
    {
        using var game = TestGame.Level(0);
        // Only the test mode makes the start a checkpoint.
        game.Run.DEBUG_TESTAUSTILA = false;
        // The flag only matters for a run that begins after it was changed, so the level is
        // restarted before riding off.
        game.Press(InputType.restart);
        game.RunUntil(() => game.Run.PlayerBike is not null, seconds: 1);
        game.Hold(InputType.moveGas);
        game.RunFor(1);
        game.Release(InputType.moveGas);

        game.Bike.SetBikeExploded();
        game.Press(InputType.checkpoint);

        game.RunUntil(() => game.Run.PlayerBike is { IsAlive: true }, seconds: 2);
        // No checkpoint has been reached, so there is nowhere to go back to. State and time show a
        // full restart, unlike the respawn at a checkpoint, which keeps both.
        Assert.Equal((GameState.NotStarted, 0f), (game.Run.GameState, game.Run.GameTime));
    }

    [Theory]
    [InlineData(false, 2)]
    [InlineData(true, 0)]
    public void A_bike_comes_back_above_what_lies_in_its_place_unless_it_can_be_ridden_through(bool isTrigger, float lift)
    {
        using var game = TestGame.Level(0);
        // The bike's parent marks the place where it was put, so height is compared there and not
        // on the bike, which moves on its springs.
        var start = game.Bike.Transform.Parent!.Position;
        var box = new SceneObject("Box");
        box.Transform.Position = start + Vector3.UnitY;
        box.AddComponent<BoxCollider>(c => c.IsTrigger = isTrigger);

        // The box stands 1 above the start. A solid one lifts the next bike by 2, while a trigger
        // is ignored and leaves it at the old height.
        game.Run.SetCheckpointButtonClicked();
        game.RunFor(Time.Step);

        Assert.Equal(start.Y + lift, game.Bike.Transform.Parent!.Position.Y, 0.01f);
    }

    [Fact]
    public void Two_respawns_at_once_leave_one_bike()
    {
        using var game = TestGame.Level(0);
        game.Hold(InputType.moveGas);
        game.RunFor(1);

        game.Run.SetCheckpointButtonClicked();
        // Asked for again before a frame has run, so the first request can't have been completed
        // by the passing of time. Still only one bike may remain.
        game.Run.SetCheckpointButtonClicked();
        game.RunFor(0.1f);

        Assert.Single(Scenes.FindAll<BikeController>());
    }

    [Fact]
    public void The_next_bike_doesnt_jump_when_the_key_was_pressed_after_the_crash()
    {
        using var game = TestGame.Level(0);
        game.Bike.SetBikeExploded();
        game.RunFor(1);
        game.Press(InputType.jump);
        // Waits for a wheel on the ground, since the new bike may first drop a little, which would
        // look like a jump.
        game.RunUntil(() => game.Run.PlayerBike is { IsAlive: true, IsAnyWheelOnGround: true }, seconds: 1);

        // Looks after each step for about a second; a single check at the end could miss a jump
        // that has already landed.
        for (var i = 0; i < 50; i++)
        {
            game.RunFor(Time.Step);
            Assert.True(game.Bike.IsAnyWheelOnGround);
        }
    }

    [Fact]
    public void After_a_crash_the_camera_watches_the_falling_rider_and_then_the_next_bike()
    {
        using var game = TestGame.Level(0);
        var camera = CameraController.Instance!.BikeCam;
        // Taken before the crash, because after the respawn the game's Bike is another one.
        var rider = game.Bike.GetComponent<DriverAnimations>()!.RagdollTransform;

        game.Bike.SetBikeExploded();
        game.RunFor(0.5f);
        // The camera stops travelling with the bike but keeps its eyes on the falling rider.
        Assert.Null(camera.Follow);
        Assert.InRange(Vector3.Distance(camera.LookAt!.Position, rider.Position), 0, 0.5f);

        // Now 2 s after the crash, so the next bike is there and must be both followed and looked
        // at.
        game.RunFor(1.5f);
        Assert.Same(game.Bike.BikeLevel!.Transform, camera.Follow);
        Assert.Same(camera.Follow, camera.LookAt);
    }

    [Fact]
    public void The_camera_keeps_above_the_hills_after_a_crash_too()
    {
        using var game = TestGame.Level(0);
        var before = CameraController.Instance!.Transform.Position.Y;
        var hill = new SceneObject("Hill") { Layer = Layers.Terrain };
        hill.Transform.Position = new Vector3(12, 0, 0);
        // Centred at height 0 and 2 high, so its top is at 1; it reaches from x = 3 to x = 21.
        hill.AddComponent<BoxCollider>(c => c.Size = new Vector3(18, 2, 60));
        CameraController.Instance.SetFroceCameraAboveTerrain(forceAboveTerrainAmount: 3, forceAboveTerrainSpeed: 1);

        game.Bike.SetBikeExploded();
        // Long enough for the respawn and for a slow climb after it. The check asks only for a
        // clear rise of more than 0.5, not for the full 3.
        game.RunFor(5);

        Assert.True(game.Bike.IsAlive);
        Assert.True(CameraController.Instance.Transform.Position.Y > before + 0.5f);
    }
}
