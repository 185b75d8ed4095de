namespace Brackenride;

/// <summary>Banks of mist that lie over the track: one sees the next ramp when one is almost there.</summary>
public static class Mists
{
    const float Height = 60, Seconds = 1.6f;

    /// <summary>Metres from the camera to where it begins. The rider is nearer in most views, and keeps his colours.</summary>
    const float Clear = 14;

    /// <param name="sight">Metres at which the last of the country disappears.</param>
    public static Course Mist(this Course course, float length, float sight = 45)
    {
        var (from, to) = (course.Here.Z, course.Here.Z + length);
        return course.Put("Mist", course.Here + new Vector3(0, 0, length / 2), bank =>
        {
            // It has one air for all its length, also where the track turns in it.
            var map = course.Route.BoundsOf(from, to);
            bank.Transform.SetPose(map.Center with { Y = bank.Transform.Position.Y }, Quaternion.Identity);
            bank.AddTrigger(new Vector3(map.Size.X + 8, Height, map.Size.Z + 8), 0);
            var air = Countries.Round(bank).Air;
            bank.AddComponent<FogChanger>(f => (f.fogColor, f.startDistance, f.endDistance, f.transitionTimeInSeconds) = (air.FogColor, Clear, sight, Seconds));
            AddWisps(bank, map.Size, air.FogColor);
        });
    }

    /// <summary>They drift over the ground and show from afar where the mist lies.</summary>
    static void AddWisps(SceneObject bank, Vector3 size, Vector3 color)
    {
        var wisps = Smoke.Add(bank, Vector3.Zero, isBurst: false);
        wisps.Transform.LocalRotation = Rotations.Euler(0, 90, 0);
        (wisps.Shape, wisps.ShapeSize, wisps.Spread) = (ParticleShape.Box, new Vector3(size.Z, 2.5f, size.X + 14), 20);
        (wisps.EmissionRate, wisps.MaxParticles, wisps.Lifetime) = ((size.X + size.Z) * 0.09f, 70, (6, 11));
        (wisps.StartSize, wisps.EndSize, wisps.StartSpeed, wisps.Gravity, wisps.Spin, wisps.FadeIn) = ((3, 6), 1.6f, (0.2f, 0.7f), 0, (-5, 5), 0.35f);
        wisps.StartColor = (new Vector4(color, 0.16f), new Vector4(color, 0.3f));
        wisps.Drag = 0;
    }
}
