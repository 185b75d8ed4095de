namespace Brackenride;

public static partial class TweenShortcuts
{
    public static Tween TweenScaleTime(Transform trans, Vector3 to, float duration, bool isUsingUnscaleTime = false, Vector3? start = null) =>
        Go(trans, start ?? trans.LocalScale, to, duration, isUsingUnscaleTime, scale => trans.LocalScale = scale);

    public static Tween TweenScaleTime(Transform trans, float to, float duration, bool isUsingUnscaleTime = false, float? start = null) =>
        TweenScaleTime(trans, new Vector3(to), duration, isUsingUnscaleTime, start is { } from ? new Vector3(from) : null);

    public static Tween TweenScale(Transform trans, float to, float duration, bool isUsingUnscaleTime = false, float? start = null) =>
        TweenScaleTime(trans, to, duration, isUsingUnscaleTime, start);

    public static Tween TweenScaleVelocity(Transform trans, float to, float velocity, bool isUsingUnscaleTime = false, float? start = null) =>
        TweenScaleTime(trans, to, Math.Abs(to - (start ?? trans.LocalScale.X)) / velocity, isUsingUnscaleTime, start);

    public static Tween TweenScaleY(Transform trans, float to, float duration, bool isUsingUnscaleTime = false, float? start = null) =>
        Go(trans, start ?? trans.LocalScale.Y, to, duration, isUsingUnscaleTime, y => trans.LocalScale = trans.LocalScale with { Y = y });

    public static Tween TweenSizeDelta(RectTransform rectTrans, Vector2 size, float duration, bool isUsingUnscaleTime = false, Vector2? start = null) =>
        Go(rectTrans, new Vector3(start ?? rectTrans.SizeDelta, 0), new Vector3(size, 0),
            duration, isUsingUnscaleTime, s => rectTrans.SizeDelta = new Vector2(s.X, s.Y));

    public static Tween TweenSizeDeltaY(RectTransform rectTrans, float to, float duration, bool isUsingUnscaleTime = false) =>
        Go(rectTrans, rectTrans.SizeDelta.Y, to, duration, isUsingUnscaleTime, y => rectTrans.SizeDelta = rectTrans.SizeDelta with { Y = y });
}
