/*
 * Turns basin, stem and bowl on the lathe, lays flat discs of water into them and lets four
 * streams fall from bowl to basin. Streams and splashes are placed by the two heights water and
 * bowl.
 */
namespace Brackenride;

/// <summary>A basin of stone on a square, with water that falls into it from a bowl.</summary>
static class Fountain
{
    public static void Build(Workbenches work, Dice dice)
    {
        const float water = 0.4f, bowl = 1.02f;
        var fountain = work.Plain;
        fountain.Paint = new Paint(0xC4B49A, 0.9f);
        fountain.Lathe([new(2.1f, -0.3f), new(2.1f, 0.14f), new(1.72f, 0.14f), new(1.62f, 0.2f), new(1.66f, 0.52f),
            new(1.74f, 0.6f), new(1.46f, 0.6f), new(1.44f, 0.3f)], Matrix4x4.Identity, 8, 20);
        fountain.Lathe([new(0.3f, 0.2f), new(0.17f, 0.5f), new(0.16f, 0.8f), new(0.62f, bowl),
            new(0.62f, bowl + 0.05f), new(0.52f, bowl), new(0, bowl - 0.05f)], Matrix4x4.Identity, 10, 30);
        fountain.Paint = new Paint(0x4E98A8, 0.1f);
        // The basin's inner wall is at about 1.45 here, so a disc of 1.48 ends inside the stone
        // and leaves no gap. It needs the basin's 8 sides for the corners to match.
        fountain.Lathe([new(1.48f, water), new(0, water)], Matrix4x4.Identity, 8);
        fountain.Lathe([new(0.56f, bowl + 0.02f), new(0, bowl + 0.02f)], Matrix4x4.Identity, 10);
        fountain.Paint = new Paint(0xE4F2F4, 0.2f);
        for (var i = 0; i < 4; i++)
        {
            // The half step puts the streams at 45, 135, 225 and 315 degrees.
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.PI / 2);
            var outwards = new Vector3(cos, 0, sin);
            fountain.Tube([outwards * 0.58f + Vector3.UnitY * (bowl + 0.04f), outwards * 0.76f + Vector3.UnitY * (bowl - 0.06f),
                outwards * 0.9f + Vector3.UnitY * water], static t => new Vector2(0.03f + 0.04f * t), 4);
            fountain.Lathe([new(0.24f, water + 0.01f), new(0, water + 0.05f)], Poses.At(outwards * 0.9f), 7);
        }
    }
}
