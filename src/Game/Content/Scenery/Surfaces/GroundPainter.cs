using System.Runtime.CompilerServices;

namespace Brackenride;

/// <summary>Paints what the country is made of.</summary>
static class GroundPainter
{
    const int BladeLayers = 5, BladeCells = 34;

    /// <summary>One blade for each cell of each layer: where in its cell it lies, and which way.</summary>
    static readonly (Vector2 Place, Vector2 Way)[] _blades = [.. Enumerable.Range(0, BladeLayers * BladeCells * BladeCells).Select(static i =>
    {
        var (sin, cos) = MathF.SinCos(Noise.Hash(i, 31) * MathF.Tau);
        return (new Vector2(Noise.Hash(i, 41), Noise.Hash(i, 51)), new Vector2(cos, sin));
    })];

    /// <summary>A meadow from above: short blades that lie in all directions, the upper ones lighter.</summary>
    public static Texel Grass(float u, float v) => Meadow(u, v, Colors.Rgb(0x5F8A34), Colors.Rgb(0x9DBE52));

    /// <summary>The same after a summer without rain.</summary>
    public static Texel DryGrass(float u, float v) => Meadow(u, v, Colors.Rgb(0x98905C), Colors.Rgb(0xDCD2A4));

    static Texel Meadow(float u, float v, Vector3 dark, Vector3 light)
    {
        var broad = Noise.Fractal(u * 5, v * 5, 4, 5, 5, 21);
        var (tone, height) = (0.1f, 0f);
        for (var layer = BladeLayers - 1; layer >= 0; layer--)
            if (Blade(u, v, layer) is { } blade)
            {
                (tone, height) = (0.2f + 0.6f * layer / BladeLayers + 0.3f * blade, layer + blade);
                break;
            }
        var color = Vector3.Lerp(dark, light, Math.Clamp(tone + broad * 0.45f, 0, 1));
        return new Texel(color, 0.95f, Height: height * 0.28f + broad);
    }

    /// <summary>How light the blade of a layer is at a place; null between the blades.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)] // called millions of times while the first start waits
    static float? Blade(float u, float v, int layer)
    {
        const float halfLength = 0.95f, halfWidth = 0.15f;
        var place = new Vector2(u, v) * BladeCells + new Vector2(0.37f, 0.61f) * layer;
        int column = (int)place.X, row = (int)place.Y;
        for (var i = 0; i < 9; i++)
        {
            int left = column + i % 3 - 1, top = row + i / 3 - 1;
            // It tiles: beyond the last cells come the first ones again.
            var cell = (top + BladeCells) % BladeCells * BladeCells + (left + BladeCells) % BladeCells;
            var (start, way) = _blades[layer * BladeCells * BladeCells + cell];
            var from = place - new Vector2(left, top) - start;
            var along = Vector2.Dot(from, way) / halfLength;
            var aside = from.Y * way.X - from.X * way.Y + 0.12f * along * along;
            if (MathF.Abs(along) < 1 && MathF.Abs(aside) < halfWidth * (1 - along * along)) return 0.5f + 0.5f * along;
        }
        return null;
    }

    public static Texel Dirt(float u, float v)
    {
        var broad = Noise.Fractal(u * 6, v * 6, 5, 6, 6, 3);
        var fine = Noise.Fractal(u * 40, v * 40, 3, 40, 40, 9);
        var (near, _, id) = Noise.Cells(u * 26, v * 26, 26, 26, 4);
        var (nearSmall, _, idSmall) = Noise.Cells(u * 60, v * 60, 60, 60, 8);
        var pebble = id > 0.62f ? 1 - Noise.SmoothStep(0.16f + 0.18f * id, 0.24f + 0.2f * id, near) : 0;
        var grit = idSmall > 0.7f ? 1 - Noise.SmoothStep(0.2f, 0.34f, nearSmall) : 0;
        var color = Vector3.Lerp(Colors.Rgb(0xA87B4F), Colors.Rgb(0xC79A68), Math.Clamp(0.5f + broad * 0.9f, 0, 1)) * (1 + fine * 0.14f);
        color = Vector3.Lerp(color, Vector3.Lerp(Colors.Rgb(0x9C8B78), Colors.Rgb(0xCBB59A), Math.Clamp(id * 2 - 1, 0, 1)), pebble * 0.85f);
        color = Vector3.Lerp(color, Colors.Rgb(0xBFA684) * (0.7f + idSmall * 0.4f), grit * 0.7f);
        return new Texel(color, 0.9f, Height: broad * 0.8f + fine * 0.5f + pebble * (0.5f - near) * 3.5f + grit * 0.5f);
    }

    public static Texel Rock(float u, float v)
    {
        var broad = Noise.Fractal(u * 4, v * 4, 6, 4, 4, 41);
        var (near, second, id) = Noise.Cells(u * 5 + 0.35f * Noise.Gradient(u * 4, v * 4, 4, 4, 43),
            v * 5 + 0.35f * Noise.Gradient(u * 4, v * 4, 4, 4, 44), 5, 5, 45);
        // None runs all round a block, or rock would look like paving.
        var crack = (1 - Noise.SmoothStep(0, 0.06f, second - near)) * Noise.SmoothStep(-0.05f, 0.3f, Noise.Gradient(u * 6, v * 6, 6, 6, 48));
        var strata = Noise.Fractal(u * 2, v * 18 + broad, 3, 2, 18, 47);
        var lichen = Noise.SmoothStep(0.25f, 0.45f, Noise.Fractal(u * 12, v * 12, 3, 12, 12, 49));
        var color = Vector3.Lerp(Colors.Rgb(0x857C72), Colors.Rgb(0xB5A999), Math.Clamp(0.5f + broad * 0.9f + (id - 0.5f) * 0.3f, 0, 1)) * (1 + strata * 0.15f);
        color = Vector3.Lerp(color, Colors.Rgb(0x4E4740), crack * 0.55f);
        color = Vector3.Lerp(color, Colors.Rgb(0xB9B58A), lichen * 0.35f);
        return new Texel(color, 0.85f, Height: broad * 2.2f + strata * 0.6f - crack * 0.9f + id * 0.4f);
    }

    /// <summary>Layers of pale rock, seven metres of them: each has its own thickness, is split into blocks, and weathers in streaks.</summary>
    public static Texel Cliff(float u, float v)
    {
        var broad = Noise.Fractal(u * 3, v * 4, 5, 3, 4, 71);
        var fine = Noise.Fractal(u * 24, v * 40, 3, 24, 40, 73);
        // Beds run level for metres, and are bent and worn where they end.
        var bed = Noise.Fractal(u * 2, v * 22 + 0.6f * broad, 4, 2, 22, 79);
        var gap = Noise.SmoothStep(0.10f, 0.02f, MathF.Abs(Noise.Gradient(u * 2 + 0.3f * broad, v * 13 + 1.2f * broad, 2, 13, 83)));
        var (near, second, id) = Noise.Cells(u * 6 + 0.5f * broad, v * 15 + 0.9f * broad, 6, 15, 75);
        var joint = (1 - Noise.SmoothStep(0, 0.05f, second - near)) * Noise.SmoothStep(-0.2f, 0.3f, Noise.Gradient(u * 5, v * 5, 5, 5, 85));
        var streak = Noise.SmoothStep(0.1f, 0.6f, Noise.Fractal(u * 22, v * 2, 3, 22, 2, 81));
        var color = Vector3.Lerp(Colors.Rgb(0xC4BAB0), Colors.Rgb(0xF2ECE4),
            Math.Clamp(0.5f + 0.55f * broad + 0.35f * (id - 0.5f) + 0.16f * bed, 0, 1)) * (1 + 0.12f * fine);
        color *= 1 - 0.20f * joint - 0.10f * gap - 0.10f * streak;
        return new Texel(color, 0.9f, Height: 1.2f * id - 0.8f * joint - 0.4f * gap + 0.25f * bed + 0.8f * broad + 0.6f * fine);
    }

    /// <summary>Two rows of what grows on a field, nearly white, with a furrow beside each.</summary>
    public static Texel Crops(float u, float v)
    {
        var row = MathF.Abs(MathF.Sin((u * 2 + 0.04f * Noise.Gradient(u * 4, v * 6, 4, 6, 61)) * MathF.PI));
        var leaf = Noise.Fractal(u * 16, v * 16, 3, 16, 16, 63);
        var grown = Noise.SmoothStep(0.30f, 0.62f, row + leaf * 0.35f);
        return new Texel(Vector3.Lerp(Colors.Rgb(0x8C7450), new Vector3(0.92f + 0.2f * leaf), grown), 0.95f, Height: 1.6f * grown + leaf);
    }

    /// <summary>In greys; the tree gives it its colour.</summary>
    public static Texel Bark(float u, float v)
    {
        var broad = Noise.Fractal(u * 8, v * 5, 4, 8, 5, 5);
        var ridge = Noise.SmoothStep(0, 0.25f, MathF.Abs(Noise.Gradient(u * 10 + broad, v * 3, 0, 3, 8)));
        return new Texel(new Vector3(0.62f + 0.34f * ridge + broad * 0.2f), 0.95f, Height: ridge * 0.8f + broad);
    }

    /// <summary>Only its relief is seen.</summary>
    public static Texel Waves(float u, float v) =>
        new(Vector3.One, 0.1f, Height: Noise.Fractal(u * 6, v * 12, 4, 6, 12, 91) + 0.4f * Noise.Fractal(u * 20, v * 30, 2, 20, 30, 95));
}
