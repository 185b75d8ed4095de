/*
 * Rolls the boom's tip first and hangs the rest from it: lattice, stay, rope, magnet and scrap all
 * follow when it moves. Tracks, body and cab have fixed places near the origin. Everything goes
 * into the plain mesh, each part in the paint last set.
 */
namespace Brackenride;

/// <summary>An old crane on tracks that holds a bundle of scrap with its magnet.</summary>
static class ScrapCrane
{
    public static void Build(Workbenches work, Dice dice)
    {
        var crane = work.Plain;
        var tip = new Vector3(0, dice.Next(15, 18), dice.Next(9, 12));
        crane.Paint = new Paint(0x3E3C3A, 0.9f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1]) crane.Box(new Vector3(0.9f, 1.2f, 5), 0.3f, Poses.At(new Vector3(side * 1.6f, 0.5f, 0)));
        crane.Paint = new Paint(0xD9752E, 0.7f);
        crane.Box(new Vector3(3.4f, 2.2f, 5.4f), 0.15f, Poses.At(new Vector3(0, 2.4f, -0.9f)));
        crane.Box(new Vector3(1.5f, 1.9f, 1.8f), 0.1f, Poses.At(new Vector3(1, 3.9f, 1)));
        crane.AddLattice(new Vector3(-0.3f, 2.8f, 1.4f), tip, 1.1f, 0.12f);
        crane.Paint = new Paint(0x9CC4CC, 0.2f);
        // A little wider than the cab and 0.05 further forward, so the glass shows on the sides
        // and front.
        crane.Box(new Vector3(1.54f, 1, 1.3f), 0, Poses.At(new Vector3(1, 4.1f, 1.3f)));
        crane.Paint = new Paint(0x35322F, 0.7f);
        crane.Beam(new Vector3(0, 3.8f, -3), tip, 0.08f, 0.08f, Vector3.UnitX, 0, splits: 1);
        // At most 0.55 of the tip's height, so the magnet's top hangs no lower than 0.45 * 15 =
        // 6.75.
        var rope = tip.Y * dice.Next(0.35f, 0.55f);
        crane.Box(new Vector3(0.08f, rope, 0.08f), 0, Poses.At(tip - Vector3.UnitY * rope / 2));
        var magnet = tip - Vector3.UnitY * rope;
        crane.Rod(magnet, magnet - Vector3.UnitY * 0.5f, 1.1f, 10);
        for (var i = 0; i < 9; i++)
        {
            crane.Paint = new Paint(dice.Pick(ScrapHeap.Colors), 0.7f);
            // The pieces centre 0.7 to 1.3 below the magnet's top, and its underside is at 0.5, so
            // they cling closely beneath it.
            crane.Box(new Vector3(dice.Next(0.2f, 0.9f), dice.Next(0.1f, 0.6f), dice.Next(0.4f, 1.5f)), 0,
                Poses.At(magnet + new Vector3(dice.Next(-0.7f, 0.7f), dice.Next(-1.3f, -0.7f), dice.Next(-0.7f, 0.7f)),
                    new Vector3(dice.Next(0, 90), dice.Next(0, 90), 0)));
        }
    }
}
