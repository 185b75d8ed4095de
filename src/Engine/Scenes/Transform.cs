/*
 * Keeps each object's local position, rotation and scale, and works out the world pose from them
 * and the parent's pose only when it is read. A change calls Touch, which marks the cached pose
 * stale down the branch and tells followers; the next read of LocalToWorld or Rotation runs
 * Recompute, which brings the parents up to date first. World setters convert to local values
 * through the parent. SetParent keeps Parent, the parent's child list and, for objects without a
 * parent, the scene's Roots in step.
 */
namespace Brackenride.Engine;

/// <summary>Where an object stands, how it is turned and scaled, and below what it hangs. Left-handed: x right, y up, z forward.</summary>
public class Transform : Component
{
    readonly List<Transform> _children = [];
    Vector3 _localPosition;
    Quaternion _localRotation = Quaternion.Identity;
    Vector3 _localScale = Vector3.One;
    /// <summary>
    /// This and _rotation are a cache, valid only while _isStale is false.
    /// </summary>
    Matrix4x4 _localToWorld = Matrix4x4.Identity;
    Quaternion _rotation = Quaternion.Identity;
    bool _isStale;
    List<IPoseFollower>? _followers;

    /// <summary>Goes up whenever any object anywhere gets another parent.</summary>
    internal static int HierarchyVersion { get; private set; }

    public Transform? Parent { get; private set; }

    public int ChildCount => _children.Count;

    /// <summary>Goes up whenever the world pose may have changed.</summary>
    public int Version { get; private set; }

    public Vector3 LocalPosition
    {
        get => _localPosition;
        set
        {
            PutAt(value);
            OnPlaced();
        }
    }

    public Quaternion LocalRotation
    {
        get => _localRotation;
        set { _localRotation = Quaternion.Normalize(value); Touch(); }
    }

    public Vector3 LocalScale
    {
        get => _localScale;
        set
        {
            // An unchanged scale leaves the branch's cache alone; position and rotation touch it
            // even when set to the same value.
            if (_localScale == value) return;
            _localScale = value;
            Touch();
        }
    }

    public Vector3 LocalEulerAngles
    {
        get => Rotations.ToEuler(_localRotation);
        set => LocalRotation = Rotations.Euler(value);
    }

    public Vector3 Position
    {
        get => LocalToWorld.Translation;
        set => LocalPosition = Parent is null ? value : Parent.InverseTransformPoint(value);
    }

    public Quaternion Rotation
    {
        get
        {
            if (_isStale) Recompute();
            return _rotation;
        }
        set => LocalRotation = Parent is null ? value : Quaternion.Inverse(Parent.Rotation) * value;
    }

    public Vector3 EulerAngles
    {
        get => Rotations.ToEuler(Rotation);
        set => Rotation = Rotations.Euler(value);
    }

    /// <summary>The world scale along the object's own axes; exact as long as no scaled ancestor is turned askew.</summary>
    public Vector3 LossyScale
    {
        get
        {
            var m = LocalToWorld;
            // _rotation can be read directly because LocalToWorld has just refreshed it. Each
            // matrix row is one of the object's axes in world space; turned back, its length lands
            // on its own component. With scale 2 along x and a quarter turn about y, the first row
            // comes back as (2, 0, 0).
            var back = Quaternion.Inverse(_rotation);
            return new Vector3(
                Vector3.Transform(new Vector3(m.M11, m.M12, m.M13), back).X,
                Vector3.Transform(new Vector3(m.M21, m.M22, m.M23), back).Y,
                Vector3.Transform(new Vector3(m.M31, m.M32, m.M33), back).Z);
        }
    }

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);

    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);

    public Matrix4x4 LocalToWorld
    {
        get
        {
            if (_isStale) Recompute();
            return _localToWorld;
        }
    }

    public Transform Root
    {
        get
        {
            var at = this;
            while (at.Parent is { } parent) at = parent;
            return at;
        }
    }

    public Transform GetChild(int index) => _children[index];

    public Transform? Find(string name)
    {
        foreach (var child in _children)
            if (child.SceneObject.Name == name) return child;
        return null;
    }

    public int SiblingIndex
    {
        get => Parent is null ? SceneObject.Scene.Roots.IndexOf(SceneObject) : Parent._children.IndexOf(this);
        set
        {
            if (Parent is null) Move(SceneObject.Scene.Roots, SceneObject, value);
            else Move(Parent._children, this, value);
            Parent?.OnChildrenChanged();

            static void Move<T>(List<T> siblings, T one, int to)
            {
                siblings.Remove(one);
                // The index counts the siblings without the moved one. In [A, B, C], moving A to 2
                // gives [B, C, A], and moving it to 5 is clamped to the same.
                siblings.Insert(Math.Clamp(to, 0, siblings.Count), one);
            }
        }
    }

    public bool IsChildOf(Transform? ancestor)
    {
        for (var at = this; at is not null; at = at.Parent)
            if (at == ancestor) return true;
        return false;
    }

    public void SetParent(Transform? parent, bool keepWorldPose = true)
    {
        if (parent == Parent) return;
        // IsChildOf counts the transform itself, so this also refuses an object as its own parent.
        // A loop would keep Root and Touch from ending.
        if (parent is not null && parent.IsChildOf(this)) throw new InvalidOperationException($"'{Name}' cannot hang below itself.");

        // Read before anything is unhooked, while the old parent still determines the world pose.
        var (position, rotation, scale) = keepWorldPose ? (Position, Rotation, LossyScale) : default;

        // An object constructed with a parent was never among the roots; removing it then does
        // nothing.
        if (Parent is null) SceneObject.Scene.Remove(SceneObject);
        else Leave();
        Parent = parent;
        if (parent is null) SceneObject.Scene.Add(SceneObject);
        else
        {
            parent._children.Add(this);
            if (parent.SceneObject.Scene != SceneObject.Scene) SceneObject.MoveTo(parent.SceneObject.Scene);
        }

        // Changes in a sleeping scene don't count. Such a scene may be in the making on another
        // thread, while this counter is shared by all transforms.
        if (SceneObject.Scene.IsAwake) HierarchyVersion++;
        Touch();
        parent?.OnChildrenChanged();
        OnParentChanged();
        if (keepWorldPose)
        {
            Position = position;
            Rotation = rotation;
            var outer = parent?.LossyScale ?? Vector3.One;
            // World scale 6 below a parent of scale 2 becomes local 3. Where the parent's scale is
            // 0 no local value could restore it, so the world value is taken as it is.
            LocalScale = new Vector3(Divide(scale.X, outer.X), Divide(scale.Y, outer.Y), Divide(scale.Z, outer.Z));
        }
        // Whether the branch is active depends on its ancestors, which have just changed.
        SceneObject.RefreshBranch();

        static float Divide(float value, float by) => by == 0 ? value : value / by;
    }

    public void SetPose(Vector3 position, Quaternion rotation)
    {
        if (Parent is null)
        {
            SetLocalPose(position, rotation);
            return;
        }
        Position = position;
        Rotation = rotation;
    }

    public void SetLocalPose(Vector3 position, Quaternion rotation)
    {
        // Set before PutAt, so that its one Touch covers both values and OnPlaced finds the new
        // rotation.
        _localRotation = rotation;
        PutAt(position);
        OnPlaced();
    }

    public Vector3 TransformPoint(Vector3 local) => Vector3.Transform(local, LocalToWorld);

    public Vector3 TransformDirection(Vector3 local) => Vector3.Transform(local, Rotation);

    /// <summary>
    /// A matrix flattened by a zero scale has no inverse; then only the position is taken off.
    /// </summary>
    public Vector3 InverseTransformPoint(Vector3 world) =>
        Matrix4x4.Invert(LocalToWorld, out var inverse) ? Vector3.Transform(world, inverse) : world - Position;

    public Vector3 InverseTransformDirection(Vector3 world) => Vector3.Transform(world, Quaternion.Inverse(Rotation));

    /// <summary>Turns the object by degrees about its own axes.</summary>
    public void Rotate(Vector3 eulerAngles) => LocalRotation *= Rotations.Euler(eulerAngles);

    public void LookAt(Vector3 target) => LookAt(target, Vector3.UnitY);

    public void LookAt(Vector3 target, Vector3 up) => Rotation = Rotations.Look(target - Position, up);

    /// <summary>A thing can't be without a place: the whole object goes.</summary>
    public override void DestroyNow() => SceneObject.DestroyNow();

    internal void AddFollower(IPoseFollower follower) => (_followers ??= new(1)).Add(follower);

    internal void RemoveFollower(IPoseFollower follower) => _followers?.Remove(follower);

    /// <summary>
    /// Only unhooks from the parent. Whoever wants the object to live on as a root must add it to
    /// the scene's Roots, as SetParent does.
    /// </summary>
    internal void Leave()
    {
        if (Parent is not { } parent) return;
        parent._children.Remove(this);
        Parent = null;
        parent.OnChildrenChanged();
    }

    /// <summary>Somebody has set the local position.</summary>
    private protected virtual void OnPlaced() { }

    private protected virtual void OnParentChanged() { }

    /// <summary>Others hang below this one now, or the same in another order.</summary>
    private protected virtual void OnChildrenChanged() { }

    /// <summary>
    /// Moves without calling OnPlaced, which leaves that hook to the public setters.
    /// </summary>
    private protected void PutAt(Vector3 localPosition)
    {
        _localPosition = localPosition;
        Touch();
    }

    /// <summary>For transforms whose place follows from more than the three values above.</summary>
    protected void Touch()
    {
        Version++;
        // Descendants of a stale transform are stale too, since a child's Recompute refreshes its
        // parent first, so the walk can end here. Followers therefore hear of one move, then of no
        // more until the pose has been read again.
        if (_isStale) return;
        _isStale = true;
        if (_followers is not null)
            foreach (var follower in _followers) follower.OnMoved();
        foreach (var child in _children) child.Touch();
    }

    void Recompute()
    {
        _isStale = false;
        var local = Matrix4x4.CreateScale(_localScale) * Matrix4x4.CreateFromQuaternion(_localRotation);
        local.Translation = _localPosition;
        if (Parent is null)
        {
            _localToWorld = local;
            _rotation = _localRotation;
        }
        else
        {
            // The left matrix applies first, but in the quaternion product below it is the right
            // factor. Local position (1, 0, 0) below an unturned parent at (5, 0, 0) with scale 2
            // ends at (7, 0, 0).
            _localToWorld = local * Parent.LocalToWorld;
            _rotation = Parent.Rotation * _localRotation;
        }
    }
}
