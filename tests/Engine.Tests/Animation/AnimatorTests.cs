namespace Brackenride.Engine.Tests;

public sealed class AnimatorTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly Transform _hand;
    readonly Animator _animator;

    public AnimatorTests()
    {
        var body = new SceneObject("body");
        _hand = new SceneObject("hand", new SceneObject("arm", body.Transform).Transform).Transform;
        _animator = body.AddComponent<Animator>();
        _animator.SetClip("Rest", new AnimationClip("Rest", 0).Place("hand", (0, Vector3.Zero)));
        _animator.SetClip("Wave", new AnimationClip("Wave", 0).Place("hand", (0, Vector3.UnitY)));
        _animator.AddChange(null, "Greet", "Wave", 0.4f);
        _animator.AddChange("Wave", "Stop", "Rest", 0.4f);
        _host.RunFrame();
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_trigger_blends_into_its_clip_in_the_time_that_was_set()
    {
        _animator.SetTrigger("Greet");
        _host.RunFrames(10);
        Assert.Equal(0.5f, _hand.LocalPosition.Y, 0.02f);
        _host.RunFrames(11);
        Assert.Equal(1, _hand.LocalPosition.Y, 1e-4f);
    }

    [Fact]
    public void A_blend_that_is_broken_off_goes_on_from_where_it_was()
    {
        _animator.SetTrigger("Greet");
        _host.RunFrames(10);
        _animator.SetTrigger("Stop");
        _host.RunFrame();

        Assert.InRange(_hand.LocalPosition.Y, 0.4f, 0.55f);
    }

    [Fact]
    public void A_trigger_that_starts_nothing_now_starts_nothing_later()
    {
        _animator.SetTrigger("Stop");
        _host.RunFrame();
        _animator.SetTrigger("Greet");
        _host.RunFrames(30);

        Assert.Equal("Wave", _animator.State);
    }
}
