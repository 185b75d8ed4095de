using Ease = Brackenride.EasingFunction.Ease;

namespace Brackenride;

/// <summary>One object that a <see cref="MovingPlatform"/> moves, with the ends of its way.</summary>
sealed class PlatformPart(Transform transform, Transform? end)
{
    const float BodyMass = 50000;

    readonly Pose _start = Pose.Local(transform), _end = Pose.Local(end ?? transform);
    readonly Vector3 _startScale = transform.LocalScale, _endScale = (end ?? transform).LocalScale;
    readonly Pose _worldStart = Pose.World(transform), _worldEnd = Pose.World(end ?? transform);
    Rigidbody? _body;

    public SceneObject Deck => transform.SceneObject;

    /// <summary>The ends of its way, in the world.</summary>
    public Vector3 Start => _worldStart.Position;

    public Vector3 End => _worldEnd.Position;

    public float TravelTime { get; init; }

    /// <summary>Its forward axis is the way in which it throws the bike at the end.</summary>
    public Transform? ThrowDirection { get; init; }

    public float ThrowStrength { get; init; }

    public Ease Easing { get; init; }

    public Ease EasingBackward { get; init; }

    public Vector3 SpinAxis { get; init; }

    public PlatformProgress Progress { get; set; } = null!;

    public bool IsSpinner { get; } = end is null ||
        (transform.LocalPosition.ApproximatelyEquals(end.LocalPosition, 0.01f) && transform.LocalRotation.ApproximatelyEquals(end.LocalRotation)
            && transform.LocalScale.ApproximatelyEquals(end.LocalScale));

    /// <summary>What lies on it must be drawn where the deck is, not between two steps.</summary>
    public void DrawLoadInPlace()
    {
        foreach (var body in transform.SceneObject.GetComponentsInChildren<Rigidbody>(includeInactive: true)) body.Interpolate = false;
    }

    /// <summary>From now on it is a heavy body that wheels feel move.</summary>
    public void BecomeBody()
    {
        foreach (var body in transform.SceneObject.GetComponentsInChildren<Rigidbody>()) body.DestroyNow();
        Helpers.SetLayerAllChildren(transform, Layers.Platforms);
        _body = transform.SceneObject.AddComponent<Rigidbody>(static b =>
            (b.IsKinematic, b.UseGravity, b.Interpolate, b.IsContinuous, b.Mass) = (true, false, true, true, BodyMass));
    }

    /// <summary>Only a released body can be driven by its velocity.</summary>
    public void Release()
    {
        if (_body is not null) _body.IsKinematic = false;
    }

    public void ReturnToStart()
    {
        Hold();
        transform.SetLocalPose(_start.Position, _start.Rotation);
        transform.LocalScale = _startScale;
    }

    /// <summary>A body that was driven to its end has come close to it; here it comes to rest.</summary>
    public void Settle()
    {
        Hold();
        var rest = Progress.Share > 0.5f ? _worldEnd : _worldStart;
        _body?.Teleport(rest.Position, IsSpinner ? transform.Rotation : rest.Rotation);
    }

    public Vector3 MoveIn(float seconds, bool loops, bool startsOver)
    {
        const float longestStep = 0.5f;
        if (IsSpinner || TravelTime <= 0) return Vector3.Zero;
        var then = Progress.Copy();
        for (var left = seconds / TravelTime; left > 0 && then.IsMoving; left -= longestStep) then.Advance(Math.Min(left, longestStep), loops, startsOver);
        return (End - Start) * (Reach(then) - Reach(Progress));

        float Reach(PlatformProgress at) => EasingFunction.Ease01(at.IsReversing ? EasingBackward : Easing, at.Share).Clamp01();
    }

    /// <summary>Where the deck is that many seconds after it was set off.</summary>
    public void PutAfter(float seconds, Transform deck)
    {
        var reached = EasingFunction.Ease01(Easing, (seconds / TravelTime).Clamp01()).Clamp01();
        deck.SetPose(Vector3.Lerp(Start, End, reached), Quaternion.Lerp(_worldStart.Rotation, _worldEnd.Rotation, reached));
    }

    public void Move(bool easesSpin)
    {
        var share = Progress.Share;
        var eased = EasingFunction.Ease01(Progress.IsReversing ? EasingBackward : Easing, share);
        var (start, end, now) = _body is null ? (_start, _end, Pose.Local(transform)) : (_worldStart, _worldEnd, Pose.World(transform));
        Pose target;
        if (Progress.IsSpinner)
        {
            target = now with { Rotation = Rotations.Euler(SpinAxis * (-360 * (easesSpin ? eased : share))) * start.Rotation };
        }
        else
        {
            var reached = eased.Clamp01();
            target = new Pose(Vector3.Lerp(start.Position, end.Position, reached), Quaternion.Lerp(start.Rotation, end.Rotation, reached));
            if (_startScale != _endScale) transform.LocalScale = Vector3.Lerp(_startScale, _endScale, reached);
        }
        if (_body is null) transform.SetLocalPose(target.Position, target.Rotation);
        else Drive(_body, now, target);
    }

    void Hold()
    {
        if (_body is null) return;
        _body.Velocity = _body.AngularVelocity = Vector3.Zero;
        _body.IsKinematic = true;
    }

    /// <summary>Gives it the speed that brings it to the pose within one physics step.</summary>
    static void Drive(Rigidbody body, Pose now, Pose target)
    {
        body.Velocity = (target.Position - now.Position) / Time.Step;
        var turn = target.Rotation * Quaternion.Inverse(now.Rotation);
        if (turn.W < 0) turn = -turn;
        var axis = new Vector3(turn.X, turn.Y, turn.Z);
        body.AngularVelocity = axis.Normalised() * (2 * MathF.Atan2(axis.Length(), turn.W) / Time.Step);
    }

    readonly record struct Pose(Vector3 Position, Quaternion Rotation)
    {
        public static Pose Local(Transform of) => new(of.LocalPosition, of.LocalRotation);

        public static Pose World(Transform of) => new(of.Position, of.Rotation);
    }
}
