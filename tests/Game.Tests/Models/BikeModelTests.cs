/*
 * Checks the built bikes: that they stand on the ground, fit their rider, share meshes, stay
 * within a triangle budget, and change paint and wheel blur while they stand there. Each test
 * calls BikeModel.Build on a fresh scene object and measures the parts it returns. Most need no
 * frame; the wheel blur does, as it compares how far a wheel has turned from one frame to the
 * next.
 */
namespace Brackenride.Tests;

public sealed class BikeModelTests : IDisposable
{
    readonly HeadlessHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_resting_bike_stands_with_its_tyres_on_the_ground()
    {
        var body = new SceneObject("bike").Transform;
        body.Position = new Vector3(0, 0.5f, 0);

        var parts = BikeModel.Build(body, new BikeLook());

        Assert.True(parts.FrontWheel.Position.IsNearly(new Vector3(0, 0.3f, 0.7f), 1e-4f));
        Assert.True(parts.RearWheel.Position.IsNearly(new Vector3(0, 0.3f, -0.7f), 1e-4f));
        // Vertices are turned into world positions before the lowest is taken, as each part has a
        // place of its own. With the body at 0.5, the lowest one must lie within a centimetre of
        // height 0.
        var lowest = body.SceneObject.GetComponentsInChildren<MeshRenderer>().Min(r => r.Mesh!.Vertices.Min(v => r.Transform.TransformPoint(v).Y));
        Assert.InRange(lowest, -0.01f, 0.01f);
    }

    [Fact]
    public void Bikes_of_the_same_look_share_their_meshes()
    {
        Mesh MeshOf(string name, BikeLook look) => BikeModel.Build(new SceneObject(name).Transform, look).Body.GetComponentInChildren<MeshRenderer>()!.Mesh!;

        var first = MeshOf("first", new BikeLook());

        // Two looks made separately but with equal values must find the same mesh, so it is the
        // values that count and not the object. Another main colour already needs a mesh of its
        // own.
        Assert.Same(first, MeshOf("second", new BikeLook()));
        Assert.NotSame(first, MeshOf("third", new BikeLook { Main = 0xD8432F }));
    }

    [Fact]
    public void A_light_bike_with_its_rider_takes_at_most_20000_triangles()
    {
        var body = new SceneObject("bike");
        BikeModel.Build(body.Transform, new BikeLook(), quality: ModelQuality.Light);
        // The rider hangs under the bike, so the sum below takes in both.
        RiderModel.Build(new SceneObject("rider", body.Transform), new RiderLook(), ModelQuality.Light);

        // Three indices make a triangle, hence the division. Parts that are switched off are not
        // drawn and not counted.
        Assert.InRange(body.GetComponentsInChildren<MeshRenderer>().Where(r => r.Enabled).Sum(r => r.Mesh!.Triangles.Length / 3), 5_000, 20_000);
    }

    [Fact]
    public void Every_bike_stands_on_the_ground_and_can_be_held_on_to()
    {
        foreach (var bike in Bikes.All)
        {
            var body = new SceneObject(bike.Name).Transform;
            body.Position = new Vector3(0, 0.5f, 0);
            var parts = BikeModel.Build(body, bike.Skins[0].Look, quality: ModelQuality.Light);

            var lowest = body.SceneObject.GetComponentsInChildren<MeshRenderer>().Min(r => r.Mesh!.Vertices.Min(v => r.Transform.TransformPoint(v).Y));
            Assert.InRange(lowest, -0.02f, 0.02f);
            // Arm, back and collar stretched out in one line: grips farther from the seat than
            // this could not be held.
            var reach = RiderBuild.UpperArm + RiderBuild.Forearm + RiderBuild.Waist + RiderBuild.Chest + RiderBuild.Collar;
            Assert.InRange(Vector3.Distance(parts.Seat.Position, parts.RightGrip.Position), 0.3f, reach);
        }
    }

    [Fact]
    public void A_bike_takes_another_paint_as_it_stands_there()
    {
        var parts = BikeModel.Build(new SceneObject("bike").Transform, Bikes.All[0].Skins[0].Look);
        var painted = parts.Surface.Body[0];
        var (mesh, livery) = (painted.Mesh, painted.Material);

        // Renderers stay and only what they wear changes, so the part fetched before shows the new
        // mesh and material.
        parts.Surface.Wear(Bikes.All[0].Skins[1].Look);

        Assert.NotSame(mesh, painted.Mesh);
        Assert.NotSame(livery, painted.Material);
        Assert.Same(BikeMaterials.Of(Bikes.All[0].Skins[1].Look).Livery, painted.Material);
    }

    [Fact]
    public void Knobs_of_a_fast_wheel_blur_and_come_back_when_it_slows_down()
    {
        var wheel = BikeModel.Build(new SceneObject("bike").Transform, new BikeLook()).FrontWheel;
        var blur = wheel.GetComponent<WheelBlur>()!;

        Roll(degreesPerFrame: 60, frames: 5);
        Assert.Same(blur.Blurred, blur.Tread.Mesh);
        // Slow turning needs time to bring the sharp tread back, so it gets 50 frames where the
        // blur had 5.
        Roll(degreesPerFrame: 1, frames: 50);
        Assert.Same(blur.Sharp, blur.Tread.Mesh);
        Assert.False(blur.Haze!.Enabled);

        void Roll(float degreesPerFrame, int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                // The wheel turns before the frame, so that the frame sees the new angle.
                wheel.Rotate(new Vector3(degreesPerFrame, 0, 0));
                _host.RunFrame();
            }
        }
    }
}
