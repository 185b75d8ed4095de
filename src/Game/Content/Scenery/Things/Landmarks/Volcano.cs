/*
 * Lofts a wide cone from rings whose outline is roughened by noise, colours it by height, and
 * strings five white puffs from above the crater along z. The loft has no caps, so the top stays
 * open.
 */
namespace Brackenride;

/// <summary>A green cone far out at sea, with a cloud on its top.</summary>
static class Volcano
{
    public static void Build(Workbenches work, Dice dice)
    {
        const int rings = 10, points = 28;
        const float height = 105, radius = 165, crater = 16;
        var cone = work.Plain;
        var mark = cone.Count;
        var outlines = new Vector3[rings + 1][];
        for (var ring = 0; ring <= rings; ring++)
        {
            var up = ring / (float)rings;
            // The power makes the flanks steeper towards the top: 165 at the foot, about 56
            // halfway up and 16 at the rim.
            var wide = crater + (radius - crater) * MathF.Pow(1 - up, 1.9f);
            outlines[ring] = Outlines.Ring(Vector3.UnitY * (height * up - 3), Vector3.UnitX, Vector3.UnitZ, wide, wide, points);
            // Y = 1 in the factor keeps each ring level while x and z are pushed out or in.
            for (var i = 0; i < points; i++)
                outlines[ring][i] *= new Vector3(1 + 0.16f * Noise.Gradient(i % points * 0.9f, up * 1.5f, points, 0, 3)) with { Y = 1 };
        }
        cone.Loft(outlines, 40, caps: false);
        // Without the noise, the first colour holds below 47.25 and the second above 84.
        cone.Tint(mark, static p => Vector3.Lerp(Colors.Rgb(0x3E7A4E), Colors.Rgb(0x7E6A68),
            Noise.SmoothStep(height * 0.45f, height * 0.8f, p.Y + 16 * Noise.Gradient(p.X * 0.04f, p.Z * 0.04f))));
        cone.Paint = new Paint(0xFFFFFF);
        for (var i = 0; i < 5; i++) cone.Sphere(new Vector3(0, height + 10 + i * 5, i * 17 - 6), new Vector3(14, 8 + i * 1.5f, 16 + i * 2), 10, 6);
    }
}
