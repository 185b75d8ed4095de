/*
 * Works out colour and height for one point of a surface that repeats, from u and v alone and with
 * no state kept between calls. Sand and Asphalt layer broad noise with fine. Cobbles and Slabs
 * first find the stone, colour it by a hash of its row and column, and blend to the joint near its
 * edge.
 */
namespace Brackenride;

/// <summary>Paints ground on which little grows: sand, and what streets are paved with.</summary>
static class PavingPainter
{
    public static Texel Sand(float u, float v)
    {
        var broad = Noise.Fractal(u * 5, v * 5, 4, 5, 5, 301);
        var grain = Noise.Fractal(u * 90, v * 90, 2, 90, 90, 303);
        // Ripples that the wind has left.
        var ripple = MathF.Sin((v * 9 + 0.35f * Noise.Gradient(u * 4, v * 4, 4, 4, 305)) * MathF.Tau);
        var (near, _, id) = Noise.Cells(u * 34, v * 34, 34, 34, 307);
        var shell = id > 0.9f ? 1 - Noise.SmoothStep(0.10f, 0.16f, near) : 0;
        var color = Vector3.Lerp(Colors.Rgb(0xDDBF8C), Colors.Rgb(0xF6E2B8), Math.Clamp(0.5f + broad * 0.7f + ripple * 0.1f + grain * 0.22f, 0, 1));
        return new Texel(Vector3.Lerp(color, Colors.Rgb(0xFFF6E4), shell), 0.95f, Height: broad * 0.6f + ripple * 0.35f + grain * 0.3f + shell);
    }

    /// <summary>Round heads of stone, in rows.</summary>
    public static Texel Cobbles(float u, float v)
    {
        const int rows = 14, columns = 10;
        var row = (int)(v * rows);
        // Odd rows are shifted by half a stone. The number of rows is even, so row 13 is shifted
        // and row 0 is not, and the pattern goes on across the seam.
        var across = u * columns + (row % 2 == 0 ? 0 : 0.5f) + 0.12f * Noise.Gradient(u * 8, v * rows, 8, rows, 311);
        var column = (int)MathF.Floor(across) % columns;
        float x = (across - MathF.Floor(across)) * 2 - 1, y = (v * rows - row) * 2 - 1;
        // This is 0 in the middle, 1 halfway along a side and about 1.19 in a corner, so stones
        // are rounded squares.
        var edge = MathF.Pow(MathF.Pow(MathF.Abs(x), 4) + MathF.Pow(MathF.Abs(y), 4), 0.25f);
        var stone = Noise.SmoothStep(0.96f, 0.78f, edge);
        var tone = Noise.Hash(column, row, 313);
        var wear = Noise.Fractal(u * 30, v * 30, 3, 30, 30, 315);
        var color = Vector3.Lerp(Colors.Rgb(0x8E8478), Colors.Rgb(0xC2B5A2), tone) * (1 + wear * 0.2f - 0.18f * edge * edge);
        return new Texel(Vector3.Lerp(Colors.Rgb(0x6A6052), color, stone), 0.85f, Height: stone * (1.6f - edge * edge) + wear * 0.2f);
    }

    /// <summary>A street without any lines, mended here and there.</summary>
    public static Texel Asphalt(float u, float v)
    {
        var broad = Noise.Fractal(u * 4, v * 4, 4, 4, 4, 327);
        var grain = Noise.Gradient(u * 90, v * 90, 90, 90, 329);
        return new Texel(Colors.Rgb(0x62666E) * (1 + 0.22f * broad + 0.14f * grain), 0.9f, Height: grain * 0.4f + broad * 0.3f);
    }

    /// <summary>Large plates of stone, as on squares and promenades.</summary>
    public static Texel Slabs(float u, float v)
    {
        const int rows = 4, columns = 3;
        var row = (int)(v * rows);
        var across = u * columns + (row % 2 == 0 ? 0 : 0.5f);
        // At u = 0.9 a shifted row gives 3.2, which wraps to column 0: the slab cut by the seam
        // has one tone on both sides.
        var column = (int)across % columns;
        float x = across - MathF.Floor(across), y = v * rows - row;
        // Measured in slab heights, as a slab is 4/3 as wide as it is high. The product is taken
        // first, in floats; rows / columns alone would be 1.
        var edge = MathF.Min(MathF.Min(x, 1 - x) * rows / columns, MathF.Min(y, 1 - y));
        var joint = Noise.SmoothStep(0.022f, 0.012f, edge);
        var stain = Noise.Fractal(u * 6, v * 6, 4, 6, 6, 321);
        var grain = Noise.Fractal(u * 70, v * 70, 2, 70, 70, 323);
        var color = Vector3.Lerp(Colors.Rgb(0xB4AFA6), Colors.Rgb(0xD2CCC0), Noise.Hash(column, row, 325)) * (1 + stain * 0.14f + grain * 0.08f);
        return new Texel(Vector3.Lerp(color, Colors.Rgb(0x7C766C), joint), 0.8f, Height: -1.2f * joint + grain * 0.15f);
    }
}
