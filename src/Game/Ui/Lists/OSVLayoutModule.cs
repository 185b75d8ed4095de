namespace Brackenride;

/// <summary>
/// Beside a scroll view: gives each entry of an <see cref="OSVEngine"/> its place in the view's content, and says how many elements it takes to fill the view.
/// </summary>
public sealed class OSVLayoutModule : Component
{
    /// <summary>Shown until the places are there.</summary>
    public SceneObject? loadingGo;

    /// <summary>Shown in place of an empty list.</summary>
    public SceneObject? noEntriesParent;

    readonly List<RectTransform> _holders = [];
    IOSVPoolSizeHandler? _poolsizeHandler;

    public ScrollView ScrollRect => field ??= GetComponent<ScrollView>()!;

    /// <summary>0 for an empty list.</summary>
    public int PoolSize => _poolsizeHandler?.PoolSize ?? 0;

    internal RectTransform Viewport => ScrollRect.Viewport ?? ScrollRect.Rect();

    public IEnumerator<Wait?> Init(int contentAmount)
    {
        loadingGo?.SetActive(true);
        var content = ScrollRect.Content;
        content.DestroyAllChildren();
        _holders.Clear();
        _poolsizeHandler = null;
        ScrollRect.Stop();
        yield return null;

        var isEmpty = contentAmount <= 0;
        Viewport.SceneObject.SetActive(!isEmpty);
        noEntriesParent?.SetActive(isEmpty);
        if (!isEmpty) AddHolders(content, contentAmount);
        loadingGo?.SetActive(false);
    }

    /// <summary>The place of an entry.</summary>
    public RectTransform? GetElementParent(int index)
    {
        if (index >= 0 && index < _holders.Count) return _holders[index];
        Log.Error($"[OSVLayoutModule] Trying to get element at index {index}, max content index: {_holders.Count - 1}");
        return null;
    }

    /// <summary>What shows an entry; null while it is far out of sight.</summary>
    public RectTransform? GetElement(int index) => GetElementParent(index) is { ChildCount: > 0 } holder ? holder.GetChild(0).Rect() : null;

    /// <summary>From one line of entries to the next.</summary>
    public float GetCellSizePlusSpacing() =>
        ScrollRect.Content.GetComponent<GridLayout>() is { } grid ? (grid.CellSize + grid.Spacing)[ScrollRect.IsHorizontal ? 0 : 1] : 0;

    public void SetElement(RectTransform element, int index)
    {
        if (GetElementParent(index) is not { } holder) return;
        element.SetParent(holder, keepWorldPose: false);
        Helpers.StretchToParentCorners(element);
    }

    void AddHolders(RectTransform content, int contentAmount)
    {
        for (var i = 0; i < contentAmount; i++) _holders.Add(content.NewChild($"ElementHolder{i}"));
        content.GetComponent<OSVGridLayoutModule>()?.SetCellSize();
        UiLayout.Now(content);
        ScrollRect.NormalisedPosition = new Vector2(0, 1);
        if (content.GetComponent<GridLayout>() is { } grid)
            _poolsizeHandler = ScrollRect.IsHorizontal
                ? new OSVPoolSizeGridHorizontal(Viewport, grid, contentAmount)
                : new OSVPoolSizeGridVertical(Viewport, grid, contentAmount);
        else Log.Error("[OSVLayoutModule] No layout component found in Content!");
    }
}
