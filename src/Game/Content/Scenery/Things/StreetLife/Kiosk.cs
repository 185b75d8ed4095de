/*
 * Builds a square hut that is closed at the back, at -x, and sells over a counter towards +x,
 * where awning and customer are. The body comes first, then the lit shelves, the roof and the
 * people. They share one mesh, so each shape takes the paint that was set last before it.
 */
namespace Brackenride;

/// <summary>Coffee, papers and ice cream under a little copper dome.</summary>
static class Kiosk
{
    static readonly int[] _walls = [0x2F6E70, 0x7A4A5E, 0x3F5C7E], _cloths = [0xE0A63A, 0x3E8E8A, 0xC8704A];

    public static void Build(Workbenches work, Dice dice)
    {
        const float half = 1.15f, height = 2.35f;
        var kiosk = work.Plain;
        var wall = new Paint(dice.Pick(_walls), 0.5f);
        kiosk.Paint = wall;
        // A solid block up to 0.95, just below the counter, which hides the seller's legs.
        kiosk.Box(new Vector3(2 * half, 1, 2 * half), 0.05f, Poses.At(new Vector3(0, 0.45f, 0)));
        kiosk.Box(new Vector3(0.1f, height, 2 * half), 0, Poses.At(new Vector3(-half + 0.05f, height / 2, 0)));
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
            foreach (var z in (ReadOnlySpan<float>)[-1, 1])
                kiosk.Box(new Vector3(0.12f, height, 0.12f), 0, Poses.At(new Vector3(x * (half - 0.06f), height / 2, z * (half - 0.06f))));
        kiosk.Paint = new Paint(0xF2E6CC, 0.6f);
        kiosk.Box(new Vector3(2 * half + 0.3f, 0.08f, 2 * half + 0.3f), 0.02f, Poses.At(new Vector3(0.05f, 0.98f, 0)));
        kiosk.Box(new Vector3(2 * half + 0.3f, 0.34f, 2 * half + 0.3f), 0.04f, Poses.At(new Vector3(0, height + 0.15f, 0)));
        // It is light inside, and the shelves are full.
        kiosk.Paint = new Paint(0xFFD898, 0.9f, glow: 0.22f);
        // The glowing sheet starts at x = -1.03, 0.02 in front of the back wall, so the two never
        // share a plane.
        kiosk.Box(new Vector3(0.04f, height - 1.1f, 2 * half - 0.3f), 0, Poses.At(new Vector3(-half + 0.14f, 1.65f, 0)));
        if (work.IsFine)
            for (var i = 0; i < 14; i++)
            {
                // The colours belong to ScrapHeap, so a change there shows on these shelves too.
                kiosk.Paint = new Paint(dice.Pick(ScrapHeap.Colors), 0.7f);
                // Seven pieces to a shelf: number 9 is on the upper one, at z = -0.27.
                kiosk.Box(new Vector3(0.1f, 0.3f, 0.2f), 0, Poses.At(new Vector3(-half + 0.22f, i < 7 ? 1.34f : 1.82f, (i % 7 - 3) * 0.27f)));
            }
        kiosk.Paint = new Paint(0x5E9C88, 0.5f);
        // The dome begins at 2.65 and the cornice below it ends at 2.67, so no slit opens between
        // them.
        kiosk.Lathe([new(1.45f, height + 0.3f), new(1.2f, height + 0.62f), new(0.62f, height + 0.92f), new(0.1f, height + 1.05f), new(0, height + 1.4f)],
            Matrix4x4.Identity, 8, 30);
        kiosk.AddAwning(new Vector3(half, height - 0.02f, 0), 1, 0.42f, 2 * half, dice.Pick(_cloths));
        Person.AddStanding(kiosk, new Vector3(-0.3f, 0.12f, dice.Next(-0.4f, 0.4f)), 0, dice);
        // Stands 0.65 from the wall, under an awning that reaches 1, and is turned back towards
        // the seller.
        Person.AddStanding(kiosk, new Vector3(half + 0.65f, 0, dice.Next(-0.6f, 0.6f)), dice.Next() < 0.5f ? 180 : 150, dice);
        // What is on today.
        kiosk.Paint = new Paint(0x3A3430, 0.8f);
        foreach (var lean in (ReadOnlySpan<float>)[-16, 16])
            kiosk.Box(new Vector3(0.04f, 1, 0.62f), 0, Poses.At(new Vector3(half + 0.7f + lean * -0.008f, 0.46f, -half - 0.7f), new Vector3(0, 0, lean)));
    }
}
