namespace Brackenride;

/// <summary>A bird that sits by the track and flies off when the bike comes. A respawn brings it back.</summary>
public sealed class GullController : Component
{
    /// <summary>Otherwise it only sits there.</summary>
    public bool IsGroundGull = true;

    public GroundParameters GroundParams = new();

    Animator? _animator;
    Vector3 _initPosition, _direction = Vector3.UnitY;
    Quaternion _initRotation, _targetRotation;
    bool _hasTriggered, _isFlying;
    float _timer, _velocityFactor = 1;

    /// <summary>How it takes off.</summary>
    public sealed record GroundParameters
    {
        /// <summary>It flies the way of the transform's forward axis instead of one that it draws.</summary>
        public bool OverrideFlyAwayDirection;
        public Transform? FlyAwayDirection;

        /// <summary>Degrees from straight up, about two axes.</summary>
        public float FlyAwayMaxDeltaAngle = 30;

        /// <summary>m/s.</summary>
        public float FlyAwaySpeed = 10;

        /// <summary>The share of its speed over the seconds that it takes to gain it.</summary>
        public AnimationCurve? AccelerationCurve;
        public float AccelerationTime;

        /// <summary>Degrees a second.</summary>
        public float RotateSpeed = 60;
    }

    public void Trigger()
    {
        _hasTriggered = _isFlying = true;
        _direction = GroundParams is { OverrideFlyAwayDirection: true, FlyAwayDirection: { } way }
            ? way.Forward
            : Vector3.Transform(Vector3.UnitY,
                Rotations.Euler(Helpers.Random(GroundParams.FlyAwayMaxDeltaAngle), Helpers.Random(GroundParams.FlyAwayMaxDeltaAngle), 0));
        // Birds are modelled with their beak to the back.
        _targetRotation = Rotations.Look(-_direction, Vector3.UnitY);
        SetFlyAway();
    }

    /// <summary>Each bird of a flock takes off in its own moment, and is a little faster or slower than the next.</summary>
    public void FloggTrigger(float delay, float velocityFactor)
    {
        _velocityFactor = velocityFactor;
        StartRoutine(LateTriggerRoutine(delay));
    }

    /// <param name="delay">Seconds.</param>
    public IEnumerator<Wait?> LateTriggerRoutine(float delay)
    {
        yield return Wait.Seconds(delay);
        Trigger();
    }

    public void SetFlyAway() => SetTrigger("fly");

    public void SetOnGround() => SetTrigger("ground");

    public void SetTrigger(string name) => _animator?.SetTrigger(name);

    protected override void OnStart()
    {
        (_initPosition, _initRotation) = (Transform.Position, Transform.Rotation);
        _animator = GetComponentInChildren<Animator>();
        LevelController.Instance.OnCheckpointActivated += SitDown;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (IsGroundGull && !_hasTriggered && Helpers.IsBike(other)) Trigger();
    }

    protected override void OnUpdate()
    {
        if (!IsGroundGull || !_isFlying) return;

        _timer += Time.Delta;
        var speed = GroundParams.FlyAwaySpeed * _velocityFactor;
        if (_timer < GroundParams.AccelerationTime && GroundParams.AccelerationCurve is { } curve)
            speed *= curve.Evaluate(_timer / GroundParams.AccelerationTime);
        Transform.SetPose(Transform.Position + _direction * (speed * Time.Delta),
            Transform.Rotation.MoveTowards(_targetRotation, GroundParams.RotateSpeed * Time.Delta));
    }

    void SitDown()
    {
        _hasTriggered = _isFlying = false;
        _timer = 0;
        Transform.SetPose(_initPosition, _initRotation);
        SetOnGround();
    }
}
