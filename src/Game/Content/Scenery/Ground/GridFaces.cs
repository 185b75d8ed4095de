namespace Brackenride;

/// <summary>The triangles of a net of points, row by row, that is seen from above.</summary>
static class GridFaces
{
    public static int[] Of(int width, int depth)
    {
        var triangles = new int[(width - 1) * (depth - 1) * 6];
        var next = 0;
        for (var row = 0; row < depth - 1; row++)
            for (var column = 0; column < width - 1; column++)
            {
                var at = row * width + column;
                ReadOnlySpan<int> quad = [at, at + width, at + width + 1, at, at + width + 1, at + 1];
                quad.CopyTo(triangles.AsSpan(next));
                next += 6;
            }
        return triangles;
    }
}
