namespace Brackenride.Engine;

/// <summary>One thing that the game had to say.</summary>
public readonly record struct LogEntry(LogLevel Level, string Text);
