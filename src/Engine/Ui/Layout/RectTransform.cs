namespace Brackenride.Engine;

/// <summary>
/// The place of an interface element: a rectangle that hangs on its parent's by anchors. y runs upwards, as in the world;
/// one unit is one pixel of the canvas' reference size.
/// </summary>
public sealed class RectTransform : Transform
{
    /// <summary>Shares of the parent's size that the lower left and the upper right corner hang on.</summary>
    public Vector2 AnchorMin { get; set; } = new(0.5f);

    public Vector2 AnchorMax { get; set; } = new(0.5f);

    /// <summary>The share of the element's own size at which it is placed, turned and scaled.</summary>
    public Vector2 Pivot { get; set; } = new(0.5f);

    /// <summary>From the anchors to the pivot.</summary>
    public Vector2 AnchoredPosition { get; set; }

    /// <summary>How much larger than the distance of its anchors the element is.</summary>
    public Vector2 SizeDelta { get; set; } = new(100);

    /// <summary>As of the last layout.</summary>
    public Vector2 Size { get; private set; } = new(100);

    /// <summary>The lower left corner as seen from the pivot.</summary>
    public Vector2 Min => -Pivot * Size;

    public Vector2 Max => (Vector2.One - Pivot) * Size;

    public Vector2 OffsetMin
    {
        get => AnchoredPosition - SizeDelta * Pivot;
        set
        {
            var change = value - OffsetMin;
            SizeDelta -= change;
            AnchoredPosition += change * (Vector2.One - Pivot);
        }
    }

    public Vector2 OffsetMax
    {
        get => AnchoredPosition + SizeDelta * (Vector2.One - Pivot);
        set
        {
            var change = value - OffsetMax;
            SizeDelta += change;
            AnchoredPosition += change * Pivot;
        }
    }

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

    /// <summary>Finds size and place within the parent's rectangle.</summary>
    internal void ResolveIn(Vector2 parentMin, Vector2 parentSize)
    {
        var size = (AnchorMax - AnchorMin) * parentSize + SizeDelta;
        Size = size;
        var place = parentMin + parentSize * (AnchorMin + (AnchorMax - AnchorMin) * Pivot) + AnchoredPosition;
        if (LocalPosition.X != place.X || LocalPosition.Y != place.Y) LocalPosition = new Vector3(place, LocalPosition.Z);
    }

    internal void SetRoot(Vector2 size, float scale)
    {
        var place = new Vector3(Pivot * size * scale, 0);
        // Moving the root, even to where it is, makes every element work out its place anew.
        if (Size == size && LocalScale == new Vector3(scale) && LocalPosition == place) return;
        (Size, LocalScale, LocalPosition) = (size, new Vector3(scale), place);
    }
}
