using System.Collections.Concurrent;
using System.Text.Json;
using Brackenride.Online;

namespace Brackenride;

/// <summary>The race service inside the game, on a thread of its own, with a file in the player's data folder. It wakes up when it is first asked.</summary>
sealed class HomeRaceServer : IRaceServer
{
    public const string FileName = "races.db";

    /// <summary>Tests that need certain opponents send the others away.</summary>
    internal static bool HasHouseRiders { get; set; } = true;

    /// <summary>A disk that hangs must not keep the game from ending.</summary>
    static readonly TimeSpan _longestEnd = TimeSpan.FromSeconds(3);

    readonly BlockingCollection<Action> _requests = [];
    readonly string _file = Path.Combine(DataFolder.Path, FileName);
    readonly Lazy<Thread> _thread;
    Store? _store;
    RaceService? _races;

    public HomeRaceServer() => _thread = new Lazy<Thread>(() =>
    {
        // The game's own work comes first on a machine with few cores.
        var thread = new Thread(Work) { Name = "Race service", IsBackground = true, Priority = ThreadPriority.BelowNormal };
        thread.Start();
        return thread;
    });

    public Task<string> Ask(RaceRequest request)
    {
        var answer = new TaskCompletionSource<string>(TaskCreationOptions.RunContinuationsAsynchronously);
        _requests.Add(() =>
        {
            try { answer.SetResult(AnswerInAnyCase(request)); }
            catch (Exception error) { answer.SetException(error); }
        });
        _ = _thread.Value;
        return answer.Task;
    }

    public void Dispose()
    {
        _requests.CompleteAdding();
        if (_thread.IsValueCreated) _thread.Value.Join(_longestEnd);
    }

    void Work()
    {
        foreach (var request in _requests.GetConsumingEnumerable()) request();
        _store?.Dispose();
    }

    string AnswerInAnyCase(RaceRequest request)
    {
        try { return AnswerNow(request); }
        catch (Exception error) when (Store.IsDamage(error))
        {
            BeginAnew(error);
            return AnswerNow(request);
        }
    }

    string AnswerNow(RaceRequest request)
    {
        request.Player.Keep();
        using var fields = JsonDocument.Parse(request.Json);
        _races ??= Open();
        try { return _races.Ask(request.Function, fields.RootElement, request.Player.Secret); }
        catch (Refused refused) when (refused.Status == Refused.UnknownPlayer && !request.Player.IsLeaving)
        {
            _races.Ask(RaceService.Hello, fields.RootElement, request.Player.Secret);
            return _races.Ask(request.Function, fields.RootElement, request.Player.Secret);
        }
    }

    /// <summary>Friends and opponents can be found again; a game without them for ever would be worse.</summary>
    void BeginAnew(Exception error)
    {
        _store?.Dispose();
        (_store, _races) = (null, null);
        var aside = $"{_file}.damaged-{DateTime.Now:yyyy-MM-dd-HH-mm-ss}";
        File.Move(_file, aside, overwrite: true);
        // What SQLite keeps beside it belongs to the old file.
        foreach (var ending in (string[])["-wal", "-shm"]) File.Delete(_file + ending);
        Log.Warning($"'{_file}' was damaged and is kept as '{aside}'. {error.Message}");
    }

    RaceService Open()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(_file)!);
        _store ??= new Store(_file);
        if (HasHouseRiders) HouseRiders.Settle(_store, typeof(HomeRaceServer).Assembly, Log.Error);
        var races = new RaceService(_store);
        races.CleanDaily();
        return races;
    }
}
