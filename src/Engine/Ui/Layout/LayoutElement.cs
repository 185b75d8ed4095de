namespace Brackenride.Engine;

/// <summary>Overrides the size that an element gets in a row, column or grid.</summary>
public sealed class LayoutElement : LayoutPart, ILayoutElement
{
    public float Width
    {
        get;
        set => Set(ref field, value);
    } = -1;

    public float Height
    {
        get;
        set => Set(ref field, value);
    } = -1;

    /// <summary>The element's share of the room that is left over, or of what is missing.</summary>
    public Vector2 Flexible
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>Leaves the element where its anchors put it.</summary>
    public bool IgnoreLayout
    {
        get;
        set => Set(ref field, value);
    }

    public int LayoutPriority => 1;

    float ILayoutElement.PreferredWidth => Width;

    float ILayoutElement.PreferredHeight(float width) => Height;
}
