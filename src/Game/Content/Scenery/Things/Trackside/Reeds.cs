/*
 * Scatters thin two-sided blades over an oval bed, with a brown head on every third one; a coarse
 * mesh gets fewer but wider blades.
 */
namespace Brackenride;

/// <summary>A thicket of reeds that stands in shallow water.</summary>
static class Reeds
{
    public static void Build(Workbenches work, Dice dice)
    {
        var reeds = work.Plain;
        var count = reeds.IsFine ? 46 : 18;
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // The square root spreads the blades evenly over the area; without it they would crowd
            // in the middle. The 0.5 keeps the first one off the centre.
            var away = 1.1f * MathF.Sqrt((i + 0.5f) / count);
            var foot = new Vector3(cos * away, -0.4f, sin * away * 1.7f);
            var height = dice.Next(1.3f, 2.5f);
            var tip = foot + new Vector3(dice.Next(-0.35f, 0.35f), height, dice.Next(-0.45f, 0.45f));
            var across = new Vector3(0, 0, reeds.IsFine ? 0.035f : 0.07f);
            reeds.Paint = new Paint(Vector3.Lerp(Colors.Rgb(0x7C9A48), Colors.Rgb(0xC2BC70), dice.Next()), 0.9f);
            var mark = reeds.Count;
            reeds.Triangle(foot - across, foot + across, tip);
            reeds.Triangle(foot + across, foot - across, tip);
            // Both windings get one shared normal, so a blade is lit alike from either side.
            foreach (ref var corner in reeds.From(mark)) corner.Normal = Vector3.Normalize(new Vector3(0.5f, 0.8f, 0.2f));
            if (i % 3 > 0) continue;
            reeds.Paint = new Paint(0x6E4428, 0.95f);
            // At 0.93 of the way up, the blade's tip ends inside the head.
            var head = Vector3.Lerp(foot, tip, 0.93f);
            reeds.Beam(head, head + Vector3.UnitY * 0.28f, 0.07f, 0.07f, Vector3.UnitX, 0, splits: 1);
        }
    }
}
