namespace Brackenride.Engine;

/// <summary>Places the elements directly below its own, one way or another.</summary>
public abstract class LayoutGroup : LayoutPart, ILayoutElement
{
    readonly List<RectTransform> _children = [];

    /// <summary>Left, right, top and bottom.</summary>
    public (float Left, float Right, float Top, float Bottom) Padding
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>Where the children go when there is room to spare: (0, 0) is the upper left, (1, 1) the lower right.</summary>
    public Vector2 Alignment
    {
        get;
        set => Set(ref field, value);
    }

    public abstract float PreferredWidth { get; }

    public abstract float PreferredHeight(float width);

    internal abstract void Arrange(Vector2 size);

    /// <summary>The active children that take part, in order.</summary>
    protected List<RectTransform> Children()
    {
        _children.Clear();
        for (var i = 0; i < Transform.ChildCount; i++)
            if (Transform.GetChild(i) is RectTransform { TakesPart: true } child
                && child.GetComponent<LayoutElement>() is not { IgnoreLayout: true, Enabled: true })
                _children.Add(child);
        return _children;
    }

    /// <summary>Puts a child at a distance from the upper left corner.</summary>
    protected static void Place(RectTransform child, float x, float y, float width, float height)
    {
        child.AnchorMin = child.AnchorMax = new Vector2(0, 1);
        child.SizeDelta = new Vector2(width, height);
        child.AnchoredPosition = new Vector2(x + width * child.Pivot.X, -y - height * (1 - child.Pivot.Y));
    }
}
