using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Brackenride.Engine;

/// <summary>Changes friction, bounce or the contact itself before the solver sees it. The pair names the modified collider first.</summary>
public delegate void ContactModifier(ref ContactPair pair);

/// <summary>
/// A shape that others touch. It belongs to the nearest <see cref="Rigidbody"/> on its object or above, or else stands still with the level.
/// </summary>
public abstract class Collider : Component, IPoseFollower
{
    RigidBodyShape[] _shapes = [];
    RigidBody? _holder;
    Rigidbody? _body;
    Placement _placement; // when the shapes were made
    int _knownHierarchy = -1;
    bool _isWaiting;
    bool _isReshaped;

    /// <summary>A trigger only reports who is inside; it never pushes and rays pass through it unless asked.</summary>
    public bool IsTrigger
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (value) ContactRules.Drop(this, _holder);
        }
    }

    public PhysicsMaterial? Material
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            ContactRules.Refresh(this, _holder);
        }
    }

    public Vector3 Center { get; set { field = value; Reshape(); } }

    public ContactModifier? ModifyContacts
    {
        get;
        set
        {
            field = value;
            ContactRules.Refresh(this, _holder);
        }
    }

    public Rigidbody? AttachedBody => _holder is null || _isWaiting ? SceneObject.GetComponentInParent<Rigidbody>(includeInactive: true) : _body;

    /// <summary>The box along the world's axes that encloses the shape.</summary>
    public Bounds Bounds
    {
        get
        {
            PhysicsWorld.Settle();
            if (_holder is null || _shapes.Length == 0) return new Bounds(Transform.Position, Transform.Position);

            Bounds? all = null;
            ref var pose = ref _holder.Data;
            foreach (var shape in _shapes)
            {
                Bounds one;
                if (shape is SolidTriangle face)
                {
                    // The library pads its own boxes of triangles.
                    face.GetWorldVertices(out var a, out var b, out var c);
                    one = new Bounds(a, a).Including(b).Including(c);
                }
                else
                {
                    shape.CalculateBoundingBox(pose.Orientation, pose.Position, out var box);
                    one = new Bounds(box.Min, box.Max);
                }
                all = all?.Including(one) ?? one;
            }
            return all!.Value;
        }
    }

    /// <summary>What the collider belongs to in the solver; null for what stands still.</summary>
    internal Rigidbody? Body => _body;

    internal ReadOnlySpan<RigidBodyShape> Shapes => _shapes;

    /// <summary>The shape's turn about its own middle, before that of the object.</summary>
    private protected virtual Quaternion CoreRotation => Quaternion.Identity;

    /// <summary>The point of the solid shape that is nearest to a place; the place itself when it lies inside.</summary>
    public Vector3 ClosestPoint(Vector3 place)
    {
        PhysicsWorld.Settle();
        var nearest = place;
        var least = float.MaxValue;
        foreach (var shape in _shapes)
        {
            var isApart = shape.Distance(Jitter2.Collision.SupportPrimitives.CreatePoint(),
                JQuaternion.Identity, place, out _, out var point, out _, out var distance);
            if (!isApart) return place;
            if (distance >= least) continue;
            least = distance;
            nearest = point;
        }
        return nearest;
    }

    void IPoseFollower.OnMoved()
    {
        // The body that is being placed carries the shapes on its own object along.
        if (_body is not null && _body == BodyPose.BeingShown && _body.SceneObject == SceneObject) return;
        Wait();
    }

    protected internal override void OnEnable()
    {
        Transform.AddFollower(this);
        Rehome();
    }

    protected internal override void OnDisable()
    {
        Transform.RemoveFollower(this);
        Leave();
        PhysicsWorld.Triggers.Forget(this);
        PhysicsWorld.Collisions.Forget(this);
    }

    /// <summary>Looks anew for the body that it belongs to.</summary>
    internal void Rehome()
    {
        _knownHierarchy = -1;
        Wait();
    }

    internal void Reshape()
    {
        _isReshaped = true;
        Wait();
    }

    /// <summary>Takes the shapes out of the solver.</summary>
    internal void Leave()
    {
        if (_holder is null) return;
        if (_body is null) PhysicsWorld.Remove(_holder);
        else
        {
            foreach (var shape in _shapes) _holder.RemoveShape(shape, MassInertiaUpdateMode.Preserve);
            _body.Lose(this);
        }
        _holder = null;
        _body = null;
        _shapes = [];
    }

    /// <summary>Brings the solver's copy in line with the scene.</summary>
    internal void Settle()
    {
        if (!_isWaiting) return;
        _isWaiting = false;
        if (!IsActiveAndEnabled) return;

        var body = _body;
        if (_knownHierarchy != Transform.HierarchyVersion)
        {
            _knownHierarchy = Transform.HierarchyVersion;
            body = FindBody();
        }
        _ = Transform.LocalToWorld; // a follower hears of the next move only when this one was read
        var placement = body is null ? Placement.InWorld(Transform) : Placement.On(body, Transform);

        if (_holder is null || _isReshaped || body != _body || !placement.HasScaleOf(_placement)) Enter(body, placement);
        else if (body is null) StandAt(_holder, placement);
        else if (_shapes is [SolidShape shape]) Place(shape, placement);
        else if (placement != _placement) Enter(body, placement); // faces are made where they lie
    }

    /// <summary>The library's shape around its own middle, in metres.</summary>
    private protected abstract RigidBodyShape? CreateCore(Vector3 scale);

    private protected virtual bool IsMadeOfFaces(Rigidbody? body) => false;

    private protected virtual RigidBodyShape[] CreateFaces(in Placement place) => [];

    private protected static float AtLeastSomething(float length) => Math.Max(MathF.Abs(length), 1e-4f);

    void Wait()
    {
        if (_isWaiting || !IsActiveAndEnabled) return;
        _isWaiting = true;
        PhysicsWorld.Enqueue(this);
    }

    Rigidbody? FindBody()
    {
        for (var at = Transform; at is not null; at = at.Parent)
            if (at.SceneObject.GetComponent<Rigidbody>() is { Solver: not null } body) return body;
        return null;
    }

    void Enter(Rigidbody? body, in Placement placement)
    {
        Leave();
        _isReshaped = false;
        (_body, _placement) = (body, placement);
        _holder = body is null ? PhysicsWorld.Add(this) : body.Solver!;
        _shapes = !IsMadeOfFaces(body) ? Wrap(CreateCore(placement.Scale))
            : CreateFaces(body is null ? new Placement(Vector3.Zero, Quaternion.Identity, placement.Scale) : placement);
        if (body is null) StandAt(_holder, placement);
        else
        {
            if (_shapes is [SolidShape shape]) Place(shape, placement);
            body.Gain(this);
        }
        _holder.AddShapes(_shapes, MassInertiaUpdateMode.Preserve);
    }

    RigidBodyShape[] Wrap(RigidBodyShape? core) => core is null ? [] : [new SolidShape(this, core)];

    /// <summary>A shape that stands alone is the middle of its own library body, which keeps its rays and contacts plain.</summary>
    void StandAt(RigidBody holder, in Placement placement)
    {
        var isMadeOfFaces = IsMadeOfFaces(null);
        var position = isMadeOfFaces ? placement.Position : placement.ToOuter(Center);
        JQuaternion rotation = isMadeOfFaces ? placement.Rotation : placement.Rotation * CoreRotation;
        if (holder.Position == (JVector)position && holder.Orientation == rotation) return;

        holder.Data.Position = position;
        holder.Orientation = rotation; // also tells the library that the body has moved
    }

    void Place(SolidShape shape, in Placement placement)
    {
        if (shape.Place(placement.ToOuter(Center), placement.Rotation * CoreRotation) && shape.RigidBody is not null) PhysicsWorld.Fit(shape);
    }
}
