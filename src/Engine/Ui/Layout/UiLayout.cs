namespace Brackenride.Engine;

/// <summary>Gives every element of the interface its size and place, from the canvas down.</summary>
public static class UiLayout
{
    /// <summary>For code that needs the result before the frame's own layout.</summary>
    public static void Now(RectTransform rect)
    {
        var root = rect;
        while (root.Parent is RectTransform parent) root = parent;
        if (root.GetComponent<Canvas>() is { } canvas) canvas.FitToScreen();
        ArrangeBelow(root);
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

    internal static void ArrangeBelow(RectTransform rect)
    {
        rect.GetComponent<LayoutGroup>()?.Arrange(rect.Size);
        for (var i = 0; i < rect.ChildCount; i++)
        {
            if (rect.GetChild(i) is not RectTransform child || !child.SceneObject.IsSwitchedOn) continue;
            child.ResolveIn(rect.Min, rect.Size);
            if (Fit(child)) child.ResolveIn(rect.Min, rect.Size);
            ArrangeBelow(child);
        }
    }

    static bool Fit(RectTransform rect)
    {
        var before = rect.SizeDelta;
        rect.GetComponent<SizeFitter>()?.Fit(rect);
        rect.GetComponent<AspectRatioFitter>()?.Fit(rect);
        return rect.SizeDelta != before;
    }

    static float Wish(RectTransform rect, Func<ILayoutElement, float, float> ask, float width)
    {
        var wish = -1f;
        var priority = int.MinValue;
        foreach (var component in rect.SceneObject.ComponentList)
        {
            if (component is not ILayoutElement element || component.IsDestroyed || element.LayoutPriority < priority) continue;
            var answer = ask(element, width);
            if (answer < 0) continue;
            wish = element.LayoutPriority > priority ? answer : Math.Max(wish, answer);
            priority = element.LayoutPriority;
        }
        return wish;
    }
}
