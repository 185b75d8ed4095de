namespace Brackenride;

/// <summary>
/// One of a bike's two wheels. It does not roll on its collider: a spring on a ray carries the bike, feelers around the rim find the ground,
/// and the collider turns solid only where the ray can't help, such as on steep faces.
/// </summary>
[RunOrder(BikeOrder.Wheels)]
public sealed class Wheel : Component
{
    /// <summary>What a bike can stand on: all that is solid to its wheels, but for harmless scenery.</summary>
    public const int GroundLayers = PenetrationGuard.SolidLayers & ~(1 << Layers.HarmlessScenery);

    const float LongestWayFromBike = 3;
    const float WayBetweenSplashes = 1;
    const float SpinWhenBrokenOff = 10;
    const float SeparatedContactsCountUpToSpeed = 5;

    public Transform VisualTransform = null!;
    public float Radius = 0.3f;

    /// <summary>How far above the wheel's centre the suspension ray starts.</summary>
    public float OrigOffset = 0.1f;
    public float SuspensionTravel = 0.5f;

    /// <summary>How far below the wheel's centre the visible wheel hangs in the air.</summary>
    public float VisualWheelOffset = 0.1f;

    /// <summary>Newtons at full compression.</summary>
    public float Spring = 4000;
    public float Damper = 200;
    public float MaxCompressionDeltaPerFrame = 0.3f;

    /// <summary>Fast bikes stand on stiffer springs: this many times as stiff at the upper speed (metres per second).</summary>
    public float MaxExtraSpringForceOnHighSpeed = 3;
    public float MinExtraSpringForceSpeed = 10;
    public float MaxExtraSpringForceSpeed = 28;

    /// <summary>How quickly the visible wheel follows the suspension.</summary>
    public float TESTI10 = 50;

    public PenetrationPreventionParameters PenetrationPreventionParams = new();
    public PhysicsHaxParameters PhysicsHaxParams = new();

    readonly Listeners _onWheelDestroyed = new();
    Suspension _suspension = null!;
    GroundProbe _probe = null!;
    PenetrationGuard _guard = null!;
    VisualWheel _visual = null!;
    IGhostBike? _ghost;
    bool _hasGhostPhysics;
    bool _touchedSinceLastStep;
    float _speedAfterLastStep;
    SceneObject? _water;
    Vector3 _lastSplash;

    public event Action OnWheelDestroyed { add => _onWheelDestroyed.Add(value); remove => _onWheelDestroyed.Remove(value); }

    /// <summary>The player's bike that the wheel belongs to; absent on a ghost.</summary>
    public BikeController? Bike { get; private set; }

    public bool IsPenetrating { get; internal set; }

    public Vector3 PentrationNormal { get; internal set; }

    public bool IsOnGround { get; internal set; }

    public Vector3 GroundPoint { get; internal set; }

    public Vector3 GroundNormal { get; internal set; }

    /// <summary>0 hanging free, 1 pressed in all the way.</summary>
    public float Compression { get; internal set; }

    /// <summary>The wheel stands before a steep face.</summary>
    public bool Nylkyttaako { get; internal set; }

    /// <summary>The way up that face.</summary>
    public Vector3 NylkytysGroundForward { get; internal set; }

    /// <summary>The wheel is in something that slows the bike down, such as water.</summary>
    public bool IsOnCustomGround { get; private set; }

    /// <summary>The share of its top speed that the bike keeps there.</summary>
    public float CustomGroundSlowingDownPercentage { get; private set; } = 1;

    public bool IsOnMovingPhysicsPlatform { get; internal set; }

    public Vector3 MovingPhysicsPlatformSpeed { get; internal set; }

    public Vector3 Position => Transform.Position;

    public Vector3 Up => Transform.Up;

    public Vector3 VisualPosition => VisualTransform.Position;

    public Vector3 RayStartPosition => Position + Up * OrigOffset;

    public Vector3 RayEndPosition => Marker.Position - Marker.Up * RayLength;

    /// <summary>Along the ground, the way the level goes.</summary>
    public Vector3 GroundForward => AlongLevel(GroundNormal);

    public bool IsWellAboveGround => !IsOnGround && !FindsGround(out _, further: 0.3f);

    public bool IsColliderOn => !Collider.IsTrigger;

    /// <summary>Where the suspension hangs on the bike's body: it moves with the body while the wheel itself is pushed about.</summary>
    internal Transform Marker { get; private set; } = null!;

    internal SphereCollider Collider { get; private set; } = null!;

    /// <summary>From the marker to the underside of a wheel that hangs free.</summary>
    internal float RayLength => SuspensionTravel + Radius;

    /// <summary>Where the probe had found the ground before it last found it anew.</summary>
    internal Vector3 LastGroundPoint { get; set; }

    /// <summary>The wheel's own body.</summary>
    internal Rigidbody Body { get; private set; } = null!;

    /// <summary>The bike's body, which all of the wheel's pushes act on.</summary>
    internal Rigidbody BikeBody => _ghost?.Rigidbody ?? Bike!.Rigidbody;

    /// <summary>What the spring stands on.</summary>
    internal SceneObject? Ground { get; set; }

    internal Wheel Other { get; private set; } = null!;

    internal bool IsRear { get; private set; }

    internal bool IsGhost => _ghost is not null;

    /// <summary>What this wheel can stand on.</summary>
    internal int StandsOn => IsGhost ? GroundLayers | 1 << Layers.GhostDecks : GroundLayers;

    internal bool MayPush => _ghost is null || _hasGhostPhysics;

    /// <summary>The wheels of the player and of a drive that is being watched stir what they touch; those of other ghosts don't.</summary>
    internal bool StirsWorld => _ghost is null or { IsReplayGhost: true };

    internal bool ShouldSkipForce => IsRear && Bike is { ShouldSkipRearWheelForce: true };

    /// <summary>The collider itself touched something in the last step and knows the ground better than the rays.</summary>
    internal bool IsTouchingByCollision { get; private set; }

    public Transform GetVisualTransform() => VisualTransform;

    public float GetRadius() => Radius;

    public float GetSuspensionTravel() => SuspensionTravel;

    /// <summary>Makes this the wheel of a recorded drive: it finds the ground but pushes nothing. To be called before the wheel starts.</summary>
    public void SetGhostWheel(IGhostBike ghost)
    {
        _ghost = ghost;
        GetComponent<SphereCollider>()!.IsTrigger = true;
    }

    /// <summary>Splashes, unless the last splash was right here.</summary>
    public void OnWater()
    {
        if (Vector3.Distance(Position, _lastSplash) <= WayBetweenSplashes) return;
        _lastSplash = Position;
        ObjectPool.Instance?.SetWaterSplash(Position);
    }

    /// <summary>Leaves the ghost of a finished drive to the laws of mechanics.</summary>
    public void UnGhostWheel() => _hasGhostPhysics = true;

    protected override void OnStart()
    {
        Body = GetComponent<Rigidbody>()!;
        Collider = GetComponent<SphereCollider>()!;
        Collider.ModifyContacts = SlideWithoutGrip;
        var parent = Transform.Parent!;
        foreach (var wheel in parent.SceneObject.GetComponentsInChildren<Wheel>())
            if (wheel != this) Other = wheel;

        if (_ghost is not null)
        {
            _ghost.OnGhostDied += OnPlayerDied;
            _ghost.OnBikeDestroyed += OnPlayerDestroyed;
        }
        else
        {
            Bike = parent.SceneObject.GetComponentInChildren<BikeController>()!;
            Bike.OnPlayerDied += OnPlayerDied;
            Bike.OnBikeDestroyed += OnPlayerDestroyed;
            IsRear = Vector3.Distance(Position, Bike.RearWheelVisualPosition) < Vector3.Distance(Other.Position, Bike.RearWheelVisualPosition);
        }

        VisualTransform.SetParent(BikeBody.Transform);
        Marker = new SceneObject("Suspension", BikeBody.Transform).Transform;
        Marker.SetPose(RayStartPosition, Transform.Rotation);

        _suspension = new Suspension(this);
        _probe = new GroundProbe(this);
        _guard = new PenetrationGuard(this);
        _visual = new VisualWheel(this, _suspension);
    }

    protected override void OnPhysicsStep()
    {
        IsTouchingByCollision = _touchedSinceLastStep;
        _touchedSinceLastStep = false;

        if (!IsGhost && _guard.FindsPenetration())
        {
            _guard.PushOut();
            _suspension.PressIn();
        }
        else
        {
            _suspension.Step();
            if (!Enabled || !MayPush) return; // broken off on deadly ground, or the wheel of a drive that is only shown
            _probe.Step();
        }

        var away = Vector3.Distance(Marker.Position, Position);
        if (away > LongestWayFromBike) Log.Error($"ERHE, distance: {away}");
        _speedAfterLastStep = BikeBody.Velocity.Length();
    }

    protected override void OnUpdate() => _visual.Update();

    protected override void OnCollisionStay(Collision collision)
    {
        if (!Enabled) return;

        IsOnGround = collision.ContactCount > 0;
        if (!IsOnGround) return;

        _touchedSinceLastStep = true;
        var last = collision.GetContact(collision.ContactCount - 1);
        GroundNormal = last.Normal;
        GroundPoint = last.Point;
    }

    protected override void OnTriggerEnter(Collider other) => NoticeWater(other);

    protected override void OnTriggerStay(Collider other) => NoticeWater(other);

    /// <summary>Looks down from the marker, as far as the wheel can reach or some metres further.</summary>
    internal bool FindsGround(out RayHit ground, float further = 0) =>
        PhysicsWorld.Raycast(Marker.Position, -Marker.Up, RayLength + further, out ground, StandsOn);

    /// <summary>Where the wheel stands on the ground that was found there. It only moves along its own axis.</summary>
    internal Vector3 PlaceOn(in RayHit ground)
    {
        var place = Marker.Position - Marker.Up * (ground.Distance - Radius);
        return Position + Vectors.Project(place - Position, Up);
    }

    /// <summary>Turns a surface's normal into the direction in which the level leads over it.</summary>
    internal Vector3 AlongLevel(Vector3 normal)
    {
        var (sin, cos) = MathF.SinCos((_ghost?.YRotation ?? Bike!.YRotation) / Vectors.DegreesPerRadian);
        var side = new Vector3(cos, 0, -sin);
        return Vector3.Cross(side, normal) + side * Vector3.Dot(side, normal);
    }

    internal void SetGround(Vector3 point, Vector3 normal)
    {
        IsOnGround = true;
        GroundPoint = point;
        GroundNormal = normal;
    }

    /// <summary>Each suspension step finds out anew what the wheel is in. Water that it was inside of since the last step still counts.</summary>
    internal void ForgetCustomGround()
    {
        IsOnCustomGround = false;
        if (_water.Exists()) SetCustomGround(_water);
        _water = null;
    }

    internal void SetCustomGround(SceneObject ground)
    {
        OnWater();
        IsOnCustomGround = true;
        CustomGroundSlowingDownPercentage = ground.GetComponent<CustomGround>() is { OverrideWaterSlowDown: true } own
            ? own.OverridedWaterSlowDownEffect
            : CustomGround.DEFAULT_WATER_SLOWING_EFFECT_01;
    }

    internal void HitDeadlyGround()
    {
        if (_ghost is not null) _ghost.SetDeathAfterFinished();
        else Bike!.SetWeelCollisionOnDeadlyStuff();
    }

    void NoticeWater(Collider other)
    {
        if (other.SceneObject.Tag == "water") _water = other.SceneObject;
    }

    void SlideWithoutGrip(ref ContactPair pair)
    {
        pair.StaticFriction = pair.DynamicFriction = pair.Bounciness = 0;
        if (_speedAfterLastStep > SeparatedContactsCountUpToSpeed) pair.IgnoreSeparated = true;
    }

    /// <summary>The wheel breaks off and tumbles on by itself, as the shape that the player sees.</summary>
    void OnPlayerDied()
    {
        if (!Enabled) return; // a finished ghost dies again with everything that it hits
        _onWheelDestroyed.Raise();
        Enabled = false;

        var velocity = BikeBody.Velocity;
        Transform.SetParent(null);
        Body.Teleport(VisualTransform.Position, VisualTransform.Rotation);
        VisualTransform.SetParent(Transform, keepWorldPose: false);
        VisualTransform.LocalPosition = Vector3.Zero;
        VisualTransform.LocalRotation = Quaternion.Identity;

        GetComponent<SuspensionJoint>()?.DestroyNow();
        Collider.DestroyNow();
        foreach (var part in SceneObject.GetComponentsInChildren<MeshRenderer>())
        {
            if (part is not { Enabled: true, Mesh: not null }) continue;
            part.SceneObject.AddComponent<MeshCollider>(c => (c.Mesh, c.IsConvex) = (part.Mesh, true));
            part.SceneObject.Layer = IsGhost ? Layers.Ghosts : Layers.Bike;
        }
        Body.Velocity = velocity;
        Body.AngularVelocity += Helpers.RandomUnitVector * SpinWhenBrokenOff;
    }

    void OnPlayerDestroyed() => SceneObject.Destroy();
}
