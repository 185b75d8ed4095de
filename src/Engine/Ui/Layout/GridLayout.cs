namespace Brackenride.Engine;

/// <summary>Cells of one size, filled row by row.</summary>
public sealed class GridLayout : LayoutGroup
{
    public Vector2 CellSize { get; set; } = new(100);

    public Vector2 Spacing { get; set; }

    /// <summary>0 takes as many as fit.</summary>
    public int Columns { get; set; }

    public override float PreferredWidth
    {
        get
        {
            var count = Children().Count;
            var columns = Columns > 0 ? Math.Min(Columns, count) : (int)MathF.Ceiling(MathF.Sqrt(count));
            return Padding.Left + Padding.Right + Length(columns, CellSize.X, Spacing.X);
        }
    }

    public override float PreferredHeight(float width)
    {
        var count = Children().Count;
        var columns = ColumnsIn(width);
        return Padding.Top + Padding.Bottom + Length((count + columns - 1) / columns, CellSize.Y, Spacing.Y);
    }

    internal override void Arrange(Vector2 size)
    {
        var children = Children();
        var columns = ColumnsIn(size.X);
        var rows = (children.Count + columns - 1) / columns;
        var left = Padding.Left + (size.X - Padding.Left - Padding.Right - Length(Math.Min(columns, children.Count), CellSize.X, Spacing.X)) * Alignment.X;
        var top = Padding.Top + (size.Y - Padding.Top - Padding.Bottom - Length(rows, CellSize.Y, Spacing.Y)) * Alignment.Y;
        for (var i = 0; i < children.Count; i++)
            Place(children[i], left + i % columns * (CellSize.X + Spacing.X), top + i / columns * (CellSize.Y + Spacing.Y), CellSize.X, CellSize.Y);
    }

    int ColumnsIn(float width) =>
        Columns > 0 ? Columns : Math.Max(1, (int)((width - Padding.Left - Padding.Right + Spacing.X + 0.001f) / (CellSize.X + Spacing.X)));

    static float Length(int cells, float cell, float spacing) => cells * cell + Math.Max(0, cells - 1) * spacing;
}
