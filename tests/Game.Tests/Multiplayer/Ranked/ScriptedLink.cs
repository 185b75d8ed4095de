namespace Brackenride.Tests;

/// <summary>A way to the race service on which things go wrong.</summary>
sealed class ScriptedLink(IRaceLink service) : IRaceLink
{
    Action? _late;

    /// <summary>The service refuses it.</summary>
    public string? Refused { get; set; }

    /// <summary>Its answer waits until <see cref="AnswerNow"/>.</summary>
    public string? Delayed { get; set; }

    public static ScriptedLink Open()
    {
        var link = new ScriptedLink(RaceLink.Current!);
        RaceLink.Current = link;
        return link;
    }

    public void Ask(string function, OrderedDictionary<string, object?> fields, Action<string> onAnswer, Action<RaceError> onError)
    {
        if (function == Refused) service.Ask("nonsense", fields, onAnswer, onError);
        else if (function == Delayed) service.Ask(function, fields, answer => _late = () => onAnswer(answer), onError);
        else service.Ask(function, fields, onAnswer, onError);
    }

    public void AnswerNow() => _late!();
}
