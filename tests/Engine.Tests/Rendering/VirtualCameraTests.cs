/*
 * Checks how a CameraBrain blends between virtual cameras, follows a rail and takes its roll from
 * an up override. Tests set up cameras through NewCamera, run frames on the headless host, then
 * read the brain's own transform. xUnit makes a new instance, and so a new host and brain, for
 * each test.
 */
namespace Brackenride.Engine.Tests;

public sealed class VirtualCameraTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly CameraBrain _brain = new SceneObject("camera").AddComponent<CameraBrain>();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_camera_takes_over_in_its_own_time()
    {
        var far = NewCamera("far", Vector3.Zero);
        _host.RunFrame();
        var near = NewCamera("near", new Vector3(10, 0, 0));
        (near.Priority, near.BlendTime) = (20, 0.2f);
        _host.RunFrames(5);
        Assert.Equal(5, _brain.Transform.Position.X, 1e-3f);

        near.SceneObject.SetActive(false);
        _host.RunFrames(20);

        // Twenty frames would outlast the 0.2 s of "near", so the blend back runs on the time of
        // "far", the camera taking over.
        Assert.Equal(far, _brain.ActiveVirtualCamera);
        Assert.True(_brain.IsBlending);
    }

    [Fact]
    public void A_camera_on_rails_keeps_its_speed_through_all_points()
    {
        var rail = new SceneObject("rail").AddComponent<CameraRail>(r => r.Points = [default, new(0, 0, 1), new(0, 0, 9), new(8, 0, 9)]);
        rail.Transform.Position = new Vector3(0, 5, 0);
        var camera = NewCamera("dolly", Vector3.Zero);
        camera.DollyStage = new DollyStage { Rail = rail };

        Assert.Equal(new Vector3(0, 5, 0), At(0));
        // The segments are 1, 8 and 8 long, so 9/17 of the way is the second corner.
        Assert.True(At(9 / 17f).IsNearly(new Vector3(0, 5, 9), 1e-3f));
        Assert.Equal(new Vector3(8, 5, 9), At(1));
        // A tenth of the way is 1.7 units, about 1.3 straight across the corner. Equal shares per
        // segment would give 0.3 and 2.4.
        for (var way = 0.1f; way <= 1; way += 0.1f) Assert.InRange(Vector3.Distance(At(way - 0.1f), At(way)), 1.2f, 2.1f);

        Vector3 At(float position)
        {
            camera.DollyStage!.PathPosition = position;
            _host.RunFrame();
            return _brain.Transform.Position;
        }
    }

    [Fact]
    public void On_a_tilted_track_cameras_roll_along()
    {
        var track = new SceneObject("track").Transform;
        track.Rotate(new Vector3(0, 0, 30));
        var camera = NewCamera("camera", new Vector3(0, 0, -5));
        (camera.AimStage, camera.LookAt, _brain.WorldUpOverride) = (new AimStage(), track, track);
        _host.RunFrame();

        Assert.True(_brain.Transform.Up.IsNearly(track.Up, 1e-4f));
    }

    static VirtualCamera NewCamera(string name, Vector3 position)
    {
        var camera = new SceneObject(name).AddComponent<VirtualCamera>();
        camera.Transform.Position = position;
        return camera;
    }
}
