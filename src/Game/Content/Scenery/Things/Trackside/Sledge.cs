/*
 * Sets three boards on two runners that curve up at the front, joins these with a crossbar, and
 * lets a pull cord trail from it to the ground.
 */
namespace Brackenride;

/// <summary>A wooden sledge that waits for the next slope.</summary>
static class Sledge
{
    public static void Build(Workbenches work, Dice dice)
    {
        const float half = 0.24f, seat = 0.3f;
        var (wood, plain) = (work[SceneryStuff.Boards], work.Plain);
        wood.Paint = new Paint(new Vector3(1, 0.76f, 0.5f));
        // Boards 0.13 wide stand 0.16 apart, which leaves gaps of 0.03.
        for (var i = -1; i <= 1; i++) wood.Box(new Vector3(0.13f, 0.03f, 1.05f), 0, Poses.At(new Vector3(i * 0.16f, seat, -0.05f)), uvScale: 0.5f);
        plain.Paint = new Paint(dice.Next() < 0.5f ? 0xC8402F : 0x8A5A34, 0.6f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            var x = side * half;
            // The runner lies level up to z = 0.45 and then bends up past the seat, to where the
            // crossbar meets it.
            plain.Tube([new(x, 0.03f, -0.6f), new(x, 0.03f, 0.45f), new(x, 0.16f, 0.68f), new(x, seat + 0.06f, 0.66f)], 0.03f, 5);
            foreach (var z in (ReadOnlySpan<float>)[-0.4f, 0.3f]) plain.Rod(new Vector3(x, 0.03f, z), new Vector3(x, seat, z), 0.022f, 5);
        }
        plain.Rod(new Vector3(-half, seat + 0.04f, 0.67f), new Vector3(half, seat + 0.04f, 0.67f), 0.022f, 5);
        plain.Paint = new Paint(0xE8DCC0, 0.9f);
        plain.Tube([new(0, seat + 0.04f, 0.68f), new(0.15f, 0.08f, 1), new(-0.1f, 0.04f, 1.4f)], 0.012f, 4);
    }
}
