namespace Brackenride.Engine;

/// <summary>Something that an interface element shows.</summary>
public abstract class Graphic : Component
{
    public Vector4 Color { get; set; } = Vector4.One;

    /// <summary>Whether the pointer meets the element; switched off it goes through to what lies below.</summary>
    public bool CatchesPointer { get; set; } = true;

    protected RectTransform Rect => (RectTransform)Transform;

    /// <summary>Whether a point of the screen meets something of it, if it lies on the element at all.</summary>
    protected internal virtual bool IsSolidAt(Vector2 point) => true;

    /// <summary>Draws into the element's area, with y running down.</summary>
    protected internal abstract void Draw(Rectangle area);
}
