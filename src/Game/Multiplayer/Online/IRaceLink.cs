namespace Brackenride;

/// <summary>The way to the race service, wherever it runs.</summary>
public interface IRaceLink
{
    /// <summary>Sends a request. Exactly one of the two answers follows, on the main thread and never inside this call.</summary>
    void Ask(string function, OrderedDictionary<string, object?> fields, Action<string> onAnswer, Action<RaceError> onError);
}
