/*
 * Tests MovingPlatform as a lift, a turning deck and a ferry: when it starts, where it gets to,
 * how it carries or throws the bike, and what a reset does. AddLift builds a platform whose
 * StartTransform is the deck itself, so the tests read the height or tilt of the moving part
 * through Deck. The ferry test uses a real level instead and compares two separate runs at the
 * same time on the run's clock.
 */
namespace Brackenride.Tests;

public sealed class MovingPlatformTests
{
    /// <summary>
    /// With true the deck moves by physics, with false the bike is carried through a
    /// ParentBikeZone.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_lift_takes_the_bike_up_and_waits_for_the_next_one_after_a_respawn(bool isBody)
    {
        using var ride = TestRide.OnFlatGround();
        var lift = AddLift(isBody, static p => p.TimePeriod = 2);
        ride.Spawn(height: 1.1f).Begin();

        ride.Run(3);
        Assert.InRange(Deck(lift).Position.Y, 5.95f, 6.05f);
        Assert.InRange(ride.Bike.Position.Y, 6.3f, 7.2f);

        lift.ResetToStart();
        ride.Run(0.1f);
        Assert.InRange(Deck(lift).Position.Y, 0.95f, 1.05f);
    }

    [Fact]
    public void A_bike_that_waits_for_the_start_on_a_lift_goes_up_with_the_start()
    {
        using var ride = TestRide.OnFlatGround();
        var lift = AddLift(isBody: true, static p => p.TimePeriod = 1);
        ride.Spawn(height: 1.1f).In(GameState.NotStarted);
        // Twice the time of the trip, so a lift that had set off too early would be at the top by
        // now.
        ride.Run(2);
        Assert.InRange(Deck(lift).Position.Y, 0.95f, 1.05f);

        ride.Hold(brake: true);
        ride.Run(1.5f);
        Assert.InRange(Deck(lift).Position.Y, 5.95f, 6.05f);
    }

    [Fact]
    public void A_deck_without_an_end_turns_on_the_spot()
    {
        using var ride = TestRide.OnFlatGround();
        // A period of 4 s is one full turn: 90 degrees after the first second, 180 after the next.
        var wheel = AddLift(isBody: false, static p => (p.EndTransform, p.TimePeriod, p.StartImmediately, p.IsLooping) = (null, 4, true, true));
        ride.Run(1);
        Assert.InRange(MathF.Abs(Vectors.Angle(Deck(wheel).Up, Vector3.UnitY)), 85, 95);
        ride.Run(1);
        Assert.InRange(Vectors.Angle(Deck(wheel).Up, Vector3.UnitY), 170, 180);
    }

    [Fact]
    public void A_ferry_keeps_to_the_runs_clock_whatever_happened_before_the_start_and_through_a_respawn()
    {
        // Both places are read just after 4 s on GhostGameTime. The long wait and the respawn at 2
        // s must make no difference to where the platforms are.
        var late = Place(secondsBefore: 3.3f, respawns: true);
        Assert.Equal(Place(secondsBefore: 0.5f, respawns: false), late, 0.01f);

        static float Place(float secondsBefore, bool respawns)
        {
            using var game = TestGame.RiddenLevel(230);
            // Otherwise the rider could start the run himself, and secondsBefore would mean
            // nothing.
            Scenes.FindFirst<ScriptedRider>()!.Enabled = false;
            game.RunFor(secondsBefore);
            game.Hold(InputManager.InputType.moveBrake);
            game.RunUntil(() => game.Run.IsGameRunning, seconds: 2);
            game.RunUntil(() => game.Run.GhostGameTime > 2, seconds: 3);
            if (respawns) game.Run.SetReplayCheckpoint();
            game.RunUntil(() => game.Run.GhostGameTime > 4, seconds: 3);
            // One sum over the looping platforms is enough to compare the runs.
            return Scenes.FindAll<MovingPlatform>().Where(static p => p.IsLooping).Sum(static p => p.StartTransform!.Position.Z);
        }
    }

    [Fact]
    public void A_lift_throws_its_bike_off_at_the_end()
    {
        using var ride = TestRide.OnFlatGround();
        // The lift isn't turned, so its own transform points the force along +Z.
        AddLift(isBody: false, static p => (p.TimePeriod, p.ForceAfterFinish, p.ForceDirectionTransform) = (1, 500, p.Transform));
        ride.Spawn(height: 1.1f).Begin();
        // In a level's first second nothing reacts.
        ride.Run(2.3f);
        // Of the 2.3 s, one is idle, one is the trip, and 0.3 s are left for the flight.
        Assert.True(ride.Bike.Velocity.Z > 7, $"it flies off at {ride.Bike.Velocity}");
        // The bike keeps its own parent, but that one must no longer hang on the deck.
        Assert.Null(ride.Bike.Transform.Parent!.Parent);
        Assert.Empty(ride.Errors);
    }

    /// <summary>A deck of 6 m that lies 1 m high and goes up by 5 m when the bike comes.</summary>
    static MovingPlatform AddLift(bool isBody, Action<MovingPlatform> setUp)
    {
        var lift = new SceneObject("Lift", active: false);
        var deck = new SceneObject("Deck", lift.Transform);
        deck.Transform.Position = new Vector3(0, 1, 0);
        // Shifted down by half its thickness, so that the top lies exactly at the height of the
        // deck's transform.
        deck.AddComponent<BoxCollider>(static c => (c.Size, c.Center) = (new Vector3(3, 0.4f, 6), new Vector3(0, -0.2f, 0)));
        var end = new SceneObject("End", lift.Transform);
        end.Transform.Position = new Vector3(0, 6, 0);
        var zone = new SceneObject("Zone", deck.Transform);
        zone.AddComponent<BoxCollider>(static c => (c.IsTrigger, c.Size, c.Center) = (true, new Vector3(3, 2, 6), new Vector3(0, 1, 0)));
        if (!isBody) zone.AddComponent<ParentBikeZone>();
        // This trigger stays at 1 to 3 m while the zone under the deck travels along with it.
        lift.AddComponent<BoxCollider>(static c => (c.IsTrigger, c.Size, c.Center) = (true, new Vector3(3, 2, 6), new Vector3(0, 2, 0)));
        var platform = lift.AddComponent<MovingPlatform>(p =>
        {
            (p.StartTransform, p.EndTransform, p.ShouldUsePhysics) = (deck.Transform, end.Transform, isBody);
            // Comes last, so a test can override the values above, as the turning deck does with
            // its end.
            setUp(p);
        });
        lift.SetActive(true);
        return platform;
    }

    static Transform Deck(MovingPlatform platform) => platform.StartTransform!;
}
