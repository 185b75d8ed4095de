namespace Brackenride;

/// <summary>Whoever counts how the game is played.</summary>
public interface IAnalyticsService
{
    void LogEvent(string name, (string Name, object Value)[] parameters);

    void SetUserProperty(string name, string value);
}
