namespace Brackenride.Tests;

/// <summary>
/// Rides a bike on flat ground and reads the state of its particle effects: wheel dust, landing
/// clouds and exhaust. The constructor puts `GameData` and the winter theme in place before the
/// bike spawns, then lets it settle for half a second. Tests push the bike or hold the throttle
/// through `_ride`, run a little time and look at `_effects`. Effects react while time runs, so
/// each check needs a `Run` after its cause.
/// </summary>
public sealed class BikeEffectsTests : IDisposable
{
    readonly TestRide _ride = TestRide.OnFlatGround();
    readonly BikeEffects _effects;

    public BikeEffectsTests()
    {
        new SceneObject("Game data").AddComponent<GameData>();
        Scenes.FindFirst<LevelMetaData>()!.Theme = Theme.Winter;
        _ride.Spawn().Begin();
        // Can be looked up only now, as the effects come with the spawned bike.
        _effects = Scenes.FindFirst<BikeEffects>()!;
        _ride.Run(0.5f);
    }

    public void Dispose() => _ride.Dispose();

    [Theory]
    [InlineData(4, 0, 0)]
    [InlineData(8, 0, 40)]
    [InlineData(8, 6, 0)] // in the air
    [InlineData(8, 0, 0, true)]
    public void Fast_wheels_on_the_ground_raise_dust(float speed, float upwards, float puffsPerSecond, bool isDead = false)
    {
        _ride.Push(new Vector3(0, upwards, speed));
        _ride.Run(0.3f);
        if (isDead) _ride.Bike.SetBikeExploded();
        // Gives the effects time to notice the death before they are read.
        _ride.Run(0.02f);

        // Picks the dust that loops, one for each wheel.
        var dust = _effects.SceneObject.GetComponentsInChildren<WheelDust>().Where(d => d.Dust.Loops).ToList();
        Assert.Equal(2, dust.Count);
        Assert.All(dust, d => Assert.Equal(puffsPerSecond, d.Dust.EmissionRate));
    }

    [Fact]
    public void A_wheel_comes_down_in_a_cloud_only_after_a_long_flight()
    {
        _effects.TireOnAirTimeToTriggerLandingDust = 1;
        // Switched off by hand, so that a cloud found active later was raised by a landing in this
        // test.
        foreach (var cloud in _effects.LandingDustObjects) cloud.SetActive(false);

        // The slow hop must stay under the limit of 1 second in the air, the fast one must exceed
        // it.
        Hop(upwards: 3);
        Assert.All(_effects.LandingDustObjects, c => Assert.False(c.IsActive));

        Hop(upwards: 8);
        Assert.All(_effects.LandingDustObjects, c => Assert.True(c.IsActive));

        void Hop(float upwards)
        {
            _ride.Push(new Vector3(0, upwards, 0));
            _ride.Run(0.2f);
            // Makes sure the bike has really taken off; otherwise the wait for both wheels would
            // end at once.
            Assert.False(_ride.Bike.IsAnyWheelOnGround);
            _ride.RunUntil(() => _ride.Bike.AreBothWheelsOnGround, 3);
            _ride.Run(0.1f);
        }
    }

    [Fact]
    public void The_exhaust_flames_at_most_once_a_second_and_smokes_whenever_the_throttle_is_open()
    {
        Assert.Equal((true, true), PressGas());
        _ride.Run(0.4f);
        Assert.Equal((false, true), PressGas());
        // A press takes 0.08 seconds in all. The second therefore starts 0.48 seconds after the
        // first, too early for a flame, and the third 1.16 seconds after it.
        _ride.Run(0.6f);
        Assert.Equal((true, true), PressGas());

        (bool Flames, bool Smokes) PressGas()
        {
            _ride.Hold(gas: true);
            _ride.Run(0.04f);
            // Read while the gas is still held, since the smoke stops on release. Flames count by
            // living particles, so those of an earlier press must have died out by the next.
            var seen = (_effects.ExhaustFlamesObject!.GetComponentInChildren<ParticleSystem>() is { ParticleCount: > 0 },
                _effects.ConstantGasDownEffect!.IsActive);
            _ride.Hold();
            _ride.Run(0.04f);
            Assert.False(_effects.ConstantGasDownEffect.IsActive);
            return seen;
        }
    }

    [Fact]
    public void Another_exhaust_takes_the_place_of_the_first()
    {
        _effects.SetExhaustFlamesIndex(2);
        _ride.Hold(gas: true);
        _ride.Run(0.04f);

        // `Single` throws if another exhaust is active as well, so this also proves that the first
        // one went out.
        Assert.Same(_effects.ConstantExhaustEffects[2], _effects.ConstantExhaustEffects.Single(e => e.IsActive));
        Assert.Same(_effects.PressExhaustEffects[2], _effects.PressExhaustEffects.Single(e => e.IsActive));

        // The throttle is still open here, so the smoke must stop because of this call.
        _effects.DisableExhaustEffect();
        Assert.DoesNotContain(_effects.ConstantExhaustEffects, e => e.IsActive);
    }

    [Fact]
    public void Dust_clouds_and_flames_allocate_nothing()
    {
        for (var i = 0; i < 6; i++) RideAndHop(); // makes room for as many particles as there ever are

        // Must be exactly zero: a single object allocated in 2.6 seconds of riding fails the test.
        Assert.Equal(0, RideAndHop());

        long RideAndHop()
        {
            _ride.Hold(gas: true);
            _ride.Push(new Vector3(0, 5, 12));
            var bytes = Run(2.5f);
            _ride.Hold();
            return bytes + Run(0.1f);
        }

        long Run(float seconds)
        {
            // Counts what this thread allocates during the ride alone; changing the controls
            // happens outside the measurement.
            var before = GC.GetAllocatedBytesForCurrentThread();
            _ride.Run(seconds);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
    }

    [Fact]
    public void Every_country_has_its_dust()
    {
        foreach (var theme in Enum.GetValues<Theme>())
        {
            var look = GameData.Instance.GetDustParameters(theme);
            // `Theme.Null` must fail the pattern, by having no parameters, disabled dust or no
            // material; each other theme must match it in full.
            Assert.Equal(theme != Theme.Null, look is { IsDustEnabled: true, DustMaterial: not null });
        }
    }
}
