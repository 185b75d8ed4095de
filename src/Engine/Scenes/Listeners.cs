namespace Brackenride.Engine;

/// <summary>
/// The handlers of one event. Those whose object was destroyed drop out by themselves, and one that fails stops none of the others.
/// A lambda that uses local variables belongs to no object, and stays until it is removed.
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
