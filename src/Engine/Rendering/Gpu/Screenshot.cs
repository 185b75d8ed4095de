using Silk.NET.OpenGL;

namespace Brackenride.Engine;

/// <summary>Writes what the window is about to show to a PNG file.</summary>
static class Screenshot
{
    public static unsafe void Save(string path)
    {
        int width = (int)Screen.Width, height = (int)Screen.Height;
        var pixels = new byte[width * height * 4];
        fixed (byte* start = pixels) Gpu.Gl.ReadPixels(0, 0, (uint)width, (uint)height, GLEnum.Rgba, GLEnum.UnsignedByte, start);
        File.WriteAllBytes(path, ImageFile.Encode(new PixelGrid(width, height, pixels).Reversed(), isOpaque: true));
    }
}
