namespace Brackenride;

/// <summary>Parts that every machine needs by the dozen.</summary>
static class SmallParts
{
    public static void Bolt(this MeshBuilder mesh, Vector3 at, Vector3 outwards, float radius)
    {
        if (!mesh.IsFine) return;
        mesh.Lathe(
        [
            new(radius * 1.5f, 0), new(radius * 1.5f, radius * 0.25f), new(radius, radius * 0.3f), new(radius, radius * 0.9f),
            new(radius * 0.5f, radius), new(radius * 0.4f, radius * 0.6f), new(0, radius * 0.6f),
        ], Poses.Along(at, outwards, MathF.Abs(outwards.Y) > 0.8f ? Vector3.UnitX : Vector3.UnitY), 6, 30);
    }

    /// <summary>A smooth tube through a few points.</summary>
    public static void Pipe(this MeshBuilder mesh, ReadOnlySpan<Vector3> points, float radius, int sides = 8, int steps = 6) =>
        mesh.Tube(Paths.Through(points, mesh.Segments(steps, 2)), radius, sides);
}
