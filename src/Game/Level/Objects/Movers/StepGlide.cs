namespace Brackenride;

/// <summary>Lets what moves in physics steps glide over the screen between them, as the bike on it does. Steps see its true place.</summary>
[RunOrder(BikeOrder.Glides)]
public sealed class StepGlide : Component
{
    (Vector3 Position, Quaternion Rotation) _before, _now, _shown;
    bool _isShown;

    (Vector3 Position, Quaternion Rotation) Pose
    {
        get => (Transform.LocalPosition, Transform.LocalRotation);
        set => Transform.SetLocalPose(value.Position, value.Rotation);
    }

    protected override void OnPhysicsStep()
    {
        ShowTruth();
        _before = Pose;
    }

    protected override void OnUpdate()
    {
        if (Host.Current is not { HasWindow: true }) return;

        ShowTruth();
        _now = Pose;
        if (_before == _now) return;
        Pose = (Vector3.Lerp(_before.Position, _now.Position, FrameLoop.StepFraction),
            Quaternion.Slerp(_before.Rotation, _now.Rotation, FrameLoop.StepFraction));
        (_shown, _isShown) = (Pose, true);
    }

    /// <summary>Unless it was put elsewhere meanwhile, as by a respawn.</summary>
    void ShowTruth()
    {
        if (_isShown && Pose == _shown) Pose = _now;
        else if (_isShown) _before = Pose;
        _isShown = false;
    }
}
