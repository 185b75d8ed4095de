namespace Brackenride;

/// <summary>Paints a palm's frond: a rib along v with long leaflets to both sides, shorter towards its tip.</summary>
static class FrondPainter
{
    const int Leaflets = 22;

    public static Texel Paint(float u, float v)
    {
        var aside = MathF.Abs(u - 0.5f) * 2;
        var reach = 0.96f * MathF.Pow(MathF.Sin(MathF.PI * MathF.Min(1, 0.12f + 0.86f * v)), 0.55f);
        // They lean towards the tip.
        var across = (v - aside * 0.10f) * Leaflets + (u > 0.5f ? 0.5f : 0);
        var within = across - MathF.Floor(across);
        var width = 0.46f * MathF.Sqrt(MathF.Max(0, 1 - aside / MathF.Max(reach, 0.01f)));
        var isRib = aside < 0.045f * (1.2f - v);
        var isLeaf = aside < reach && MathF.Abs(within - 0.5f) < width;
        var light = isRib ? 1 : 0.74f + 0.24f * within + 0.08f * Noise.Hash((int)MathF.Floor(across), 7);
        return new Texel(new Vector3(light, light, light * 0.9f), 0.6f, Alpha: isRib || isLeaf ? 1 : 0);
    }
}
