/*
 * Offers ready-made moves with fixed sizes and times. Those made of several tweens join them in
 * one of two ways: ShakeFail creates its tilts together with growing delays, while ScaleConfirm
 * and FallToGroundAnim start each stage when the one before it ends.
 */
namespace Brackenride;

public static partial class TweenShortcuts
{
    const float PopSeconds = 0.4f;

    /// <summary>Pops up a little too large and settles.</summary>
    public static Tween ScaleToShow(Transform trans) => TweenScale(trans, 1, PopSeconds, start: 0).Ease(EasingFunction.Ease.EaseOutBack);

    public static Tween ScaleToHide(Transform trans) => TweenScale(trans, 0, PopSeconds, start: 1).Ease(EasingFunction.Ease.EaseInBack);

    /// <summary>Shakes its head.</summary>
    public static Tween ShakeFail(Transform trans)
    {
        // Each delay is the sum of the times before it, 0.1 and then 0.1 + 0.2, so the tilts join
        // up. The last is returned, as its end is the end of the whole 0.4 s.
        Tilt(0, 15, 0, 0.1f);
        Tilt(15, -15, 0.1f, 0.2f);
        return Tilt(-15, 0, 0.3f, 0.1f);

        Tween Tilt(float from, float to, float after, float seconds) =>
            Tweens.Value(from, to, seconds, angle => trans.LocalRotation = Rotations.Euler(0, 0, angle)).After(after).For(trans);
    }

    /// <summary>Swells once.</summary>
    public static void ScaleConfirm(Transform trans, Action? onComplete = null) =>
        TweenScale(trans, 1.35f, 0.2f).Then(() => TweenScale(trans, 1, 0.1f).Then(() => onComplete?.Invoke()));

    public static Tween JumpTo(Transform trans, Vector3 to) => TweenJumpTime(trans, to, jumpPower: 3, numJump: 1, duration: 0.5f, isLocal: false);

    /// <summary>Squashes and stretches it as if it had come down. Whatever else moves it ends.</summary>
    public static void FallToGroundAnim(Transform trans)
    {
        Tweens.CancelAllFor(trans);
        // Each stage starts from the scale that the one before it left, and the chain ends at
        // scale 1, whatever it was at first.
        TweenScaleTime(trans, new Vector3(1.1f, 0.9f, 1), 0.1f)
            .Then(() => TweenScaleTime(trans, new Vector3(0.9f, 1.1f, 1), 0.1f).Then(() => TweenScaleTime(trans, Vector3.One, 0.05f)));
    }
}
