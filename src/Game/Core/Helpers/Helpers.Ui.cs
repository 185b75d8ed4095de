using System.Text.RegularExpressions;

namespace Brackenride;

public static partial class Helpers
{
    public static void AddListenerToButton(Button? button, Action action) => button?.Clicked.Add(action);

    public static void RemoveListenerFromButton(Button? button, Action action) => button?.Clicked.Remove(action);

    public static void RemoveAllListenersFromButton(Button? button) => button?.Clicked.Clear();

    public static RectTransform CreateUIElement(string name, RectTransform parent) => parent.NewChild(name);

    /// <summary>Fills the parent, or the part of it that is given as shares of its size.</summary>
    public static void StretchToParentCorners(RectTransform rectTransform, float minX = 0, float minY = 0, float maxX = 1, float maxY = 1)
    {
        rectTransform.Fill();
        rectTransform.AnchorMin = new Vector2(minX, minY);
        rectTransform.AnchorMax = new Vector2(maxX, maxY);
    }

    /// <summary>Whether a corner of the one lies beside the other, seen along one axis only.</summary>
    public static bool IsPartiallyVisibleByDirection(RectTransform self, RectTransform container, bool isHorizontal, float tolerance = 0.1f)
    {
        Span<Vector3> area = stackalloc Vector3[4];
        Span<Vector3> corners = stackalloc Vector3[4];
        container.GetWorldCorners(area);
        self.GetWorldCorners(corners);
        var axis = isHorizontal ? 0 : 1;
        foreach (var corner in corners)
            if (corner[axis] >= area[0][axis] - tolerance && corner[axis] < area[2][axis] + tolerance) return true;
        return false;
    }

    public static bool IsFullyVisible(RectTransform rectTransform) => CountVisibleCorners(rectTransform) == 4;

    public static bool IsPartiallyVisible(RectTransform rectTransform) => CountVisibleCorners(rectTransform) > 0;

    /// <summary>Takes all that matches the pattern out of a name and cuts it to its longest length.</summary>
    /// <param name="forbidden">The first thing that was taken out, to be shown to the player; empty when the name was fine.</param>
    public static string RemoveForbiddenCharactersUsingRegex(string regexPattern, string name, int characterLimit, out string forbidden)
    {
        forbidden = Regex.Match(name, regexPattern).Value;
        var kept = Regex.Replace(name, regexPattern, "");
        if (kept.Length <= characterLimit) return kept;
        // Half a symbol is no symbol.
        return kept[..(characterLimit > 0 && char.IsHighSurrogate(kept[characterLimit - 1]) ? characterLimit - 1 : characterLimit)];
    }

    static int CountVisibleCorners(RectTransform rectTransform)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        rectTransform.GetWorldCorners(corners);
        var visible = 0;
        foreach (var corner in corners)
            if (corner.X >= 0 && corner.X < Screen.Width && corner.Y >= 0 && corner.Y < Screen.Height) visible++;
        return visible;
    }
}
