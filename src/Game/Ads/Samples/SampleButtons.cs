namespace Brackenride;

/// <summary>Finds the buttons of a sample page by their names, wherever the page has them.</summary>
static class SampleButtons
{
    /// <summary>Null when the page does without it.</summary>
    public static Button? Bind(string name, Action click)
    {
        var button = Scenes.FindNamed(name)?.GetComponent<Button>();
        button?.Clicked.Add(click);
        return button;
    }
}
