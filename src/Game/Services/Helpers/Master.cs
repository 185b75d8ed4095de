using System.Text.RegularExpressions;

namespace Brackenride;

/// <summary>Small things that the services need with names, times and elements.</summary>
public static partial class Master
{
    const int LongestIdentifier = 30;

    public static bool IsAndroid => Helpers.IsAndroid;

    public static bool IsPortrait => Screen.Width < Screen.Height;

    /// <summary>A finger or the mouse's first button is down.</summary>
    public static bool HasTouchScreen() => InputSystem.Touches.Count > 0 || InputSystem.Mouse?.IsPressed("leftButton") == true;

    public static void AddEventTriggerListener(EventTrigger trigger, UiEventKind eventType, Action<PointerEvent?> callback) => trigger[eventType].Add(callback);

    public static void RemoveEventTriggerListener(EventTrigger trigger, UiEventKind eventType, Action<PointerEvent?> callback) =>
        trigger[eventType].Remove(callback);

    public static void RemoveAllEventTriggerListener(EventTrigger trigger, UiEventKind eventType) => trigger[eventType].Clear();

    /// <summary>The object itself, or the first below it that has the name; inactive ones count.</summary>
    public static SceneObject? GetChildByName(SceneObject parent, string childName)
    {
        if (parent.Name == childName) return parent;
        for (var i = 0; i < parent.Transform.ChildCount; i++)
            if (GetChildByName(parent.Transform.GetChild(i).SceneObject, childName) is { } found) return found;
        return null;
    }

    /// <summary>Everything of a type in the loaded scenes, inactive ones included.</summary>
    public static List<T> FindAllObjectsOfType<T>() where T : class => Scenes.FindAll<T>(includeInactive: true);

    /// <summary>False for an empty list, and for one that has a gap.</summary>
    public static bool IsValidStringArray(string?[]? arr) => arr is { Length: > 0 } && !Array.Exists(arr, string.IsNullOrEmpty);

    /// <summary>Turns any text into an identifier of at most 30 small letters, digits and underscores. One leading digit is dropped.</summary>
    public static string ConvertString(string? inputString)
    {
        if (string.IsNullOrEmpty(inputString)) return "";
        if (char.IsDigit(inputString[0])) inputString = inputString[1..];
        var name = NotInIdentifiers.Replace(inputString.Replace(' ', '_'), "").ToLowerInvariant();
        return name.Length > LongestIdentifier ? name[..LongestIdentifier] : name;
    }

    public static void ChangeAlpha(Graphic graphic, float a) => graphic.Color = graphic.Color with { W = a };

    public static void ChangeAlpha(SpriteRenderer spriteRen, float a) => spriteRen.Color = spriteRen.Color with { W = a };

    public static string ColorRichText(string st, string hexaColor) => $"<color=#{hexaColor}>{st}</color>";

    public static Canvas? GetTopmostCanvas(Component component)
    {
        Canvas? top = null;
        for (var at = component.Transform; at is not null; at = at.Parent) top = at.GetComponent<Canvas>() ?? top;
        return top;
    }

    public static Canvas? GetNearestCanvas(Component component) => component.GetComponentInParent<Canvas>(includeInactive: true);

    /// <summary>Moves the pivot, but not the element.</summary>
    public static void SetPivot(RectTransform rectTransform, Vector2 pivot)
    {
        var shift = rectTransform.Size * (rectTransform.Pivot - pivot) * new Vector2(rectTransform.LocalScale.X, rectTransform.LocalScale.Y);
        var turned = Vector3.Transform(new Vector3(shift, 0), rectTransform.Rotation);
        var position = rectTransform.LocalPosition;
        rectTransform.Pivot = pivot;
        rectTransform.LocalPosition = position - turned;
    }

    [GeneratedRegex("[^a-zA-Z0-9_]")]
    private static partial Regex NotInIdentifiers { get; }
}
