namespace Brackenride;

/// <summary>The way to one place of the menu. Its light comes up when the player is there.</summary>
public sealed class NavigationBarButtonUI : Component
{
    const float animDuration = 0.2f;

    internal TabButton button = null!;
    internal Action<NavigationBarUI> onClick = null!;

    /// <summary>Where the player is while it is lit. A click leads to the first.</summary>
    public MainMenuState[] subStates = [];

    Tween? _lighting;

    public void SetActive(bool isActive)
    {
        if (button.IsOpen == isActive) return;
        button.IsOpen = isActive;
        _lighting?.Cancel();
        if (isActive) _lighting = Tweens.Value(0, 1, animDuration, Light).Ease(static t => EasingFunction.EaseOutQuad(0, 1, t)).InRealTime().For(this);
    }

    public void ShowNotification(bool show) => button.HasNews = show;

    void Light(float share) => button.OpenFace.GetOrAddComponent<CanvasGroup>().Alpha = share;
}
