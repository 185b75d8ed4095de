namespace Brackenride.Engine;

/// <summary>Shows a part of something larger, which the player pulls or wheels through it.</summary>
public sealed class ScrollView : Component, IDragHandler, IScrollHandler
{
    /// <summary>Units for a notch of the wheel.</summary>
    const float WheelStep = 60;

    /// <summary>The share of the speed that is left after a second of coasting.</summary>
    const float Coasting = 0.05f;

    Vector2 _velocity;
    bool _isDragged;

    /// <summary>The larger thing; it hangs on the upper left of the viewport.</summary>
    public RectTransform Content { get; set; } = null!;

    public bool IsHorizontal { get; set; }

    public bool IsVertical { get; set; } = true;

    public Listeners<Vector2> Scrolled { get; } = new();

    /// <summary>(0, 0) shows the lower left, (1, 1) the upper right of the content.</summary>
    public Vector2 NormalisedPosition
    {
        get
        {
            var room = Room;
            var at = Content.AnchoredPosition;
            return new Vector2(room.X > 0 ? -at.X / room.X : 0, room.Y > 0 ? 1 - at.Y / room.Y : 1);
        }
        set
        {
            var room = Room;
            MoveTo(new Vector2(-value.X * room.X, (1 - value.Y) * room.Y));
        }
    }

    /// <summary>How much larger than the viewport the content is.</summary>
    Vector2 Room => Vector2.Max(Vector2.Zero, Content.Size - this.Rect().Size);

    float Scale => Transform.LossyScale.X;

    public void OnBeginDrag(PointerEvent pointer) => _isDragged = true;

    public void OnDrag(PointerEvent pointer)
    {
        if (Scale == 0) return;
        var way = pointer.Delta / Scale;
        MoveTo(Content.AnchoredPosition + way);
        if (Time.RealDelta > 0) _velocity = way / Time.RealDelta;
    }

    public void OnEndDrag(PointerEvent pointer) => _isDragged = false;

    public void OnScroll(PointerEvent pointer)
    {
        _velocity = Vector2.Zero;
        var way = -pointer.Scroll * WheelStep;
        MoveTo(Content.AnchoredPosition + (IsVertical ? new Vector2(0, way) : new Vector2(-way, 0)));
    }

    protected internal override void OnLateUpdate()
    {
        if (_isDragged || _velocity == Vector2.Zero) return;
        _velocity *= MathF.Pow(Coasting, Time.RealDelta);
        if (_velocity.LengthSquared() < 1) _velocity = Vector2.Zero;
        MoveTo(Content.AnchoredPosition + _velocity * Time.RealDelta);
    }

    void MoveTo(Vector2 position)
    {
        var room = Room;
        position = new Vector2(
            IsHorizontal ? Math.Clamp(position.X, -room.X, 0) : Content.AnchoredPosition.X,
            IsVertical ? Math.Clamp(position.Y, 0, room.Y) : Content.AnchoredPosition.Y);
        if (position == Content.AnchoredPosition) return;
        Content.AnchoredPosition = position;
        Scrolled.Raise(NormalisedPosition);
    }
}
