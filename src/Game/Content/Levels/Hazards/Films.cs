namespace Brackenride;

/// <summary>Moments that a camera of their own films, or in which the picture leans.</summary>
public static class Films
{
    const float Height = 60;

    /// <summary>Seconds in which the picture passes to that camera and back.</summary>
    const float HandOver = 0.8f;

    /// <summary>A camera stands beside the next stretch and turns after the rider, as those do who film a race. For flights that need nobody's help.</summary>
    /// <param name="aside">Metres from the track to the camera.</param>
    /// <param name="above">Metres over the track where the stretch begins.</param>
    /// <param name="at">Where it stands along the stretch: 0 at its beginning, 1 at its end.</param>
    public static Course Filmed(this Course course, float length, float aside = 12, float above = 1, float at = 0.6f)
    {
        var from = course.Here;
        return course.Put("Film", from + new Vector3(0, 0, length / 2), zone =>
        {
            var camera = new SceneObject("Film camera", zone.Transform, active: false);
            camera.Transform.LocalPosition = new Vector3(aside, above, (at - 0.5f) * length);
            // It looks at the track until the rider comes, so that the picture passes over smoothly.
            camera.Transform.LocalRotation = Rotations.Look(new Vector3(-1, -0.05f, 0), Vector3.UnitY);
            camera.AddComponent<VirtualCamera>(static c => (c.AimStage, c.FieldOfView) =
                (new AimStage { HorizontalDamping = 0.25f, VerticalDamping = 0.4f }, 40));
            zone.AddComponent<CameraZone>(z =>
            {
                (z.Cam, z.ShouldLookAtPlayer, z.AimOffset) = (camera.GetComponent<VirtualCamera>()!, true, new Vector3(0, 0.4f, 1.5f));
                (z.UseCustomEnterBlendTime, z.CustomEnterTime, z.UseCustomExitBlendTime, z.CustomExitTime) = (true, HandOver, true, HandOver);
            });
            zone.AddTrigger(new Vector3(8, Height, length), 0);
        });
    }

    /// <summary>The picture leans over for a while once the rider has come by: something is not as it should be.</summary>
    /// <param name="angle">Degrees; the ground goes up ahead where it is more than 0.</param>
    public static Course Lean(this Course course, float angle = 6, float seconds = 4) => course.Put("Lean", course.Here, zone =>
    {
        var (upright, level, leant) = (new SceneObject("Upright", zone.Transform), Vector3.Zero, new Vector3(angle, 0, 0));
        upright.AddComponent<OverrideWorldUp>();
        upright.AddComponent<Animator>()
            .AddClips(new AnimationClip("Lean").Turn((0, level), (seconds * 0.25f, leant), (seconds * 0.7f, leant), (seconds, level)));
        zone.AddComponent<ActivateObject>(a => a.activeObject = upright);
        zone.AddTrigger(new Vector3(6, Height, 0.5f), 0);
    });
}
