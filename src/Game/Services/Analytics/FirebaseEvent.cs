/*
 * Passes events and user properties to Analytics, then raises its own listeners, and last writes
 * to the log if the setting asks for it. Listeners here therefore hear of an event after the
 * service and after those of Analytics.EventSent. What is sent through Analytics directly doesn't
 * reach them. TrackScene is built on LogEvent and takes the same path.
 */
using System.Text;

namespace Brackenride;

/// <summary>What the services themselves tell the analytics. Others can listen in, and the log repeats it when the build's settings ask for that.</summary>
public static partial class FirebaseEvent
{
    static readonly Listeners<FirebaseEventLogInfo> _logged = new();
    static readonly Listeners<FirebaseEventPropertyInfo> _propertyChanged = new();

    /// <summary>
    /// Holds the very array that was given to Analytics.Send, so a listener should read it and not
    /// change it.
    /// </summary>
    public readonly record struct FirebaseEventLogInfo(string EventName, (string Name, object Value)[] Parameters);

    public readonly record struct FirebaseEventPropertyInfo(string PropertiesName, string Value);

    public static event Action<FirebaseEventLogInfo> EventLogHandler { add => _logged.Add(value); remove => _logged.Remove(value); }

    public static event Action<FirebaseEventPropertyInfo> PropertyChangedHandler
    {
        add => _propertyChanged.Add(value);
        remove => _propertyChanged.Remove(value);
    }

    /// <summary>
    /// Read anew at each use, so a change of the setting holds from the next event on.
    /// </summary>
    static bool IsRepeated => NetConfigsSO.Ins.firebaseDebuggable;

    public static void SetUserProperty(string propertiesName, string value)
    {
        Analytics.SetUserProperty(propertiesName, value);
        _propertyChanged.Raise(new FirebaseEventPropertyInfo(propertiesName, value));
        if (IsRepeated) Log.Info($"<color=yellow>FIREBASE USER PROPERTY:</color> {propertiesName}: {value}");
    }

    public static void LogEvent(string eventName, params (string Name, object Value)[] parameters)
    {
        Analytics.Send(eventName, parameters);
        _logged.Raise(new FirebaseEventLogInfo(eventName, parameters));
        if (IsRepeated) Log.Info("<color=blue>FIREBASE EVENT:</color> " + Describe(eventName, parameters));
    }

    /// <summary>The player sees another page.</summary>
    public static void TrackScene(string sceneName)
    {
        // "Main Menu" is sent as "main_menu". Other punctuation is left as it is.
        LogEvent("screen_view", ("screen_name", sceneName.ToLowerInvariant().Replace(' ', '_')), ("screen_class", "Brackenride"));
        // LogEvent has already logged the event with the converted name; this adds the name as it
        // was given.
        if (IsRepeated) Log.Info("<color=blue>FIREBASE LOG SCENE:</color> " + sceneName);
    }

    /// <summary>Runs what somebody else has given: if it fails, only the log hears of it.</summary>
    public static void SafeHandler(Action handler)
    {
        // Covers what runs before the handler returns. Work that it leaves for later fails outside
        // this catch.
        try { handler(); }
        catch (Exception error) { Log.Exception(error, "A handler failed"); }
    }

    /// <summary>
    /// An event "a" with x = 1.5 gives "a: " and, on a new line, "1. x = 1.5", with a point in
    /// every language. Without parameters it is the bare name.
    /// </summary>
    static string Describe(string eventName, (string Name, object Value)[] parameters)
    {
        if (parameters.Length == 0) return eventName;
        var text = new StringBuilder(eventName).Append(": ");
        for (var i = 0; i < parameters.Length; i++)
            text.AppendLine().Append(FormattableString.Invariant($"{i + 1}. {parameters[i].Name} = {parameters[i].Value}"));
        return text.ToString();
    }
}
