namespace Brackenride.Engine;

/// <summary>A row or a column of elements, each as large as it would like to be.</summary>
public sealed class LinearLayout : LayoutGroup
{
    public bool IsVertical { get; set; }

    public float Spacing { get; set; }

    /// <summary>Makes all children as wide as the column, or as high as the row.</summary>
    public bool StretchAcross { get; set; } = true;

    /// <summary>Gives each child its preferred length along the line; else it keeps its own.</summary>
    public bool ControlsLength { get; set; } = true;

    public override float PreferredWidth
    {
        get
        {
            float sum = 0, widest = 0;
            var children = Children();
            foreach (var child in children)
            {
                var width = UiLayout.PreferredWidth(child);
                sum += width;
                widest = Math.Max(widest, width);
            }
            return Padding.Left + Padding.Right + (IsVertical ? widest : sum + Gaps(children.Count));
        }
    }

    public override float PreferredHeight(float width)
    {
        float sum = 0, highest = 0;
        var children = Children();
        var inner = width - Padding.Left - Padding.Right;
        foreach (var child in children)
        {
            var height = UiLayout.PreferredHeight(child, IsVertical && StretchAcross ? inner : UiLayout.PreferredWidth(child));
            sum += height;
            highest = Math.Max(highest, height);
        }
        return Padding.Top + Padding.Bottom + (IsVertical ? sum + Gaps(children.Count) : highest);
    }

    internal override void Arrange(Vector2 size)
    {
        var children = Children();
        var inner = new Vector2(size.X - Padding.Left - Padding.Right, size.Y - Padding.Top - Padding.Bottom);
        float used = Gaps(children.Count), flexible = 0;
        foreach (var child in children)
        {
            used += Length(child, inner);
            flexible += FlexibleShare(child);
        }

        var room = (IsVertical ? inner.Y : inner.X) - used;
        var at = room > 0 && flexible == 0 ? room * (IsVertical ? Alignment.Y : Alignment.X) : 0;
        foreach (var child in children)
        {
            var length = Length(child, inner);
            if (room > 0 && flexible > 0) length += room * FlexibleShare(child) / flexible;
            if (IsVertical)
            {
                var width = StretchAcross ? inner.X : UiLayout.PreferredWidth(child);
                Place(child, Padding.Left + (inner.X - width) * Alignment.X, Padding.Top + at, width, length);
            }
            else
            {
                var height = StretchAcross ? inner.Y : UiLayout.PreferredHeight(child, length);
                Place(child, Padding.Left + at, Padding.Top + (inner.Y - height) * Alignment.Y, length, height);
            }
            at += length + Spacing;
        }
    }

    float Gaps(int count) => Math.Max(0, count - 1) * Spacing;

    float Length(RectTransform child, Vector2 inner) => (ControlsLength, IsVertical) switch
    {
        (false, true) => child.SizeDelta.Y,
        (false, false) => child.SizeDelta.X,
        (true, true) => UiLayout.PreferredHeight(child, StretchAcross ? inner.X : UiLayout.PreferredWidth(child)),
        (true, false) => UiLayout.PreferredWidth(child),
    };

    float FlexibleShare(RectTransform child) =>
        child.GetComponent<LayoutElement>() is { } element ? IsVertical ? element.Flexible.Y : element.Flexible.X : 0;
}
