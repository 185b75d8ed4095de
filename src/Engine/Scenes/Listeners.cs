namespace Brackenride.Engine;

/// <summary>
/// The handlers of one event. Those whose object was destroyed drop out by themselves, and one that fails stops none of the others.
/// Declare <c>public event Action OnX { add => _x.Add(value); remove => _x.Remove(value); }</c> over a <c>readonly Listeners _x = new();</c>.
/// </summary>
public sealed class Listeners : ListenerList<Action>
{
    public void Raise()
    {
        var handlers = Begin();
        for (var i = 0; i < handlers.Length; i++)
        {
            if (IsGone(handlers[i])) continue;
            try { handlers[i](); }
            catch (Exception error) { Report(handlers[i], error); }
        }
    }
}

/// <summary>The handlers of an event that carries one value.</summary>
public sealed class Listeners<T> : ListenerList<Action<T>>
{
    public void Raise(T value)
    {
        var handlers = Begin();
        for (var i = 0; i < handlers.Length; i++)
        {
            if (IsGone(handlers[i])) continue;
            try { handlers[i](value); }
            catch (Exception error) { Report(handlers[i], error); }
        }
    }
}

/// <summary>The handlers of an event that carries two values.</summary>
public sealed class Listeners<T1, T2> : ListenerList<Action<T1, T2>>
{
    public void Raise(T1 first, T2 second)
    {
        var handlers = Begin();
        for (var i = 0; i < handlers.Length; i++)
        {
            if (IsGone(handlers[i])) continue;
            try { handlers[i](first, second); }
            catch (Exception error) { Report(handlers[i], error); }
        }
    }
}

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
        Log.Exception(error, $"A listener in {handler.Method.DeclaringType?.Name}.{handler.Method.Name} failed");
}
