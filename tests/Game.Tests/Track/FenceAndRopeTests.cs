/*
 * Rides a rope bridge, evaluates Bezier curves and measures the two meshes of a chain link fence.
 * The ride goes through a Course and a TestRide, while the fence needs only a headless host and
 * the curves not even that.
 */
namespace Brackenride.Tests;

public sealed class FenceAndRopeTests
{
    [Fact]
    public void A_rope_bridge_carries_the_bike_through_its_sag_to_the_other_side()
    {
        var course = new Course(TrackSupport.Trestles).RopeBridge(length: 20, sag: 1.5f);
        var (near, far) = (course.Start.Z, course.Here.Z);
        using var ride = TestRide.Over(course);
        ride.Spawn(z: near - 4).Begin();
        ride.Run(1.5f);
        ride.Hold(gas: true);

        var lowest = 0f;
        ride.RunUntil(() =>
        {
            lowest = Math.Min(lowest, ride.Bike.Position.Y);
            // Gas is given only up to 25 km/h, so that the bike rolls through the sag and is not
            // thrown off the far side. The lowest height is taken at every step, since the bike is
            // back up when the run ends.
            if (ride.SpeedKMH > 25) ride.Hold();
            else ride.Hold(gas: true);
            return ride.Bike.Position.Z > far + 5;
        }, 10);

        Assert.True(ride.Bike.IsAlive);
        Assert.True(ride.Bike.Position.Z > far + 5, $"It stands at {ride.Bike.Position}.");
        Assert.InRange(lowest, -1.5f, -0.6f);
        Assert.Empty(ride.Errors);
    }

    [Fact]
    public void A_bezier_curve_takes_sixteen_points_and_says_so()
    {
        using var log = new LogRecorder();
        var points = Enumerable.Range(0, 17).Select(static i => new Vector3(i, 0, 0)).ToList();

        // The 17th point is dropped from the caller's own list. The remaining x run evenly from 0
        // to 15, so the middle of the curve lies at 7.5 and its length is 15.
        Assert.Equal(7.5f, Bezier.GetPoint(points, 0.5f).X, 3);
        Assert.Equal(16, points.Count);
        Assert.Single(log.Errors);
        Assert.Equal(Vector3.Zero, Bezier.GetPoint([], 0));
        Assert.Equal(15, Bezier.GetCurveLength(points, 40), 3);
    }

    [Theory]
    [InlineData(false, 3, 3 * 4)]
    [InlineData(false, 1, 1 * 4)]
    [InlineData(true, 3, 6 * 4)]
    public void A_fence_has_its_poles_behind_the_panel_and_takes_all_away_when_it_is_switched_off(bool crosses, int poles, int sides)
    {
        using var host = new HeadlessHost();
        var fence = new SceneObject("fence").AddComponent<ChainLinkFence>(f => (f.CreateCrossPoles, f.NumberOfPoles, f.PoleWidth) = (crosses, poles, 0.2f));

        var (panel, beams) = (Part("Fence"), Part("Poles"));
        Assert.True(fence.IsCreated);
        Assert.Equal(new Vector3(0, 5, 10), panel!.WorldBounds.Size);
        // The texture repeats every two metres: 10 / 2 = 5 along the fence and 5 / 2 = 2.5
        // upwards.
        Assert.Equal(new Vector2(5, 2.5f), panel.Mesh!.Uv.Aggregate(Vector2.Max));
        // A beam has four sides of two triangles and no caps, so three poles make 3 * 4 * 2 = 24
        // triangles.
        Assert.Equal(sides * 2, beams!.Mesh!.Triangles.Length / 3);
        Assert.InRange(beams.WorldBounds.Max.X, -0.15f, -0.1f);

        fence.Enabled = false;
        // The parts are looked for only after a frame has passed since the fence was switched off.
        host.RunFrame();
        Assert.Null(Part("Fence"));

        MeshRenderer? Part(string name) => fence.SceneObject.GetComponentsInChildren<MeshRenderer>().Find(r => r.Name == name);
    }
}
