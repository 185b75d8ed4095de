/*
 * Builds the chain of ever smaller copies that stand in for a picture seen from afar. Of puts the
 * picture itself first, then calls Halve until both sides are 1. For cut-out pictures it measures
 * with Coverage what share of the largest is opaque, and WithCoverage scales the alpha of the
 * smaller ones towards that share.
 */
namespace Brackenride.Engine;

/// <summary>Halves a picture again and again, down to one pixel.</summary>
static class MipChain
{
    const int Half = 128;

    /// <param name="keepsCoverage">Leaves would vanish in the distance as their alpha averages out; it is raised so that the same share stays.</param>
    public static List<PixelGrid> Of(PixelGrid largest, bool keepsCoverage)
    {
        var chain = new List<PixelGrid> { largest };
        var coverage = keepsCoverage ? Coverage(largest, 1) : 0;
        for (var at = largest; at.Width > 1 || at.Height > 1;)
        {
            at = Halve(at);
            // Only the copy in the chain gets its alpha scaled. The next halving starts from the
            // plain averages, so corrections don't pile up.
            chain.Add(keepsCoverage && at.Width > 4 ? WithCoverage(at, coverage) : at);
        }
        return chain;
    }

    static PixelGrid Halve(PixelGrid from)
    {
        int width = Math.Max(1, from.Width / 2), height = Math.Max(1, from.Height / 2);
        var rgba = new byte[width * height * 4];
        // A side of 1 has no neighbour: its step is 0, so the same pixel counts twice and nothing
        // is read past the end.
        int right = from.Width > 1 ? 4 : 0, below = from.Height > 1 ? from.Width * 4 : 0;
        for (var y = 0; y < height; y++)
        {
            var source = from.Rgba.AsSpan(Math.Min(y * 2, from.Height - 1) * from.Width * 4);
            var target = rgba.AsSpan(y * width * 4, width * 4);
            for (var i = 0; i < target.Length; i++)
            {
                var at = (i >> 2) * 2 * right + (i & 3);
                target[i] = (byte)((source[at] + source[at + right] + source[at + below] + source[at + below + right] + 2) / 4);
            }
        }
        return new PixelGrid(width, height, rgba);
    }

    static PixelGrid WithCoverage(PixelGrid grid, float coverage)
    {
        float low = 0.5f, high = 4;
        // Ten halvings narrow the range from 3.5 to about 0.003.
        for (var i = 0; i < 10; i++)
        {
            var middle = (low + high) / 2;
            if (Coverage(grid, middle) < coverage) low = middle;
            else high = middle;
        }
        var rgba = (byte[])grid.Rgba.Clone();
        for (var i = 3; i < rgba.Length; i += 4) rgba[i] = (byte)Math.Min(255, rgba[i] * low);
        return grid with { Rgba = rgba };
    }

    static float Coverage(PixelGrid grid, float scale)
    {
        var count = 0;
        for (var i = 3; i < grid.Rgba.Length; i += 4)
            if (grid.Rgba[i] * scale >= Half) count++;
        return count / (grid.Rgba.Length / 4f);
    }
}
