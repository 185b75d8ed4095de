namespace Brackenride;

// Callers keep the number that they get back and hand it in again, so that a new movement ends the old one.
public static partial class Helpers
{
    /// <summary>The curve shapes the way between the two values; without one it is straight.</summary>
    public static int AnimateTransformScale(Transform animateTransform, float minimumValue, float maximumValue,
        float time, int? scaleTweenId, AnimationCurve? curve = null, int repeat = 0)
    {
        Tweens.Cancel(scaleTweenId);
        return Shaped(Tweens.Value(minimumValue, maximumValue, time, v => animateTransform.LocalScale = new Vector3(v)),
            curve, repeat, animateTransform.SceneObject).Id;
    }

    /// <summary>
    /// The curve says how long it takes, and its first and last values between which sizes the transform moves. It lies flat on its plane meanwhile.
    /// </summary>
    public static int AnimateTransformScalePurelyFromAnimationCurve(Transform animateTransfom, AnimationCurve curve,
        int? scaleTweenId, int repeat = 0, bool applyHorizontal = true, bool applyVertical = true)
    {
        var (first, last) = (curve.Keys[0].Value, curve.Keys[^1].Value);
        Tweens.Cancel(scaleTweenId);
        var tween = Tweens.Value(Math.Min(first, last), Math.Max(first, last), curve.Keys[^1].Time,
            v => animateTransfom.LocalScale = new Vector3(applyHorizontal ? v : 1, applyVertical ? v : 1, 0));
        return Shaped(tween, curve, repeat, animateTransfom.SceneObject).Id;
    }

    /// <summary>Takes as long as the curve, and moves nothing.</summary>
    public static int AnimateCurveByEvaluate(Transform animateTransfom, AnimationCurve curve, int? scaleTweenId, bool loopForever = false)
    {
        var seconds = curve.Keys[^1].Time;
        Tweens.Cancel(scaleTweenId);
        return Tweens.Value(0, seconds, seconds, static _ => { }).Repeat(loopForever ? -1 : 1).For(animateTransfom.SceneObject).Id;
    }

    public static int AnimateTextColor(Text text, Vector4 startColor, Vector4 endColor,
        float time, int? colorTweenId, AnimationCurve? curve = null, int repeat = 0)
    {
        Tweens.Cancel(colorTweenId);
        return Shaped(Tweens.Value(0, 1, time, v => text.Color = Vector4.Lerp(startColor, endColor, v.Clamp01())), curve, repeat, text).Id;
    }

    /// <summary>Its smallest and largest values, and the time at which it ends.</summary>
    public static (float Smallest, float Largest, float End) GetCurveMinAndMaxTime(AnimationCurve curve) =>
        (curve.Keys.Min(static k => k.Value), curve.Keys.Max(static k => k.Value), curve.Keys[^1].Time);

    /// <summary>A tween that moves as one of the game's named movements.</summary>
    public static Tween Ease(this Tween tween, EasingFunction.Ease ease)
    {
        var function = EasingFunction.GetEasingFunction(ease) ?? EasingFunction.Linear;
        return tween.Ease(progress => function(0, 1, progress));
    }

    static Tween Shaped(Tween tween, AnimationCurve? curve, int repeat, EngineObject target)
    {
        if (curve is not null) tween.Ease(curve);
        return tween.Repeat(repeat).For(target);
    }
}
