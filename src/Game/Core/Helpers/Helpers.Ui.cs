using System.Text.RegularExpressions;

namespace Brackenride;

public static partial class Helpers
{
    public static void AddListenerToButton(Button? button, Action action) => button?.Clicked.Add(action);

    public static void RemoveListenerFromButton(Button? button, Action action) => button?.Clicked.Remove(action);

    public static void RemoveAllListenersFromButton(Button? button) => button?.Clicked.Clear();

    public static void AddEventTriggerListener(SceneObject obj, UiEventKind type, Action<PointerEvent?> action) => obj.GetOrAddComponent<EventTrigger>()[type].Add(action);

    public static RectTransform CreateUIElement(string name, Transform parent) => ((RectTransform)parent).NewChild(name);

    /// <summary>Fills the parent, or the part of it that is given as shares of its size.</summary>
    public static void StretchToParentCorners(RectTransform rectTransform, float minX = 0, float minY = 0, float maxX = 1, float maxY = 1)
    {
        rectTransform.Fill();
        rectTransform.AnchorMin = new Vector2(minX, minY);
        rectTransform.AnchorMax = new Vector2(maxX, maxY);
    }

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
}
