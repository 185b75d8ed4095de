namespace Brackenride.Engine;

/// <summary>Keeps the width of an element in proportion to its height.</summary>
public sealed class AspectRatioFitter : LayoutPart
{
    /// <summary>Width over height.</summary>
    public float AspectRatio
    {
        get;
        set => Set(ref field, value);
    } = 1;

    internal void Fit(RectTransform rect) => rect.SizeDelta = rect.SizeDelta with { X = rect.Size.Y * AspectRatio - (rect.Size.X - rect.SizeDelta.X) };
}
