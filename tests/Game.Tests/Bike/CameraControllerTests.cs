namespace Brackenride.Tests;

/// <summary>
/// Checks how the director chooses, aims and moves cameras. The constructor creates a
/// `LevelController`, then builds the rig and runs ten frames so that it comes to rest. Tests ask
/// `_director` for a camera or a target, run frames and read either `Live`, the camera the brain
/// has chosen, or the positions that result. Nothing is decided at the moment of the request, so a
/// frame must pass before `Live` is read.
/// </summary>
public sealed class CameraControllerTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly CameraController _director;

    public CameraControllerTests()
    {
        new SceneObject("run").AddComponent<LevelController>(c => c.DEBUG_TESTAUSTILA = true);
        _director = CameraRig.Build();
        _host.RunFrames(10);
    }

    public void Dispose() => _host.Dispose();

    VirtualCamera? Live => _director.GetComponent<CameraBrain>()!.ActiveVirtualCamera;

    /// <summary>
    /// Created inactive, so that it cannot compete for the picture until the director switches it
    /// on.
    /// </summary>
    static VirtualCamera NewCamera(string name) => new SceneObject(name, active: false).AddComponent<VirtualCamera>();

    [Fact]
    public void The_camera_of_a_zone_takes_over_and_gives_the_picture_back_only_when_it_has_left_it()
    {
        var zone = NewCamera("zone");

        _director.SetVirtualCamera(zone, VirtualCameraType.CameraZone);
        _host.RunFrame();
        Assert.Same(zone, Live);

        _director.DisableVirtualCamera(zone, customExitTime: 0.2f);
        _host.RunFrames(5);
        Assert.Same(_director.BikeCam, Live);
        // The bike camera is live again, yet the zone's must stay active while the picture still
        // blends away from it. The exit time of 0.2 seconds ends between the 5th and the 13th
        // frame.
        Assert.True(zone.SceneObject.IsActive);

        _host.RunFrames(8);
        Assert.False(zone.SceneObject.IsActive);
    }

    [Fact]
    public void The_goal_outranks_a_zone_but_not_a_zone_with_a_higher_priority_of_its_own()
    {
        var goal = NewCamera("goal");
        var zone = NewCamera("zone");
        var urgent = NewCamera("urgent");

        _director.SetVirtualCamera(goal, VirtualCameraType.Goal);
        // Requested after the goal and still not live, so rank counts and not the order of
        // requests.
        _director.SetVirtualCamera(zone, VirtualCameraType.CameraZone);
        _host.RunFrame();
        Assert.Same(goal, Live);

        _director.SetVirtualCamera(urgent, VirtualCameraType.CameraZone, customPriority: 50);
        _host.RunFrame();
        Assert.Same(urgent, Live);
    }

    [Fact]
    public void A_crash_is_watched_only_as_far_round_as_the_camera_is_ready_to_turn()
    {
        var ragdoll = new SceneObject("ragdoll").Transform;
        ragdoll.Position = _director.BikeCam.Transform.Position + _director.BikeCam.Transform.Forward * 5;
        Transform? watched = null;
        // Subscribed before `SetNewTarget`, which announces the transform that is really watched;
        // that one can lag behind the ragdoll.
        _director.OnNewTargetSet += target => watched = target;
        _director.SetNewTarget(ragdoll);

        var eye = _director.BikeCam.Transform;
        // Straight to the right is a turn of 90 degrees, more than the camera may make.
        ragdoll.Position = eye.Position + eye.Right * 7;
        // Kept from before the frame, as the allowed angle counts from where the camera was
        // looking.
        var before = eye.Forward;
        _host.RunFrame();

        var way = watched!.Position - eye.Position;
        Assert.Equal(_director.MaxDeadAngle, Vectors.Angle(before, way), 0.5);
        // Just the direction is limited; the distance remains that of the ragdoll.
        Assert.Equal(7, way.Length(), 0.1);
    }

    [Fact]
    public void The_camera_comes_to_rest_softly_when_it_has_nothing_to_follow_any_more()
    {
        var bike = new SceneObject("bike").Transform;
        _director.SetTarget(bike);
        for (var i = 0; i < 100; i++)
        {
            bike.Position += Vector3.UnitZ * 0.4f;
            _host.RunFrame();
        }
        _director.BikeCam.Follow = null;

        // After 100 frames the camera keeps pace with the bike, so its last step was 0.4 as well.
        var before = 0.4f;
        for (var i = 0; i < 100; i++)
        {
            var from = _director.BikeCam.Transform.Position;
            _host.RunFrame();
            var step = Vector3.Distance(from, _director.BikeCam.Transform.Position);
            // Each step may shrink by at most 15 percent and must not grow: from 0.4 the next lies
            // between 0.34 and 0.4, give or take 0.001. A sudden stop would fail here.
            Assert.InRange(step, before * 0.85f - 1e-3f, before + 1e-3f);
            before = step;
        }
        Assert.Equal(0, before, 0.001f);
    }

    [Fact]
    public void Close_above_the_ground_the_camera_follows_more_stiffly()
    {
        // A level asks from its first frame on, when there is no bike yet.
        var built = _director.BikeCam.FollowStage!.Damping.Y;
        var ground = Ground(0);
        Assert.Equal(0, Damping(), 0.01f);
        // Removed at once, so that the next ray cannot still hit it.
        ground.DestroyNow();
        _director.SetReplayBike(new SceneObject("bike").Transform);
        _host.RunFrames(50);
        Assert.Equal(built, Damping());

        ground = Ground(0.25f);
        // A quarter of a metre of room leaves a quarter of the damping; with no ground below, the
        // full value returns.
        Assert.Equal(built / 4, Damping(), 0.01f);
        ground.DestroyNow();
        Assert.Equal(built, Damping());

        // The box is 1 high, so its top lies 0.5 above its centre and thus `below` plus 0.005
        // under the camera. The position is read at the call, so the camera must have arrived by
        // then.
        SceneObject Ground(float below) =>
            new SceneObject("ground") { Transform = { Position = _director.BikeCam.Transform.Position - Vector3.UnitY * (below + 0.505f) } }
                .AddComponent<BoxCollider>(static b => b.Size = Vector3.One).SceneObject;

        float Damping()
        {
            _director.RaycastGround();
            return _director.BikeCam.FollowStage!.Damping.Y;
        }
    }

    [Fact]
    public void A_blend_runs_smoothly_from_one_camera_to_the_next()
    {
        var zone = NewCamera("zone");
        zone.Transform.Position = new Vector3(100, 0, 0);
        _director.SetVirtualCamera(zone, VirtualCameraType.CameraZone, customEnterTime: 1);

        var before = _director.Transform.Position.X;
        var largest = 0f;
        for (var i = 0; i < 60; i++)
        {
            _host.RunFrame();
            largest = Math.Max(largest, Math.Abs(_director.Transform.Position.X - before));
            before = _director.Transform.Position.X;
        }

        Assert.Equal(100, _director.Transform.Position.X, 0.01);
        // Covering 100 in 60 frames takes at least one step of 1.67, so the upper bound is the one
        // that matters: a hard cut would be a single step of 100.
        Assert.InRange(largest, 1, 4);
    }
}
