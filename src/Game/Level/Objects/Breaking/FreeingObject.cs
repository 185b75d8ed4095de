namespace Brackenride;

/// <summary>What all that comes apart has in common: parts that become bodies and fly off, and lie in their places again after a respawn.</summary>
public abstract class FreeingObject : Component
{
    public SceneObject?[] objectsToFree = [];
    public BodyFreeze freeObjectConstraints;
    public float mass = 1, drag = 0.5f, angularDrag = 1.5f;
    public bool useForce = true;

    /// <summary>N s, for each part.</summary>
    public float forceAmount = 1;

    public ForceDirection NewForceDirectionMethod = new();
    public bool addRandomTorque;
    public float torqueAmount;

    /// <summary>The parts' places belong to what they hung on, which may have moved in the meantime.</summary>
    public bool UseLocalPositionAsOriginal;

    /// <summary>No vehicle stumbles over the debris.</summary>
    public bool DoNotCrashWithCar;

    Place[] _places = [];

    protected override void OnStart()
    {
        _places = Array.ConvertAll(objectsToFree, PlaceOf);
        LevelController.Instance.OnCheckpointActivated += PutBack;
    }

    /// <summary>For a ghost who rides over what was whole when he was recorded.</summary>
    internal void StandFor(IGhostBike ghost)
    {
        for (var i = 0; i < objectsToFree.Length; i++)
        {
            if (objectsToFree[i].IfExists() is not { } part) continue;
            var copy = GhostDeck.CopyOf(part.Transform);
            _places[i].Take(copy.Transform);
            copy.WaitFor(ghost);
        }
    }

    /// <summary>What a respawn does.</summary>
    protected abstract void PutBack();

    /// <summary>Also while the level is played: it comes back to where it is now.</summary>
    protected void AddPart(SceneObject part)
    {
        objectsToFree = [.. objectsToFree, part];
        _places = [.. _places, PlaceOf(part)];
    }

    protected Rigidbody MakeBody(SceneObject part)
    {
        var body = part.GetComponent<Rigidbody>() ?? part.AddComponent<Rigidbody>();
        (body.IsKinematic, body.UseGravity, body.Interpolate, body.IsContinuous) = (false, true, true, true);
        (body.Mass, body.Drag, body.AngularDrag, body.Constraints) = (mass, drag, angularDrag, freeObjectConstraints);
        if (DoNotCrashWithCar) Helpers.SetLayerAllChildren(part.Transform, Layers.Trash);
        return body;
    }

    protected void Push(Rigidbody body, Vector3 direction)
    {
        body.AddForce(direction * forceAmount, ForceMode.Impulse);
        if (addRandomTorque) body.AddTorque(Helpers.RandomUnitVector * torqueAmount, ForceMode.Impulse);
    }

    protected void PutPartsBack(Action<SceneObject>? tidy = null)
    {
        for (var i = 0; i < objectsToFree.Length; i++)
        {
            if (objectsToFree[i].IfExists() is not { } part) continue;
            part.SetActive(true);
            part.GetComponent<Rigidbody>()?.DestroyNow();
            tidy?.Invoke(part);
            _places[i].Take(part.Transform);
        }
    }

    Place PlaceOf(SceneObject? part) => part is null ? default : new Place(part.Transform, UseLocalPositionAsOriginal);

    /// <summary>Aims the push: along a marker's forward axis, give or take some degrees.</summary>
    public sealed class ForceDirection
    {
        public bool UseForceDirection;
        public Transform? ForceDirectionTransform;
        public float ForceRandomYAngle, ForceRandomZAngle;

        public bool ShouldUseNewForceDirectionMethod => UseForceDirection && ForceDirectionTransform.Exists();

        public Vector3 Draw()
        {
            var y = Chance.Range(-ForceRandomYAngle, ForceRandomYAngle);
            var z = Chance.Range(-ForceRandomZAngle, ForceRandomZAngle);
            return Vector3.Transform(ForceDirectionTransform!.Forward, Rotations.Euler(0, y, z));
        }
    }

    readonly struct Place(Transform part, bool isLocal)
    {
        readonly Transform? _holder = isLocal ? part.Parent : null;
        readonly Vector3 _position = isLocal ? part.LocalPosition : part.Position;
        readonly Quaternion _rotation = part.Rotation;

        /// <summary>Also when it hangs on something else by now.</summary>
        public void Take(Transform part) => part.SetPose(_holder.Exists() ? _holder.TransformPoint(_position) : _position, _rotation);
    }
}
