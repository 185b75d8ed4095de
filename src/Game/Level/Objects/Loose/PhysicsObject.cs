namespace Brackenride;

/// <summary>
/// A loose thing that the bike can push, ride over or knock down:
/// a see-saw, a float that bobs and tilts on springs, a beam that lies still until it is touched.
/// A respawn puts it back. It may carry ramps.
/// </summary>
public sealed partial class PhysicsObject : Component, ILooseObject
{
    const string WaitingTag = "waitForBikeTouch";

    /// <summary>It hangs still in its place until the bike touches it.</summary>
    public bool WaitForBikeTouch;

    public bool FreezePosition, LimitPosition = true;
    public MovingAxisParameters MovingAxis = new();
    public bool FreezeRotation, LimitRotation = true;
    public RotationParameters RotationAxis = new();
    public bool ShouldKillPlayer = true;

    Vector3 _initialPosition;
    Quaternion _initialRotation;
    Rigidbody _rb = null!;

    public enum Axis { X, Y, Z }

    bool ILooseObject.ShouldKillPlayer => ShouldKillPlayer;

    public bool DoesObjectKillPlayer() => ShouldKillPlayer;

    public void OnBikeTouch()
    {
        if (!WaitForBikeTouch) return;
        SetTags("Untagged");
        _rb.IsKinematic = false;
    }

    protected override void OnEnable()
    {
        InitializePhysics();
        (_initialPosition, _initialRotation) = (Transform.Position, Transform.Rotation);
        StartRoutine(TakeInRamps());
    }

    protected override void OnStart() => LevelController.Instance.OnCheckpointActivated += OnCheckpoint;

    protected override void OnTriggerEnter(Collider other)
    {
        if (WaitForBikeTouch && _rb.IsKinematic && Helpers.IsBike(other)) OnBikeTouch();
    }

    void OnCheckpoint()
    {
        Transform.SetPose(_initialPosition, _initialRotation);
        InitializePhysics();
    }

    void InitializePhysics()
    {
        _rb = GetComponent<Rigidbody>() ?? SceneObject.AddComponent<Rigidbody>(static b => b.Mass = 50);
        _rb.Velocity = _rb.AngularVelocity = Vector3.Zero;
        (_rb.IsContinuous, _rb.Interpolate, _rb.UseGravity, _rb.IsKinematic) = (true, true, true, WaitForBikeTouch);
        Helpers.SetLayerAllChildren(Transform, Layers.LooseObjects);
        SetUpJoint(GetComponent<AxisJoint>() ?? SceneObject.AddComponent<AxisJoint>());
        SetTags(WaitForBikeTouch ? WaitingTag : "Untagged");
    }

    void SetUpJoint(AxisJoint joint)
    {
        joint.Slide = FreezePosition ? JointFreedom.None : LimitPosition ? JointFreedom.Limited : JointFreedom.All;
        joint.SlideAxis = ToVector(MovingAxis.Axis);
        joint.SlideLimit = MovingAxis.MoveAmount;
        joint.SlideSpring = MovingAxis.UseSpring ? MovingAxis.SpringForce : 0;

        joint.Turn = FreezeRotation
            ? JointFreedom.None
            : !LimitRotation ? JointFreedom.All : RotationAxis.UseMaxAngle ? JointFreedom.Limited : JointFreedom.OneAxis;
        joint.TurnAxis = ToVector(RotationAxis.Axis);
        joint.TurnLimit = RotationAxis.MaxAngle;
        joint.TurnSpring = RotationAxis.UseSpring ? RotationAxis.SpringForce : 0;
        joint.Anchor = RotationAxis is { OverrideAnchoredPosition: true, OverrideAnchoredPositionTransform: { } pivot }
            ? Transform.InverseTransformPoint(pivot.Position)
            : Vector3.Zero;
    }

    /// <summary>Ramps are built later, and what they are made of belongs to the object too.</summary>
    IEnumerator<Wait?> TakeInRamps()
    {
        var ramps = SceneObject.GetComponentsInChildren<RampCreator>();
        while (!ramps.TrueForAll(static r => r.IsCreated)) yield return null;
        Helpers.SetLayerAllChildren(Transform, Layers.LooseObjects);
        SetTags(WaitForBikeTouch && _rb.IsKinematic ? WaitingTag : "Untagged");
    }

    void SetTags(string tag)
    {
        foreach (var part in SceneObject.GetComponentsInChildren<Transform>(includeInactive: true)) part.SceneObject.Tag = tag;
    }

    static Vector3 ToVector(Axis axis) => axis switch { Axis.X => Vector3.UnitX, Axis.Y => Vector3.UnitY, _ => Vector3.UnitZ };

    /// <summary>How it slides.</summary>
    public sealed record MovingAxisParameters
    {
        public Axis Axis = Axis.Y;

        /// <summary>Metres to either side.</summary>
        public float MoveAmount = 1;

        public bool UseSpring;

        /// <summary>N/m.</summary>
        public float SpringForce = 1000;
    }

    /// <summary>How it turns.</summary>
    public sealed record RotationParameters
    {
        public Axis Axis = Axis.X;
        public bool OverrideAnchoredPosition;
        public Transform? OverrideAnchoredPositionTransform;
        public bool UseMaxAngle = true;

        /// <summary>Degrees to either side.</summary>
        public float MaxAngle = 10;

        public bool UseSpring;

        /// <summary>N m for each radian.</summary>
        public float SpringForce = 1000;
    }
}
