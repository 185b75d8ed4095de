namespace Brackenride.Engine;

/// <summary>Makes an element as large as its content would like it.</summary>
public sealed class SizeFitter : LayoutPart
{
    public bool FitsWidth
    {
        get;
        set => Set(ref field, value);
    }

    public bool FitsHeight
    {
        get;
        set => Set(ref field, value);
    }

    internal void Fit(RectTransform rect)
    {
        // Stretched anchors give a part of the size.
        if (FitsWidth) rect.SizeDelta = rect.SizeDelta with { X = UiLayout.PreferredWidth(rect) - (rect.Size.X - rect.SizeDelta.X) };
        if (FitsHeight) rect.SizeDelta = rect.SizeDelta with { Y = UiLayout.PreferredHeight(rect, rect.Size.X) - (rect.Size.Y - rect.SizeDelta.Y) };
    }
}
