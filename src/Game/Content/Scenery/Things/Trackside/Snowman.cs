/*
 * Piles three balls on the Y axis and dresses them so that the figure looks along +X: nose, eyes
 * and buttons sit on that side, and the arms reach out along Z. One picked cloth colours the scarf
 * and its hanging end.
 */
namespace Brackenride;

/// <summary>Somebody has had time for it: three balls of snow with a hat, a scarf and a carrot.</summary>
static class Snowman
{
    static readonly int[] _cloths = [0xD8432F, 0x2C6FB4, 0xF2C032, 0x2E8C6A];

    public static void Build(Workbenches work, Dice dice)
    {
        var man = work.Plain;
        var (cloth, hat) = (dice.Pick(_cloths), new Vector3(0.01f, 1.03f, 0));
        man.Paint = new Paint(0xF4F6FC, 0.9f);
        // The balls overlap, or they would look balanced on points: the lowest reaches up to about
        // 0.62 and the next begins near 0.42. The lowest also sinks 0.06 into the ground.
        foreach (var (height, radius) in (ReadOnlySpan<(float, float)>)[(0.28f, 0.36f), (0.66f, 0.26f), (0.94f, 0.18f)])
            man.Sphere(Vector3.UnitY * height, new Vector3(radius, radius * 0.94f, radius), 12, 8);
        man.Paint = new Paint(cloth, 0.9f);
        man.Lathe([new(0.15f, 0.76f), new(0.22f, 0.8f), new(0.16f, 0.86f)], Matrix4x4.Identity, 10);
        man.Box(new Vector3(0.04f, 0.26f, 0.09f), 0, Poses.At(new Vector3(0.25f, 0.7f, 0.1f), new Vector3(0, 0, 14)));
        // The outline starts at its own origin, so the random tilt turns the hat about its brim,
        // which sits inside the head.
        man.Lathe([new(0.2f, 0), new(0.2f, 0.03f), new(0.13f, 0.03f), new(0.12f, 0.13f), new(0, 0.14f)],
            Poses.At(hat, new Vector3(dice.Next(-8, 8), 0, dice.Next(-8, 8))), 10);
        man.Paint = new Paint(0xF08A2E, 0.7f);
        man.Rod(new Vector3(0.16f, 0.95f, 0), new Vector3(0.36f, 0.93f, 0), 0.035f, 6, 0.005f);
        man.Paint = new Paint(0x2A2A30, 0.8f);
        foreach (var place in (ReadOnlySpan<Vector3>)[new(0.16f, 1, 0.06f), new(0.16f, 1, -0.06f), new(0.26f, 0.7f, 0), new(0.255f, 0.58f, 0)])
            man.Sphere(place, new Vector3(0.022f), 5, 3);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1]) man.Rod(new Vector3(0, 0.72f, side * 0.22f), new Vector3(0.08f, 0.9f, side * 0.6f), 0.018f, 5, 0.01f);
    }
}
