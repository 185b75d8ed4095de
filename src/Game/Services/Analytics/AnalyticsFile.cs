namespace Brackenride;

/// <summary>
/// Keeps what the game would tell an analytics service in a file on this machine, a line for each event. Nothing is ever sent.
/// It is off unless the player's settings have a 1 for "analyticsFile".
/// </summary>
public sealed class AnalyticsFile : IAnalyticsService
{
    public const string FileName = "analytics.jsonl", OldFileName = "analytics.old.jsonl", Setting = "analyticsFile";

    /// <summary>Bytes after which the file becomes the old one, and the old one goes.</summary>
    const long LongestFile = 1 << 20;

    public void LogEvent(string name, (string Name, object Value)[] parameters) =>
        Write(new { time = DateTime.UtcNow, @event = name, parameters = parameters.ToDictionary(static p => p.Name, static p => p.Value) });

    public void SetUserProperty(string name, string value) => Write(new { time = DateTime.UtcNow, property = name, value });

    static void Write(object entry)
    {
        if (Preferences.GetInt(Setting) != 1) return;
        var path = Path.Combine(DataFolder.Path, FileName);
        try
        {
            Directory.CreateDirectory(DataFolder.Path);
            if (new FileInfo(path) is { Exists: true, Length: > LongestFile }) File.Move(path, Path.Combine(DataFolder.Path, OldFileName), overwrite: true);
            File.AppendAllText(path, Json.Write(entry) + "\n");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"'{path}' can't be written, and is switched off: {error.Message}");
            Preferences.SetInt(Setting, 0);
        }
    }
}
