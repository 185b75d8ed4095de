using System.Diagnostics;
using System.Globalization;
using Brackenride.Online;

namespace Brackenride;

/// <summary>Carries requests to the race service and brings each answer back onto the main thread, once.</summary>
sealed class RaceConnection : Component, IRaceLink
{
    const string NewsSource = "newsFrom";

    static readonly TimeSpan _patience = TimeSpan.FromSeconds(15), _longestEnd = TimeSpan.FromSeconds(2);

    readonly List<Request> _open = [];
    IRaceServer _server = null!;

    /// <summary>The player has raced on a server, and may be known on several: each keeps an account of its own.</summary>
    public static bool HasBeenAway => Preferences.HasKey(NewsSource);

    /// <summary>The player was on another server when he last heard news.</summary>
    public static bool HasMoved => RaceLink.Current is RaceConnection { Source: var source } && source != Preferences.GetString(NewsSource);

    /// <summary>Null when the game answers itself.</summary>
    public Uri? Server { get; set; }

    public RaceIdentity Player { get; private set; } = null!;

    string Source => Server?.AbsoluteUri ?? "";

    public void Ask(string function, OrderedDictionary<string, object?> fields, Action<string> onAnswer, Action<RaceError> onError)
    {
        var own = new OrderedDictionary<string, object?>(fields);
        if (function == "news") onAnswer = ContinueNews(own, onAnswer);
        if (function == "removeUser") (Player.IsLeaving, onAnswer, onError) = (true, ForgetPlayer + onAnswer, StayHere + onError);
        var answer = Hiding.Holds(function)
            ? Task.FromException<string>(new Refused("the account was deleted"))
            : _server.Ask(new RaceRequest(function, own, Player));
        _open.Add(new Request(function, answer, onAnswer, onError));
    }

    protected override void OnCreate()
    {
        var home = new HomeRaceServer();
        _server = Server is null ? home : new FarRaceServer(Server, home);
        Become(RaceIdentity.Load());
    }

    protected override void OnUpdate()
    {
        if (_open.Count == 0) return;
        // Without a window no clock is running that anybody could see: the answer is there in the next frame, in each run alike.
        if (Host.Current is { HasWindow: false }) WaitForAll(_patience);
        // Looked at once: the next moment it may be over.
        var over = _open.FindAll(static r => r.IsOver);
        _open.RemoveAll(over.Contains);
        foreach (var request in over) request.Tell();
    }

    protected override void OnDestroy()
    {
        _server.Dispose();
        // What the player reached in the last moment is on the disk before the game ends.
        WaitForAll(_longestEnd);
    }

    void Become(RaceIdentity player)
    {
        Player = player;
        RaceLink.PlayerId = player.PlayerId;
    }

    /// <summary>After the account was deleted, nothing leads back to it.</summary>
    void ForgetPlayer(string _)
    {
        Hiding.Begin();
        Become(RaceIdentity.Draw());
        try { Player.Keep(); }
        catch (IOException error) { Log.Error($"The deleted account will be back at the next start: {error.Message}"); }
    }

    void StayHere(RaceError _) => Player.IsLeaving = false;

    /// <summary>Each server numbers its own news. The game knows one mark; those of the others wait in the save until the player is back there.</summary>
    Action<string> ContinueNews(OrderedDictionary<string, object?> fields, Action<string> onAnswer)
    {
        var (source, last, player) = (Source, Preferences.GetString(NewsSource), LocalDataManager.Instance);
        if (source == last) return onAnswer;
        // What comes twice is taken once.
        var marks = player.OtherNewsMarks;
        marks[last] = Convert.ToInt64(fields["since"], CultureInfo.InvariantCulture);
        player.OtherNewsMarks = marks;
        var since = marks.GetValueOrDefault(source);
        (fields["since"], fields["hasMoved"]) = (since, true);
        return answer =>
        {
            Preferences.SetString(NewsSource, source);
            // Even if nothing is new here, the next question goes on from there.
            player.FriendNewsMark = since;
            onAnswer(answer);
        };
    }

    void WaitForAll(TimeSpan longest)
    {
        try { Task.WaitAll([.. _open.Select(static r => r.Answer)], longest); }
        catch (AggregateException) { }
    }

    sealed class Request(string function, Task<string> answer, Action<string> onAnswer, Action<RaceError> onError)
    {
        readonly long _start = Stopwatch.GetTimestamp();

        public Task<string> Answer => answer;

        public bool IsOver => answer.IsCompleted || Stopwatch.GetElapsedTime(_start) > _patience;

        public void Tell()
        {
            try
            {
                if (answer.IsCompletedSuccessfully) onAnswer(answer.Result);
                else onError(Error);
            }
            catch (Exception error) { Log.Exception(error, $"The answer to {function} could not be used"); }
        }

        RaceError Error
        {
            get
            {
                if (!answer.IsCompleted) return new RaceError(0, "The race service doesn't answer.");
                var error = answer.Exception?.GetBaseException();
                if (error is not (Refused or HttpRequestException)) Log.Warning($"The race service failed at {function}: {error?.Message}");
                return new RaceError((error as Refused)?.Status ?? 0, error?.Message ?? "");
            }
        }
    }
}
