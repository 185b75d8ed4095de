namespace Brackenride.Tests;

/// <summary>
/// Pins down the rules of riding: holding at the start, braking and reversing, turning, reaching
/// the goal and dying. Each test builds its track with `TestRide`, spawns a bike, starts the run
/// with `Begin` or holds it in `NotStarted`, then gives controls and lets time pass. Controls set
/// by `Hold` stay until the next `Hold`. Most bounds are ranges, because the results come out of
/// the physics simulation.
/// </summary>
public sealed class BikeRuleTests
{
    [Fact]
    public void A_bike_on_the_start_line_stays_where_it_is_and_is_free_when_the_run_begins()
    {
        // A rise of 0.27 is an angle of about 15 degrees, so a bike spawned with its nose up by 15
        // stands flush with the slope.
        const float slope = 0.27f;
        using var ride = new TestRide(new(-50, -50 * slope), new(50, 50 * slope)).Spawn(noseUp: 15).In(GameState.NotStarted);
        // Lets the suspension settle first, so that the 10 seconds that follow measure creeping
        // alone: less than 5 millimetres.
        ride.Run(2);
        var place = ride.Bike.Position;
        ride.Run(10);
        Assert.True(Vector3.Distance(place, ride.Bike.Position) < 0.005f);

        ride.Begin();
        ride.Run(1);
        Assert.True(ride.Bike.Position.Z < place.Z - 0.2f, "it rolls back");
    }

    [Fact]
    public void A_bike_that_is_put_somewhere_stands_there_on_its_wheels()
    {
        using var ride = TestRide.OnFlatGround().Spawn().In(GameState.NotStarted);
        ride.Bike.ForceHold(new Vector3(0, 0, 50));
        ride.Run(2);

        // The given point is at ground level; the bike comes to rest above it by `RestHeight`.
        Assert.True(Vector3.Distance(new Vector3(0, BikeTemplate.RestHeight, 50), ride.Bike.Position) < 0.03f);
        Assert.True(ride.Bike.AreBothWheelsOnGround);
        ride.Begin();
        // The hold must be dropped when the run begins, or the bike could not drive off.
        Assert.False(ride.Bike.AreWheelHoldPositionsSet);
    }

    [Theory]
    [InlineData(0, 1.5f)]
    [InlineData(50, 3)]
    public void Only_in_the_air_does_a_bike_turn_as_fast_as_it_likes(float height, float radiansPerSecond)
    {
        using var ride = TestRide.OnFlatGround().Spawn(height: height).Begin();
        ride.Run(0.5f);
        // Both cases start from the same 3 radians per second. On the ground about half is left
        // after 0.02 seconds, while 50 metres up it stays nearly whole.
        ride.Bike.Rigidbody.AngularVelocity = new Vector3(3, 0, 0);
        ride.Run(0.02f);

        Assert.InRange(ride.Bike.Rigidbody.AngularVelocity.X, radiansPerSecond - 0.5f, radiansPerSecond + 0.5f);
    }

    [Fact]
    public void Braking_on_goes_backwards_and_gas_stops_that_again()
    {
        using var ride = TestRide.OnFlatGround().Spawn().Begin();
        ride.Hold(brake: true);
        ride.Run(2);
        Assert.False(ride.Bike.IsGoingForward);
        // Holding the brake from a standstill drives the bike backwards, but within a limited
        // speed.
        Assert.InRange(ride.SpeedKMH, 10, 45);

        ride.Hold(gas: true);
        Assert.InRange(ride.RunUntil(() => ride.Bike.Velocity.Z > 0, 2), 0, 0.6f);
    }

    [Fact]
    public void Whoever_only_tries_the_brake_where_he_begins_stays_there_until_he_has_set_off()
    {
        using var ride = TestRide.OnFlatGround().Spawn().Begin();
        TapBrake();
        // The tap moves the bike back a little, and then it stands still, though the brake was
        // released 2 seconds ago.
        Assert.InRange(ride.Bike.Position.Z, -1.5f, -0.2f);
        Assert.InRange(ride.SpeedKMH, 0, 0.1f);

        ride.Hold(gas: true);
        ride.RunUntil(() => ride.Bike.Velocity.Z > 0.5f, 2);
        TapBrake();
        // The same tap after setting off leaves the bike rolling backwards: having once driven
        // forward ends the hold at the start.
        Assert.InRange(ride.Bike.Velocity.Z, -10, -1);

        void TapBrake()
        {
            ride.Hold(brake: true);
            ride.Run(0.4f);
            ride.Hold();
            ride.Run(2);
        }
    }

    [Theory]
    [InlineData(-80, 0)]
    [InlineData(60, 1)]
    [InlineData(140, -4)]
    public void Whoever_flies_through_the_goal_comes_down_on_his_wheels_and_stops_whatever_he_presses(float noseUp, float turn)
    {
        using var ride = TestRide.OnFlatGround().Spawn(height: 5, noseUp: noseUp).Begin();
        // Raised to meet the bike in flight: at 20 metres per second it reaches the zone, 4 metres
        // ahead, after about 0.2 seconds.
        TestRide.Zone("goal", 4).Transform.Position += Vector3.UnitY * 4;
        ride.Push(new Vector3(0, 2, 20));
        ride.Bike.Rigidbody.AngularVelocity = new Vector3(turn, 0, 0);
        // Held to the end, so that gas and leaning back would spoil the landing if the goal did
        // not overrule the controls.
        ride.Hold(gas: true, backward: true);
        ride.Run(5);

        Assert.True(ride.Bike is { IsGoalReached: true, IsAlive: true });
        Assert.InRange(ride.NoseUp, -5, 5);
        // The angle of the nose alone could also be near zero for a bike lying on its back.
        Assert.True(ride.Bike.Up.Y > 0.9f);
        Assert.InRange(ride.SpeedKMH, 0, 0.5f);
    }

    [Fact]
    public void A_curved_level_leads_the_bike_around_its_bends_without_costing_speed()
    {
        using var ride = TestRide.ThroughCurve(radius: 15).Spawn().Begin();
        ride.Hold(gas: true);
        // Takes the speed on the straight before the bend; it is compared once X has passed 20,
        // beyond the radius of 15.
        ride.RunUntil(() => ride.Bike.Position.Z > 35, 10);
        var before = ride.SpeedKMH;
        ride.RunUntil(() => ride.Bike.Position.X > 20, 5);
        var bike = ride.Bike;

        Assert.True(ride.SpeedKMH > before);
        // Having turned by 90 degrees, the bike rides along X, so Z must stay on the new line.
        Assert.Equal(55, bike.Position.Z, 0.05f);
        Assert.Equal(90, bike.Transform.EulerAngles.Y, 1f);
        var rearWheel = bike.Transform.InverseTransformPoint(bike.RearWheel.Position);
        // In the bike's own space the wheel may not slip sideways out of its plane by more than 5
        // millimetres.
        Assert.InRange(rearWheel.X, -0.005f, 0.005f);
    }

    /// <summary>
    /// Height is measured from the bike's centre. The last two rows share a layer and differ in the
    /// component on the thing hit, which can spare the rider.
    /// </summary>
    [Theory]
    [InlineData(0.4f, Layers.Default, true)]
    [InlineData(-0.4f, Layers.Default, false)] // a foot may drag
    [InlineData(0.4f, Layers.Ghosts, false)]
    [InlineData(0.4f, Layers.HarmlessScenery, false)]
    [InlineData(0.4f, Layers.HarmlessToRiders, false)]
    [InlineData(0.4f, Layers.LooseObjects, true)]
    [InlineData(0.4f, Layers.LooseObjects, false, true)]
    public void A_rider_dies_when_the_upper_body_hits_something_hard(float height, int layer, bool dies, bool isSoft = false)
    {
        using var ride = TestRide.OnFlatGround().Spawn().Begin();
        ride.Run(0.5f);
        var part = new SceneObject("Part", ride.Bike.Transform);
        part.Transform.LocalPosition = new Vector3(0, height, 0);
        var hit = new SceneObject("Hit") { Layer = layer };
        // Far away from the bike, so that the physics reports no contact; the collision is handed
        // over directly below.
        hit.Transform.Position = new Vector3(0, 0, 100);
        if (isSoft) hit.AddComponent<SoftThing>();

        ride.Bike.SetBodyCollision(part, hit.AddComponent<BoxCollider>());

        Assert.Equal(dies, !ride.Bike.IsAlive);
    }

    [Theory]
    [InlineData("killzone", true)]
    [InlineData("deadly", true)]
    [InlineData("Untagged", false)]
    public void Deadly_places_kill_whoever_rides_in(string tag, bool dies)
    {
        using var ride = TestRide.OnFlatGround().Spawn().Begin();
        TestRide.Zone(tag, 30);
        ride.Hold(gas: true);
        // Beyond the zone at 30, so a harmless zone is shown to be ridden through; the 6 seconds
        // end the wait for a rider who dies before that.
        ride.RunUntil(() => ride.Bike.Position.Z > 35, 6);
        Assert.Equal(dies, !ride.Bike.IsAlive);
    }

    [Fact]
    public void Wheels_die_on_deadly_ground()
    {
        using var ride = new TestRide(new(-20, 0), new(10, 0)).Spawn().Begin();
        TestRide.Deck(new(10, 0), new(50, 0)).Tag = "deadly";
        // Waiting on the plain deck proves that the bike does not die before its wheels reach the
        // deadly one at 10.
        ride.Run(1);
        Assert.True(ride.Bike.IsAlive);
        ride.Hold(gas: true);
        ride.Run(3);
        Assert.False(ride.Bike.IsAlive);
        Assert.Empty(ride.Errors);
    }

    [Fact]
    public void The_goal_counts_once_and_only_for_the_living()
    {
        using var ride = TestRide.OnFlatGround().Spawn().Begin();
        TestRide.Zone("goal", 20);
        // A second goal on the same way, which must not finish the run again.
        TestRide.Zone("goal", 40);
        var finishes = 0;
        LevelController.Instance.OnGameFinished += () => finishes++;
        ride.Hold(gas: true);
        ride.RunUntil(() => ride.Bike.Position.Z > 45, 10);

        Assert.True(ride.Bike.IsGoalReached);
        Assert.Equal(1, finishes);
    }

    [Theory]
    [InlineData(90, true)]
    [InlineData(110, false)]
    public void Whoever_falls_for_ever_dies_at_last(float speed, bool survives)
    {
        using var ride = new TestRide().Spawn().Begin();
        // Both cases start at the same depth, so the speed of the fall decides: the limit lies
        // between 90 and 110. Death by falling also logs one error.
        ride.Bike.Place(new Vector3(0, -600, 0), Quaternion.Identity);
        ride.Push(new Vector3(0, -speed, 0));
        ride.Run(0.1f);

        Assert.Equal(survives, ride.Bike.IsAlive);
        Assert.Equal(survives ? 0 : 1, ride.Errors.Count);
    }

    [Fact]
    public void A_dead_rider_leaves_wheels_that_tumble_on_until_the_next_bike_comes()
    {
        using var ride = TestRide.OnFlatGround().Spawn().Begin();
        ride.Push(new Vector3(0, 0, 10));
        // Taken before the crash, which detaches the wheels from the bike.
        var wheels = ride.Bike.Wheels;
        var deaths = 0;
        ride.Bike.OnPlayerDied += () => deaths++;

        ride.Bike.SetBikeExploded();
        // The second call must change nothing: `deaths` stays at 1.
        ride.Bike.SetBikeExploded();
        ride.Run(1);

        Assert.Equal(1, deaths);
        Assert.All(wheels, wheel =>
        {
            Assert.Null(wheel.Transform.Parent);
            Assert.True(wheel.Position.Z > 3, "it rolls on");
            Assert.InRange(wheel.Position.Y, 0, 5);
        });

        // The wheels no longer have a parent, so removing the bike's root does not take them along
        // by itself; the bike has to see to that.
        ride.Bike.Transform.Parent!.SceneObject.Destroy();
        ride.Run(0.1f);
        Assert.All(wheels, wheel => Assert.True(wheel.IsDestroyed));
        Assert.Empty(ride.Errors);
    }

    /// <summary>
    /// A loose object that declares itself harmless, for the row with `isSoft`.
    /// </summary>
    sealed class SoftThing : Component, ILooseObject
    {
        public bool ShouldKillPlayer => false;

        public void OnBikeTouch() { }
    }
}
