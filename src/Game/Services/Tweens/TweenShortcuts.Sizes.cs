/*
 * Tweens scales, the sizes of rects and the view of a camera. The scale methods that take one
 * number for all axes end in the Vector3 version; TweenScaleY changes its axis alone. The camera
 * methods work in half heights: SizeOf turns the view angle into one, and TweenOrthoCameraSize
 * turns each step back into an angle.
 */
namespace Brackenride;

public static partial class TweenShortcuts
{
    public static Tween TweenScaleTime(Transform trans, Vector3 to, float duration, bool isUsingUnscaleTime = false, Vector3? start = null) =>
        Go(trans, start ?? trans.LocalScale, to, duration, isUsingUnscaleTime, scale => trans.LocalScale = scale);

    /// <summary>
    /// A null start stays null, so the Vector3 version begins at the present scale, even or not.
    /// </summary>
    public static Tween TweenScaleTime(Transform trans, float to, float duration, bool isUsingUnscaleTime = false, float? start = null) =>
        TweenScaleTime(trans, new Vector3(to), duration, isUsingUnscaleTime, start is { } from ? new Vector3(from) : null);

    public static Tween TweenScale(Transform trans, float to, float duration, bool isUsingUnscaleTime = false, float? start = null) =>
        TweenScaleTime(trans, to, duration, isUsingUnscaleTime, start);

    /// <summary>
    /// Measures by X alone: from 0.5 to 1 at 2 a second takes 0.25 s, and Y and Z arrive at the
    /// same time. velocity must be above zero.
    /// </summary>
    public static Tween TweenScaleVelocity(Transform trans, float to, float velocity, bool isUsingUnscaleTime = false, float? start = null) =>
        TweenScaleTime(trans, to, Math.Abs(to - (start ?? trans.LocalScale.X)) / velocity, isUsingUnscaleTime, start);

    public static Tween TweenScaleY(Transform trans, float to, float duration, bool isUsingUnscaleTime = false, float? start = null) =>
        Go(trans, start ?? trans.LocalScale.Y, to, duration, isUsingUnscaleTime, y => trans.LocalScale = trans.LocalScale with { Y = y });

    public static Tween TweenSizeDelta(RectTransform rectTrans, Vector2 size, float duration, bool isUsingUnscaleTime = false, Vector2? start = null) =>
        Go(rectTrans, new Vector3(start ?? rectTrans.SizeDelta, 0), new Vector3(size, 0),
            duration, isUsingUnscaleTime, s => rectTrans.SizeDelta = new Vector2(s.X, s.Y));

    public static Tween TweenSizeDeltaY(RectTransform rectTrans, float to, float duration, bool isUsingUnscaleTime = false) =>
        Go(rectTrans, rectTrans.SizeDelta.Y, to, duration, isUsingUnscaleTime, y => rectTrans.SizeDelta = rectTrans.SizeDelta with { Y = y });

    /// <summary>Opens or narrows the camera's view.</summary>
    /// <param name="to">Half the height, in metres, of what it sees where it is focused.</param>
    public static Tween TweenOrthoCameraSize(Camera camera, float to, float duration, bool isUsingUnscaleTime = false) =>
        Go(camera, SizeOf(camera), to, duration, isUsingUnscaleTime,
            size => camera.FieldOfView = 2 * MathF.Atan(size / camera.FocusDistance) * Vectors.DegreesPerRadian);

    /// <summary>
    /// Speed is in half heights: from 10 to 5 at 2.5 a second takes 2 s.
    /// </summary>
    public static Tween TweenOrthoCameraSizeVelocity(Camera camera, float to, float velocity, bool isUsingUnscaleTime = false) =>
        TweenOrthoCameraSize(camera, to, Math.Abs(SizeOf(camera) - to) / velocity, isUsingUnscaleTime);

    /// <summary>
    /// The tangent of half the angle times the distance: 90 degrees at 10 metres gives 10. It has
    /// to stay the inverse of the formula in TweenOrthoCameraSize, or the view would jump at the
    /// first step.
    /// </summary>
    static float SizeOf(Camera camera) => MathF.Tan(camera.FieldOfView / 2 / Vectors.DegreesPerRadian) * camera.FocusDistance;
}
