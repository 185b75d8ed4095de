/*
 * Calls the painter once for each pixel and packs the texels into a colour grid and, when relief
 * is above zero, a detail grid. Rows run in parallel, so the painter must bear calls from several
 * threads; each row writes only its own pixels and needs no lock. Slopes wait for a second pass,
 * because they read heights from neighbouring rows.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Brackenride.Engine;

/// <summary>Runs a painter for every pixel and splits what it paints into the two textures that shading reads.</summary>
static class TexturePainter
{
    public static Painting Paint(int width, int height, Func<float, float, Texel> painter, float relief, bool wraps)
    {
        var hasDetail = relief > 0;
        var color = new byte[width * height * 4];
        var detail = hasDetail ? new byte[color.Length] : [];
        var heights = hasDetail ? new float[width * height] : [];
        Parallel.For(0, height, y =>
        {
            // A lambda cannot capture a span, so each row makes its own view of the shared arrays.
            var colors = PixelsOf(color);
            var details = PixelsOf(detail);
            for (var x = 0; x < width; x++)
            {
                // Samples lie at pixel centres: a width of 4 gives 0.125, 0.375, 0.625 and 0.875.
                var texel = painter((x + 0.5f) / width, (y + 0.5f) / height);
                var pixel = y * width + x;
                colors[pixel] = Colors.Pack(new Vector4(texel.Color, texel.Alpha));
                if (!hasDetail) continue;

                heights[pixel] = texel.Height;
                details[pixel] = Colors.Pack(new Vector4(0, 0, texel.Roughness, texel.Metal));
            }
        });

        if (hasDetail) Parallel.For(0, height, AddSlopes);
        return new Painting(new PixelGrid(width, height, color), new PixelGrid(width, height, detail));

        [MethodImpl(MethodImplOptions.AggressiveOptimization)] // called millions of times while the first start waits
        void AddSlopes(int y)
        {
            var details = PixelsOf(detail);
            for (var x = 0; x < width; x++)
            {
                var slopeX = (HeightAt(x + 1, y) - HeightAt(x - 1, y)) * relief;
                var slopeY = (HeightAt(x, y + 1) - HeightAt(x, y - 1)) * relief;
                var normal = Vector3.Normalize(new Vector3(-slopeX, -slopeY, 1));
                // The first pass packed zeros here, so OR adds the normal beside roughness and
                // metal. Level ground gives 0.5 in both.
                details[y * width + x] |= Colors.Pack(new Vector4(normal.X / 2 + 0.5f, normal.Y / 2 + 0.5f, 0, 0));
            }
        }

        // At width 4, x = -1 reads column 3 when wrapping, otherwise column 0.
        float HeightAt(int x, int y) => wraps
            ? heights[(y + height) % height * width + (x + width) % width]
            : heights[Math.Clamp(y, 0, height - 1) * width + Math.Clamp(x, 0, width - 1)];
    }

    static Span<uint> PixelsOf(byte[] rgba) => MemoryMarshal.Cast<byte, uint>(rgba.AsSpan());
}
