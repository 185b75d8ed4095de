namespace Brackenride;

/// <summary>A button whose looks can be set by texts. "none" keeps what is there.</summary>
public sealed class ButtonCustom : Component
{
    const string Keep = "none";

    public enum ButtonType { ScreenButton, TextOnly, WithImage }

    public ButtonType type;
    public Image? background;
    public Text? text;

    Text? Letters => text ??= Transform.ChildCount > 0 ? Transform.GetChild(0).GetComponent<Text>() : null;

    public void CustomTxt(string value)
    {
        if (value != Keep) Letters?.Value = value;
    }

    /// <param name="value">As <see cref="CommonHelper.HexToColor"/> reads it.</param>
    public void CustomTxtColor(string value)
    {
        if (value != Keep) Letters?.Color = CommonHelper.HexToColor(value);
    }

    public void CustomButtonColor(string value)
    {
        if (type == ButtonType.WithImage && value != Keep) (background ??= GetComponent<Image>())?.Color = CommonHelper.HexToColor(value);
    }
}
