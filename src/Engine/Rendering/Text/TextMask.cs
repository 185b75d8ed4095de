using SkiaSharp;

namespace Brackenride.Engine;

/// <summary>Lettering for painted textures: banners, number plates, a bike's livery. It is cropped to its ink.</summary>
public sealed class TextMask
{
    readonly byte[] _ink;
    readonly int _width, _height;

    /// <param name="size">Pixels to the em: choose as many as the texture will show.</param>
    /// <param name="spacing">Pixels between letters on top of their own.</param>
    public TextMask(string text, FontWeight weight = FontWeight.Bold, int size = 200, float spacing = 0)
    {
        using var font = new SKFont(Fonts.Face(weight), size) { Edging = SKFontEdging.Antialias, Hinting = SKFontHinting.None };
        var width = font.MeasureText(text) + spacing * text.Length;
        using var bitmap = new SKBitmap(new SKImageInfo((int)width + size, size * 2, SKColorType.Alpha8));
        using var canvas = new SKCanvas(bitmap);
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        canvas.Clear(SKColors.Transparent);
        var x = size / 2f;
        foreach (var rune in text.EnumerateRunes())
        {
            var letter = rune.ToString();
            canvas.DrawText(letter, x, size * 1.4f, SKTextAlign.Left, font, paint);
            x += font.MeasureText(letter) + spacing;
        }
        canvas.Flush();

        var pixels = bitmap.GetPixelSpan();
        int left = bitmap.Width, right = -1, top = bitmap.Height, bottom = -1;
        for (var y = 0; y < bitmap.Height; y++)
            for (var column = 0; column < bitmap.Width; column++)
            {
                if (pixels[y * bitmap.RowBytes + column] <= 20) continue;
                left = Math.Min(left, column);
                right = Math.Max(right, column);
                top = Math.Min(top, y);
                bottom = Math.Max(bottom, y);
            }
        _width = Math.Max(0, right - left + 1);
        _height = Math.Max(0, bottom - top + 1);
        _ink = new byte[_width * _height];
        for (var y = 0; y < _height; y++) pixels.Slice((y + top) * bitmap.RowBytes + left, _width).CopyTo(_ink.AsSpan(y * _width));
    }

    /// <summary>Width over height.</summary>
    public float Aspect => _height == 0 ? 1 : _width / (float)_height;

    /// <summary>How much ink there is at a point of the lettering: u runs 0 to 1 to the right, v 0 to 1 downwards. None outside.</summary>
    public float At(float u, float v)
    {
        if (u < 0 || v < 0 || u > 1 || v > 1) return 0;
        float x = u * _width - 0.5f, y = v * _height - 0.5f;
        int left = (int)MathF.Floor(x), top = (int)MathF.Floor(y);
        float fx = x - left, fy = y - top;
        var upper = Ink(left, top) * (1 - fx) + Ink(left + 1, top) * fx;
        var lower = Ink(left, top + 1) * (1 - fx) + Ink(left + 1, top + 1) * fx;
        return (upper * (1 - fy) + lower * fy) / 255;
    }

    float Ink(int x, int y) => x < 0 || y < 0 || x >= _width || y >= _height ? 0 : _ink[y * _width + x];
}
