using System.Collections.Concurrent;

namespace Brackenride;

/// <summary>Brings work from other threads onto the game's main thread: at once when the caller is already there, else in the next frame.</summary>
public sealed class MainThreadDispatcher : Component
{
    static MainThreadDispatcher? _instance;
    static int _mainThreadId;

    readonly ConcurrentQueue<Action> _actionPending = new();

    static bool IsMainThread => Environment.CurrentManagedThreadId == _mainThreadId;

    static MainThreadDispatcher? Instance
    {
        get
        {
            // Scene objects can only be made on the main thread, so a caller from elsewhere can't bring the dispatcher into being.
            if (!_instance.IsAlive() && IsMainThread) CreateHiddenInstance();
            return _instance.Alive();
        }
    }

    /// <summary>Runs before the first scene loads.</summary>
    public static void Bootstrap() => CreateHiddenInstance();

    public static void EnqueueCallback(Action? action)
    {
        if (action is null) return;
        if (IsMainThread) SafeAction(action);
        else Instance?._actionPending.Enqueue(action);
    }

    public static void EnqueueCoroutine(IEnumerator<Wait?>? routine)
    {
        if (routine is null) return;
        if (IsMainThread) _instance.Alive()?.StartRoutine(routine);
        else if (Instance is { } dispatcher) dispatcher._actionPending.Enqueue(() => dispatcher.StartRoutine(routine));
    }

    protected override void OnCreate()
    {
        if (_instance.IsAlive() && _instance != this)
        {
            SceneObject.DestroyNow();
            return;
        }
        _instance = this;
        _mainThreadId = Environment.CurrentManagedThreadId;
        SceneObject.KeepAcrossLoads();
        Statics.ResetWithHost(static () => (_instance, _mainThreadId) = (null, 0));
    }

    protected override void OnUpdate()
    {
        while (_actionPending.TryDequeue(out var action)) SafeAction(action);
    }

    static void CreateHiddenInstance()
    {
        if (!_instance.IsAlive()) new SceneObject(nameof(MainThreadDispatcher)).AddComponent<MainThreadDispatcher>();
    }

    static void SafeAction(Action action)
    {
        try { action(); }
        catch (Exception error) { Log.Exception(error); }
    }
}
