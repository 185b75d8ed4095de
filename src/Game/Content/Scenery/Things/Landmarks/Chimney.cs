/*
 * Turns a tapering shaft about the y axis and hangs all else on its rolled height: four bands
 * downwards from the top, two glowing lamps at the rim, and puffs of smoke that grow and drift
 * along z.
 */
namespace Brackenride;

/// <summary>The chimney of a furnace, with red and white bands.</summary>
static class Chimney
{
    public static void Build(Workbenches work, Dice dice)
    {
        var brick = work.Plain;
        var height = dice.Next(28, 40);
        brick.Paint = new Paint(0xA8624A, 0.95f);
        brick.Lathe([new(2.6f, -5), new(2.3f, 0), new(1.3f, height)], Matrix4x4.Identity, 10);
        for (var i = 0; i < 4; i++)
        {
            brick.Paint = new Paint(i % 2 == 0 ? 0xD83A2C : 0xF4EDE0, 0.8f);
            var top = height - i * 2.2f;
            // At height 28 the shaft widens by 0.079 for each band and the bands by 0.08, so they
            // stay about 0.06 outside it. A much shorter shaft would swallow the lower ones.
            brick.Lathe([new(1.42f + 0.08f * i, top - 2.2f), new(1.36f + 0.08f * i, top)], Matrix4x4.Identity, 10);
        }
        // For pilots.
        brick.Paint = new Paint(0xFF4A34, 0.5f, glow: 0.9f);
        foreach (var z in (ReadOnlySpan<int>)[-1, 1]) brick.Sphere(new Vector3(0.9f, height + 0.2f, z * 1.1f), new Vector3(0.4f), 5, 3);
        brick.Paint = new Paint(0xD8D2CC);
        for (var i = 0; i < 4; i++) brick.Sphere(new Vector3(0, height + 2.5f + i * 2.6f, 1 + i * i * 1.1f), new Vector3(1.6f + i * 0.7f), 8, 5);
    }
}
