/*
 * Keeps the list of tournaments up to date while its page is open. OnEnable subscribes to the
 * manager's Refreshed event, and each such event redraws the entries. The refresh button asks the
 * manager for news and starts a short wait, which ends early once all tournaments are available;
 * otherwise OnUpdate lets it run out and reports if there is none at all.
 */
namespace Brackenride;

// Which tournaments can be joined now, and the search for opponents.
public sealed partial class TournamentSelectionUI
{
    /// <summary>Seconds.</summary>
    const float PollTime = 5;

    static readonly TimeSpan _timeBetweenRequests = TimeSpan.FromMinutes(1);

    /// <summary>
    /// The earliest possible date, so the first press always asks.
    /// </summary>
    DateTime _lastTimeAsked = DateTime.MinValue;

    /// <summary>-1 while nobody waits for an answer.</summary>
    float _pollTournamentTime = -1;

    static TournamentManager Manager => TournamentManager.Instance!;

    public bool AreAllTournamentsAvailable() => Array.TrueForAll(Tournaments, static t => Manager.IsTournamentAvailable(t.TournamentId));

    public bool IsAnyTournamentAvailable() => Array.Exists(Tournaments, static t => Manager.IsTournamentAvailable(t.TournamentId));

    /// <summary>
    /// The highest open level must lie beyond the unlock level: with 10 as the unlock level, 11
    /// opens the tournaments and 10 doesn't. Without a manager the comparison with null gives
    /// false.
    /// </summary>
    public static bool IsTournamentOpen() => TournamentManager.Instance?.TournamentUnlockLevel < LevelDataManager.Instance.GetHighestOpenLevelNumber();

    protected override void OnCreate() => refreshButton.AddListener(OnRefreshButtonPressed);

    protected override void OnEnable()
    {
        if (TournamentManager.Instance is not { } rules) return;
        // Subscribed before Initialize, so that a Refreshed raised during it is heard.
        rules.Refreshed += OnRefreshed;
        rules.Initialize();
        StopPolling(hasAll: AreAllTournamentsAvailable());
        UnlocksAfterScreen.SetActive(!IsTournamentOpen());
        foreach (var tournament in Tournaments) tournament.joinButton.IsInteractable = tournament.practiceButton.IsInteractable = IsTournamentOpen();
        UnlocksAfter.Value = ModeUnlocks.ConditionOf(rules.TournamentUnlockLevel);
    }

    protected override void OnDisable() => TournamentManager.Instance?.Refreshed -= OnRefreshed;

    protected override void OnUpdate()
    {
        if (_pollTournamentTime <= 0) return;
        _pollTournamentTime -= Time.Delta;
        if (_pollTournamentTime > 0) return;
        StopPolling(hasAll: false);
        // One available tournament is enough to keep quiet. The first entry only lends its
        // message, which is the same for all.
        if (!IsAnyTournamentAvailable()) Tournaments[0].OnUnavailableButtonPressed();
    }

    void OnRefreshed()
    {
        foreach (var tournament in Tournaments) tournament.Refresh();
        if (AreAllTournamentsAvailable()) StopPolling(hasAll: true);
    }

    void OnRefreshButtonPressed()
    {
        if (AreAllTournamentsAvailable())
        {
            StopPolling(hasAll: true);
            return;
        }
        // A clock that was set back would keep him waiting.
        if ((Clock.Now - _lastTimeAsked).Duration() > _timeBetweenRequests)
        {
            Manager.RefreshTournament();
            _lastTimeAsked = Clock.Now;
        }
        // The wait is shown even when the last request is less than a minute old and no new one
        // was sent.
        _pollTournamentTime = PollTime;
        refreshButton.SceneObject.SetActive(false);
        RefreshingIndicator.SetActive(true);
    }

    void StopPolling(bool hasAll)
    {
        _pollTournamentTime = -1;
        RefreshingIndicator.SetActive(false);
        refreshButton.SceneObject.SetActive(!hasAll);
    }
}
