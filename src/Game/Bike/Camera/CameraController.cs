namespace Brackenride;

/// <summary>
/// Directs the picture of a ride: follows the bike from its side, farther away the faster it is, and gives way to the cameras of zones,
/// goal and crashes. It sits on the object of the real camera.
/// </summary>
public sealed partial class CameraController : Component
{
    const int BaseCarCameraPriority = 15;
    const int CartCarCameraPriority = 16;
    const int InsideCameraZonePriority = 20;
    const int RagdollCameraPriority = 30;
    const int GoalCameraZonePriority = 45;

    /// <summary>Degrees by which the picture may widen in one frame.</summary>
    const float FovStep = 0.5f;

    public Camera cam = null!;
    public VirtualCamera BikeCam = null!;
    public SceneObject? SnowEffect;
    public BikeController? BikeToFollow;

    /// <summary>Metres.</summary>
    public float FarClippingPlane = 1000;
    public float NearClipPlane = 0.1f;

    /// <summary>Vertical degrees at rest and at full speed.</summary>
    public float MinFov = 40, MaxFov = 60;

    public float SpeedToReachMaxFovKMH = 100;

    /// <summary>Metres to the side of the bike at rest and at full speed.</summary>
    public float MinFollowOffsetX = 4.5f, MaxFollowOffsetX = 9;

    /// <summary>Metres that the camera looks ahead at rest and at full speed.</summary>
    public float MinAimOffsetZ = 1.6f, MaxAimOffsetZ = 4;

    /// <summary>Metres per second at which these offsets change.</summary>
    public float MaxOffsetChengeSpeedd = 1;

    /// <summary>Amplitude gain, seconds.</summary>
    public float ShakeIntensityMax = 10, ShakeDuration = 0.1f;

    /// <summary>Degrees that the camera turns at most to watch a crash.</summary>
    public float MaxDeadAngle = 50;

    readonly Listeners<Transform> _onNewTargetSet = new();
    readonly List<VirtualCamera> _currentCameras = [];
    CameraBrain _brain = null!;
    Transform _target = null!;
    Transform? _replayBike;
    float _originalBlendTime = 1.5f, _currentBlendTime = 1.5f;
    float _originalOffsetY, _originalOffsetZ, _originalAimOffsetY;
    float _lastFov = 40;

    public static CameraController? Instance { get => field.IfExists(); private set; }

    public Camera Camera => cam;

    public float GetFarClippingPlane => FarClippingPlane;

    /// <summary>Raised with the point that the camera watches after a crash.</summary>
    public event Action<Transform> OnNewTargetSet { add => _onNewTargetSet.Add(value); remove => _onNewTargetSet.Remove(value); }

    FollowStage Follow => BikeCam.FollowStage!;

    AimStage Aim => BikeCam.AimStage!;

    /// <summary>Off while menus are shown.</summary>
    public void SetGameCameraEnabled(bool isEnabled) => SceneObject.SetActive(isEnabled);

    public void ToggleSnowEffect(bool enabled) => SnowEffect?.SetActive(enabled);

    public void SetTarget(Transform target) => BikeCam.LookAt = BikeCam.Follow = target;

    public void ClearTarget()
    {
        BikeCam.Follow = _target;
        BikeCam.LookAt = BikeToFollow?.Transform;
    }

    /// <summary>Follows a recorded bike instead of the player's.</summary>
    public void SetReplayBike(Transform target)
    {
        StopDeathLook();
        PlaceBikeCamera(target);
        BikeCam.Follow = BikeCam.LookAt = _replayBike = target;
        BikeCam.Priority = BaseCarCameraPriority;
        StopAllRoutines();
        StartRoutine(Snap(restoreBlend: true));
    }

    public void ShakeCamera01(float intensity01, float time = -1) => ShakeCamera(ShakeIntensityMax * intensity01, time);

    public void ShakeCamera(float intensity, float time = -1)
    {
        if (_brain.ActiveVirtualCamera.IfExists()?.Noise is { } noise) StartRoutine(Shake(noise, intensity, time < 0 ? ShakeDuration : time));
    }

    protected override void OnCreate()
    {
        Instance = this;
        Statics.ResetWithHost(static () => Instance = null);
        _brain = GetComponent<CameraBrain>()!;
        _originalBlendTime = _currentBlendTime = _brain.DefaultBlendTime;
    }

    protected override void OnEnable() => BikeCam.SceneObject.SetActive(true);

    protected override void OnDisable()
    {
        if (BikeCam.Exists()) BikeCam.SceneObject.SetActive(false);
    }

    protected override void OnStart()
    {
        _originalOffsetY = Follow.Offset.Y;
        _originalOffsetZ = Follow.Offset.Z;
        _originalAimOffsetY = Aim.TrackedObjectOffset.Y;
        _target = new SceneObject("CameraTarget").Transform;

        var level = LevelController.Instance;
        BikeToFollow = level.PlayerBike;
        if (BikeToFollow is not null) OnPlayerBikeSet();
        level.OnPlayerBikeSet += OnPlayerBikeSet;
        level.OnGameFinished += OnGameFinished;

        _brain.CameraActivated += OnCameraActivated;
        SetClipPlanes(BikeCam);
        BikeCam.Transform.SetParent(null);
    }

    protected override void OnDestroy()
    {
        if (BikeCam.Exists()) BikeCam.SceneObject.Destroy();
        // What is made during a ride doesn't go with the level by itself.
        _target.IfExists()?.SceneObject.Destroy();
        _deadTarget.IfExists()?.SceneObject.Destroy();
    }

    protected override void OnUpdate()
    {
        if (LevelController.Instance.GameState == GameState.Null) return;
        if ((_replayBike.IfExists() ?? BikeToFollow.IfExists()?.Transform) is { } followed) _target.Position = followed.Position;
        UpdateSpeedEffects();
        UpdateDeathLook();
        UpdateTerrainClearance();
    }

    void UpdateSpeedEffects()
    {
        var run = LevelController.Instance;
        // The bike of a watched drive never dies itself.
        if (run.PlayerBike is not { IsAlive: true } bike || run.ReplayGhost is { IsAlive: false }) return;

        var zone = _cameraOffsetZone;
        var speed = (bike.SpeedKMH / SpeedToReachMaxFovKMH).Clamp01();
        var fov = float.Lerp(MinFov, MaxFov, speed) + (zone?.GetFovOffset ?? 0);
        _lastFov = Math.Abs(fov - _lastFov) > FovStep ? _lastFov + MathF.CopySign(FovStep, fov - _lastFov) : fov;
        BikeCam.FieldOfView = _lastFov;

        var step = Time.Delta * (zone is { GetShouldOverrideOffsetChangeSpeed: true } ? zone.GetOverridedOffsetChangeSpeed : MaxOffsetChengeSpeedd);
        var follow = new Vector3(
            float.Lerp(MinFollowOffsetX, MaxFollowOffsetX, speed) + (zone?.GetFollowOffsetX ?? 0),
            _originalOffsetY + _offsetDeltaY + (zone?.GetFollowOffsetY ?? 0),
            _originalOffsetZ + (zone?.GetFollowOffsetZ ?? 0));
        Follow.Offset = Vectors.MoveTowards(Follow.Offset, follow, step);

        var aim = new Vector3(
            Aim.TrackedObjectOffset.X,
            zone?.GetAimOffsetY ?? _originalAimOffsetY,
            float.Lerp(MinAimOffsetZ, MaxAimOffsetZ, speed) + (zone?.GetAimOffsetZ ?? 0));
        Aim.TrackedObjectOffset = Vectors.MoveTowards(Aim.TrackedObjectOffset, aim, step);
    }

    /// <summary>A bike has come into the level, at the start or after a crash: everything turns to it at once.</summary>
    void OnPlayerBikeSet()
    {
        BikeCam.Priority = BaseCarCameraPriority;
        if (LevelController.Instance.IsReplay) return;

        BikeToFollow = LevelController.Instance.PlayerBike!;
        _target.Position = BikeToFollow.Position;
        PlaceBikeCamera(BikeToFollow.Transform);
        BikeCam.Follow = BikeCam.LookAt = BikeToFollow.BikeLevel?.Transform;
        DropAllCameras();
        if (IsActiveAndEnabled) StartRoutine(Snap(restoreBlend: false));
        BikeCam.Priority = BaseCarCameraPriority;
        StopDeathLook();
    }

    void OnGameFinished() => BikeCam.Follow = null;

    void PlaceBikeCamera(Transform target)
    {
        var position = target.TransformPoint(Follow.Offset);
        BikeCam.Transform.SetPose(position, Rotations.Look(target.Position - position));
    }

    void SetClipPlanes(VirtualCamera? camera)
    {
        if (!camera.Exists()) return;
        camera.NearClipPlane = NearClipPlane;
        camera.FarClipPlane = FarClippingPlane;
    }

    static IEnumerator<Wait?> Shake(CameraNoise noise, float intensity, float seconds)
    {
        noise.AmplitudeGain = intensity;
        yield return Wait.Seconds(seconds);
        noise.AmplitudeGain = 0;
    }
}
