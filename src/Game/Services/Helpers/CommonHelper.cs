using System.Globalization;

namespace Brackenride;

/// <summary>Colours, numbers and elements, as pages of the services need them.</summary>
public static partial class CommonHelper
{
    const float ButtonSeconds = 0.2f;

    /// <summary>Red for 0, yellow for a half, green for 1.</summary>
    public static Vector4 CalculateHealthColor(float value) =>
        value > 0.5f ? new Vector4((1 - value) * 2, 1, 0, 1) : new Vector4(1, 1 - (0.5f - value) * 2, 0, 1);

    public static string ColorToHex(Vector4 color)
    {
        var bytes = Vector4.Clamp(color, Vector4.Zero, Vector4.One) * 255;
        return $"#{(int)MathF.Round(bytes.X):X2}{(int)MathF.Round(bytes.Y):X2}{(int)MathF.Round(bytes.Z):X2}{(int)MathF.Round(bytes.W):X2}";
    }

    /// <summary>Three, four, six or eight digits behind a #, or the name of a colour. Anything else is black.</summary>
    public static Vector4 HexToColor(string text)
    {
        var digits = text.StartsWith('#') ? text[1..] : HexOfName(text);
        if (digits.Length is 3 or 4) digits = string.Concat(digits.Select(static d => new string(d, 2)));
        if (digits.Length == 6) digits += "FF";
        if (digits.Length != 8 || !uint.TryParse(digits, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var value))
            return new Vector4(0, 0, 0, 1);
        return new Vector4(value >> 24, value >> 16 & 255, value >> 8 & 255, value & 255) / 255;
    }

    /// <param name="target">An object or any of its components, as for all that show and hide.</param>
    public static void ActiveObject(EngineObject? target, bool active) => ObjectOf(target)?.SetActive(active);

    public static void ShowObject(EngineObject? target) => ActiveObject(target, true);

    public static void HideObject(EngineObject? target) => ActiveObject(target, false);

    public static void ActiveCvg(CanvasGroup group) => (group.IsInteractable, group.BlocksPointer, group.Alpha) = (true, true, 1);

    public static void HideCvg(CanvasGroup group) => (group.IsInteractable, group.BlocksPointer, group.Alpha) = (false, false, 0);

    /// <summary>Grows from nothing, also while the game is paused.</summary>
    public static void ShowButtonTween(EngineObject? target, float time = ButtonSeconds)
    {
        if (ObjectOf(target) is not { } button) return;
        button.SetActive(true);
        TweenShortcuts.TweenScale(button.Transform, 1, time, isUsingUnscaleTime: true, start: 0);
    }

    public static void HideButtonTween(EngineObject? target)
    {
        if (ObjectOf(target) is { } button) TweenShortcuts.TweenScale(button.Transform, 0, ButtonSeconds);
    }

    /// <summary>Where the middle of an element lies on the screen: 0, 0 is the lower left corner and 1, 1 the upper right one.</summary>
    public static Vector2 ObjectToOverlayPos(RectTransform rect)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        rect.GetWorldCorners(corners);
        var middle = (corners[0] + corners[2]) / 2;
        return new Vector2(middle.X / Screen.Width, middle.Y / Screen.Height);
    }

    /// <param name="offset">Pixels from the middle of the screen.</param>
    public static Vector2 ConvertToNormalized(Vector2 offset) => offset / Screen.Size + new Vector2(0.5f);

    static SceneObject? ObjectOf(EngineObject? target) => target as SceneObject ?? (target as Component)?.SceneObject;

    static string HexOfName(string name) => name.ToLowerInvariant() switch
    {
        "black" => "000000",
        "silver" => "C0C0C0",
        "gray" or "grey" => "808080",
        "white" => "FFFFFF",
        "maroon" => "800000",
        "red" => "FF0000",
        "purple" => "800080",
        "fuchsia" or "magenta" => "FF00FF",
        "green" => "008000",
        "lime" => "00FF00",
        "olive" => "808000",
        "yellow" => "FFFF00",
        "navy" => "000080",
        "blue" => "0000FF",
        "teal" => "008080",
        "aqua" or "cyan" => "00FFFF",
        "orange" => "FFA500",
        _ => "",
    };
}
