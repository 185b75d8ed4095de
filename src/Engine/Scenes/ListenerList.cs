namespace Brackenride.Engine;

/// <summary>What the events of any number of values have in common.</summary>
public abstract class ListenerList<THandler> where THandler : Delegate
{
    // Replaced, never changed in place: a handler may add or remove handlers while the event is being raised.
    THandler[] _handlers = [];

    public bool Any
    {
        get
        {
            foreach (var handler in _handlers)
                if (!IsGone(handler)) return true;
            return false;
        }
    }

    public void Add(THandler? handler)
    {
        // Events that are seldom raised would otherwise keep what was destroyed, and with it a whole level.
        if (handler is not null) _handlers = [.. Begin(), handler];
    }

    public void Remove(THandler? handler)
    {
        var index = Array.LastIndexOf(_handlers, handler);
        if (index >= 0) _handlers = [.. _handlers[..index], .. _handlers[(index + 1)..]];
    }

    public void Clear() => _handlers = [];

    private protected THandler[] Begin()
    {
        foreach (var handler in _handlers)
        {
            if (!IsGone(handler)) continue;
            _handlers = Array.FindAll(_handlers, static h => !IsGone(h));
            break;
        }
        return _handlers;
    }

    private protected static bool IsGone(THandler handler) => handler.Target is EngineObject { IsDestroyed: true };

    private protected static void Report(THandler handler, Exception error) =>
        Log.Exception(error, $"A listener in {handler.Method.DeclaringType}.{handler.Method.Name} failed");
}
