namespace Brackenride;

// Which virtual camera is shown, and how the picture passes from one to the next.
public sealed partial class CameraController
{
    Routine? _temporaryTimeRoutine;
    bool _isResetting;
    Vector3 _followDamping;
    float _horizontalDamping, _verticalDamping;

    /// <summary>Raises a camera above the bike's, until it is dropped or another bike comes.</summary>
    public void SetVirtualCamera(VirtualCamera camera, VirtualCameraType type, float? customEnterTime = null, int? customPriority = null)
    {
        if (_currentCameras.Contains(camera)) return;
        var priority = customPriority ?? GetPriority(type);
        if (!_isResetting && customEnterTime is { } enterTime && TopPriority < priority) SetTemporaryTime(enterTime);
        camera.SceneObject.SetActive(true);
        camera.Priority = priority;
        _currentCameras.Add(camera);
    }

    /// <summary>Drops a camera; it stays switched on until the picture has left it.</summary>
    public void DisableVirtualCamera(VirtualCamera camera, float? customExitTime = null)
    {
        camera.Priority = 0;
        if (!_currentCameras.Remove(camera))
        {
            camera.SceneObject.SetActive(false);
            return;
        }
        if (!_isResetting && customExitTime is { } exitTime) SetTemporaryTime(exitTime);
        StartRoutine(SwitchOffLater(camera, _currentBlendTime));
    }

    /// <summary>Forgets whatever is under way: shakes, blend times, cameras that wait to be switched off.</summary>
    public void EndlessReset()
    {
        StopAllRoutines();
        if (BikeToFollow.Exists()) _target.Position = BikeToFollow.Position;
    }

    public void OnCameraActivated(VirtualCamera? incoming, VirtualCamera? outgoing)
    {
        if (incoming is not null && incoming == outgoing)
        {
            incoming.SceneObject.SetActive(false);
            incoming.SceneObject.SetActive(true);
        }
        SetClipPlanes(incoming);
        SetClipPlanes(outgoing);
    }

    int TopPriority
    {
        get
        {
            var top = BaseCarCameraPriority;
            foreach (var camera in _currentCameras)
                if (camera.Exists()) top = Math.Max(top, camera.Priority);
            return top;
        }
    }

    static int GetPriority(VirtualCameraType type)
    {
        switch (type)
        {
            case VirtualCameraType.Start: return CartCarCameraPriority;
            case VirtualCameraType.Car: return BaseCarCameraPriority;
            case VirtualCameraType.CameraZone: return InsideCameraZonePriority;
            case VirtualCameraType.Death or VirtualCameraType.Goal: return GoalCameraZonePriority;
            default:
                Log.Error("??");
                return BaseCarCameraPriority;
        }
    }

    void DropAllCameras()
    {
        StopAllRoutines();
        foreach (var camera in _currentCameras)
        {
            if (!camera.Exists()) continue;
            camera.Priority = 0;
            camera.SceneObject.SetActive(false);
        }
        _currentCameras.Clear();
        if (BikeToFollow.Exists()) _target.Position = BikeToFollow.Position;
        if (IsActiveAndEnabled) StartRoutine(ResetBlend());
    }

    void SetBlendTime(float seconds) => _brain.DefaultBlendTime = _currentBlendTime = seconds;

    void SetTemporaryTime(float seconds)
    {
        if (_isResetting)
        {
            Log.Error("don't do this!");
            return;
        }
        StopRoutine(_temporaryTimeRoutine);
        _temporaryTimeRoutine = StartRoutine(TemporaryTime(seconds));
    }

    IEnumerator<Wait?> TemporaryTime(float seconds)
    {
        SetBlendTime(seconds);
        yield return Wait.Seconds(seconds);
        SetBlendTime(_originalBlendTime);
    }

    IEnumerator<Wait?> SwitchOffLater(VirtualCamera camera, float seconds)
    {
        yield return Wait.Seconds(seconds);
        if (camera.Exists() && !_currentCameras.Contains(camera)) camera.SceneObject.SetActive(false);
    }

    /// <summary>For two frames a new camera is shown at once, not blended to.</summary>
    IEnumerator<Wait?> ResetBlend()
    {
        _isResetting = true;
        SetBlendTime(0);
        yield return null;
        yield return null;
        SetBlendTime(_originalBlendTime);
        _isResetting = false;
    }

    /// <summary>For a moment the bike's camera follows stiffly, so that it doesn't swing over from where the last bike was.</summary>
    IEnumerator<Wait?> Snap(bool restoreBlend)
    {
        RememberDamping();
        SetDamping(Vector3.Zero, 0, 0);
        _brain.DefaultBlendTime = 0;
        yield return null;
        yield return Wait.Seconds(0.1f);
        SetDamping(_followDamping, _horizontalDamping, _verticalDamping);
        if (restoreBlend) _brain.DefaultBlendTime = _originalBlendTime;
    }

    /// <summary>How the bike's camera was built to follow, before anything stiffens it.</summary>
    void RememberDamping()
    {
        if (Math.Abs(_followDamping.Y) >= 0.001f) return;
        _followDamping = Follow.Damping;
        (_horizontalDamping, _verticalDamping) = (Aim.HorizontalDamping, Aim.VerticalDamping);
    }

    void SetDamping(Vector3 follow, float horizontal, float vertical)
    {
        Follow.Damping = follow;
        Aim.HorizontalDamping = horizontal;
        Aim.VerticalDamping = vertical;
    }
}
