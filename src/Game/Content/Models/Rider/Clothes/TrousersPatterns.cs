/*
 * Works out the colour of one point on a trouser leg from its place round and along the leg. Leg
 * picks the design by the look's pattern; each design computes a signed margin, positive inside
 * its shape, and lays colours over one another through Cloth, so later layers cover earlier ones.
 * The three colours are converted once per object, and a result depends on nothing but the look
 * and the place.
 */
using static Brackenride.Brush;

namespace Brackenride;

/// <summary>The designs of trouser legs. A quarter round is the front of the leg; along it 0 is the hip and 1 the boot.</summary>
sealed class TrousersPatterns(TrousersLook look)
{
    /// <summary>Place and half size of each patch.</summary>
    static readonly Vector4[] _patches = [new(0.20f, 0.28f, 0.075f, 0.055f), new(0.33f, 0.50f, 0.050f, 0.060f),
        new(0.72f, 0.36f, 0.070f, 0.050f), new(0.90f, 0.62f, 0.055f, 0.045f), new(0.56f, 0.20f, 0.060f, 0.050f)];

    /// <summary>
    /// Converted here so that Leg need not do it again for each point. The pattern itself is still
    /// read from look.
    /// </summary>
    readonly Vector3 _main = Colors.Rgb(look.Main), _stripe = Colors.Rgb(look.Stripe), _line = Colors.Rgb(look.Line);

    /// <summary>
    /// Panels has no arm of its own in Leg, so the word goes with the default stripe.
    /// </summary>
    public bool HasWord => look.Pattern == GarmentPattern.Panels;

    /// <summary>
    /// A new pattern without an arm here falls through to Stripe. Hoops lie around 0.06, 0.26, 0.46
    /// and so on, 0.05 to either side: at 0.30 the remainder is 0.04 and the margin 0.01, so the
    /// point is striped.
    /// </summary>
    public Vector3 Leg(float around, float along) => look.Pattern switch
    {
        GarmentPattern.Hoops => Cloth(_main, _stripe, 0.05f - MathF.Abs(MathF.IEEERemainder(along - 0.06f, 0.20f))),
        GarmentPattern.Checks => Checks(around * 8, along * 11),
        GarmentPattern.Waves => Waves(around, along),
        GarmentPattern.Reflectors => Cloth(Cloth(_main, _line, 0.046f - Band(along)), _stripe, 0.030f - Band(along)),
        GarmentPattern.Patches => Patches(around, along),
        GarmentPattern.Mud => Mud(around, along),
        GarmentPattern.Spiral => Spiral(around + along * 3),
        GarmentPattern.Flames => Flames(around, along),
        GarmentPattern.Stars => Stars(around, along),
        _ => Stripe(around, along),
    };

    /// <summary>
    /// A stripe down both sides of the leg, tapering from a half width of 0.062 at the hip to 0.012
    /// at the boot, with a thin line beside it.
    /// </summary>
    Vector3 Stripe(float around, float along)
    {
        // Distance to the nearer side, at 0 or 0.5 round. The remainder makes 0.97 count as 0.03,
        // so the stripe runs on across the seam.
        var side = MathF.Min(MathF.Abs(MathF.IEEERemainder(around, 1)), MathF.Abs(around - 0.5f));
        var edge = side - 0.062f + 0.05f * along;
        return Cloth(Cloth(_main, _line, 0.016f - MathF.Abs(edge - 0.055f)), _stripe, -edge);
    }

    /// <summary>
    /// Eight checks round the leg, a whole number so that they meet at the seam. The two bands add
    /// up to mixes of 0, 0.4 or 0.8 of the line colour, darkest or lightest where they cross.
    /// </summary>
    Vector3 Checks(float x, float y)
    {
        float across = x - MathF.Floor(x), up = y - MathF.Floor(y);
        var color = Vector3.Lerp(_main, _line, ((across < 0.4f ? 0.5f : 0) + (up < 0.4f ? 0.5f : 0)) * 0.8f);
        return MathF.Abs(across - 0.70f) < 0.045f || MathF.Abs(up - 0.70f) < 0.045f ? Vector3.Lerp(color, _stripe, 0.75f) : color;
    }

    Vector3 Waves(float around, float along)
    {
        // Seven steps of colour from hip to boot. At 0.5 with no wave the depth is 3.5, which
        // gives an even mix; the clamp catches waves that reach past either end.
        var depth = (along + 0.022f * MathF.Sin(around * MathF.Tau * 3)) * 7;
        return Cloth(Vector3.Lerp(_line, _main, Math.Clamp(MathF.Floor(depth) / 6, 0, 1)), _stripe, (depth - MathF.Floor(depth) - 0.82f) * 0.1f);
    }

    /// <summary>
    /// Distance to the nearer of the two reflectors, at 0.46 and 0.86.
    /// </summary>
    static float Band(float along) => MathF.Min(MathF.Abs(along - 0.46f), MathF.Abs(along - 0.86f));

    Vector3 Patches(float around, float along)
    {
        var color = Vector3.Lerp(_main, _stripe, 0.35f * Noise.SmoothStep(0.14f, 0, MathF.Abs(around - 0.25f)) * Noise.SmoothStep(0.1f, 0.35f, along));
        for (var i = 0; i < _patches.Length; i++)
        {
            var patch = _patches[i];
            // 1 in the middle of the patch, 0 on its edge and negative outside, measured in shares
            // of its half size. The stitches follow the rectangle where this is 0.13.
            var inside = 1 - MathF.Max(MathF.Abs(around - patch.X) / patch.Z, MathF.Abs(along - patch.Y) / patch.W);
            color = Cloth(color, i % 2 == 0 ? _line : _stripe * 0.8f, inside, 0.03f);
            // Stitches with gaps between them.
            if (MathF.Sin(around * 420) + MathF.Sin(along * 420) > 0) color = Cloth(color, _stripe, 0.05f - MathF.Abs(inside - 0.13f), 0.03f);
        }
        return color;
    }

    Vector3 Mud(float around, float along)
    {
        // One splash serves both layers. The second margin is 0.57 lower, so the darker mud stays
        // within the first and gathers nearer the boot.
        var splash = Noise.Fractal(around * 9, along * 12, 4, 9, 0, 23) + 0.5f * Noise.Fractal(around * 30, along * 40, 2, 30, 0, 29);
        var color = Cloth(_main, _line, splash + (along - 0.62f) * 1.9f, 0.02f);
        return Cloth(color, _line * 0.6f, splash + (along - 0.92f) * 1.9f, 0.03f);
    }

    /// <summary>
    /// One round of the leg adds exactly 2 to the doubled turn, which lets the bands join at the
    /// seam.
    /// </summary>
    Vector3 Spiral(float turn)
    {
        var place = turn * 2 - MathF.Floor(turn * 2);
        return Cloth(Cloth(_main, _stripe, 0.22f - MathF.Abs(place - 0.35f), 0.01f), _line, 0.035f - MathF.Abs(place - 0.75f), 0.01f);
    }

    Vector3 Flames(float around, float along)
    {
        // Five tongues round the leg. Squaring them narrows the tips, which reach up to 0.42,
        // while the gaps between them catch only from 0.92.
        var tongue = 0.5f + 0.5f * MathF.Sin(around * MathF.Tau * 5 + 1.2f * MathF.Sin(along * 14));
        var heat = along - 0.92f + 0.50f * tongue * tongue;
        return Cloth(Cloth(Cloth(_main, _stripe, heat), _line, heat - 0.07f), Vector3.One, heat - 0.22f, 0.05f);
    }

    Vector3 Stars(float around, float along)
    {
        var color = Vector3.Lerp(_main, _stripe, Noise.SmoothStep(0.35f, 1, along));
        float x = around * 14, y = along * 16;
        Vector2 cell = new(MathF.Floor(x), MathF.Floor(y));
        var seed = (int)(cell.X * 31 + cell.Y * 17);
        // The centre lies between 0.3 and about 0.66 of the cell, and the longest point reaches
        // about 0.27, so a star stays within its cell. That matters because neighbouring cells are
        // not looked at.
        var place = new Vector2(x, y) - cell - new Vector2(0.3f + 0.4f * (seed * 13 % 7 / 7f), 0.3f + 0.4f * (seed * 29 % 11 / 11f));
        var star = MathF.Sqrt(MathF.Abs(place.X)) + MathF.Sqrt(MathF.Abs(place.Y));
        // Cells whose seed divides by three stay empty. The last factor shrinks the margin without
        // moving its zero, so stars fade towards the boot but keep their outline.
        return seed % 3 == 0 ? color : Cloth(color, _line, (0.42f + 0.12f * (seed % 5) / 5f - star) * (1 - 0.7f * along), 0.03f);
    }

    static Vector3 Cloth(Vector3 below, Vector3 color, float inside, float softness = 0.004f) => Over(below, color, inside, softness);
}
