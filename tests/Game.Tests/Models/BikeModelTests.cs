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
        var lowest = body.SceneObject.GetComponentsInChildren<MeshRenderer>().Min(r => r.Mesh!.Vertices.Min(v => r.Transform.TransformPoint(v).Y));
        Assert.InRange(lowest, -0.01f, 0.01f);
    }

    [Fact]
    public void Bikes_of_the_same_look_share_their_meshes()
    {
        Mesh MeshOf(string name, BikeLook look) => BikeModel.Build(new SceneObject(name).Transform, look).Body.GetComponentInChildren<MeshRenderer>()!.Mesh!;

        var first = MeshOf("first", new BikeLook());

        Assert.Same(first, MeshOf("second", new BikeLook()));
        Assert.NotSame(first, MeshOf("third", new BikeLook { Main = 0xD8432F }));
    }

    [Fact]
    public void A_light_bike_with_its_rider_takes_at_most_20000_triangles()
    {
        var body = new SceneObject("bike");
        BikeModel.Build(body.Transform, new BikeLook(), quality: ModelQuality.Light);
        RiderModel.Build(new SceneObject("rider", body.Transform), new RiderLook(), ModelQuality.Light);

        Assert.InRange(body.GetComponentsInChildren<MeshRenderer>().Where(r => r.Enabled).Sum(r => r.Mesh!.Triangles.Length / 3), 5_000, 20_000);
    }

    [Fact]
    public void Knobs_of_a_fast_wheel_blur_and_come_back_when_it_slows_down()
    {
        var wheel = BikeModel.Build(new SceneObject("bike").Transform, new BikeLook()).FrontWheel;
        var blur = wheel.GetComponent<WheelBlur>()!;

        Roll(degreesPerFrame: 60, frames: 5);
        Assert.Same(blur.Blurred, blur.Tread.Mesh);
        Roll(degreesPerFrame: 1, frames: 50);
        Assert.Same(blur.Sharp, blur.Tread.Mesh);
        Assert.False(blur.Haze!.Enabled);

        void Roll(float degreesPerFrame, int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                wheel.Rotate(new Vector3(degreesPerFrame, 0, 0));
                _host.RunFrame();
            }
        }
    }
}
