using System.Text.Json;

namespace Brackenride.Online.Tests;

/// <summary>A race service with an empty database, and players who are known by their first names.</summary>
sealed class TestService : IDisposable
{
    /// <summary>Names a PostgreSQL on which the same tests run; without it they use files.</summary>
    static readonly string? _server = Environment.GetEnvironmentVariable("RACES_DATABASE");

    static readonly string[] _tables = ["players", "standings", "drives", "pool", "friends", "challenges", "news"];

    /// <summary>It changes with the clock.</summary>
    const string Moment = "made";

    readonly string _place;

    public TestService()
    {
        if (_server is null)
        {
            _place = Directory.CreateTempSubdirectory("races-").FullName;
            Database = Path.Combine(_place, "races.db");
        }
        else
        {
            _place = $"test{Guid.NewGuid():N}";
            RunOnServer($"create schema {_place}");
            Database = $"{_server};Search Path={_place}";
        }
        Store = new Store(Database);
        Races = new RaceService(Store, Clock);
    }

    public string Database { get; }

    public TestClock Clock { get; } = new();

    public Store Store { get; }

    public RaceService Races { get; }

    /// <summary>All that is stored, but for when.</summary>
    public string Contents => Store.Read(static db => string.Join('\n', _tables.SelectMany(table => db.Rows(All(table), row =>
    {
        var cells = Enumerable.Range(0, row.FieldCount).Where(i => row.GetName(i) != Moment);
        return $"{table}: {string.Join(" | ", cells.Select(i => row.GetValue(i) is byte[] data ? Convert.ToHexString(data) : row.GetValue(i)))}";
    })).Order(StringComparer.Ordinal)));

    public static string Secret(string player) => player.PadRight(40, '-');

    public static string Id(string player) => RaceService.IdOf(Secret(player));

    public void Join(params string[] players)
    {
        foreach (var player in players) Ask(player, RaceService.Hello, new { });
    }

    public string Ask(string player, string function, object fields) => Races.Ask(function, JsonSerializer.SerializeToElement(fields), Secret(player));

    /// <summary>On the level of all sample drives.</summary>
    public Drive Meet(string player, string pool, int slot) => SampleDrive.Read(Ask(player, "getOpponent", new { pool, level = 3, slot }));

    /// <summary>Those who were there leave.</summary>
    /// <param name="drives">With the seconds that each takes more than what earns three stars.</param>
    internal void LetHouseIn(params (float Over, Drive Drive)[] drives) => Store.Write(db =>
    {
        HouseRiders.Settle(db, drives);
        return true;
    });

    public List<News> News(string player, long since = 0, params int[] wonLevels) =>
        [.. JsonDocument.Parse(Ask(player, "news", new { since, wonLevels })).RootElement.EnumerateArray()
            .Select(static n => new News(n.GetProperty("mark").GetInt64(), n.GetProperty("kind").GetString()!, n.GetProperty("body")))];

    public void Dispose()
    {
        Store.Dispose();
        if (_server is null) Directory.Delete(_place, recursive: true);
        else RunOnServer($"drop schema {_place} cascade");
    }

    static FormattableString All(string table) => System.Runtime.CompilerServices.FormattableStringFactory.Create($"select * from {table}");

    static void RunOnServer(string sql)
    {
        using var connection = new Npgsql.NpgsqlConnection(_server);
        connection.Open();
        using var command = new Npgsql.NpgsqlCommand(sql, connection);
        command.ExecuteNonQuery();
    }
}
