using System.Text.Json;

namespace Brackenride.Online.Tests;

/// <summary>A race service with an empty database, and players who know each other by their first names.</summary>
sealed class TestService : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("races-").FullName;

    public readonly Store Store;

    public TestService()
    {
        Store = new Store(Path.Combine(_folder, "races.db"));
        Races = new RaceService(Store);
    }

    public RaceService Races { get; }

    public static string Secret(string player) => player.PadRight(40, '-');

    public static string Id(string player) => RaceService.IdOf(Secret(player));

    public void Join(params string[] players)
    {
        foreach (var player in players) Ask(player, RaceService.Hello, new { });
    }

    public string Ask(string player, string function, object fields) => Races.Ask(function, JsonSerializer.SerializeToElement(fields), Secret(player));

    public JsonElement News(string player, long since = 0) => JsonDocument.Parse(Ask(player, "news", new { since })).RootElement;

    public void Dispose()
    {
        Store.Dispose();
        Directory.Delete(_folder, recursive: true);
    }
}
