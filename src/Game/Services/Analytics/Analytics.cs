namespace Brackenride;

/// <summary>The doorway to whoever counts how the game is played. Nobody does yet: what comes here is heard by listeners in the game only.</summary>
public static class Analytics
{
    static readonly Listeners<string, (string Name, string Value)[]> _eventSent = new();
    static readonly Listeners<string, string> _propertySet = new();

    /// <summary>The event's name, and its parameters.</summary>
    public static event Action<string, (string Name, string Value)[]> EventSent { add => _eventSent.Add(value); remove => _eventSent.Remove(value); }

    /// <summary>What is said of the player, not of a moment: a name and a value.</summary>
    public static event Action<string, string> PropertySet { add => _propertySet.Add(value); remove => _propertySet.Remove(value); }

    public static void Send(string eventName, params (string Name, string Value)[] parameters) => _eventSent.Raise(eventName, parameters);

    public static void SetUserProperty(string name, string value) => _propertySet.Raise(name, value);
}
