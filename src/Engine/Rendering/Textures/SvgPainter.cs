/*
 * Draws an SVG document onto a bitmap of the wanted size, then divides the colours by their alpha
 * again before it hands out the pixels.
 */
using SkiaSharp;
using Svg.Skia;

namespace Brackenride.Engine;

/// <summary>Turns vector drawings into pixels.</summary>
static class SvgPainter
{
    public static PixelGrid Paint(string svg, int width, int height)
    {
        using var drawing = new SKSvg();
        var picture = drawing.FromSvg(svg) ?? throw new FormatException("The drawing is no SVG document.");
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear(SKColors.Transparent);
            var bounds = picture.CullRect;
            // The shift below acts on the drawing's points before this scale does, so its corner
            // lands at 0, 0. Each side is stretched on its own, whatever the proportions.
            canvas.Scale(width / bounds.Width, height / bounds.Height);
            canvas.Translate(-bounds.Left, -bounds.Top);
            canvas.DrawPicture(picture);
        }
        return new PixelGrid(width, height, Unpremultiply(bitmap.GetPixelSpan().ToArray()));
    }

    /// <summary>The drawing library multiplies colours by their alpha; the interface's blending does that itself.</summary>
    static byte[] Unpremultiply(byte[] pixels)
    {
        for (var i = 0; i < pixels.Length; i += 4)
        {
            var alpha = pixels[i + 3];
            // Alpha 0 would divide by zero, and 255 changes nothing. In between, 64 at alpha 128
            // becomes 64 * 255 / 128 = 127.
            if (alpha is 0 or 255) continue;
            for (var c = i; c < i + 3; c++) pixels[c] = (byte)Math.Min(255, pixels[c] * 255 / alpha);
        }
        return pixels;
    }
}
