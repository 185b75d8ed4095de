/*
 * Paints one cloud texture from a fixed set of discs. Paint has Discs lay them out with a seeded
 * random generator, then hands At to the texture as the function that answers for a single point.
 * At goes through the whole array for its point, so its cost grows with Clouds times
 * DiscsPerCloud.
 */
using System.Runtime.CompilerServices;

namespace Brackenride.Engine;

/// <summary>Paints the clouds of 120 by 40 degrees of sky: heaps of discs on a flat base, light where they look up.</summary>
static class CloudPainter
{
    const int Clouds = 15, DiscsPerCloud = 16;
    const float Aspect = 3;

    readonly record struct Disc(float X, float Y, float Radius);

    public static Texture Paint()
    {
        var discs = Discs();
        return Texture.Paint("clouds", 2048, 512, (u, v) => At(discs, u, v), relief: 0);
    }

    static Disc[] Discs()
    {
        // The fixed seed repeats the same layout; a draw added, dropped or moved below shifts all
        // that follow it.
        var dice = new Random(3);
        var discs = new List<Disc>();
        for (var i = 0; i < Clouds; i++)
        {
            var x = (i + dice.NextSingle() * 0.8f) / Clouds;
            // Multiplying two draws favours low clouds: two halves give 0.16 + 0.62 * 0.25 =
            // 0.315.
            var y = 0.16f + 0.62f * dice.NextSingle() * dice.NextSingle();
            var width = (0.035f + 0.055f * dice.NextSingle()) * (0.5f + y * 1.3f);
            for (var k = 0; k < DiscsPerCloud; k++)
            {
                var across = (k + 0.5f) / DiscsPerCloud * 2 - 1;
                var heap = MathF.Exp(-across * across * 2.2f) * (0.6f + 0.6f * dice.NextSingle());
                var radius = width * (0.14f + 0.26f * heap);
                discs.Add(new Disc(x + across * width, y + radius * 2.86f * heap, radius));
            }
        }
        return [.. discs];
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)] // called millions of times while the first start waits
    static Texel At(Disc[] discs, float u, float v)
    {
        var fringe = Noise.Fractal(u * 42, v * 14, 5, 42, 0, 3);
        var billow = Noise.Fractal(u * 14, v * 5, 4, 14, 0, 5);
        float alpha = 0, light = 0;
        foreach (var disc in discs)
        {
            var x = u - disc.X;
            // Takes the shorter way round, so clouds run on across the left and right edges: u
            // 0.98 and a disc at 0.02 give 0.96 - 1 = -0.04, times 3 is -0.12.
            x = (x - MathF.Round(x)) * Aspect;
            var y = v - disc.Y;
            var radius = disc.Radius * Aspect * 0.9f;
            if (MathF.Abs(x) > radius * 1.5f || MathF.Abs(y) > radius * 1.5f) continue;
            var distance = MathF.Sqrt(x * x + y * y) / radius + fringe * 0.42f + billow * 0.15f;
            var cover = 1 - Noise.SmoothStep(0.72f, 1.06f, distance);
            if (cover < 0.001f) continue;
            var lit = Math.Clamp(0.52f + 0.42f * y / radius + 0.22f * x / radius + fringe * 0.35f, 0, 1);
            light += (lit - light) * cover;
            alpha += (1 - alpha) * cover;
        }

        var veil = Noise.SmoothStep(0.08f, 0.6f, Noise.Fractal(u * 5, v * 16 + billow * 0.6f, 5, 5, 0, 9)) * 0.35f * Noise.SmoothStep(0.25f, 0.6f, v);
        // The veil shows only where it is denser than the clouds; it reaches 0.35 at most and is
        // absent up to v 0.25.
        if (alpha < veil) (alpha, light) = (veil, 0.85f);
        return new Texel(new Vector3(light), Alpha: alpha);
    }
}
