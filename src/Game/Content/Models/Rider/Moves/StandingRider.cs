/*
 * Keeps a rider on his feet by way of handles, plain scene objects that clips can move in place of
 * his joints. OnCreate switches the seating rig off, makes one handle for each RiderHandle and
 * sets them to a stance; from then on OnLateUpdate has Solve read them, add breath and sway, and
 * write the solved pose to the rig's joints. Rig must be set before OnCreate runs.
 */
namespace Brackenride;

/// <summary>Lets a rider stand on his own feet, as clips move his handles, and breathe. It takes the place of the rig that seats him.</summary>
[RunOrder(RiderOrder.Rig)]
sealed class StandingRider : Component
{
    /// <summary>Degrees that the waist leans over for each metre that the hips are off the middle.</summary>
    const float CounterLean = 70;

    readonly RiderPose _pose = new() { KneesOut = 0.3f };
    readonly Transform[] _handles = new Transform[Enum.GetValues<RiderHandle>().Length];

    /// <summary>The rig that was built with him.</summary>
    public RiderRig Rig = null!;

    Transform this[RiderHandle handle] => _handles[(int)handle];

    protected override void OnCreate()
    {
        Rig.Enabled = false;
        var root = new SceneObject(RiderMoves.Handles, Transform).Transform;
        // The enum gives each handle its name and its place in the array, so its values must run
        // from 0 without gaps.
        for (var i = 0; i < _handles.Length; i++) _handles[i] = new SceneObject(((RiderHandle)i).ToString(), root).Transform;
        TakeStance(RiderMoves.AtEase);
        Solve(0);
    }

    protected override void OnLateUpdate() => Solve(Time.Now);

    void TakeStance(RiderStance stance)
    {
        // Hips give only a place, back and look only a turn: Solve reads nothing else of these
        // three.
        this[RiderHandle.Hips].LocalPosition = stance.Hips;
        this[RiderHandle.Back].LocalRotation = Rotations.Euler(stance.Back);
        this[RiderHandle.Look].LocalRotation = Rotations.Euler(stance.Look);
        this[RiderHandle.LeftFoot].SetLocalPose(stance.LeftFoot, Rotations.Euler(stance.LeftFootTurn));
        this[RiderHandle.RightFoot].SetLocalPose(stance.RightFoot, Rotations.Euler(stance.RightFootTurn));
        this[RiderHandle.LeftHand].SetLocalPose(stance.LeftHand, Rotations.Euler(stance.LeftHandTurn));
        this[RiderHandle.RightHand].SetLocalPose(stance.RightHand, Rotations.Euler(stance.RightHandTurn));
    }

    void Solve(float time)
    {
        // Both are 0 at time 0, so the first Solve shows the bare stance. A breath takes about 3.7
        // seconds, a sway about 14.
        var breath = MathF.Sin(time * 1.7f);
        var sway = MathF.Sin(time * 0.45f);
        var back = this[RiderHandle.Back].LocalEulerAngles;
        // A lean of -2 comes back as 358; unless Near made it -2 again, half of it would be 179
        // instead of -1.
        float forward = Near(back.X), aside = Near(back.Z);
        var hips = this[RiderHandle.Hips].LocalPosition;
        _pose.Hips = hips + new Vector3(0.008f * sway, 0.002f * breath, 0.003f * sway);
        // Hips 0.035 off the middle with -2 aside give 0.035 * 70 - 1 = 1.45 degrees.
        _pose.LowerBack = Tilted(forward - 2, hips.X * CounterLean + aside / 2);
        // Round backs are for the saddle.
        _pose.UpperBack = Tilted(forward * 1.15f - 9 + 0.7f * breath, aside);
        _pose.Twist = Near(back.Y);
        var look = this[RiderHandle.Look].LocalEulerAngles;
        _pose.Gaze = Rotations.Euler(-Near(look.X) - 1.5f * sway, Near(look.Y) + 7 * MathF.Sin(time * 0.31f), Near(look.Z));
        (_pose.LeftPeg, _pose.RightPeg) = (PoseOf(RiderHandle.LeftFoot), PoseOf(RiderHandle.RightFoot));
        (_pose.LeftGrip, _pose.RightGrip) = (PoseOf(RiderHandle.LeftHand), PoseOf(RiderHandle.RightHand));
        // PoseOf has just read the handles anew, so these shifts don't add up from frame to frame.
        // The feet get none and stay planted.
        _pose.LeftGrip = _pose.LeftGrip with { Position = _pose.LeftGrip.Position + new Vector3(0, 0.004f * breath, 0) };
        _pose.RightGrip = _pose.RightGrip with { Position = _pose.RightGrip.Position + new Vector3(0.006f * sway, 0.003f * breath, 0) };
        _pose.Solve();
        _pose.ApplyTo(Rig.Joints);
    }

    JointPose PoseOf(RiderHandle handle) => new(this[handle].LocalPosition, this[handle].LocalRotation);

    /// <summary>
    /// The upward direction after tilting: aside is negated so that 90 gives (1, 0, 0), his right.
    /// </summary>
    static Vector3 Tilted(float forward, float aside) => Vector3.Transform(Vector3.UnitY, Rotations.Euler(forward, 0, -aside));

    /// <summary>Angles come back as 0 to 360.</summary>
    static float Near(float angle) => MathF.IEEERemainder(angle, 360);
}
