/*
 * Runs a real RaceServer on the local machine and calls it over HTTP, to check how it answers odd
 * bodies, too many calls, too much data and bad options. Each test gets its own server, folder and
 * log from the constructor. Ask sends a raw body under a player's secret, and Listener gathers
 * what the server logs, so that answers and log lines can be compared.
 */
using System.Net.Http.Headers;
using Brackenride.Server;
using Microsoft.Extensions.Logging;

namespace Brackenride.Online.Tests;

/// <summary>What reaches the service over the net before anybody has looked at it.</summary>
public sealed class ServerTests : IDisposable
{
    const int CallsPerMinute = 30;

    readonly string _folder = Directory.CreateTempSubdirectory("server-").FullName;
    readonly Listener _log = new();
    readonly RaceServer _server;
    readonly HttpClient _web = new();

    public ServerTests()
    {
        // Port 0 lets the system choose a free one, so the real address is known only after Start.
        _server = new RaceServer(_log, "--urls", "http://127.0.0.1:0", "--database", Path.Combine(_folder, "races.db"), "--calls", $"{CallsPerMinute}");
        _server.Start().GetAwaiter().GetResult();
        _web.BaseAddress = new Uri(_server.Address);
    }

    public void Dispose()
    {
        _web.Dispose();
        // The server goes before the folder, because its database lies in there.
        _server.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    /// <summary>
    /// The first row is a proper call, which must leave the log empty. The 403 row names ben's id
    /// under ann's secret, and the 413 row is refused for its length of over 400,000 characters.
    /// </summary>
    public static TheoryData<string, string, int> Bodies => new()
    {
        { "getLeaderboard", "{}", 200 },
        { "getLeaderboard", "", 400 },
        { "getLeaderboard", "{\"ownId\":", 400 },
        { "getLeaderboard", "[]", 400 },
        { "getLeaderboard", $"{new string('[', 500)}{new string(']', 500)}", 400 },
        { "getLeaderboard", $$"""{"ownId":"{{TestService.Id("ben")}}"}""", 403 },
        { "addProfile", $$"""{"profile":"{{new string('x', 400_000)}}"}""", 413 },
        { "addProfile", "{\"profile\":\"\\u0000\"}", 400 },
    };

    [Theory]
    [MemberData(nameof(Bodies))]
    public async Task A_body_that_no_game_would_send_gets_one_line_as_answer_and_one_in_the_log(string function, string body, int status)
    {
        await Ask("hello", "{}", "ann");

        var (answered, text) = await Ask(function, body, "ann");

        Assert.Equal(status, answered);
        Assert.DoesNotContain('\n', text);
        if (status == 200) Assert.Empty(_log.Lines);
        else Assert.Equal($"{function} refused: {text}", Assert.Single(_log.Lines));
    }

    [Fact]
    public async Task Nobody_gets_more_answers_by_asking_faster_and_others_still_get_theirs()
    {
        await Ask("hello", "{}", "ben");

        // Sixty calls at once are twice the limit. Between 30 and 40 may succeed, and the rest
        // must get 429.
        var answers = await Task.WhenAll(Enumerable.Range(0, CallsPerMinute * 2).Select(_ => Ask("hello", "{}", "ann")));

        Assert.InRange(answers.Count(static a => a.Status == 200), CallsPerMinute, CallsPerMinute + 10);
        Assert.All(answers, static a => Assert.True(a.Status is 200 or 429));
        Assert.Equal(200, (await Ask("getLeaderboard", "{}", "ben")).Status);
    }

    [Fact]
    public async Task Nobody_fills_the_disk_with_rides_whoever_he_says_he_is_and_all_else_still_works()
    {
        // Long enough for a ride, though it is none: what counts is what was sent.
        var ride = $$"""{"replayData":"{{new string('x', 250_000)}}"}""";
        var answers = new List<int>();
        // Each call comes from another player, so no limit for a single one can explain the
        // refusals. They run one after another, which makes the index below exact: a body has
        // 250,017 characters, 48 of them come to 12,000,816, and the 49th call is the first
        // refused.
        for (var i = 0; i < 60; i++) answers.Add((await Ask("saveOpponent", ride, $"player {i}")).Status);

        // 12 MB at 30 calls a minute.
        Assert.Equal(48, answers.IndexOf(Refused.NoRoom));
        Assert.All(answers[48..], static status => Assert.Equal(Refused.NoRoom, status));
        // A small call must still pass when there is no more room for rides.
        Assert.Equal(200, (await Ask("hello", "{}", "ann")).Status);
    }

    [Theory]
    [InlineData("There is no option --databse. --help lists them all.", "--databse", "FOLDER/races.db")]
    [InlineData("--database needs a value.", "--database")]
    [InlineData("--calls needs a number above zero.", "--calls", "often")]
    [InlineData("The race service can't reach its data: ", "--database", "FOLDER/missing/races.db")]
    [InlineData("The race service can't reach its data: ", "--database", "Host=127.0.0.1;Port=1;Username=races")]
    [InlineData("The race service can't listen: ", "--database", "FOLDER/races.db", "--urls", "TAKEN")]
    [InlineData("The race service can't listen: ", "--database", "FOLDER/races.db", "--urls", "nowhere")]
    [InlineData("The race service can't listen: ", "--database", "FOLDER/races.db", "--urls", "http://127.0.0.1:70000")]
    public async Task What_keeps_the_server_from_starting_is_said_in_one_sentence(string sentence, params string[] arguments)
    {
        var error = await Assert.ThrowsAsync<CannotStart>(async () =>
        {
            // Attributes take only constants, so FOLDER and TAKEN are filled in here. TAKEN
            // becomes the address on which the first server already listens. Both the constructor
            // and Start are inside, as either may throw.
            using var other = new RaceServer(_log, [.. arguments.Select(a => a.Replace("FOLDER", _folder).Replace("TAKEN", _server.Address))]);
            await other.Start();
        });

        // Only the start is compared, since sentences that end in a colon go on with details of
        // the failure.
        Assert.StartsWith(sentence, error.Message);
        Assert.DoesNotContain('\n', error.Message);
        Assert.Empty(_log.Lines);
    }

    async Task<(int Status, string Text)> Ask(string function, string body, string player)
    {
        using var request = new HttpRequestMessage(HttpMethod.Post, function) { Content = new StringContent(body) };
        request.Headers.Authorization = new AuthenticationHeaderValue("Bearer", TestService.Secret(player));
        using var answer = await _web.SendAsync(request);
        return ((int)answer.StatusCode, await answer.Content.ReadAsStringAsync());
    }

    /// <summary>
    /// Provider and logger in one: CreateLogger returns the same object for each category, so all
    /// messages end up in one list.
    /// </summary>
    sealed class Listener : ILoggerProvider, ILogger
    {
        public readonly List<string> Lines = [];

        public ILogger CreateLogger(string categoryName) => this;

        public IDisposable? BeginScope<TState>(TState state) where TState : notnull => null;

        public bool IsEnabled(LogLevel logLevel) => logLevel >= LogLevel.Warning;

        public void Log<TState>(LogLevel logLevel, EventId eventId, TState state, Exception? exception, Func<TState, Exception?, string> formatter)
        {
            // Calls are handled on several threads, and List isn't made for adding from more than
            // one at a time.
            lock (Lines) Lines.Add(formatter(state, exception));
        }

        public void Dispose() { }
    }
}
