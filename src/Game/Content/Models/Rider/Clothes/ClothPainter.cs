/*
 * Turns the look of a jersey or trousers into a texture, one texel at a time. Each Paint hands
 * over a function that asks Within which piece of cloth a point belongs to, and how far round and
 * along that piece it lies. The pattern classes give the base colour there, local functions lay
 * lettering, cuffs and knee pads over it, and Cloth adds weave, dust and relief. Later layers
 * cover earlier ones, so their order matters.
 */
namespace Brackenride;

/// <summary>Paints jerseys and trousers: colours, seams and lettering, with a weave and fine wrinkles in the relief.</summary>
static class ClothPainter
{
    const float Edge = 0.004f;

    public static Texture Paint(JerseyLook look)
    {
        Vector3 dark = Colors.Rgb(look.Dark), light = Colors.Rgb(look.Light);
        var design = new JerseyPatterns(look);
        // Both masks are lazy: letters are only drawn once a texel asks for them, which designs
        // without a word never do.
        var number = new Lazy<TextMask>(() => new TextMask(look.Number, size: 300));
        var word = new Lazy<TextMask>(() => new TextMask(look.Word, size: 160, spacing: 5));
        // The sleeve is asked first, so it wins where both areas claim a point. What neither
        // claims becomes plain light colour.
        return Texture.Paint($"jersey {look.Name}", ModelQualities.TextureSize(2048), ModelQualities.TextureSize(1024), (u, v) =>
            Within(RiderClothes.Sleeve, u, v, out var around, out var along) ? Cloth(Sleeve(around, along), u, v, SleeveWrinkles(around, along)) :
            Within(RiderClothes.Body, u, v, out around, out along)
                ? Cloth(Body(around, along), u, v, Noise.Fractal(around * 7, along * 10, 4, 7, 0, 3) * Noise.SmoothStep(0.9f, 0.3f, along))
                :
            new Texel(light, 0.85f), relief: 1.7f, wraps: false);

        Vector3 Body(float around, float along)
        {
            var color = Over(design.Body(around, along), light, along - 0.93f);
            if (!design.HasWord) return color;
            // Centred on the back, at 0.75 round and 0.44 up. The height is turned over because
            // along grows upwards: 0.56 gives 0 in the mask and 0.32 gives 1. Taking off a half
            // puts the edge of each letter at zero, where Over changes colour.
            color = Over(color, light, number.Value.At((around - 0.75f) / 0.17f + 0.5f, 0.5f - (along - 0.44f) / 0.24f) - 0.5f, 0.5f);
            return Over(color, light, word.Value.At((0.25f - around) / -0.24f + 0.5f, 0.5f - (along - 0.52f) / 0.085f) - 0.5f, 0.5f);
        }

        Vector3 Sleeve(float around, float along)
        {
            var color = design.Sleeve(around, along);
            if (!design.HasWord) return color;
            // An ellipse round the elbow that reaches 1 at its rim, about 0.15 round and 0.10
            // along from its middle.
            var elbow = (around - 0.75f) * (around - 0.75f) / 0.022f + (along - 0.56f) * (along - 0.56f) / 0.010f;
            color = Over(color, dark, 1 - elbow, 0.03f);
            return Over(Over(color, dark, along - 0.87f), light, 0.007f - MathF.Abs(along - 0.855f));
        }
    }

    public static Texture Paint(TrousersLook look)
    {
        Vector3 main = Colors.Rgb(look.Main), knee = Colors.Rgb(look.Knee), rim = Colors.Rgb(look.KneeRim);
        var design = new TrousersPatterns(look);
        var word = new Lazy<TextMask>(() => new TextMask(look.Word, size: 160, spacing: 5));
        return Texture.Paint($"trousers {look.Name}", ModelQualities.TextureSize(1024), ModelQualities.TextureSize(1024), (u, v) =>
        {
            if (!Within(RiderClothes.Leg, u, v, out var around, out var along)) return Cloth(main, u, v, Noise.Fractal(u * 20, v * 9, 4, seed: 5));

            var color = Leg(around, along, out var onKnee);
            var ribs = onKnee ? MathF.Sin(along * 150) : 0;
            return Cloth(color * (1 + 0.06f * ribs), u, v,
                onKnee ? ribs * 0.4f : Noise.Fractal(around * 6, along * 11, 4, 6, 0, 11) + KneeFolds(around, along));
        }, relief: 1.7f, wraps: false);

        // A quarter round is the front of the leg. Along it: 0 is the hip, 1 the boot.
        Vector3 Leg(float around, float along, out bool onKnee)
        {
            var color = design.Leg(around, along);
            if (design.HasWord)
            {
                // The right leg shows the letters on one side of the cloth, the left leg on the other, where they run from the knee upwards.
                float outer = MathF.IEEERemainder(around, 1), inner = around - 0.5f;
                // The remainder lets the outer word cross the seam unbroken: 0.98 round counts as
                // -0.02, right beside 0.02. The larger mask wins, so both words go on in one
                // layer.
                var letters = MathF.Max(word.Value.At((along - 0.41f) / 0.24f + 0.5f, 0.5f - outer / 0.065f),
                    word.Value.At((0.41f - along) / 0.24f + 0.5f, 0.5f + inner / 0.065f));
                color = Over(color, main, letters - 0.5f, 0.5f);
            }

            float x = MathF.Abs(around - 0.25f) / 0.135f, y = MathF.Abs(along - 0.70f) / 0.12f;
            // Fourth powers make a rectangle with round corners, and 1 is its edge: 0.385 round at
            // 0.70 along gives exactly 1. Ribs stop at 0.92, so that they stay clear of the rim.
            var pad = MathF.Pow(x * x * x * x + y * y * y * y, 0.25f);
            onKnee = pad < 0.92f;
            return Over(Over(color, knee, 1 - pad, 0.02f), rim, 0.035f - MathF.Abs(pad - 1), 0.012f);
        }
    }

    /// <summary>
    /// Folds gather at the elbow but only on its inner side: the last factor is 1 at a quarter
    /// round and 0 at three quarters.
    /// </summary>
    static float SleeveWrinkles(float around, float along) =>
        Noise.Fractal(around * 5, along * 12, 4, 5, 0, 7)
            + 0.9f * Bend(along, 0.56f) * MathF.Sin(along * 90 + 3 * MathF.Sin(around * MathF.Tau))
                * Noise.SmoothStep(-0.2f, 0.4f, MathF.Sin(around * MathF.Tau));

    /// <summary>
    /// The steps run from high to low here, so the folds are full behind the knee and gone in
    /// front, where the pad is.
    /// </summary>
    static float KneeFolds(float around, float along) =>
        0.9f * Bend(along, 0.69f) * MathF.Sin(along * 100 + 3 * MathF.Sin(around * MathF.Tau * 2))
            * Noise.SmoothStep(0.2f, -0.4f, MathF.Sin(around * MathF.Tau));

    /// <summary>
    /// A bell that is 1 at the joint, about 0.61 at a distance of 0.1 and 0.14 at 0.2.
    /// </summary>
    static float Bend(float along, float at) => MathF.Exp(-49 * (along - at) * (along - at));

    /// <summary>Weave, a little dust, and creases that also shade the colour, as those of worn cloth do.</summary>
    static Texel Cloth(Vector3 color, float u, float v, float wrinkles)
    {
        var weave = 0.5f + 0.5f * MathF.Sin(u * 2150) * MathF.Sin(v * 1075);
        var dust = Noise.SmoothStep(0.05f, 0.5f, Noise.Fractal(u * 22, v * 22, 4)) * 0.10f;
        var creases = Crease(u * 15 + v * 4, v * 7 - u * 5, 31) + 0.6f * Crease(u * 9 - v * 7, v * 16 + u * 3, 37);
        // Wrinkles are clamped for the colour only, so a deep one shades it by at most 9 percent
        // while the relief below takes its whole height.
        color = Vector3.Lerp(color * (1 + 0.09f * Math.Clamp(wrinkles, -1, 1) - 0.10f * creases), Colors.Rgb(0xB58A5E), dust);
        return new Texel(color * (1 + Noise.Fractal(u * 60, v * 60, 3) * 0.03f), 0.85f, Height: weave * 0.12f + wrinkles * 2.6f - creases * 2.4f);
    }

    /// <summary>Thin lines where cloth has folded again and again, here deep and there gone.</summary>
    static float Crease(float x, float y, int seed)
    {
        // Noise near zero makes the line. Squaring three times in all gives the eighth power,
        // which keeps it thin: noise of 0.1 leaves 0.43, noise of 0.3 only 0.06.
        var line = 1 - MathF.Abs(Noise.Gradient(x, y, seed: seed));
        line *= line;
        line *= line;
        return line * line * Noise.SmoothStep(-0.1f, 0.5f, Noise.Gradient(x * 0.35f, y * 0.35f, seed: seed + 1));
    }

    static bool Within(Vector4 area, float u, float v, out float x, out float y) => Brush.IsWithin(area, 0.012f, u, v, out x, out y);

    static Vector3 Over(Vector3 below, Vector3 color, float inside, float softness = Edge) => Brush.Over(below, color, inside, softness);
}
