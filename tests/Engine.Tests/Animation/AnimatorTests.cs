/*
 * Plays small clips on a scene of body, arm and hand and checks what the Animator does to the
 * hand, to its own State and to the Diary that clips call into. xUnit builds the class anew for
 * each test, so the constructor's scene, clips and changes are fresh each time. A test picks a
 * clip with SetTrigger, SetBool or Play, lets time pass with RunFrame or RunFrames, then looks at
 * the result. The expected numbers rest on frames of 0.02 s: ten of them are half of a 0.4 s
 * blend.
 */
namespace Brackenride.Engine.Tests;

public sealed class AnimatorTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly SceneObject _body = new("body");
    readonly Transform _hand;
    readonly Animator _animator;
    readonly Diary _diary;

    public AnimatorTests()
    {
        // The clips name only "hand", so the animator has to find it below the arm. Its own scale
        // of 2 shows that a clip's scale multiplies: a key of 3 gives 6.
        _hand = new SceneObject("hand", new SceneObject("arm", _body.Transform).Transform).Transform;
        _hand.LocalScale = new Vector3(2);
        _diary = _body.AddComponent<Diary>();
        // The order counts: Rest comes first, so the animator begins with it and returns to it
        // when its object is opened again.
        _animator = _body.AddComponent<Animator>().AddClips(
            new AnimationClip("Rest"),
            new AnimationClip("Wave").Part("hand").Place((0, Vector3.UnitY)),
            new AnimationClip("Knock").Part("hand").Evenly().Move((0, default), (0.2f, Vector3.UnitX))
                .Scale((0, 1), (0.2f, 3)).Show((0, true), (0.1f, false), (0.2f, true))
                .Call<Diary>(0.1f, d => d.Notes.Add("knock")).AtEnd<Diary>(d => d.Notes.Add("done")),
            new AnimationClip("Tremble", 0.1f, loops: true).Call<Diary>(0, d => d.Notes.Add("there")).Call<Diary>(0.05f, d => d.Notes.Add("back")));
        // Greet has no starting clip and works from any, while Stop works only from Wave. Wave and
        // Knock are also triggers by their own names, without a blend.
        _animator.AddChange(null, "Greet", "Wave", 0.4f).AddChange("Wave", "Stop", "Rest", 0.4f);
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
    public void The_very_first_clip_blends_in_from_where_its_parts_are()
    {
        // The hand already is where Wave puts it, so a blend from its present place keeps it at 1.
        // A blend from its rest would show it near 0 after one frame.
        _hand.LocalPosition = Vector3.UnitY;
        var late = _body.AddComponent<Animator>().AddClips(new AnimationClip("Rest"), new AnimationClip("Wave").Part("hand").Place((0, Vector3.UnitY)));
        late.Play("Wave", blend: 0.4f);
        _host.RunFrame();

        Assert.Equal(1, _hand.LocalPosition.Y, 1e-4f);
    }

    [Fact]
    public void A_blend_that_is_broken_off_goes_on_from_where_it_was()
    {
        _animator.SetTrigger("Greet");
        _host.RunFrames(10);
        _animator.SetTrigger("Stop");
        _host.RunFrame();

        // The broken-off blend stood at about 0.5, and one frame back takes little from it.
        // Starting from Wave's full place would give nearly 1, a jump to Rest 0.
        Assert.InRange(_hand.LocalPosition.Y, 0.4f, 0.55f);
    }

    [Fact]
    public void A_trigger_that_starts_nothing_now_starts_nothing_later()
    {
        // Rest is playing, and Stop leads only out of Wave. If it were kept, it would fire once
        // Greet has started Wave, and State would end as Rest.
        _animator.SetTrigger("Stop");
        _host.RunFrame();
        _animator.SetTrigger("Greet");
        _host.RunFrames(30);

        Assert.Equal("Wave", _animator.State);
    }

    [Fact]
    public void A_clip_moves_scales_and_hides_its_part_and_calls_once_on_its_way_and_at_its_end()
    {
        _animator.SetTrigger("Knock");
        _host.RunFrames(6);
        // Six frames are 0.12 s, 0.6 of the way: x is 0.6, and the scale is 1 + 0.6 * 2 = 2.2,
        // times the hand's own 2. The hand is hidden from 0.1 to 0.2 s.
        Assert.Equal((0.6f, 4.4f), (MathF.Round(_hand.LocalPosition.X, 3), MathF.Round(_hand.LocalScale.X, 3)));
        Assert.False(_hand.SceneObject.IsSwitchedOn);
        Assert.Equal(["knock"], _diary.Notes);

        _host.RunFrames(20);

        Assert.True(_animator.IsOver);
        Assert.Equal((1, 6), (_hand.LocalPosition.X, _hand.LocalScale.X));
        Assert.True(_hand.SceneObject.IsSwitchedOn);
        Assert.Equal(["knock", "done"], _diary.Notes);
    }

    [Fact]
    public void A_loop_calls_in_every_round()
    {
        _animator.Play("Tremble");

        // Eleven frames are 0.22 s, a little over two rounds of 0.1 s: calls fall due at 0, 0.05,
        // 0.1, 0.15 and 0.2 s.
        _host.RunFrames(11);

        Assert.Equal(["there", "back", "there", "back", "there"], _diary.Notes);
    }

    [Fact]
    public void What_a_clip_leaves_alone_is_at_rest_at_once_when_there_is_no_blend()
    {
        _animator.Play("Knock", startAt: 0.1f);
        // No frame has run: Play sets the pose itself. Halfway through 0.2 s the scale is 2, times
        // the hand's own 2.
        Assert.Equal(4, _hand.LocalScale.X, 1e-4f);
        _animator.Play("Rest");

        Assert.Equal((0, 2), (_hand.LocalPosition.X, _hand.LocalScale.X));
    }

    [Fact]
    public void A_switch_holds_its_clip_while_it_is_on_and_takes_no_notice_of_a_trigger_of_its_name()
    {
        _animator.AddSwitch("Greet", off: "Rest", on: "Tremble").AddNext("Knock", "Rest");
        _animator.SetBool("Greet", true);
        _host.RunFrame();
        Assert.Equal("Tremble", _animator.State);

        _animator.SetTrigger("Knock");
        // These 0.3 s outlast Knock's 0.2 s. AddNext would lead on to Rest, but the switch is
        // still on, so State must be Tremble.
        _host.RunFrames(15);
        Assert.Equal("Tremble", _animator.State);

        // Switch and trigger share the name Greet but are kept apart: the trigger follows its
        // change to Wave at once, though the switch is on.
        _animator.SetTrigger("Greet");
        Assert.Equal("Wave", _animator.State);

        _animator.Play("Rest");
        _animator.SetBool("Greet", false);
        _host.RunFrame();
        Assert.Equal("Rest", _animator.State);
    }

    [Fact]
    public void An_object_that_is_opened_again_begins_anew_while_a_sleeping_animator_goes_on()
    {
        _animator.SetTrigger("Wave");
        // Disabling the component alone keeps its clip; switching off the whole object, as below,
        // starts over with the first clip and puts the hand back.
        _animator.Enabled = false;
        _animator.Enabled = true;
        Assert.Equal("Wave", _animator.State);

        _body.SetActive(false);
        _body.SetActive(true);

        Assert.Equal("Rest", _animator.State);
        Assert.Equal(0, _hand.LocalPosition.Y);
    }

    [Fact]
    public void Rebinding_finds_the_parts_that_came_later()
    {
        _animator.SetTrigger("Wave");
        _hand.SceneObject.DestroyNow();
        // The new hand hangs directly on the body, without the arm, so Rebind has to search by
        // name again.
        var newHand = new SceneObject("hand", _body.Transform).Transform;
        _animator.Rebind();
        Assert.Equal("Rest", _animator.State);

        _animator.SetTrigger("Wave");

        Assert.Equal(1, newHand.LocalPosition.Y);
    }

    [Fact]
    public void An_element_fades_and_slides_from_its_anchors_and_hands_numbers_to_its_components()
    {
        var bar = new SceneObject("bar", new RectTransform(), null, active: true);
        ((RectTransform)bar.Transform).AnchoredPosition = new Vector2(10, 20);
        var diary = bar.AddComponent<Diary>();
        bar.AddComponent<Animator>().AddClips(
            new AnimationClip("Appear").Evenly().Alpha((0, 0), (0.1f, 1)).Move((0, new(-40, 0, 0)), (0.1f, default))
                .Set<Diary>((d, v) => d.Level = v, (0, 0), (0.1f, 5)));
        _host.RunFrames(3);

        // Three frames are 0.06 of 0.1 s: alpha is 0.6, the offset -40 * 0.4 = -16 from the anchor
        // at 10, and the level 3.
        Assert.Equal(0.6f, bar.GetComponent<CanvasGroup>()!.Alpha, 1e-4f);
        Assert.Equal(-6, ((RectTransform)bar.Transform).AnchoredPosition.X, 1e-3f);
        Assert.Equal(3, diary.Level, 1e-4f);

        // A list that scrolls takes its rows along.
        ((RectTransform)bar.Transform).AnchoredPosition += new Vector2(0, 100);
        _host.RunFrames(10);
        // Move adds an offset to the anchors, so the 100 added from outside must survive; a
        // remembered start would pull the bar back to 20.
        Assert.True(Vector2.Distance(new Vector2(10, 120), ((RectTransform)bar.Transform).AnchoredPosition) < 1e-3f);
    }

    [Fact]
    public void Who_is_only_looked_at_rests_outside_the_picture_and_is_in_time_when_he_comes_into_it()
    {
        var eye = new SceneObject("camera").AddComponent<Camera>();
        // The camera at the origin looks the other way until it is turned by 180 degrees.
        _body.Transform.Position = new Vector3(0, 0, -20);
        _animator.RestsOutside = 2;
        _animator.SetTrigger("Greet");
        _host.RunFrames(10);
        Assert.Equal(0, _hand.LocalPosition.Y, 1e-4f);

        eye.Transform.Rotation = Rotations.Euler(0, 180, 0);
        _host.RunFrames(2);

        // Time went on unseen: 12 frames are 0.24 of the 0.4 s. Had the blend waited too, two
        // frames would leave the hand far below 0.5.
        Assert.InRange(_hand.LocalPosition.Y, 0.5f, 0.7f);
    }

    [Fact]
    public void A_frame_of_many_animators_makes_no_garbage()
    {
        for (var i = 0; i < 10; i++)
            new SceneObject("wheel").AddComponent<Animator>()
                .AddClips(new AnimationClip("Turn", loops: true).Evenly().Turn((0, default), (0.3f, new(0, 0, 360))).Scale((0, 1), (0.1f, 2)));
        _animator.Play("Tremble");
        // What is built on first use has to exist before the count begins. Tremble also keeps
        // adding notes, so the list gets its room beforehand, as growing would count as garbage.
        _host.RunFrames(30);
        _diary.Notes.EnsureCapacity(10_000);

        var before = GC.GetAllocatedBytesForCurrentThread();
        _host.RunFrames(100);

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    /// <summary>
    /// Sits on the animator's own object, where clips find it even when their part is the hand.
    /// Notes keeps the calls in order, so a call made twice shows.
    /// </summary>
    sealed class Diary : Component
    {
        public readonly List<string> Notes = [];

        public float Level;
    }
}
