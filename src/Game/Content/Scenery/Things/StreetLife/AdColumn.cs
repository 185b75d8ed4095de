/*
 * Turns a foot and a cap on the lathe and closes the gap between them with twelve upright sides in
 * poster colours.
 */
namespace Brackenride;

/// <summary>A column that is pasted all round with what is on in town.</summary>
static class AdColumn
{
    static readonly int[] _posters = [0xE8B04A, 0x2E7F8E, 0xF0E4CC, 0xB85A50, 0x6E8E5A, 0x7A5A8E, 0xE89A6A];

    public static void Build(Workbenches work, Dice dice)
    {
        const int sides = 12;
        const float radius = 0.62f;
        var column = work.Plain;
        column.Paint = new Paint(0x3E5A52, 0.5f);
        column.Lathe([new(0, -0.2f), new(0.74f, -0.2f), new(0.72f, 0.3f), new(radius, 0.42f), new(0, 0.42f)], Matrix4x4.Identity, sides);
        column.Lathe([new(0, 2.75f), new(0.76f, 2.75f), new(0.74f, 2.95f), new(0.4f, 3.25f), new(0.08f, 3.4f), new(0, 3.6f)], Matrix4x4.Identity, sides);
        var mark = column.Count;
        // Each strip is two sides wide and gets two posters: the first from 0.42 up to somewhere
        // between 1.2 and 2, the second from there to 2.75, which is past 2.7 and so ends the
        // loop.
        for (var i = 0; i < sides; i += 2)
            for (var (y, isFirst) = (0.42f, true); y < 2.7f; isFirst = false)
            {
                var next = isFirst ? dice.Next(1.2f, 2) : 2.75f;
                column.Paint = new Paint(dice.Pick(_posters), 0.85f);
                for (var k = i; k < i + 2; k++) column.Quad(At(k, y), At(k, next), At(k + 1, next), At(k + 1, y));
                y = next;
            }
        // Only what came after the mark, the posters, is turned outwards and smoothed here; foot
        // and cap stay as the lathe left them.
        column.FaceOutwards(mark);
        column.Smooth(mark, 50);

        static Vector3 At(int side, float y)
        {
            var (sin, cos) = MathF.SinCos(side * MathF.Tau / sides);
            return new Vector3(cos * radius, y, sin * radius);
        }
    }
}
