/*
 * Lays a flat sheet at sea level whose grid lines stand close over the level's map and ever wider
 * apart beyond it, so that few vertices reach far out.
 */
namespace Brackenride;

/// <summary>Open water as far as one can see.</summary>
static class SeaSurface
{
    /// <summary>Beyond the level's map, up to where the picture ends. Steps widen towards the horizon.</summary>
    const float Beyond = 950, FirstStep = 30, Widening = 1.35f;

    public static Mesh Build(Landscape land, float openness)
    {
        var map = land.Route.BoundsOf(land.Start, land.End);
        float[] columns = Lines(map.Min.X, map.Max.X), rows = Lines(map.Min.Z, map.Max.Z);
        var (vertices, normals, colors) = (new Vector3[columns.Length * rows.Length],
            new Vector3[columns.Length * rows.Length], new Vector4[columns.Length * rows.Length]);
        for (var i = 0; i < vertices.Length; i++)
        {
            // Columns run fastest, as in the grid given to GridFaces.Of; a land without a sea
            // level throws here.
            vertices[i] = new Vector3(columns[i % columns.Length], land.SeaLevel!.Value, rows[i / columns.Length]);
            (normals[i], colors[i]) = (Vector3.UnitY, new Vector4(1, 1, 1, openness));
        }
        return new Mesh("Sea") { Vertices = vertices, Normals = normals, Colors = colors, Triangles = GridFaces.Of(columns.Length, rows.Length) };
    }

    static float[] Lines(float from, float to)
    {
        var lines = new List<float>();
        // Gaps of 30, 40.5, 54.7 m and so on end about 860 m out, as the next line would pass 950;
        // inserting in front keeps the lines ascending.
        for (var (at, step) = (from - FirstStep, FirstStep); at > from - Beyond; at -= step *= Widening) lines.Insert(0, at);
        // Never zero, and no gap exceeds FirstStep: 100 m gives 4 gaps of 25 m.
        var count = (int)((to - from) / FirstStep) + 1;
        for (var i = 0; i <= count; i++) lines.Add(from + (to - from) * i / count);
        for (var (at, step) = (to + FirstStep, FirstStep); at < to + Beyond; at += step *= Widening) lines.Add(at);
        return [.. lines];
    }
}
