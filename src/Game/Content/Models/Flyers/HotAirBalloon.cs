/*
 * Build adds the envelope to the caller's builder as a grid of patches, gore by gore and ring by
 * ring, with the local function At giving their corners from one outline of radii and heights. The
 * basket, ropes, burner flame and two riders follow as plain shapes. Their heights are fixed
 * numbers that must be kept in step with the outline by hand.
 */
namespace Brackenride;

/// <summary>A balloon in stripes, with two people in its basket. The basket's floor is the origin.</summary>
static class HotAirBalloon
{
    /// <summary>
    /// Keep this a multiple of 4, because the stripes repeat every four gores and would otherwise
    /// break where the last gore meets the first.
    /// </summary>
    const int Gores = 16;

    static readonly (int, int, int)[] _colors = [(0xD8432F, 0xF6F1E6, 0xF2B632), (0x2E6FA8, 0xF2B632, 0xF6F1E6), (0x6FA54A, 0xF6F1E6, 0xE8603A)];

    public static void Build(MeshBuilder mesh, int variant)
    {
        // The variant must not be negative, as it becomes an index; 4 picks set 1.
        var (one, other, band) = _colors[variant % _colors.Length];
        (float Radius, float Height)[] outline = [(0.9f, 3.6f), (1.9f, 4.9f), (3.3f, 6.8f),
            (4.3f, 9), (4.6f, 11), (4.1f, 13), (2.9f, 14.5f), (1.3f, 15.4f), (0, 15.6f)];
        for (var gore = 0; gore < Gores; gore++)
            for (var i = 0; i + 1 < outline.Length; i++)
            {
                // Ring 3, from height 9 to 11, is the band; elsewhere gores 0 and 1 take one
                // colour, 2 and 3 the other.
                mesh.Paint = new Paint(i == 3 ? band : gore % 4 < 2 ? one : other, 0.7f);
                var mark = mesh.Count;
                // Each gore bulges between its seams.
                Vector3 a = At(gore, i), b = At(gore + 1, i), c = At(gore + 1, i + 1), d = At(gore, i + 1), middle = (a + b + c + d) / 4;
                middle += new Vector3(middle.X, 0, middle.Z) * 0.03f;
                // Passing to before from makes the triangles face outwards. In the top ring c and
                // d coincide, so one of the four has no area.
                foreach (var (from, to) in (ReadOnlySpan<(Vector3, Vector3)>)[(a, b), (b, c), (c, d), (d, a)]) mesh.Triangle(middle, to, from);
                mesh.Smooth(mark, 60);
            }
        mesh.Paint = new Paint(0xB07A44, 0.95f);
        mesh.Box(new Vector3(1.5f, 1.1f, 1.5f), 0.12f, Poses.At(Vector3.UnitY * 0.55f));
        mesh.Paint = new Paint(0x6A4A30, 0.9f);
        mesh.Box(new Vector3(1.62f, 0.12f, 1.62f), 0.05f, Poses.At(Vector3.UnitY * 1.1f));
        // The upper ends lie 0.88 from the axis, just within the envelope's mouth of radius 0.9.
        foreach (var (x, z) in (ReadOnlySpan<(int, int)>)[(-1, -1), (-1, 1), (1, -1), (1, 1)])
            mesh.Rod(new Vector3(x * 0.7f, 1.1f, z * 0.7f), new Vector3(x * 0.62f, 3.7f, z * 0.62f), 0.03f, 4);
        mesh.Paint = new Paint(0xFFD878, 0.4f, glow: 1);
        mesh.Rod(new Vector3(0, 2.5f, 0), new Vector3(0, 3.5f, 0), 0.16f, 8, 0.03f);
        foreach (var (z, shirt) in (ReadOnlySpan<(float, int)>)[(-0.35f, 0x2E8C9A), (0.35f, 0xE87A9A)])
        {
            mesh.Paint = new Paint(shirt, 0.8f);
            mesh.Sphere(new Vector3(0.2f, 1.35f, z), new Vector3(0.2f, 0.35f, 0.24f), 8, 6);
            mesh.Paint = new Paint(0xE8B48C, 0.8f);
            mesh.Sphere(new Vector3(0.2f, 1.82f, z), new Vector3(0.14f, 0.16f, 0.14f), 8, 6);
        }

        // Gore 16 comes round to the angle of gore 0, which closes the envelope.
        Vector3 At(int gore, int ring)
        {
            var (sin, cos) = MathF.SinCos(gore * MathF.Tau / Gores);
            return new Vector3(cos * outline[ring].Radius, outline[ring].Height, sin * outline[ring].Radius);
        }
    }
}
