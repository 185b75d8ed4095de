/*
 * Sets posts at the given feet and links each to the one before, so the feet must come in order
 * along the fence. AddRopes hangs a plain rope between low posts; AddPennants uses tall poles and
 * has AddLine hang cloth, or glowing bulbs when it is dark. Both kinds of line get their curve
 * from Hanging.
 */
namespace Brackenride;

/// <summary>Posts with a rope between them, or high above with pennants, which are coloured bulbs in the dark.</summary>
static class Fence
{
    const float PostHeight = 0.95f, PoleHeight = 3.6f;

    static readonly int[] _bulbs = [0xFFC860, 0xFF7A50, 0xFFC860, 0x6AD0C0];

    public static void AddRopes(MeshBuilder wood, MeshBuilder ropes, ReadOnlySpan<Vector3> feet, Dice dice)
    {
        ropes.Paint = new Paint(0xD9CBA8);
        // Has no meaning until the first post has set it, hence the tests for i > 0. A single foot
        // gives a post without a rope, and no feet give nothing.
        var last = Vector3.Zero;
        for (var i = 0; i < feet.Length; i++)
        {
            var top = feet[i] + new Vector3(dice.Next(-0.05f, 0.05f), PostHeight, dice.Next(-0.06f, 0.06f));
            wood.Paint = new Paint(new Vector3(0.82f, 0.66f, 0.48f) * dice.Next(0.85f, 1.1f));
            // Starts 0.3 below the foot, so that a leaning post on a slope doesn't show its lower
            // end.
            wood.Beam(feet[i] - Vector3.UnitY * 0.3f, top, 0.085f, 0.085f, Vector3.UnitX, uvScale: 0.5f);
            var knot = top - Vector3.UnitY * 0.1f;
            if (i > 0) ropes.Tube(Hanging(last, knot, 0.16f, 5), 0.013f, 3);
            last = knot;
        }
    }

    public static void AddPennants(MeshBuilder wood, MeshBuilder cloth, ReadOnlySpan<Vector3> feet, int[] colors, Dice dice, bool isDark)
    {
        var last = Vector3.Zero;
        for (var i = 0; i < feet.Length; i++)
        {
            var top = feet[i] + new Vector3(0, PoleHeight + dice.Next(-0.2f, 0.2f), dice.Next(-0.05f, 0.05f));
            wood.Paint = new Paint(new Vector3(0.9f, 0.76f, 0.58f));
            wood.Rod(feet[i] - Vector3.UnitY * 0.3f, top, 0.05f, 7, 0.035f);
            if (i > 0) AddLine(cloth, last, top - Vector3.UnitY * 0.08f, colors, dice, isDark);
            last = top - Vector3.UnitY * 0.08f;
        }
    }

    /// <summary>
    /// By day colors must hold at least one entry, as the index wraps round its length; in the dark
    /// _bulbs takes its place.
    /// </summary>
    static void AddLine(MeshBuilder cloth, Vector3 from, Vector3 to, int[] colors, Dice dice, bool isDark)
    {
        // One pennant to about 0.42 of distance: poles 5 apart give 11 pieces, and so 12 points.
        var line = Hanging(from, to, 0.55f, (int)(Vector3.Distance(from, to) / 0.42f));
        cloth.Paint = new Paint(0xE9E4DA);
        cloth.Tube(line, 0.007f, 3);
        for (var i = 0; i + 1 < line.Length; i++)
        {
            if (isDark)
            {
                cloth.Paint = new Paint(_bulbs[i % _bulbs.Length], 0.4f, glow: 1.1f);
                cloth.Sphere(line[i] - Vector3.UnitY * 0.07f, new Vector3(0.05f, 0.07f, 0.05f), 5, 3);
                continue;
            }
            // Leaves 8 percent free at both ends of a piece, so that neighbouring pennants don't
            // touch.
            Vector3 a = Vector3.Lerp(line[i], line[i + 1], 0.08f), b = Vector3.Lerp(line[i], line[i + 1], 0.92f);
            var tip = (a + b) / 2 + new Vector3(dice.Next(-0.1f, 0.08f), -0.40f, dice.Next(-0.05f, 0.05f));
            cloth.Paint = new Paint(colors[i % colors.Length], 0.85f);
            var mark = cloth.Count;
            // Two triangles with opposite order of corners give the cloth a front and a back.
            cloth.Triangle(a, tip, b);
            cloth.Triangle(a, b, tip);
            cloth.Smooth(mark, 20);
        }
    }

    static Vector3[] Hanging(Vector3 from, Vector3 to, float sag, int pieces)
    {
        var line = new Vector3[pieces + 1];
        for (var i = 0; i <= pieces; i++)
        {
            var share = i / (float)pieces;
            // A parabola under the straight line: 4 * share * (1 - share) is 0 at both ends and 1
            // in the middle. With a sag of 0.55 it drops 0.41 at a quarter and 0.55 halfway, also
            // between ends of different height. pieces must be at least 1, as share divides by it.
            line[i] = Vector3.Lerp(from, to, share) - Vector3.UnitY * (sag * 4 * share * (1 - share));
        }
        return line;
    }
}
