namespace Brackenride.Engine;

/// <summary>Shows a part of something larger, which the player pulls or wheels through it. Code may move the content too, by any of its positions.</summary>
public sealed class ScrollView : Component, IDragHandler, IScrollHandler
{
    /// <summary>Units for a notch of the wheel.</summary>
    const float WheelStep = 60;

    /// <summary>The share that is left after a second of the speed, of the way back from beyond an end, and of the way to a selected element.</summary>
    const float Coasting = 0.05f, Returning = 1e-6f, Revealing = 1e-5f;

    /// <summary>How far the content follows a pull beyond its end, at first.</summary>
    const float Give = 0.55f;

    Vector2 _grip, _placeBefore, _toReveal;
    Vector2? _reported;
    bool _isDragged;

    /// <summary>The larger thing; it lies directly in the viewport. While it's the smaller one, its pivot says where it rests.</summary>
    public RectTransform Content { get; set; } = null!;

    /// <summary>Through what the content is seen; the view itself where there is none.</summary>
    public RectTransform? Viewport { get; set; }

    public bool IsHorizontal { get; set; }

    public bool IsVertical { get; set; } = true;

    /// <summary>Lets the content be pulled beyond its ends, from where it comes back.</summary>
    public bool IsElastic { get; set; } = true;

    /// <summary>Whether it brings into view what keys have selected in it.</summary>
    public bool FollowsSelection { get; set; } = true;

    /// <summary>How near to an edge that may come, in units; with more than there is room for, it stands in the middle.</summary>
    public float RevealMargin { get; set; } = 24;

    /// <summary>Units a second.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>Hears of each frame's movement, whoever has caused it, where the content has got to.</summary>
    public Listeners<Vector2> Scrolled { get; } = new();

    /// <summary>(0, 0) shows the lower left, (1, 1) the upper right of the content.</summary>
    public Vector2 NormalisedPosition
    {
        get
        {
            var (place, free) = (Place, Free);
            return new Vector2(free.X < 0 ? place.X / free.X : 0, free.Y < 0 ? place.Y / free.Y : 1);
        }
        set
        {
            var wanted = value * Vector2.Min(Vector2.Zero, Free);
            Move(wanted - Overshoot(wanted) - Place);
        }
    }

    RectTransform View => Viewport ?? this.Rect();

    Vector2 ContentSize => Content.Size * new Vector2(Content.LocalScale.X, Content.LocalScale.Y);

    /// <summary>How much larger than the content the viewport is; below zero there is something to scroll.</summary>
    Vector2 Free => View.Size - ContentSize;

    /// <summary>The content's lower left corner as seen from the viewport's.</summary>
    Vector2 Place => new Vector2(Content.LocalPosition.X, Content.LocalPosition.Y) - Content.Pivot * ContentSize - View.Min;

    /// <summary>Ends all movement where it is.</summary>
    public void Stop() => Velocity = _toReveal = Vector2.Zero;

    /// <summary>Glides to where an element of the content can be seen.</summary>
    public void Reveal(Transform element)
    {
        if (!FollowsSelection || element is not RectTransform rect || !element.IsChildOf(Content)) return;
        UiLayout.Now(rect);
        Span<Vector3> corners = stackalloc Vector3[4];
        rect.GetWorldCorners(corners);
        Vector3 from = View.InverseTransformPoint(corners[0]), to = View.InverseTransformPoint(corners[2]);
        var room = (View.Size - new Vector2(to.X - from.X, to.Y - from.Y)) / 2;
        var margin = Vector2.Clamp(room, Vector2.Zero, new Vector2(RevealMargin));
        var low = View.Min + margin - new Vector2(from.X, from.Y);
        var high = View.Max - margin - new Vector2(to.X, to.Y);
        // What is larger than the view shows its beginning.
        Velocity = Vector2.Zero;
        _toReveal = new Vector2(high.X < 0 ? Math.Max(high.X, low.X) : Math.Max(0, low.X), low.Y > 0 ? Math.Min(high.Y, low.Y) : Math.Min(0, high.Y));
        _toReveal -= Overshoot(Place + _toReveal);
    }

    public bool TakesDrag(PointerEvent pointer) => pointer.IsVerticalDrag ? IsVertical : IsHorizontal;

    public void OnBeginDrag(PointerEvent pointer)
    {
        _isDragged = true;
        _grip = Place - Local(pointer.PressPosition);
        _placeBefore = Place;
        Stop();
    }

    public void OnDrag(PointerEvent pointer)
    {
        var wanted = _grip + Local(pointer.Position);
        var beyond = Overshoot(wanted);
        wanted -= beyond;
        if (IsElastic) wanted += new Vector2(Stretched(beyond.X, View.Size.X), Stretched(beyond.Y, View.Size.Y));
        Move(wanted - Place);
    }

    public void OnEndDrag(PointerEvent pointer) => _isDragged = false;

    public void OnScroll(PointerEvent pointer)
    {
        Stop();
        var way = -pointer.Scroll * WheelStep;
        var wanted = Place + (IsVertical ? new Vector2(0, way) : new Vector2(-way, 0));
        Move(wanted - Overshoot(wanted) - Place);
    }

    protected internal override void OnLateUpdate()
    {
        if (!Content.Exists()) return;
        if (_isDragged) FollowHand();
        else Coast();

        var place = Place;
        if (_reported == place) return;
        var isFirst = _reported is null;
        _reported = place;
        if (!isFirst) Scrolled.Raise(NormalisedPosition);
    }

    protected internal override void OnDisable()
    {
        _isDragged = false;
        Stop();
    }

    void FollowHand()
    {
        if (Time.RealDelta <= 0) return;
        var speed = (Place - _placeBefore) / Time.RealDelta;
        _placeBefore = Place;
        // One trembling frame before the hand lets go must not decide where the list ends.
        Velocity = Vector2.Lerp(Velocity, speed, Math.Min(1, Time.RealDelta * 15));
    }

    void Coast()
    {
        var beyond = Overshoot(Place);
        if (Velocity == Vector2.Zero && _toReveal == Vector2.Zero && beyond == Vector2.Zero) return;

        var seconds = Time.RealDelta;
        Velocity *= new Vector2(MathF.Pow(beyond.X == 0 ? Coasting : Returning, seconds), MathF.Pow(beyond.Y == 0 ? Coasting : Returning, seconds));
        if (Velocity.LengthSquared() < 1) Velocity = Vector2.Zero;
        var revealed = _toReveal.LengthSquared() < 0.25f ? _toReveal : _toReveal * (1 - MathF.Pow(Revealing, seconds));
        _toReveal -= revealed;
        var way = Velocity * seconds + revealed;

        if (IsElastic) way -= beyond.LengthSquared() < 0.25f ? beyond : beyond * (1 - MathF.Pow(Returning, seconds));
        else way -= Overshoot(Place + way);
        Move(way);
    }

    void Move(Vector2 way)
    {
        if (!IsHorizontal) way.X = 0;
        if (!IsVertical) way.Y = 0;
        Content.AnchoredPosition += way;
    }

    /// <summary>How far a place of the content lies beyond where it may rest.</summary>
    Vector2 Overshoot(Vector2 place)
    {
        var free = Free;
        // The smaller one rests at its pivot, the larger one anywhere between its ends.
        var high = Vector2.Max(Vector2.Zero, free) * Content.Pivot;
        var low = new Vector2(free.X < 0 ? free.X : high.X, free.Y < 0 ? free.Y : high.Y);
        var beyond = place - Vector2.Clamp(place, low, high);
        return new Vector2(IsHorizontal ? Rounded(beyond.X) : 0, IsVertical ? Rounded(beyond.Y) : 0);

        // What is left by rounding alone would never come to rest.
        static float Rounded(float way) => MathF.Abs(way) < 0.01f ? 0 : way;
    }

    Vector2 Local(Vector2 onScreen)
    {
        var local = View.InverseTransformPoint(new Vector3(onScreen, 0));
        return new Vector2(local.X, local.Y);
    }

    /// <summary>The further it is pulled, the less it gives.</summary>
    static float Stretched(float beyond, float size) =>
        size <= 0 ? 0 : MathF.Sign(beyond) * (1 - 1 / (MathF.Abs(beyond) * Give / size + 1)) * size;
}
