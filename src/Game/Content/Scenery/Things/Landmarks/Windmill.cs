/*
 * Turns body, cap and gallery about the y axis, sets three windows into the wall facing +x, and
 * hangs four sails on a hub before it. The sails lie in a plane across x, each a quarter turn from
 * the next, from one rolled angle. Paint changes within the loop, so each sail sets its three
 * colours anew.
 */
namespace Brackenride;

/// <summary>A white windmill with a thatched cap, whose sails face the track.</summary>
static class Windmill
{
    public static void Build(Workbenches work, Dice dice)
    {
        const float height = 10, reach = 7.2f;
        var mill = work.Plain;
        mill.Paint = new Paint(0xF6F0E2, 0.95f);
        mill.Lathe([new(3.5f, -3), new(3.3f, 0), new(2.2f, height)], Matrix4x4.Identity, 12, 30);
        mill.Paint = new Paint(0x8A4E36, 0.9f);
        mill.Lathe([new(2.6f, height - 0.1f), new(2.4f, height + 0.9f), new(1.4f, height + 2.2f), new(0, height + 2.8f)], Matrix4x4.Identity, 12, 50);
        mill.Lathe([new(3.4f, 3.3f), new(4.1f, 3.3f), new(4.1f, 3.5f), new(3, 3.5f)], Matrix4x4.Identity, 12, 30);
        mill.Paint = new Paint(0x3E5A6A, 0.5f);
        // The wall draws in by 0.11 for each unit of height, so 2.7 further up a window must sit
        // 0.3 further back.
        for (var i = 0; i < 3; i++)
            mill.Box(new Vector3(0.5f, 1.1f, 0.8f), 0, Poses.At(new Vector3(3.05f - 0.3f * i, 1.8f + 2.7f * i, i == 0 ? 0 : 0.6f - 0.4f * i)));

        var hub = new Vector3(3.1f, height + 0.6f, 0);
        mill.Paint = new Paint(0x6A4A34, 0.9f);
        mill.Rod(new Vector3(0, height + 0.6f, 0), hub, 0.3f, 6);
        // Between 10 and 80 degrees, no sail stands upright or level.
        var turn = dice.Next(10, 80);
        for (var i = 0; i < 4; i++)
        {
            var (sin, cos) = MathF.SinCos((turn + 90 * i) / Vectors.DegreesPerRadian);
            // One runs along the sail and the other across it, at right angles in the same plane.
            Vector3 out01 = new(0, sin, cos), aside = new(0, cos, -sin);
            mill.Paint = new Paint(0x6A4A34, 0.9f);
            mill.Beam(hub, hub + out01 * reach, 0.2f, 0.2f, Vector3.UnitX, 0, splits: 1);
            mill.Paint = new Paint(0xFBF4E4, 0.95f);
            // Centred 0.75 aside and 1.3 wide, the cloth covers 0.1 to 1.4 on one side of its
            // pole.
            mill.Beam(hub + out01 * 1.5f + aside * 0.75f, hub + out01 * reach + aside * 0.75f, 0.06f, 1.3f, Vector3.UnitX, 0, splits: 1);
            mill.Paint = new Paint(0x9A6A44, 0.9f);
            for (var k = 0; k < 5 && mill.IsFine; k++)
            {
                // Five laths from 1.6 to 7.1 along the pole, moved 0.06 forward so that the cloth
                // doesn't hide them.
                var at = hub + out01 * (1.6f + k * (reach - 1.7f) / 4) + Vector3.UnitX * 0.06f;
                mill.Beam(at, at + aside * 1.4f, 0.06f, 0.09f, Vector3.UnitX, 0, splits: 1);
            }
        }
    }
}
