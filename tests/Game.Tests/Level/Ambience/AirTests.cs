/*
 * Checks what changes the air round the bike: fog zones, a level's own fog settings and the
 * backdrop that travels along. The current atmosphere is static and outlives a test, so the fog
 * tests put a new one in place before they build anything. The zones come from AddFog, and a ride
 * or a bare host then runs the time in which the change happens.
 */
namespace Brackenride.Tests;

public sealed class AirTests
{
    static readonly Vector3 _white = Vector3.One;

    [Fact]
    public void Fog_closes_in_round_the_bike_lifts_behind_it_and_leaves_the_air_as_it_was()
    {
        using var ride = TestRide.OnFlatGround();
        Atmosphere.Current = new Atmosphere();
        AddFog(at: 0, length: 20);
        ride.Spawn().Begin();
        ride.Run(0.5f);
        var halfway = Atmosphere.Current.Fog.End;
        ride.Run(1);
        // The zone's own fog ends at 60. A value above that shows that the change is still under
        // way after half a second and doesn't happen in one jump.
        Assert.InRange(halfway, 61, 1500);
        Assert.Equal(new Fog(FogMode.Linear, _white, 5, 60), Atmosphere.Current.Fog);

        // The zone is 20 long round its middle, so it ends at z = 10, and the push carries the
        // bike out beyond that.
        ride.Push(new Vector3(0, 0, 30));
        ride.Run(3);
        Assert.Equal(default, Atmosphere.Current.Fog);
    }

    [Fact]
    public void No_fog_outlives_its_level()
    {
        using var ride = TestRide.OnFlatGround();
        Atmosphere.Current = new Atmosphere();
        var fog = AddFog(at: 0, length: 20);
        ride.Spawn().Begin();
        ride.Run(2);
        Assert.NotEqual(default, Atmosphere.Current.Fog);

        // The bike is still inside, so nothing has left the zone. The fog must be taken back by
        // the removal of the zone itself.
        fog.DestroyNow();
        Assert.Equal(default, Atmosphere.Current.Fog);
    }

    /// <summary>
    /// The component gets 3, 90 and 0.02 in all cases, and the numbers here are what should arrive.
    /// Linear fog keeps the distances and drops the density, exponential fog does the reverse, and
    /// disabled fog changes nothing.
    /// </summary>
    [Theory]
    [InlineData(FogMode.Linear, true, 3, 90, 0)]
    [InlineData(FogMode.Exponential, true, 0, 0, 0.02f)]
    [InlineData(FogMode.Linear, false, 0, 0, 0)]
    public void A_level_may_bring_its_own_air(FogMode mode, bool isEnabled, float start, float end, float density)
    {
        using var host = new HeadlessHost();
        Atmosphere.Current = new Atmosphere();
        new SceneObject("Air")
            .AddComponent<FogParameters>(f => (f.isFogEnabled, f.fogmode, f.fogColor, f.startDistance, f.endDistance, f.fogdensity) =
                (isEnabled, mode, _white, 3, 90, 0.02f));
        host.RunFrame();
        Assert.Equal(isEnabled ? new Fog(mode, _white, start, end, density) : default, Atmosphere.Current.Fog);
    }

    [Fact]
    public void The_backdrop_stays_behind_the_bike_at_its_own_height()
    {
        using var ride = TestRide.OnFlatGround();
        var backdrop = new SceneObject("Backdrop") { Tag = "skybox" };
        backdrop.Transform.Position = new Vector3(0, 40, 0);
        new SceneObject("Sky").AddComponent<SkyboxManager>();
        ride.Spawn().Begin();
        ride.Push(new Vector3(0, 0, 20));
        ride.Run(2);
        // Makes sure the bike has really gone somewhere; near the start, a backdrop that never
        // moved could pass the comparison below.
        Assert.True(ride.Bike.Position.Z > 15);
        Assert.Equal(ride.Bike.Position with { Y = 40 }, backdrop.Transform.Position, (a, b) => Vector3.Distance(a, b) < 1);
    }

    /// <summary>
    /// The collider is a trigger, so the bike rides through it. The zone is returned for tests that
    /// need to destroy it.
    /// </summary>
    static SceneObject AddFog(float at, float length)
    {
        var zone = new SceneObject("Fog");
        zone.Transform.Position = new Vector3(0, 0, at);
        zone.AddComponent<BoxCollider>(c => (c.IsTrigger, c.Size) = (true, new Vector3(10, 20, length)));
        zone.AddComponent<FogChanger>(static f => (f.fogColor, f.startDistance, f.endDistance) = (_white, 5, 60));
        return zone;
    }
}
