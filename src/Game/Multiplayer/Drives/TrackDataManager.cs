/*
 * Samples the player's bike on physics steps and turns each ride into a TrackData that ghosts can
 * ride again. OnPhysicsStep feeds UpdateRecording, which appends to the shared buffers _samples
 * and _deaths while the run goes on, and closes the recording at the goal. StopRecording drops
 * rides that are too slow, CreateTrackData copies the buffers into a drive, and HandOver passes it
 * on by game type. GetReplayForced cuts a recording short instead, without those limits and
 * without HandOver. The level's OnDataReset must come before another run can be recorded after
 * that.
 */
namespace Brackenride;

/// <summary>Records each ride of the player, keeps his best one of each level, and brings recorded riders into the level.</summary>
[RunOrder(BikeOrder.Drives)]
public sealed partial class TrackDataManager : Component
{
    /// <summary>Seconds, and times the three-star time: nobody wants to race against a slower ride.</summary>
    const float LongestDrive = 120, SlowestShare = 2;

    /// <summary>Physics steps between two samples.</summary>
    const int StepsPerSample = 2;

    /// <summary>A longer ride takes new room.</summary>
    const int UsualSamples = 4096;

    static readonly Listeners _trackDataCreated = new();

    readonly List<TrackDataPoint> _samples = new(UsualSamples);
    /// <summary>
    /// Times in turn: even indexes hold deaths, odd ones the returns that followed.
    /// </summary>
    readonly List<float> _deaths = new(64);
    bool _isRecording, _isForceStopped;
    bool _isAlive = true;
    /// <summary>
    /// Set by each regular sample and used up by the first step on which the run stands still, so a
    /// halt adds one sample and not one per step.
    /// </summary>
    bool _owesLastSample = true;
    bool _hasJumped;
    /// <summary>
    /// Samples are taken at zero or below. Starting from -2, the first three steps are all sampled
    /// (-2, -1, 0), then every second one.
    /// </summary>
    int _step = -2;
    int _pathIndex;

    /// <summary>A drive of the player was recorded to its end.</summary>
    public static event Action TrackDataCreated { add => _trackDataCreated.Add(value); remove => _trackDataCreated.Remove(value); }

    public static TrackDataManager? Instance { get => field.IfExists(); private set; }

    /// <summary>The last drive that was recorded to its end in this run.</summary>
    public TrackData? TrackData { get; internal set; }

    /// <summary>Ends the recording here and now, wherever the rider is. Nothing more is recorded before the next run.</summary>
    public TrackData GetReplayForced()
    {
        // Adds the present moment first, since the last regular sample may be a step old.
        RecordData();
        CreateTrackData();
        (_isRecording, _isForceStopped) = (false, true);
        return TrackData!;
    }

    protected override void OnCreate()
    {
        if (Instance is not null) return;
        Instance = this;
        Statics.ResetWithHost(static () =>
        {
            Instance = null;
            _trackDataCreated.Clear();
        });
    }

    protected override void OnStart()
    {
        var run = LevelController.Instance;
        if (run.DEBUG_TESTAUSTILA) Enabled = false;
        run.OnDataReset += Clear;
    }

    protected override void OnPhysicsStep()
    {
        if (!_isForceStopped && LevelController.Instance is { IsReplay: false, PlayerBike: { } bike } run) UpdateRecording(run, bike);
    }

    void UpdateRecording(LevelController run, BikeController bike)
    {
        // Outside a running game only an open recording matters: before the first sample and after
        // the finish, nothing is added.
        if (run.GameState == GameState.Running)
        {
            if (bike.IsAlive) RecordRide(run, bike);
            else if (_isAlive) NoteDeath(run);
        }
        else if (!_isRecording) return;
        else if (run.GameResult == GameResult.Victory || (run.IsVersusLevel && run.IsGoalReached))
        {
            RecordData();
            StopRecording(run);
        }
        else if (_owesLastSample)
        {
            _owesLastSample = false;
            RecordData();
        }
    }

    void RecordRide(LevelController run, BikeController bike)
    {
        // A press lasts for one step, and may fall between two samples.
        _hasJumped |= bike.IsPressingJump;
        if (!_isAlive)
        {
            // Forces a sample on the very step of his return, so the gap left by the death ends
            // exactly there.
            _step = 0;
            _isAlive = true;
            _deaths.Add(run.GhostGameTime);
        }
        if (_step <= 0)
        {
            if (!_isRecording) StartRecording();
            RecordData();
            _owesLastSample = true;
        }
        if (++_step == StepsPerSample) _step = 0;
    }

    /// <summary>
    /// Runs once per death, because _isAlive stays false until RecordRide sees him alive again. The
    /// extra sample fixes where he died, whatever the sampling rhythm; none follow while he is
    /// dead.
    /// </summary>
    void NoteDeath(LevelController run)
    {
        _isAlive = false;
        _deaths.Add(run.GhostGameTime);
        RecordData();
    }

    void StartRecording()
    {
        Forget();
        _isRecording = true;
        _pathIndex = 0;
    }

    /// <summary>
    /// Adds nothing when the bike or the path is missing; a noted jump then waits for the next
    /// sample.
    /// </summary>
    void RecordData()
    {
        if (LevelController.Instance is not { PlayerBike: { } bike } run || LevelPath.Instance is not { } path) return;
        // The angle is measured against the direction of the level, about the horizontal axis
        // across it; on a straight level that is the X axis.
        var forward = path.IsCurvedLevel ? bike.LevelForward : Vector3.UnitZ;
        _samples.Add(new TrackDataPoint
        {
            Time = run.GhostGameTime,
            Y = bike.Position.Y,
            Z = path.GetPercentageOnPath(bike.Position, ref _pathIndex),
            AngleX = Vectors.SignedAngle(bike.Forward, forward, Vector3.Cross(Vector3.UnitY, forward)),
            Gas = bike.IsPressingGas,
            Brake = bike.IsPressingBrake,
            FlipF = bike.IsPressingFlipForward,
            FlipB = bike.IsPressingFlipBackward,
            Jump = _hasJumped,
        });
        _hasJumped = false;
    }

    void StopRecording(LevelController run)
    {
        // A victory can precede the goal. The recording then stays open, and UpdateRecording adds
        // a sample on each step until the goal is reached.
        if (!run.IsGoalReached) return;
        _isRecording = false;
        // With a three-star time of 40 seconds, rides over 80 are dropped; with one of 70, the
        // limit is 120 and not 140. TrackData then stays null.
        if (run.IsSecondRoundLevel || run.GameTime > LongestDrive || run.GameTime > SlowestShare * run.TargetTimes.Three) return;
        CreateTrackData();
        HandOver(run, TrackData!);
    }

    /// <summary>Whoever collects drives decides for himself whether this one is good enough.</summary>
    static void HandOver(LevelController run, TrackData drive)
    {
        switch (run.GameType)
        {
            case GameType.Tournament:
                var bracket = TournamentScreenUI.Instance;
                TournamentManager.Instance?.SaveTournamentDrive(drive, run.LevelID, bracket?.currentRoundIndex ?? 0, bracket?.currentTournamentIndex ?? 0);
                break;
            case GameType.Ranked:
                RankedManager.Instance?.SaveRankedDriveIfNeeded(drive);
                break;
            case GameType.Event:
                EventDataManager.Instance?.SaveEventDriveIfNeeded(drive);
                break;
            // One ride can serve several collectors here, but only a new record replaces the
            // player's own best drive on disk.
            case GameType.SinglePlayer:
                if (run.DEBUG_TESTAUSTILA || run.GameResult != GameResult.Victory) return;
                if (run.WasNewRecord) SaveTrackData(drive);
                TournamentManager.Instance?.SaveDriveForTournamentSeedDriveIfNeeded(drive, run.LevelID);
                RankedManager.Instance?.SaveSinglePlayerDriveForRankedIdNeeded(drive);
                EventDataManager.Instance?.SaveSinglePlayerDriveForEventIdNeeded(drive);
                break;
            // His friend gets it from the result.
            case GameType.FriendlyChallenge:
                break;
            default:
                Log.Error("What gamemode is this??");
                break;
        }
    }

    void CreateTrackData()
    {
        var run = LevelController.Instance;
        var bike = BikeDataManager.Instance.CurrentBike;
        // The corrections below are taken from these same OnGrid samples, not from the raw ones.
        // ToArray also gives the drive its own array, so Forget can clear the buffer without
        // emptying it.
        var samples = _samples.Select(static s => s.OnGrid()).ToArray();
        TrackData = new TrackData
        {
            Profile = LocalProfileProvider.GetSimple(),
            Time = run.GameTime,
            DeathData = [.. _deaths],
            Bike = bike,
            BikeSkin = ItemDataManager.Instance?.GetWornSkinIdForBike(bike) ?? 0,
            LevelId = run.LevelID,
            Trophies = LocalDataManager.Instance?.Trophies ?? 0,
            Data = samples,
            CorrectionData = [.. samples.Chunk(TrackDataCompressed.SamplesPerCorrection)
                .Where(static part => part.Length == TrackDataCompressed.SamplesPerCorrection)
                .Select(static part => new ErrorCorrection { Y = part[^1].Y, Z = part[^1].Z })],
        };
        _trackDataCreated.Raise();
    }

    /// <summary>A new run has nothing to do with the last one.</summary>
    void Clear()
    {
        Forget();
        _isRecording = _isForceStopped = false;
    }

    void Forget()
    {
        _samples.Clear();
        _deaths.Clear();
        TrackData = null;
        _isAlive = true;
    }
}
