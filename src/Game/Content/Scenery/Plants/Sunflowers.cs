/*
 * Adds seven sunflowers to the plain workbench, each a stem with two leaves, a ring of petals and
 * a dark middle. Paint is state of the builder and holds for the shapes added after it, so each
 * colour has to be set before its shapes.
 */
namespace Brackenride;

/// <summary>A clump of low sunflowers. Those in front of the track turn their backs on it, to be seen.</summary>
static class Sunflowers
{
    public static void Build(Workbenches work, Dice dice)
    {
        var plants = work.Plain;
        for (var i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // The square root spaces the plants evenly over a disc: the first stands in the
            // middle, the last about 0.88 out.
            var (foot, size) = (new Vector3(cos, 0, sin) * (0.36f * MathF.Sqrt(i)), dice.Next(0.85f, 1.1f));
            var head = foot + new Vector3(dice.Next(-0.08f, 0.08f), 0.86f * size, dice.Next(-0.08f, 0.08f));
            plants.Paint = new Paint(0x6E9A3C, 0.9f);
            plants.Rod(foot, head, 0.025f, 4);
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
                plants.Sphere(Vector3.Lerp(foot, head, 0.45f + 0.1f * side) + new Vector3(0.03f, 0, side * 0.13f), new Vector3(0.07f, 0.02f, 0.14f), 6, 3);
            // Petals and middle share this pose, so they tilt together, by 38 to 66 degrees.
            var pose = Poses.At(head, new Vector3(dice.Next(-25, 25), 0, 52 + dice.Next(-14, 14)));
            plants.Paint = new Paint(dice.Pick([0xF8C22E, 0xFFD048, 0xF2B022]), 0.8f);
            plants.Lathe([new(0, -0.03f), new(0.23f * size, 0.05f), new(0.08f, 0.02f)], pose, 11, 10);
            plants.Paint = new Paint(0x5E3A20, 0.95f);
            plants.Lathe([new(0.1f, 0.01f), new(0.085f, 0.05f), new(0, 0.06f)], pose, 8);
        }
    }
}
