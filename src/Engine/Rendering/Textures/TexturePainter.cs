namespace Brackenride.Engine;

/// <summary>Runs a painter for every pixel and splits what it paints into the two textures that shading reads.</summary>
static class TexturePainter
{
    public static (PixelGrid Color, PixelGrid Detail) Paint(int width, int height, Func<float, float, Texel> painter, float relief, bool wraps)
    {
        var texels = new Texel[width * height];
        Parallel.For(0, height, y =>
        {
            for (var x = 0; x < width; x++) texels[y * width + x] = painter((x + 0.5f) / width, (y + 0.5f) / height);
        });

        var color = new byte[width * height * 4];
        var detail = relief > 0 ? new byte[width * height * 4] : [];
        Parallel.For(0, height, y =>
        {
            for (var x = 0; x < width; x++)
            {
                var texel = texels[y * width + x];
                Write(color, y * width + x, new Vector4(texel.Color, texel.Alpha));
                if (relief <= 0) continue;

                var slopeX = (HeightAt(x + 1, y) - HeightAt(x - 1, y)) * relief;
                var slopeY = (HeightAt(x, y + 1) - HeightAt(x, y - 1)) * relief;
                var normal = Vector3.Normalize(new Vector3(-slopeX, -slopeY, 1));
                Write(detail, y * width + x, new Vector4(normal.X / 2 + 0.5f, normal.Y / 2 + 0.5f, texel.Roughness, texel.Metal));
            }
        });
        return (new PixelGrid(width, height, color), new PixelGrid(width, height, detail));

        float HeightAt(int x, int y) => wraps
            ? texels[(y + height) % height * width + (x + width) % width].Height
            : texels[Math.Clamp(y, 0, height - 1) * width + Math.Clamp(x, 0, width - 1)].Height;
    }

    static void Write(byte[] into, int pixel, Vector4 value)
    {
        var packed = Colors.Pack(value);
        into[pixel * 4] = (byte)packed;
        into[pixel * 4 + 1] = (byte)(packed >> 8);
        into[pixel * 4 + 2] = (byte)(packed >> 16);
        into[pixel * 4 + 3] = (byte)(packed >> 24);
    }
}
