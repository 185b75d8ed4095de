using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Brackenride.Engine;

/// <summary>Makes an object with the colliders on and below it move by the laws of mechanics.</summary>
public sealed class Rigidbody : Component, IPoseFollower
{
    /// <summary>The square of a speed that nothing in a game ever has, in metres or radians per second.</summary>
    const float Bursting = 1e10f;

    readonly List<Collider> _colliders = [];
    RigidBody? _solver;
    BodyPose? _pose;
    Vector3 _velocity, _angularVelocity;
    Vector3 _force, _torque;
    Vector3 _inertiaInUse = Vector3.One;
    bool _isDriven;
    bool _isHurled;
    bool _isMassStale;
    bool _wasAwake;

    public float Mass
    {
        get;
        set
        {
            if (value is > 0 and < float.PositiveInfinity) (field, _isMassStale) = (value, true);
            else Log.Error($"'{Name}' was given an impossible mass, which it refuses: {value}");
        }
    } = 1;

    /// <summary>The share of speed lost per second.</summary>
    public float Drag { get; set { field = value; ApplyDrag(); } }

    public float AngularDrag { get; set { field = value; ApplyDrag(); } } = 0.05f;

    public bool UseGravity
    {
        get;
        set
        {
            field = value;
            if (_solver is null) return;
            _solver.AffectedByGravity = value;
            _solver.SetActivationState(true);
        }
    } = true;

    /// <summary>Goes where its transform is moved, pushes others and is pushed by nobody.</summary>
    public bool IsKinematic
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (_solver is null) return;
            _solver.MotionType = value ? MotionType.Kinematic : MotionType.Dynamic;
            _pose!.TakeFromScene();
            _isMassStale = true;
            foreach (var collider in _colliders)
                if (collider is MeshCollider { IsConvex: false }) collider.Reshape();
        }
    }

    public BodyFreeze Constraints
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            ApplyConstraints();
        }
    }

    /// <summary>Catches fast bodies before they pass through thin things.</summary>
    public bool IsContinuous
    {
        get;
        set
        {
            field = value;
            if (_solver is not null) _solver.EnableCcd = value;
        }
    }

    /// <summary>
    /// Glides from one physics step's place to the next on the screen. During physics steps the transform tells the true place; without a window always.
    /// </summary>
    public bool Interpolate { get; set; }

    /// <summary>In the object's own space.</summary>
    public Vector3 CenterOfMass
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            _isMassStale = true;
            _pose?.Wait();
            foreach (var collider in _colliders) collider.Rehome();
            RemakeJoints();
        }
    }

    public Vector3 WorldCenterOfMass => Transform.TransformPoint(CenterOfMass);

    /// <summary>About the object's own axes. Unless all three are positive, mass and colliders decide.</summary>
    public Vector3 Inertia { get; set { field = value; _isMassStale = true; } }

    public Vector3 Velocity
    {
        get => _solver is null ? _velocity : _solver.Data.Velocity;
        set
        {
            _velocity = value;
            if (_solver is not null && !IsKinematic) Hurl(Constraints.LeaveOfMove(value), _solver.Data.AngularVelocity);
        }
    }

    /// <summary>Radians per second about the world's axes.</summary>
    public Vector3 AngularVelocity
    {
        get => _solver is null ? _angularVelocity : _solver.Data.AngularVelocity;
        set
        {
            _angularVelocity = value;
            if (_solver is not null && !IsKinematic) Hurl(_solver.Data.Velocity, Constraints.LeaveOfTurn(value, _solver.Data.Orientation));
        }
    }

    internal RigidBody? Solver => _solver;

    internal List<Joint> Joints { get; } = [];

    internal Vector3 ScaledCenterOfMass => CenterOfMass == Vector3.Zero ? Vector3.Zero : CenterOfMass * Placement.ScaleOf(Transform);

    internal bool HasSolids
    {
        get
        {
            foreach (var collider in _colliders)
                if (!collider.IsTrigger) return true;
            return false;
        }
    }

    public void AddForce(Vector3 force, ForceMode mode = ForceMode.Force)
    {
        if (_solver is null || IsKinematic) return;
        switch (mode)
        {
            case ForceMode.Force: Drive(force, Vector3.Zero); break;
            case ForceMode.Acceleration: Drive(force * Mass, Vector3.Zero); break;
            case ForceMode.Impulse: Velocity += force / Mass; break;
            case ForceMode.VelocityChange: Velocity += force; break;
        }
    }

    public void AddForceAtPosition(Vector3 force, Vector3 point, ForceMode mode = ForceMode.Force)
    {
        AddForce(force, mode);
        var torque = Vector3.Cross(point - WorldCenterOfMass, force);
        if (mode is ForceMode.Acceleration or ForceMode.VelocityChange) torque *= Mass;
        AddTorque(torque, mode is ForceMode.Force or ForceMode.Acceleration ? ForceMode.Force : ForceMode.Impulse);
    }

    public void AddTorque(Vector3 torque, ForceMode mode = ForceMode.Force)
    {
        if (_solver is null || IsKinematic) return;
        if (_isMassStale) ApplyMass();
        switch (mode)
        {
            case ForceMode.Force: Drive(Vector3.Zero, torque); break;
            case ForceMode.Acceleration: AngularVelocity += torque * Time.Step; break;
            case ForceMode.Impulse: AngularVelocity += JVector.Transform(torque, _solver.Data.InverseInertiaWorld); break;
            case ForceMode.VelocityChange: AngularVelocity += torque; break;
        }
    }

    public Vector3 GetPointVelocity(Vector3 point) => Velocity + Vector3.Cross(AngularVelocity, point - WorldCenterOfMass);

    /// <summary>Places the body, with what is joined to it left to its caller.</summary>
    public void Teleport(Vector3 position, Quaternion rotation)
    {
        if (_pose is null) Transform.SetPose(position, rotation);
        else _pose.Teleport(position, rotation);
    }

    void IPoseFollower.OnMoved() => _pose!.OnMoved();

    protected internal override void OnEnable()
    {
        try { Join(); }
        catch
        {
            // Half a body would stop the solver in every step.
            Leave();
            throw;
        }
    }

    protected internal override void OnDisable() => Leave();

    void Join()
    {
        _solver = PhysicsWorld.Add(this);
        _solver.DeactivationThreshold = (0.1f, 0.1f);
        _solver.MotionType = IsKinematic ? MotionType.Kinematic : MotionType.Dynamic;
        _solver.AffectedByGravity = UseGravity;
        _solver.EnableCcd = IsContinuous;
        ApplyDrag();
        ApplyMass();
        _pose = new BodyPose(this, _solver);
        _pose.TakeFromScene();
        ApplyConstraints();
        Velocity = _velocity;
        AngularVelocity = _angularVelocity;
        Transform.AddFollower(this);
        foreach (var collider in SceneObject.GetComponentsInChildren<Collider>()) collider.Rehome();
    }

    void Leave()
    {
        if (_solver is null) return;
        Transform.RemoveFollower(this);
        for (var i = _colliders.Count - 1; i >= 0; i--)
        {
            var collider = _colliders[i];
            collider.Leave();
            collider.Rehome();
        }
        RemakeJoints();
        PhysicsWorld.Remove(this);
        _solver = null;
        _pose = null;
        _velocity = _angularVelocity = _force = _torque = Vector3.Zero;
    }

    internal void Gain(Collider collider)
    {
        _colliders.Add(collider);
        _isMassStale = true;
    }

    internal void Lose(Collider collider)
    {
        _colliders.Remove(collider);
        _isMassStale = true;
    }

    /// <summary>The collider that a library shape of this body stands for.</summary>
    internal Collider? FindCollider(ulong shapeId)
    {
        foreach (var collider in _colliders)
            foreach (var shape in collider.Shapes)
                if (shape.ShapeId == shapeId) return collider;
        return null;
    }

    internal bool AnyHears(Func<Callbacks, bool> isWanted)
    {
        if (Hooks.Any(SceneObject, isWanted)) return true;
        foreach (var collider in _colliders)
            if (collider.SceneObject != SceneObject && Hooks.Any(collider.SceneObject, isWanted)) return true;
        return false;
    }

    internal void Follow() => _pose?.Follow();

    /// <summary>Turns what was gathered during the components' steps into speed.</summary>
    internal void BeginStep()
    {
        if (_isMassStale) ApplyMass();
        if (IsKinematic) _pose!.Chase();
        else if (_isDriven)
        {
            ref var data = ref _solver!.Data;
            Hurl(data.Velocity + (JVector)(_force * (Vector3)data.InverseMassVector * Time.Step),
                data.AngularVelocity + JVector.Transform(_torque, data.InverseInertiaWorld) * Time.Step);
            _solver.SetActivationState(true); // also when the push is held by a frozen axis
            _force = _torque = Vector3.Zero;
            _isDriven = false;
        }
        if (_isHurled) FitBoxes();
        _wasAwake = _solver!.IsActive;
    }

    internal void EndStep()
    {
        ref var data = ref _solver!.Data;
        if (!IsKinematic)
        {
            if (!_wasAwake && !_solver.IsActive) return;
            if (!(data.Velocity.LengthSquared() + data.AngularVelocity.LengthSquared() < Bursting)) Recover();
            ShowStep();
        }
        else if (data.Velocity != JVector.Zero && !HasSolids) _pose!.Wait(); // the step has carried it on; only the game may
    }

    internal void ShowStep() => _pose!.ShowStep();

    internal void NoteStep()
    {
        if (Interpolate) _pose!.NoteStep();
    }

    internal void ShowBetweenSteps(float fraction)
    {
        if (Interpolate) _pose!.ShowBetweenSteps(fraction);
    }

    internal void ShowTruth() => _pose!.ShowTruth();

    /// <summary>The library's own setters would sort a fast body's shapes anew at each change, and a ride changes speeds many times a step.</summary>
    internal void Hurl(JVector velocity, JVector spin)
    {
        ref var data = ref _solver!.Data;
        if (velocity == data.Velocity && spin == data.AngularVelocity || !IsPossible(velocity) || !IsPossible(spin)) return;
        data.Velocity = velocity;
        data.AngularVelocity = spin;
        _isHurled = true;
        _solver.SetActivationState(true);
    }

    /// <summary>A single value that is not a number would spread to all that the body touches.</summary>
    internal bool IsPossible(JVector value)
    {
        if (float.IsFinite(value.LengthSquared())) return true;
        Log.Error($"'{Name}' was given an impossible place or speed, which it refuses: {value}");
        return false;
    }

    /// <summary>
    /// Brings the library's inertia in line with the body's rotation. Turns are frozen by making the body too heavy to turn,
    /// because the library's own locks are about the world's axes.
    /// </summary>
    internal void TurnInertia()
    {
        var inverse = Constraints.LeaveOfOwnTurn(Vector3.One / _inertiaInUse);
        _solver!.SetMassInertia(new JSymmetricMatrix(inverse.X, 0, 0, inverse.Y, 0, inverse.Z), 1 / Mass, setAsInverse: true);
    }

    /// <summary>The boxes of fast bodies reach as far as they will move, so that nothing on their way is overlooked.</summary>
    void FitBoxes()
    {
        _isHurled = false;
        if (!IsContinuous) return;
        foreach (var shape in _solver!.Shapes) PhysicsWorld.Fit(shape);
    }

    void Drive(Vector3 force, Vector3 torque)
    {
        _force += force;
        _torque += torque;
        _isDriven = true;
    }

    void ApplyDrag()
    {
        if (_solver is not null) _solver.Damping = (Math.Clamp(Drag * Time.Step, 0, 1), Math.Clamp(AngularDrag * Time.Step, 0, 1));
    }

    void ApplyConstraints()
    {
        if (_solver is null) return;
        _solver.AllowedMotion = Constraints.AllowedMotion();
        TurnInertia();
        AngularVelocity = AngularVelocity;
        _solver.SetActivationState(true);
    }

    void ApplyMass()
    {
        _isMassStale = false;
        _inertiaInUse = Inertia is { X: > 0, Y: > 0, Z: > 0 } ? Inertia : InertiaOfColliders();
        TurnInertia();
    }

    Vector3 InertiaOfColliders()
    {
        var sum = Vector3.Zero;
        var volume = 0f;
        for (var countTriggers = false; ; countTriggers = true)
        {
            foreach (var collider in _colliders)
            {
                if (collider.IsTrigger && !countTriggers) continue;
                foreach (var shape in collider.Shapes)
                {
                    if (shape is not SolidShape) continue;
                    shape.CalculateMassInertia(out var inertia, out _, out var mass);
                    sum += new Vector3(inertia.M11, inertia.M22, inertia.M33);
                    volume += mass;
                }
            }
            if (volume > 0) return sum * (Mass / volume);
            if (countTriggers) return new Vector3(0.1f * Mass);
        }
    }

    /// <summary>Joints that contradict each other can burst the solver's sums. Whoever they tear away stays where he was, and takes nobody along.</summary>
    void Recover()
    {
        Log.Error($"'{Name}' was torn away by its joints or by what it touches. It is put back.");
        _solver!.Data.Velocity = _solver.Data.AngularVelocity = JVector.Zero;
        _pose!.TakeFromScene();
        RemakeJoints();
    }

    void RemakeJoints()
    {
        for (var i = Joints.Count - 1; i >= 0; i--) Joints[i].Remake();
    }
}
