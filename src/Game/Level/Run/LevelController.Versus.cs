namespace Brackenride;

// Races against recorded drives, and the watching of them. The mode comes after the level was asked for: every load resets the run.
public sealed partial class LevelController
{
    /// <summary>The drive that the player races; absent when he rides alone.</summary>
    public TrackData? VersusOpponentData { get; private set; }

    /// <summary>The drives that are watched; the second one may be absent.</summary>
    public (TrackData? Main, TrackData? Second) ReplayData { get; private set; }

    /// <summary>Rides that drive, once the level is ready.</summary>
    internal GhostBikeController? Opponent => Ghost as Component as GhostBikeController;

    public void SetTournament(TrackData opponent) => SetVersus(GameType.Tournament, opponent);

    public void SetRanked(TrackData opponent) => SetVersus(GameType.Ranked, opponent);

    public void SetEvent(TrackData opponent) => SetVersus(GameType.Event, opponent);

    /// <summary>Only here can the player start anew: his friend had as many tries.</summary>
    public void SetFriendlyChallenge(TrackData opponent) => (GameType, VersusOpponentData) = (GameType.FriendlyChallenge, opponent);

    public void SetReplay(TrackData main, TrackData? second) => (GameType, ReplayData) = (GameType.Repaly, (main, second));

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
            case GameType.Ranked:
                RankedManager.Instance?.SetRankedRaceFinished(isWon);
                break;
        }
    }
}
