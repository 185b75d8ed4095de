/*
 * Searches canvases from last to first and, in each tree, later children first and a parent after
 * its children, so that the first hit is the one drawn on top.
 */
namespace Brackenride.Engine;

/// <summary>Finds the topmost element under a point.</summary>
static class UiPicking
{
    public static SceneObject? At(Vector2 point)
    {
        var canvases = Canvas.All;
        for (var i = canvases.Count - 1; i >= 0; i--)
            if (Pick(canvases[i].Rect, point) is { } found) return found;
        return null;
    }

    static SceneObject? Pick(RectTransform rect, Vector2 point)
    {
        if (!rect.TakesPart || rect.IsOutOfSight) return null;
        var parts = rect.Parts;
        // Null here rules out the whole branch, children included.
        if (parts.Group is { BlocksPointer: false }) return null;
        // Without a mask, a child that sticks out of its parent can still be hit.
        if (parts.Mask is { Enabled: true } && !rect.Contains(point)) return null;

        // What is drawn last lies on top.
        for (var i = rect.ChildCount - 1; i >= 0; i--)
            if (rect.GetChild(i) is RectTransform child && Pick(child, point) is { } found) return found;
        return parts.CatchesPointerAt(point) && rect.Contains(point) ? rect.SceneObject : null;
    }
}
