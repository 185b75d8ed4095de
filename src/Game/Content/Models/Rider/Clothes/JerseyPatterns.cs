/*
 * Gives the colour of a jersey at any point of its body or sleeves, before lettering and weave.
 * Body and Sleeve choose a design by the look's pattern and stretch the coordinates to its scale.
 * The designs stack layers with Cloth and Over, whose third argument is positive inside a shape
 * and zero at its edge. Thus a width minus a distance draws a band, Min keeps what two shapes
 * share, and Max joins them.
 */
using static Brackenride.Brush;

namespace Brackenride;

/// <summary>
/// The designs of jerseys. Round the body 0 is its right side, a quarter its front; along it 0 is the hem and 1 the collar.
/// Along a sleeve 0 is the shoulder and 1 the cuff; three quarters round is the elbow.
/// </summary>
sealed class JerseyPatterns(JerseyLook look)
{
    readonly Vector3 _main = Colors.Rgb(look.Main), _dark = Colors.Rgb(look.Dark), _light = Colors.Rgb(look.Light);

    /// <summary>Words and numbers would only disturb some designs.</summary>
    public bool HasWord =>
        look.Pattern is not (GarmentPattern.Checks or GarmentPattern.Staves or GarmentPattern.Dungarees or GarmentPattern.Sunrise or GarmentPattern.Reflectors);

    /// <summary>
    /// Multipliers of around are whole numbers, so that repeats meet where 1 comes back to 0. The
    /// remainder is the distance to the nearest hoop: at 0.27 along it is -0.03 from the one at
    /// 0.30, which is 0.02 inside the band. Patterns without a case here get panels.
    /// </summary>
    public Vector3 Body(float around, float along) => look.Pattern switch
    {
        GarmentPattern.Hoops => Cloth(_main, _light, 0.05f - MathF.Abs(MathF.IEEERemainder(along - 0.08f, 0.22f))),
        GarmentPattern.Fade => Vector3.Lerp(_dark, _main, Noise.SmoothStep(0.15f, 0.75f, along + 0.05f * MathF.Sin(around * MathF.Tau * 3))),
        GarmentPattern.Checks => Checks(around * 12, along * 9),
        GarmentPattern.Waves => Waves(around * 5, along * 1.15f),
        GarmentPattern.Staves => Staves(around, along),
        GarmentPattern.Coals => Coals(around * 14, along * 11, 14),
        GarmentPattern.Reflectors => Vest(around, along),
        GarmentPattern.Dungarees => Dungarees(around, along),
        GarmentPattern.Sunrise => Sunrise(around, along),
        _ => Panels(around, along),
    };

    /// <summary>
    /// Along runs down the arm but up the body, so waves take 1 - along to build up from the cuff,
    /// and a fade is dark at the cuff as it is at the hem.
    /// </summary>
    public Vector3 Sleeve(float around, float along) => look.Pattern switch
    {
        GarmentPattern.Hoops => Cloth(_main, _light, 0.05f - MathF.Abs(MathF.IEEERemainder(along, 0.25f))),
        GarmentPattern.Fade or GarmentPattern.Sunrise => Vector3.Lerp(_main, _dark, Noise.SmoothStep(0.2f, 0.8f, along)),
        GarmentPattern.Checks => Checks(around * 6, along * 8),
        GarmentPattern.Waves => Waves(around * 3, 1 - along),
        GarmentPattern.Coals => Coals(around * 6, along * 11, 6),
        GarmentPattern.Staves or GarmentPattern.Dungarees => _light,
        GarmentPattern.Reflectors => Cloth(_dark, _light, 0.035f - MathF.Abs(along - 0.55f)),
        _ => Cloth(Cloth(Cloth(_main, _dark, 0.32f - along), _light, 0.015f - MathF.Abs(along - 0.36f)), _light, 0.006f - MathF.Abs(along - 0.395f)),
    };

    Vector3 Panels(float around, float along)
    {
        // Distance to the nearer side of the body, 0 or a half. The remainder makes 0.98 as close
        // to the seam as 0.02.
        var side = MathF.Min(MathF.Abs(MathF.IEEERemainder(around, 1)), MathF.Abs(around - 0.5f));
        var panel = 0.020f + 0.022f * MathF.Sin(along * 5);
        // Zero is the lower edge of the dark shoulders: 0.60 along at the sides, 0.80 in the
        // middle of front and back.
        var shoulder = along - 0.70f + 0.10f * MathF.Cos(around * MathF.Tau * 2);
        var color = Vector3.Lerp(_main, _main * new Vector3(0.93f, 0.72f, 0.70f), Noise.SmoothStep(0.35f, 0, along) * 0.8f);
        color = Cloth(Cloth(color, _dark, panel - side), _light, 0.0075f - MathF.Abs(side - panel - 0.012f));
        return Cloth(Cloth(color, _dark, shoulder), _light, 0.009f - MathF.Abs(shoulder + 0.016f));
    }

    /// <summary>Where two dark threads cross, it is darkest.</summary>
    Vector3 Checks(float x, float y)
    {
        float across = x - MathF.Floor(x), up = y - MathF.Floor(y);
        // One thread gives 0.45 of the dark colour, two give 0.9. The light line at 0.71 is midway
        // in the gap that the threads leave.
        var dark = ((across < 0.42f ? 0.5f : 0) + (up < 0.42f ? 0.5f : 0)) * 0.9f;
        var color = Vector3.Lerp(_main, _dark, dark);
        return MathF.Abs(across - 0.71f) < 0.035f || MathF.Abs(up - 0.71f) < 0.035f ? Vector3.Lerp(color, _light, 0.6f) : color;
    }

    Vector3 Waves(float x, float y)
    {
        var swell = y + 0.028f * MathF.Sin(x * MathF.Tau) + 0.010f * MathF.Sin(x * MathF.Tau * 2 + 1);
        // Six steps per unit, each in one flat colour with a light crest on its last fifth. A
        // swell of 0.47 gives 2.82: step 2, so 0.4 of the way to the main colour, and crest 0.82,
        // so light. The clamp holds steps above 5 at the full main colour.
        var depth = swell * 6;
        var crest = depth - MathF.Floor(depth);
        return Cloth(Vector3.Lerp(_dark, _main, Math.Clamp(MathF.Floor(depth) / 5, 0, 1)), _light, (crest - 0.80f) * 0.1f);
    }

    Vector3 Staves(float around, float along)
    {
        var plank = around * 20;
        // The remainder brings a full round back to plank 0. Below, index * 7 % 5 mixes the
        // shades: planks 0 to 4 get 0, 2, 4, 1, 3, so neighbours differ clearly.
        var (index, place) = ((int)plank % 20, plank - MathF.Floor(plank));
        var wood = Vector3.Lerp(_main, _dark, 0.10f + 0.10f * (index * 7 % 5) + 0.10f * Noise.Fractal(plank * 3, along * 30, 2));
        wood = Cloth(wood, _dark * 0.5f, 0.06f - MathF.Min(place, 1 - place), 0.03f);
        var hoop = MathF.Min(MathF.Abs(along - 0.20f), MathF.Abs(along - 0.62f));
        return Cloth(Cloth(wood, _dark * 0.4f, 0.040f - hoop), _light, 0.032f - hoop);
    }

    Vector3 Coals(float x, float y, int width)
    {
        // Cracks run where the noise passes through zero, with finer ones added at twice the
        // scale. The width is the multiplier of around and has to double with x. The main colour
        // fills a crack, and the light one only its core.
        var crack = MathF.Abs(Noise.Gradient(x, y, width, 0, 17)) + 0.4f * MathF.Abs(Noise.Gradient(x * 2, y * 2, width * 2, 0, 19));
        return Over(Over(_dark, _main, 0.13f - crack, 0.06f), _light, 0.045f - crack, 0.03f);
    }

    Vector3 Vest(float around, float along)
    {
        var side = MathF.Min(MathF.Abs(around - 0.25f), MathF.Abs(around - 0.75f));
        var band = MathF.Min(MathF.Abs(along - 0.24f), MathF.Abs(along - 0.46f));
        // Braces only exist above the upper band; the 1 below it is too far to win the Min. The
        // factor 2.2 makes them less than half as wide as the bands in these coordinates.
        var brace = along > 0.46f ? MathF.Abs(side - 0.095f) * 2.2f : 1;
        var color = Cloth(_main, _light, 0.034f - MathF.Min(band, brace));
        return Cloth(color, _dark, along - 0.88f);
    }

    Vector3 Dungarees(float around, float along)
    {
        float front = MathF.Abs(around - 0.25f), back = MathF.Abs(around - 0.75f);
        var bib = MathF.Min(0.115f - front, 0.74f - along);
        // Shifting the back by 0.012 sets the braces a little closer together there than in front.
        var brace = MathF.Min(0.020f - MathF.Abs(MathF.Min(front, back + 0.012f) - 0.085f), along - 0.30f);
        var denim = MathF.Max(MathF.Max(bib, brace), 0.34f - along);
        var color = Cloth(_light, _main, denim);
        // A stitched line that follows the joined outline of bib, braces and trousers, 0.014
        // inside it.
        color = Cloth(color, _dark, 0.0030f - MathF.Abs(denim - 0.014f));
        // A pocket, and brass buttons.
        color = Cloth(color, _dark, 0.0030f - MathF.Abs(MathF.Max(front - 0.055f, MathF.Abs(along - 0.54f) - 0.065f)));
        // The factor 1.9 brings distances round the body to the scale of those along it, so the
        // button comes out round. It sits on the middle of a front brace.
        var button = new Vector2((front - 0.085f) * 1.9f, along - 0.70f).Length();
        return Cloth(color, Colors.Rgb(0xE0B04A), 0.014f - button);
    }

    Vector3 Sunrise(float around, float along)
    {
        var way = new Vector2(MathF.Min(MathF.Abs(around - 0.25f), MathF.Abs(around - 0.75f)) * 1.9f, along - 0.36f);
        var distance = way.Length();
        // The angle counts from straight up, and way.X is never negative, so the rays are the same
        // on both sides. Multiplying by the distance below lets their edges stay equally sharp as
        // they widen.
        var ray = MathF.Sin(MathF.Atan2(way.X, way.Y) * 9);
        var sky = Vector3.Lerp(_main, _dark, Noise.SmoothStep(0.2f, 0.75f, distance));
        var color = Over(sky, Vector3.Lerp(_light, _main, distance), ray * distance * 0.12f, 0.004f);
        color = Cloth(color, _light, 0.125f - distance);
        // The ground goes on last, as it has to hide the lower part of the sun, which reaches down
        // to 0.235.
        return Cloth(color, _dark, 0.335f - along);
    }

    static Vector3 Cloth(Vector3 below, Vector3 color, float inside, float softness = 0.004f) => Over(below, color, inside, softness);
}
