/*
 * Checks the queue of scene loads and unloads. Requests made between frames are carried out in
 * their order when a frame runs, so the tests queue some, run a frame and look at the result.
 * Scenes "a" and "b" each hold one recorder, and both write to _calls with their name as the mark.
 */
namespace Brackenride.Engine.Tests;

public sealed class SceneQueueTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly List<string> _calls = [];

    public SceneQueueTests()
    {
        foreach (var name in new[] { "a", "b" })
            Scenes.Register(name, () => new SceneObject(name).AddComponent<Recorder>(r => (r.Calls, r.Mark) = (_calls, name + " ")));
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_restart_clears_the_old_scene_before_it_makes_the_new_one()
    {
        Scenes.Load("a");
        _host.RunFrame();
        _calls.Clear();

        // Both requests are still open when the frame begins. The old scene has to be disabled and
        // destroyed before the new one creates anything, or two copies would live side by side.
        Scenes.Unload(Scenes.Find("a")!);
        Scenes.Load("a");
        _host.RunFrame();

        Assert.Equal(["a disable", "a destroy", "a create", "a enable", "a start"], _calls.Take(5));
    }

    [Fact]
    public void A_scene_that_is_left_is_not_drawn_any_more()
    {
        Scenes.Load("a");
        _host.RunFrame();
        var drawn = new List<string>();
        // Lists the scenes that are still loaded when drawing begins. The unload asked for during
        // update must have happened by then.
        FrameLoop.Add(FramePhase.Draw, () => drawn.AddRange(Scenes.Loaded.Select(static s => s.Name)));
        Scenes.Find("a")!.Roots[0].AddComponent<Recorder>(static r => r.OnCall = static call =>
        {
            if (call == "update") Scenes.Unload(Scenes.Find("a")!);
        });

        FrameLoop.RunFrame(Time.Step, draw: true);

        Assert.Empty(drawn);
    }

    [Fact]
    public void A_single_load_replaces_all_but_what_was_kept()
    {
        Scenes.Load("a");
        _host.RunFrame();
        var kept = new SceneObject("kept");
        kept.KeepAcrossLoads();

        Scenes.Load("b", SceneLoad.Single);
        _host.RunFrame();

        Assert.Equal(["b"], Scenes.Loaded.Select(s => s.Name));
        Assert.True(kept.Exists());
        // The kept object now belongs to a scene that can't be unloaded.
        Assert.Throws<ArgumentException>(() => Scenes.Unload(kept.Scene));
    }

    [Fact]
    public void An_object_that_leaves_its_scene_as_it_wakes_doesnt_keep_the_next_one_asleep()
    {
        Scenes.Register("c", () =>
        {
            // The leaver takes itself off the scene's roots while these are being woken. A loop by
            // index over the live list would then skip the stayer.
            new SceneObject("leaver").AddComponent<Recorder>(r => r.OnCall = call => { if (call == "create") r.SceneObject.KeepAcrossLoads(); });
            new SceneObject("stayer").AddComponent<Recorder>(r => r.Calls = _calls);
        });

        Scenes.Load("c");
        _host.RunFrame();

        Assert.Contains("create", _calls);
    }

    [Fact]
    public void A_load_that_holds_its_activation_back_waits_and_so_do_those_behind_it()
    {
        var held = Scenes.Load("a");
        held.AllowActivation = false;
        var next = Scenes.Load("b");
        _host.RunFrames(3);
        // 0.9 is as far as a load gets while its activation is held back. "b" waits behind it,
        // though nothing holds "b" itself.
        Assert.Equal(0.9f, held.Progress);
        Assert.False(next.IsDone);

        held.AllowActivation = true;
        _host.RunFrame();

        // One frame is enough for both, as the queue moves on to "b" in the same frame.
        Assert.True(held.IsDone && next.IsDone);
    }
}
