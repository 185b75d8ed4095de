/*
 * Builds a cypress from a short trunk rod, a dark lathed core and leaf cards that climb around it
 * in a spiral. WidthAt gives the outline the cards follow, while density trades their number
 * against their size.
 */
namespace Brackenride;

/// <summary>A cypress: a dark, dense flame.</summary>
static class CypressTree
{
    public static TreeModel Build(int seed, float density)
    {
        const float height = TreeModel.Height, foot = 0.5f, half = 0.82f;
        var dice = new Dice(seed);
        MeshBuilder leaves = new() { Paint = new Paint(new Vector3(0.5f)) }, wood = new() { Paint = new Paint(0x6E5844) };
        wood.Rod(Vector3.UnitY * -0.5f, Vector3.UnitY * 1.5f, 0.16f, 5);

        // A dark core keeps the sky from showing through.
        leaves.Lathe([new(0, foot), new(half * 0.75f, foot + height * 0.2f), new(half * 0.7f, height * 0.5f), new(0, height * 0.95f)],
            Matrix4x4.Identity, 7, 80);
        leaves.Project(0, static _ => new Vector2(0.5f));
        leaves.Shade(0, static p => (Vector3.Normalize(new Vector3(p.X, 0.2f, p.Z)), 0.35f));
        // Density 1 gives 230 cards, and 0.45 gives 125.
        var count = (int)(190 * density) + 40;
        for (var i = 0; i < count; i++)
        {
            // One random height within each of count equal slices, so no gap opens along the tree.
            var up = (i + dice.Next()) / count;
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var outwards = new Vector3(cos, 0.25f, sin);
            var reach = half * WidthAt(up) * dice.Next(0.85f, 1.08f);
            leaves.Paint = new Paint(new Vector3(dice.Next(0.78f, 1) * (0.72f + 0.28f * up)));
            var mark = leaves.Count;
            leaves.Card(new Vector3(cos * reach, foot + up * (height - foot), sin * reach), outwards,
                dice.Next(0.34f, 0.48f) / MathF.Sqrt(MathF.Max(0.4f, density)) * (1 - 0.45f * up), dice);
            leaves.Shade(mark, _ => (Vector3.Normalize(outwards), 0.7f + 0.3f * up));
        }
        return new TreeModel(leaves.ToMesh("Leaves"), wood.ToMesh("Trunk"));
    }

    /// <summary>
    /// The inner power moves the widest point down to about 0.28 of the way up; at the foot the
    /// width is still 0.68, and towards the top it runs out to a point.
    /// </summary>
    static float WidthAt(float up) => MathF.Pow(MathF.Sin(MathF.PI * MathF.Pow(0.06f + 0.94f * up, 0.62f)), 0.6f);
}
