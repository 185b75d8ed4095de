/*
 * Stacks bare slabs and columns floor by floor, hangs nets before the upper floors on the +X side
 * and leaves rods sticking out of the top. The loop makes one slab more than there are storeys,
 * and stops at the last one before it adds columns.
 */
namespace Brackenride;

/// <summary>A house of which only the bones stand yet, with nets round its floors.</summary>
static class BuildingSite
{
    public static void Build(Workbenches work, Dice dice)
    {
        const float depth = 12, width = 16, storey = 3.4f;
        var site = work.Plain;
        var storeys = (int)dice.Next(3, 6);
        for (var floor = 0; floor <= storeys; floor++)
        {
            site.Paint = new Paint(0xC6C2BA, 0.95f);
            // The ground slab is 6 thick and sunk by 3, the others 0.4 and sunk by 0.2, so each
            // top lies exactly at floor * storey.
            site.Box(new Vector3(depth, floor == 0 ? 6 : 0.4f, width), 0, Poses.At(new Vector3(0, floor * storey - (floor == 0 ? 3 : 0.2f), 0)));
            if (floor == storeys) break;
            // The first four columns form the row at +X, the rest the one behind. i % 4 - 1.5 puts
            // them at z -7.5, -2.5, 2.5 and 7.5.
            for (var i = 0; i < 8; i++)
                site.Box(new Vector3(0.5f, storey, 0.5f), 0,
                    Poses.At(new Vector3(i < 4 ? depth / 2 - 0.5f : 0.5f - depth / 2, (floor + 0.5f) * storey, (i % 4 - 1.5f) * (width - 1) / 3)));
            if (floor == 0) continue;
            site.Paint = new Paint(floor % 2 == 0 ? 0xF2803A : 0x3E9A6A, 0.9f);
            site.Box(new Vector3(0.05f, 1.1f, width), 0, Poses.At(new Vector3(depth / 2 + 0.1f, floor * storey + 0.55f, 0)));
        }
        site.Paint = new Paint(0x8A5234, 0.9f);
        // Two rows of six rods, over the front columns and along the middle, start 0.05 inside the
        // top slab.
        for (var i = 0; i < 12; i++)
            site.Box(new Vector3(0.07f, 1.3f, 0.07f), 0, Poses.At(new Vector3(i < 6 ? depth / 2 - 0.5f : 0, storeys * storey + 0.6f, (i % 6 - 2.5f) * 2.6f)));
    }
}
