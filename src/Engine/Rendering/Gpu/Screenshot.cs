using Silk.NET.OpenGL;
using SkiaSharp;

namespace Brackenride.Engine;

/// <summary>Writes what the window is about to show to a PNG file.</summary>
static class Screenshot
{
    public static unsafe void Save(string path)
    {
        int width = (int)Screen.Width, height = (int)Screen.Height;
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        Gpu.Gl.ReadPixels(0, 0, (uint)width, (uint)height, GLEnum.Rgba, GLEnum.UnsignedByte, (void*)bitmap.GetPixels());

        // OpenGL's first row is the lowest one.
        using var upright = new SKBitmap(bitmap.Info);
        for (var y = 0; y < height; y++)
            bitmap.GetPixelSpan().Slice(y * bitmap.RowBytes, bitmap.RowBytes).CopyTo(upright.GetPixelSpan()[((height - 1 - y) * upright.RowBytes)..]);
        using var file = File.Create(path);
        upright.Encode(file, SKEncodedImageFormat.Png, 100);
    }
}
