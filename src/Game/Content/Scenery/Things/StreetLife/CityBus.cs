/*
 * Builds the bus from boxes and rods that run through its whole width or length, so that one shape
 * shows on two opposite sides. What has to be seen on top of something else reaches a little
 * further out than that. The front is at +z, with the pale lamps, and the red ones are at -z;
 * lamps and window posts come only with a fine model.
 */
namespace Brackenride;

/// <summary>A long bus, as every town has them. It stands along z.</summary>
static class CityBus
{
    public static void Build(Workbenches work, Dice dice)
    {
        const float length = 10.6f, half = 1.25f, floor = 0.34f, height = 2.95f;
        var bus = work.Plain;
        var (lower, mark) = (new Paint(dice.Pick([0x2F7F86, 0xC87A3A, 0x5A7AA0]), 0.25f), bus.Count);
        bus.Paint = new Paint(0xF2ECDC, 0.25f);
        bus.Box(new Vector3(2 * half, height - floor, length), 0.14f, Poses.At(new Vector3(0, (height + floor) / 2, 0)));
        bus.Paint = lower;
        // Stands out by 0.01 on either side, but is 0.2 shorter than the body, so the band does
        // not show at front and back.
        bus.Box(new Vector3(2 * half + 0.02f, 0.72f, length - 0.2f), 0.02f, Poses.At(new Vector3(0, floor + 0.4f, 0)));
        bus.Paint = new Paint(0x2C3C46, 0.08f);
        // Two boxes make the windows. This one is wider than the body but shorter, so it shows
        // only at the sides; the next is narrower but 0.03 longer, and shows only at the ends.
        bus.Box(new Vector3(2 * half + 0.03f, 1, length - 0.9f), 0, Poses.At(new Vector3(0, 1.86f, 0)));
        bus.Box(new Vector3(2 * half - 0.3f, 1.3f, length + 0.03f), 0, Poses.At(new Vector3(0, 1.72f, 0)));
        bus.Paint = new Paint(0xFFB848, 0.4f, glow: 0.5f);
        bus.Box(new Vector3(1.5f, 0.22f, 0.04f), 0, Poses.At(new Vector3(0, 2.58f, length / 2 + 0.01f)));
        bus.Box(new Vector3(0.04f, 0.2f, 1.3f), 0, Poses.At(new Vector3(half + 0.01f, 2.6f, length / 2 - 1.2f)));
        bus.Paint = new Paint(0xD8D4C8, 0.6f);
        foreach (var z in (ReadOnlySpan<float>)[-2.6f, 1.8f]) bus.Box(new Vector3(1.6f, 0.26f, 2.2f), 0.06f, Poses.At(new Vector3(0, height + 0.1f, z)));
        if (work.IsFine)
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                // Posts between the windows, and passengers behind these.
                for (var i = 0; i < 7; i++)
                {
                    bus.Paint = new Paint(0xE4DECE, 0.3f);
                    // The post ends at 1.277 and the glass at 1.265, so it stays in front. Seven
                    // of them go from z = -4.2 to 4.2.
                    bus.Box(new Vector3(0.03f, 1.02f, 0.07f), 0, Poses.At(new Vector3(side * (half + 0.012f), 1.86f, (i - 3) * 1.4f)));
                }
                bus.Paint = new Paint(0xFFF2D0, 0.2f, glow: 0.25f);
                bus.Box(new Vector3(0.3f, 0.18f, 0.05f), 0, Poses.At(new Vector3(side * 0.9f, 0.74f, length / 2 + 0.01f)));
                bus.Paint = new Paint(0xD8281E, 0.2f, glow: 0.2f);
                bus.Box(new Vector3(0.2f, 0.34f, 0.05f), 0, Poses.At(new Vector3(side * 0.95f, 0.9f, -length / 2 - 0.01f)));
            }
        // Three rods for each axle go right through the bus, each thinner and longer than the one
        // before: 0.015, 0.03 and 0.05 past the side. Without these steps the wider ones would
        // cover the rest. The tyre's centre is as high as its radius, 0.46, so it touches the
        // ground.
        foreach (var z in (ReadOnlySpan<float>)[-2.9f, 3.2f])
        {
            bus.Paint = new Paint(0x1E2022, 0.95f);
            bus.Rod(new Vector3(-half - 0.015f, 0.5f, z), new Vector3(half + 0.015f, 0.5f, z), 0.56f, 14);
            bus.Paint = new Paint(0x2A2A2E, 0.9f);
            bus.Rod(new Vector3(-half - 0.03f, 0.46f, z), new Vector3(half + 0.03f, 0.46f, z), 0.46f, 14);
            bus.Paint = new Paint(0xB8BEC4, 0.4f, 0.4f);
            bus.Rod(new Vector3(-half - 0.05f, 0.46f, z), new Vector3(half + 0.05f, 0.46f, z), 0.24f, 10);
        }
    }
}
