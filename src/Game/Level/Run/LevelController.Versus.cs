namespace Brackenride;

// Races against recorded drives.
public sealed partial class LevelController
{
    /// <summary>The drive that the player races; absent when he rides alone.</summary>
    public TrackData? VersusOpponentData { get; private set; }

    /// <summary>Rides that drive, once the level is ready.</summary>
    internal GhostBikeController? Opponent => Ghost as Component as GhostBikeController;

    public void SetTournament(TrackData opponent) => SetVersus(GameType.Tournament, opponent);

    public void SetRanked(TrackData opponent) => SetVersus(GameType.Ranked, opponent);

    public void SetEvent(TrackData opponent) => SetVersus(GameType.Event, opponent);

    /// <summary>Only here can the player start anew: his friend had as many tries.</summary>
    public void SetFriendlyChallenge(TrackData opponent) => (GameType, VersusOpponentData) = (GameType.FriendlyChallenge, opponent);

    /// <summary>Comes with every load, which has just made the run forget the last one.</summary>
    internal void Prepare(int levelId, RunPurpose purpose)
    {
        SetLevelIndex(levelId);
        switch (purpose.Mode)
        {
            case GameType.Ranked:
                SetRanked(purpose.Drive!);
                break;
            case GameType.Tournament:
                SetTournament(purpose.Drive!);
                break;
            case GameType.Event:
                SetEvent(purpose.Drive!);
                break;
            case GameType.FriendlyChallenge:
                SetFriendlyChallenge(purpose.Drive!);
                break;
            case GameType.Repaly:
                SetReplay(purpose.Drive!, purpose.SecondDrive);
                break;
            case GameType.SinglePlayer when purpose.IsPractice:
                SetIsTournamentPractise();
                break;
        }
    }

    /// <summary>The player leaves. The race goes on without him, or begins without him.</summary>
    internal void GiveUp()
    {
        if (GameState == GameState.GameOver) return;
        if (IsTournament) TournamentScreenUI.Instance?.OnTournamentLost(showAd: false);
        // Nobody pays for a level that can't be ridden.
        else if (IsEvent && SceneController.Instance.Fault is null) ReportRace(isWon: false);
    }

    /// <summary>Closing the window is no way to keep a life.</summary>
    protected override void OnQuit()
    {
        if (IsEvent) GiveUp();
    }

    void SetVersus(GameType mode, TrackData opponent)
    {
        (GameType, VersusOpponentData) = (mode, opponent);
        SetStartAsCheckpoint();
    }

    /// <summary>Whoever keeps the score of the player's races hears how this one ended.</summary>
    void ReportRace(bool isWon)
    {
        switch (GameType)
        {
            case GameType.Event when isWon:
                EventDataManager.Instance?.OnEventRaceWon();
                break;
            case GameType.Event:
                EventDataManager.Instance?.OnEventRaceLost();
                break;
            case GameType.FriendlyChallenge:
                FriendListManager.SetChallengeResult(LatestChallengeFriendId, isWon, isWon ? "HAHAHAAHHA! YOU LOST!" : FriendListManager.DefeatMessage,
                    TrackDataManager.Instance?.GetReplayForced()?.GetCompressed());
                break;
            case GameType.Tournament when isWon:
                TournamentScreenUI.Instance?.KeepVictory();
                break;
            case GameType.Ranked:
                RankedManager.Instance?.SetRankedRaceFinished(isWon);
                break;
        }
    }
}
