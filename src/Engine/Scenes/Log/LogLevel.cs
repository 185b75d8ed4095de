namespace Brackenride.Engine;

/// <summary>How much a log entry should worry its reader.</summary>
public enum LogLevel { Info, Warning, Error, Exception }
