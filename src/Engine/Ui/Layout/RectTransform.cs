namespace Brackenride.Engine;

/// <summary>
/// The place of an interface element: a rectangle that hangs on its parent's by anchors. y runs upwards, as in the world;
/// one unit is one pixel of the canvas' reference size. Size and place are right at any time; rows, columns and whatever fits itself to its content
/// get theirs once a frame, or by <see cref="UiLayout.Now"/>.
/// </summary>
public sealed class RectTransform : Transform
{
    Vector2 _anchorMin = new(0.5f), _anchorMax = new(0.5f), _pivot = new(0.5f);
    Vector2 _anchoredPosition, _sizeDelta = new(100);
    readonly ElementParts _parts = new();
    bool _isRoot;

    /// <summary>Shares of the parent's size that the lower left and the upper right corner hang on.</summary>
    public Vector2 AnchorMin
    {
        get => _anchorMin;
        set => Set(ref _anchorMin, value);
    }

    public Vector2 AnchorMax
    {
        get => _anchorMax;
        set => Set(ref _anchorMax, value);
    }

    /// <summary>The share of the element's own size at which it is placed, turned and scaled.</summary>
    public Vector2 Pivot
    {
        get => _pivot;
        set
        {
            if (_pivot == value) return;
            Set(ref _pivot, value);
            ResolveChildren();
        }
    }

    /// <summary>From the anchors to the pivot. Whoever sets the local position moves it along.</summary>
    public Vector2 AnchoredPosition
    {
        get => _anchoredPosition;
        set => Set(ref _anchoredPosition, value);
    }

    /// <summary>How much larger than the distance of its anchors the element is.</summary>
    public Vector2 SizeDelta
    {
        get => _sizeDelta;
        set
        {
            if (_sizeDelta == value) return;
            Set(ref _sizeDelta, value);
            MarkForLayout();
        }
    }

    public Vector2 Size { get; private set; } = new(100);

    /// <summary>The lower left corner as seen from the pivot.</summary>
    public Vector2 Min => -_pivot * Size;

    public Vector2 Max => (Vector2.One - _pivot) * Size;

    public Vector2 OffsetMin
    {
        get => _anchoredPosition - _sizeDelta * _pivot;
        set
        {
            var change = value - OffsetMin;
            SizeDelta -= change;
            AnchoredPosition += change * (Vector2.One - _pivot);
        }
    }

    public Vector2 OffsetMax
    {
        get => _anchoredPosition + _sizeDelta * (Vector2.One - _pivot);
        set
        {
            var change = value - OffsetMax;
            SizeDelta += change;
            AnchoredPosition += change * _pivot;
        }
    }

    /// <summary>Whether it is seen and has a place in the layout; what was destroyed in this frame hasn't.</summary>
    internal bool TakesPart => SceneObject.IsSwitchedOn && !SceneObject.IsLeaving && !IsLeaving;

    /// <summary>Keeps its place in the layout, but is neither drawn nor met by the pointer.</summary>
    internal bool IsOutOfSight { get; set; }

    internal ElementParts Parts
    {
        get
        {
            _parts.Follow(SceneObject);
            return _parts;
        }
    }

    /// <summary>Whether something in this branch may want another size or place. Then its ancestors say so too.</summary>
    internal bool NeedsLayout { get; private set; } = true;

    /// <summary>Fills the parent but for a margin on each side.</summary>
    public RectTransform Fill(float margin = 0) => Fill(margin, margin, margin, margin);

    public RectTransform Fill(float left, float bottom, float right, float top)
    {
        (AnchorMin, AnchorMax) = (Vector2.Zero, Vector2.One);
        AnchoredPosition = SizeDelta = Vector2.Zero;
        (OffsetMin, OffsetMax) = (new Vector2(left, bottom), new Vector2(-right, -top));
        return this;
    }

    /// <summary>Hangs a fixed size on one point of the parent, with the same point of its own: (0, 1) is the upper left.</summary>
    public RectTransform Pin(Vector2 corner, Vector2 size, Vector2 offset = default)
    {
        AnchorMin = AnchorMax = Pivot = corner;
        (SizeDelta, AnchoredPosition) = (size, offset);
        return this;
    }

    /// <summary>Lower left, upper left, upper right, lower right.</summary>
    public void GetWorldCorners(Span<Vector3> corners)
    {
        var (min, max) = (Min, Max);
        corners[0] = TransformPoint(new Vector3(min.X, min.Y, 0));
        corners[1] = TransformPoint(new Vector3(min.X, max.Y, 0));
        corners[2] = TransformPoint(new Vector3(max.X, max.Y, 0));
        corners[3] = TransformPoint(new Vector3(max.X, min.Y, 0));
    }

    /// <summary>Whether a point of the screen lies on the element. An element that is scaled flat has no inside.</summary>
    public bool Contains(Vector2 point)
    {
        var world = LocalToWorld;
        if (world.M12 == 0 && world.M21 == 0)
        {
            Vector2 scale = new(world.M11, world.M22), from = new Vector2(world.M41, world.M42) + Min * scale, to = from + Size * scale;
            return (point.X - from.X) * (point.X - to.X) < 0 && (point.Y - from.Y) * (point.Y - to.Y) < 0;
        }

        Span<Vector3> corners = stackalloc Vector3[4];
        GetWorldCorners(corners);
        var side = 0f;
        for (var i = 0; i < 4; i++)
        {
            var (from, to) = (corners[i], corners[(i + 1) % 4]);
            var cross = (to.X - from.X) * (point.Y - from.Y) - (to.Y - from.Y) * (point.X - from.X);
            if (cross == 0 || cross * side < 0) return false;
            side = cross;
        }
        return true;
    }

    /// <summary>For components whose wishes the layout heeds: says that they have changed.</summary>
    public void MarkForLayout()
    {
        for (var at = this; at is { NeedsLayout: false }; at = at.Parent as RectTransform) at.NeedsLayout = true;
    }

    protected internal override void OnEnable() => NoteComingOrGoing();

    protected internal override void OnDisable() => NoteComingOrGoing();

    internal void BeginLayout() => NeedsLayout = false;

    /// <summary>For the element of a canvas, which hangs on the screen.</summary>
    internal void SetRoot(Vector2 size, float scale)
    {
        _isRoot = true;
        var place = new Vector3(_pivot * size * scale, 0);
        LocalScale = new Vector3(scale);
        // Moving the root, even to where it is, makes every element work out its place anew.
        if (LocalPosition != place) LocalPosition = place;
        Resize(size);
    }

    private protected override void OnPlaced()
    {
        if (!_isRoot) _anchoredPosition = new Vector2(LocalPosition.X, LocalPosition.Y) - AnchorPlace;
    }

    private protected override void OnParentChanged() => Resolve();

    private protected override void OnChildrenChanged() => MarkForLayout();

    /// <summary>Where the anchored position counts from, as the parent sees it.</summary>
    Vector2 AnchorPlace => Parent is RectTransform outer ? outer.Min + outer.Size * (_anchorMin + (_anchorMax - _anchorMin) * _pivot) : Vector2.Zero;

    void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value) return;
        field = value;
        Resolve();
    }

    /// <summary>Finds size and place within the parent's rectangle.</summary>
    void Resolve()
    {
        if (_isRoot) return;
        var place = new Vector3(AnchorPlace + _anchoredPosition, LocalPosition.Z);
        if (LocalPosition != place) PutAt(place);
        Resize(Parent is RectTransform outer ? (_anchorMax - _anchorMin) * outer.Size + _sizeDelta : _sizeDelta);
    }

    void Resize(Vector2 size)
    {
        if (Size == size) return;
        Size = size;
        ResolveChildren();
        MarkForLayout();
    }

    void ResolveChildren()
    {
        for (var i = 0; i < ChildCount; i++) (GetChild(i) as RectTransform)?.Resolve();
    }

    /// <summary>What changed while it was off was kept from its ancestors.</summary>
    void NoteComingOrGoing()
    {
        NeedsLayout = true;
        (Parent as RectTransform)?.MarkForLayout();
    }
}
