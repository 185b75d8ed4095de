namespace Brackenride;

/// <summary>A smooth line through the places of objects, which goes through each of them.</summary>
static class CatmullRom
{
    /// <param name="steps">From each point to the next. The last point itself is left out.</param>
    public static Vector3[] Line(Transform points, int steps)
    {
        var line = new Vector3[Math.Max(0, points.ChildCount - 1) * steps];
        for (var i = 0; i < line.Length; i++) line[i] = Through(points, i / steps, (float)(i % steps) / steps);
        return line;
    }

    /// <param name="t">0 at that point, 1 at the next one.</param>
    public static Vector3 Through(Transform points, int point, float t)
    {
        var last = points.ChildCount - 1;
        point = point.Clamp(0, last);
        t = t.Clamp01();
        var (a, b, c, d) = (At(point - 1), At(point), At(point + 1), At(point + 2));
        return 0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * (t * t) + (3 * b - a - 3 * c + d) * (t * t * t));

        Vector3 At(int child) => points.GetChild(child.Clamp(0, last)).Position;
    }
}
