using static Brackenride.Brush;

namespace Brackenride;

/// <summary>A bike's colours, patterns and letters, for whoever says where on its sides they go. Places are those of the drawing: z forward, y up.</summary>
/// <param name="reading">1 on the side that the camera sees. On the other one, -1, the bike points the other way, and so do letters.</param>
sealed class LiveryBrush(BikeLook look, int reading)
{
    readonly Lazy<TextMask> _number = new(() => new TextMask(look.Number, size: 260));
    readonly Lazy<TextMask> _word = new(() => new TextMask(look.Word, size: 200, spacing: 4));
    readonly Lazy<TextMask> _badge = new(() => new TextMask(look.Badge, size: 120, spacing: 5));

    public Vector3 Main { get; } = Colors.Rgb(look.Main);

    public Vector3 Light { get; } = Colors.Rgb(look.Light);

    public Vector3 Dark { get; } = Colors.Rgb(look.Dark);

    public Vector3 Accent { get; } = Colors.Rgb(look.Accent);

    /// <summary>The distance from a slanted line, positive above it.</summary>
    public static float Across(float z, float y, Vector2 through, float slant) => (y - through.Y) * MathF.Cos(slant) - (z - through.X) * MathF.Sin(slant);

    /// <summary>The bike's own design: the main colour above a slanted line, and what the pattern has below it.</summary>
    public Vector3 Pattern(float z, float y, Vector2 through, float slant)
    {
        var across = Across(z, y, through, slant);
        return look.Pattern switch
        {
            LiveryPattern.Lines => Lines(across),
            LiveryPattern.Chequers => Chequers(across, Across(z, y, through, slant + MathF.PI / 2)),
            LiveryPattern.Rays => Rays(through + new Vector2(0.20f, 0.205f) - new Vector2(z, y)),
            _ => Slash(across),
        };
    }

    /// <summary>The calmer designs of road bikes, by the distance from a swept line.</summary>
    public Vector3 Swept(float z, float y, float sweep) => look.Pattern switch
    {
        LiveryPattern.Lines => Over(Over(Main, Accent, 0.005f - MathF.Abs(sweep)), Accent, 0.0025f - MathF.Abs(sweep - 0.013f)),
        LiveryPattern.Chequers => Over(((int)MathF.Floor(z / 0.03f) + (int)MathF.Floor(y / 0.03f) & 1) == 0 ? Light : Dark, Main, sweep),
        _ => Over(Over(Dark, Main, sweep), Accent, 0.005f - MathF.Abs(sweep)),
    };

    /// <summary>Mudguards: the main colour with a light tip.</summary>
    public Vector3 Tip(float beyond) => Over(Over(Main, Light, beyond), Accent, 0.010f - MathF.Abs(beyond + 0.027f));

    public Vector3 ForkGuard(float z, float y)
    {
        var across = Across(z, y, new(0.60f, 0.50f), -0.9f);
        return Over(Over(Light, Main, 0.030f - MathF.Abs(across + 0.02f)), Accent, 0.006f - MathF.Abs(across - 0.026f));
    }

    /// <param name="width">Long words get smaller letters.</param>
    public Vector3 Word(Vector3 below, Vector3 ink, float z, float y, Vector2 center, float height, float width, float slant, float lean) =>
        Over(below, ink, Letters(_word.Value, z, y, center, MathF.Min(height, width / _word.Value.Aspect), slant, lean) - 0.5f, 0.5f);

    public Vector3 Number(Vector3 below, Vector3 ink, float z, float y, Vector2 center, float height, float lean) =>
        Over(below, ink, Letters(_number.Value, z, y, center, height, 0, lean) - 0.5f, 0.5f);

    public Vector3 NumberPlate(float x, float y) =>
        Over(Over(Light, Main, MathF.Abs(y - 0.5f) - 0.40f, 0.004f), Dark, _number.Value.At((x - 0.5f) / 0.62f + 0.5f, (y - 0.5f) / 0.62f + 0.5f) - 0.5f, 0.5f);

    public Vector3 Badge(float x, float y) => Over(Dark, Light, _badge.Value.At((x - 0.5f) / 0.72f + 0.5f, (y - 0.5f) / 0.5f + 0.5f) - 0.5f, 0.5f);

    public Vector3 HandGuard(float x, float y)
    {
        var across = x * 0.8f - y * 0.35f - 0.1f;
        return Over(Over(Light, Main, across - 0.06f, 0.01f), Accent, 0.025f - MathF.Abs(across), 0.01f);
    }

    Vector3 Slash(float across)
    {
        var color = Over(Main, Light, 0.028f - MathF.Abs(across + 0.075f));
        color = Over(color, Dark, -across - 0.103f);
        return Over(color, Accent, 0.0065f - MathF.Abs(across + 0.118f));
    }

    Vector3 Lines(float across)
    {
        var color = Over(Main, Dark, -across - 0.135f);
        for (var i = 0; i < 4; i++) color = Over(color, i == 1 ? Accent : Light, 0.0085f - i * 0.0015f - MathF.Abs(across + 0.045f + i * 0.026f));
        return color;
    }

    Vector3 Chequers(float across, float along)
    {
        const float field = 0.03f;
        var isLight = ((int)MathF.Floor(across / field) + (int)MathF.Floor(along / field) & 1) == 0;
        var flag = Over(isLight ? Light : Dark, Dark, -across - 0.05f - field * 3);
        return Over(Over(Main, flag, -across - 0.05f), Accent, 0.006f - MathF.Abs(across + 0.044f));
    }

    Vector3 Rays(Vector2 fromSource)
    {
        var ray = MathF.Atan2(-fromSource.Y, fromSource.X) * 9;
        var distance = fromSource.Length();
        var color = Over(Main, Main * 0.72f + Dark * 0.28f, MathF.Sin(ray) * distance * 0.1f);
        return Over(Over(color, Dark, distance - 0.42f), Accent, 0.007f - MathF.Abs(distance - 0.405f));
    }

    /// <summary>Ink of slanted and leaning letters.</summary>
    float Letters(TextMask mask, float z, float y, Vector2 center, float height, float slant, float lean)
    {
        var (sin, cos) = MathF.SinCos(slant);
        var along = (z - center.X) * cos + (y - center.Y) * sin;
        var up = (y - center.Y) * cos - (z - center.X) * sin;
        return mask.At((along * reading - up * lean) / (height * mask.Aspect) + 0.5f, 0.5f - up / height);
    }
}
