namespace Brackenride;

/// <summary>
/// Seats the rider: hips and back go where their constraints lead them, hands and feet hold on to the bike, and the eyes stay on the track.
/// Switched off, it leaves the joints to clips or to the laws of mechanics.
/// </summary>
[RunOrder(RiderOrder.Rig)]
public sealed class RiderRig : Component
{
    readonly RiderPose _pose = RiderSeat.Pose();

    internal Transform[] Joints = [];

    float _seatHeight;

    public PositionConstraint? Hips;

    /// <summary>Lower back, then chest.</summary>
    public AimConstraint[] Back = [];

    /// <summary>What hands and feet reach for; without them they stay where the standard bike has its grips and pegs.</summary>
    public Transform? LeftHandTarget, RightHandTarget, LeftFootTarget, RightFootTarget;

    /// <summary>Degrees that the head looks up from the way in which the bike points.</summary>
    public float GazePitch;

    /// <summary>Degrees that the whole back leans forward on top of where its constraints lead it.</summary>
    public float Lean;

    /// <summary>Moves the hips on top of their constraint: metres right, up and forward.</summary>
    public Vector3 Sway;

    public Transform this[RiderJoint joint] => Joints[(int)joint];

    /// <summary>Places all joints at once.</summary>
    public void Solve()
    {
        Matrix4x4.Invert(Transform.LocalToWorld, out var toRider);
        var back = Quaternion.Inverse(Transform.Rotation);
        var lean = Rotations.Euler(Lean, 0, 0);
        _pose.Hips = (Hips?.Position ?? RiderSeat.IdleHips) + Sway;
        // He bounces as a whole, and his hips on top of that: only the sum tells how far he is from his seat.
        var bounce = Transform.LocalPosition.Y - _seatHeight;
        _pose.Hips.Y = RiderSeat.HipHeight(_pose.Hips.Y + bounce) - bounce;
        _pose.LowerBack = Vector3.Transform(Back.Length > 0 ? Direction(Back[0]) : RiderSeat.Leaning(RiderSeat.LowerLean), lean);
        _pose.UpperBack = Vector3.Transform(Back.Length > 1 ? Direction(Back[1]) : RiderSeat.Leaning(RiderSeat.UpperLean), lean);
        _pose.Gaze = Rotations.Euler(-GazePitch, 0, 0);
        Follow(LeftHandTarget, ref _pose.LeftGrip);
        Follow(RightHandTarget, ref _pose.RightGrip);
        Follow(LeftFootTarget, ref _pose.LeftPeg);
        Follow(RightFootTarget, ref _pose.RightPeg);
        _pose.Solve();
        _pose.ApplyTo(Joints);

        Vector3 Direction(AimConstraint aim) => Vector3.Transform(aim.Target.Position - aim.ConstrainedObject.Position, back).Normalised();

        void Follow(Transform? target, ref JointPose spot)
        {
            if (target is not null) spot = new JointPose(Vector3.Transform(target.Position, toRider), back * target.Rotation);
        }
    }

    protected override void OnStart()
    {
        _seatHeight = Transform.LocalPosition.Y;
        Solve();
    }

    protected override void OnLateUpdate() => Solve();
}
