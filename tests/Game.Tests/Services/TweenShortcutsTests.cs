/*
 * Checks tweens by counting frames: a test starts some, lets the headless host run, and compares
 * the object shortly before and after the moment they should end. Nothing moves between calls to
 * the host, so the frame counts are the clock of these tests. xUnit makes a new instance for each
 * case, which gives each one its own host and ball.
 */
namespace Brackenride.Tests;

public sealed class TweenShortcutsTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly Transform _ball = new SceneObject("ball").Transform;

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Speed_and_way_say_how_long_it_takes()
    {
        _ball.Position = new Vector3(0, 3, 0);
        // Both tweens need 2 s: the scale goes from 2 to 1 at 0.5 a second, the ball from 0 to 4
        // at 2 a second. The test expects that to be 100 frames, so 99 are too few and 101 are
        // enough.
        var scaling = TweenShortcuts.TweenScaleVelocity(_ball, 1, 0.5f, start: 2);
        var moving = TweenShortcuts.TweenMoveVelocityX(_ball, 4, 2, isLocal: false);

        _host.RunFrames(99);
        Assert.False(scaling.IsOver || moving.IsOver);
        _host.RunFrames(2);

        Assert.True(scaling.IsOver && moving.IsOver);
        Assert.Equal((new Vector3(4, 3, 0), Vector3.One), (_ball.Position, _ball.LocalScale));
    }

    [Fact]
    public void Only_what_runs_in_real_time_goes_on_in_a_pause()
    {
        TimeScale.Set(this, 0);
        TweenShortcuts.TweenScale(_ball, 2, 0.1f, isUsingUnscaleTime: true);
        TweenShortcuts.TweenMoveTime(_ball, Vector3.UnitX, 0.1f, isLocal: true);

        _host.RunFrames(10);

        Assert.Equal((new Vector3(2), Vector3.Zero), (_ball.LocalScale, _ball.Position));
        TimeScale.Release(this);
    }

    [Fact]
    public void A_jump_rises_and_a_shake_comes_back_to_its_place()
    {
        TweenShortcuts.JumpTo(_ball, Vector3.UnitX);
        _host.RunFrames(13);
        Assert.InRange(_ball.Position.Y, 2.9f, 3.01f);
        _host.RunFrames(15);
        Assert.Equal(Vector3.UnitX, _ball.Position);

        // The shake must start after the jump has ended, because the place it comes back to is the
        // one where it began.
        TweenShortcuts.TweenShake(_ball, 0.5f, strength: 1);
        _host.RunFrames(8);
        Assert.NotEqual(Vector3.UnitX, _ball.Position);
        _host.RunFrames(20);
        Assert.Equal(Vector3.UnitX, _ball.Position);
    }

    [Fact]
    public void What_falls_to_the_ground_is_moved_by_nothing_else()
    {
        var box = new SceneObject("box").Transform;
        TweenShortcuts.TweenScale(_ball, 3, 1);
        TweenShortcuts.TweenScale(box, 3, 1);

        // Takes the ball out of its running scale tween, while the box keeps growing until
        // KillAllTween. The second 30 frames would bring the box to 3, so an unchanged size proves
        // that it was stopped.
        TweenShortcuts.FallToGroundAnim(_ball);
        _host.RunFrames(30);
        TweenShortcuts.KillAllTween();
        var size = box.LocalScale;
        _host.RunFrames(30);

        Assert.Equal((Vector3.One, size), (_ball.LocalScale, box.LocalScale));
        Assert.InRange(size.X, 1.5f, 2.9f);
    }

    [Fact]
    public void A_camera_opens_its_view_as_far_as_it_is_told()
    {
        var camera = _ball.SceneObject.AddComponent<Camera>(static c => (c.FieldOfView, c.FocusDistance) = (90, 10));

        // At distance 10 a view of 90 degrees has a half height of 10. Going to 5 at 10 a second
        // takes 0.5 s, and the angle is then 2 * atan(5 / 10) = 53.13 degrees.
        var opening = TweenShortcuts.TweenOrthoCameraSizeVelocity(camera, to: 5, velocity: 10);
        _host.RunFrames(24);
        Assert.False(opening.IsOver);
        _host.RunFrames(2);

        Assert.Equal((true, 53.13f), (opening.IsOver, MathF.Round(camera.FieldOfView, 2)));
    }

    [Fact]
    public void A_text_is_typed_with_its_marks_whole()
    {
        var text = UiObjects.NewCanvas("page").Rect.NewChild<Text>("text");
        // A set drops the repeats of frames in which no letter was added. What remains must not
        // contain a torn mark such as "a<".
        var seen = new HashSet<string>();
        TweenShortcuts.TweenRunTextTime(text, "a<b>b</b>c", 0.3f);

        for (var i = 0; i < 20; i++)
        {
            _host.RunFrame();
            seen.Add(text.Value);
        }

        Assert.Equal(["", "a", "a<b>b", "a<b>b</b>c"], seen);
    }
}
