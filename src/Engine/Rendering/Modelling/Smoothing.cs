/*
 * Gives each corner a normal blended from the faces around its point. Apply first walks the
 * corners to gather face directions, corner weights and chains of corners that fall in one Cell,
 * then walks them again to sum the weights along each chain. The span must hold whole triangles,
 * three corners each.
 */
using System.Runtime.InteropServices;

namespace Brackenride.Engine;

/// <summary>
/// Normals by smoothing angle. Faces count by their area and their angle at the corner, so that large faces win and narrow bevels shade softly by themselves.
/// </summary>
static class Smoothing
{
    /// <summary>
    /// Positions round to steps of 1/5000 = 0.0002, so tiny differences still join; two points
    /// either side of a rounding border stay apart.
    /// </summary>
    const float Grid = 5000;

    public static void Apply(Span<ModelVertex> corners, float degrees)
    {
        // Comparing cosines avoids an angle per pair: 40 degrees gives about 0.766, and a larger
        // dot product means a smaller angle.
        var limit = MathF.Cos(degrees / Vectors.DegreesPerRadian);
        var faces = new Vector3[corners.Length / 3];
        var weights = new Vector3[corners.Length];
        var next = new int[corners.Length];
        var first = new Dictionary<(int, int, int), int>(corners.Length / 3);

        for (var i = 0; i < corners.Length; i++)
        {
            var face = i / 3;
            var p = corners[i].Position;
            var to = corners[face * 3 + (i + 1) % 3].Position - p;
            var from = corners[face * 3 + (i + 2) % 3].Position - p;
            // Kept at full length until the third corner, because all three weights need its
            // length, twice the triangle's area.
            if (i % 3 == 0) faces[face] = Vector3.Cross(to, from);
            var area = faces[face].Length();
            var lengths = MathF.Sqrt(to.LengthSquared() * from.LengthSquared());
            weights[i] = area < 1e-12f || lengths < 1e-12f ? default : faces[face] * MathF.Acos(Math.Clamp(Vector3.Dot(to, from) / lengths, -1, 1));
            if (i % 3 == 2) faces[face] = area < 1e-12f ? default : faces[face] / area;

            ref var head = ref CollectionsMarshal.GetValueRefOrAddDefault(first, Cell(p), out var exists);
            // Corners of a cell form a linked list through next, newest first, ending at -1.
            next[i] = exists ? head : -1;
            head = i;
        }

        for (var i = 0; i < corners.Length; i++)
        {
            var own = faces[i / 3];
            Vector3 sum = default;
            // A corner's own face counts whatever the limit; others must lie within the angle.
            for (var j = first[Cell(corners[i].Position)]; j >= 0; j = next[j])
                if (j / 3 == i / 3 || Vector3.Dot(faces[j / 3], own) >= limit) sum += weights[j];
            var length = sum.Length();
            // If the weights cancel out, the face's own direction serves; a triangle without area
            // gets straight up.
            corners[i].Normal = length > 1e-15f ? sum / length : own == default ? Vector3.UnitY : own;
        }
    }

    static (int, int, int) Cell(Vector3 p) =>
        ((int)MathF.Round(p.X * Grid), (int)MathF.Round(p.Y * Grid), (int)MathF.Round(p.Z * Grid));
}
