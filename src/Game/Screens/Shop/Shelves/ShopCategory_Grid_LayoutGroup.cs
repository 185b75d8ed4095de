/*
 * Sizes square cards so that the rows fill the container's height, then widens the shelf to hold
 * every column.
 */
namespace Brackenride;

/// <summary>Square cards in rows, one column after the other.</summary>
public sealed class ShopCategory_Grid_LayoutGroup : ShopCategoryLayoutGroup
{
    public override void Refresh()
    {
        var (rows, spacing) = (settings.RowCount, settings.Spacing);
        // The height must be laid out before the side can be taken from it; the width is known
        // only afterwards.
        SetSize(0);
        UiLayout.Now(container);
        var side = (container.Size.Y - spacing * (rows - 1)) / rows;
        var grid = container.SceneObject.GetOrAddComponent<GridLayout>();
        (grid.Rows, grid.GoesDownFirst, grid.CellSize, grid.Spacing, grid.Padding) =
            (rows, true, new Vector2(side), new Vector2(spacing), (CategorySpacing, 0, 0, 0));
        // Rounded up: five cards in two rows take three columns.
        var columns = (container.ChildCount + rows - 1) / rows;
        SetSize(side * columns + spacing * (columns - 1) + CategorySpacing);
    }
}
