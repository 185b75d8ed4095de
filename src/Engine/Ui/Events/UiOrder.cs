namespace Brackenride.Engine;

/// <summary>Tells which of two elements is drawn over the other.</summary>
static class UiOrder
{
    public static bool IsAbove(Transform one, Transform other)
    {
        var (canvas, otherCanvas) = (CanvasOf(one), CanvasOf(other));
        return canvas == otherCanvas ? IsLaterInTree(one, other)
            : canvas?.SortOrder != otherCanvas?.SortOrder ? canvas?.SortOrder > otherCanvas?.SortOrder
            : Canvas.All.IndexOf(canvas!) > Canvas.All.IndexOf(otherCanvas!);
    }

    static Canvas? CanvasOf(Transform element) => element.SceneObject.GetComponentInParent<Canvas>();

    /// <summary>Children are drawn after their parent, and each sibling with all that lies on it before the next.</summary>
    static bool IsLaterInTree(Transform one, Transform other)
    {
        int depth = DepthOf(one), otherDepth = DepthOf(other);
        var (at, otherAt) = (one, other);
        for (var i = depth; i > otherDepth; i--) at = at.Parent!;
        for (var i = otherDepth; i > depth; i--) otherAt = otherAt.Parent!;
        if (at == otherAt) return depth > otherDepth;
        while (at.Parent != otherAt.Parent) (at, otherAt) = (at.Parent!, otherAt.Parent!);
        return at.SiblingIndex > otherAt.SiblingIndex;
    }

    static int DepthOf(Transform element)
    {
        var depth = 0;
        for (var at = element.Parent; at is not null; at = at.Parent) depth++;
        return depth;
    }
}
