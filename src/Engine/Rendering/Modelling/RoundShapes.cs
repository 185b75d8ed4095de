namespace Brackenride.Engine;

/// <summary>Lofts, tubes and turned shapes. All are closed, face outwards and come smoothed.</summary>
public static class RoundShapes
{
    /// <summary>
    /// A skin over rings of equal point count. The texture's u runs round the rings,
    /// its v along them, inside the given part of the texture (x, y, width, height).
    /// </summary>
    public static void Loft(this MeshBuilder mesh, ReadOnlySpan<Vector3[]> rings, float smoothing = 40, bool caps = true, Vector4? uvArea = null)
    {
        var mark = mesh.Count;
        var area = uvArea ?? new Vector4(0, 0, 1, 1);
        int last = rings.Length - 1, points = rings[0].Length;
        for (var j = 0; j < last; j++)
            for (var i = 0; i < points; i++)
            {
                var k = (i + 1) % points;
                mesh.Quad(rings[j][i], rings[j][k], rings[j + 1][k], rings[j + 1][i], Uv(i, j), Uv(i + 1, j), Uv(i + 1, j + 1), Uv(i, j + 1));
            }
        if (caps)
        {
            Cap(rings[0], 0, backwards: true);
            Cap(rings[last], last, backwards: false);
        }
        mesh.FaceOutwards(mark);
        mesh.Smooth(mark, smoothing);

        Vector2 Uv(int i, int j) => new(area.X + area.Z * i / points, area.Y + area.W * j / last);

        void Cap(Vector3[] ring, int j, bool backwards)
        {
            Vector3 center = default;
            foreach (var point in ring) center += point;
            center /= points;
            for (var i = 0; i < points; i++)
            {
                var (a, b) = backwards ? (ring[(i + 1) % points], ring[i]) : (ring[i], ring[(i + 1) % points]);
                mesh.Triangle(center, a, b, Uv(i, j), Uv(i, j), Uv(i, j));
            }
        }
    }

    /// <summary>A tube whose half width and half height follow from the share of the way (0 to 1). Rounded ends bulge a little beyond the path.</summary>
    public static void Tube(this MeshBuilder mesh, ReadOnlySpan<Vector3> path, Func<float, Vector2> radius, int sides = 10, float squareness = 2,
        bool rounded = false, Vector3? up = null, float smoothing = 45, Vector4? uvArea = null)
    {
        sides = mesh.Segments(sides, Math.Min(sides, 4));
        var frames = Paths.Frames(path, up ?? Vector3.UnitY);
        var rings = new List<Vector3[]>(path.Length + 4);
        var last = path.Length - 1;
        rounded &= mesh.Detail > 0.5f;

        if (rounded) { End(path[0], 0, 0, -1, 0.35f); End(path[0], 0, 0, -0.7f, 0.75f); }
        for (var i = 0; i <= last; i++) End(path[i], i, i / (float)last, 0, 1);
        if (rounded) { End(path[last], last, 1, 0.7f, 0.75f); End(path[last], last, 1, 1, 0.35f); }
        mesh.Loft(rings.ToArray(), smoothing, true, uvArea);

        void End(Vector3 at, int frame, float share, float beyond, float size)
        {
            var (forward, right, above) = frames[frame];
            var r = radius(share);
            rings.Add(Outlines.Ring(at + forward * (beyond * 0.45f * r.Y), right, above, r.X * size, r.Y * size, sides, squareness));
        }
    }

    public static void Tube(this MeshBuilder mesh, ReadOnlySpan<Vector3> path, float radius, int sides = 8, bool rounded = false) =>
        mesh.Tube(path, _ => new Vector2(radius), sides, rounded: rounded);

    /// <summary>A straight rod, tapering when a second radius is given.</summary>
    public static void Rod(this MeshBuilder mesh, Vector3 from, Vector3 to, float radius, int sides = 8, float? endRadius = null) =>
        mesh.Tube([from, to], t => new Vector2(radius + ((endRadius ?? radius) - radius) * t), sides);

    /// <summary>
    /// Turns a profile (distance from the axis, height) about local y. It is closed when the profile starts and ends on the axis, or where it began.
    /// </summary>
    public static void Lathe(this MeshBuilder mesh, ReadOnlySpan<Vector2> profile,
        Matrix4x4 pose, int segments = 24, float smoothing = 35, Vector4? uvArea = null)
    {
        segments = mesh.Segments(segments, Math.Min(segments, 6));
        var mark = mesh.Count;
        var area = uvArea ?? new Vector4(0, 0, 1, 1);
        var last = profile.Length - 1;
        for (var j = 0; j < last; j++)
            for (var i = 0; i < segments; i++)
            {
                Vector3 a = Point(profile[j], i), b = Point(profile[j], i + 1), c = Point(profile[j + 1], i + 1), d = Point(profile[j + 1], i);
                if (profile[j].X > 1e-5f) mesh.Triangle(a, b, c, Uv(i, j), Uv(i + 1, j), Uv(i + 1, j + 1));
                if (profile[j + 1].X > 1e-5f) mesh.Triangle(a, c, d, Uv(i, j), Uv(i + 1, j + 1), Uv(i, j + 1));
            }
        mesh.FaceOutwards(mark);
        mesh.Smooth(mark, smoothing);
        mesh.Move(mark, pose);

        Vector3 Point(Vector2 at, int i)
        {
            var (sin, cos) = MathF.SinCos(i % segments * MathF.Tau / segments);
            return new Vector3(at.X * cos, at.Y, at.X * sin);
        }

        Vector2 Uv(int i, int j) => new(area.X + area.Z * i / segments, area.Y + area.W * j / last);
    }

    public static void Sphere(this MeshBuilder mesh, Vector3 center, Vector3 radii, int segments = 16, int rings = 10, float smoothing = 80)
    {
        rings = mesh.Segments(rings, Math.Min(rings, 4));
        var profile = new Vector2[rings + 1];
        for (var i = 0; i <= rings; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * i / rings - MathF.PI / 2);
            profile[i] = new Vector2(i == 0 || i == rings ? 0 : cos, sin);
        }
        var pose = Matrix4x4.CreateScale(radii);
        pose.Translation = center;
        mesh.Lathe(profile, pose, segments, smoothing);
    }
}
