using System.Collections.Concurrent;
using System.Text.Json;
using Brackenride.Online;

namespace Brackenride;

/// <summary>The race service inside the game, on a thread of its own, with a file in the player's data folder. It wakes up when it is first asked.</summary>
sealed class HomeRaceServer : IRaceServer
{
    public const string FileName = "races.db";

    /// <summary>A disk that hangs must not keep the game from ending.</summary>
    static readonly TimeSpan _longestEnd = TimeSpan.FromSeconds(3);

    readonly BlockingCollection<Action> _requests = [];
    readonly string _file = Path.Combine(DataFolder.Path, FileName);
    Thread? _thread;
    Store? _store;
    RaceService? _service;

    public Task<string> Ask(string function, string fields, RaceIdentity player)
    {
        var answer = new TaskCompletionSource<string>(TaskCreationOptions.RunContinuationsAsynchronously);
        _requests.Add(() =>
        {
            try
            {
                player.Keep();
                answer.SetResult(Ask(Open(), function, fields, player.Secret));
            }
            catch (Exception error) { answer.SetException(error); }
        });
        if (_thread is null)
        {
            // The game's own work comes first on a machine with few cores.
            _thread = new Thread(Work) { Name = "Race service", IsBackground = true, Priority = ThreadPriority.BelowNormal };
            _thread.Start();
        }
        return answer.Task;
    }

    public void Dispose()
    {
        _requests.CompleteAdding();
        _thread?.Join(_longestEnd);
    }

    static string Ask(RaceService service, string function, string fields, string secret)
    {
        using var document = JsonDocument.Parse(fields);
        try { return service.Ask(function, document.RootElement, secret); }
        catch (Refused refused) when (refused.Status == Refused.UnknownPlayer)
        {
            service.Ask(RaceService.Hello, document.RootElement, secret);
            return service.Ask(function, document.RootElement, secret);
        }
    }

    void Work()
    {
        foreach (var request in _requests.GetConsumingEnumerable()) request();
        _store?.Dispose();
    }

    RaceService Open()
    {
        if (_service is not null) return _service;
        Directory.CreateDirectory(Path.GetDirectoryName(_file)!);
        _store ??= new Store(_file);
        try { HouseRiders.Settle(_store, typeof(HomeRaceServer).Assembly); }
        catch (Refused error) { Log.Error($"The house riders stay away: {error.Message}"); }
        return _service = new RaceService(_store);
    }
}
