namespace Brackenride;

/// <summary>Beams, legs, braces and strips of the track's structures: boxes stretched between two points, woven into one mesh.</summary>
public static class Boxes
{
    /// <summary>A beam of a ramp. Each side takes a quarter of the texture's width, which repeats along the beam every <paramref name="uvScale"/>.</summary>
    /// <param name="across">Size along the box's right axis.</param>
    /// <param name="high">Size along its up axis.</param>
    /// <param name="flipUv">Turns the texture by a quarter; the ends stay.</param>
    public static void AddRampBox(this Polyloom into, Vector3 start, Vector3 end, Vector3 up,
        float across, float high, bool drawEnds, float uvScale, bool flipUv = false)
    {
        var (x, y, f) = Axes(start, end, up, across, high);
        var first = into.Vertices.Count;
        var length = (end - start).Length() / uvScale;
        // The first corner comes twice in each ring: there the texture's two edges meet.
        ReadOnlySpan<Vector3> ring = [x + y, x - y, -x - y, -x + y, x + y];
        for (var at = 0; at < 2; at++)
            for (var i = 0; i < 5; i++)
            {
                var (u, v) = (i * 0.25f, at * length);
                into.AddVertex(start + ring[i] + f * at, flipUv ? new Vector2(v, u) : new Vector2(u, v));
            }
        AddTriangles(into, first, [4, 3, 9, 3, 8, 9, 3, 2, 8, 2, 7, 8, 0, 5, 1, 1, 5, 6, 1, 7, 2, 1, 6, 7]);
        if (!drawEnds) return;

        ReadOnlySpan<Vector2> corners = [new(0, 0), new(0.25f, 0), new(0.25f, 0.25f), new(0, 0.25f)];
        for (var i = 0; i < 4; i++) into.AddVertex(start + ring[i], corners[i]);
        for (var i = 0; i < 4; i++) into.AddVertex(start + ring[i] + f, corners[i]);
        AddTriangles(into, first, [10, 11, 13, 11, 12, 13, 17, 15, 14, 17, 16, 15]);
    }

    /// <summary>A beam of a support stand or a train's track: the texture keeps its scale on all sides, which share their corners.</summary>
    public static void AddStandBox(this Polyloom into, Vector3 start, Vector3 end, Vector3 up, float across, float high, bool drawEnds, float uvScale)
    {
        var (x, y, f) = Axes(start, end, up, across, high);
        var first = into.Vertices.Count;
        var (u, v, length) = (across / uvScale, high / uvScale, (end - start).Length() / uvScale);
        ReadOnlySpan<Vector3> ring = [x + y, x - y, -x - y, -x + y];
        ReadOnlySpan<float> around = [0, u, u + v, 2 * u + v];
        for (var at = 0; at < 2; at++)
            for (var i = 0; i < 4; i++) into.AddVertex(start + ring[i] + f * at, new Vector2(around[i], length * at));
        AddTriangles(into, first, [0, 3, 4, 3, 7, 4, 3, 2, 7, 2, 6, 7, 0, 4, 1, 1, 4, 5, 1, 6, 2, 1, 5, 6]);
        if (!drawEnds) return;

        ReadOnlySpan<Vector2> corners = [new(0, 0), new(u, 0), new(u, v), new(0, v)];
        for (var at = 0; at < 2; at++)
            for (var i = 0; i < 4; i++) into.AddVertex(start + ring[i] + f * at, corners[i]);
        AddTriangles(into, first, [8, 9, 11, 9, 10, 11, 15, 13, 12, 15, 14, 13]);
    }

    static (Vector3 X, Vector3 Y, Vector3 Forward) Axes(Vector3 start, Vector3 end, Vector3 up, float across, float high)
    {
        var rotation = Rotations.Look(end - start, up);
        return (Vector3.Transform(Vector3.UnitX * (across / 2), rotation), Vector3.Transform(Vector3.UnitY * (high / 2), rotation), end - start);
    }

    static void AddTriangles(Polyloom into, int first, ReadOnlySpan<int> indices)
    {
        foreach (var index in indices) into.Tris.Add(first + index);
    }
}
