using Silk.NET.OpenGL;

namespace Brackenride.Engine;

/// <summary>
/// Draws the interface on top of the world, in pixels from the upper left. Only what runs in <see cref="FramePhase.Draw"/> may use it;
/// later pieces cover earlier ones.
/// </summary>
public static class Canvas2D
{
    const int Capacity = 4096;

    static readonly CanvasQuad[] _quads = new CanvasQuad[Capacity];
    static readonly Vector4 _everywhere = new(-1e6f, -1e6f, 1e6f, 1e6f);
    static readonly Stack<Vector4> _clips = [];
    static Vector4 _clip = _everywhere;
    static CanvasProgram? _program;
    static GpuTexture? _image;
    static Matrix3x2 _transform = Matrix3x2.Identity;
    static Vector4 _axes = new(1, 0, 0, 1);
    static float _scale = 1;
    static int _count;

    /// <summary>Moves, scales and turns all that is drawn from now on.</summary>
    public static Matrix3x2 Transform
    {
        get => _transform;
        set
        {
            _transform = value;
            _axes = new Vector4(value.M11, value.M12, value.M21, value.M22);
            _scale = MathF.Sqrt(value.M11 * value.M11 + value.M12 * value.M12);
        }
    }

    /// <summary>What the interface of the last picture has cost.</summary>
    public static int DrawCalls { get; private set; }

    /// <summary>Fades all that is drawn from now on.</summary>
    public static float Opacity { get; set; } = 1;

    public static void Box(Rectangle area, in BoxStyle style)
    {
        if (!style.IsVisible) return;
        if (style.IsGlass) _program?.NeedFrost();
        // The alpha of glass says how dark it is; how much there is of the whole sheet takes the place of texture coordinates.
        Add(area, style.IsGlass ? QuadKind.Glass : QuadKind.Box, style.Top, style.Bottom, new Vector3(style.Radius, style.Border, style.Softness),
            style.IsGlass ? new Vector4(Opacity) : default, style.BorderColor);
    }

    public static void Box(Rectangle area, Vector4 color, float radius = 0) => Box(area, new BoxStyle(color) { Radius = radius });

    public static void Image(Texture texture, Rectangle area, Vector4 color, float radius = 0) =>
        Image(texture, area, new Rectangle(0, 0, 1, 1), color, new ImageStyle { Radius = radius });

    public static void Image(Texture texture, Rectangle area, Rectangle part, Vector4 color) => Image(texture, area, part, color, new ImageStyle());

    /// <param name="part">The part of the texture that fills the area, 0 to 1.</param>
    public static void Image(Texture texture, Rectangle area, Rectangle part, Vector4 color, in ImageStyle style)
    {
        if (_program is null || !texture.Exists() || !IsSeen(area) || !texture.CanBeShown) return;
        texture.See();
        GpuTexture image;
        if (_program.Pictures.TryFind(texture, area.Size / part.Size * _scale, out var place))
        {
            image = _program.Pictures.Texture;
            part = new Rectangle(place.X + part.X * place.Width, place.Y + part.Y * place.Height, part.Width * place.Width, part.Height * place.Height);
        }
        else image = texture.OnCard();
        if (image != _image)
        {
            Flush();
            _image = image;
        }
        var uv = new Vector4(part.X, part.Y, part.Right, part.Bottom);
        if (texture.IsUpsideDown) (uv.Y, uv.W) = (1 - uv.Y, 1 - uv.W);
        // The shader finds in the softness how much is missing around, and in the border's colour how grey it is.
        Add(area, QuadKind.Image, color, color, new Vector3(style.Radius, 0, 1 - style.Around), uv, new Vector4(style.IsGrey ? 1 : 0));
    }

    /// <summary>One line of text. Its box begins at the position and is <see cref="Fonts.LineHeight"/> times the size high.</summary>
    /// <param name="isEdge">Draws the letters with a broad rim, as the ground for those that follow at the same place.</param>
    public static void Text(ReadOnlySpan<char> text, Vector2 position, FontWeight weight, float size, Vector4 color, float spacing = 0, bool isEdge = false)
    {
        if (_program is null || _scale <= 0) return;
        var pixels = Math.Clamp((int)MathF.Round(size * _scale), 1, 400);
        var toUnits = 1 / _scale;
        var baseLine = Vector2.Transform(position + new Vector2(0, size * Fonts.Ascent), _transform);
        var isUpright = _transform.M12 == 0 && _transform.M21 == 0;
        if (isUpright)
        {
            baseLine.Y = MathF.Round(baseLine.Y);
            if (baseLine.Y - 2 * pixels > _clip.W || baseLine.Y + pixels < _clip.Y) return;
        }
        var along = new Vector2(_axes.X, _axes.Y);
        var packed = Colors.Pack(Faded(color));
        var x = 0f;
        foreach (var letter in text.EnumerateRunes())
        {
            var origin = baseLine + along * x;
            x += Fonts.Advance(letter, weight) * size + spacing;
            var whole = isUpright ? MathF.Floor(origin.X + 0.5f / GlyphAtlas.Fractions) : origin.X;
            var fraction = isUpright ? (int)((origin.X - whole) * GlyphAtlas.Fractions + 0.5f) : 0;
            if (!_program.Glyphs.TryGet(weight, letter, pixels, Math.Clamp(fraction, 0, GlyphAtlas.Fractions - 1), isEdge, out var glyph))
            {
                Flush();
                _program.Glyphs.Clear();
                if (!_program.Glyphs.TryGet(weight, letter, pixels, 0, isEdge, out glyph)) continue;
            }
            if (glyph.Size.X <= 0) continue;

            var middle = (glyph.Offset + glyph.Size / 2) * toUnits;
            var center = new Vector2(whole, origin.Y) + along * middle.X + new Vector2(_axes.Z, _axes.W) * middle.Y;
            Next() = new CanvasQuad
            {
                Axes = _axes, Place = new Vector4(center, glyph.Size.X * toUnits / 2, glyph.Size.Y * toUnits / 2),
                Uv = glyph.Uv, Shape = new Vector4(0, 0, 0, (float)QuadKind.Glyph), Clip = _clip, Top = packed, Bottom = packed,
            };
        }
    }

    /// <summary>Until the matching <see cref="PopClip"/>, nothing is drawn outside the area, nor outside those that were pushed before.</summary>
    public static void PushClip(Rectangle area)
    {
        Vector2 a = Vector2.Transform(new Vector2(area.X, area.Y), _transform), b = Vector2.Transform(new Vector2(area.Right, area.Bottom), _transform);
        Vector2 from = Vector2.Min(a, b), to = Vector2.Max(a, b);
        _clips.Push(_clip);
        _clip = new Vector4(
            Math.Max(_clip.X, MathF.Round(from.X)), Math.Max(_clip.Y, MathF.Round(from.Y)),
            Math.Min(_clip.Z, MathF.Round(to.X)), Math.Min(_clip.W, MathF.Round(to.Y)));
    }

    public static void PopClip() => _clip = _clips.Pop();

    /// <param name="makeFrost">Blurs the picture behind the interface; nothing where that costs too much.</param>
    internal static void Open(Func<GpuTexture?> makeFrost) => _program = new CanvasProgram(makeFrost);

    internal static void Close()
    {
        _program = null;
        Reset();
    }

    /// <summary>Makes ready for the interface of a new picture.</summary>
    internal static void Begin()
    {
        Reset();
        DrawCalls = 0;
        _program?.ForgetFrost();
    }

    internal static void Flush()
    {
        if (_count == 0 || _program is null) return;
        _program.Draw(_quads.AsSpan(0, _count), _image);
        DrawCalls++;
        _count = 0;
    }

    static void Reset()
    {
        _count = 0;
        _clips.Clear();
        _clip = _everywhere;
        _image = null;
        Transform = Matrix3x2.Identity;
        Opacity = 1;
    }

    static void Add(Rectangle area, QuadKind kind, Vector4 top, Vector4 bottom, Vector3 shape, Vector4 uv, Vector4 border)
    {
        if (_program is null || Opacity <= 0 || !IsSeen(area, shape.Z)) return;
        Next() = new CanvasQuad
        {
            Axes = _axes, Place = new Vector4(Vector2.Transform(area.Center, _transform), area.Width / 2, area.Height / 2),
            Uv = uv, Shape = new Vector4(shape, (float)kind), Clip = _clip,
            Top = Colors.Pack(Faded(top)), Bottom = Colors.Pack(Faded(bottom)), BorderColor = Colors.Pack(Faded(border)),
        };
    }

    /// <summary>Long lists lie outside of their view for the most part.</summary>
    static bool IsSeen(Rectangle area, float margin = 0)
    {
        if (_clips.Count == 0) return true;
        var center = Vector2.Transform(area.Center, _transform);
        var reach = (MathF.Abs(area.Width) + MathF.Abs(area.Height) + 2 * margin) / 2 * _scale + 2;
        return center.X + reach > _clip.X && center.Y + reach > _clip.Y && center.X - reach < _clip.Z && center.Y - reach < _clip.W;
    }

    static ref CanvasQuad Next()
    {
        if (_count == Capacity) Flush();
        return ref _quads[_count++];
    }

    static Vector4 Faded(Vector4 color) => color with { W = color.W * Opacity };
}
