/*
 * Follows scene objects and their components from creation to destruction, including hooks that
 * throw, destroy or move objects while others are being called. Most tests put a Recorder on an
 * object, act on it, run frames if needed and compare the recorded hooks. Where a test hangs
 * behaviour on create or enable, it passes it in the callback of AddComponent or in a template,
 * which runs before those hooks.
 */
namespace Brackenride.Engine.Tests;

public sealed class LifeOfAnObjectTests : IDisposable
{
    readonly HeadlessHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Hooks_come_in_the_order_of_a_life()
    {
        var recorder = new SceneObject("one").AddComponent<Recorder>();
        Assert.Equal(["create", "enable"], recorder.Calls);

        _host.RunFrame();
        // Destroy waits for the coming frame: the object still gets step to late there, and then
        // disable and destroy. Until then Exists stays true.
        recorder.SceneObject.Destroy();
        Assert.True(recorder.Exists());
        _host.RunFrame();

        Assert.False(recorder.Exists());
        Assert.Equal(
            ["create", "enable", "start", "step", "update", "animate", "late", "step", "update", "animate", "late", "disable", "destroy"],
            recorder.Calls);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_object_that_is_destroyed_before_its_first_frame_never_starts(bool isAtOnce)
    {
        var parent = new SceneObject("short");
        // The recorder sits on a child, so both ways of destroying the parent have to reach down
        // to it.
        var recorder = new SceneObject("child", parent.Transform).AddComponent<Recorder>();

        if (isAtOnce) parent.DestroyNow();
        else parent.Destroy();
        _host.RunFrame();

        Assert.Equal(["create", "enable", "disable", "destroy"], recorder.Calls);
    }

    [Fact]
    public void What_a_routine_makes_has_started_before_it_is_drawn()
    {
        Recorder? made = null;
        new SceneObject("maker").AddComponent<Recorder>().StartRoutine(Make());

        _host.RunFrame();

        // Routines resume after update and before animate. The new object therefore gets its start
        // at once, misses step and update, and joins in from animate.
        Assert.Equal(["create", "enable", "start", "animate", "late"], made!.Calls);

        IEnumerator<Wait?> Make()
        {
            yield return null;
            made = new SceneObject("made").AddComponent<Recorder>();
        }
    }

    [Fact]
    public void What_was_destroyed_is_never_found()
    {
        var parent = new SceneObject("parent");
        var child = new SceneObject("child", parent.Transform).AddComponent<Recorder>();

        child.DestroyNow();

        Assert.Null(parent.GetComponentInChildren<Recorder>());
        Assert.Null(Scenes.FindFirst<Recorder>());
        Assert.Null(child.IfExists());
    }

    [Fact]
    public void What_fails_at_its_start_is_reported_once_and_then_left_alone()
    {
        var errors = new List<string>();
        void Listen(LogEntry entry) => errors.Add(entry.Text);
        Log.Written += Listen;
        // The hook throws on update as well, so a component that was still called after its failed
        // start would add further errors.
        var broken = new SceneObject("broken")
            .AddComponent<Recorder>(r => r.OnCall = call => { if (call is "start" or "update") throw new InvalidOperationException(call); });
        var other = broken.SceneObject.AddComponent<Recorder>();

        _host.RunFrames(3);
        Log.Written -= Listen;

        Assert.Contains("OnStart", Assert.Single(errors));
        // A Recorder notes a hook before it throws, so an update that failed would show up here
        // too.
        Assert.DoesNotContain("update", broken.Calls);
        Assert.Contains("update", other.Calls);
    }

    [Fact]
    public void Only_active_objects_are_found_by_name_and_tag()
    {
        var sky = new SceneObject("sky", new SceneObject("far").Transform) { Tag = "skybox" };
        Assert.Equal((sky, sky), (Scenes.FindTagged("skybox"), Scenes.FindNamed("sky")));

        // Only the parent is switched off; the sky is inactive through it.
        sky.Transform.Parent!.SceneObject.SetActive(false);
        Assert.Equal((null, null), (Scenes.FindTagged("skybox"), Scenes.FindNamed("sky")));
    }

    [Fact]
    public void Two_that_take_each_other_along_end_once_each()
    {
        var a = new SceneObject("a").AddComponent<Recorder>();
        var b = new SceneObject("b").AddComponent<Recorder>();
        // Destroying a reaches b in a's destroy hook, and b's hook turns back to a, which is
        // already ending and must ignore it. The limit of 10 calls turns an endless recursion into
        // a failed comparison.
        a.OnCall = call => { if (call == "destroy" && a.Calls.Count < 10) b.SceneObject.DestroyNow(); };
        b.OnCall = call => { if (call == "destroy" && b.Calls.Count < 10) a.SceneObject.DestroyNow(); };

        a.SceneObject.DestroyNow();

        Assert.Equal(["create", "enable", "disable", "destroy"], a.Calls);
        Assert.Equal(["create", "enable", "disable", "destroy"], b.Calls);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Parting_what_was_destroyed_from_its_parent_doesnt_bring_it_back(bool isAlreadyGone)
    {
        var parent = new SceneObject("parent");
        var child = new SceneObject("child", parent.Transform);
        // Taking a living child from its parent makes it a root of the scene. Here it happens
        // during the destroy hook or after the destruction, and neither may put the child back
        // among the roots.
        child.AddComponent<Recorder>(r => r.OnCall = call => { if (call == "destroy" && !isAlreadyGone) child.Transform.SetParent(null); });

        parent.DestroyNow();
        if (isAlreadyGone) child.Transform.SetParent(null);

        // Remove returns false when the child isn't in the list.
        Assert.False(Scenes.Active.Roots.Remove(child));
    }

    [Theory]
    [InlineData("create")]
    [InlineData("enable")]
    public void A_part_that_its_owner_sets_free_as_it_wakes_comes_to_life_too(string moment)
    {
        Recorder? part = null;
        var template = new Template("bike", root =>
        {
            // The part leaves while the root is being woken, so a walk down from the root alone
            // would miss it. By then the part is set, since hooks wait until the template is
            // built.
            root.AddComponent<Recorder>(r => r.OnCall = call => { if (call == moment) part!.Transform.SetParent(null); });
            part = new SceneObject("rider", root.Transform).AddComponent<Recorder>();
        });

        template.Instantiate();

        Assert.Equal(["create", "enable"], part!.Calls);
    }

    [Fact]
    public void What_an_object_leaves_below_itself_as_it_ends_goes_with_it()
    {
        var parent = new SceneObject("parent");
        Recorder? child = null, twin = null;
        // Both additions come when the parent's destruction is under way: one object below it and
        // one more component on it. Neither may outlive the parent.
        parent.AddComponent<Recorder>(r => r.OnCall = call =>
        {
            if (call != "destroy") return;
            child = new SceneObject("child", parent.Transform).AddComponent<Recorder>();
            twin = parent.AddComponent<Recorder>();
        });

        parent.DestroyNow();

        Assert.Equal((false, false), (child.Exists(), twin.Exists()));
    }

    [Fact]
    public void A_template_comes_to_life_only_when_it_is_complete()
    {
        var sawChild = false;
        var template = new Template("whole", root =>
        {
            // The recorder is added before the part exists. It can see the part in its create hook
            // because Instantiate holds hooks back until the whole build action has run.
            root.AddComponent<Recorder>(r => r.OnCall = call => sawChild |= call == "create" && root.Transform.Find("part") is not null);
            new SceneObject("part", root.Transform);
        });

        template.Instantiate();

        Assert.True(sawChild);
    }

    [Fact]
    public void A_switched_off_object_gets_no_frames_and_loses_its_routines()
    {
        var recorder = new SceneObject("off").AddComponent<Recorder>();
        var resumed = 0;
        recorder.StartRoutine(Count());
        _host.RunFrame();
        recorder.SceneObject.SetActive(false);
        // Clearing after the switch drops the disable from the list, so what follows is just the
        // return: enable again, but no second start.
        recorder.Calls.Clear();

        _host.RunFrames(3);
        recorder.SceneObject.SetActive(true);
        _host.RunFrame();

        Assert.Equal(["enable", "step", "update", "animate", "late"], recorder.Calls);
        // The one count comes from the frame before the switch. Switching the object on again
        // doesn't revive its routine.
        Assert.Equal(1, resumed);

        IEnumerator<Wait?> Count()
        {
            while (true)
            {
                yield return null;
                resumed++;
            }
        }
    }

    [Fact]
    public void A_failing_hook_is_logged_with_its_object_and_the_others_go_on()
    {
        var log = new List<LogEntry>();
        Log.Written += log.Add;
        new SceneObject("clumsy").AddComponent<Recorder>().OnCall = call => { if (call == "update") throw new InvalidOperationException("ouch"); };
        var other = new SceneObject("other").AddComponent<Recorder>();

        _host.RunFrame();
        // This takes the listener off although log.Add makes a new delegate, as delegates with the
        // same target and method are equal.
        Log.Written -= log.Add;

        Assert.Contains("late", other.Calls);
        Assert.Contains(log, e => e.Level == LogLevel.Exception && e.Text.Contains("clumsy") && e.Text.Contains("ouch"));
    }

    [Fact]
    public void Listeners_of_destroyed_objects_drop_out_of_events()
    {
        var listeners = new Listeners();
        var heard = 0;
        var target = new SceneObject("counter").AddComponent<Hearer>(h => h.Heard = () => heard++);
        // A method of the component is passed and not a lambda, so the delegate's target is the
        // component, whose end the list can notice.
        listeners.Add(target.Hear);

        listeners.Raise();
        target.SceneObject.DestroyNow();
        listeners.Raise();

        Assert.Equal(1, heard);
        // Raising after the destruction has also removed the dead entry, not merely skipped it.
        Assert.False(listeners.Any);
    }

    sealed class Hearer : Component
    {
        public Action? Heard;
        public void Hear() => Heard?.Invoke();
    }

    [Fact]
    public void Reparenting_keeps_the_place_in_the_world_unless_told_otherwise()
    {
        var parent = new SceneObject("parent").Transform;
        parent.Position = new Vector3(5, 1, 2);
        parent.EulerAngles = new Vector3(0, 90, 0);
        parent.LocalScale = new Vector3(2, 2, 2);
        var child = new SceneObject("child").Transform;
        child.Position = new Vector3(1, 2, 3);

        child.SetParent(parent);
        // To stay in place under a parent that is moved, turned by 90 degrees and doubled, the
        // child gets the local position (-0.5, 0.5, -2) and half the scale.
        Assert.True(child.Position.IsNearly(new Vector3(1, 2, 3), 1e-4f));
        Assert.True(child.Forward.IsNearly(Vector3.UnitZ, 1e-4f));
        Assert.True(child.LossyScale.IsNearly(Vector3.One, 1e-4f));

        // The parent's position is in world space, so the child moves by one full unit, neither
        // turned nor scaled.
        parent.Position += Vector3.UnitX;
        Assert.True(child.Position.IsNearly(new Vector3(2, 2, 3), 1e-4f));
    }
}
