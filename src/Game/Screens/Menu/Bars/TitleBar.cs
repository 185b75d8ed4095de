namespace Brackenride;

/// <summary>The title of a page of the menu.</summary>
public sealed class TitleBar : Component
{
    const float FadeTime = 0.3f;

    public CanvasGroup group = null!;
    public Text textTitle = null!;

    Tween? _fading;

    public void Show(string text)
    {
        SceneObject.SetActive(true);
        textTitle.Value = text;
        group.Alpha = 0;
        Fade(1);
    }

    public void Hide() => Fade(0).Then(() => SceneObject.SetActive(false));

    Tween Fade(float to)
    {
        _fading?.Cancel();
        group.IsInteractable = group.BlocksPointer = to > 0;
        return _fading = Tweens.Value(group.Alpha, to, FadeTime, alpha => group.Alpha = alpha).For(this);
    }
}
