namespace Brackenride.Tests;

/// <summary>Keeps what the game logs while a test runs.</summary>
public sealed class LogRecorder : IDisposable
{
    public readonly List<LogEntry> Lines = [];

    public LogRecorder() => Log.Written += Lines.Add;

    /// <summary>What the game has logged as wrong.</summary>
    public IReadOnlyList<string> Errors => [.. Lines.Where(static l => l.Level >= LogLevel.Error).Select(static l => l.Text)];

    public bool Has(string text) => Lines.Exists(l => l.Text.Contains(text));

    public void Dispose() => Log.Written -= Lines.Add;
}
