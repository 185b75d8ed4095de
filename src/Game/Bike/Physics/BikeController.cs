namespace Brackenride;

/// <summary>
/// The bike that the player rides. It sits on the bike's body; once a physics step it goes through the rules of riding in the order below.
/// Under a ghost it rides nothing: it only lets cameras and screens follow a recorded drive as they follow the player.
/// </summary>
[RunOrder(BikeOrder.Bike)]
public sealed class BikeController : Component
{
    /// <summary>The front wheel, then the rear one.</summary>
    public Wheel[] Wheels = [];

    public TorqueParameters Torque = new();
    public ForceParameters Force = new();
    public PhysicsHAXParameters PhysicsHAX = new();
    public RampExitSmoothingParameters RampExitSmoothingParams = new();

    /// <summary>Parts of the body that are solid only while the bike waits for the start.</summary>
    public Collider[] CollidersToTurnOffOnHighSpeeds = [];

    /// <summary>How many times as hard the engine pushes when the rear wheel climbs a wall.</summary>
    public float WheelieBonus = 1.5f;

    /// <summary>What turns the rider's hips.</summary>
    public AimConstraint[] HipRigs = [];

    /// <summary>Holds the body's own colliders.</summary>
    public Transform? ColliderParent;

    /// <summary>Moves with the bike and turns with the level, but never leans: what the camera follows.</summary>
    public SceneObject? BikeLevel;

    /// <summary>The place on the level's path beside the bike.</summary>
    public Vector3 originalPostion;

    /// <summary>The way the level goes here, in degrees about the vertical axis.</summary>
    public float currentYRotation;

    readonly Listeners<float> _onJumpLanded = new();
    readonly Listeners _onPlayerDied = new();
    readonly Listeners _onBikeDestroyed = new();

    readonly BikeTrackHold _trackHold;
    readonly BikeStartHold _startHold;
    readonly BikeDrive _drive;
    readonly BikeRollOut _rollOut;
    readonly BikeFlips _flips;
    readonly BikeJump _jump;
    readonly BikeStabilisers _stabilisers;
    readonly BikeGroundEffects _groundEffects;
    readonly BikeRampExit _rampExit;
    readonly BikeHollows _hollows;
    readonly BikeDangers _dangers;

    Rigidbody _rigidbody = null!;
    int _pathPositionIndex;

    /// <summary>From the root of the bike, which stands on the ground, to its body.</summary>
    Vector3 _aboveGround;

    public BikeController()
    {
        _trackHold = new BikeTrackHold(this);
        _startHold = new BikeStartHold(this);
        _drive = new BikeDrive(this);
        _rollOut = new BikeRollOut(this);
        _flips = new BikeFlips(this);
        _jump = new BikeJump(this);
        _stabilisers = new BikeStabilisers(this);
        _groundEffects = new BikeGroundEffects(this);
        _rampExit = new BikeRampExit(this);
        _hollows = new BikeHollows(this);
        _dangers = new BikeDangers(this);
    }

    /// <summary>A wheel found ground again; how hard, from 0 to 1.</summary>
    public event Action<float> OnJumpLanded { add => _onJumpLanded.Add(value); remove => _onJumpLanded.Remove(value); }

    public event Action OnPlayerDied { add => _onPlayerDied.Add(value); remove => _onPlayerDied.Remove(value); }

    public event Action OnBikeDestroyed { add => _onBikeDestroyed.Add(value); remove => _onBikeDestroyed.Remove(value); }

    public bool IsAlive { get; private set; } = true;

    public bool IsGoalReached { get; private set; }

    public TrickController? TrickController { get; private set; }

    /// <summary>How far along the level the bike is, 0 to 1.</summary>
    public float LevelProgress01 { get; private set; }

    public Rigidbody Rigidbody => _rigidbody;

    public Vector3 Position => Transform.Position;

    public Vector3 Forward => Transform.Forward;

    public Vector3 Up => Transform.Up;

    public Vector3 Velocity => _rigidbody.Velocity;

    public float YRotation => currentYRotation;

    public Vector3 LevelForward
    {
        get
        {
            var (sin, cos) = MathF.SinCos(currentYRotation / Vectors.DegreesPerRadian);
            return new Vector3(sin, 0, cos);
        }
    }

    public Wheel FrontWheel => Wheels[0];

    public Wheel RearWheel => Wheels[1];

    public bool IsFrontWheelOnGround => HasWheels && FrontWheel.IsOnGround;

    public bool IsRearOnGround => HasWheels && RearWheel.IsOnGround;

    public bool IsAnyWheelOnGround => IsRearOnGround || IsFrontWheelOnGround;

    public bool AreBothWheelsOnGround => IsRearOnGround && IsFrontWheelOnGround;

    public bool IsDoingWheelie => IsRearOnGround && FrontWheel.IsWellAboveGround;

    public Vector3 RearWheelVisualPosition => HasWheels ? RearWheel.VisualPosition : Position;

    public bool IsPressingGas => BikeInputWrapper.IsPressingGas;

    public bool IsPressingBrake => BikeInputWrapper.IsPressingBrake;

    public float GasInput => BikeInputWrapper.GetGasInput;

    public bool IsPressingFlip => BikeInputWrapper.GetIsPressingFlip;

    public bool IsPressingFlipForward => BikeInputWrapper.GetIsPressingFlipForward;

    public bool IsPressingFlipBackward => _drive.IsFakingBackflip || BikeInputWrapper.GetIsPressingFlipBackward;

    public float FlipInput => _drive.IsFakingBackflip ? -1 : BikeInputWrapper.GetFlipInput;

    /// <summary>Jump was pressed for this physics step.</summary>
    public bool IsPressingJump => _jump.WasPressed;

    /// <summary>The run hasn't begun.</summary>
    public bool ShouldHoldStill => LevelController.Instance is { GameState: GameState.Null or GameState.NotStarted };

    public bool AreWheelHoldPositionsSet => _startHold.IsSet;

    public bool IsGoingForward => Velocity.Length() < 0.001f || Vectors.Angle(Velocity, Forward) < 90;

    public bool IsOnMovingPhysicsPlatform => HasWheels && (FrontWheel.IsOnMovingPhysicsPlatform || RearWheel.IsOnMovingPhysicsPlatform);

    /// <summary>The speed over the platform that the bike stands on, if it stands on one.</summary>
    public float RelativeMovingPlatformSpeed => MathF.Min(Velocity.Length(), (Velocity - _groundEffects.PlatformVelocity).Length());

    /// <summary>The rear wheel lets go of the ground on the way off a ramp.</summary>
    public bool ShouldSkipRearWheelForce => _rampExit.IsInProgress && RampExitSmoothingParams.DontAddForceToRearWheelWhenExitingRamp;

    internal bool IsReplayBike { get; private set; }

    internal bool IsOnCustomGround => FrontWheel.IsOnCustomGround || RearWheel.IsOnCustomGround;

    internal float CustomGroundSlowingDownPercentage => MathF.Min(SlowDownAt(FrontWheel), SlowDownAt(RearWheel));

    internal float SpeedKMH => Velocity.Length() * 3.6f;

    bool HasWheels => Wheels.Length == 2;

    public float GetPlayerCurrentSpeed() => Velocity.Length();

    public Vector3 GetPlayerVelocityVector() => Velocity;

    public Transform GetFrontVisualWheel() => FrontWheel.VisualTransform;

    public Transform GetRearVisualWheel() => RearWheel.VisualTransform;

    /// <summary>The way the level goes some metres further on.</summary>
    public float GetFutureYRotation(float deltaDistance) => LevelPath.Instance!.GetAngleAhead(LevelProgress01, deltaDistance, _pathPositionIndex);

    /// <summary>A rider has got on.</summary>
    public void InitChar(CharacterHelper rider) => HipRigs = rider.HipRigs;

    public void ForceUpdateLevelPathPosition() => UpdateLevelPathPosition();

    /// <summary>Stands the bike on a place of the ground and freezes it there until the run begins.</summary>
    public void ForceHold(Vector3 position) => _startHold.ForceHold(position + Vector3.Transform(_aboveGround, Transform.Rotation));

    public void ReleaseHold() => _startHold.Release();

    /// <summary>Something blew the bike up.</summary>
    public void SetBikeExploded() => KillPlayer("the bike blew up");

    /// <summary>A wheel stands on deadly ground.</summary>
    public void SetWeelCollisionOnDeadlyStuff() => KillPlayer("a wheel met deadly ground");

    /// <summary>A part of the rider touched something solid.</summary>
    public void SetBodyCollision(SceneObject bodyPart, Collider other)
    {
        if (IsAlive && _dangers.IsDeadly(bodyPart, other)) KillPlayer($"{bodyPart.Name} hit '{other.SceneObject}'");
    }

    /// <summary>Turns the bike out of what one of its wheels has sunk into.</summary>
    public void OnWheelPenetrating(bool isRearWheel)
    {
        if (isRearWheel) AddTorqueToWheel(FrontWheel, Torque.FlipForwardTorqueOnGround);
        else AddTorqueToWheel(RearWheel, -Torque.FlipBackwardTorqueOnGround);
    }

    public void ReceiveWheelCollision(float magnitude01) => _onJumpLanded.Raise(magnitude01);

    protected override void OnCreate()
    {
        _rigidbody = GetComponent<Rigidbody>()!;
        originalPostion = Position;
        _aboveGround = Transform.LocalPosition;
        currentYRotation = InitialYRotation();
        BikeLevel = GetComponentInChildren<Level>()?.SceneObject;
        TrickController = GetComponent<TrickController>();
        IsReplayBike = GetComponentInParent<IGhostBike>() is not null;
        if (IsReplayBike) return;

        if (ColliderParent is not null)
            foreach (var collider in ColliderParent.SceneObject.GetComponentsInChildren<Collider>()) collider.ModifyContacts = Slide;
        this.TuneToUpgrades();
    }

    protected override void OnStart()
    {
        if (IsReplayBike) return;

        var level = LevelController.Instance;
        var path = LevelPath.Instance;
        if (level.GameTime > 1 && path is not null)
        {
            _pathPositionIndex = path.CheckpointIndex;
            LevelProgress01 = path.CheckpointPercentage;
        }
        level.SetPlayer(this);
        // Where the track bends, the bike is turned with it in every step; only the nose goes up and down by itself.
        if (path is { IsCurvedLevel: true }) _rigidbody.Constraints = BodyFreeze.RotationY | BodyFreeze.RotationZ;
        _dangers.Start();
    }

    protected override void OnPhysicsStep()
    {
        if (IsReplayBike) return;

        _trackHold.Step();
        if (ShouldHoldStill || _startHold.IsSet)
        {
            _startHold.Step();
            return;
        }
        if (BikeRollOut.IsDue)
        {
            _rollOut.Step();
        }
        else
        {
            _drive.Step();
            _flips.Step();
            _jump.Step();
        }
        _stabilisers.Step();
        _groundEffects.Step();
        if (_dangers.IsFallingEndlessly()) KillPlayer("the fall had no end");
        _rampExit.Step();
        _hollows.Step();
    }

    protected override void OnUpdate() => UpdateLevelPathPosition();

    protected override void OnTriggerEnter(Collider other)
    {
        if (IsReplayBike)
        {
            if (other.SceneObject.Tag == "checkpoint") LevelController.Instance.SetReplayCheckpointReached();
            return;
        }
        if (!IsAlive) return;

        switch (other.SceneObject.Tag)
        {
            case "killzone" or "deadly":
                KillPlayer($"rode into '{other.SceneObject}'");
                break;
            case "checkpoint":
                LevelController.Instance.SetCheckpointReached(other.SceneObject, false);
                break;
            case "goal" when !IsGoalReached:
                IsGoalReached = true;
                LevelController.Instance.SetGoalReached();
                other.GetComponent<Goal>()?.SetGoalReached();
                break;
        }
    }

    protected override void OnDestroy()
    {
        if (!IsReplayBike) _onBikeDestroyed.Raise();
    }

    /// <summary>
    /// Turns the bike about its side axis by a pair of opposite forces above and below a wheel: nose down when the amount is positive.
    /// </summary>
    internal void AddTorqueToWheel(Wheel wheel, float amount)
    {
        var at = wheel.Transform;
        Vector3 point = at.Position, forward = at.Forward, up = at.Up;
        if (LevelPath.Instance is { IsCurvedLevel: true })
        {
            point = _trackHold.OntoLevelPlane(point);
            (forward, up) = (Forward, Up);
        }
        _rigidbody.AddForceAtPosition(forward * -amount, point - up);
        _rigidbody.AddForceAtPosition(forward * amount, point + up);
    }

    /// <summary>
    /// As riders do who have nothing else in mind: soon enough for the fastest bike on the shortest deck behind a goal, and no emergency stop.
    /// </summary>
    internal void SlowDown()
    {
        const float braking = 16;
        _rigidbody.Velocity = Vectors.MoveTowards(Velocity, Vector3.Zero, braking * Time.Step);
    }

    internal void Place(Vector3 position, Quaternion rotation) => BikePlacing.Place(Transform, Wheels, position, rotation);

    void KillPlayer(string cause)
    {
        if (IsReplayBike || !IsAlive) return;

        Log.Info($"The rider died at {Position:0.0}: {cause}.");
        IsAlive = false;
        Enabled = false;
        foreach (var collider in SceneObject.GetComponentsInChildren<Collider>(includeInactive: true)) collider.Material = null;
        _rigidbody.Constraints = BodyFreeze.None;
        _onPlayerDied.Raise();
        LevelController.Instance.SetPlayerDead();
    }

    void UpdateLevelPathPosition()
    {
        if (!IsAlive || LevelPath.Instance is not { IsInitialized: true } path) return;

        var place = path.GetPathPosition(Position, ref _pathPositionIndex);
        currentYRotation = place.Angle;
        originalPostion = place.Position;
        LevelProgress01 = place.Percentage01;
    }

    float InitialYRotation() =>
        LevelController.Instance is { GameState: not GameState.Null } && LevelPath.Instance is { IsInitialized: true, IsCurvedLevel: false } path
            ? path.GetLevelAngle
            : Transform.EulerAngles.Y;

    /// <summary>The body slides over whatever it touches: it must never hang on an edge or bounce off the deck.</summary>
    void Slide(ref ContactPair pair)
    {
        if (!IsAlive) return;

        pair.StaticFriction = pair.DynamicFriction = pair.Bounciness = 0;
        pair.IgnoreSeparated = true;
        pair.Ignore = HasClimbed(pair);
    }

    /// <summary>An edge that the front wheel has got over must not catch the frame, however low the bike hangs in its springs.</summary>
    bool HasClimbed(in ContactPair pair)
    {
        const float steepest = 0.7f, tolerance = 0.02f;
        return IsFrontWheelOnGround && pair.Other.AttachedBody is null
            && MathF.Abs(Vector3.Dot(pair.Normal, FrontWheel.GroundNormal)) < steepest
            && Vector3.Dot(FrontWheel.GroundPoint - pair.Point, FrontWheel.GroundNormal) > -tolerance;
    }

    static float SlowDownAt(Wheel wheel) => wheel.IsOnCustomGround ? wheel.CustomGroundSlowingDownPercentage : 1;
}
