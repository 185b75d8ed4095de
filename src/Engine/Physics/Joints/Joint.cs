using Jitter2.Dynamics;
using Jitter2.Dynamics.Constraints;

namespace Brackenride.Engine;

/// <summary>
/// Ties the body on its object to another one, or to the place where it is. What is tied together does not collide. Destroying the joint sets both free.
/// </summary>
public abstract class Joint : Component
{
    readonly List<Constraint> _constraints = [];
    Rigidbody? _own, _other;
    (Vector3 Position, Quaternion Rotation)? _rest;
    bool _isWaiting;

    /// <summary>What the own body is tied to; without one it is tied to the place where it is.</summary>
    public Rigidbody? ConnectedBody { get; set { field = value; _rest = null; Remake(); } }

    /// <summary>The point that both share, in the own object's space.</summary>
    public Vector3 Anchor { get; set { field = value; Remake(); } }

    internal static bool AreJoined(Rigidbody? a, Rigidbody? b)
    {
        if (a is null || b is null) return false;
        foreach (var joint in a.Joints)
            if (joint._own == b || joint._other == b) return true;
        return false;
    }

    protected internal override void OnEnable() => Wait();

    protected internal override void OnDisable()
    {
        Release();
        if (ConnectedBody is null) _rest = null; // it may be put up elsewhere
    }

    /// <summary>Ties the bodies as soon as both are there; true when nothing is left to do.</summary>
    internal bool Settle()
    {
        if (!IsActiveAndEnabled || ConnectedBody is { IsDestroyed: true })
        {
            _isWaiting = false;
            return true;
        }
        if (GetComponentInParent<Rigidbody>() is not { Solver: { } second } own || ConnectedBody is { Solver: null }) return false;

        _isWaiting = false;
        (_own, _other) = (own, ConnectedBody);
        own.Joints.Add(this);
        _other?.Joints.Add(this);
        Build(own, second, _other?.Solver ?? PhysicsWorld.World.NullBody);
        return true;
    }

    /// <summary>Sets the bodies free until the next step, which ties them anew as they were tied at first.</summary>
    internal void Remake()
    {
        if (_own is null) return;
        Release();
        Wait();
    }

    /// <summary>Adds the constraints that make up the joint. Both bodies lie as they did when they were first tied.</summary>
    private protected abstract void Build(in JointPlace place);

    private protected T Add<T>(in JointPlace place) where T : Constraint, new()
    {
        var constraint = PhysicsWorld.World.CreateConstraint<T>(place.First, place.Second);
        _constraints.Add(constraint);
        return constraint;
    }

    /// <summary>
    /// A spring that pulls back along an axis, in newtons per metre. It is part of the solver's own sums, so that no stiffness makes it burst.
    /// </summary>
    private protected void AddSlideSpring(in JointPlace place, Vector3 axis, float stiffness)
    {
        if (stiffness <= 0) return;
        var spring = Add<LinearAxisServo>(place);
        spring.Initialize(axis, place.Anchor, place.Anchor);
        spring.MaximumForce = float.PositiveInfinity;
        (spring.Softness, spring.Bias) = Soften(stiffness);
    }

    /// <summary>A spring that turns back about an axis, in newton metres per radian.</summary>
    private protected void AddTurnSpring(in JointPlace place, Vector3 axis, float stiffness)
    {
        if (stiffness <= 0) return;
        var spring = Add<TwistServo>(place);
        spring.Initialize(axis);
        spring.MaximumTorque = float.PositiveInfinity;
        (spring.Softness, spring.Bias) = Soften(stiffness);
    }

    static (float Softness, float Bias) Soften(float stiffness)
    {
        var damping = stiffness / 10;
        var softness = 1 / (damping + Time.Step * stiffness);
        return (softness, Time.Step * stiffness * softness);
    }

    void Build(Rigidbody own, RigidBody second, RigidBody first)
    {
        var from = _other is null ? (Vector3.Zero, Quaternion.Identity) : PoseOf(_other);
        var (position, rotation) = PoseOf(own);
        _rest ??= (Vector3.Transform(position - from.Item1, Quaternion.Inverse(from.Item2)), Quaternion.Inverse(from.Item2) * rotation);

        // The library measures from where the bodies are, which may have swung away since they were first tied.
        ref var data = ref second.Data;
        var (savedPosition, savedRotation) = (data.Position, data.Orientation);
        rotation = Quaternion.Normalize(from.Item2 * _rest.Value.Rotation);
        position = from.Item1 + Vector3.Transform(_rest.Value.Position, from.Item2);
        data.Orientation = rotation;
        data.Position = position + Vector3.Transform(own.ScaledCenterOfMass, rotation);
        try
        {
            var anchor = position + Vector3.Transform(Anchor * Placement.ScaleOf(Transform), rotation);
            Build(new JointPlace(first, second, position, anchor, rotation));
        }
        finally
        {
            second.Data.Position = savedPosition;
            second.Data.Orientation = savedRotation;
        }
    }

    static (Vector3, Quaternion) PoseOf(Rigidbody body)
    {
        ref var data = ref body.Solver!.Data;
        Quaternion rotation = data.Orientation;
        return ((Vector3)data.Position - Vector3.Transform(body.ScaledCenterOfMass, rotation), rotation);
    }

    void Wait()
    {
        if (_isWaiting || !IsActiveAndEnabled) return;
        _isWaiting = true;
        PhysicsWorld.Enqueue(this);
    }

    void Release()
    {
        foreach (var constraint in _constraints)
            if (constraint.IsValid) PhysicsWorld.World.Remove(constraint);
        _constraints.Clear();
        _own?.Joints.Remove(this);
        _other?.Joints.Remove(this);
        _own = _other = null;
    }
}
