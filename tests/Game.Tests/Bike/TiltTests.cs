/*
 * Tests how a bike leans into bends, from the angle that speed and curve ask for to the lean that
 * is seen, along with the look ahead along the level and the helpers that turn parts and hand on
 * meshes. The visible lean lives in the renderer's Shift matrix, while the bike's own transform
 * stays upright, so a test has to read the two separately.
 */
namespace Brackenride.Tests;

public sealed class TiltTests
{
    /// <summary>
    /// At 5 m radius, 80 km/h asks for 10 degrees, and 45 km/h, halfway between 10 and 80, asks for
    /// 5. A radius of 42.5 m, halfway between 5 and 80, also gives 5. The last three rows are too
    /// slow, too slight and too wide for any lean. A bend the other way turns the sign.
    /// </summary>
    [Theory]
    [InlineData(80, 90, 5, 10)]
    [InlineData(200, -90, 3, -10)]
    [InlineData(45, 90, 5, 5)]
    [InlineData(80, 90, 42.5f, 5)]
    [InlineData(10, 90, 5, 0)]
    [InlineData(80, 0.9f, 5, 0)]
    [InlineData(80, 90, 80, 0)]
    public void A_bend_asks_for_the_more_lean_the_faster_and_tighter_it_is(float speedKMH, float curveAngle, float radius, float lean)
    {
        using var host = new HeadlessHost();
        var tilt = new SceneObject("Bike", active: false).AddComponent<TiltBike>();

        Assert.Equal(lean, tilt.TargetAngle(speedKMH, curveAngle, radius), 0.01f);
    }

    /// <summary>
    /// The expected angle is the rest angle plus turn times share: 0 + -20 * 0.5 = -10, and 10 +
    /// -20 * -1 = 30.
    /// </summary>
    [Theory]
    [InlineData(-20, 0, 0.5f, -10)]
    [InlineData(-20, 10, -1, 30)]
    public void What_a_rider_carries_turns_a_share_of_the_way_that_another_part_has_turned(float turn, float atRest, float share, float expected)
    {
        using var host = new HeadlessHost();
        var arm = new SceneObject("Arm") { Transform = { LocalRotation = Rotations.Euler(turn, 0, 0) } };
        var bag = new SceneObject("Bag", arm.Transform).AddComponent<RotateEquipmentSlotParent>(r =>
            (r.RotationModifier, r.DefaultRotation) = (new Vector3(share), new Vector3(atRest, 0, 0)));
        host.RunFrames(2);

        // Compares the angle between the rotations, because a quaternion and its negative are the
        // same rotation with different numbers.
        Assert.Equal(0, Rotations.Angle(Rotations.Euler(expected, 0, 0), bag.Transform.LocalRotation), 0.1f);
    }

    [Fact]
    public void A_bike_knows_which_way_the_level_will_go_and_how_deep_its_wheels_reach()
    {
        using var ride = TestRide.ThroughCurve(radius: 25);
        ride.Spawn().Begin();
        ride.Run(0.5f);
        var bike = ride.Bike.GetComponent<TiltBike>()!;

        Assert.Equal(0, bike.GetYRot(), 1f);
        // Half the bend lies behind 40 m of straight track.
        Assert.Equal(45, bike.GetFutureYRot(40 + 25 * MathF.PI / 4), 3f);
        // The bend is 25 * π / 2, about 39 m long, and ends near 79 m, so 150 m lies on the
        // straight behind it.
        Assert.Equal(90, bike.GetFutureYRot(150), 1f);
        Assert.Equal(ride.Bike.Wheels.Min(w => w.RayEndPosition.Y), bike.GetLowestPoint().Y);

        ride.Bike.Place(new Vector3(0, 20, 0), Rotations.Euler(-60, 0, 0));
        ride.Run(Time.Step);
        // Even with the nose 60 degrees up, the ground direction has to stay level.
        Assert.Equal(0, Vectors.Angle(bike.GetGroundForward(), Vector3.UnitZ), 1f);
    }

    [Fact]
    public void A_part_can_be_turned_about_any_line_and_hand_its_mesh_on()
    {
        using var host = new HeadlessHost();
        using var log = new LogRecorder();
        SceneObject part = new("part") { Transform = { Position = new Vector3(2, 1, 0) } }, other = new("other");
        var mesh = new Mesh("plate");
        part.AddComponent<MeshRenderer>().Mesh = mesh;

        // From the pivot the part lies at (1, 1, 0); a quarter turn about Y makes that (0, 1, -1),
        // and adding the pivot gives (1, 1, -1).
        TiltBike.RotateAndMoveTransform(part.Transform, pivot: Vector3.UnitX, axis: Vector3.UnitY, angle: 90);
        Assert.Equal(0, Vector3.Distance(new Vector3(1, 1, -1), part.Transform.Position), 1e-5f);
        Assert.Equal(0, Vector3.Distance(Vector3.UnitX, part.Transform.Forward), 1e-5f);

        TiltBike.MoveMesh(part, other);
        host.RunFrame();
        // The second move must leave the mesh where it is, and both moves together may log one
        // warning only.
        TiltBike.MoveMesh(part, other);
        Assert.Same(mesh, other.GetComponent<MeshRenderer>()!.Mesh);
        Assert.Single(log.Lines, static l => l.Level == LogLevel.Warning);
    }

    [Fact]
    public void The_picture_leans_into_a_bend_while_the_bike_itself_stays_upright()
    {
        using var ride = TestRide.ThroughCurve(radius: 25);
        ride.Spawn().Begin();
        ride.Hold(gas: true);
        Assert.Equal(0, LeanToTheRight(), 0.01f);

        ride.RunUntil(() => ride.Bike.currentYRotation > 60, seconds: 15);
        Assert.InRange(LeanToTheRight(), 1, 10);
        Assert.Equal(0, ride.Bike.Transform.Right.Y, 0.01f);

        ride.Run(4);
        Assert.Equal(0, LeanToTheRight(), 0.3f);

        float LeanToTheRight()
        {
            var seen = ride.Bike.GetComponentInChildren<MeshRenderer>()!.Shift!.Matrix;
            // Sends the bike's up axis through the drawn shift and takes its share along the right
            // axis: 0 when upright, about 0.17 at 10 degrees, positive to the right.
            return MathF.Asin(Vector3.Dot(Vector3.TransformNormal(ride.Bike.Transform.Up, seen), ride.Bike.Transform.Right)) * Vectors.DegreesPerRadian;
        }
    }
}
