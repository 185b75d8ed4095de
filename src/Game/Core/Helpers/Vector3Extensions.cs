namespace Brackenride;

/// <summary>Small steps with places and directions, as builders of track and ground take them all the time.</summary>
public static class Vector3Extensions
{
    /// <summary>A copy in which the given parts are replaced.</summary>
    public static Vector3 With(this Vector3 vector, float? x = null, float? y = null, float? z = null) =>
        new(x ?? vector.X, y ?? vector.Y, z ?? vector.Z);

    /// <summary>The same place at height 0.</summary>
    public static Vector3 Flat(this Vector3 vector) => vector with { Y = 0 };

    /// <summary>Degrees about the vertical, -180 to 180: 0 is forward, +90 to the right. 0 when there is no horizontal direction.</summary>
    public static float SignedYaw(this Vector3 direction) => Vectors.SignedAngle(Vector3.UnitZ, direction.Flat(), Vector3.UnitY);

    /// <summary>Turned by degrees about an axis: about the right one, up turns forward; about the upright one, forward turns right.</summary>
    public static Vector3 Turned(this Vector3 vector, float degrees, Vector3 axis) => Vector3.Transform(vector, Rotations.AngleAxis(degrees, axis));
}
