namespace Brackenride.Engine;

/// <summary>Runs one frame after the other, each in the same order.</summary>
public static class FrameLoop
{
    static readonly List<Action>[] _systems = [.. Enum.GetValues<FramePhase>().Select(_ => new List<Action>())];
    static readonly PhaseList _physicsSteps = new(nameof(Component.OnPhysicsStep), static c => c.OnPhysicsStep());
    static readonly PhaseList _updates = new(nameof(Component.OnUpdate), static c => c.OnUpdate());
    static readonly PhaseList _animations = new(nameof(Component.OnAnimate), static c => c.OnAnimate());
    static readonly PhaseList _lateUpdates = new(nameof(Component.OnLateUpdate), static c => c.OnLateUpdate());
    static readonly List<Component> _toStart = [];
    static readonly List<EngineObject> _toDestroy = [];
    static double _owedTime;

    /// <summary>How far the frame lies between the last physics step (0) and the next (1).</summary>
    public static float StepFraction { get; private set; }

    /// <summary>Lets a system take part in every frame until the host ends.</summary>
    public static void Add(FramePhase phase, Action system) => _systems[(int)phase].Add(system);

    public static void Remove(FramePhase phase, Action system) => _systems[(int)phase].Remove(system);

    /// <summary>One whole frame. Without drawing, everything but pixels and noise still happens.</summary>
    public static void RunFrame(float seconds, bool draw = true)
    {
        Scenes.RunQueue();
        TimeScale.ForgetDestroyedOwners();
        Time.Advance(seconds);
        Run(FramePhase.Input);
        RunPhysics();
        Run(FramePhase.Timers);
        RunStarts();
        _updates.Run();
        Routines.Resume(Wait.Turn.Frame);
        // What came into being in this frame is drawn in it too, so it must be ready.
        RunStarts();
        _animations.Run();
        Run(FramePhase.Animators);
        _lateUpdates.Run();
        // Nobody should see a place that was left among the things of the next.
        Scenes.RunQueue(onlyUnloads: true);
        Run(FramePhase.Cameras);
        Run(FramePhase.Layout);
        if (draw) Run(FramePhase.Draw);
        Run(FramePhase.Sound);
        Routines.Resume(Wait.Turn.EndOfFrame);
        Run(FramePhase.End);
        DestroyWhatIsDue();
    }

    /// <summary>What goes at the end of this frame.</summary>
    internal static List<EngineObject> Leaving => _toDestroy;

    internal static void Enter(Component component)
    {
        var callbacks = component.Callbacks;
        if (!component.HasStarted) _toStart.Add(component);
        if (callbacks.PhysicsStep) _physicsSteps.Add(component);
        if (callbacks.Update) _updates.Add(component);
        if (callbacks.Animate) _animations.Add(component);
        if (callbacks.LateUpdate) _lateUpdates.Add(component);
        if (callbacks.Visibility) VisibilityWatch.Add(component);
    }

    internal static void Leave(Component component)
    {
        var callbacks = component.Callbacks;
        if (callbacks.PhysicsStep) _physicsSteps.Remove(component);
        if (callbacks.Update) _updates.Remove(component);
        if (callbacks.Animate) _animations.Remove(component);
        if (callbacks.LateUpdate) _lateUpdates.Remove(component);
        if (callbacks.Visibility) VisibilityWatch.Remove(component);
    }

    internal static void DestroyAtEndOfFrame(EngineObject target) => _toDestroy.Add(target);

    internal static void Quit()
    {
        foreach (var component in Scenes.FindAll<Component>(includeInactive: true))
            if (component.Callbacks.Quit) component.Call(static c => c.OnQuit(), nameof(Component.OnQuit));
    }

    internal static void Reset()
    {
        foreach (var systems in _systems) systems.Clear();
        _physicsSteps.Clear();
        _updates.Clear();
        _animations.Clear();
        _lateUpdates.Clear();
        _toStart.Clear();
        _toDestroy.Clear();
        _owedTime = 0;
        StepFraction = 0;
    }

    static void RunPhysics()
    {
        // The small tolerance keeps a host whose frames are exactly one step long at exactly one step a frame.
        const double tolerance = 1e-6;
        _owedTime += Time.Delta;
        while (_owedTime >= Time.Step - tolerance)
        {
            _owedTime = Math.Max(0, _owedTime - Time.Step);
            RunStarts();
            Time.BeginStep();
            _physicsSteps.Run();
            Run(FramePhase.Solver);
            Routines.Resume(Wait.Turn.PhysicsStep);
            Time.IsInPhysicsStep = false;
        }
        StepFraction = (float)(_owedTime / Time.Step);
    }

    static void RunStarts()
    {
        for (var i = 0; i < _toStart.Count; i++)
        {
            var component = _toStart[i];
            if (component.Exists() && component.IsActiveAndEnabled && !IsLeaving(component)) component.Start();
        }
        _toStart.Clear();
    }

    /// <summary>Whether it goes at the end of this frame, by itself or with an object that it belongs to.</summary>
    internal static bool IsLeaving(Component component)
    {
        if (_toDestroy.Count == 0) return false;
        if (component.IsLeaving) return true;
        for (Transform? at = component.Transform; at is not null; at = at.Parent)
            if (at.SceneObject.IsLeaving) return true;
        return false;
    }

    static void Run(FramePhase phase)
    {
        var systems = _systems[(int)phase];
        for (var i = 0; i < systems.Count; i++)
        {
            try { systems[i](); }
            catch (Exception error) { Log.Exception(error, $"The frame's {phase} phase failed"); }
        }
    }

    static void DestroyWhatIsDue()
    {
        for (var i = 0; i < _toDestroy.Count; i++) _toDestroy[i].DestroyNow();
        _toDestroy.Clear();
    }
}
