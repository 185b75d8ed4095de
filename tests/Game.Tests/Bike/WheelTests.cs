/*
 * Rides a simulated bike over small built tracks and checks what its wheels do in water, on decks,
 * at walls and steps, on loose objects and on a platform. A TestRide takes its ground as a profile
 * of (z, y) points; the bike is then spawned, begun and pushed along z, and time has to run before
 * anything is measured. The last test builds the bike by hand, because it takes the controller
 * away and hands the wheels to a Ghost.
 */
namespace Brackenride.Tests;

public sealed class WheelTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Water_holds_a_bike_back_be_it_ground_or_a_pool_above_it(bool isPool)
    {
        using var ride = new TestRide(new(-20, 0), new(300, 0));
        if (isPool)
        {
            var pool = TestRide.Zone("water", 150);
            pool.GetComponent<BoxCollider>()!.Size = new Vector3(4, 2, 300);
        }
        else TestRide.Deck(new(0, 0.01f), new(300, 0.01f)).Tag = "water";
        ride.Spawn().Begin();
        // 30 m/s are 108 km/h, so about 18 km/h have to be gone after one second, whichever kind
        // of water it is.
        ride.Push(new Vector3(0, 0, 30));
        ride.Run(1);

        Assert.Equal(90, ride.SpeedKMH, 4f);
    }

    [Fact]
    public void The_visible_wheel_rolls_as_far_as_the_bike_and_back()
    {
        using var ride = TestRide.OnFlatGround().Spawn().Begin();
        ride.Run(1);
        ride.Push(new Vector3(0, 0, 3));
        var wheel = ride.Bike.RearWheel;
        var degrees = 0f;
        var before = wheel.VisualTransform.LocalRotation;
        var from = ride.Bike.Position.Z;
        for (var i = 0; i < 50; i++)
        {
            ride.Run(0.02f);
            // Two rotations can't tell a full turn from none, so the turning is added up in steps
            // of 0.02 s, each about 0.06 m of way at 3 m/s.
            degrees += Rotations.Angle(before, wheel.VisualTransform.LocalRotation);
            before = wheel.VisualTransform.LocalRotation;
        }

        var way = ride.Bike.Position.Z - from;
        // The angle in radians times the radius is the length rolled off the tyre; it may differ
        // from the way by 5 %.
        Assert.Equal(way, degrees / Vectors.DegreesPerRadian * wheel.Radius, way * 0.05f);
        Assert.Equal(wheel.Radius, wheel.VisualPosition.Y, 0.02f);
    }

    [Theory]
    [InlineData(10)]
    [InlineData(144)]
    public void No_visible_wheel_sinks_into_the_deck_however_slow_the_picture(int framesPerSecond)
    {
        var waves = new Vector2[100];
        for (var i = 0; i < waves.Length; i++) waves[i] = new Vector2(i - 10, 0.25f * MathF.Sin(i * 0.7f));
        using var ride = new TestRide(waves).Spawn(height: 1).Begin();
        ride.Hold(gas: true);
        var sunk = 0;
        List<Collider> found = [];
        for (var i = 0; i < framesPerSecond * 6; i++)
        {
            FrameLoop.RunFrame(1f / framesPerSecond, draw: false);
            foreach (var wheel in ride.Bike.Wheels)
            {
                // The sphere is 3 cm smaller than the wheel, so plain contact with the deck does
                // not count and only real sinking does.
                PhysicsWorld.OverlapSphere(wheel.VisualPosition, wheel.Radius - 0.03f, found, Wheel.GroundLayers, includeTriggers: false);
                sunk += found.Count;
            }
        }

        // Without this, a bike that never got going would pass.
        Assert.True(ride.Bike.Position.Z > 50);
        Assert.Equal(0, sunk);
    }

    [Theory]
    [InlineData(60)]
    [InlineData(120)]
    [InlineData(210)]
    public void A_wall_stops_a_bike_of_any_speed_at_its_tyre(float speedKMH)
    {
        using var ride = new TestRide(new(-20, 0), new(60, 0), new(60, 6)).Spawn().Begin();
        ride.Run(0.5f);
        ride.Push(new Vector3(0, 0, speedKMH / 3.6f));
        var farthest = 0f;
        // The condition returns false at every call, so it only records while the ride goes on for
        // the whole 5 s. That is long enough for the slowest case: at 60 km/h, or 16.7 m/s, 60 m
        // take 3.6 s.
        ride.RunUntil(() => { farthest = MathF.Max(farthest, ride.Bike.FrontWheel.Position.Z); return false; }, 5);

        Assert.Equal(60 - ride.Bike.FrontWheel.Radius, farthest, 0.05f);
        Assert.InRange(ride.Bike.FrontWheel.Position.Z, 57, 60); // it doesn't fly back either
    }

    [Theory]
    [InlineData(0.21f)]
    [InlineData(0.25f)]
    public void A_bike_that_has_just_landed_still_climbs_a_low_step(float height)
    {
        const float speed = 12.5f;
        // Ten tracks, with the step at z 18 to 22.5, so that it meets the bike at different
        // moments after its drop from 1.5 m.
        for (var stepFromLanding = 0f; stepFromLanding < 5; stepFromLanding += 0.5f)
        {
            var step = 18 + stepFromLanding;
            // The step rises within 1 mm, which makes its face practically upright.
            using var ride = new TestRide(new(-20, 0), new(step, 0), new(step + 0.001f, height), new(100, height)).Spawn(z: 10, height: 1.5f).Begin();
            ride.Push(new Vector3(0, 0, speed));
            var slowest = speed;
            ride.RunUntil(() => { slowest = MathF.Min(slowest, ride.Bike.Velocity.Z); return ride.Bike.Position.Z > step + 2; }, 3);

            Assert.True(slowest > speed / 2, $"{slowest:0.0} m/s left at a step {stepFromLanding} m behind the landing");
        }
    }

    [Fact]
    public void A_wheel_presses_on_what_lies_about_and_wakes_what_waits_for_it()
    {
        using var ride = new TestRide(new(-20, 0), new(-2, 0));
        var raft = TestRide.Deck(new(-2, 0), new(6, 0));
        (raft.Layer, raft.Tag) = (Layers.LooseObjects, "waitForBikeTouch");
        var waiting = raft.AddComponent<Waiting>();
        // Without gravity of its own, the raft sinks only if the bike presses on it.
        var body = raft.AddComponent<Rigidbody>(b => (b.Mass, b.UseGravity) = (1000, false));
        ride.Spawn(z: 2).Begin();
        ride.Run(0.5f);

        Assert.True(waiting.Touches > 0);
        Assert.True(body.Velocity.Y < -0.1f);
    }

    [Fact]
    public void A_moving_platform_takes_a_standing_bike_along()
    {
        using var ride = new TestRide();
        var platform = TestRide.Deck(new(-10, 0), new(10, 0));
        platform.Layer = Layers.Platforms;
        var body = platform.AddComponent<Rigidbody>(b => (b.Mass, b.UseGravity, b.Constraints) = (5000, false, BodyFreeze.All & ~BodyFreeze.PositionZ));
        ride.Spawn().Begin();
        ride.Run(1);
        Assert.True(ride.Bike.IsOnMovingPhysicsPlatform);

        for (var i = 0; i < 100; i++)
        {
            // The platform gains 0.1 m/s per step until it reaches 3 m/s after 30 steps, and holds
            // that for the rest. Setting the velocity anew each step keeps the bike from slowing
            // it down.
            body.Velocity = new Vector3(0, 0, MathF.Min(3, i * 0.1f));
            ride.Run(0.02f);
        }

        Assert.Equal(3, ride.Bike.Velocity.Z, 0.4f);
        Assert.InRange(ride.Bike.RelativeMovingPlatformSpeed, 0, 0.4f);
    }

    [Fact]
    public void The_wheels_of_a_recorded_drive_push_nothing_until_it_is_over()
    {
        using var ride = TestRide.OnFlatGround();
        var root = BikeTemplate.Create(Brackenride.Bike.DirtBike).Instantiate();
        var controller = root.GetComponentInChildren<BikeController>()!;
        var ghost = root.AddComponent<Ghost>();
        // The body has to be fetched before the controller is destroyed, and the ghost has none
        // until it is set here.
        ghost.Rigidbody = controller.Rigidbody;
        var wheels = root.GetComponentsInChildren<Wheel>();
        controller.DestroyNow();
        foreach (var wheel in wheels) wheel.SetGhostWheel(ghost);

        ride.Run(1);
        // Ghost wheels still notice the ground, yet they carry nothing, so the body rests lower
        // than it does once they are released.
        Assert.All(wheels, wheel => Assert.True(wheel.IsOnGround));
        Assert.InRange(ghost.Rigidbody.Transform.Position.Y, 0, 0.3f); // it lies on its frame

        foreach (var wheel in wheels) wheel.UnGhostWheel();
        ride.Run(2);
        Assert.InRange(ghost.Rigidbody.Transform.Position.Y, 0.45f, 0.55f);
        Assert.Empty(ride.Errors);
    }

    sealed class Waiting : Component, ILooseObject
    {
        public int Touches { get; private set; }

        public bool ShouldKillPlayer => true;

        public void OnBikeTouch() => Touches++;
    }

    sealed class Ghost : Component, IGhostBike
    {
        /// <summary>
        /// Empty accessors accept subscribers and forget them, so this ghost never raises its
        /// events.
        /// </summary>
        public event Action OnGhostDied { add { } remove { } }

        public event Action OnBikeDestroyed { add { } remove { } }

        public Rigidbody Rigidbody { get; set; } = null!;

        public float YRotation => 0;

        public bool IsReplayGhost => false;

        public bool IsFinished => false;

        public void SetFinished() { }

        public void SetBodyCollision(Collider other) { }

        public void SetDeathAfterFinished() { }
    }
}
