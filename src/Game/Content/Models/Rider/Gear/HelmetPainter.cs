/*
 * Computes a helmet's texture texel by texel: Paint turns u and v back into places on the shell,
 * picks one of the designs, then lays the chin line and the number over it. Shapes are given to
 * Over as amounts that are positive inside them, and later layers cover earlier ones.
 */
using static Brackenride.Brush;

namespace Brackenride;

/// <summary>Paints helmets: a design, a thin line round the chin, and the number at both sides.</summary>
static class HelmetPainter
{
    public static Texture Paint(HelmetLook look)
    {
        Vector3 main = Colors.Rgb(look.Main), light = Colors.Rgb(look.Light), accent = Colors.Rgb(look.Accent), dark = Colors.Rgb(look.Dark);
        // The mask is made when the first texel asks for it, and then shared by the rest.
        var number = new Lazy<TextMask>(() => new TextMask(look.Number, size: 160));
        return Texture.Paint($"helmet {look.Name}", ModelQualities.TextureSize(1024), ModelQualities.TextureSize(512), (u, v) =>
        {
            // 0 is the face and 1 the back of the head; y is the height above its middle.
            var side = MathF.Abs(u - 0.5f) * 2;
            var y = (0.5f - v) * 0.32f;
            // Sideways distance from the middle plane, narrowing to the crown. Max keeps the root
            // valid at the texture's edges, where y reaches 0.16 and the term falls below zero.
            var across = MathF.Sin((u - 0.5f) * MathF.Tau) * 0.13f * MathF.Sqrt(MathF.Max(0, 1 - y * y / 0.0222f));
            var color = look.Pattern switch
            {
                HelmetPattern.Stripe => Stripe(across),
                HelmetPattern.Flames => Flames(side, y),
                HelmetPattern.Chequers => Chequers(side, y),
                HelmetPattern.Halves => Over(Over(main, accent, across), light, 0.004f - MathF.Abs(across)),
                _ => Bands(side, y),
            };
            var chin = y + 0.075f - 0.11f * (side - 0.30f);
            color = Over(color, accent, 0.0035f - MathF.Abs(chin - 0.010f));
            // Centred at side 0.66 and height -0.030. The sign makes the number read forwards on
            // both halves, as side falls with growing u on one of them.
            var ink = number.Value.At((side - 0.66f) / 0.20f * (u > 0.5f ? 1 : -1) + 0.5f, 0.5f - (y + 0.030f) / 0.052f);
            color = Over(color, look.Pattern is HelmetPattern.Bands or HelmetPattern.Chequers ? dark : light,
                ink * Noise.SmoothStep(0.014f, 0.018f, chin) - 0.5f, 0.5f);
            return new Texel(color * (1 + 0.02f * Noise.Fractal(u * 60, v * 30, 3)), 0.16f);
        }, relief: 1, wraps: false);

        Vector3 Bands(float side, float y)
        {
            var crown = y - 0.045f - 0.10f * (side - 0.45f);
            var chin = y + 0.075f - 0.11f * (side - 0.30f);
            var color = Over(Over(light, main, crown - 0.006f), accent, 0.0055f - MathF.Abs(crown + 0.020f));
            color = Over(color, main, -chin - 0.012f);
            return y > 0.105f ? Over(color, light, 0.012f - side * 0.30f, 0.002f) : color;
        }

        Vector3 Stripe(float across) =>
            Over(Over(main, light, 0.030f - MathF.Abs(across)), accent, 0.0035f - MathF.Abs(MathF.Abs(across) - 0.040f));

        Vector3 Flames(float side, float y)
        {
            var tongue = 0.5f + 0.5f * MathF.Sin(y * 92 + 0.9f * MathF.Sin(side * 9));
            // The tongues reach from side 0.26 to 0.72. The light core needs inside above 0.18,
            // and the dark layer sticks out a little as an outline.
            var inside = 0.26f + 0.46f * tongue * tongue - side;
            return Over(Over(Over(main, dark, inside * 0.05f + 0.0015f), accent, inside * 0.05f), light, inside * 0.05f - 0.009f);
        }

        Vector3 Chequers(float side, float y)
        {
            const float field = 0.024f;
            // The sum is taken before the &, so its lowest bit alternates the squares, below zero
            // too.
            var isLight = ((int)MathF.Floor(side * 0.40f / field) + (int)MathF.Floor(y / field) & 1) == 0;
            var edge = (side - 0.46f) * 0.40f + 0.25f * y;
            return Over(Over(main, isLight ? light : dark, edge), accent, 0.004f - MathF.Abs(edge));
        }
    }
}
