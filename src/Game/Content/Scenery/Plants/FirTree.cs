/*
 * Builds a fir from a thin leaning trunk and whorls of twigs, each twig two joined cards that bend
 * downwards. Build walks up the trunk and shortens the twigs as it goes, AddTwig lays and shades
 * them, and AddTop closes the tip with two upright crossed cards. Young firs are planted through
 * the workbench instead.
 */
namespace Brackenride;

/// <summary>A fir: whorls of drooping twigs, shorter towards the top.</summary>
static class FirTree
{
    static readonly int[] _young = [0x4E8A6A, 0x5A9468, 0x468078];

    /// <summary>One that has stood for a few winters.</summary>
    public static void BuildYoung(Workbenches work, Dice dice) =>
        work.Plant(TreeKind.Fir, dice.Pick(_young), Vector3.Zero, dice.Next(0.7f, 1.05f), dice, 0.25f);

    public static TreeModel Build(int seed, float density)
    {
        var dice = new Dice(seed);
        const float height = TreeModel.Height;
        MeshBuilder leaves = new(), wood = new() { Detail = density < 0.7f ? 0.5f : 1, Paint = new Paint(0x5E4836) };
        var lean = new Vector3(dice.Next(-0.04f, 0.04f), 0, dice.Next(-0.04f, 0.04f));
        wood.Tube([Vector3.UnitY * -0.5f, (Vector3.UnitY + lean) * height * 0.5f, (Vector3.UnitY + lean) * height * 0.93f],
            static t => new Vector2(height * 0.018f * (1.02f - t) + 0.004f), 7);

        // Density is shared between the number of whorls and the twigs in each, so the total falls
        // roughly in step with it: 0.45 gives 0.67 for either.
        var root = MathF.Sqrt(density);
        var whorls = (int)(height * 1.7f * root) + 5;
        for (var i = 0; i < whorls; i++)
        {
            var up = i / (float)whorls;
            var start = (Vector3.UnitY + lean) * height * (0.10f + 0.88f * MathF.Pow(up, 0.92f));
            // Shrinks from 0.235 of the height at the bottom towards nothing, but the added 0.24
            // keeps the top from going bare.
            var reach = height * 0.235f * MathF.Pow(1 - up, 0.85f) + 0.24f;
            // At density 1 the lowest whorl has 12 twigs and the highest about 6; the added one
            // means no whorl is empty.
            var count = (int)((5 + 6 * (1 - up)) * root) + 1;
            // A fresh turn for each whorl, or the twigs would line up in columns.
            var turn = dice.Turn();
            for (var k = 0; k < count; k++)
                AddTwig(leaves, start, turn + k * MathF.Tau / count + dice.Next(-0.2f, 0.2f), reach * dice.Next(0.80f, 1.12f), up, dice);
        }
        AddTop(leaves, (Vector3.UnitY + lean) * height);
        return new TreeModel(leaves.ToMesh("Needles"), wood.ToMesh("Trunk"));
    }

    /// <summary>The last shoot stands upright.</summary>
    static void AddTop(MeshBuilder leaves, Vector3 tip)
    {
        leaves.Paint = Paint.Plain;
        var mark = leaves.Count;
        var root = tip - Vector3.UnitY * 1.3f;
        foreach (var side in (ReadOnlySpan<Vector3>)[Vector3.UnitX * 0.42f, Vector3.UnitZ * 0.42f])
            leaves.Quad(root - side, root + side, tip + side, tip - side, new(0, 0), new(1, 0), new(1, 1), new(0, 1));
        leaves.Shade(mark, p => (Vector3.Normalize(p - root + Vector3.UnitY * 0.3f), 1));
    }

    /// <summary>Two cards, the outer one steeper.</summary>
    static void AddTwig(MeshBuilder leaves, Vector3 start, float angle, float length, float up, Dice dice)
    {
        var (sin, cos) = MathF.SinCos(angle);
        var outwards = new Vector3(cos, 0, sin);
        var half = length * 0.46f + 0.10f;
        var side = new Vector3(-sin, 0, cos) * half;
        var droop = 0.30f + 0.22f * (1 - up);
        // The bend lies 55 per cent out but has only 35 per cent of the drop. A lowest twig of
        // length 3 sinks 0.55 over the first 1.65 metres and 1.01 over the last 1.35.
        var bend = start + outwards * length * 0.55f - Vector3.UnitY * length * droop * 0.35f;
        var end = start + outwards * length - Vector3.UnitY * length * droop;
        var hang = Vector3.UnitY * half;

        leaves.Paint = new Paint(new Vector3(dice.Next(0.82f, 1.0f) * (0.78f + 0.22f * up)));
        var mark = leaves.Count;
        leaves.Quad(start - side, start + side, bend + side - hang * 0.25f, bend - side - hang * 0.25f, new(0, 0), new(1, 0), new(1, 0.55f), new(0, 0.55f));
        // Starts on the same two corners and the same texture height as the first card ends on, so
        // no seam shows at the bend.
        leaves.Quad(bend - side - hang * 0.25f, bend + side - hang * 0.25f, end + side - hang * 0.3f,
            end - side - hang * 0.3f, new(0, 0.55f), new(1, 0.55f), new(1, 1), new(0, 1));
        var facing = Vector3.Normalize(outwards * 0.75f + Vector3.UnitY * 0.8f);
        leaves.Shade(mark, p =>
        {
            var way = p - start;
            // Even the corners at the trunk lie half a width to the side: for length 3 their share
            // is 0.49, an openness of 0.65. The outer corners come to 1.11 and are capped at 1.
            var share = MathF.Sqrt(way.X * way.X + way.Z * way.Z) / length;
            return (Vector3.Normalize(facing + outwards * share * 0.3f), 0.30f + 0.70f * MathF.Min(1, share));
        });
    }
}
