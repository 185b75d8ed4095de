namespace Brackenride;

// The watching of recorded drives.
public sealed partial class LevelController
{
    float _wantedMoment;

    /// <summary>The drives that are watched; the second one may be absent.</summary>
    public (TrackData? Main, TrackData? Second) ReplayData { get; private set; }

    /// <summary>The drive that the camera follows, while drives are watched.</summary>
    public GhostBikeController? ReplayGhost { get; private set; }

    /// <summary>The watched race is here, or hurries there.</summary>
    public float ReplayMoment => MathF.Max(GhostGameTime, _wantedMoment);

    public void SetReplay(TrackData main, TrackData? second)
    {
        (GameType, ReplayData) = (GameType.Repaly, (main, second));
        GhostAssets.Prepare(main, ModelQuality.Full);
        if (second is not null) GhostAssets.Prepare(second, ModelQuality.Light);
    }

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
}
