namespace Brackenride;

/// <summary>Lays out views for an <see cref="OSVEngine"/>, which fill their parent. Those who make elements leave them in place.</summary>
static class PooledLists
{
    /// <summary>Rows of that height, one below the other; columns share the width.</summary>
    public static OSVLayoutModule PooledRows(this RectTransform parent, float height, float spacing = Skin.Near, int columns = 1) =>
        Build(parent, isHorizontal: false, columns, spacing, cells => cells.fixedHeight = height);

    /// <summary>Columns that share the width; cells have the shape.</summary>
    public static OSVLayoutModule PooledGrid(this RectTransform parent, int columns, Vector2 shape, float spacing = Skin.Near) =>
        Build(parent, isHorizontal: false, columns, spacing, cells => cells.elementReferenceSize = shape);

    /// <summary>Cells of that width, one beside the other.</summary>
    public static OSVLayoutModule PooledRow(this RectTransform parent, float width, float spacing = Skin.Near) =>
        Build(parent, isHorizontal: true, lines: 1, spacing, cells => cells.fixedWidth = width);

    static OSVLayoutModule Build(RectTransform parent, bool isHorizontal, int lines, float spacing, Action<OSVGridLayoutModule> setCells)
    {
        var view = parent.NewChild("List").Fill();
        // Something has to catch the hand that pulls between the elements.
        var viewport = view.Box("Viewport", new BoxStyle(Vector4.Zero)).Over();
        viewport.CatchesPointer = true;
        viewport.SceneObject.AddComponent<RectMask>();
        var content = viewport.Rect().NewChild("Content");
        content.SceneObject.AddComponent<GridLayout>(g => (g.Spacing, g.Columns) = (new Vector2(spacing), lines));
        content.SceneObject.AddComponent<SizeFitter>();
        view.SceneObject.AddComponent<ScrollView>(s => (s.Content, s.Viewport) = (content, viewport.Rect()));
        var cells = content.SceneObject.AddComponent(setCells);
        if (isHorizontal) cells.SetGridLayoutHorizontal();
        else cells.SetGridLayoutVertical();
        return view.SceneObject.AddComponent<OSVLayoutModule>();
    }
}
