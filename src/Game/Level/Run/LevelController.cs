namespace Brackenride;

/// <summary>
/// Runs one attempt at one level: its mode, state and result, its clocks, and the events that everything in the level listens to.
/// It lives in a base scene and stays while levels come and go; every unload or restart resets it.
/// </summary>
public sealed partial class LevelController : Component
{
    public const float CountdownLengthTournament = 3;
    public const float CountdownLengthSinglePlayer = 3;

    /// <summary>Seconds.</summary>
    const float LongestWaitForPicture = 3;

    public GameType GameType = GameType.SinglePlayer;

    /// <summary>The test mode: one level is played on its own, without menu and catalogue.</summary>
    public bool DEBUG_TESTAUSTILA;

    /// <summary>In the test mode, the level counts as a second-round level.</summary>
    public bool DEBUG_SECOND_ROUND;

    /// <summary>Versus modes are locked in versions of the game older than this.</summary>
    public float ForcedMultiplayerVersion;

    LevelMetaData? _metaData;
    Routine? _countdownRoutine;
    float _countDownTimer;

    /// <summary>Recorded drives need the same moments again, and a sum of small numbers drifts.</summary>
    double _ghostTime;

    /// <summary>Of bikes that are gone.</summary>
    float _wheelieDistance;

    /// <summary>Present from the first base scene on, in the menu too.</summary>
    public static LevelController Instance { get; private set; } = null!;

    /// <summary>What the player rides, or follows while watching recorded drives.</summary>
    public BikeController? PlayerBike { get => field.IfExists(); private set; }

    /// <summary>The drive that the player races.</summary>
    public IGhostBike? Ghost { get; private set; }

    public GameState GameState { get; private set; }

    public GameResult GameResult { get; private set; }

    /// <summary>The last result of any run: no reset forgets it.</summary>
    public GameResult LatestGameResult { get; private set; }

    /// <summary>What sees the ride; the fog colours its background.</summary>
    public Camera? MainCamera => CameraController.Instance?.cam;

    /// <summary>Seconds on the race clock.</summary>
    public float GameTime { get; private set; }

    /// <summary>Seconds that opponents' drives have run. It goes on after a won finish.</summary>
    public float GhostGameTime => (float)_ghostTime;

    /// <summary>Seconds since a won finish.</summary>
    public float GameFinishedTime { get; private set; }

    /// <summary>Of a second round it is another than the level's number.</summary>
    public int LevelID { get; private set; } = -1;

    public bool IsGoalReached { get; private set; }

    public bool WasNewRecord { get; private set; }

    /// <summary>No rewards and no saving.</summary>
    public bool IsTournamentPractise { get; private set; }

    public int NumberOfFrontflipsDone { get; private set; }

    public int NumberOfBackflipsDone { get; private set; }

    public int NumberOfDoubleflipsDone { get; private set; }

    public int NumberOfTripleflipsDone { get; private set; }

    public string? LatestChallengeFriendId { get; private set; }

    public bool IsCountdownOn { get; private set; }

    public float CountdownLength => CountdownLengthSinglePlayer;

    public float CountdownLeftTime => IsCountdownOn ? _countDownTimer : 0;

    public bool IsGameRunning => GameState == GameState.Running;

    public bool IsVersusLevel => GameType != GameType.SinglePlayer;

    public bool IsTournament => GameType == GameType.Tournament;

    public bool IsRanked => GameType == GameType.Ranked;

    public bool IsFriendlyChallenge => GameType == GameType.FriendlyChallenge;

    /// <summary>Opponents don't wait until somebody begins anew. Only friends, who have all the time in the world, do.</summary>
    public bool CanBeginAnew => !IsVersusLevel || IsFriendlyChallenge;

    public bool IsEvent => GameType == GameType.Event;

    public bool IsReplay => GameType == GameType.Repaly;

    public bool IsSecondRoundLevel => DEBUG_TESTAUSTILA ? DEBUG_SECOND_ROUND : LevelDataManager.IsSecondRoundLevel(LevelID);

    /// <summary>Of the level that is loaded; absent when there is none.</summary>
    public LevelMetaData? MetaData => _metaData.Exists() ? _metaData : _metaData = Scenes.FindFirst<LevelMetaData>();

    public SecondRoundLevelMissions? Missions => MetaData?.Missions;

    /// <summary>Metres on the rear wheel in this run, on all its bikes.</summary>
    public float WheelieDistance => _wheelieDistance + (PlayerBike?.TrickController?.TotalWheelieDistance ?? 0);

    public bool ShouldUseCountdown => IsVersusLevel || MetaData is { ShouldUseCoundown: true };

    public bool ShouldHoldAbsolutelyStillDuringCountdown =>
        ShouldUseCountdown && IsCountdownOn && MetaData is { ShouldHoldAbsolutelyStillDuringCountdown: true };

    bool AreMissionsCompleted =>
        Missions is not { } missions
        || (NumberOfFrontflipsDone >= missions.FrontFlips
            && NumberOfBackflipsDone >= missions.BackFlips
            && NumberOfDoubleflipsDone >= missions.DoubleFlips
            && NumberOfTripleflipsDone >= missions.TripleFlips
            && WheelieDistance >= missions.WheelieDistance);

    public void SetGhost(IGhostBike ghost) => Ghost = ghost;

    public void SetLevelIndex(int levelId) => LevelID = levelId;

    public void SetIsTournamentPractise() => IsTournamentPractise = true;

    public void SetFriendId(string challengeId) => LatestChallengeFriendId = challengeId;

    /// <summary>Lets whoever watches a recorded drive jump in time.</summary>
    public void OverrideGameTime(float seconds) => _ghostTime = GameTime = seconds;

    /// <summary>A watched bike was put back to a checkpoint.</summary>
    public void SetReplayCheckpoint() => _onCheckpointActivated.Raise();

    /// <summary>A watched bike has come by a checkpoint: what stands or moves now will do so again when it's put back.</summary>
    internal void SetReplayCheckpointReached() => _onCheckpointReached.Raise();

    public bool IsPlayer(Collider collider) => Helpers.IsBike(collider);

    /// <summary>Counts a completed flip. A triple one arrives as three, with the degrees 1, 2 and 3.</summary>
    public void SetFlip(bool backflip, int degree)
    {
        if (backflip) NumberOfBackflipsDone++;
        else NumberOfFrontflipsDone++;
        if (degree == 2) NumberOfDoubleflipsDone++;
        if (degree == 3) NumberOfTripleflipsDone++;
        _onFlip.Raise(backflip, degree);
    }

    public void StartCountdown()
    {
        StopRoutine(_countdownRoutine);
        _countDownTimer = CountdownLength;
        IsCountdownOn = true;
        _countdownRoutine = StartRoutine(CountDown());
    }

    public void StopCountdown()
    {
        if (_countdownRoutine is null) return;
        StopRoutine(_countdownRoutine);
        _countdownRoutine = null;
        IsCountdownOn = false;
    }

    /// <summary>Forgets the run: before a level is loaded, reloaded or left. A restart comes here twice.</summary>
    public void ResetData()
    {
        StopDeathRoutine();
        DestroyPlayerBike();
        Ghost = ReplayGhost = null;
        GameState = GameState.Null;
        GameResult = GameResult.Null;
        _ghostTime = GameFinishedTime = GameTime = _wantedMoment = 0;
        checkPointReachedCount = 0;
        GameType = GameType.SinglePlayer;
        _wheelieDistance = 0;
        NumberOfFrontflipsDone = NumberOfBackflipsDone = NumberOfDoubleflipsDone = NumberOfTripleflipsDone = 0;
        IsGoalReached = IsCheckpointReached = WasNewRecord = IsTournamentPractise = false;
        _onDataReset.Raise();
        (_metaData, VersusOpponentData, ReplayData) = (null, null, default);
        LevelExperienceManager.Instance?.OnLevelReset();
        StopCountdown();
        Hud?.ResetGamePoints();
    }

    protected override void OnCreate()
    {
        Instance = this;
        Statics.ResetWithHost(static () => Instance = null!);
        SetUpPicture();
    }

    protected override void OnStart()
    {
        if (DEBUG_TESTAUSTILA) GameState = GameState.NotStarted;
        if (ShouldUseCountdown) StartCountdown();
    }

    protected override void OnUpdate()
    {
        switch (GameState)
        {
            case GameState.GameOver when GameResult == GameResult.Victory:
                GameFinishedTime += Time.Delta;
                break;
            case GameState.Running:
                GameTime += Time.Delta;
                break;
            // A key that is held while the level loads must not start the clock before the bike can be seen.
            case GameState.NotStarted when !IsCountdownOn && PlayerBike is not null && !Curtain.IsDown && IsPlayerGivingInput:
                StartRunning();
                break;
        }
    }

    protected override void OnPhysicsStep()
    {
        if (GameState == GameState.Running || (GameState == GameState.GameOver && GameResult == GameResult.Victory))
            _ghostTime += Time.Delta;
    }

    static InGameUI_On? Hud => InGameUIController.Instance?.GetUI<InGameUI_On>();

    static bool IsPlayerGivingInput => BikeInputWrapper.IsAnyInputDown || BikeInputWrapper.HasJumped;

    internal void StartRunning()
    {
        GameState = GameState.Running;
        _onGameStarted.Raise();
    }

    IEnumerator<Wait?> CountDown()
    {
        for (var waited = 0f; LoadingScreenUI.Instance is { IsOn: true }; waited += Time.Delta)
        {
            if (waited > LongestWaitForPicture)
            {
                Log.Error("Stuck on loading screen!");
                break;
            }
            yield return null;
        }
        while (_countDownTimer > 0)
        {
            _countDownTimer -= Time.Delta;
            yield return null;
        }
        // Whoever has gone back to the menu meanwhile doesn't ride.
        if (MainMenuUI.Instance is { state: not MainMenuState.Null }) yield break;
        StartRunning();
        IsCountdownOn = false;
    }
}
