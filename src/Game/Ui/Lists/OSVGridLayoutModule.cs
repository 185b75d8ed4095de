namespace Brackenride;

/// <summary>Beside the grid of a list: makes its cells as large as the list has room for.</summary>
public sealed class OSVGridLayoutModule : Component
{
    /// <summary>Cells share the room and keep this shape.</summary>
    public Vector2? elementReferenceSize;

    /// <summary>Cells are as high as the list, and this wide.</summary>
    public float? fixedWidth;

    /// <summary>Cells share the width of the list, and are this high.</summary>
    public float? fixedHeight;

    GridLayout _grid = null!;
    Vector2 _sizeBefore;

    public void SetCellSize()
    {
        _grid ??= GetComponent<GridLayout>()!;
        if (_grid is { Columns: <= 0, Rows: <= 0 }) Log.Error("Can't set cell size if using GridLayoutGroup.Constraint.Flexible");
        var room = _sizeBefore = this.Rect().Size;
        var padding = _grid.Padding;
        if (elementReferenceSize is { } shape) _grid.CellSize = Shared(room, shape);
        else if (fixedWidth is { } width) _grid.CellSize = new Vector2(width, room.Y - padding.Top - padding.Bottom);
        else if (fixedHeight is { } height)
            _grid.CellSize = new Vector2((room.X - padding.Left - padding.Right + _grid.Spacing.X) / Math.Max(1, _grid.Columns) - _grid.Spacing.X, height);
    }

    protected override void OnEnable() => SetCellSize();

    /// <summary>The window may change its shape at any time.</summary>
    protected override void OnLateUpdate()
    {
        var isHorizontal = _grid.Columns <= 0;
        var room = this.Rect().Size;
        if (isHorizontal ? room.Y != _sizeBefore.Y : room.X != _sizeBefore.X) SetCellSize();
    }

    /// <summary>Leaves as much room behind the last cell as between two.</summary>
    Vector2 Shared(Vector2 room, Vector2 shape)
    {
        var padding = _grid.Padding;
        if (_grid.Columns > 0)
        {
            var width = (room.X - padding.Left - padding.Right - (_grid.Spacing.X * _grid.Columns - 1)) / _grid.Columns;
            return new Vector2(width, shape.Y / shape.X * width);
        }
        var height = (room.Y - padding.Top - padding.Bottom - (_grid.Spacing.Y * _grid.Rows - 1)) / _grid.Rows;
        return new Vector2(shape.X / shape.Y * height, height);
    }
}
