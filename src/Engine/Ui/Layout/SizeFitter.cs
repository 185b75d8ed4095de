namespace Brackenride.Engine;

/// <summary>Makes an element as large as its content would like it.</summary>
public sealed class SizeFitter : Component
{
    public bool FitsWidth { get; set; }

    public bool FitsHeight { get; set; }

    internal void Fit(RectTransform rect)
    {
        if (FitsWidth) rect.SizeDelta = rect.SizeDelta with { X = UiLayout.PreferredWidth(rect) };
        if (FitsHeight) rect.SizeDelta = rect.SizeDelta with { Y = UiLayout.PreferredHeight(rect, FitsWidth ? rect.SizeDelta.X : rect.Size.X) };
    }
}
