using Brackenride.Server;

namespace Brackenride.Tests;

/// <summary>Race servers on this machine, for games to meet there.</summary>
static class TestServer
{
    /// <param name="port">0 takes a free one.</param>
    /// <param name="calls">How often a player may ask in a minute.</param>
    public static RaceServer Start(string database, int port = 0, int calls = 120)
    {
        var server = new RaceServer("--urls", $"http://127.0.0.1:{port}", "--database", database, "--calls", $"{calls}");
        server.Start().GetAwaiter().GetResult();
        return server;
    }

    /// <summary>Lets all games from now on meet there.</summary>
    public static RaceServer Join(this RaceServer server)
    {
        RaceLink.Server = new Uri(server.Address + '/');
        return server;
    }
}
