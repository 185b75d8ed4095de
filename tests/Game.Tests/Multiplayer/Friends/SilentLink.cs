namespace Brackenride.Tests;

/// <summary>A race service that answers when the test says so.</summary>
sealed class SilentLink : IRaceLink
{
    public List<Question> Open { get; } = [];

    public sealed record Question(string Function, OrderedDictionary<string, object?> Fields, Action<string> Answer, Action<RaceError> Fail);

    public void Ask(string function, OrderedDictionary<string, object?> fields, Action<string> onAnswer, Action<RaceError> onError) =>
        Open.Add(new Question(function, fields, onAnswer, onError));

    /// <summary>The oldest question of that kind, which is then no longer open.</summary>
    public Question Take(string function)
    {
        var question = Open.Find(q => q.Function == function);
        Assert.True(question is not null, $"Nobody asks for {function}, but for {string.Join(", ", Open.Select(static q => q.Function))}.");
        Open.Remove(question);
        return question;
    }
}
