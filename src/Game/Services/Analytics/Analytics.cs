namespace Brackenride;

/// <summary>The doorway to whoever counts how the game is played.</summary>
public static class Analytics
{
    static readonly Listeners<string, (string Name, object Value)[]> _eventSent = new();

    public static IAnalyticsService Service
    {
        get;
        set
        {
            field = value;
            Statics.ResetWithHost(static () => Service = new AnalyticsFile());
        }
    } = new AnalyticsFile();

    /// <summary>The event's name, and its parameters: texts, 64-bit integers or doubles.</summary>
    public static event Action<string, (string Name, object Value)[]> EventSent { add => _eventSent.Add(value); remove => _eventSent.Remove(value); }

    public static void Send(string eventName, params (string Name, object Value)[] parameters)
    {
        Service.LogEvent(eventName, parameters);
        _eventSent.Raise(eventName, parameters);
    }

    public static void SetUserProperty(string name, string value) => Service.SetUserProperty(name, value);
}
