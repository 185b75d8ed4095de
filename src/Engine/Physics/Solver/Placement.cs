namespace Brackenride.Engine;

/// <summary>How a collider's object lies in the space of what carries it: the world, or a body about its centre of mass.</summary>
readonly record struct Placement(Vector3 Position, Quaternion Rotation, Vector3 Scale)
{
    public static Placement InWorld(Transform transform) => new(transform.Position, transform.Rotation, ScaleOf(transform));

    /// <summary>Built from local values alone, so that it stays the same to the last bit however the body moves.</summary>
    public static Placement On(Rigidbody body, Transform transform)
    {
        var position = Vector3.Zero;
        var rotation = Quaternion.Identity;
        for (var at = transform; at != body.Transform && at is not null; at = at.Parent)
        {
            position = at.LocalPosition + Vector3.Transform(position * at.LocalScale, at.LocalRotation);
            rotation = at.LocalRotation * rotation;
        }
        return new Placement(position * ScaleOf(body.Transform) - body.ScaledCenterOfMass, rotation, ScaleOf(transform));
    }

    public Vector3 ToOuter(Vector3 point) => Position + Vector3.Transform(point * Scale, Rotation);

    public bool HasScaleOf(in Placement other) => Scale.IsNearly(other.Scale, 1e-4f * Scale.Length());

    public static Vector3 ScaleOf(Transform transform)
    {
        for (var at = transform; at is not null; at = at.Parent)
            if (at.LocalScale != Vector3.One) return transform.LossyScale;
        return Vector3.One;
    }
}
