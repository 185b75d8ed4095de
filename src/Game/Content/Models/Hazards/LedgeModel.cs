namespace Brackenride;

/// <summary>Models a wall of rock that reaches into the ground. Its upper edge lies above the origin, and the rest of it behind, towards -x.</summary>
static class LedgeModel
{
    const float Depth = 12, Thickness = 3.4f;

    public static Mesh Build(float height, float width)
    {
        const int points = 22;
        var mesh = new MeshBuilder { Paint = new Paint(new Vector3(0.8f, 0.79f, 0.77f)) };
        var (whole, steps) = (height + Depth, 14);
        var rings = new Vector3[steps + 2][];
        for (var i = 0; i <= steps; i++)
        {
            // Banks of stone, each a little further back than the one below it.
            var up = whole * i / steps - Depth;
            var size = 1 + 0.09f * MathF.Ceiling(MathF.Max(0, height - up) / 1.1f);
            rings[i] = Outlines.Ring(new Vector3(-Thickness / 2 - 0.6f, up, 0), Vector3.UnitX,
                Vector3.UnitZ, Thickness / 2 * size, width / 2 * size, points, 2.6f);
            foreach (ref var point in rings[i].AsSpan())
                point += new Vector3(0.5f * Noise.Fractal(point.Y * 0.7f, point.Z * 0.9f, 3, seed: 3), i == steps
                    ? 0.25f * Noise.Gradient(point.X * 1.3f, point.Z * 1.3f, seed: 5)
                    : 0, 0.6f * Noise.Fractal(point.Y * 0.7f, point.X, 3, seed: 4));
        }
        rings[^1] = Outlines.Ring(new Vector3(-Thickness / 2 - 0.6f, height, 0), Vector3.UnitX, Vector3.UnitZ, Thickness * 0.3f, width * 0.4f, points, 2.6f);
        var mark = mesh.Count;
        mesh.Loft(rings, smoothing: 22);
        mesh.Project(mark, static p => new Vector2(p.Z + p.X * 0.6f, p.Y + p.X * 0.5f) * 0.22f);
        return mesh.ToMesh("Ledge");
    }
}
