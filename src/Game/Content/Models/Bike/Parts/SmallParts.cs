/*
 * Adds bolts, fuel caps and curved pipes to a caller's mesh. Bolts and pipes take the paint that
 * is already set, while a fuel cap sets its own and leaves it there.
 */
namespace Brackenride;

/// <summary>Parts that every machine needs by the dozen.</summary>
static class SmallParts
{
    public static void Bolt(this MeshBuilder mesh, Vector3 at, Vector3 outwards, float radius)
    {
        // Coarse meshes go without bolts. On fine ones a bolt that points nearly straight up or
        // down takes x as its second axis, since y would run along it.
        if (!mesh.IsFine) return;
        mesh.Lathe(
        [
            new(radius * 1.5f, 0), new(radius * 1.5f, radius * 0.25f), new(radius, radius * 0.3f), new(radius, radius * 0.9f),
            new(radius * 0.5f, radius), new(radius * 0.4f, radius * 0.6f), new(0, radius * 0.6f),
        ], Poses.Along(at, outwards, MathF.Abs(outwards.Y) > 0.8f ? Vector3.UnitX : Vector3.UnitY), 6, 30);
    }

    public static void FuelCap(this MeshBuilder mesh, Vector3 at, float lean, bool chrome = false)
    {
        mesh.Paint = chrome ? new Paint(0xD5D8DC, 0.2f, 0.95f) : new Paint(0x2A2D33, 0.35f, 0.6f);
        mesh.Lathe([new(0.038f, 0), new(0.038f, 0.011f), new(0.031f, 0.017f), new(0, 0.019f)], Poses.At(at, new(lean, 0, 0)));
    }

    /// <summary>A smooth tube through a few points.</summary>
    public static void Pipe(this MeshBuilder mesh, ReadOnlySpan<Vector3> points, float radius, int sides = 8, int steps = 6) =>
        mesh.Tube(Paths.Through(points, mesh.Segments(steps, 2)), radius, sides);
}
