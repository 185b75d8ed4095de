namespace Brackenride;

/// <summary>Paints steel: under paint, bare, trodden on and rusty.</summary>
static class MetalPainter
{
    /// <summary>Near white, chipped here and there down to the rust: the material's colour says what paint it is.</summary>
    public static Texel Painted(float u, float v)
    {
        var coarse = Noise.Fractal(u * 7, v * 7, 5, 7, 7, 61);
        var fine = Noise.Fractal(u * 30, v * 30, 3, 30, 30, 63);
        var dust = Noise.Fractal(u * 3, v * 3, 3, 3, 3, 69);
        var wear = coarse + fine * 0.22f;
        var chip = Noise.SmoothStep(0.47f, 0.53f, wear);
        var color = Vector3.One * (0.95f + fine * 0.05f + dust * 0.05f);
        color = Vector3.Lerp(color, Colors.Rgb(0xC9A487), 0.55f * Noise.SmoothStep(0.4f, 0.5f, wear));
        color = Vector3.Lerp(color, Colors.Rgb(0x7A4022) * (0.9f + fine * 0.5f), chip);
        return new Texel(color, Math.Clamp(0.42f + chip * 0.45f + dust * 0.12f + fine * 0.06f, 0, 1), Height: -chip * 0.9f + fine * 0.12f);
    }

    /// <summary>Galvanised sheet with raised bars, the way that stairs and ramps are made.</summary>
    public static Texel TreadPlate(float u, float v)
    {
        const int cells = 40;
        var (x, y) = (u * cells, v * cells);
        var (column, row) = ((int)x, (int)y);
        var turned = (column + row) % 2 == 0 ? 1 : -1;
        var (dx, dy) = (x - column - 0.5f, y - row - 0.5f);
        var (along, across) = ((dx + dy * turned) * 0.7071f, (dx - dy * turned) * 0.7071f);
        var bar = Noise.SmoothStep(1, 0.5f, along * along / 0.2f + across * across / 0.012f);
        var zinc = Noise.Cells(u * 30, v * 30, 30, 30, 131).Id;
        var grime = Noise.Fractal(u * 5, v * 5, 4, 5, 5, 133);
        var color = Colors.Rgb(0xA9AEB2) * (0.88f + 0.12f * zinc + 0.14f * bar);
        color = Vector3.Lerp(color, Colors.Rgb(0x6E6355), 0.55f * Noise.SmoothStep(-0.05f, 0.35f, grime) * (1 - bar));
        return new Texel(color, Math.Clamp(0.42f + 0.3f * grime + 0.1f * zinc - 0.12f * bar, 0.15f, 1), 0.85f, bar * 2.4f);
    }

    /// <summary>Plates that have stood outside for many years; what little paint is left takes no colour any more.</summary>
    public static Texel Rusty(float u, float v)
    {
        var coarse = Noise.Fractal(u * 5, v * 5, 5, 5, 5, 141);
        var fine = Noise.Fractal(u * 40, v * 40, 3, 40, 40, 143);
        var streaks = Noise.Fractal(u * 30, v * 3, 3, 30, 3, 145);
        var rust = Vector3.Lerp(Colors.Rgb(0x6B3A20), Colors.Rgb(0xB0683A), 0.5f + coarse * 0.7f + fine * 0.35f);
        var steel = Colors.Rgb(0x7D7A76) * (1 + 0.2f * fine);
        var bare = Noise.SmoothStep(0.16f, 0.26f, -coarse + 0.25f * streaks + 0.1f * fine);
        return new Texel(
            Vector3.Lerp(rust * (1 + 0.12f * streaks), steel, bare), Math.Clamp(0.88f - 0.35f * bare + 0.1f * fine, 0, 1), 0.75f * bare,
            Height: (coarse * 0.6f + fine * 0.9f) * (1 - bare));
    }
}
