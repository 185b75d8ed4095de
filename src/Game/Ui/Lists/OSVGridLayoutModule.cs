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

    Vector2 _sizeBefore;

    GridLayout Grid => field ??= GetComponent<GridLayout>()!;

    public void SetCellSize()
    {
        if (Grid is { Columns: <= 0, Rows: <= 0 }) Log.Error("Can't set cell size if using GridLayoutGroup.Constraint.Flexible");
        var room = _sizeBefore = this.Rect().Size;
        var padding = Grid.Padding;
        if (elementReferenceSize is { } shape) Grid.CellSize = Shared(room, shape);
        else if (fixedWidth is { } width) Grid.CellSize = new Vector2(width, room.Y - padding.Top - padding.Bottom);
        else if (fixedHeight is { } height)
            Grid.CellSize = new Vector2((room.X - padding.Left - padding.Right + Grid.Spacing.X) / Math.Max(1, Grid.Columns) - Grid.Spacing.X, height);
    }

    /// <summary>Lets the list lie sideways, one column after the other.</summary>
    public void SetGridLayoutHorizontal() => SetGridLayout(isHorizontal: true);

    /// <summary>Lets the list stand, one row below the other.</summary>
    public void SetGridLayoutVertical() => SetGridLayout(isHorizontal: false);

    protected override void OnEnable() => SetCellSize();

    /// <summary>The window may change its shape at any time.</summary>
    protected override void OnLateUpdate()
    {
        var isHorizontal = Grid.Columns <= 0;
        var room = this.Rect().Size;
        if (isHorizontal ? room.Y != _sizeBefore.Y : room.X != _sizeBefore.X) SetCellSize();
    }

    /// <summary>It keeps as many lines side by side as it has.</summary>
    void SetGridLayout(bool isHorizontal)
    {
        var lines = Math.Max(1, Math.Max(Grid.Columns, Grid.Rows));
        (Grid.Columns, Grid.Rows, Grid.GoesDownFirst) = isHorizontal ? (0, lines, true) : (lines, 0, false);
        Grid.StartCorner = Grid.Alignment = Vector2.Zero;
        if (GetComponent<SizeFitter>() is { } fitter) (fitter.FitsWidth, fitter.FitsHeight) = (isHorizontal, !isHorizontal);
        if (GetComponentInParent<ScrollView>(includeInactive: true) is { } view) (view.IsHorizontal, view.IsVertical) = (isHorizontal, !isHorizontal);
        this.Rect().Pivot = new Vector2(0, 1);
        if (isHorizontal) this.AlongLeft(0, 0);
        else this.AcrossTop(0, 0);
    }

    /// <summary>Leaves as much room behind the last cell as between two.</summary>
    Vector2 Shared(Vector2 room, Vector2 shape)
    {
        var padding = Grid.Padding;
        if (Grid.Columns > 0)
        {
            var width = (room.X - padding.Left - padding.Right - (Grid.Spacing.X * Grid.Columns - 1)) / Grid.Columns;
            return new Vector2(width, shape.Y / shape.X * width);
        }
        var height = (room.Y - padding.Top - padding.Bottom - (Grid.Spacing.Y * Grid.Rows - 1)) / Grid.Rows;
        return new Vector2(shape.X / shape.Y * height, height);
    }
}
