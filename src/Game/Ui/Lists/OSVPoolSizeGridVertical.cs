/*
 * Counts once, when made: 500 high with cells of 90 and spacing 10 fits 5 rows, 8 with spares.
 */
namespace Brackenride;

/// <param name="max">The number of entries.</param>
public sealed class OSVPoolSizeGridVertical(RectTransform viewport, GridLayout grid, int max) : IOSVPoolSizeHandler
{
    public int PoolSize { get; } = Math.Min(max,
        grid.Columns * ((int)((grid.Spacing.Y + viewport.Size.Y) / (grid.CellSize.Y + grid.Spacing.Y)) + IOSVPoolSizeHandler.SpareLines));
}
