namespace Brackenride.Engine;

/// <summary>Rows of pixels of four bytes.</summary>
readonly record struct PixelGrid(int Width, int Height, byte[] Rgba)
{
    /// <summary>With the last row first: OpenGL's first row is the lowest one.</summary>
    public PixelGrid Reversed()
    {
        var reversed = new byte[Rgba.Length];
        var row = Width * 4;
        for (var y = 0; y < Height; y++) Rgba.AsSpan((Height - 1 - y) * row, row).CopyTo(reversed.AsSpan(y * row));
        return this with { Rgba = reversed };
    }

    /// <summary>How opaque it is, 0 to 1, at shares of its width and height.</summary>
    public float OpacityAt(float u, float v)
    {
        int x = Math.Clamp((int)(u * Width), 0, Width - 1), y = Math.Clamp((int)(v * Height), 0, Height - 1);
        return Rgba[(y * Width + x) * 4 + 3] / 255f;
    }
}
