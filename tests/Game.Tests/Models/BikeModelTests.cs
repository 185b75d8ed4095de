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
}
