namespace Brackenride.Engine;

/// <summary>A vector drawing for painted textures, such as a sign. Around the drawing there is nothing.</summary>
public sealed class DrawingStencil(string svg, int width, int height)
{
    readonly PixelGrid _pixels = SvgPainter.Paint(svg, width, height);

    /// <summary>Its colour at a point, and in W how much of it covers what lies below: u runs 0 to 1 to the right, v 0 to 1 downwards.</summary>
    public Vector4 At(float u, float v)
    {
        float x = u * width - 0.5f, y = v * height - 0.5f;
        int left = (int)MathF.Floor(x), top = (int)MathF.Floor(y);
        var mixed = Vector4.Lerp(Vector4.Lerp(Pixel(left, top), Pixel(left + 1, top), x - left),
            Vector4.Lerp(Pixel(left, top + 1), Pixel(left + 1, top + 1), x - left), y - top);
        return mixed.W > 0 ? (mixed / mixed.W) with { W = mixed.W } : default;
    }

    /// <summary>Multiplied by its cover, so that clear pixels bring no colour of their own.</summary>
    Vector4 Pixel(int x, int y)
    {
        if (x < 0 || y < 0 || x >= width || y >= height) return default;
        var pixel = _pixels.Rgba.AsSpan((y * width + x) * 4, 4);
        var cover = pixel[3] / 255f;
        return new Vector4(pixel[0], pixel[1], pixel[2], 255) / 255 * cover;
    }
}
