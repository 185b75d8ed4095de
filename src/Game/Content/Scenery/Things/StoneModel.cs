/*
 * Shapes a ball into a boulder by pulling each corner in along its own direction to the nearest of
 * nine random cutting planes. Smoothing has to follow that, and the texture coordinates come last
 * because they are chosen by the corners' normals.
 */
namespace Brackenride;

/// <summary>A boulder, a metre across: a ball with flat pieces knocked off.</summary>
static class StoneModel
{
    public static Mesh Build(int seed, int segments = 16)
    {
        var dice = new Dice(seed);
        var cuts = new (Vector3 Facing, float Depth)[9];
        for (var i = 0; i < cuts.Length; i++)
            cuts[i] = (Vector3.Normalize(new Vector3(dice.Next(-0.5f, 0.5f), dice.Next(-0.42f, 0.58f), dice.Next(-0.5f, 0.5f))), dice.Next(0.62f, 0.92f));

        var stone = new MeshBuilder();
        stone.Sphere(Vector3.Zero, Vector3.One, segments, segments * 2 / 3);
        foreach (ref var corner in stone.From(0))
        {
            var outwards = Vector3.Normalize(corner.Position);
            var reach = 1f;
            foreach (var (facing, depth) in cuts)
            {
                var towards = Vector3.Dot(outwards, facing);
                // A plane is met at depth / towards: with a depth of 0.62, a corner facing it
                // stops at 0.62, while one with towards at 0.5 gets 1.24 and stays at 1. The limit
                // of 0.2 keeps out planes behind the corner and a division by nearly 0.
                if (towards > 0.2f) reach = MathF.Min(reach, depth / towards);
            }
            reach *= 1 + 0.05f * Noise.Fractal(outwards.X * 3 + seed, outwards.Y * 3 + outwards.Z * 2, 2);
            corner.Position = outwards * reach * new Vector3(0.5f, 0.36f, 0.5f);
            corner.Color = corner.Color with { W = 0.55f + 0.45f * Noise.SmoothStep(-0.3f, 0.3f, outwards.Y) };
        }
        stone.Smooth(0, 32);
        foreach (ref var corner in stone.From(0))
        {
            var p = corner.Position;
            corner.Uv = MathF.Abs(corner.Normal.Y) > 0.6f ? new Vector2(p.X, p.Z) * 0.8f : new Vector2(p.X + p.Z, p.Y * 1.2f) * 0.8f;
        }
        return stone.ToMesh("Stone");
    }
}
