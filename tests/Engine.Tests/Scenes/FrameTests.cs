/*
 * Checks what happens within a frame: the order of phases and hooks, the number of physics steps,
 * the time scale and the waits of routines. Recorder components write down their hooks, while the
 * host or FrameLoop itself drives the frames. The time scale is static and keyed by owner, so
 * tests set it with an object and release it with the same one.
 */
namespace Brackenride.Engine.Tests;

public sealed class FrameTests : IDisposable
{
    readonly HeadlessHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_frame_runs_its_phases_in_order_and_components_by_their_run_order()
    {
        var calls = new List<string>();
        FrameLoop.Add(FramePhase.Solver, () => calls.Add("solver"));
        FrameLoop.Add(FramePhase.Timers, () => calls.Add("timers"));
        FrameLoop.Add(FramePhase.Cameras, () => calls.Add("cameras"));
        var bike = new SceneObject("bike").AddComponent<Recorder>();
        var wheel = new SceneObject("wheel").AddComponent<EarlyRecorder>();
        // This frame uses up the hooks that come once, such as start. From here on both recorders
        // write to the shared list, which shows their order relative to each other.
        _host.RunFrame();
        calls.Clear();
        (bike.Calls, bike.Mark) = (calls, "bike ");
        (wheel.Calls, wheel.Mark) = (calls, "wheel ");

        _host.RunFrame();

        Assert.Equal(
            ["wheel step", "bike step", "solver", "timers", "wheel update", "bike update",
                "wheel animate", "bike animate", "wheel late", "bike late", "cameras"],
            calls);
    }

    /// <summary>
    /// The lower run order puts the wheel before the bike in each phase, although the bike was made
    /// first.
    /// </summary>
    [RunOrder(-10)]
    sealed class EarlyRecorder : Recorder;

    /// <summary>
    /// 600 frames of 1/60 s are 10 s, which at 0.02 s a step makes 500 steps. Three frames of 5 s
    /// count as a third of a second each, so 1 s or 50 steps.
    /// </summary>
    [Theory]
    [InlineData(1 / 60f, 600, 500)]
    [InlineData(1 / 30f, 300, 500)]
    [InlineData(0.02f, 500, 500)]
    [InlineData(5f, 3, 50)] // no frame counts for more than a third of a second
    public void Physics_steps_follow_game_time_at_any_frame_rate(float frame, int frames, int steps)
    {
        var recorder = new SceneObject("r").AddComponent<Recorder>();

        for (var i = 0; i < frames; i++) FrameLoop.RunFrame(frame, draw: false);

        Assert.InRange(recorder.Calls.Count(c => c == "step"), steps - 1, steps + 1);
    }

    [Fact]
    public void The_slowest_wish_for_the_time_scale_holds_until_its_owner_lets_go()
    {
        object pause = new(), zone = new();

        TimeScale.Set(zone, 0.5f);
        TimeScale.Set(pause, 0);
        // An owner has one wish, and a new one replaces the old. So 0.7 is left after the pause
        // lets go, not the earlier 0.5.
        TimeScale.Set(zone, 0.7f);
        Assert.Equal(0, TimeScale.Current);

        TimeScale.Release(pause);
        Assert.Equal(0.7f, TimeScale.Current);
    }

    [Fact]
    public void Slow_motion_ends_with_the_object_that_asked_for_it()
    {
        var zone = new SceneObject("zone");
        TimeScale.Set(zone, 0.5f);

        zone.Destroy();
        _host.RunFrames(2);

        Assert.Equal(1, TimeScale.Current);
    }

    [Fact]
    public void Routines_wait_in_game_time_or_in_real_time()
    {
        var owner = new SceneObject("r").AddComponent<Recorder>();
        var log = new List<string>();
        owner.StartRoutine(Steps("game", Wait.Seconds(0.1f)));
        owner.StartRoutine(Steps("real", Wait.RealSeconds(0.1f)));
        // No frame has run yet: StartRoutine itself runs a routine up to its first yield.
        Assert.Equal(["game begins", "real begins"], log);
        TimeScale.Set(this, 0);

        // At scale 0 game time stands still, so the wait in real time ends and the other doesn't.
        _host.RunFrames(20);
        Assert.Equal(["game begins", "real begins", "real ends"], log);

        TimeScale.Release(this);
        _host.RunFrames(20);
        Assert.Equal("game ends", log[^1]);

        IEnumerator<Wait?> Steps(string name, Wait wait)
        {
            log.Add(name + " begins");
            yield return wait;
            log.Add(name + " ends");
        }
    }

    [Fact]
    public void The_frame_goes_on_even_when_nobody_can_write_the_log()
    {
        // OnCall is set after AddComponent has returned, so create and enable are past and the
        // throwing begins within the frame.
        new SceneObject("broken").AddComponent<Recorder>().OnCall = _ => throw new InvalidOperationException("broken");
        var sound = new SceneObject("sound").AddComponent<Recorder>();
        Log.Written += CloseTerminal;

        // Log.Written is static, so a listener left behind would throw in later tests too.
        try { _host.RunFrame(); }
        finally { Log.Written -= CloseTerminal; }

        Assert.Equal("late", sound.Calls[^1]);

        static void CloseTerminal(LogEntry entry) => throw new IOException("The terminal is gone.");
    }

    [Fact]
    public void A_routine_whose_condition_fails_ends_alone()
    {
        var owner = new SceneObject("r").AddComponent<Recorder>();
        var broken = owner.StartRoutine(Steps(Wait.Until(() => throw new InvalidOperationException("broken"))));
        var sound = owner.StartRoutine(Steps(Wait.Frame));

        _host.RunFrame();

        Assert.True(broken.IsOver && sound.IsOver);

        static IEnumerator<Wait?> Steps(Wait wait)
        {
            yield return wait;
        }
    }

    [Fact]
    public void A_routine_that_stops_itself_cleans_up_once_when_it_has_come_to_its_next_wait()
    {
        var owner = new SceneObject("r").AddComponent<Recorder>();
        var log = new List<string>();
        owner.StartRoutine(Steps());

        _host.RunFrames(3);

        Assert.Equal(["stopped", "cleaned up"], log);

        IEnumerator<Wait?> Steps()
        {
            try
            {
                // This wait moves the stop into a frame, out of StartRoutine. A running iterator
                // can't be disposed from within, so the body goes on to its next yield, where the
                // finally block runs.
                yield return null;
                owner.StopAllRoutines();
                log.Add("stopped");
                yield return null;
                log.Add("went on");
            }
            finally { log.Add("cleaned up"); }
        }
    }
}
