namespace Brackenride;

/// <summary>The cameras of a level: the real one with its director, and the virtual one that follows the bike.</summary>
public static class CameraRig
{
    /// <summary>Metres above the bike and ahead of it from which it is seen.</summary>
    const float Height = 1.45f, Ahead = 1.5f;

    /// <summary>Metres above the bike at which the camera looks.</summary>
    const float AimHeight = 0.1f;

    /// <summary>Metres from the wheels' underside to the bike's middle.</summary>
    const float BikeHeight = 0.5f;

    /// <param name="start">Where the bike will appear. Until then the camera shows the empty place as it will show the bike.</param>
    public static CameraController Build(Vector3 start = default)
    {
        var bikeCamera = new SceneObject("BikeCamera", active: false).AddComponent<VirtualCamera>(c =>
        {
            c.FollowStage = new FollowStage { Offset = new Vector3(4.5f, Height, Ahead), Damping = new Vector3(0.6f, 0.35f, 0.15f) };
            // The camera nods slowly, so that the horizon stays where it is while the bike flies.
            c.AimStage = new AimStage { TrackedObjectOffset = new Vector3(0, AimHeight, 1.6f), HorizontalDamping = 0.3f, VerticalDamping = 1.5f };
            c.Noise = new CameraNoise();
            c.FieldOfView = 40;
        });
        var bike = start + Vector3.UnitY * BikeHeight;
        var eye = bike + bikeCamera.FollowStage!.Offset;
        bikeCamera.Transform.SetPose(eye, Rotations.Look(bike + bikeCamera.AimStage!.TrackedObjectOffset - eye));

        var real = new SceneObject("Camera", active: false);
        var camera = real.AddComponent<Camera>();
        real.AddComponent<CameraBrain>();
        var director = real.AddComponent<CameraController>(c => (c.cam, c.BikeCam) = (camera, bikeCamera));
        real.SetActive(true);
        return director;
    }
}
