namespace Brackenride;

/// <summary>How popups of the services come and go. They come also while the game is paused.</summary>
public static class AnimationCommon
{
    const float Seconds = 0.3f;

    public static void ScaleInPopup(Transform popup) =>
        TweenShortcuts.TweenScale(popup, 1, Seconds, isUsingUnscaleTime: true, start: 0.5f).Ease(EasingFunction.Ease.EaseOutBack);

    public static void FadeInPopup(CanvasGroup group, float time = Seconds)
    {
        TweenShortcuts.TweenChangeAlphaCanvasGroup(group, 1, time, isUsingUnscaleTime: true, start: 0);
        TweenShortcuts.TweenScale(group.Transform, 1, time, isUsingUnscaleTime: true, start: 1.05f);
    }

    /// <summary>Whoever takes it away waits for the end of the tween.</summary>
    public static Tween FadeOutPopup(CanvasGroup group, float time = Seconds)
    {
        TweenShortcuts.TweenChangeAlphaCanvasGroup(group, 0, time);
        return TweenShortcuts.TweenScale(group.Transform, 0.9f, time, start: 1);
    }
}
