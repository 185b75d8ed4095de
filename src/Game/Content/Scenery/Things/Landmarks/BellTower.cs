/*
 * Stacks boxes, a drum, spheres and a turned bell into one plain mesh: a square tower at the
 * origin and a domed chapel against its +z side. Paint holds for the shapes added after it, so
 * these are grouped by colour. Tower parts follow from the constants, but the chapel's heights are
 * written out and must be changed together.
 */
namespace Brackenride;

/// <summary>A chapel with a blue dome, and its bell tower.</summary>
static class BellTower
{
    public static void Build(Workbenches work, Dice dice)
    {
        const float half = 1.7f, height = 11, cellar = 4;
        var tower = work.Plain;
        tower.Paint = new Paint(0xFCF8F0, 0.95f);
        tower.Box(new Vector3(half * 2, height + cellar, half * 2), 0.1f, Poses.At(new Vector3(0, (height - cellar) / 2, 0)));
        // Four corner posts from 10.9 to 13.5 carry the slab and leave the belfry open, so that
        // the bell, from 11.9 to 12.9, can be seen between them.
        foreach (var x in (ReadOnlySpan<int>)[-1, 1])
            foreach (var z in (ReadOnlySpan<int>)[-1, 1])
                tower.Box(new Vector3(0.7f, 2.6f, 0.7f), 0, Poses.At(new Vector3(x * (half - 0.4f), height + 1.2f, z * (half - 0.4f))));
        tower.Box(new Vector3(half * 2 + 0.3f, 0.4f, half * 2 + 0.3f), 0, Poses.At(Vector3.UnitY * (height + 2.7f)));
        tower.Box(new Vector3(7, 5 + cellar, 7.6f), 0.1f, Poses.At(new Vector3(-0.6f, (5 - cellar) / 2, half + 3.8f)));
        tower.Rod(new Vector3(-0.6f, 5, half + 3.8f), new Vector3(-0.6f, 6.4f, half + 3.8f), 2.7f, 14);
        tower.Paint = new Paint(0x2F74C0, 0.4f);
        tower.Sphere(new Vector3(-0.6f, 6.4f, half + 3.8f), new Vector3(2.8f, 2.6f, 2.8f), 14, 9);
        tower.Sphere(Vector3.UnitY * (height + 2.9f), new Vector3(half, 1.5f, half), 12, 8);
        tower.Box(new Vector3(0.2f, 2.3f, 1.3f), 0, Poses.At(new Vector3(2.9f, 1.15f, half + 3.8f)));
        tower.Paint = new Paint(0xC89A3A, 0.35f, metal: 0.7f);
        tower.Lathe([new(0.55f, 0), new(0.35f, 0.3f), new(0.28f, 0.8f), new(0, 1)], Poses.At(Vector3.UnitY * (height + 0.9f)), 8);
        tower.Paint = new Paint(0xFCF8F0, 0.9f);
        // The dome ends at 6.4 + 2.6 = 9, and this post starts at 8.9, so the cross doesn't float.
        tower.Box(new Vector3(0.1f, 1, 0.1f), 0, Poses.At(new Vector3(-0.6f, 9.4f, half + 3.8f)));
        tower.Box(new Vector3(0.1f, 0.1f, 0.6f), 0, Poses.At(new Vector3(-0.6f, 9.5f, half + 3.8f)));
    }
}
