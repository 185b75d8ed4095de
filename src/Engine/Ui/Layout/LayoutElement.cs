namespace Brackenride.Engine;

/// <summary>Overrides the size that an element gets in a row, column or grid.</summary>
public sealed class LayoutElement : Component, ILayoutElement
{
    public float Width { get; set; } = -1;

    public float Height { get; set; } = -1;

    /// <summary>The element's share of the room that is left over.</summary>
    public Vector2 Flexible { get; set; }

    /// <summary>Leaves the element where its anchors put it.</summary>
    public bool IgnoreLayout { get; set; }

    public int LayoutPriority => 1;

    float ILayoutElement.PreferredWidth => Width;

    float ILayoutElement.PreferredHeight(float width) => Height;
}
