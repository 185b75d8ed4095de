namespace Brackenride;

/// <summary>Four walls whose windows are painted, so that a whole house costs no more than a box.</summary>
static class Walls
{
    /// <summary>The painted fronts show so many windows across, and storeys up.</summary>
    const int PaintedWindows = 2;

    /// <summary>Walls about the place where a house stands. Windows are as wide and storeys as high as said, or nearly so: none is cut.</summary>
    public static void AddWalls(this MeshBuilder walls, Vector3 foot, Vector3 size, float window = 2.4f, float storey = 3)
    {
        var mark = walls.Count;
        var up = MathF.Max(1, MathF.Round(size.Y / storey)) / PaintedWindows;
        // No house has the same windows lit as the next.
        var at = new Vector2(MathF.Floor(16 * Noise.Hash((int)(size.Z * 40), (int)(walls.Paint.Color.Y * 255), 371)),
            MathF.Floor(16 * Noise.Hash((int)(size.Y * 9), (int)(walls.Paint.Color.Z * 255), 373)));
        Vector3 right = Vector3.UnitX * size.X / 2, ahead = Vector3.UnitZ * size.Z / 2, height = Vector3.UnitY * size.Y;
        Add(right - ahead, right + ahead, size.Z);
        Add(right + ahead, ahead - right, size.X);
        Add(ahead - right, -right - ahead, size.Z);
        Add(-right - ahead, right - ahead, size.X);
        walls.Smooth(mark, 30);

        void Add(Vector3 from, Vector3 to, float length)
        {
            var across = MathF.Max(1, MathF.Round(length / window)) / PaintedWindows;
            walls.Quad(foot + to, foot + from, foot + from + height, foot + to + height, at,
                at + new Vector2(across, 0), at + new Vector2(across, up), at + new Vector2(0, up));
        }
    }

    /// <summary>
    /// Two slopes of tiles, or whatever else the bench's texture shows a metre of, with their ridge along z, and the gables below them in the walls' paint.
    /// </summary>
    public static void AddRoof(this MeshBuilder tiles, MeshBuilder gables, Vector3 eaves, Vector3 size, float over = 0.4f, float metres = 1.5f)
    {
        var (half, length, slope) = (size.X / 2 + over, size.Z + 2 * over, size.Y / (size.X / 2));
        var ridge = eaves + Vector3.UnitY * size.Y;
        var (mark, wide) = (tiles.Count, MathF.Sqrt(half * half * (1 + slope * slope)) / metres);
        foreach (var side in (ReadOnlySpan<int>)[1, -1])
        {
            Vector3 low = new(side * half, -over * slope, 0), back = Vector3.UnitZ * (side * length / 2);
            tiles.Quad(eaves + low + back, eaves + low - back, ridge - back, ridge + back,
                new(0, 0), new(length / metres, 0), new(length / metres, wide), new(0, wide));
            // Its underside is seen from below.
            tiles.Quad(ridge + back, ridge - back, eaves + low - back, eaves + low + back);
        }
        tiles.Smooth(mark, 20);

        mark = gables.Count;
        foreach (var side in (ReadOnlySpan<int>)[1, -1])
        {
            Vector3 end = Vector3.UnitZ * (side * size.Z / 2), corner = Vector3.UnitX * (side * size.X / 2);
            gables.Triangle(eaves + end + corner, ridge + end, eaves + end - corner);
        }
        gables.Smooth(mark, 20);
    }
}
