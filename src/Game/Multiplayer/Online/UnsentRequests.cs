using System.Text;
using Brackenride.Online;

namespace Brackenride;

/// <summary>What the race service has yet to hear of the player. It outlasts the end of the game.</summary>
sealed class UnsentRequests
{
    public const string FileName = "unsent.json";

    /// <summary>Somebody who plays for weeks without the server loses the oldest.</summary>
    const int Most = 50;

    readonly string _file = Path.Combine(DataFolder.Path, FileName);
    readonly Lock _lock = new();
    List<Entry>? _entries;

    /// <summary>Of those that can be sent.</summary>
    public Entry? First
    {
        get
        {
            lock (_lock) return Entries.Find(static e => !e.IsHeldUp);
        }
    }

    List<Entry> Entries => _entries ??= SafeFile.Read(_file, static content => Json.Read<List<Entry>>(Encoding.UTF8.GetString(content)) ?? []) ?? [];

    public Entry Add(RaceRequest request)
    {
        var entry = new Entry(request.Function, request.Json);
        lock (_lock)
        {
            if (RaceService.KindOf(request.Function).WhenAway == WhenAway.WaitsForNewer) Entries.RemoveAll(e => e.Function == request.Function);
            Entries.Add(entry);
            if (Entries.Count > Most) Entries.RemoveAt(0);
            Save();
        }
        return entry;
    }

    public void Remove(Entry entry)
    {
        lock (_lock)
            if (Entries.Remove(entry)) Save();
    }

    public void Clear()
    {
        lock (_lock)
        {
            Entries.Clear();
            Save();
        }
    }

    void Save()
    {
        try { SafeFile.Write(_file, Encoding.UTF8.GetBytes(Json.Write(Entries))); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"What the race service should hear is lost if the game ends now: {error.Message}");
        }
    }

    /// <param name="Fields">A JSON object.</param>
    public sealed class Entry(string function, string fields)
    {
        readonly TaskCompletionSource<string> _answer = new();

        public string Function => function;

        public string Fields => fields;

        /// <summary>The server has no room for it today: it waits for the next start of the game.</summary>
        internal bool IsHeldUp { get; set; }

        internal Task<string> Answer => _answer.Task;

        internal void Succeed(string answer) => _answer.TrySetResult(answer);

        internal void Fail(Refused refused) => _answer.TrySetException(refused);
    }
}
