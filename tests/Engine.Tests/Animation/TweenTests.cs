/*
 * Checks tweens frame by frame: a test starts them through the static Tweens, steps the game with
 * the HeadlessHost and reads what the callbacks left behind. A frame moves time on by 0.02 s, so a
 * tween of 0.1 s takes five. Frame counts run well past the end, so that an ending called twice or
 * a value too many would show. The test of the curve needs no frames and compares two curves
 * directly.
 */
namespace Brackenride.Engine.Tests;

public sealed class TweenTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly List<float> _values = [];

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_tween_arrives_exactly_and_then_ends_once()
    {
        var ends = 0;
        // Five frames of 0.02 s give five steps of 2. The start value 10 isn't reported, neither
        // at once nor in the first frame.
        Tweens.Value(10, 20, 0.1f, _values.Add).Then(() => ends++);
        Assert.Empty(_values);

        _host.RunFrames(20);

        Assert.Equal([12, 14, 16, 18, 20], _values.Select(v => MathF.Round(v, 3)));
        Assert.Equal(1, ends);
    }

    [Fact]
    public void A_cancelled_tween_and_one_whose_object_is_gone_never_end()
    {
        var ends = 0;
        var owner = new SceneObject("owner");
        Tweens.Cancel(Tweens.Delay(0.1f, () => ends++).Id);
        Tweens.Delay(0.1f, () => ends++).For(owner);
        Tweens.Cancel(null);

        owner.DestroyNow();
        _host.RunFrames(20);

        Assert.Equal(0, ends);
    }

    [Fact]
    public void A_tween_can_be_ended_where_it_is_with_what_was_to_happen_at_its_end()
    {
        var ends = 0;
        var tween = Tweens.Value(0, 1, 0.1f, _values.Add).Then(() => ends++);
        _host.RunFrame();
        Assert.True(Tweens.IsRunning(tween.Id));

        Tweens.Cancel(tween.Id, withEnding: true);
        // The first call runs the ending and removes the tween, so this one finds nothing and ends
        // stays 1. The value isn't moved on to 1 either: only that of the one frame is heard.
        Tweens.Cancel(tween.Id, withEnding: true);
        _host.RunFrames(10);

        Assert.Equal(1, ends);
        Assert.Single(_values);
        Assert.False(Tweens.IsRunning(tween.Id));
    }

    [Fact]
    public void A_reversed_curve_runs_back_along_the_same_line()
    {
        // Uneven spacing and different slopes on the two sides of a key show whether reversing
        // swaps the sides and turns the signs.
        var curve = new AnimationCurve(new Keyframe(0, 0, 0, 3), new Keyframe(0.5f, 2, -1, 1), new Keyframe(2, 1, 4, 0));
        var back = curve.Reversed();

        for (var time = 0f; time <= 2; time += 0.1f) Assert.Equal(curve.Evaluate(time), back.Evaluate(2 - time), 1e-4f);
    }

    [Fact]
    public void A_tween_can_go_back_and_forth_after_a_while()
    {
        // Repeat counts single legs: 0 to 1, back to 0, and to 1 again. A leg lasts two frames,
        // which makes six values after the 0 that ends the wait.
        Tweens.Value(0, 1, 0.04f, _values.Add).After(0.04f).BackAndForth().Repeat(3);

        _host.RunFrames(20);

        Assert.Equal([0, 0.5f, 1, 0.5f, 0, 0.5f, 1], _values.Select(v => MathF.Round(v, 3)));
    }

    [Fact]
    public void Only_tweens_in_real_time_run_while_the_game_is_paused()
    {
        var called = new List<string>();
        TimeScale.Set(this, 0);
        Tweens.Delay(0.1f, () => called.Add("game"));
        Tweens.Delay(0.1f, () => called.Add("real")).InRealTime();

        _host.RunFrames(20);

        Assert.Equal(["real"], called);
    }

    [Fact]
    public void A_failing_tween_stops_no_other()
    {
        // The failing tween is started first, so an exception that broke off the round would keep
        // the second from its value.
        Tweens.Value(0, 1, 1, _ => throw new InvalidOperationException());
        Tweens.Value(0, 1, 0.02f, _values.Add);

        _host.RunFrames(3);

        Assert.Equal([1], _values);
    }
}
