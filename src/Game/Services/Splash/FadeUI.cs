namespace Brackenride;

/// <summary>Covers the page for a moment, in which it can change.</summary>
public sealed class FadeUI : Component
{
    public CanvasGroup cvg = null!;

    /// <summary>Seconds for each way.</summary>
    public float fadeDuration = 0.15f;

    public void Fade(Action? onFadeComplete)
    {
        SceneObject.SetActive(true);
        TweenShortcuts.TweenChangeAlphaCanvasGroup(cvg, 1, fadeDuration).Then(() =>
        {
            onFadeComplete?.Invoke();
            TweenShortcuts.TweenChangeAlphaCanvasGroup(cvg, 0, fadeDuration).Then(() => SceneObject.SetActive(false));
        });
    }
}
