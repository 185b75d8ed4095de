/*
 * Adds thirteen tapering leaves to the plain workbench, spiralled 2.4 radians apart. They go after
 * whatever the builder already holds, so the corner count taken before the first leaf is what
 * Smooth is given at the end.
 */
namespace Brackenride;

/// <summary>A rosette of thick, pointed leaves, knee-high.</summary>
static class Agave
{
    public static void Build(Workbenches work, Dice dice)
    {
        var plant = work.Plain;
        var mark = plant.Count;
        var green = Vector3.Lerp(Colors.Rgb(0x6E9A84), Colors.Rgb(0x8AB08A), dice.Next());
        for (var i = 0; i < 13; i++)
        {
            // The inner ones are the youngest: they stand upright.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // Runs from 1 for the first leaf down to 1 - 12/14 = 0.14 for the last, so the rise
            // below grows from 0.35 to 0.99.
            var (out01, length) = (1 - i / 14f, dice.Next(0.62f, 0.78f));
            var (outwards, across) = (new Vector3(cos, 0, sin), new Vector3(-sin, 0, cos));
            var rise = Vector3.UnitY * (1.1f - 0.75f * out01);
            Vector3 middle = (outwards * (0.5f * out01 + 0.06f) + rise * 0.5f) * length,
                tip = (outwards * (1.15f * out01 + 0.1f) + rise * 0.84f) * length, foot = outwards * 0.05f;
            plant.Paint = new Paint(green * dice.Next(0.86f, 1.1f), 0.6f);
            AddHalf(-1);
            AddHalf(1);

            void AddHalf(int side)
            {
                var (rim, start) = (middle + side * 0.085f * across + Vector3.UnitY * 0.035f, foot + side * 0.05f * across);
                // The second pair repeats the first with its corners in reverse order, which gives
                // the thin leaf a face on either side.
                plant.Quad(foot, start, rim, middle);
                plant.Triangle(middle, rim, tip);
                plant.Quad(middle, rim, start, foot);
                plant.Triangle(tip, rim, middle);
            }
        }
        plant.Smooth(mark, 20);
    }
}
