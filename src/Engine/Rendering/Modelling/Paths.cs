namespace Brackenride.Engine;

/// <summary>Smooth lines in space, along which tubes and lofts are drawn.</summary>
public static class Paths
{
    /// <summary>A curve through all the points, with so many steps between each two.</summary>
    public static Vector3[] Through(ReadOnlySpan<Vector3> points, int steps)
    {
        var curve = new Vector3[(points.Length - 1) * steps + 1];
        for (var i = 0; i < points.Length - 1; i++)
            for (var k = 0; k < steps; k++) curve[i * steps + k] = Between(points, i, k / (float)steps);
        curve[^1] = points[^1];
        return curve;
    }

    /// <summary>A point of that curve between two neighbours. Beyond its ends the line goes on straight.</summary>
    public static Vector3 Between(ReadOnlySpan<Vector3> points, int index, float share)
    {
        var from = points[index];
        var to = points[index + 1];
        var before = index > 0 ? points[index - 1] : from * 2 - to;
        var after = index + 2 < points.Length ? points[index + 2] : to * 2 - from;
        return Between(before, from, to, after, share);
    }

    /// <summary>Centripetal spacing: the curve never loops or swings out where points lie close together.</summary>
    public static Vector3 Between(Vector3 before, Vector3 from, Vector3 to, Vector3 after, float share)
    {
        var t1 = Knot(before, from);
        var t2 = t1 + Knot(from, to);
        var t3 = t2 + Knot(to, after);
        var t = t1 + (t2 - t1) * share;
        var a1 = Vector3.Lerp(before, from, t / t1);
        var a2 = Vector3.Lerp(from, to, (t - t1) / (t2 - t1));
        var a3 = Vector3.Lerp(to, after, (t - t2) / (t3 - t2));
        return Vector3.Lerp(Vector3.Lerp(a1, a2, t / t2), Vector3.Lerp(a2, a3, (t - t1) / (t3 - t1)), (t - t1) / (t2 - t1));

        static float Knot(Vector3 a, Vector3 b) => MathF.Sqrt(Vector3.Distance(a, b) + 1e-6f);
    }

    /// <summary>Directions along a line, carried from point to point without twist.</summary>
    public static (Vector3 Forward, Vector3 Right, Vector3 Up)[] Frames(ReadOnlySpan<Vector3> path, Vector3 up)
    {
        var frames = new (Vector3, Vector3, Vector3)[path.Length];
        for (var i = 0; i < path.Length; i++)
        {
            var forward = Vector3.Normalize(path[Math.Min(i + 1, path.Length - 1)] - path[Math.Max(i - 1, 0)]);
            up -= forward * Vector3.Dot(up, forward);
            if (up.LengthSquared() < 1e-6f) up = Vector3.Cross(forward, Vector3.UnitX) + Vector3.UnitZ * 0.01f;
            up = Vector3.Normalize(up);
            frames[i] = (forward, Vector3.Cross(up, forward), up);
        }
        return frames;
    }
}
