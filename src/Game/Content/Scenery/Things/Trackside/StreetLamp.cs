/*
 * Builds two street lamps, a tall post with an arm and a lantern on a short post, and holds a
 * light for each. The lights are placed in the same coordinates as the models, so a change to a
 * lamp's height or arm has to be made in both.
 */
namespace Brackenride;

/// <summary>Lamps along a street: slim ones for the town of today, and lanterns for the old one.</summary>
static class StreetLamp
{
    /// <summary>
    /// Light hangs under the head at the end of the arm, below the glowing panel at 6.64;
    /// LanternLight is level with the glass, which spans 3.1 to 3.72.
    /// </summary>
    public static readonly Lamp Light = new(new Vector3(2, 6.3f, 0), Colors.Rgb(0xFFC488), 24, 18),
        LanternLight = new(new Vector3(0.3f, 3.4f, 0), Colors.Rgb(0xFFB466), 9, 12);

    public static void Build(Workbenches work, Dice dice)
    {
        var lamp = work.Plain;
        lamp.Paint = new Paint(0x5A646E, 0.5f);
        lamp.Rod(Vector3.UnitY * -0.5f, Vector3.UnitY * 6.4f, 0.11f, 6, 0.06f);
        lamp.Beam(new Vector3(0, 6.35f, 0), new Vector3(1.7f, 6.7f, 0), 0.08f, 0.1f, Vector3.UnitZ, 0, splits: 1);
        lamp.Box(new Vector3(0.9f, 0.12f, 0.3f), 0, Poses.At(new Vector3(2, 6.72f, 0)));
        lamp.Paint = new Paint(0xFFF4D0, 0.5f, glow: 0.5f);
        // The panel reaches from 6.615 to 6.665 and the head begins at 6.66, so it shows below the
        // head without a gap.
        lamp.Box(new Vector3(0.7f, 0.05f, 0.22f), 0, Poses.At(new Vector3(2, 6.64f, 0)));
    }

    public static void BuildLantern(Workbenches work, Dice dice)
    {
        const float height = 3.1f;
        var lamp = work.Plain;
        lamp.Paint = new Paint(0x2E3A3A, 0.5f);
        lamp.Lathe([new(0.2f, -0.3f), new(0.2f, 0.35f), new(0.07f, 0.6f), new(0.055f, height), new(0, height)], Matrix4x4.Identity, 7);
        lamp.Beam(new Vector3(0, height - 0.5f, -0.35f), new Vector3(0, height - 0.5f, 0.35f), 0.04f, 0.04f, Vector3.UnitX, 0, splits: 1);
        lamp.Lathe([new(0.32f, height + 0.62f), new(0, height + 0.95f)], Matrix4x4.Identity, 6, 20);
        lamp.Paint = new Paint(0xFFE6A0, 0.4f, glow: 0.6f);
        // The glass widens to 0.27 and meets the roof at that height, whose 0.32 leaves a small
        // overhang.
        lamp.Lathe([new(0.14f, height), new(0.27f, height + 0.62f)], Matrix4x4.Identity, 6, 20);
    }
}
