namespace Brackenride.Engine;

/// <summary>Closed lines that shapes are lofted through or cut from.</summary>
public static class Outlines
{
    /// <summary>An ellipse at 2, a rounded box above: each point is |x|^e + |y|^e = 1.</summary>
    public static Vector3[] Ring(Vector3 center, Vector3 right, Vector3 up, float halfWidth, float halfHeight, int points, float squareness = 2)
    {
        var ring = new Vector3[points];
        for (var i = 0; i < points; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / points);
            ring[i] = center + right * (Squared(cos, squareness) * halfWidth) + up * (Squared(sin, squareness) * halfHeight);
        }
        return ring;
    }

    /// <summary>A sine or cosine, pushed out towards the corners of its box.</summary>
    public static float Squared(float wave, float squareness) =>
        squareness == 2 ? wave : MathF.CopySign(MathF.Pow(MathF.Abs(wave), 2 / squareness), wave);

    /// <summary>The same polygon with its corners cut round, as far as its sides allow.</summary>
    public static Vector2[] Rounded(ReadOnlySpan<Vector2> polygon, float radius, int steps = 4)
    {
        var rounded = new Vector2[polygon.Length * (steps + 1)];
        for (var i = 0; i < polygon.Length; i++)
        {
            var before = polygon[(i + polygon.Length - 1) % polygon.Length];
            var corner = polygon[i];
            var after = polygon[(i + 1) % polygon.Length];
            var reach = MathF.Min(radius, MathF.Min(Vector2.Distance(before, corner), Vector2.Distance(corner, after)) * 0.45f);
            var start = corner + Vector2.Normalize(before - corner) * reach;
            var end = corner + Vector2.Normalize(after - corner) * reach;
            for (var k = 0; k <= steps; k++)
            {
                var t = k / (float)steps;
                rounded[i * (steps + 1) + k] = Vector2.Lerp(Vector2.Lerp(start, corner, t), Vector2.Lerp(corner, end, t), t);
            }
        }
        return rounded;
    }

    /// <summary>Twice the area, positive when the points run anticlockwise.</summary>
    public static float SignedArea(ReadOnlySpan<Vector2> polygon)
    {
        float area = 0;
        for (var i = 0; i < polygon.Length; i++) area += Cross(polygon[i], polygon[(i + 1) % polygon.Length]);
        return area;
    }

    /// <summary>Cuts an anticlockwise polygon into triangles of point numbers, ear by ear.</summary>
    public static List<(int A, int B, int C)> Triangulate(ReadOnlySpan<Vector2> polygon)
    {
        var left = new List<int>(polygon.Length);
        for (var i = 0; i < polygon.Length; i++) left.Add(i);
        var triangles = new List<(int, int, int)>(polygon.Length);
        while (left.Count > 3)
        {
            var ear = 0;
            while (ear < left.Count && !IsEar(polygon, left, ear)) ear++;
            // A polygon that touches itself may have no proper ear left: cut anywhere rather than never end.
            if (ear == left.Count) ear = 1;
            triangles.Add(Corner(left, ear));
            left.RemoveAt(ear);
        }
        if (left.Count == 3) triangles.Add((left[0], left[1], left[2]));
        return triangles;
    }

    static (int A, int B, int C) Corner(List<int> left, int at) => (left[(at + left.Count - 1) % left.Count], left[at], left[(at + 1) % left.Count]);

    static bool IsEar(ReadOnlySpan<Vector2> polygon, List<int> left, int at)
    {
        var (a, b, c) = Corner(left, at);
        if (Turn(polygon[a], polygon[b], polygon[c]) <= 1e-12f) return false;
        foreach (var other in left)
        {
            if (other == a || other == b || other == c) continue;
            var p = polygon[other];
            if (Turn(polygon[a], polygon[b], p) >= 0 && Turn(polygon[b], polygon[c], p) >= 0 && Turn(polygon[c], polygon[a], p) >= 0) return false;
        }
        return true;
    }

    static float Turn(Vector2 a, Vector2 b, Vector2 c) => Cross(b - a, c - a);

    static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}
