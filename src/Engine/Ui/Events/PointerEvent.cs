namespace Brackenride.Engine;

/// <summary>What a finger or the mouse does, as the elements under it learn it.</summary>
public sealed class PointerEvent
{
    /// <summary>0 is the mouse, fingers count from 1.</summary>
    public int PointerId { get; internal init; }

    /// <summary>In pixels of the window from its lower left corner, as elements are placed.</summary>
    public Vector2 Position { get; internal set; }

    public Vector2 Delta { get; internal set; }

    public Vector2 PressPosition { get; internal set; }

    public float Scroll { get; internal set; }

    /// <summary>Moved far enough since the press that its release is no click.</summary>
    public bool IsDragging { get; internal set; }

    /// <summary>Whether it has moved more up or down than sideways since the press.</summary>
    public bool IsVerticalDrag => Math.Abs(Position.Y - PressPosition.Y) > Math.Abs(Position.X - PressPosition.X);

    /// <summary>The element under the pointer.</summary>
    public SceneObject? Hovered { get; internal set; }

    /// <summary>The element that took the press.</summary>
    public SceneObject? Pressed { get; internal set; }

    internal SceneObject? Dragged { get; set; }

    internal bool IsDown { get; set; }

    internal bool IsGone { get; set; }
}
