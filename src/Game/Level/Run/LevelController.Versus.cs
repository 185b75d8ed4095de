namespace Brackenride;

// Races against recorded drives, and the watching of them.
public sealed partial class LevelController
{
    float _wantedMoment;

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

    public void SetReplay(TrackData main, TrackData? second)
    {
        (GameType, ReplayData) = (GameType.Repaly, (main, second));
        GhostAssets.Prepare(main, ModelQuality.Full);
        if (second is not null) GhostAssets.Prepare(second, ModelQuality.Light);
    }

    /// <summary>The drive that the camera follows, while drives are watched.</summary>
    public GhostBikeController? ReplayGhost { get; private set; }

    /// <summary>Lets the watched drives begin, instead of the player.</summary>
    public void SpawnReplayBike()
    {
        if (GameState != GameState.Null || ReplayData.Main is not { } main || TrackDataManager.Instance is not { } drives) return;
        ReplayGhost = drives.SpawnReplayGhost(main, shouldFollow: true);
        if (ReplayData.Second is { } second) drives.SpawnReplayGhost(second, shouldFollow: false);
        GameState = GameState.NotStarted;
        _onLevelLoaded.Raise();
        StartCountdown();
    }

    /// <summary>
    /// Lets the camera follow the other one of two watched drives.
    /// The level's lifts and trains went with the first one, so the race comes to this moment anew.
    /// </summary>
    public void ToggleReplayBike()
    {
        if (!IsReplay || Ghost is not GhostBikeController other || ReplayGhost is not { } followed) return;
        followed.RevertIsReplayBike();
        other.RevertIsReplayBike();
        (Ghost, ReplayGhost) = (followed, other);
        if (!IsGameRunning) return;
        var moment = ReplayMoment;
        Rewind();
        ShowMoment(moment);
    }

    /// <summary>The watched race is here, or hurries there.</summary>
    public float ReplayMoment => MathF.Max(GhostGameTime, _wantedMoment);

    /// <summary>
    /// Takes the viewer to another moment of the race. Where lifts, trains and bridges are then depends on all that happened before:
    /// the race runs on to there as fast as the machine can, and to an earlier moment once more from its start.
    /// </summary>
    public void ShowMoment(float seconds)
    {
        if (!IsReplay || !IsGameRunning) return;
        if (seconds < GhostGameTime) Rewind();
        _wantedMoment = seconds;
        Host.Current!.HurryUntil(() => !IsReplay || !IsGameRunning || GhostGameTime >= _wantedMoment);
    }

    void Rewind()
    {
        OverrideGameTime(0);
        _onRewound.Raise();
        _onCheckpointActivated.Raise();
        _onGameStarted.Raise();
        ReplayGhost?.Resummon();
        (Ghost as GhostBikeController)?.Resummon();
    }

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

    void SetVersus(GameType mode, TrackData opponent)
    {
        (GameType, VersusOpponentData) = (mode, opponent);
        SetStartAsCheckpoint();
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
                FriendListManager.SetChallengeResult(LatestChallengeFriendId, isWon, isWon ? "HAHAHAAHHA! YOU LOST!" : FriendListManager.DefeatMessage, TrackDataManager.Instance?.GetReplayForced()?.GetCompressed());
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
