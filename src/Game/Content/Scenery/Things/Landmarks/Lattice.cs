/*
 * Gives the cranes their masts and booms: four long bars round the line between two points, braced
 * by slanting bars on all four faces. The points must differ, as their distance is divided by to
 * find the direction.
 */
namespace Brackenride;

/// <summary>Masts and booms of steel bars, as cranes are made of.</summary>
static class Lattice
{
    /// <summary>Four bars with crosses between them. From afar the crosses are enough.</summary>
    public static void AddLattice(this MeshBuilder steel, Vector3 from, Vector3 to, float width, float bar = 0.14f)
    {
        var way = to - from;
        var (length, ahead) = (way.Length(), Vector3.Normalize(way));
        // A line nearly along x is crossed with y instead, as the cross product of parallel
        // vectors is zero and has no direction.
        var side = Vector3.Normalize(Vector3.Cross(ahead, MathF.Abs(ahead.X) < 0.9f ? Vector3.UnitX : Vector3.UnitY)) * width / 2;
        var up = Vector3.Normalize(Vector3.Cross(side, ahead)) * width / 2;
        ReadOnlySpan<Vector3> corners = [side + up, side - up, -side - up, up - side];
        foreach (var corner in corners) Bar(from + corner, to + corner, bar * 1.3f);
        // A length of 38 at width 1.7 gives 18 bays when fine and 9 when not.
        var count = Math.Max(1, (int)MathF.Round(length / width * (steel.IsFine ? 0.8f : 0.4f)));
        for (var i = 0; i < count; i++)
            for (var k = 0; k < 4; k++)
            {
                var (a, b) = (corners[k], corners[(k + 1) % 4]);
                // Every other bay slants the other way, so the braces zigzag.
                if (i % 2 == 0) (a, b) = (b, a);
                Bar(from + way * i / count + a, from + way * (i + 1) / count + b, bar);
            }

        void Bar(Vector3 a, Vector3 b, float thick) => steel.Beam(a, b, thick, thick, side, 0, splits: 1);
    }
}
