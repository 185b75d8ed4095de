/*
 * The canopy is built cell by cell from sheets, then lines are strung from the pilot to it, and
 * the pilot is added last around the origin. Cloth and lines both take their points from Wing, so
 * a change to its curve moves the upper ends of the lines too.
 */
namespace Brackenride;

/// <summary>A pilot below a bent wing, who flies towards -z.</summary>
static class Paraglider
{
    const int Cells = 14;

    public static void Build(MeshBuilder mesh, int variant)
    {
        var (one, other) = variant % 2 == 0 ? (0xF2A92C, 0xD8432F) : (0x3EB4C8, 0xF6F1E6);
        for (var cell = 0; cell < Cells; cell++)
        {
            mesh.Paint = new Paint(cell % 4 == 0 ? other : one, 0.6f);
            // The cell's share of the span on Wing's scale: cell 0 runs from -1 to about -0.857.
            var (from, to) = (cell / (float)Cells * 2 - 1, (cell + 1f) / Cells * 2 - 1);
            // The sine lifts the middle of a cell by 0.08 and is zero at both borders, so
            // neighbouring cells still meet.
            mesh.Sheet((u, v) => Wing(from + (to - from) * v, u) + Vector3.UnitY * (0.08f * MathF.Sin(v * MathF.PI)), 4, 2, 0.12f);
        }
        mesh.Paint = new Paint(0x3C3F48, 0.8f);
        foreach (var across in (ReadOnlySpan<float>)[-0.85f, -0.45f, 0.45f, 0.85f])
            foreach (var along in (ReadOnlySpan<float>)[0.2f, 0.75f]) mesh.Rod(new Vector3(across * 0.3f, 0.3f, 0), Wing(across, along), 0.012f, 3);
        mesh.Paint = new Paint(0x2E5A9A, 0.8f);
        mesh.Sphere(new Vector3(0, 0, 0.05f), new Vector3(0.3f, 0.38f, 0.42f), 10, 7);
        mesh.Rod(new Vector3(0, -0.2f, -0.2f), new Vector3(0, -0.25f, -1), 0.13f, 7);
        mesh.Paint = new Paint(0xD8432F, 0.3f);
        mesh.Sphere(new Vector3(0, 0.52f, 0), new Vector3(0.17f), 10, 7);
    }

    /// <param name="across">-1 to 1 from tip to tip.</param>
    static Vector3 Wing(float across, float along) =>
        new(4.6f * MathF.Sin(across * 1.05f) / MathF.Sin(1.05f), 4.4f * MathF.Cos(across * 0.95f) + 0.18f * MathF.Sin(along * MathF.PI),
            (along - 0.35f) * 2 * (1 - 0.45f * across * across));
}
