namespace Brackenride;

public static partial class Helpers
{
    /// <summary>Whether a corner of the one lies on the other. It tells the log what it compares, for whoever looks into a layout.</summary>
    public static bool IsPartiallyInside(RectTransform self, RectTransform container, float tolerance = 0.1f)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        self.GetWorldCorners(corners);
        var area = WorldArea(container, tolerance);
        foreach (var corner in corners)
        {
            Log.Error($"checking corner: {corner} to rect: {area} answer: "
                + $"{corner.X}>={area.X} && {corner.X}<{area.Right}&&{corner.Y}>={area.Y}&&{corner.Y}<{area.Bottom}");
            if (area.Contains(new Vector2(corner.X, corner.Y))) return true;
        }
        return false;
    }

    /// <summary>Whether a corner of the one lies beside the other, seen along one axis only.</summary>
    public static bool IsPartiallyVisibleByDirection(RectTransform self, RectTransform container, bool isHorizontal, float tolerance = 0.1f)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        self.GetWorldCorners(corners);
        var area = WorldArea(container, tolerance);
        foreach (var corner in corners)
            if (isHorizontal ? corner.X >= area.X && corner.X < area.Right : corner.Y >= area.Y && corner.Y < area.Bottom) return true;
        return false;
    }

    public static bool IsFullyVisible(RectTransform rectTransform) => CountVisibleCorners(rectTransform) == 4;

    public static bool IsPartiallyVisible(RectTransform rectTransform) => CountVisibleCorners(rectTransform) > 0;

    /// <summary>The place is one on the screen already, whichever camera sees it.</summary>
    public static bool IsPositionInVisibleInScreen(Vector3 pos, Camera camera, Rectangle screenBounds) => screenBounds.Contains(new Vector2(pos.X, pos.Y));

    static int CountVisibleCorners(RectTransform rectTransform)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        rectTransform.GetWorldCorners(corners);
        var screen = new Rectangle(0, 0, Screen.Width, Screen.Height);
        var visible = 0;
        foreach (var corner in corners)
            if (screen.Contains(new Vector2(corner.X, corner.Y))) visible++;
        return visible;
    }

    static Rectangle WorldArea(RectTransform element, float margin)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        element.GetWorldCorners(corners);
        var (from, to) = (corners[0], corners[2]);
        return new Rectangle(from.X - margin, from.Y - margin, to.X - from.X + 2 * margin, to.Y - from.Y + 2 * margin);
    }
}
