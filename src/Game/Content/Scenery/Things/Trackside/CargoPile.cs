/*
 * Piles up goods in two ways: Build sets three wooden boxes and a barrel, BuildDrums five drums.
 * Both use AddBarrel, which gives the two kinds the same shape in different colours.
 */
namespace Brackenride;

/// <summary>Boxes and barrels that wait to be loaded.</summary>
static class CargoPile
{
    public static void Build(Workbenches work, Dice dice)
    {
        var (wood, plain) = (work[SceneryStuff.Boards], work.Plain);
        for (var i = 0; i < 3; i++)
        {
            wood.Paint = new Paint(new Vector3(0.98f, 0.80f, 0.58f) * dice.Next(0.85f, 1));
            // Two boxes stand along z and the third lies across them, at 0.75, the middle of the
            // range of sizes.
            var (size, place) = (dice.Next(0.65f, 0.85f), i < 2 ? new Vector3(0, 0, i * 0.95f) : new Vector3(0.05f, 0.75f, 0.4f));
            var pose = Poses.At(place + Vector3.UnitY * size / 2, new Vector3(0, dice.Next(-12, 12), 0));
            wood.Box(new Vector3(size), 0, pose, uvScale: 1);
            wood.Paint = wood.Paint.Shaded(0.8f);
            if (!wood.IsFine) continue;
            foreach (var edge in (ReadOnlySpan<int>)[-1, 1])
            {
                // The battens are placed in the box's own space and then take its pose, so they
                // turn with it. They are 0.05 longer than the box and stand out by 0.025 on either
                // side.
                wood.Box(new Vector3(size + 0.05f, 0.09f, size + 0.05f), 0, Poses.At(new Vector3(0, edge * (size / 2 - 0.05f), 0)) * pose, uvScale: 1);
                wood.Box(new Vector3(size + 0.05f, size, 0.09f), 0, Poses.At(new Vector3(0, 0, edge * (size / 2 - 0.05f))) * pose, uvScale: 1);
            }
        }
        AddBarrel(plain, new Vector3(dice.Next(-0.1f, 0.2f), 0, -0.95f), dice.Pick([0x8A5A34, 0x9A6A40]), 0x4A4440);
    }

    /// <summary>Drums of oil.</summary>
    public static void BuildDrums(Workbenches work, Dice dice)
    {
        int[] paints = [0x2F6FA0, 0xC8402F, 0xD9A03A, 0x4E7A5A];
        // i % 2 and the whole-number i / 2 make two rows of two: drum 3 stands at x = 0.32 and z
        // near 0.66. The fifth lies over the middle, at 0.92, as a drum is 0.9 high.
        for (var i = 0; i < 4; i++)
            AddBarrel(work.Plain, new Vector3(i % 2 * 0.62f - 0.3f, 0, i / 2 * 0.66f + dice.Next(-0.05f, 0.05f)), dice.Pick(paints), 0x3A3430);
        AddBarrel(work.Plain, new Vector3(0, 0.92f, 0.3f), dice.Pick(paints), 0x3A3430);
    }

    static void AddBarrel(MeshBuilder plain, Vector3 foot, int paint, int rings)
    {
        plain.Paint = new Paint(paint, 0.7f);
        plain.Lathe([new(0, 0), new(0.27f, 0), new(0.31f, 0.45f), new(0.27f, 0.9f), new(0, 0.9f)], Poses.At(foot), 10);
        if (!plain.IsFine) return;
        plain.Paint = new Paint(rings, 0.6f);
        // Hoops bulge to 0.32, beyond the belly's widest 0.31, so they show all round.
        foreach (var height in (ReadOnlySpan<float>)[0.2f, 0.66f])
            plain.Lathe([new(0.305f, height), new(0.32f, height + 0.03f), new(0.305f, height + 0.06f)], Poses.At(foot), 10);
    }
}
