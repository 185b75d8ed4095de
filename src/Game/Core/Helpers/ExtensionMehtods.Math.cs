namespace Brackenride;

/// <summary>Short forms for what the game does all the time with numbers, places, lists and times.</summary>
public static partial class ExtensionMehtods
{
    /// <summary>Places that are nearer to each other than this count as one.</summary>
    const float SamePlaceSquared = 9.9999994e-11f;

    public static float Distance(this Vector3 v, Vector3 other) => Vector3.Distance(v, other);

    public static float DistanceIgnoreY(this Vector3 v, Vector3 other)
    {
        var x = v.X - other.X;
        var z = v.Z - other.Z;
        return MathF.Sqrt(x * x + z * z);
    }

    /// <summary>Degrees between two directions, 0 to 180.</summary>
    public static float Angle(this Vector3 v, Vector3 other) => Vectors.Angle(v, other);

    public static Vector3 Lerp(this Vector3 v, Vector3 target, float t) => v + (target - v) * t.Clamp01();

    public static Quaternion Lerp(this Quaternion q, Quaternion target, float t) => Quaternion.Lerp(q, target, t.Clamp01());

    /// <summary>A negative step leads away from the target.</summary>
    public static Vector3 MoveTowards(this Vector3 v, Vector3 target, float maxDelta) => Vectors.MoveTowards(v, target, maxDelta);

    public static Quaternion MoveTowards(this Quaternion q, Quaternion target, float maxDelta) => Rotations.RotateTowards(q, target, maxDelta);

    public static float MoveTowards(this float f, float target, float maxDelta)
    {
        var way = target - f;
        if (Math.Abs(way) <= maxDelta) return target;
        return way >= 0 ? f + maxDelta : f - maxDelta;
    }

    public static Vector3 SetX(this Vector3 v, float x) => v with { X = x };

    public static Vector3 SetY(this Vector3 v, float y) => v with { Y = y };

    public static Vector3 SetZ(this Vector3 v, float z) => v with { Z = z };

    public static float Clamp01(this float f) => f.Clamp(0, 1);

    /// <summary>Unlike the platform's, it never fails: bounds in the wrong order answer one of the two.</summary>
    public static float Clamp(this float f, float min, float max) => f < min ? min : f > max ? max : f;

    public static int Clamp(this int i, int min, int max) => i < min ? min : i > max ? max : i;

    public static float Abs(this float f) => Math.Abs(f);

    /// <summary>1 or -1; 0 counts as positive.</summary>
    public static float Sign(this float f) => f >= 0 ? 1 : -1;

    public static int IntSign(this float f) => f >= 0 ? 1 : -1;

    public static bool ApproximatelyEquals(this float f, float another, float epsilon = 0.001f) => Math.Abs(f - another) < epsilon;

    public static bool ApproximatelyEquals(this Vector3 v, Vector3 another, float epsilon = 0.1f) =>
        v.X.ApproximatelyEquals(another.X, epsilon) && v.Y.ApproximatelyEquals(another.Y, epsilon) && v.Z.ApproximatelyEquals(another.Z, epsilon);

    public static bool ApproximatelyEquals(this Quaternion q, Quaternion another) => Rotations.Angle(q, another) < 0.001f;

    public static float Distance(this float f, float other) => Math.Abs(f - other);

    public static float Square(this float f) => f * f;

    /// <summary>Draws between the two numbers of a range.</summary>
    public static float GetNextRandom(this Vector2 range) => Chance.Range(range.X, range.Y);

    public static float GetAverage(this Vector2 range) => (range.X + range.Y) * 0.5f;

    public static Vector3 Average(this IEnumerable<Vector3>? vectors)
    {
        if (vectors is null)
        {
            Log.Error("Trying to calculate the average of null vector collection!!");
            return Vector3.Zero;
        }

        var sum = Vector3.Zero;
        var count = 0;
        foreach (var vector in vectors)
        {
            sum += vector;
            count++;
        }
        return count == 0 ? sum : sum / count;
    }

    /// <summary>Whether a place lies inside a collider or on its surface.</summary>
    public static bool IsPointInside(this Collider? collider, Vector3 point) =>
        collider.Exists() && Vector3.DistanceSquared(collider.ClosestPoint(point), point) < SamePlaceSquared;
}
