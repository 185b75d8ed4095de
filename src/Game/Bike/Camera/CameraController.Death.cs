namespace Brackenride;

// After a crash the camera stays where it is and watches the falling rider.
public sealed partial class CameraController
{
    Transform? _deadTarget, _ragdoll;
    Vector3 _deadPosition, _deadForward;
    bool _isWatchingDeath;

    public void SetNewTarget(Transform target)
    {
        BikeCam.Priority = RagdollCameraPriority;
        _ragdoll = target;
        _isWatchingDeath = true;
        _deadPosition = BikeCam.Transform.Position;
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
        if (!_isWatchingDeath || !_ragdoll.IsAlive() || !_deadTarget.IsAlive()) return;
        var way = _ragdoll.Position - _deadPosition;
        var angle = Vectors.Angle(_deadForward, way);
        if (angle > MaxDeadAngle)
        {
            var turn = Rotations.AngleAxis(MaxDeadAngle, Vector3.Cross(_deadForward, way));
            way = Vector3.Transform(_deadForward, turn).Normalised() * way.Length();
        }
        _deadTarget.Position = _deadPosition + way;
    }

    void StopDeathLook()
    {
        _isWatchingDeath = false;
        _deadTarget.Alive()?.SceneObject.Destroy();
        _deadTarget = null;
    }
}
