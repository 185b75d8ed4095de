namespace Brackenride.Engine;

/// <summary>
/// Gives the elements of rows, columns and grids, and those that fit themselves to their content, their size and place. It visits only what has changed.
/// </summary>
public static class UiLayout
{
    /// <summary>What fits itself may move others that fit themselves; those who never agree are left alone until the next frame.</summary>
    const int MostRounds = 4;

    /// <summary>For code that needs the result before the frame's own layout.</summary>
    public static void Now(RectTransform rect)
    {
        var root = rect;
        while (root.Parent is RectTransform parent) root = parent;
        if (root.GetComponent<Canvas>() is { } canvas) canvas.FitToScreen();
        Arrange(root);
    }

    public static float PreferredWidth(RectTransform rect)
    {
        var wish = Wish(rect, static (e, _) => e.PreferredWidth, 0);
        return wish >= 0 ? wish : rect.SizeDelta.X;
    }

    public static float PreferredHeight(RectTransform rect, float width)
    {
        var wish = Wish(rect, static (e, w) => e.PreferredHeight(w), width);
        return wish >= 0 ? wish : rect.SizeDelta.Y;
    }

    internal static void Arrange(RectTransform root)
    {
        NoteWhatLeaves();
        for (var round = 0; round < MostRounds && root.NeedsLayout; round++) ArrangeBranch(root);
    }

    /// <summary>What was destroyed in this frame is still there until its end, but no longer in the layout.</summary>
    static void NoteWhatLeaves()
    {
        foreach (var leaving in FrameLoop.Leaving)
            if (leaving is Component { Transform: RectTransform own }) own.MarkForLayout();
            else if (leaving is SceneObject { Transform.Parent: RectTransform parent }) parent.MarkForLayout();
    }

    static void ArrangeBranch(RectTransform rect)
    {
        rect.BeginLayout();
        var group = rect.GetComponent<LayoutGroup>();
        group?.Arrange(rect.Size);
        // What has fitted itself pushes its neighbours, and those around the whole in the next round.
        if (FitChildren(rect))
        {
            group?.Arrange(rect.Size);
            rect.MarkForLayout();
        }
        for (var i = 0; i < rect.ChildCount; i++)
            if (rect.GetChild(i) is RectTransform { NeedsLayout: true, TakesPart: true } child) ArrangeBranch(child);
    }

    static bool FitChildren(RectTransform rect)
    {
        var hasChanged = false;
        for (var i = 0; i < rect.ChildCount; i++)
        {
            if (rect.GetChild(i) is not RectTransform { TakesPart: true } child) continue;
            var before = child.SizeDelta;
            child.GetComponent<SizeFitter>()?.Fit(child);
            child.GetComponent<AspectRatioFitter>()?.Fit(child);
            hasChanged |= child.SizeDelta != before;
        }
        return hasChanged;
    }

    static float Wish(RectTransform rect, Func<ILayoutElement, float, float> ask, float width)
    {
        var wish = -1f;
        var priority = int.MinValue;
        foreach (var component in rect.SceneObject.ComponentList)
        {
            if (component is not ILayoutElement element || component.IsDestroyed || component.IsLeaving || element.LayoutPriority < priority) continue;
            var answer = ask(element, width);
            if (answer < 0) continue;
            wish = element.LayoutPriority > priority ? answer : Math.Max(wish, answer);
            priority = element.LayoutPriority;
        }
        return wish;
    }
}
