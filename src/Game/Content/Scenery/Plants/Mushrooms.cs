/*
 * Turns five toadstools on the lathe, each upright at the origin and then shrunk, tilted and moved
 * into a loose spiral.
 */
namespace Brackenride;

/// <summary>Fly agarics in the moss.</summary>
static class Mushrooms
{
    public static void Build(Workbenches work, Dice dice)
    {
        var group = work.Plain;
        for (var i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var (size, mark) = (dice.Next(0.26f, 0.46f), group.Count);
            group.Paint = new Paint(0xF4ECDA, 0.9f);
            group.Lathe([new(0.2f, -0.1f), new(0.13f, 0.3f), new(0.1f, 0.8f), new(0.24f, 0.72f), new(0.1f, 0.9f)], Matrix4x4.Identity, 8, 40);
            group.Paint = new Paint(0xD8382A, 0.4f);
            group.Lathe([new(0.08f, 0.86f), new(0.52f, 0.78f), new(0.44f, 1), new(0.24f, 1.14f), new(0, 1.19f)], Matrix4x4.Identity, 11, 50);
            group.Paint = new Paint(0xFFF8EC, 0.8f);
            // The spots are left out altogether on coarse benches.
            for (var k = 0; k < 7 && work.IsFine; k++)
            {
                var (aside, ahead) = MathF.SinCos(k * 2.4f);
                var away = 0.16f * MathF.Sqrt(k);
                // Follows the cap's curve: the last spot lies 0.39 out and so sinks from 1.19 to
                // 1.03.
                group.Sphere(new Vector3(aside * away, 1.19f - 1.05f * away * away, ahead * away), new Vector3(0.055f, 0.03f, 0.055f), 5, 3);
            }
            // Moves only what was added since this one's mark. The first stays in the middle and
            // the fifth stands 0.6 away.
            group.Move(mark, Matrix4x4.CreateScale(size) * Poses.At(new Vector3(cos, 0, sin) * (0.3f * MathF.Sqrt(i)),
                new Vector3(dice.Next(-9, 9), 0, dice.Next(-9, 9))));
        }
    }
}
