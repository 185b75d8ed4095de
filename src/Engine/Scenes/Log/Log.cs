namespace Brackenride.Engine;

/// <summary>Where the game says what went wrong. Hosts and tests listen; nothing is printed by itself.</summary>
public static class Log
{
    public static event Action<LogEntry>? Written;

    public static void Info(string text) => Write(LogLevel.Info, text);

    public static void Warning(string text) => Write(LogLevel.Warning, text);

    public static void Error(string text) => Write(LogLevel.Error, text);

    public static void Exception(Exception error, string? during = null) =>
        Write(LogLevel.Exception, during is null ? error.ToString() : $"{during}: {error}");

    static void Write(LogLevel level, string text)
    {
        // The terminal may have been closed, or the disk be full. That is no reason to end the game before it has saved.
        try { Written?.Invoke(new LogEntry(level, text)); }
        catch (Exception) { }
    }
}
