/*
 * Tests what moves on a page: step-by-step animations, flying rewards, staggered entrances and
 * texts and boxes that fit their size. Time passes only through the host's frames, 50 to the
 * second, so the tests count frames to stop an animation at a known point. NewPart and Sequence
 * prepare animated parts for the tests of the step animator. The part has to be the first child of
 * the page before a sequence is made, because Sequence looks it up there.
 */
namespace Brackenride.Tests;

public sealed class MotionTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly RectTransform _page = UiObjects.NewCanvas("page").Rect;

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_part_appears_step_by_step_and_then_does_what_it_does_while_it_is_there()
    {
        var group = _page.NewChild<CanvasGroup>("part");
        var part = NewPart(group);
        part.ListOfAnimationSequences = [Sequence(TweenAnimationType.Scale, isLooping: true, (1, 2, 1))];
        // The two fades follow each other and take 0.4 s together. The turning beside them loops,
        // and must not keep the appearance from ending.
        part.ListOfAppearAnimationSequences = [Sequence(TweenAnimationType.CanvasAlpha, false, (0, 0.5f, 0.2f), (0.5f, 1, 0.2f)),
            Sequence(TweenAnimationType.Rotation, true, (0, 90, 0.1f))];
        part.SceneObject.SetActive(true);

        part.ChangeAnimationStateTo(TweenStatePhase.Appear);
        _host.RunFrames(10);
        // Ten frames are 0.2 s, just the end of the first fade.
        Assert.Equal((TweenStatePhase.Appear, 0.5f), (part.CurrentState, MathF.Round(group.Alpha, 2)));
        _host.RunFrames(11);

        Assert.Equal((TweenStatePhase.Idle, 1), (part.CurrentState, group.Alpha));
        _host.RunFrames(25);
        // Half a second into a scaling from 1 to 2 that takes one second, so about 1.5.
        Assert.InRange(part.Transform.LocalScale.X, 1.4f, 1.6f);
        var angle = part.Transform.LocalEulerAngles;

        // Starts the scaling over: three frames later it has only come to about 1.06. The equal
        // angle shows that the turning stopped with the appearance.
        part.reset = true;
        _host.RunFrames(3);
        Assert.InRange(part.Transform.LocalScale.X, 1, 1.1f);
        Assert.Equal(angle, part.Transform.LocalEulerAngles);
    }

    [Fact]
    public void Money_turns_through_its_pictures_as_it_flies_and_each_burst_ends_once()
    {
        var (ends, arrived) = (0, 0);
        var purse = _page.NewChild("purse").Middle(10, 10, 300, 200);
        var burst = _page.NewChild("burst").SceneObject.AddComponent<RewardClaimUI>(b =>
        {
            (b.runOnEnable, b.SpawnParent, b.ParticlesTarget, b.amountOfParticles) = (false, _page, purse, 4);
            b.SpriteSheet = [Icons.Get("coin"), Icons.Get("gem"), Icons.Get("ticket")];
        });
        burst.SetCallBack(() => ends++, () => arrived++);
        burst.StartReward();
        _host.RunFrames(5);
        burst.StopReward();
        // Stopping early ends the burst at once, before any particle has arrived.
        Assert.Equal((1, 0), (ends, arrived));

        burst.StartReward();
        var seen = new HashSet<Sprite?>();
        // Runs until the second burst reports its end; 300 frames keep a burst that never ends
        // from hanging the test.
        for (var i = 0; i < 300 && ends == 1; i++)
        {
            _host.RunFrames(1);
            foreach (var particle in _page.SceneObject.GetComponentsInChildren<RewardParticle>()) seen.Add(particle.OwnImage.Sprite);
        }
        // Four arrivals for four particles: none of the stopped burst is counted late, and three
        // pictures were seen on the way.
        Assert.Equal((2, 4, 3), (ends, arrived, seen.Count));
    }

    [Fact]
    public void Steps_without_a_length_and_loops_without_steps_do_no_harm()
    {
        var part = NewPart(_page.NewChild<CanvasGroup>("part"));
        // A loop with no steps and a loop whose step takes no time could both spin for ever within
        // one frame or divide by zero.
        part.ListOfAnimationSequences = [Sequence(TweenAnimationType.Scale, isLooping: true),
            Sequence(TweenAnimationType.Position, isLooping: true, (3, 4, 0))];
        part.StartsAtStart = true;
        part.SceneObject.SetActive(true);

        _host.RunFrames(5);

        Assert.InRange(part.Transform.LocalPosition.X, 3, 4);
    }

    [Fact]
    public void The_parts_of_a_page_come_in_one_after_the_other_and_nobody_waits_for_a_missing_one()
    {
        var appeared = new List<string>();
        var parts = new[] { NewAnimator("one"), NewAnimator("two"), NewAnimator("three") };
        parts[1].SceneObject.SetActive(false);
        _page.NewChild<UIViewAnimationEnabler>("page", v => (v.NormalAnimators, v.AnimationNormalAppearDelay) = (parts, 0.1f));

        _host.RunFrames(3);
        Assert.Equal(["one"], appeared);
        // The delay of 0.1 s is five frames, so the third part is due by frame 8. If the hidden
        // second part kept its turn, the third would come only at frame 10.
        _host.RunFrames(5);
        Assert.Equal(["one", "three"], appeared);

        Animator NewAnimator(string name) => _page.NewChild<Animator>(name, a =>
            a.AddClips(new AnimationClip("Hide"), new AnimationClip("Appear", 0.1f).Call<Transform>(0, _ => appeared.Add(name))));
    }

    [Theory]
    [InlineData(1, 35, 35)]
    [InlineData(0.9f, 35, 31)]
    public void Texts_that_belong_together_have_one_size(float factor, float best, float size)
    {
        var labels = new[] { "Ride", "A much longer caption" }.Select(text => _page.Say(text)).ToList();
        labels[0].Middle(1000, 1000);
        // Just wide enough for size 35.5, so the longer caption fits at 35 but not at 36.
        labels[1].Middle(Fonts.Measure(labels[1].Value, labels[1].Weight, best + 0.5f), 1000);

        _page.NewChild<TextBestFitGroup>("group", g => (g.texts, g.modifierForMaxSize) = (labels, factor));
        _host.RunFrame();

        // Both labels take the size of the tighter one, times the factor and rounded down: 35 ×
        // 0.9 = 31.5 becomes 31.
        Assert.Equal([size, size], labels.Select(static l => l.Size));
    }

    [Fact]
    public void A_box_grows_with_its_text_within_limits()
    {
        var box = _page.NewChild("box").Middle(10, 10);
        var text = box.Say("word", 20);
        text.Wraps = true;
        box.SceneObject.AddComponent<TextSizer>(s => (s.text, s.padding, s.maxSize) = (text, new Vector2(10, 4), new Vector2(100, 1000)));

        _host.RunFrame();
        Assert.Equal(text.PreferredWidth + 10, box.Size.X, 0.01);
        text.Value = "words that need more than one line";
        _host.RunFrame();

        // The limit of 100 holds for the text, and the padding of 10 comes on top.
        Assert.Equal(110, box.Size.X, 0.01);
        Assert.True(box.Size.Y > 60);
    }

    static TweenStateAnimator NewPart(CanvasGroup group)
    {
        // Switched off before the animator is added, so that a test can fill in the sequences
        // before the part wakes up.
        group.SceneObject.SetActive(false);
        return group.SceneObject.AddComponent<TweenStateAnimator>();
    }

    TweenStateSequence Sequence(TweenAnimationType type, bool isLooping, params (float From, float To, float Seconds)[] steps) => new()
    {
        OwnType = type, IsLooping = isLooping, ObjectToAnimate = _page.GetChild(0), CanvasGroupToAnimate = _page.GetChild(0).GetComponent<CanvasGroup>(),
        AnimationStates = [.. steps.Select(static s => new TweenStateStep { SingleValueStart = s.From, SingleValueEnd = s.To, AnimationTime = s.Seconds })],
    };
}
