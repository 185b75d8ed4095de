/*
 * Builds the beast into work.Plain, its snout at +x and its back and eyes above the water at y =
 * 0. Dice choose the hide's colour and the bend of the tail. Body, ridges, eyes and nostrils then
 * follow, each in the paint set before it.
 */
namespace Brackenride;

/// <summary>Lies in the water like a log, and sees everything. The water stands at its origin.</summary>
static class Alligator
{
    public static void Build(Workbenches work, Dice dice)
    {
        const float half = 1.5f;
        var beast = work.Plain;
        var (hide, bend) = (new Paint(Vector3.Lerp(Colors.Rgb(0x5E6E3E), Colors.Rgb(0x6E6844), dice.Next()), 0.7f), dice.Next(-0.35f, 0.35f));
        beast.Paint = hide;
        // The sine is held at its end once t passes 1 / 1.12, about 0.89; beyond half a turn it
        // would go negative and pinch the snout.
        beast.Tube([new(-half, -0.06f, bend), new(-0.9f, -0.05f, 0.3f * bend), new(-0.3f, -0.04f, 0),
            new(0.35f, -0.04f, 0), new(0.75f, -0.03f, 0), new(1, 0, 0), new(half, -0.02f, 0)],
            static t => new Vector2(0.06f + 0.26f * MathF.Sin(MathF.PI * MathF.Min(1, t * 1.12f)) + 0.05f * t,
                0.05f + 0.13f * MathF.Sin(MathF.PI * MathF.Min(1, t * 1.1f)) + 0.03f * t), 9, rounded: true);
        beast.Paint = hide.Shaded(0.72f);
        for (var i = 0; i < 11; i++)
        {
            var along = i / 10f;
            var height = 0.06f + 0.06f * MathF.Sin(along * MathF.PI);
            // The last term of z lets the ridges follow the bent tail: 0.6 of bend at the first
            // pair, none at the last.
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
                beast.Box(new Vector3(0.09f, height, 0.035f), 0,
                    Poses.At(new Vector3(-1.25f + 1.75f * along, 0.02f + 0.1f * MathF.Sin(along * MathF.PI),
                        side * 0.07f + bend * (1 - along) * (1 - along) * 0.6f), new Vector3(0, 0, 12)));
        }
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            beast.Paint = hide;
            beast.Sphere(new Vector3(0.86f, 0.12f, side * 0.1f), new Vector3(0.08f, 0.07f, 0.06f), 7, 5);
            beast.Sphere(new Vector3(half, 0.03f, side * 0.05f), new Vector3(0.05f, 0.045f, 0.04f), 5, 4);
            beast.Paint = new Paint(0xF2D24A, 0.2f);
            beast.Sphere(new Vector3(0.9f, 0.13f, side * 0.135f), new Vector3(0.035f), 5, 4);
        }
    }
}
