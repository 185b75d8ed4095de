namespace Brackenride;

/// <summary>
/// Moves the usual things of the usual objects in one call. All of them take a start, to which the value jumps first, and can run in real time.
/// Forms with a velocity reckon their time once, from the way that lies ahead.
/// </summary>
public static partial class TweenShortcuts
{
    public static Tween TweenFloatTime(float from, float to, float duration, Action<float> onUpdate) => Tweens.Value(from, to, duration, onUpdate);

    public static Tween TweenFloatVelocity(float from, float to, float velocity, Action<float> onUpdate) =>
        TweenFloatTime(from, to, Math.Abs(from - to) / velocity, onUpdate);

    /// <summary>The value at some point of the way (0 to 1), without a tween.</summary>
    public static float TweenEasedValue(float from, float to, float lifetimePercentage, EasingFunction.Ease ease) =>
        EasingFunction.GetEasingFunction(ease) is { } function ? function(from, to, lifetimePercentage) : float.Lerp(from, to, lifetimePercentage);

    public static float TweenEasedValue(float from, float to, float lifetimePercentage, AnimationCurve easeCurve) =>
        float.Lerp(from, to, easeCurve.Evaluate(lifetimePercentage));

    public static Tween TweenDelay(float delayTime, Action? callback, bool isUsingUnscaleTime = false) =>
        Timed(Tweens.Delay(delayTime, () => callback?.Invoke()), isUsingUnscaleTime);

    /// <summary>Ends it where it is; what was to come at its end doesn't.</summary>
    public static void KillTween(Tween? tween) => tween?.Cancel();

    /// <summary>The game's own too, with all that it has put off.</summary>
    public static void KillAllTween() => Tweens.CancelAll();

    static Tween Timed(Tween tween, bool inRealTime) => inRealTime ? tween.InRealTime() : tween;

    /// <summary>Most movements start fast and come to rest softly.</summary>
    static Tween Go(EngineObject target, float seconds, bool inRealTime, Action<float> step) =>
        Timed(Tweens.Value(0, 1, seconds, step).Ease(EasingFunction.Ease.EaseOutQuad).For(target), inRealTime);

    static Tween Go(EngineObject target, float from, float to, float seconds, bool inRealTime, Action<float> set)
    {
        set(from);
        return Go(target, seconds, inRealTime, part => set(float.Lerp(from, to, part)));
    }

    static Tween Go(EngineObject target, Vector3 from, Vector3 to, float seconds, bool inRealTime, Action<Vector3> set)
    {
        set(from);
        return Go(target, seconds, inRealTime, part => set(Vector3.Lerp(from, to, part)));
    }
}
