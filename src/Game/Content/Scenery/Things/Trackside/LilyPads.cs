/*
 * Spreads eleven flat leaves in a spiral, the first in the middle and the last about 1.74 away,
 * just above height 0. Leaves 0, 4 and 8 carry a flower.
 */
namespace Brackenride;

/// <summary>Leaves that float on still water, and a few flowers among them.</summary>
static class LilyPads
{
    public static void Build(Workbenches work, Dice dice)
    {
        var pads = work.Plain;
        for (var i = 0; i < 11; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var place = new Vector3(cos, 0, sin) * (0.55f * MathF.Sqrt(i)) + Vector3.UnitY * 0.012f;
            var radius = dice.Next(0.2f, 0.38f);
            pads.Paint = new Paint(Vector3.Lerp(Colors.Rgb(0x4E8A3C), Colors.Rgb(0x8AAA4A), dice.Next()), 0.5f);
            var mark = pads.Count;
            // Seven triangles of an eighth of a turn each leave the notch of the leaf open.
            for (var k = 0; k < 7; k++) pads.Triangle(place, Rim(k + 1), Rim(k));
            foreach (ref var corner in pads.From(mark)) corner.Normal = Vector3.UnitY;
            if (i % 4 > 0) continue;
            pads.Paint = new Paint(i % 8 == 0 ? 0xF8E6F0 : 0xF2A0C0, 0.8f);
            pads.Lathe([new(0, 0), new(0.13f, 0.12f), new(0.02f, 0.08f)], Poses.At(place), 6, 10);

            Vector3 Rim(int step)
            {
                // Adding i to the angle turns the notch of each leaf another way.
                var (ahead, aside) = MathF.SinCos(i + step * MathF.Tau / 8);
                return place + new Vector3(aside, 0, ahead) * radius;
            }
        }
    }
}
