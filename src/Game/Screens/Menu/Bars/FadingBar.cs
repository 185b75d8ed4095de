namespace Brackenride;

/// <summary>A bar of the menu that comes and goes softly. While it goes, nothing on it can be pressed.</summary>
public abstract class FadingBar : Component
{
    const float FadeTime = 0.3f;

    public CanvasGroup group = null!;

    Tween? _fading;

    public void Hide() => Fade(0).Then(() => SceneObject.SetActive(false));

    protected void Appear()
    {
        SceneObject.SetActive(true);
        group.Alpha = 0;
        Fade(1);
    }

    Tween Fade(float to)
    {
        _fading?.Cancel();
        group.IsInteractable = group.BlocksPointer = to > 0;
        return _fading = Tweens.Value(group.Alpha, to, FadeTime, alpha => group.Alpha = alpha).For(this);
    }
}
