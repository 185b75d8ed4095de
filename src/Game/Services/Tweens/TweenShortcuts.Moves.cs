/*
 * Moves, turns, jumps and shakes things over time. The Time methods take a duration; the Velocity
 * ones divide the distance by a speed, which must be above zero. A start left out is read at the
 * call. PlaceOf and Put read and write in world or local space, and need the same isLocal within
 * one tween, or it would jump between the two.
 */
namespace Brackenride;

public static partial class TweenShortcuts
{
    public static Tween TweenMoveTime(Transform trans, Vector3 to, float duration, bool isLocal, bool isUsingUnscaleTime = false, Vector3? start = null) =>
        Go(trans, start ?? PlaceOf(trans, isLocal), to, duration, isUsingUnscaleTime, place => Put(trans, place, isLocal));

    /// <summary>
    /// From (0, 0, 0) to (3, 4, 0) the distance is 5, so at a velocity of 10 it takes 0.5 s.
    /// </summary>
    public static Tween TweenMoveVelocity(Transform trans, Vector3 to, float velocity, bool isLocal, bool isUsingUnscaleTime = false, Vector3? start = null) =>
        TweenMoveTime(trans, to, Vector3.Distance(start ?? PlaceOf(trans, isLocal), to) / velocity, isLocal, isUsingUnscaleTime, start);

    public static Tween TweenMoveVelocityX(Transform trans, float to, float velocity, bool isLocal, bool isUsingUnscaleTime = false, float? start = null)
    {
        var from = start ?? PlaceOf(trans, isLocal).X;
        // Y and Z are read afresh at each step, so a tween of another axis can run on the same
        // transform meanwhile.
        return Go(trans, from, to, Math.Abs(from - to) / velocity, isUsingUnscaleTime, x => Put(trans, PlaceOf(trans, isLocal) with { X = x }, isLocal));
    }

    public static Tween TweenMoveVelocityY(Transform trans, float to, float velocity, bool isLocal, bool isUsingUnscaleTime = false, float? start = null)
    {
        var from = start ?? PlaceOf(trans, isLocal).Y;
        return Go(trans, from, to, Math.Abs(from - to) / velocity, isUsingUnscaleTime, y => Put(trans, PlaceOf(trans, isLocal) with { Y = y }, isLocal));
    }

    public static Tween TweenMoveAnchorTime(RectTransform rectTrans, Vector2 to, float duration, bool isUsingUnscaleTime = false, Vector2? start = null) =>
        Go(rectTrans, new Vector3(start ?? rectTrans.AnchoredPosition, 0), new Vector3(to, 0), duration,
            isUsingUnscaleTime, place => rectTrans.AnchoredPosition = new Vector2(place.X, place.Y));

    public static Tween TweenMoveAnchorVelocity(RectTransform rectTrans, Vector2 to, float velocity, bool isUsingUnscaleTime = false, Vector2? start = null) =>
        TweenMoveAnchorTime(rectTrans, to, Vector2.Distance(start ?? rectTrans.AnchoredPosition, to) / velocity, isUsingUnscaleTime, start);

    public static Tween TweenMoveAnchorTimeX(RectTransform rectTrans, float to, float duration, bool isUsingUnscaleTime = false, float? start = null) =>
        Go(rectTrans, start ?? rectTrans.AnchoredPosition.X, to, duration, isUsingUnscaleTime,
            x => rectTrans.AnchoredPosition = rectTrans.AnchoredPosition with { X = x });

    public static Tween TweenMoveAnchorTimeY(RectTransform rectTrans, float to, float duration, bool isUsingUnscaleTime = false, float? start = null) =>
        Go(rectTrans, start ?? rectTrans.AnchoredPosition.Y, to, duration, isUsingUnscaleTime,
            y => rectTrans.AnchoredPosition = rectTrans.AnchoredPosition with { Y = y });

    public static Tween TweenMoveAnchorVelocityX(RectTransform rectTrans, float to, float velocity, bool isUsingUnscaleTime = false, float? start = null) =>
        TweenMoveAnchorTimeX(rectTrans, to, Math.Abs((start ?? rectTrans.AnchoredPosition.X) - to) / velocity, isUsingUnscaleTime, start);

    public static Tween TweenMoveAnchorVelocityY(RectTransform rectTrans, float to, float velocity, bool isUsingUnscaleTime = false, float? start = null) =>
        TweenMoveAnchorTimeY(rectTrans, to, Math.Abs((start ?? rectTrans.AnchoredPosition.Y) - to) / velocity, isUsingUnscaleTime, start);

    /// <param name="jumpPower">The height of each of the arcs.</param>
    public static Tween TweenJumpTime(Transform trans, Vector3 to, float jumpPower, int numJump,
        float duration, bool isLocal, bool isUsingUnscaleTime = false, Vector3? start = null)
    {
        var from = start ?? PlaceOf(trans, isLocal);
        return Timed(Tweens.Value(0, 1, duration, part => Put(trans, Vector3.Lerp(from, to, part) + new Vector3(0, HeightAt(part), 0), isLocal)).For(trans),
            isUsingUnscaleTime);

        float HeightAt(float part)
        {
            // Splits the way into numJump equal arcs and gives the share of the present one. With
            // 2 jumps, a part of 0.25 gives 0.5, the top; 0.5 and 1 give 0, so it touches the
            // straight line between jumps and ends exactly at its goal.
            var arc = part * numJump % 1;
            // A parabola, 0 at both ends. The 4 makes its top equal jumpPower, as 0.5 * 0.5 is a
            // quarter.
            return 4 * jumpPower * arc * (1 - arc);
        }
    }

    /// <summary>
    /// Speed is measured along the straight line, so higher or more arcs don't take longer.
    /// </summary>
    public static Tween TweenJumpVelocity(Transform trans, Vector3 to, float jumpPower, int numJump,
        float velocity, bool isLocal, bool isUsingUnscaleTime = false, Vector3? start = null) =>
        TweenJumpTime(trans, to, jumpPower, numJump, Vector3.Distance(start ?? PlaceOf(trans, isLocal), to) / velocity, isLocal, isUsingUnscaleTime, start);

    /// <summary>Turns the shortest way to the given angles in degrees.</summary>
    public static Tween TweenRotate(Transform trans, Vector3 to, float duration, bool isLocal, bool isUsingUnscaleTime = false, Vector3? start = null)
    {
        var from = start is { } angles ? Rotations.Euler(angles) : isLocal ? trans.LocalRotation : trans.Rotation;
        return Go(trans, duration, isUsingUnscaleTime, part =>
        {
            // Blends between the same two rotations throughout, so 350 to 10 degrees turns by 20
            // through 0, and 0 to 360 doesn't turn at all.
            var turned = Quaternion.Slerp(from, Rotations.Euler(to), part);
            if (isLocal) trans.LocalRotation = turned;
            else trans.Rotation = turned;
        });
    }

    /// <summary>Shakes it about its place, and leaves it there.</summary>
    /// <param name="vibrato">Knocks in a second.</param>
    /// <param name="snapping">It jumps by whole metres.</param>
    public static Tween TweenShake(Transform trans, float duration, float strength,
        int vibrato = 10, bool snapping = false, bool fadeOut = true, bool isUsingUnscaleTime = false)
    {
        // Each step adds to place and the last one restores it, so trans should be at rest at the
        // call. last begins at -1 so that the first step already draws a knock.
        var (place, knock, last) = (trans.LocalPosition, Vector3.Zero, -1);
        return Timed(Tweens.Value(0, 1, duration, part =>
        {
            // Knocks gone by: halfway through 0.5 s at 10 a second it's 2.5, the middle of the
            // third.
            var at = part * duration * vibrato;
            // A direction is drawn only when the whole number changes, and keeps its strength for
            // that knock: with fadeOut, one drawn at part 0.4 has 0.6 of it.
            if ((int)at != last) (last, knock) = ((int)at, Helpers.RandomUnitVector * strength * (fadeOut ? 1 - part : 1));
            // The sine rises from 0 to 1 and falls back within a knock, so the direction changes
            // while trans is near its place.
            var away = knock * MathF.Sin(at % 1 * MathF.PI);
            trans.LocalPosition = part < 1 ? place + (snapping ? Vector3.Round(away) : away) : place;
        }).For(trans), isUsingUnscaleTime);
    }

    static Vector3 PlaceOf(Transform trans, bool isLocal) => isLocal ? trans.LocalPosition : trans.Position;

    static void Put(Transform trans, Vector3 place, bool isLocal)
    {
        if (isLocal) trans.LocalPosition = place;
        else trans.Position = place;
    }
}
