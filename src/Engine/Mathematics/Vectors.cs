namespace Brackenride.Engine;

/// <summary>What System.Numerics lacks for vectors, with the limits at which tiny vectors count as none.</summary>
public static class Vectors
{
    public const float DegreesPerRadian = 57.29578f;

    /// <summary>Zero for a vector that is too short to have a direction.</summary>
    public static Vector3 Normalised(this Vector3 v)
    {
        var length = v.Length();
        return length > 1e-5f ? v / length : Vector3.Zero;
    }

    /// <summary>Degrees between two directions, 0 to 180; 0 when either is degenerate.</summary>
    public static float Angle(Vector3 a, Vector3 b)
    {
        var lengths = MathF.Sqrt(a.LengthSquared() * b.LengthSquared());
        return lengths < 1e-15f ? 0 : MathF.Acos(Math.Clamp(Vector3.Dot(a, b) / lengths, -1, 1)) * DegreesPerRadian;
    }

    /// <summary>Degrees from one direction to another, positive when the turn is a positive one about the axis.</summary>
    public static float SignedAngle(Vector3 from, Vector3 to, Vector3 axis)
    {
        var angle = Angle(from, to);
        return Vector3.Dot(axis, Vector3.Cross(from, to)) < 0 ? -angle : angle;
    }

    public static Vector3 Project(Vector3 v, Vector3 onto)
    {
        var square = onto.LengthSquared();
        return square < 1.17549435e-38f ? Vector3.Zero : onto * (Vector3.Dot(v, onto) / square);
    }

    public static Vector3 ProjectOnPlane(Vector3 v, Vector3 normal) => v - Project(v, normal);

    public static Vector3 MoveTowards(Vector3 from, Vector3 to, float by)
    {
        var way = to - from;
        var length = way.Length();
        return length <= by || length == 0 ? to : from + way / length * by;
    }

    /// <summary>Follows a goal like something heavy on a damped spring: it speeds up and slows down, and never swings past.</summary>
    /// <param name="time">About how many seconds it lags behind.</param>
    public static Vector2 SmoothDamp(Vector2 from, Vector2 to, ref Vector2 velocity, float time, float seconds)
    {
        var pull = 2 / MathF.Max(time, 1e-4f);
        var left = MathF.Exp(-pull * seconds);
        var way = from - to;
        var push = (velocity + way * pull) * seconds;
        velocity = (velocity - push * pull) * left;
        return to + (way + push) * left;
    }

    public static bool IsNearly(this Vector3 a, Vector3 b, float within = 1e-5f) => Vector3.DistanceSquared(a, b) < within * within;
}
