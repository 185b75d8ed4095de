namespace Brackenride;

/// <summary>
/// Paints the fronts of houses. Each shows two storeys of two windows;
/// walls are nearly white and take their colour from the house. Alpha is 0 where there is glass.
/// </summary>
static class FrontPainter
{
    static readonly Vector3 _pane = Colors.Rgb(0x3C5266), _sky = Colors.Rgb(0xA9C6DA);

    /// <summary>Plaster, and windows with open shutters.</summary>
    public static Texel TownHouse(float u, float v)
    {
        var (x, y, id) = Window(u, v);
        var plaster = Noise.Fractal(u * 8, v * 8, 4, 8, 8, 331);
        var wall = new Texel(new Vector3(0.93f + 0.10f * plaster), 0.9f, Height: plaster * 0.3f);
        float aside = MathF.Abs(x), up = y;
        if (up is < -0.56f or > 0.50f || aside > 0.72f)
            return up is > -0.66f and <= -0.56f && aside < 0.42f ? new Texel(new Vector3(0.88f), 0.8f, Height: 1.2f) : wall;
        if (aside > 0.36f)
        {
            // Shutters with slats, in the green and blue of their owners.
            var slat = 0.5f + 0.5f * MathF.Sin(up * 70);
            return new Texel(Vector3.Lerp(Colors.Rgb(0x3E6E62), Colors.Rgb(0x4A6C8E), id > 0.5f ? 1 : 0) * (0.78f + 0.3f * slat),
                0.7f, Height: 0.9f + 0.2f * slat);
        }
        if (aside > 0.30f || up > 0.44f || aside < 0.025f || MathF.Abs(up - 0.1f) < 0.025f) return new Texel(new Vector3(0.96f), 0.6f, Height: 0.4f);
        return Pane(x, up, id);
    }

    /// <summary>Dark beams with white between them.</summary>
    public static Texel TimberedHouse(float u, float v)
    {
        var (x, y, id) = Window(u, v);
        var aside = MathF.Abs(x);
        var grain = Noise.Fractal(u * 30, v * 30, 3, 30, 30, 333);
        var isBrace = aside > 0.5f && MathF.Abs(aside - 0.5f - (y + 0.95f) * (id > 0.5f ? 0.24f : 0.2f)) < 0.045f;
        if (aside > 0.93f || MathF.Abs(y) > 0.91f || MathF.Abs(aside - 0.46f) < 0.045f || MathF.Abs(y + 0.5f) < 0.04f || isBrace)
            return new Texel(Colors.Rgb(0x6A4430) * (0.95f + 0.3f * grain), 0.9f, Height: 1 + grain * 0.3f);
        if (aside > 0.42f || y is < -0.5f or > 0.6f) return new Texel(new Vector3(0.95f + 0.08f * grain), 0.95f);
        if (aside > 0.36f || y > 0.54f || aside < 0.03f || MathF.Abs(y - 0.15f) < 0.03f || y < -0.42f) return new Texel(new Vector3(0.97f), 0.6f, Height: 0.6f);
        return Pane(x, y, id);
    }

    /// <summary>Balconies with rails, and wide doors behind them.</summary>
    public static Texel Hotel(float u, float v)
    {
        var (x, y, id) = Window(u, v);
        if (y < -0.86f) return new Texel(new Vector3(0.97f), 0.8f, Height: 1.5f);
        if (y < -0.28f && MathF.Abs(x) < 0.86f)
        {
            // The rail stands before the doors.
            var isBar = MathF.Abs(MathF.Sin(x * 42)) > 0.86f || y > -0.35f;
            if (isBar) return new Texel(new Vector3(0.98f), 0.5f, Height: 1.8f);
            return new Texel(Vector3.Lerp(_pane, _sky, 0.35f), 0.5f, Height: 0);
        }
        if (MathF.Abs(x) > 0.80f || y > 0.62f) return new Texel(new Vector3(0.95f), 0.9f, Height: 0.6f);
        if (id > 0.62f && y > 0.22f) return new Texel(MathF.Sin(x * 26) > 0 ? Colors.Rgb(0xF2EDE2) : Colors.Rgb(0xE07A4A), 0.9f, Height: 1.2f);
        return MathF.Abs(x) < 0.03f ? new Texel(new Vector3(0.9f), 0.6f, Height: 0.3f) : Pane(x, y, id);
    }

    /// <summary>Panes from edge to edge, each bent a little differently towards the sky.</summary>
    public static Texel Glass(float u, float v)
    {
        var (x, y, id) = Window(u, v);
        if (MathF.Abs(x) > 0.93f || MathF.Abs(y) > 0.90f) return new Texel(new Vector3(0.80f, 0.84f, 0.88f), 0.4f, Height: 0.6f);
        if (y < -0.62f) return new Texel(new Vector3(0.52f, 0.62f, 0.70f), 0.35f, Height: 0.2f);
        var light = Math.Clamp(0.35f + 0.35f * y + 0.5f * (id - 0.5f) + 0.12f * x, 0, 1);
        return new Texel(Vector3.Lerp(Colors.Rgb(0x4E7E9E), Colors.Rgb(0xD2ECF8), light), 0.12f, 0.25f, Alpha: 0);
    }

    /// <summary>Bricks, and high windows with a stone above and below each.</summary>
    public static Texel Brick(float u, float v)
    {
        const int rows = 52, columns = 15;
        var (x, y, id) = Window(u, v);
        var aside = MathF.Abs(x);
        if (aside < 0.52f && y is > -0.60f and < 0.58f)
        {
            if (aside > 0.46f || y > 0.53f || y < -0.55f || aside < 0.03f || MathF.Abs(y - 0.04f) < 0.028f)
                return new Texel(new Vector3(0.97f), 0.6f, Height: 0.4f);
            // Here and there a blind is half down.
            return id > 0.55f && y > 0.26f ? new Texel(Colors.Rgb(0xE8DCC0) * (0.92f + 0.08f * MathF.Sin(y * 90)), 0.8f, Height: 0.2f) : Pane(x, y, id);
        }
        if (aside < 0.62f && y is (> 0.58f and < 0.72f) or (> -0.70f and < -0.60f)) return new Texel(new Vector3(1), 0.8f, Height: 1.6f);
        var row = (int)(v * rows);
        var across = u * columns + row % 2 * 0.5f;
        var (tone, joint) = (Noise.Hash((int)across % columns, row, 361), MathF.Min(across % 1, 1 - across % 1) < 0.035f || v * rows % 1 < 0.14f);
        return joint ? new Texel(new Vector3(0.96f), 0.95f, Height: 0.4f) : new Texel(new Vector3(0.76f + 0.16f * tone), 0.9f, Height: 1);
    }

    /// <summary>Piers of stone from the ground to the roof, and glass between them.</summary>
    public static Texel Office(float u, float v)
    {
        var (x, y, id) = Window(u, v);
        var aside = MathF.Abs(x);
        var grain = 0.03f * Noise.Fractal(u * 24, v * 24, 3, 24, 24, 363);
        if (aside > 0.74f) return new Texel(new Vector3(0.97f + grain), 0.85f, Height: 2);
        if (y < -0.42f) return new Texel(new Vector3(0.80f + grain), 0.85f, Height: 0.8f);
        if (aside > 0.68f || aside < 0.025f || y > 0.94f || y < -0.36f) return new Texel(new Vector3(0.42f, 0.44f, 0.46f), 0.4f, Height: 0.3f);
        return Pane(x * 0.8f, y, id);
    }

    /// <summary>Ribs along v.</summary>
    public static Texel Corrugated(float u, float v)
    {
        var rib = MathF.Sin(u * 4 * MathF.Tau);
        var rust = Noise.SmoothStep(0.18f, 0.5f, Noise.Fractal(u * 4, v * 3, 5, 4, 3, 341));
        var color = Vector3.Lerp(new Vector3(0.90f), Colors.Rgb(0x9A5A34), rust * 0.8f) * (0.86f + 0.14f * rib);
        return new Texel(color, 0.6f + 0.3f * rust, Height: rib * 1.5f);
    }

    /// <summary>Rows of round tiles, the eaves at v = 0.</summary>
    public static Texel RoofTiles(float u, float v)
    {
        const int rows = 5, columns = 6;
        var row = (int)(v * rows);
        var (x, y) = (u * columns % 1, v * rows - row);
        var round = MathF.Sin(x * MathF.PI);
        var tone = Noise.Hash((int)(u * columns), row, 343);
        return new Texel(new Vector3(0.72f + 0.22f * tone) * (0.62f + 0.3f * round + 0.12f * y), 0.9f, Height: round * 1.5f - y);
    }

    /// <summary>A place within its window, -1 to 1 each way, and the window's own number from 0 to 1.</summary>
    static (float X, float Y, float Id) Window(float u, float v)
    {
        int column = (int)(u * 2) % 2, row = (int)(v * 2) % 2;
        return ((u * 2 - column) * 2 - 1, (v * 2 - row) * 2 - 1, Noise.Hash(column, row, 351));
    }

    static Texel Pane(float x, float y, float id) =>
        new(Vector3.Lerp(_pane, _sky, Math.Clamp(0.25f + 0.5f * (y + 0.4f * x) + 0.3f * id, 0, 1)), 0.15f, Alpha: 0);
}
