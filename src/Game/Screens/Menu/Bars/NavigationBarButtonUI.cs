namespace Brackenride;

/// <summary>The way to one place of the menu.</summary>
public sealed class NavigationBarButtonUI : Component
{
    internal TabButton button = null!;

    /// <summary>Where the player is while it is lit. A click leads to the first.</summary>
    public MainMenuState[] subStates = [];

    internal Action<NavigationBarUI> onClick = null!;

    public void SetActive(bool isActive)
    {
        if (button.IsOpen != isActive) button.IsOpen = isActive;
    }

    public void ShowNotification(bool show) => button.HasNews = show;
}
