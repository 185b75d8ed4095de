using System.Runtime.CompilerServices;

namespace Brackenride;

/// <summary>Paints a twig's worth of small leaves, the later ones on top and lighter. White, as trees differ in colour.</summary>
sealed class LeafPainter
{
    const int Count = 170;
    const float Length = 0.105f, Width = 0.033f;

    /// <summary>The dark cores of crowns take their colour from the very middle: there must be no hole.</summary>
    const float Middle = 0.01f;

    readonly (Vector2 Place, float Angle, float Light, float Size)[] _leaves = new (Vector2, float, float, float)[Count];

    public LeafPainter()
    {
        var dice = new Dice(1);
        for (var i = 0; i < Count; i++)
        {
            var out01 = MathF.Sqrt(dice.Next()) * 0.40f;
            var angle = dice.Turn();
            _leaves[i] = (new Vector2(0.5f + out01 * MathF.Cos(angle), 0.5f + out01 * MathF.Sin(angle)), angle + dice.Next(-1.1f, 1.1f),
                0.70f + 0.30f * i / Count + dice.Next(-0.08f, 0.08f), dice.Next(0.75f, 1.15f));
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)] // called millions of times while the first start waits
    public Texel Paint(float u, float v)
    {
        var color = new Vector3(0.68f, 0.72f, 0.56f);
        var alpha = MathF.Max(MathF.Abs(u - 0.5f), MathF.Abs(v - 0.5f)) < Middle ? 1f : 0;
        foreach (var (place, angle, light, size) in _leaves)
        {
            var way = new Vector2(u, v) - place;
            if (way.LengthSquared() > 0.017f) continue;
            var (sin, cos) = MathF.SinCos(angle);
            float along = way.X * cos + way.Y * sin + Length * 0.3f, across = way.Y * cos - way.X * sin;
            var length = Length * size;
            if (along < 0 || along > length) continue;
            var inside = Width * size * MathF.Pow(MathF.Sin(MathF.Pow(along / length, 0.75f) * MathF.PI), 0.8f) - MathF.Abs(across);
            var cover = Noise.SmoothStep(-0.002f, 0.002f, inside);
            if (cover <= 0) continue;
            var vein = 1 - 0.16f * (1 - Noise.SmoothStep(0, 0.12f, MathF.Abs(across) / (Width * size)));
            color = Vector3.Lerp(color, new Vector3(light * vein * (across > 0 ? 1.08f : 0.88f)) * new Vector3(1, 0.98f + 0.03f * size, 0.92f), cover);
            alpha = MathF.Max(alpha, cover);
        }
        return new Texel(color, 0.6f, Alpha: alpha);
    }
}
