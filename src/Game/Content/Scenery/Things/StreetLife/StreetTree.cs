/*
 * Sets a square tub with a mound of green and flowers at the origin. Build also plants a tree in
 * it, rooted at 0.4, below the top of the mound, so that the foot of the trunk is hidden.
 */
namespace Brackenride;

/// <summary>A tree in a tub of stone, with flowers at its foot.</summary>
static class StreetTree
{
    static readonly int[] _leaves = [0x86B04C, 0x9CB84C, 0x7CA648, 0xA8B050], _flowers = [0xF2C64A, 0xE88A9A, 0xF4EEE0, 0x9A7AC8];

    public static void Build(Workbenches work, Dice dice)
    {
        AddTub(work, 1.5f, dice);
        work.Plant(TreeKind.Leafy, dice.Pick(_leaves), new Vector3(0, 0.4f, 0), dice.Next(4.2f, 5.6f), dice, work.IsFine ? 0.55f : 0.4f);
    }

    /// <summary>Only flowers: it hides nothing.</summary>
    public static void BuildFlowers(Workbenches work, Dice dice) => AddTub(work, 1.1f, dice);

    static void AddTub(Workbenches work, float size, Dice dice)
    {
        var tub = work.Plain;
        tub.Paint = new Paint(0xD8CAB0, 0.9f);
        tub.Box(new Vector3(size, 0.5f, size), 0.04f, Poses.At(new Vector3(0, 0.22f, 0)));
        tub.Paint = new Paint(0x5E7A36, 0.95f);
        tub.Sphere(new Vector3(0, 0.42f, 0), new Vector3(size * 0.44f, 0.2f, size * 0.44f), 8, 4);
        var count = work.IsFine ? 11 : 5;
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // The root spreads the flowers evenly over the disc, and as the share stays below 1,
            // they keep within 0.42 of the size.
            var away = MathF.Sqrt((i + 0.6f) / count) * size * 0.42f;
            // Runs through the colours as 2, 1, 0, 2, 0, 1 and so on.
            tub.Paint = new Paint(_flowers[i % 3 == 0 ? 2 : i % 2], 0.8f);
            // Flowers sink towards the rim, as the mound does.
            tub.Sphere(new Vector3(cos * away, 0.63f - 0.2f * away, sin * away), new Vector3(0.085f), 5, 3);
        }
    }
}
