namespace Brackenride;

/// <summary>Paints a country road: u from edge to edge, v along it. Lines at both edges, dashes in the middle.</summary>
static class AsphaltPainter
{
    public static Texel Paint(float u, float v)
    {
        var coarse = Noise.Fractal(u * 6, v * 6, 4, 6, 6, 301);
        var grain = Noise.Gradient(u * 128, v * 128, 128, 128, 303);
        var color = Colors.Rgb(0x5A5C66) * (1 + 0.25f * coarse + 0.16f * grain);

        var fromMiddle = MathF.Abs(u - 0.5f);
        var line = MathF.Max(Stripe(fromMiddle - 0.44f, 0.012f), Stripe(fromMiddle, 0.011f) * Stripe(v - 0.5f, 0.27f));
        line *= Noise.SmoothStep(-0.45f, -0.15f, coarse + 0.4f * grain);
        return new Texel(Vector3.Lerp(color, Colors.Rgb(0xF2EBDD), line), 0.9f - 0.15f * line, Height: grain * 0.4f + coarse * 0.3f);

        static float Stripe(float at, float half) => Noise.SmoothStep(half + 0.003f, half - 0.003f, MathF.Abs(at));
    }
}
