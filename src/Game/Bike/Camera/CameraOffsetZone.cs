namespace Brackenride;

/// <summary>A place from which the ride is seen with other offsets: farther away over a canyon, lower under a bridge.</summary>
public sealed class CameraOffsetZone : Component
{
    /// <summary>Metres that are added to where the camera follows from.</summary>
    public float FollowOffsetX = 5, FollowOffsetY, FollowOffsetZ;

    /// <summary>Metres: the height at which the camera looks, and what is added to how far it looks ahead.</summary>
    public float AimOffsetY, AimOffsetZ;

    /// <summary>Degrees.</summary>
    public float FovOffset;

    /// <summary>Seconds.</summary>
    public float EnterTime = 1.5f, ExitTime = 1.5f;

    public bool ShouldOverrideOffsetChangeSpeed;

    /// <summary>Metres per second.</summary>
    public float OverridedOffsetChangeSpeed = 10;

    Routine? _blend;
    bool _isEnabled;
    float _timer;

    public float GetFollowOffsetX => FollowOffsetX * T01;
    public float GetFollowOffsetY => FollowOffsetY * T01;
    public float GetFollowOffsetZ => FollowOffsetZ * T01;
    public float GetAimOffsetY => AimOffsetY * T01;
    public float GetAimOffsetZ => AimOffsetZ * T01;
    public float GetFovOffset => FovOffset * T01;
    public bool GetShouldOverrideOffsetChangeSpeed => ShouldOverrideOffsetChangeSpeed;
    public float GetOverridedOffsetChangeSpeed => OverridedOffsetChangeSpeed;

    float T01 => _isEnabled
        ? EnterTime <= 0.001f ? 1 : _timer / EnterTime
        : ExitTime <= 0.001f ? 1 : (ExitTime - _timer) / ExitTime;

    protected override void OnStart() => LevelController.Instance.OnCheckpointActivated += ToggleOff;

    protected override void OnDestroy() => CameraController.Instance?.SetCameraOffsetZoneExit(this);

    protected override void OnTriggerEnter(Collider other)
    {
        if (IsLivingBike(other) && !_isEnabled) Toggle(true);
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (IsLivingBike(other)) ToggleOff();
    }

    static bool IsLivingBike(Collider other) => Helpers.GetBike(other) is { IsAlive: true };

    void ToggleOff()
    {
        if (_isEnabled) Toggle(false);
    }

    void Toggle(bool on)
    {
        _isEnabled = on;
        if (on) CameraController.Instance?.SetCameraOffsetZoneEnter(this);
        StopRoutine(_blend);
        _blend = StartRoutine(Blend(on ? EnterTime : ExitTime));
    }

    IEnumerator<Wait?> Blend(float seconds)
    {
        _timer = 0;
        while (_timer < seconds)
        {
            yield return null;
            _timer = Math.Min(_timer + Time.Delta, seconds);
        }
        if (!_isEnabled) CameraController.Instance?.SetCameraOffsetZoneExit(this);
    }
}
