using InputType = Brackenride.InputManager.InputType;

namespace Brackenride;

/// <summary>The key or pad button that does something, as a little key.</summary>
static class KeyCap
{
    /// <summary>Shares of the key's height.</summary>
    const float LetterSize = 0.58f, Lip = 0.11f, Padding = 0.56f;

    public static HotKeyUI Key(this RectTransform parent, InputType input, float height = 24)
    {
        var cap = parent.NewChild("Key " + input).Sized(height: height);
        cap.SizeDelta = new Vector2(height);
        var shape = cap.SceneObject.AddComponent<Image>(static i => i.CatchesPointer = false);
        var fitter = cap.SceneObject.AddComponent<AspectRatioFitter>();
        var letters = cap.Say("", height * LetterSize, FontWeight.Bold, 0.5f, Skin.Ink).Over(bottom: height * Lip);
        return cap.SceneObject.AddComponent<HotKeyUI>(k => (k.BgImage, k.AspectRatioFitter, k.HotkeyText, k.inputType) = (shape, fitter, letters, input));
    }

    /// <summary>A key and what it does, for the lower edge of a page.</summary>
    public static RectTransform Hint(this RectTransform parent, InputType input, string what)
    {
        var hint = parent.NewChild<LinearLayout>("Hint", static l => (l.Spacing, l.StretchAcross, l.Alignment) = (8, false, new Vector2(0, 0.5f))).Rect();
        hint.Key(input);
        hint.Say(what, 16, FontWeight.SemiBold).OverScene();
        return hint;
    }

    /// <summary>Width over height of a key with these letters on it.</summary>
    public static float AspectOf(string letters) => Math.Max(1, Fonts.Measure(letters, FontWeight.Bold, LetterSize) + Padding);
}
