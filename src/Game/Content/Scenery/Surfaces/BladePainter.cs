/*
 * Computes the colour and opacity of a meadow texture one texel at a time. Paint finds the strip
 * that u falls in, stretches it to 0 to 1 and hands it to Grass or Flower, which test the point
 * against each blade or stem. The blades are grown once per painter from fixed seeds, so the
 * picture comes out the same each time.
 */
namespace Brackenride;

/// <summary>Paints what grows on a meadow, side by side: short grass, long grass with ears, flowers. Blades stand on v = 0.</summary>
sealed class BladePainter
{
    /// <summary>Where each plant begins in the texture, and how wide it is.</summary>
    public static readonly (float From, float Width) ShortGrass = (0, 0.5f), LongGrass = (0.5f, 0.25f), Flowers = (0.75f, 0.25f);

    /// <summary>
    /// Root, Bend and Width are measured across one strip, from 0 to 1, and Height along v.
    /// </summary>
    readonly record struct Blade(float Root, float Bend, float Height, float Width, float Light);

    readonly Blade[] _short = Grow(44, 0.35f, 0.97f, 0.016f, fan: 0.34f, 3), _long = Grow(36, 0.4f, 0.97f, 0.017f, fan: 0.28f, 5),
        _stems = Grow(9, 0.45f, 0.85f, 0.012f, fan: 0.30f, 7);

    /// <summary>
    /// The borders and factors here must agree with the strips declared above. For example, u = 0.6
    /// lies in the long grass at (0.6 - 0.5) * 4 = 0.4.
    /// </summary>
    public Texel Paint(float u, float v) =>
        u < 0.5f ? Grass(_short, u * 2, v, hasEars: false) : u < 0.75f ? Grass(_long, (u - 0.5f) * 4, v, hasEars: true) : Flower((u - 0.75f) * 4, v);

    /// <param name="fan">How far the outermost blades bend outwards from the root that they share.</param>
    static Blade[] Grow(int count, float lowest, float highest, float width, float fan, int seed)
    {
        const float rootWidth = 0.09f;
        var dice = new Dice(seed);
        var blades = new Blade[count];
        for (var i = 0; i < count; i++)
        {
            var aside = dice.Next(-1, 1);
            // One number from -1 to 1 sets both root and bend, so blades fan outwards without
            // crossing much, and the outermost are 45 % shorter. Light rises with i because later
            // blades are painted over earlier ones.
            blades[i] = new Blade(0.5f + rootWidth * aside, fan * aside + dice.Next(-0.05f, 0.05f),
                dice.Next(lowest, highest) * (1 - 0.45f * MathF.Abs(aside)), width * dice.Next(0.7f, 1.3f),
                0.82f + 0.26f * i / count + dice.Next(-0.06f, 0.06f));
        }
        return blades;
    }

    static Texel Grass(Blade[] blades, float x, float y, bool hasEars)
    {
        // Empty texels keep this green too, so that filtering does not draw a dark rim round the
        // blades.
        var color = Colors.Rgb(0x7FA63F);
        var alpha = 0f;
        foreach (var blade in blades)
        {
            if (y > blade.Height) continue;
            var up = y / blade.Height;
            // Half the blade's width, from 1.15 times at the root to 0.15 times at the tip.
            var width = blade.Width * (1.15f - up);
            // The sine runs through half a turn from 0.78 to the tip, so an ear is thickest at
            // 0.89 of the height.
            if (hasEars && up > 0.78f) width = blade.Width * 1.5f * MathF.Sin((up - 0.78f) / 0.22f * MathF.PI) + 0.004f;
            // The bend grows with the square of the height: a blade leaves its root upright and
            // leans most at its tip.
            var off = x - blade.Root - blade.Bend * up * up;
            if (MathF.Abs(off) > width) continue;
            var leaf = Vector3.Lerp(Colors.Rgb(0x6C9638), Colors.Rgb(0xB6CF62), up) * blade.Light * (off > 0 ? 1.06f : 0.94f);
            color = hasEars && up > 0.78f ? Colors.Rgb(0xD2CC88) * blade.Light : leaf;
            // The loop goes on after a hit, so the last blade that covers the point wins.
            alpha = 1;
        }
        return new Texel(color, 0.8f, Alpha: alpha);
    }

    Texel Flower(float x, float y)
    {
        var color = new Vector3(0.55f, 0.7f, 0.35f);
        var alpha = 0f;
        foreach (var stem in _stems)
        {
            // Held at 1 above the stem's end, while the flower's own position is measured from
            // that end.
            var up = MathF.Min(1, y / stem.Height);
            if (y <= stem.Height && MathF.Abs(x - stem.Root - stem.Bend * up * up) < 0.006f) (color, alpha) = (new Vector3(0.62f, 0.85f, 0.45f), 1);
            // Petals round a yellow middle, a little flattened as one looks down on them.
            var way = new Vector2(x - stem.Root - stem.Bend, (y - stem.Height) * 2.6f);
            var distance = way.Length() / (7 * stem.Width);
            // Six petals, whose edge swings between 0.56 and 1 of the radius; the root's position
            // turns each flower differently.
            var petals = 0.78f + 0.22f * MathF.Cos(MathF.Atan2(way.Y, way.X) * 6 + stem.Root * 20);
            if (distance > petals) continue;
            (color, alpha) = (distance < 0.28f ? new Vector3(0.95f, 0.75f, 0.25f) : new Vector3(stem.Light * (0.8f + 0.2f * distance)), 1);
        }
        return new Texel(Vector3.Min(color, Vector3.One), 0.8f, Alpha: alpha);
    }
}
