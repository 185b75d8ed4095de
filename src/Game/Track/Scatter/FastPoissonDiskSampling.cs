/*
 * Grows a set of points outwards from one random start, by Bridson's method of Poisson disk
 * sampling. Points in the active list may still get neighbours; one that fails in a whole round of
 * tries leaves the list, and the work ends when it is empty. The grid holds one point a cell at
 * most, so a candidate is compared with nearby cells only and not with all points.
 */
namespace Brackenride;

/// <summary>Spreads points over a rectangle so that they look strewn by chance, and none is too close to another.</summary>
public static class FastPoissonDiskSampling
{
    const int DefaultIterationPerPoint = 30;

    /// <summary>No two points fit into a cell whose diagonal is the least distance.</summary>
    const float InvertRootTwo = 0.70710677f;

    /// <param name="minimumDistance">More than 0.</param>
    public static List<Vector2> Sampling(Vector2 bottomLeft, Vector2 topRight, float minimumDistance, int iterationPerPoint = DefaultIterationPerPoint)
    {
        // Written as a negation so that NaN is refused too.
        if (!(minimumDistance > 0)) throw new ArgumentOutOfRangeException(nameof(minimumDistance), minimumDistance, "Points need a distance between them.");
        if (iterationPerPoint <= 0) iterationPerPoint = DefaultIterationPerPoint;

        var cell = minimumDistance * InvertRootTwo;
        var size = topRight - bottomLeft;
        // The extra cell takes a point that lies right on the upper border: a side of 2 with cells
        // of 1 can give index 2.
        var grid = new Vector2?[(int)MathF.Ceiling(size.X / cell) + 1, (int)MathF.Ceiling(size.Y / cell) + 1];
        var (points, active) = (new List<Vector2>(), new List<Vector2>());
        Add(new Vector2(Chance.Range(bottomLeft.X, topRight.X), Chance.Range(bottomLeft.Y, topRight.Y)));
        while (active.Count > 0)
        {
            var picked = Chance.Range(0, active.Count);
            var (from, hasFound) = (active[picked], false);
            for (var i = 0; i < iterationPerPoint; i++)
            {
                var (sin, cos) = MathF.SinCos(Chance.Range(0, MathF.Tau));
                // Drawing the square of the radius spreads candidates evenly over the ring's area;
                // a plain radius would crowd them near its inner edge.
                var next = from + new Vector2(cos, sin) * MathF.Sqrt(Chance.Range(minimumDistance.Square(), (2 * minimumDistance).Square()));
                // The inside test comes first, as a point outside could have no cell in the grid.
                if (!IsInside(next) || HasNeighbour(next)) continue;
                Add(next);
                hasFound = true;
            }
            if (!hasFound) active.RemoveAt(picked);
        }
        return points;

        void Add(Vector2 point)
        {
            var (x, y) = CellOf(point);
            grid[x, y] = point;
            points.Add(point);
            active.Add(point);
        }

        (int X, int Y) CellOf(Vector2 point) => ((int)((point.X - bottomLeft.X) / cell), (int)((point.Y - bottomLeft.Y) / cell));

        bool IsInside(Vector2 point) => point.X >= bottomLeft.X && point.Y >= bottomLeft.Y && point.X < topRight.X && point.Y < topRight.Y;

        bool HasNeighbour(Vector2 point)
        {
            var (x, y) = CellOf(point);
            // Two cells each way are enough: points three cells apart have two whole cells between
            // them, which is 1.41 times the least distance.
            for (var i = Math.Max(0, x - 2); i <= Math.Min(grid.GetLength(0) - 1, x + 2); i++)
                for (var j = Math.Max(0, y - 2); j <= Math.Min(grid.GetLength(1) - 1, y + 2); j++)
                    if (grid[i, j] is { } other && Vector2.Distance(other, point) <= minimumDistance) return true;
            return false;
        }
    }
}
