/*
 * Fixes the pool size once, when made: whole columns that fit, plus spare ones, times rows, capped
 * at max.
 */
namespace Brackenride;

/// <param name="max">The number of entries.</param>
public sealed class OSVPoolSizeGridHorizontal(RectTransform viewport, GridLayout grid, int max) : IOSVPoolSizeHandler
{
    public int PoolSize { get; } = Math.Min(max,
        grid.Rows * ((int)((grid.Spacing.X + viewport.Size.X) / (grid.CellSize.X + grid.Spacing.X)) + IOSVPoolSizeHandler.SpareLines));
}
