namespace Brackenride;

/// <summary>Puts an icon between the letters of a text, wherever that has a place for one.</summary>
public sealed class TextWithIcon : Component
{
    const string Place = "<sprite>";

    public string text = "";
    public IconNames iconName;

    /// <summary>Without one, it is the text on the same element.</summary>
    public Text? label;

    public void SetText() => (label ??= GetComponent<Text>())?.Value = text.Replace(Place, Helpers.GetIconString(iconName));

    protected override void OnEnable() => SetText();
}
