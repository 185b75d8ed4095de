namespace Brackenride;

/// <summary>The short way to the analytics, past those who listen in.</summary>
public static class Constant
{
    public static void SendUserProperty(string name, string property) => Analytics.SetUserProperty(name, property);

    /// <param name="value">A text, a 64-bit integer or a double.</param>
    public static (string Name, object Value) MakeParam(string name, object value) => (name, value);

    public static void LogFirebaseEvent(string eventName, params (string Name, object Value)[] params1) => Analytics.Send(eventName, params1);
}
