namespace Brackenride;

// After a crash the camera comes to rest and watches the falling rider.
public sealed partial class CameraController
{
    Transform? _deadTarget, _ragdoll;
    Vector3 _deadForward;
    bool _isWatchingDeath;

    public void SetNewTarget(Transform target)
    {
        BikeCam.Priority = RagdollCameraPriority;
        _ragdoll = target;
        _isWatchingDeath = true;
        _deadForward = BikeCam.Transform.Forward;
        _deadTarget = new SceneObject("DeadTarget").Transform;
        _deadTarget.Position = target.Position;
        BikeCam.Follow = null;
        BikeCam.LookAt = _deadTarget;
        _onNewTargetSet.Raise(_deadTarget);
    }

    /// <summary>The rider may fly farther round than the camera is ready to turn; then it looks as far as it does.</summary>
    void UpdateDeathLook()
    {
        if (!_isWatchingDeath || !_ragdoll.Exists() || !_deadTarget.Exists()) return;
        var eye = BikeCam.Transform.Position;
        var way = _ragdoll.Position - eye;
        var angle = Vectors.Angle(_deadForward, way);
        if (angle > MaxDeadAngle)
        {
            var turn = Rotations.AngleAxis(MaxDeadAngle, Vector3.Cross(_deadForward, way));
            way = Vector3.Transform(_deadForward, turn).Normalised() * way.Length();
        }
        _deadTarget.Position = eye + way;
    }

    void StopDeathLook()
    {
        _isWatchingDeath = false;
        _deadTarget.IfExists()?.SceneObject.Destroy();
        _deadTarget = null;
    }
}
