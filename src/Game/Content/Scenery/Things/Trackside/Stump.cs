/*
 * Turns a bark ring that widens towards the roots, closes it with a pale cut face, and strews four
 * split pieces round it.
 */
namespace Brackenride;

/// <summary>What is left of a tree, and some of its wood.</summary>
static class Stump
{
    public static void Build(Workbenches work, Dice dice)
    {
        var (bark, plain) = (work[SceneryStuff.Wood], work.Plain);
        var (radius, height) = (dice.Next(0.26f, 0.36f), dice.Next(0.26f, 0.36f));
        bark.Paint = new Paint(new Vector3(0.72f, 0.56f, 0.42f));
        bark.Lathe([new(radius * 1.7f, -0.4f), new(radius * 1.12f, 0.12f), new(radius, height)], Poses.At(Vector3.Zero), 10);
        plain.Paint = new Paint(0xEBC88E, 0.95f);
        // Starts 0.02 below the edge of the bark at the same radius, so no slit shows between bark
        // and cut face.
        plain.Lathe([new(radius, height - 0.02f), new(radius * 0.9f, height + 0.01f), new(0, height + 0.01f)], Poses.At(Vector3.Zero), 10);
        // Split wood lies where it fell.
        for (var i = 0; i < 4; i++)
        {
            // Steps of 1.7 with less than 1 added keep each piece at least 0.7 radians from the
            // one before it.
            var (sin, cos) = MathF.SinCos(i * 1.7f + dice.Next());
            plain.Paint = new Paint(dice.Pick([0xC49A66, 0xB0844E, 0x9A7048]), 0.95f);
            plain.Extrude([new(-0.08f, -0.06f), new(0.08f, -0.06f), new(0.02f, 0.1f)], 0.36f, 0,
                Poses.At(new Vector3(cos, 0, sin) * dice.Next(0.75f, 1), new Vector3(0, dice.Next(0, 180), 0)));
        }
    }
}
