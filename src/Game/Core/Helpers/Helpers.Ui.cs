using System.Text.RegularExpressions;

namespace Brackenride;

public static partial class Helpers
{
    public static void AddListenerToButton(Button? button, Action action) => button?.Clicked.Add(action);

    public static void RemoveListenerFromButton(Button? button, Action action) => button?.Clicked.Remove(action);

    public static void RemoveAllListenersFromButton(Button? button) => button?.Clicked.Clear();

    public static void AddEventTriggerListener(SceneObject obj, UiEventKind type, Action<PointerEvent?> action) =>
        obj.GetOrAddComponent<EventTrigger>()[type].Add(action);

    public static RectTransform CreateUIElement(string name, Transform parent) => parent.Rect().NewChild(name);

    /// <summary>Fills the parent, or the part of it that is given as shares of its size.</summary>
    public static void StretchToParentCorners(RectTransform rectTransform, float minX = 0, float minY = 0, float maxX = 1, float maxY = 1)
    {
        rectTransform.Fill();
        rectTransform.AnchorMin = new Vector2(minX, minY);
        rectTransform.AnchorMax = new Vector2(maxX, maxY);
    }

    /// <summary>Takes all that matches the pattern out of what was typed, and cuts it to its longest length.</summary>
    /// <param name="forbiddenCharacterText">Appears and tells the player the first thing that was taken out.</param>
    public static void RemoveForbiddenCharactersUsingRegex(string regexPattern, TextField textInput, int characterLimit, Text? forbiddenCharacterText = null)
    {
        var forbidden = Regex.Match(textInput.Value, regexPattern).Value;
        if (forbidden.Length > 0 && forbiddenCharacterText.Exists())
        {
            forbiddenCharacterText.SceneObject.SetActive(true);
            forbiddenCharacterText.Value = $"Forbidden symbol '{forbidden}'";
        }
        textInput.Value = Cut(Regex.Replace(textInput.Value, regexPattern, ""), characterLimit);
    }

    /// <summary>Some symbols are two characters long, and half of one is none.</summary>
    static string Cut(string text, int length)
    {
        if (text.Length <= length) return text;
        return text[..(length > 0 && char.IsHighSurrogate(text[length - 1]) ? length - 1 : length)];
    }
}
