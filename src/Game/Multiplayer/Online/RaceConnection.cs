using System.Diagnostics;
using Brackenride.Online;

namespace Brackenride;

/// <summary>Carries requests to the race service and brings each answer back onto the main thread, once.</summary>
sealed class RaceConnection : Component, IRaceLink
{
    const string NewsSource = "newsFrom";

    static readonly TimeSpan _patience = TimeSpan.FromSeconds(15);

    readonly List<Request> _open = [];
    readonly List<Request> _answered = [];
    IRaceServer _server = null!;

    /// <summary>Null when the game answers itself.</summary>
    public Uri? Server { get; set; }

    public RaceIdentity Player { get; private set; } = null!;

    public void Ask(string function, OrderedDictionary<string, object?> fields, Action<string> onAnswer, Action<string> onError)
    {
        var own = new OrderedDictionary<string, object?>(fields);
        if (function == "news") onAnswer = PrepareForNews(own, onAnswer);
        if (function == "removeUser") onAnswer = ForgetPlayer + onAnswer;
        _open.Add(new Request(function, _server.Ask(new RaceRequest(function, own, Player)), Stopwatch.GetTimestamp(), onAnswer, onError));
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
        if (Host.Current is { HasWindow: false }) WaitForAll();
        for (var i = 0; i < _open.Count; i++)
            if (_open[i].IsOver) _answered.Add(_open[i]);
        _open.RemoveAll(static r => r.IsOver);
        foreach (var request in _answered) request.Tell();
        _answered.Clear();
    }

    protected override void OnDestroy() => _server.Dispose();

    void Become(RaceIdentity player)
    {
        Player = player;
        RaceLink.PlayerId = player.PlayerId;
    }

    /// <summary>After the account was deleted, nothing leads back to it.</summary>
    void ForgetPlayer(string _)
    {
        Become(RaceIdentity.Draw());
        Task.Run(Player.Keep);
    }

    Action<string> PrepareForNews(OrderedDictionary<string, object?> fields, Action<string> onAnswer)
    {
        // House riders befriend and challenge those who can ride already.
        if (LevelDataManager.Instance is { } levels) fields["wonLevels"] = levels.NormalLevels.Where(l => levels.IsLevelCompleted(l.ID)).Select(static l => l.ID).ToArray();

        // Elsewhere the player has missed things that happened before he last heard of anything here.
        var source = Server?.AbsoluteUri ?? "";
        if (Preferences.GetString(NewsSource) == source) return onAnswer;
        fields["since"] = 0;
        return answer =>
        {
            onAnswer(answer);
            Preferences.SetString(NewsSource, source);
        };
    }

    void WaitForAll()
    {
        try { Task.WaitAll([.. _open.Select(static r => r.Answer)], _patience); }
        catch (AggregateException) { }
    }

    sealed record Request(string Function, Task<string> Answer, long Start, Action<string> OnAnswer, Action<string> OnError)
    {
        public bool IsOver => Answer.IsCompleted || Stopwatch.GetElapsedTime(Start) > _patience;

        public void Tell()
        {
            try
            {
                if (Answer.IsCompletedSuccessfully) OnAnswer(Answer.Result);
                else OnError(Reason);
            }
            catch (Exception error) { Log.Exception(error, $"The answer to {Function} could not be used"); }
        }

        string Reason
        {
            get
            {
                if (!Answer.IsCompleted) return "The race service doesn't answer.";
                var error = Answer.Exception?.GetBaseException();
                if (error is not Refused) Log.Warning($"The race service failed at {Function}: {error?.Message}");
                return error?.Message ?? "";
            }
        }
    }
}
