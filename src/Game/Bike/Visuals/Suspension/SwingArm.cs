namespace Brackenride;

/// <summary>Turns the swing arm so that it points at its wheel.</summary>
[RunOrder(RiderOrder.MovingParts)]
public sealed class SwingArm : Component
{
    /// <summary>The arm's own angle when its wheel lies straight above it, in degrees.</summary>
    public float DeltaAngle = -10;

    public bool UseFrontWheel;

    BikeController? _bike;
    IGhostRider? _ghost;
    Transform _rearWheelTransform = null!;

    Vector3 Up => _ghost is not null ? _ghost.Rigidbody.Transform.Up : _bike!.Up;

    public float GetDeltaAngle() => DeltaAngle;

    public bool GetUseFrontWheel() => UseFrontWheel;

    public void CopyValuesFromAnotherSwingArm(SwingArm other) => (DeltaAngle, UseFrontWheel) = (other.DeltaAngle, other.UseFrontWheel);

    public void OnPlayerDied() => Enabled = false;

    protected override void OnStart()
    {
        _bike = GetComponentInParent<BikeController>();
        _ghost = GetComponentInParent<IGhostRider>();
        if (_ghost is not null)
        {
            _rearWheelTransform = UseFrontWheel ? _ghost.FrontWheelTransform : _ghost.RearWheelTransform;
            _ghost.OnGhostDied += OnPlayerDied;
        }
        else if (_bike is not null)
        {
            _rearWheelTransform = UseFrontWheel ? _bike.GetFrontVisualWheel() : _bike.GetRearVisualWheel();
            _bike.OnPlayerDied += OnPlayerDied;
        }
        else Enabled = false;
    }

    protected override void OnLateUpdate()
    {
        var angle = Vectors.SignedAngle(Up, _rearWheelTransform.Position - Transform.Position, -Transform.Right);
        Transform.LocalRotation = Rotations.Euler(DeltaAngle - angle, 0, 0);
    }

    protected override void OnDestroy() => StopListening(_ghost, _bike, OnPlayerDied);

    /// <summary>Whichever of the two is still there forgets the listener.</summary>
    internal static void StopListening(IGhostRider? ghost, BikeController? bike, Action listener)
    {
        if (ghost is not null and not EngineObject { IsDestroyed: true }) ghost.OnGhostDied -= listener;
        else if (bike.IsAlive()) bike.OnPlayerDied -= listener;
    }
}
