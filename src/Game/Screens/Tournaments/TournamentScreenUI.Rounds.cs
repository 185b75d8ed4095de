namespace Brackenride;

// The rounds: who is awaited, who goes on, and what it brings.
public sealed partial class TournamentScreenUI
{
    public TournamentState tournamentState;

    /// <summary>Which tournament it is.</summary>
    public int currentTournamentIndex;

    /// <summary>From 0; 3 once the final is won.</summary>
    public int currentRoundIndex;

    public ServerLoadState trackFetchState, profileFetchState;

    public enum TournamentState { NotStarted = 0, OnGoing = 1, Ended = 2 }

    public enum ServerLoadState { NotStarted = 0, Failed = 1, Successful = 2 }

    public static TournamentScreenUI? Instance { get => field.IfExists(); private set; }

    public int GetCurrentTournamentIndex() => currentTournamentIndex;

    public int GetCurrentRoundIndex() => currentRoundIndex;

    public TournamentState GetCurrentTournamentState() => tournamentState;

    /// <summary>The player has won his race, and goes on.</summary>
    public void OnTournamentGameWon()
    {
        currentRoundIndex++;
        if (currentRoundIndex >= TournamentManager.RoundsPerTournament) tournamentState = TournamentState.Ended;
    }

    public void SetTimeToNextRound() { }

    public void OnTournamentLost(bool showAd)
    {
        tournamentState = TournamentState.Ended;
        if (showAd) AdManager.Instance?.TryToShowInterstitial();
    }

    public void ForceStartTournamentOnTimeRanOut() { }

    protected override void OnCreate()
    {
        Instance = this;
        Statics.ResetWithHost(static () => Instance = null);
    }
}
