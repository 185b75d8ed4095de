namespace Brackenride.Engine;

/// <summary>Places for modelled parts, as matrices.</summary>
public static class Poses
{
    /// <summary>Turned by Euler angles in degrees, then moved.</summary>
    public static Matrix4x4 At(Vector3 position, Vector3 eulerAngles = default)
    {
        var pose = Matrix4x4.CreateFromQuaternion(Rotations.Euler(eulerAngles));
        pose.Translation = position;
        return pose;
    }

    /// <summary>Local y runs along a direction, local x as near to the hint as it can.</summary>
    public static Matrix4x4 Along(Vector3 position, Vector3 up, Vector3 right)
    {
        var y = Vector3.Normalize(up);
        var x = right - y * Vector3.Dot(right, y);
        x = Vector3.Normalize(x.LengthSquared() > 1e-8f ? x : Vector3.Cross(y, MathF.Abs(y.Y) < 0.9f ? Vector3.UnitY : Vector3.UnitZ));
        return FromAxes(position, x, y, Vector3.Cross(x, y));
    }

    public static Matrix4x4 FromAxes(Vector3 position, Vector3 x, Vector3 y, Vector3 z) => new(
        x.X, x.Y, x.Z, 0,
        y.X, y.Y, y.Z, 0,
        z.X, z.Y, z.Z, 0,
        position.X, position.Y, position.Z, 1);
}
