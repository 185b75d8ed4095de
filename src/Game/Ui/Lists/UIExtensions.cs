namespace Brackenride;

/// <summary>Moves lists to what lies in them. An axis is 0 for sideways and 1 for up and down.</summary>
public static partial class UIExtensions
{
    /// <summary>The box around an element as another one sees it.</summary>
    public static Bounds TransformBoundsTo(this RectTransform? source, Transform target)
    {
        if (source is null) return default;
        Span<Vector3> corners = stackalloc Vector3[4];
        source.GetWorldCorners(corners);
        var first = target.InverseTransformPoint(corners[0]);
        var (min, max) = (first, first);
        foreach (var corner in corners[1..])
        {
            var seen = target.InverseTransformPoint(corner);
            (min, max) = (Vector3.Min(min, seen), Vector3.Max(max, seen));
        }
        return new Bounds(min, max);
    }

    /// <summary>Units as a share of the whole way of a list; 0 when all of it can be seen.</summary>
    public static float NormalizeScrollDistance(this ScrollView view, int axis, float distance)
    {
        var seen = ViewOf(view);
        var content = view.Content.TransformBoundsTo(seen);
        var way = (content.Max - content.Min)[axis] - (axis < 2 ? seen.Size[axis] : 0);
        return MathF.Abs(way) < 0.01f ? 0 : distance / way;
    }

    public static float GetCurrentScrollPosition(this ScrollView view, int axis) => view.NormalisedPosition[axis];

    public static void ScrollToCenter(this ScrollView view, RectTransform target, int axis) =>
        Put(view, axis, PositionOf(view, MiddleOf(view, target, axis), axis));

    /// <summary>A share of the way from where the list was to where the target is in its middle.</summary>
    public static void ScrollToCenterUsingLerp(this ScrollView view, float startingScrollPosition, float lerpAmount, RectTransform target, int axis)
    {
        var goal = PositionOf(view, MiddleOf(view, target, axis), axis);
        Put(view, axis, float.Lerp(startingScrollPosition, goal, Math.Clamp(lerpAmount, 0, 1)));
    }

    /// <param name="targetPosition">As the view sees it.</param>
    public static void ScrollToPosition(this ScrollView view, Vector2 targetPosition, int axis) =>
        Put(view, axis, PositionOf(view, targetPosition[axis], axis));

    static RectTransform ViewOf(ScrollView view) => view.Viewport ?? view.Rect();

    static float MiddleOf(ScrollView view, RectTransform target, int axis)
    {
        var box = target.TransformBoundsTo(ViewOf(view));
        return (box.Min[axis] + box.Max[axis]) / 2;
    }

    static float PositionOf(ScrollView view, float point, int axis)
    {
        var seen = ViewOf(view);
        var middle = (seen.Min[axis] + seen.Max[axis]) / 2;
        return Math.Clamp(view.NormalisedPosition[axis] - view.NormalizeScrollDistance(axis, middle - point), 0, 1);
    }

    static void Put(ScrollView view, int axis, float position)
    {
        var place = view.NormalisedPosition;
        place[axis] = position;
        view.NormalisedPosition = place;
    }
}
