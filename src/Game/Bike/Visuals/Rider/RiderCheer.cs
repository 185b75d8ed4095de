namespace Brackenride;

/// <summary>Lets the rider throw up a fist: at the goal, and wherever a level gives him reason to shout.</summary>
[RunOrder(RiderOrder.Lean)]
public sealed class RiderCheer : Component
{
    const float SecondsToRaise = 0.22f, PumpsPerSecond = 2.2f, PumpHeight = 0.09f;

    /// <summary>As seen from the shoulder: aside, up and forward.</summary>
    static readonly Vector3 _up = new(-0.14f, 0.40f, 0.10f);

    RiderRig _rig = null!;
    BikeController? _bike;

    /// <summary>The recorded drive that he sits on, if it is one.</summary>
    IGhostBike? _ghost;
    Transform _grip = null!, _fist = null!;
    float _raised, _until;

    public void Cheer(float seconds) => _until = Time.Now + seconds;

    protected override void OnStart()
    {
        _rig = GetComponent<RiderRig>()!;
        _ghost = GetComponentInParent<IGhostBike>();
        _bike = _ghost is null ? GetComponentInParent<BikeController>() : null;
        if ((_bike is null && _ghost is null) || _rig.LeftHandTarget is not { } grip)
        {
            Enabled = false;
            return;
        }
        _grip = grip;
        _fist = new SceneObject("Fist", Transform).Transform;
    }

    protected override void OnLateUpdate()
    {
        var isCheering = _ghost?.IsFinished ?? _bike is { IsAlive: true } && (_bike.IsGoalReached || Time.Now < _until);
        if (!isCheering && _raised == 0) return;

        _raised = Math.Clamp(_raised + (isCheering ? Time.Delta : -Time.Delta) / SecondsToRaise, 0, 1);
        _rig.LeftHandTarget = _raised > 0 ? _fist : _grip;
        var share = _raised * _raised * (3 - 2 * _raised);
        var pump = PumpHeight * MathF.Sin(Time.Now * PumpsPerSecond * MathF.Tau);
        var top = _rig[RiderJoint.LeftShoulder].Position + Vector3.Transform(_up + Vector3.UnitY * pump, Transform.Rotation);
        _fist.SetPose(Vector3.Lerp(_grip.Position, top, share), Quaternion.Slerp(_grip.Rotation, Transform.Rotation * Rotations.Euler(-75, 0, 0), share));
    }
}
