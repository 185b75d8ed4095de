namespace Brackenride;

/// <summary>Paints whole trees side by side as they are seen from afar, in light and shade but without colour. They stand on v = 0.</summary>
static class FarTreePainter
{
    public const int Firs = 3, Kinds = 8;

    static readonly Vector3[][] _crowns = [.. Enumerable.Range(Firs, Kinds - Firs).Select(Balls)];

    public static Texel Paint(float u, float v)
    {
        var kind = Math.Min((int)(u * Kinds), Kinds - 1);
        var x = u * Kinds - kind - 0.5f;
        return kind < Firs ? Fir(kind, x, v) : Leafy(kind, x, v);
    }

    static Texel Fir(int kind, float x, float y)
    {
        var tiers = 7 + kind * 2;
        var jag = Noise.Gradient(x * 34, y * 50, seed: 201 + kind);
        var bough = y * tiers + MathF.Abs(x) * 3.2f + 0.3f * Noise.Gradient(x * 7, y * 6, seed: 205 + kind);
        var within = bough - MathF.Floor(bough);
        var width = (0.34f - 0.03f * kind) * MathF.Pow(MathF.Max(0, 1 - y / 0.98f), 0.8f) * (1.1f - 0.45f * within) + 0.012f + 0.03f * jag;
        if (y < 0.06f + 0.02f * jag || MathF.Abs(x) > width) return Trunk(x, y, 0.018f, 0.2f);
        // Each whorl is bright at its tips and shades the one below.
        var light = 0.96f - 0.42f * within + 0.16f * jag - 0.12f * (1 - MathF.Abs(x) / width);
        return new Texel(new Vector3(Math.Clamp(light, 0.3f, 1)), Alpha: 1);
    }

    static Texel Leafy(int kind, float x, float y)
    {
        var leaf = Noise.Cells(x * 36, y * 36, seed: 221 + kind);
        var fringe = 0.05f * Noise.Fractal(x * 14, y * 14, 2, seed: 225 + kind) + 0.02f * (leaf.Nearest - 0.4f);
        var light = -1f;
        foreach (var ball in _crowns[kind - Firs])
        {
            var way = new Vector2(x - ball.X, y - ball.Y);
            var out01 = (way.Length() + fringe) / ball.Z;
            if (out01 > 1) continue;
            light = 0.66f + 0.30f * way.Y / ball.Z + 0.10f * way.X / ball.Z - 0.14f * out01 * out01 + 0.16f * (ball.Y - 0.5f);
        }
        if (light < 0) return Trunk(x, y, 0.022f, 0.5f);
        return new Texel(new Vector3(Math.Clamp(light + 0.26f * (leaf.Id - 0.5f) - 0.12f * leaf.Nearest, 0.25f, 1)), Alpha: 1);
    }

    static Texel Trunk(float x, float y, float half, float top) =>
        new(new Vector3(0.42f, 0.34f, 0.30f), Alpha: y < top && MathF.Abs(x) < half * (1.4f - y) ? 1 : 0);

    /// <summary>The balls of a crown as x, y and radius, from the back to the front.</summary>
    static Vector3[] Balls(int kind)
    {
        var dice = new Dice(kind * 17);
        var isSlender = kind % 2 == 1;
        var balls = new Vector3[16];
        for (var i = 0; i < balls.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var out01 = MathF.Sqrt((i + 0.5f) / balls.Length);
            balls[i] = new Vector3(cos * out01 * (isSlender ? 0.15f : 0.27f), 0.56f + sin * out01 * 0.28f, dice.Next(0.10f, 0.15f));
        }
        // The high ones stand behind, so that the lower ones show their light tops.
        Array.Sort(balls, static (a, b) => b.Y.CompareTo(a.Y));
        return balls;
    }
}
