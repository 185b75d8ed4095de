namespace Brackenride.Tests;

public sealed class RaceLinkTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly LogRecorder _log = new();

    public void Dispose()
    {
        _host.Dispose();
        _log.Dispose();
    }

    [Fact]
    public void The_game_answers_itself_after_the_call_and_on_its_own_thread()
    {
        RaceLink.Open();
        var answers = new List<string>();

        RaceLink.Ask("doesPlayerExist", With("friendId", RaceLink.PlayerId), answers.Add, answers.Add);
        Assert.Empty(answers);
        _host.RunFrames(2);

        Assert.Equal(["true"], answers);
        Assert.Matches("^[0-9A-F]{20}$", RaceLink.PlayerId);
        Assert.Empty(_log.Errors);
    }

    static OrderedDictionary<string, object?> With(string field, object value)
    {
        var fields = RaceLink.BaseFields;
        fields[field] = value;
        return fields;
    }
}
