namespace Brackenride;

/// <summary>The title of a page of the menu.</summary>
public sealed class TitleBar : FadingBar
{
    public Text textTitle = null!;

    public void Show(string text)
    {
        textTitle.Value = text;
        Appear();
    }
}
