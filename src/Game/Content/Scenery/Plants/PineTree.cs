/*
 * Builds a pine as a needle mesh and a wood mesh from a seed and a leaf density. Build bends a
 * trunk towards a random lean, then sets seven clouds from low to high, each with a branch to its
 * center. AddCloud draws from the same Dice as Build, so a change in the number of cards moves the
 * clouds that follow.
 */
namespace Brackenride;

/// <summary>A pine that wind and weather have shaped: a bare trunk under a few flat clouds of needles.</summary>
static class PineTree
{
    public static TreeModel Build(int seed, float density)
    {
        const float height = TreeModel.Height;
        var dice = new Dice(seed);
        MeshBuilder leaves = new(), wood = new() { Detail = density < 0.7f ? 0.5f : 1, Paint = new Paint(0xB0724A) };
        var lean = new Vector3(dice.Next(-0.9f, 0.9f), 0, dice.Next(-0.9f, 0.9f));
        var top = Vector3.UnitY * height * 0.88f + lean;
        var trunk = Paths.Through([Vector3.UnitY * -0.5f, Vector3.UnitY * height * 0.45f + lean * 0.2f, top], 4);
        wood.Tube(trunk, static t => new Vector2(0.24f - 0.15f * t), 7);
        for (var i = 0; i < 7; i++)
        {
            var up = i / 6f;
            var (sin, cos) = MathF.SinCos(i * 2.4f + seed);
            // The last cloud has no reach and so crowns the stem, at 0.92 of the height where the
            // trunk ends at 0.88.
            var reach = i == 6 ? 0 : height * dice.Next(0.16f, 0.25f) * (1 - 0.3f * up);
            var center = new Vector3(lean.X * up, height * (0.56f + 0.36f * up), lean.Z * up) + new Vector3(cos, 0, sin) * reach;
            // Branches start on the line from the trunk's third last point to its top, at most 60
            // % of the way up, so the path needs at least three points.
            wood.Tube([trunk[^3] + (top - trunk[^3]) * (up * 0.6f), center], static t => new Vector2(0.07f - 0.04f * t), 4);
            AddCloud(leaves, center, new Vector3(1.5f, 0.62f, 1.5f) * dice.Next(0.85f, 1.2f), density, dice);
        }
        return new TreeModel(leaves.ToMesh("Needles"), wood.ToMesh("Trunk"));
    }

    static void AddCloud(MeshBuilder leaves, Vector3 center, Vector3 radii, float density, Dice dice)
    {
        leaves.Paint = new Paint(new Vector3(0.6f));
        var mark = leaves.Count;
        // A dark core inside the cards keeps the cloud from looking hollow.
        leaves.Sphere(center, radii * 0.75f, 7, 4);
        leaves.Project(mark, static _ => new Vector2(0.5f));
        leaves.Shade(mark, p => (Vector3.Normalize((p - center) / radii), 0.4f));
        var count = (int)(34 * density) + 8;
        for (var k = 0; k < count; k++)
        {
            var outwards = LeafCards.OnBall(k, count, dice.Turn());
            var place = center + outwards * radii * dice.Next(0.8f, 1.05f);
            leaves.Paint = new Paint(new Vector3(dice.Next(0.82f, 1) * (0.8f + 0.2f * outwards.Y)));
            mark = leaves.Count;
            // Fewer cards are made larger to cover the same ball: density 1 gives 42 of size 0.42,
            // density 0.45 gives 23 of about 0.63. The floor of 0.4 stops the growth.
            leaves.Card(place, outwards, 0.42f / MathF.Sqrt(MathF.Max(0.4f, density)), dice);
            leaves.Shade(mark, _ => (Vector3.Normalize(outwards + Vector3.UnitY * 0.5f), 0.75f + 0.25f * outwards.Y));
        }
    }
}
