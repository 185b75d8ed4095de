namespace Brackenride.Engine;

/// <summary>Cells of one size, filled row by row or column by column.</summary>
public sealed class GridLayout : LayoutGroup
{
    public Vector2 CellSize
    {
        get;
        set => Set(ref field, value);
    } = new(100);

    public Vector2 Spacing
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>With neither columns nor rows given, there are as many columns as fit.</summary>
    public int Columns
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>Counts as long as no columns are given.</summary>
    public int Rows
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>Fills one column after the other.</summary>
    public bool GoesDownFirst
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>Where the first cell is: (0, 0) is the upper left, (1, 1) the lower right.</summary>
    public Vector2 StartCorner
    {
        get;
        set => Set(ref field, value);
    }

    public override float PreferredWidth
    {
        get
        {
            var count = Children().Count;
            var columns = Columns > 0 || Rows > 0 ? Shape(count, 0).Columns : (int)MathF.Ceiling(MathF.Sqrt(count));
            return Padding.Left + Padding.Right + Length(columns, CellSize.X, Spacing.X);
        }
    }

    public override float PreferredHeight(float width) =>
        Padding.Top + Padding.Bottom + Length(Shape(Children().Count, width).Rows, CellSize.Y, Spacing.Y);

    internal override void Arrange(Vector2 size)
    {
        var children = Children();
        var (columns, rows) = Shape(children.Count, size.X);
        var left = Padding.Left + (size.X - Padding.Left - Padding.Right - Length(columns, CellSize.X, Spacing.X)) * Alignment.X;
        var top = Padding.Top + (size.Y - Padding.Top - Padding.Bottom - Length(rows, CellSize.Y, Spacing.Y)) * Alignment.Y;
        for (var i = 0; i < children.Count; i++)
        {
            var (column, row) = GoesDownFirst ? (i / rows, i % rows) : (i % columns, i / columns);
            if (StartCorner.X > 0.5f) column = columns - 1 - column;
            if (StartCorner.Y > 0.5f) row = rows - 1 - row;
            Place(children[i], left + column * (CellSize.X + Spacing.X), top + row * (CellSize.Y + Spacing.Y), CellSize.X, CellSize.Y);
        }
    }

    /// <summary>How many columns and rows are used.</summary>
    (int Columns, int Rows) Shape(int count, float width)
    {
        if (count == 0) return default;
        var most = Columns > 0 ? Columns
            : Rows > 0 ? DivideUp(count, Rows)
            : Math.Max(1, (int)((width - Padding.Left - Padding.Right + Spacing.X + 0.001f) / (CellSize.X + Spacing.X)));
        var rows = Columns <= 0 && Rows > 0 ? Math.Min(Rows, count) : DivideUp(count, most);
        return (GoesDownFirst ? DivideUp(count, rows) : Math.Min(most, count), rows);
    }

    static int DivideUp(int count, int by) => (count + by - 1) / by;

    static float Length(int cells, float cell, float spacing) => cells * cell + Math.Max(0, cells - 1) * spacing;
}
