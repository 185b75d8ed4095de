/*
 * Checks scenes that are built on a separate thread and enter the game later. The registered
 * "level" stops halfway at a gate, which lets a test look at the unfinished load, cancel it or end
 * the game. Run drives frames until the load has got far enough, and opening _goOn lets the build
 * finish. Hooks of the level's recorder land in _calls, which must stay empty until activation.
 */
namespace Brackenride.Engine.Tests;

/// <summary>A scene that is made on a thread of its own, while the game goes on.</summary>
public sealed class SceneMadeAsideTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly ManualResetEventSlim _goOn = new();
    readonly List<string> _calls = [];

    public SceneMadeAsideTests()
    {
        Scenes.MakesAside = true;
        Register("level", () =>
        {
            var root = new SceneObject("level");
            root.AddComponent<Recorder>(r => r.Calls = _calls);
            // Building fills the first 0.9 of a load's progress, so 0.5 here shows as 0.45 there.
            // The tests wait for that value to know that the build has reached the gate.
            Scenes.BuildProgress = 0.5f;
            _goOn.Wait();
            var part = new SceneObject("part", root.Transform);
            // The search must find the recorder of the scene being built, not the clock that runs
            // in the game meanwhile.
            Assert.Same(root.GetComponent<Recorder>(), Scenes.FindFirst<Recorder>());
            // The part becomes a second root, which the first test finds beside "level".
            part.Transform.SetParent(null);
        });
    }

    public void Dispose()
    {
        // The gate opens first so that a waiting build can end, and is disposed last because that
        // thread may still be using it.
        _goOn.Set();
        _host.Dispose();
        _goOn.Dispose();
    }

    [Fact]
    public void Frames_go_on_while_it_is_made_and_its_objects_sleep_until_they_are_let_in()
    {
        var clock = new SceneObject("clock").AddComponent<Recorder>();
        var load = Scenes.Load("level");
        load.AllowActivation = false;

        Run(() => load.Progress == 0.45f);
        clock.Calls.Clear();
        _host.RunFrames(3);
        Assert.Equal(3, clock.Calls.Count(static c => c == "update"));

        _goOn.Set();
        // 0.9 means built but not let in. Three more frames must not wake anything.
        Run(() => load.Progress == 0.9f);
        _host.RunFrames(3);
        Assert.Empty(_calls);

        load.AllowActivation = true;
        _host.RunFrame();
        Assert.Equal(["create", "enable", "start"], _calls.Take(3));
        Assert.Equal(["level", "part"], load.Scene!.Roots.Select(static r => r.Name));
    }

    [Fact]
    public void One_that_is_not_wanted_any_more_never_comes_in_and_the_next_one_does()
    {
        Scenes.Register("next", static () => new SceneObject("next"));
        var load = Scenes.Load("level");
        Run(() => load.Progress == 0.45f);

        Scenes.Undo(load);
        var next = Scenes.Load("next");
        // The undone build still stands at the gate, and the next load has to wait until it is
        // through.
        _host.RunFrames(3);
        Assert.False(next.IsDone);
        _goOn.Set();
        Run(() => next.IsDone);

        Assert.Empty(_calls);
        Assert.Equal(["next"], Scenes.Loaded.Select(static s => s.Name));
    }

    [Fact]
    public void One_that_fails_brings_nothing_in_and_says_so()
    {
        var logged = new List<string>();
        void Note(LogEntry entry) => logged.Add(entry.Text);
        Log.Written += Note;
        Register("broken", () =>
        {
            new SceneObject("half").AddComponent<Recorder>(r => r.Calls = _calls);
            throw new InvalidOperationException("no more planks");
        });

        var load = Scenes.Load("broken");
        Run(() => load.IsDone);
        Log.Written -= Note;

        Assert.True(load.HasFailed);
        Assert.Null(load.Scene);
        Assert.Empty(Scenes.Loaded);
        // The object made before the exception never got a hook, not even create.
        Assert.Empty(_calls);
        Assert.Contains("no more planks", Assert.Single(logged));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task A_game_that_ends_meanwhile_leaves_nothing_behind_even_when_its_making_never_ends(bool ends)
    {
        var load = Scenes.Load("level");
        Run(() => load.Progress == 0.45f);

        if (ends) _goOn.Set();
        // Disposing on another thread with a time limit turns a hang into a failed test. With the
        // gate closed, the host must end without waiting for the build. Dispose of this class then
        // disposes the host a second time.
        await Task.Run(_host.Dispose).WaitAsync(TimeSpan.FromSeconds(10));

        Assert.Empty(_calls);
        Assert.Empty(Scenes.Loaded);
        Assert.False(Scenes.IsBusy);
    }

    static void Register(string name, Action build) => Scenes.Register(name, build, isMadeAside: true);

    /// <summary>
    /// Sleeping gives the other thread time between frames. After 10,000 rounds without success the
    /// test fails instead of running on forever.
    /// </summary>
    void Run(Func<bool> until)
    {
        for (var left = 10_000; !until(); left--)
        {
            Assert.True(left > 0);
            Thread.Sleep(1);
            _host.RunFrame();
        }
    }
}
