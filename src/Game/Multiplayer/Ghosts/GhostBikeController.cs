namespace Brackenride;

/// <summary>
/// Rides a recorded drive on a bike of its own.
/// As long as the drive lasts, the bike is led to where the recorded one was; from the goal on it is a bike like any other.
/// </summary>
[RunOrder(BikeOrder.Drives)]
public sealed partial class GhostBikeController : Component, IGhostRider
{
    /// <summary>Metres that an opponent rides beside the player's line: at the start, and from the first second on.</summary>
    public const float TournamentStartBikeOffset = 1, TournamentGameplayBikeOffset = 0.5f;

    /// <summary>Metres from the player at which he has come back to it.</summary>
    public const float TournamentOffsetDistanceForPlayerBike = 8;

    /// <summary>Metres per second beyond which he wasn't ridden to a place, but put there.</summary>
    const float FastestRide = 150;

    /// <summary>Seconds by which the clock has to go back before somebody has turned it back.</summary>
    const float TurnedBack = 0.01f;

    readonly Listeners _onJumpPressed = new();
    readonly Listeners _onGhostDied = new();
    readonly Listeners _onBikeDestroyed = new();

    TrackData _trackData = null!;
    GhostLine _line = null!;
    float _prevTime;
    int _nextIsAliveIndex;
    int _sampleIndex;
    int _pathPositionIndex;

    /// <summary>The bike is broken and has to be made anew.</summary>
    bool _reset;

    public event Action OnJumpPressed { add => _onJumpPressed.Add(value); remove => _onJumpPressed.Remove(value); }

    public event Action OnGhostDied { add => _onGhostDied.Add(value); remove => _onGhostDied.Remove(value); }

    public event Action OnBikeDestroyed { add => _onBikeDestroyed.Add(value); remove => _onBikeDestroyed.Remove(value); }

    public bool IsReplayGhost { get; private set; }

    public bool IsFinished { get; private set; }

    public bool IsAlive { get; private set; } = true;

    /// <summary>Seconds on the race clock when it came to the goal.</summary>
    public float FinishTime { get; private set; }

    /// <summary>How far along the level it is, 0 to 1.</summary>
    public float PercentageOnPath { get; private set; }

    public float YRotation { get; private set; }

    public string PlayerName => _trackData.Profile?.Name ?? "";

    /// <summary>Who rode it.</summary>
    public PlayerProfileSimple? Profile => _trackData.Profile;

    /// <summary>Seconds that the drive took when it was recorded.</summary>
    public float DataFinishTime => _trackData.Time;

    public Vector3 Position => Rigidbody.Transform.Position;

    public Vector3 Velocity => Rigidbody.Velocity;

    static LevelController Run => LevelController.Instance;

    static float GameTime => Run.GhostGameTime;

    /// <summary>Gets a bike for the drive as soon as the level is ready.</summary>
    public void Initialize(TrackData data)
    {
        (_trackData, _line) = (data, new GhostLine(data.Data!));
        _assets = GhostAssets.Prepare(data, Quality);
        StartRoutine(Begin());
    }

    /// <summary>Lets a drive be ridden again from an earlier moment, whatever has become of its rider.</summary>
    public void Resummon()
    {
        if (IsReplayGhost) LevelPath.Instance?.Goal?.ToggleGhostGoal(false, RagdollTarget);
        IsFinished = false;
        IsAlive = _reset = true;
        // It may have died once more before it came to the goal.
        _nextIsAliveIndex = CountDeathDataUpTo(GameTime);
        // Within a fall he is up already, and must not fall when he would have got up.
        _nextIsAliveIndex += _nextIsAliveIndex % 2;
        _prevTime = GameTime;
    }

    public void SetFinished()
    {
        if (IsFinished || !_isMounted) return;
        if (IsReplayGhost) LevelPath.Instance?.Goal?.ToggleGhostGoal(true, RagdollTarget);
        IsFinished = true;
        FinishTime = Run.GameTime;
        LetGo();
    }

    public void SetBodyCollision(Collider other)
    {
        if (other.SceneObject.Layer is not (Layers.Bike or Layers.Ghosts or Layers.HarmlessToRiders)) SetDeathAfterFinished();
    }

    public void SetDeathAfterFinished()
    {
        if (!IsFinished || !IsAlive || !Run.IsVersusLevel) return;
        Die();
    }

    protected override void OnCreate() => Run.OnDataReset += SceneObject.Destroy;

    protected override void OnPhysicsStep()
    {
        if (!_isMounted) return;
        if (IsFinished)
        {
            if (IsAlive) RollOut();
            return;
        }
        UpdateIsAlive();
        if (IsAlive) UpdateBike();
        UpdateInput();
        CheckTime();
    }

    protected override void OnUpdate() => UpdateJustDowned();

    protected override void OnDestroy() => _onBikeDestroyed.Raise();

    void UpdateIsAlive()
    {
        if (_trackData.DeathData is not { } changes || _nextIsAliveIndex >= changes.Length || changes[_nextIsAliveIndex] > GameTime) return;
        _nextIsAliveIndex++;
        if (IsAlive) Die();
        else Revive();
    }

    void Die()
    {
        IsAlive = false;
        LetFall();
        _onGhostDied.Raise();
    }

    void Revive()
    {
        IsAlive = _reset = true;
        if (IsReplayGhost) Run.SetReplayCheckpoint();
    }

    void UpdateBike()
    {
        var target = PlaceAt(GameTime + Time.Step);
        if (_reset)
        {
            _reset = false;
            ResetOnCheckpoint(target.Position, target.Rotation);
        }
        else if (Vector3.Distance(target.Position, Position) > FastestRide * Time.Step) Put(target.Position, target.Rotation);
        else Rigidbody.Transform.SetPose(target.Position, target.Rotation);
        if (_line.End < GameTime) SetFinished();
    }

    /// <summary>Where the recorded bike was, moved aside for the player's sake.</summary>
    (Vector3 Position, Quaternion Rotation) PlaceAt(float time)
    {
        var path = LevelPath.Instance!;
        var (way, height, pitch) = _line.At(time);
        var place = path.GetPathPosition(way, ref _pathPositionIndex);
        (PercentageOnPath, YRotation) = (place.Percentage01, path.IsCurvedLevel ? place.Angle : 0);
        return (place.Position with { Y = height } - Side * WayAside(), Rotations.Euler(-pitch, YRotation, 0));
    }

    Vector3 Side
    {
        get
        {
            var (sin, cos) = MathF.SinCos(YRotation / Vectors.DegreesPerRadian);
            return new Vector3(cos, 0, -sin);
        }
    }

    /// <summary>Two bikes on one line would stand in each other. Nobody sees that from afar, and there the ghost keeps to where it was ridden.</summary>
    float WayAside()
    {
        if (!Run.IsVersusLevel || _isOriginalReplayBike) return 0;
        var aside = float.Lerp(TournamentStartBikeOffset, TournamentGameplayBikeOffset, GameTime.Clamp01());
        if (Run.IsReplay || !_isMounted || Run.PlayerBike is not { } player) return aside;
        var distance = Vector3.Distance(Position, player.Position);
        return aside * (1 - MathF.Min(distance / TournamentOffsetDistanceForPlayerBike, GameTime).Clamp01());
    }

    /// <summary>Somebody may have turned the clock back, from after a death to before it.</summary>
    void CheckTime()
    {
        if (_prevTime > GameTime + TurnedBack)
        {
            if (IsReplayGhost) Run.SetReplayCheckpoint();
            if (!IsAlive) CheckShouldBeAlive();
        }
        _prevTime = GameTime;
    }

    void CheckShouldBeAlive()
    {
        _nextIsAliveIndex = CountDeathDataUpTo(GameTime);
        // The rider dies with the first entry, is back with the second, and so on.
        if (_nextIsAliveIndex % 2 == 0) Revive();
    }

    int CountDeathDataUpTo(float time)
    {
        var count = 0;
        foreach (var change in _trackData.DeathData ?? [])
            if (change <= time) count++;
        return count;
    }
}
