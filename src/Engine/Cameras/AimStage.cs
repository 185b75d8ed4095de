namespace Brackenride.Engine;

/// <summary>Turns a virtual camera towards a point at an offset from what it looks at.</summary>
public sealed class AimStage
{
    /// <summary>In the frame of the object that is looked at.</summary>
    public Vector3 TrackedObjectOffset { get; set; }

    /// <summary>Seconds that the camera needs to turn.</summary>
    public float HorizontalDamping { get; set; }

    public float VerticalDamping { get; set; }

    internal Quaternion Aim(Vector3 camera, Quaternion rotation, Transform target, Vector3 up, float seconds)
    {
        var point = target.Position + Vector3.Transform(TrackedObjectOffset, target.Rotation);
        var wanted = Rotations.Look(point - camera, up);
        if (HorizontalDamping < 1e-4f && VerticalDamping < 1e-4f) return wanted;

        // What is upright for the camera may lean in the world: it turns as if it weren't so, and leans along.
        var lean = Rotations.FromTo(Vector3.UnitY, up);
        var upright = Quaternion.Inverse(lean);
        var from = Rotations.ToEuler(upright * rotation);
        var to = Rotations.ToEuler(upright * wanted);
        var pitch = from.X + FollowStage.Damp(ShortWay(to.X - from.X), VerticalDamping, seconds);
        var yaw = from.Y + FollowStage.Damp(ShortWay(to.Y - from.Y), HorizontalDamping, seconds);
        return lean * Rotations.Euler(pitch, yaw, 0);

        static float ShortWay(float degrees) => degrees - 360 * MathF.Round(degrees / 360);
    }
}
