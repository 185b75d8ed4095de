using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Brackenride.Engine;

/// <summary>Keeps a body's place in the scene and its place in the solver together: who of the two was moved last decides.</summary>
sealed class BodyPose(Rigidbody body, RigidBody solver)
{
    /// <summary>A kinematic body that is put further away than this within one step was not driven there, and sweeps nothing along.</summary>
    const float LongestStride = 5;

    readonly Transform _transform = body.Transform;
    JVector _goal;
    Glide _glide = new() { IsBroken = true };
    bool _isMoved;
    bool _isTeleported;
    bool _isWaiting;

    /// <summary>The body whose new place is being shown to the scene just now.</summary>
    public static Rigidbody? BeingShown { get; private set; }

    /// <summary>Where the scene has the centre of mass.</summary>
    (JVector Position, JQuaternion Rotation) InScene
    {
        get
        {
            var rotation = _transform.Rotation;
            var position = _transform.Position;
            if (body.CenterOfMass != Vector3.Zero) position += Vector3.Transform(body.ScaledCenterOfMass, rotation);
            return (position, rotation);
        }
    }

    public void TakeFromScene()
    {
        _isMoved = _isTeleported = true;
        Follow();
        _goal = solver.Position;
    }

    public void Teleport(Vector3 position, Quaternion rotation)
    {
        // Small corrections during a step are part of the ride and still glide over the screen.
        _glide.IsBroken |= !Time.IsInPhysicsStep || Vector3.DistanceSquared(_transform.Position, position) > 1;
        _transform.SetPose(position, rotation);
        _isTeleported = true;
        Wait();
    }

    public void OnMoved()
    {
        if (BeingShown == body) return;
        if (BeingShown is not null && !body.IsKinematic) PhysicsWorld.Dragged.Add(body);
        else Wait();
    }

    public void Wait()
    {
        _isMoved = true;
        if (_isWaiting) return;
        _isWaiting = true;
        PhysicsWorld.Enqueue(body);
    }

    /// <summary>Puts the solver's copy where the game has put the object. What carries others is driven there by the next step instead.</summary>
    public void Follow()
    {
        _isWaiting = false;
        if (!_isMoved || body.IsKinematic && !_isTeleported && body.HasSolids) return;
        _isMoved = _isTeleported = false;

        var (position, rotation) = InScene;
        if (solver.Position != position || solver.Orientation != rotation) Put(position, rotation);
    }

    /// <summary>Moves a kinematic body. What is solid is driven to its new place, so that it takes its load along; mere triggers are put there.</summary>
    public void Chase()
    {
        var (position, rotation) = InScene;
        ref var data = ref solver.Data;
        var way = (Vector3)(position - _goal);
        _goal = position;
        var isThere = position == data.Position && rotation == data.Orientation;
        if (isThere && way == Vector3.Zero && data.Velocity == JVector.Zero && data.AngularVelocity == JVector.Zero) return;

        var isPut = _isTeleported || way.LengthSquared() > LongestStride * LongestStride;
        var isArrived = way == Vector3.Zero && ((Vector3)(position - data.Position)).LengthSquared() < 1e-8f
            && Rotations.Angle(rotation, data.Orientation) == 0;
        if (!isPut && !isArrived && body.HasSolids) body.Hurl((position - data.Position) * (1 / Time.Step), SpinBetween(data.Orientation, rotation));
        else
        {
            if (!isThere) Put(position, rotation);
            body.Hurl(isPut ? Vector3.Zero : way * (1 / Time.Step), Vector3.Zero);
        }
        _glide.IsBroken |= isPut;
        _isMoved = _isTeleported = false;
    }

    /// <summary>Shows the scene where the solver has taken the body.</summary>
    public void ShowStep()
    {
        Quaternion rotation = solver.Data.Orientation;
        Vector3 position = solver.Data.Position;
        if (body.CenterOfMass != Vector3.Zero) position -= Vector3.Transform(body.ScaledCenterOfMass, rotation);

        BeingShown = body;
        _transform.SetPose(position, rotation);
        _ = _transform.LocalToWorld; // a follower hears of the next move only when this one was read
        BeingShown = null;
    }

    public void NoteStep() => _glide.NoteStep(_transform);

    public void ShowBetweenSteps(float fraction)
    {
        if (_glide.Between(_transform, fraction, out var shown)) Show(shown);
    }

    public void ShowTruth()
    {
        if (_glide.Back(_transform, out var truth)) Show(truth);
    }

    void Show(in Pose pose)
    {
        BeingShown = body;
        _transform.SetLocalPose(pose.Position, pose.Rotation);
        _ = _transform.LocalToWorld;
        BeingShown = null;
    }

    /// <summary>Much cheaper than the library's own way, and this happens to every wheel and limb in every step.</summary>
    void Put(JVector position, JQuaternion rotation)
    {
        if (!body.IsPossible(position)) return;
        ref var data = ref solver.Data;
        data.Position = position;
        data.Orientation = rotation;
        if (!body.IsKinematic) body.TurnInertia();
        solver.ClearContactCache();
        solver.SetActivationState(true);
        foreach (var shape in solver.Shapes) PhysicsWorld.Fit(shape);
    }

    static Vector3 SpinBetween(Quaternion from, Quaternion to)
    {
        var turn = to * Quaternion.Inverse(from);
        if (turn.W < 0) turn = -turn;
        var axis = new Vector3(turn.X, turn.Y, turn.Z);
        var sine = axis.Length();
        return sine < 1e-7f ? Vector3.Zero : axis * (2 * MathF.Atan2(sine, turn.W) / (sine * Time.Step));
    }
}
