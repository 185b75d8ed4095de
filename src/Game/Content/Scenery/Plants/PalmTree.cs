/*
 * Builds a palm as two meshes, fronds and trunk, from a seed and a leaf density. Build draws the
 * lean, sweeps the stem up to one crown point, and then calls AddFrond for each frond with that
 * point as root. The random numbers come from one Dice in a fixed order, so a draw added or moved
 * changes whatever is drawn after it.
 */
namespace Brackenride;

/// <summary>A palm: a bare stem that leans with the wind, and a crown of bent fronds.</summary>
static class PalmTree
{
    public static TreeModel Build(int seed, float density)
    {
        var dice = new Dice(seed);
        const float height = TreeModel.Height * 0.8f;
        MeshBuilder leaves = new(), wood = new() { Detail = density < 0.7f ? 0.5f : 1, Paint = new Paint(0xC0A27C) };
        var (sin, cos) = MathF.SinCos(dice.Turn());
        var lean = new Vector3(sin, 0, cos) * dice.Next(0.6f, 1.9f);
        var top = new Vector3(lean.X, height, lean.Z);
        // The middle point takes 12 % of the lean at 40 % of the height, so the stem bends mostly
        // in its upper part. The foot flares: the profile gives 0.29 at t = 0, and the extra 0.16
        // has sunk to about 0.008 at t = 0.25.
        wood.Tube(Paths.Through([Vector3.UnitY * -0.5f, new Vector3(lean.X * 0.12f, height * 0.4f, lean.Z * 0.12f), top], 4),
            static t => new Vector2(0.13f + 0.16f * MathF.Exp(-t * 12) + 0.02f * MathF.Sin(t * 60)), 7);
        wood.Paint = new Paint(0x8A5A34);
        for (var i = 0; i < 4 && wood.IsFine; i++)
        {
            var (across, ahead) = MathF.SinCos(i * 1.7f);
            wood.Sphere(top + new Vector3(across * 0.2f, -0.2f, ahead * 0.2f), new Vector3(0.15f), 6, 4);
        }

        var count = density < 0.7f ? 11 : 17;
        for (var i = 0; i < count; i++)
        {
            // The youngest stand upright, the oldest hang down.
            var age = i / (count - 1f);
            // Steps of 2.4 radians keep successive fronds from lining up. From first to last, rise
            // falls from 1.1 to -0.15 and light from 1 to 0.7.
            AddFrond(leaves, top, i * 2.4f + dice.Next(-0.2f, 0.2f), dice.Next(3.1f, 3.8f) * (0.8f + 0.2f * age), 1.1f - 1.25f * age, 1 - 0.3f * age);
        }
        return new TreeModel(leaves.ToMesh("Fronds"), wood.ToMesh("Trunk"));
    }

    /// <param name="rise">How steeply it leaves the stem.</param>
    public static void AddFrond(MeshBuilder leaves, Vector3 root, float turn, float length, float rise, float light)
    {
        const int pieces = 4;
        const float half = 0.62f;
        var (sin, cos) = MathF.SinCos(turn);
        Vector3 outwards = new(cos, 0, sin), side = new Vector3(-sin, 0, cos) * half;
        leaves.Paint = new Paint(new Vector3(light));
        var mark = leaves.Count;
        for (var i = 0; i < pieces; i++)
        {
            float from = i / (float)pieces, to = (i + 1f) / pieces;
            Vector3 a = At(from), b = At(to), hangA = Hang(from), hangB = Hang(to);
            // Its leaflets hang down to both sides of the rib.
            leaves.Quad(a, a + side - hangA, b + side - hangB, b, new(0.5f, from), new(1, from), new(1, to), new(0.5f, to));
            leaves.Quad(a - side - hangA, a, b, b - side - hangB, new(0, from), new(0.5f, from), new(0.5f, to), new(0, to));
        }
        // The mark was taken before the first quad, so this reaches only this frond and leaves
        // earlier ones alone. Brightness grows from 0.65 at the root to 1 one length away.
        leaves.Shade(mark, p => (Vector3.Normalize(Vector3.UnitY + (p - root) * 0.12f), 0.65f + 0.35f * Math.Clamp(Vector3.Distance(p, root) / length, 0, 1)));

        // A parabola: with a rise of 1.1 the tip ends 0.15 lengths above the root, with -0.15 it
        // ends 1.1 lengths below.
        Vector3 At(float along) => root + (outwards * (along - 0.12f * along * along) + Vector3.UnitY * (rise * along - 0.95f * along * along)) * length;

        static Vector3 Hang(float along) => Vector3.UnitY * (0.2f + 0.25f * along);
    }
}
