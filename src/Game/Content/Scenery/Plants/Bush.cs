/*
 * Builds a bush as a dull inner ball with leaf cards spiralled around its top and sides. Growth
 * noise pushes some cards further out, and shading tilts their normals upwards and darkens the
 * lower ones.
 */
namespace Brackenride;

/// <summary>A bush of leaf cards, a metre high.</summary>
static class Bush
{
    public static Mesh Build(int seed, int cards = 30)
    {
        var dice = new Dice(seed);
        // Fewer cards are made larger to cover about the same area: 30 give 1, 16 give 1.37.
        var size = MathF.Sqrt(30f / cards);
        var leaves = new MeshBuilder { Paint = new Paint(new Vector3(0.5f)) };
        leaves.Sphere(new Vector3(0, 0.3f, 0), new Vector3(0.36f, 0.34f, 0.36f), 7, 5);
        leaves.Project(0, static _ => new Vector2(0.5f));
        leaves.Shade(0, static p => (Vector3.Normalize(p), 0.25f));
        for (var k = 0; k < cards; k++)
        {
            // With 30 cards this runs from 0.98 down to -0.18, so the underside stays bare.
            var y = 1 - (k + 0.5f) / cards * 1.2f;
            var (sin, cos) = MathF.SinCos(k * 2.4f);
            var around = MathF.Sqrt(MathF.Max(0, 1 - y * y));
            var outwards = new Vector3(around * cos, y, around * sin);
            // Nobody clips them: some boughs have grown far ahead of the others.
            var growth = 1 + 0.55f * Noise.Gradient(outwards.X * 1.3f + seed * 7.3f, outwards.Z * 1.3f + outwards.Y * 1.1f) + dice.Next(-0.08f, 0.1f);
            leaves.Paint = new Paint(new Vector3(dice.Next(0.8f, 1) * (0.75f + 0.25f * y)));
            var mark = leaves.Count;
            leaves.Card(new Vector3(0, 0.32f, 0) + outwards * (0.52f * growth), outwards, dice.Next(0.22f, 0.34f) * size, dice);
            leaves.Shade(mark, _ => (Vector3.Normalize(outwards + Vector3.UnitY * 0.4f), 0.45f + 0.55f * Math.Clamp(y * growth, 0, 1)));
        }
        return leaves.ToMesh("Bush");
    }
}
