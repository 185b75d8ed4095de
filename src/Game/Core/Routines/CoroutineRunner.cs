namespace Brackenride;

/// <summary>Lets plain classes run routines that go on whatever scene is loaded.</summary>
public static class CoroutineRunner
{
    static Runner? _runner;

    /// <summary>The component that carries the routines.</summary>
    public sealed class Runner : Component;

    public static Routine Run(IEnumerator<Wait?> routine) => Host().StartRoutine(routine);

    public static void Stop(Routine? routine)
    {
        if (routine is not null) Host().StopRoutine(routine);
    }

    public static Routine StopAndRun(Routine? oldRoutine, IEnumerator<Wait?> newRoutine)
    {
        Stop(oldRoutine);
        return Run(newRoutine);
    }

    static Runner Host()
    {
        if (_runner.Exists()) return _runner;
        _runner = new SceneObject("~CoroutineRunner").AddComponent<Runner>();
        _runner.SceneObject.KeepAcrossLoads();
        Statics.ResetWithHost(static () => _runner = null);
        return _runner;
    }
}
