using System.Text;
using Silk.NET.OpenGL;
using SkiaSharp;

namespace Brackenride.Engine;

/// <summary>Keeps every letter that was shown in a picture of letters, drawn at just the size in which it appears.</summary>
sealed class GlyphAtlas
{
    const int Size = 2048, Gap = 1;

    /// <summary>How far display letters lean to the right, for a height of 1.</summary>
    const float DisplayLean = 0.16f;

    /// <summary>How broad the rim is that an edge adds on each side, for letters of size 1.</summary>
    const float EdgeInk = 0.1f;

    /// <summary>Letters fall between pixels; drawing them at quarters keeps their spacing even.</summary>
    public const int Fractions = 4;

    // Looked into for every letter of every frame: plain numbers are found soonest.
    readonly Dictionary<long, Glyph> _glyphs = [];
    readonly GpuTexture _texture = GpuTexture.Empty(Size, Size, InternalFormat.R8);
    readonly SKFont _font = new() { Edging = SKFontEdging.Antialias, Hinting = SKFontHinting.None, Subpixel = true };
    readonly SKPaint _ink = new() { Color = SKColors.White, IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };
    int _x, _y, _rowHeight;

    readonly record struct Key(FontWeight Weight, Rune Letter, int Pixels, int Fraction, bool IsEdge)
    {
        public long Number => (long)Letter.Value << 24 | (long)Pixels << 8 | (long)Fraction << 4 | (IsEdge ? 8L : 0) | (long)Weight;
    }

    /// <summary>Where a letter is in the atlas, and where it goes from its origin on the base line, in pixels. Blanks have no size.</summary>
    public readonly record struct Glyph(Vector4 Uv, Vector2 Offset, Vector2 Size);

    public void Bind(int slot) => _texture.Bind(slot);

    /// <summary>False when the atlas is full: what was drawn from it has to be shown before it can be emptied.</summary>
    public bool TryGet(FontWeight weight, Rune letter, int pixels, int fraction, bool isEdge, out Glyph glyph)
    {
        var key = new Key(weight, letter, pixels, fraction, isEdge);
        return _glyphs.TryGetValue(key.Number, out glyph) || TryAdd(key, out glyph);
    }

    public void Clear()
    {
        _glyphs.Clear();
        _x = _y = _rowHeight = 0;
    }

    unsafe bool TryAdd(Key key, out Glyph glyph)
    {
        glyph = default;
        _font.Typeface = Fonts.FaceFor(key.Weight, key.Letter);
        _font.Size = key.Pixels;
        var isDisplay = key.Weight == FontWeight.Display;
        _font.SkewX = isDisplay ? -DisplayLean : 0;
        var stroke = (isDisplay ? Fonts.DisplayInk : 0) + (key.IsEdge ? 2 * EdgeInk : 0);
        (_ink.Style, _ink.StrokeWidth) = stroke > 0 ? (SKPaintStyle.StrokeAndFill, key.Pixels * stroke) : (SKPaintStyle.Fill, 0);
        var text = key.Letter.ToString();
        _font.MeasureText(text, out var ink, _ink);
        if (ink.IsEmpty)
        {
            _glyphs[key.Number] = glyph;
            return true;
        }

        int left = (int)MathF.Floor(ink.Left), top = (int)MathF.Floor(ink.Top);
        int width = Math.Min((int)MathF.Ceiling(ink.Right) + 1 - left, Size), height = Math.Min((int)MathF.Ceiling(ink.Bottom) - top, Size);
        if (_x + width > Size)
        {
            (_x, _y) = (0, _y + _rowHeight + Gap);
            _rowHeight = 0;
        }
        if (_y + height > Size) return false;

        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Alpha8));
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear(SKColors.Transparent);
            canvas.DrawText(text, -left + key.Fraction / (float)Fractions, -top, SKTextAlign.Left, _font, _ink);
        }
        _texture.Bind(0);
        Gpu.Gl.PixelStore(PixelStoreParameter.UnpackAlignment, 1);
        Gpu.Gl.PixelStore(PixelStoreParameter.UnpackRowLength, bitmap.RowBytes);
        Gpu.Gl.TexSubImage2D(TextureTarget.Texture2D, 0, _x, _y, (uint)width, (uint)height, PixelFormat.Red, PixelType.UnsignedByte, (void*)bitmap.GetPixels());
        Gpu.Gl.PixelStore(PixelStoreParameter.UnpackRowLength, 0);
        Gpu.Gl.PixelStore(PixelStoreParameter.UnpackAlignment, 4);

        glyph = new Glyph(new Vector4(_x, _y, _x + width, _y + height) / Size, new Vector2(left, top), new Vector2(width, height));
        _glyphs[key.Number] = glyph;
        _x += width + Gap;
        _rowHeight = Math.Max(_rowHeight, height);
        return true;
    }
}
