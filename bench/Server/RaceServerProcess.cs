/*
 * Runs the race server as a separate process on a fixed local address, hands it out only once it
 * answers, and kills it on disposal if it still runs.
 */
using System.Diagnostics;

namespace Brackenride.Bench;

/// <summary>A race server as a program of its own, which can be killed.</summary>
sealed class RaceServerProcess : IDisposable
{
    public const string Address = "http://127.0.0.1:5099";

    readonly Process _process;

    RaceServerProcess(string database)
    {
        var program = Path.Combine(AppContext.BaseDirectory, "Brackenride.Server.dll");
        _process = Process.Start(new ProcessStartInfo("dotnet", [program, "--urls", Address, "--database", database, "--calls", "1000000"])
            { RedirectStandardOutput = true })!;
    }

    public static async Task<RaceServerProcess> Start(string database, RaceClient client)
    {
        var server = new RaceServerProcess(database);
        while (!await Answers(client))
        {
            // Without this, a server that failed to start would be waited for forever.
            if (server._process.HasExited) throw new InvalidOperationException("The server has ended by itself.");
            await Task.Delay(10);
        }
        return server;
    }

    public void Kill()
    {
        _process.Kill();
        // Kill doesn't wait for the end, so without this the database could still be in use on
        // return.
        _process.WaitForExit();
    }

    public void Dispose()
    {
        if (!_process.HasExited) Kill();
        _process.Dispose();
    }

    static async Task<bool> Answers(RaceClient client)
    {
        // A refused connection only means not yet; Start tries again after 10 ms.
        try { return (await client.Ask("hello", new { }, player: 0)).Status == 200; }
        catch (HttpRequestException) { return false; }
    }
}
