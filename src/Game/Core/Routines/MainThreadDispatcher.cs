using System.Collections.Concurrent;

namespace Brackenride;

/// <summary>Brings work from other threads onto the game's main thread: at once when the caller is already there, else in the next frame.</summary>
public sealed class MainThreadDispatcher : Component
{
    static MainThreadDispatcher? _instance;

    readonly ConcurrentQueue<Action> _actionPending = new();

    /// <summary>Runs before the first scene loads.</summary>
    public static void Bootstrap()
    {
        if (!_instance.Exists()) new SceneObject(nameof(MainThreadDispatcher)).AddComponent<MainThreadDispatcher>();
    }

    public static void EnqueueCallback(Action? action)
    {
        if (action is null) return;
        if (Host.IsMainThread) SafeAction(action);
        else _instance.IfExists()?._actionPending.Enqueue(action);
    }

    public static void EnqueueCoroutine(IEnumerator<Wait?>? routine)
    {
        if (routine is null || _instance.IfExists() is not { } dispatcher) return;
        EnqueueCallback(() => dispatcher.StartRoutine(routine));
    }

    protected override void OnCreate()
    {
        if (_instance.Exists())
        {
            SceneObject.DestroyNow();
            return;
        }
        _instance = this;
        SceneObject.KeepAcrossLoads();
        Statics.ResetWithHost(static () => _instance = null);
    }

    protected override void OnUpdate()
    {
        while (_actionPending.TryDequeue(out var action)) SafeAction(action);
    }

    static void SafeAction(Action action)
    {
        try { action(); }
        catch (Exception error) { Log.Exception(error); }
    }
}
