namespace Brackenride.Engine;

/// <summary>Keeps a virtual camera at an offset from what it follows, the more softly the longer the damping.</summary>
public sealed class FollowStage
{
    /// <summary>Seconds in which a camera without a target loses most of its speed.</summary>
    const float RollOutTime = 0.2f;

    Vector3 _velocity;

    /// <summary>In the frame of the followed object.</summary>
    public Vector3 Offset { get; set; }

    /// <summary>Seconds that the camera needs to catch up, for each axis of the followed object; 0 is stiff.</summary>
    public Vector3 Damping { get; set; }

    internal Vector3 Follow(Vector3 camera, Transform target, float seconds)
    {
        var wanted = target.Position + Vector3.Transform(Offset, target.Rotation);
        var gap = Vector3.Transform(wanted - camera, Quaternion.Inverse(target.Rotation));
        var step = Vector3.Transform(Damp(gap, Damping, seconds), target.Rotation);
        if (seconds > 0) _velocity = step / seconds;
        return camera + step;
    }

    /// <summary>Lets a camera that has nothing to follow any more come to rest softly: a picture that stops dead jolts the player.</summary>
    internal Vector3 RollOut(Vector3 camera, float seconds)
    {
        _velocity *= MathF.Exp(-seconds / RollOutTime);
        return camera + _velocity * seconds;
    }

    /// <summary>The part of a gap that is closed in a time: 99 % of it within the damping.</summary>
    internal static Vector3 Damp(Vector3 gap, Vector3 damping, float seconds) =>
        new(Damp(gap.X, damping.X, seconds), Damp(gap.Y, damping.Y, seconds), Damp(gap.Z, damping.Z, seconds));

    internal static float Damp(float gap, float damping, float seconds) =>
        damping < 1e-4f ? gap : gap * (1 - MathF.Exp(-4.6051702f * seconds / damping));
}
