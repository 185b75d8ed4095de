/*
 * Sets five cushions in a row along z and sticks flower stalks into each, as thin two-sided
 * triangles that lean outwards.
 */
namespace Brackenride;

/// <summary>A short row of lavender in bloom.</summary>
static class Lavender
{
    public static void Build(Workbenches work, Dice dice)
    {
        var plants = work.Plain;
        for (var i = 0; i < 5; i++)
        {
            var foot = new Vector3(dice.Next(-0.1f, 0.1f), 0.12f, (i - 2) * 0.62f);
            plants.Paint = new Paint(0x7E9468, 0.95f);
            plants.Sphere(foot, new Vector3(0.34f, 0.26f, 0.34f), 8, 4);
            var stalks = work.IsFine ? 22 : 9;
            for (var k = 0; k < stalks; k++)
            {
                var (sin, cos) = MathF.SinCos(k * 2.4f);
                // The root spreads the stalks evenly over the round cushion; without it they would
                // crowd in the middle.
                var out01 = MathF.Sqrt((k + 0.5f) / stalks);
                Vector3 root = foot + new Vector3(cos * 0.26f * out01, 0.26f - 0.14f * out01, sin * 0.26f * out01),
                    way = new Vector3(cos * 0.55f * out01, 1, sin * 0.55f * out01) * dice.Next(0.26f, 0.36f);
                plants.Paint = new Paint(dice.Pick([0x8A62CC, 0x9A74D8, 0x7654B8]), 0.9f);
                var (tip, mark) = (root + way, plants.Count);
                // Coarse plants have 9 stalks instead of 22, so these are wider to keep the row
                // full.
                var across = new Vector3(0, 0, work.IsFine ? 0.05f : 0.09f);
                plants.Triangle(root - across, root + across, tip);
                plants.Triangle(root + across, root - across, tip);
                // Both faces get the stalk's own direction as normal, so front and back are lit
                // alike.
                foreach (ref var corner in plants.From(mark)) corner.Normal = Vector3.Normalize(way + new Vector3(0.2f, 0.2f, 0));
            }
        }
    }
}
