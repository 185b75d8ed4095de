using Ease = Brackenride.EasingFunction.Ease;

namespace Brackenride;

/// <summary>A place that is filmed by a camera of its own, as long as the living rider is in it.</summary>
public sealed class CameraZone : Component
{
    /// <summary>Seconds.</summary>
    const float DefaultBlendTime = 1.5f, SecondsBetweenChecks = 1;

    /// <summary>Metres beyond its own size at which a bike has certainly left the zone.</summary>
    const float FarAway = 10;

    public bool ShouldFollowPlayer, ShouldLookAtPlayer;
    public VirtualCamera Cam = null!;

    /// <summary>Metres from the bike to what the camera looks at, when the zone has been entered for a while.</summary>
    public Vector3 AimOffset;

    public Ease AimEasing = Ease.EaseInOutCubic;

    /// <summary>Metres above the bike of what the camera follows.</summary>
    public float OffsetY;

    /// <summary>Seconds, where they are to be used.</summary>
    public bool UseCustomExitBlendTime, UseCustomEnterBlendTime;
    public float CustomExitTime = 1.5f, CustomEnterTime = 1.5f;

    public bool UseCustomPriority;
    public int CustomPriority = 20;

    Transform _followTarget = null!, _aimTarget = null!;
    Collider _ownCollider = null!;
    bool _playerHasEntered, isChangingOffset, isEnabled;
    float timer;

    protected override void OnStart()
    {
        Cam.Priority = 0;
        _ownCollider = GetComponent<Collider>()!;
        Cam.SceneObject.SetActive(false);
        var run = LevelController.Instance;
        run.OnPlayerBikeSet += OnPlayerBikeSet;
        if (CameraController.Instance is { } director)
        {
            director.OnNewTargetSet += WatchCrash;
            Cam.FarClipPlane = director.FarClippingPlane;
        }
        _followTarget = new SceneObject("FollowTarget", Transform).Transform;
        _aimTarget = new SceneObject("AimTarget", Transform).Transform;
        SetTargets();
        if (run.PlayerBike is not null) OnPlayerBikeSet();
        StartRoutine(NoticeLostBikes());
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (Helpers.GetBike(other) is not { IsAlive: true }) return;
        Raise();
        _playerHasEntered = true;
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (Helpers.GetBike(other) is { IsAlive: true }) Drop();
    }

    protected override void OnLateUpdate()
    {
        if (LevelController.Instance is not { } run
            || (run.PlayerBike?.Position ?? (run.IsReplay ? run.Ghost?.Rigidbody.Transform.Position : null)) is not { } bike) return;
        _followTarget.Position = bike + Vector3.UnitY * OffsetY;
        _aimTarget.Position = bike + AimOffset * AimShare();
    }

    void Raise()
    {
        if (isEnabled) return;
        (timer, isChangingOffset, isEnabled) = (0, true, true);
        CameraController.Instance?.SetVirtualCamera(Cam, VirtualCameraType.CameraZone,
            UseCustomEnterBlendTime ? CustomEnterTime : null, UseCustomPriority ? CustomPriority : null);
    }

    void Drop()
    {
        (timer, isChangingOffset, isEnabled, _playerHasEntered) = (0, true, false, false);
        CameraController.Instance?.DisableVirtualCamera(Cam, UseCustomExitBlendTime ? CustomExitTime : null);
    }

    /// <summary>The director has dropped all cameras for the new bike. Where that comes up inside the zone, it is noticed as any other.</summary>
    void OnPlayerBikeSet()
    {
        SetTargets();
        isEnabled = false;
        if (!_ownCollider.IsPointInside(LevelController.Instance.PlayerBike!.Position)) isChangingOffset = false;
    }

    void SetTargets()
    {
        if (ShouldFollowPlayer) Cam.Follow = _followTarget;
        if (ShouldLookAtPlayer) Cam.LookAt = _aimTarget;
    }

    void WatchCrash(Transform target)
    {
        Cam.Follow = null;
        if (ShouldLookAtPlayer) Cam.LookAt = target;
    }

    /// <summary>A bike that something has carried off doesn't say that it leaves.</summary>
    IEnumerator<Wait?> NoticeLostBikes()
    {
        while (true)
        {
            yield return Wait.Seconds(SecondsBetweenChecks);
            if (!_playerHasEntered || LevelController.Instance.PlayerBike is not { } bike) continue;
            var size = _ownCollider.Bounds.Size;
            var reach = Math.Max(size.X, Math.Max(size.Y, size.Z)) + FarAway;
            if (Vector3.Distance(bike.Position, _ownCollider.Bounds.Center) > reach) Drop();
        }
    }

    float AimShare()
    {
        if (!isChangingOffset) return isEnabled ? 1 : 0;
        timer += Time.Delta;
        var seconds = isEnabled && UseCustomEnterBlendTime ? CustomEnterTime : !isEnabled && UseCustomExitBlendTime ? CustomExitTime : DefaultBlendTime;
        isChangingOffset = timer <= seconds;
        var share = isChangingOffset ? timer / seconds : 1;
        return EasingFunction.Ease01(AimEasing, isEnabled ? share : 1 - share);
    }
}
