namespace Brackenride;

/// <summary>
/// Moves the rider with the ride: he leans with the flips, bobs when he jumps, and falls from the bike when he dies. Sits on the bike's body.
/// </summary>
[RunOrder(RiderOrder.Lean)]
public sealed class DriverAnimations : Component
{
    /// <summary>How hard the rider bursts away from a crash, in metres per second squared for one step.</summary>
    const float Burst = 100;

    public Animator Animator = null!;
    public Animator[]? Animators = new Animator[1];

    /// <summary>What the falling body is made of.</summary>
    public PhysicsMaterial? RagdollMaterial;

    /// <summary>The rider's clips move it along its z: -1 is all the way back, 0 is idle, 1 is all the way forward.</summary>
    public Transform AnimationHelperTransform = null!;

    public PositionConstraint HipConstraint = null!;
    public AimConstraint[] HipRotationConstraints = [];

    /// <summary>Where the hips are, as seen from the seat; x doesn't count.</summary>
    public Vector3 BackwardPosition, IdlePosition, ForwardPosition;

    public bool OverrideHipRotation;
    public RotationConstraints HipRotationConstraintsData = new();

    /// <summary>What each aim points to while it isn't turned.</summary>
    public Transform[] HipRotationTargets = [];

    /// <summary>The speed at which the rider swings from one end to the other.</summary>
    public float SpeedFactorOnEndToEndAnimations = 0.5f;

    public AnimationCurve JumpHipPositionCurve = new();

    /// <summary>Seconds.</summary>
    public float JumpAnimationTime = 0.5f;

    /// <summary>Metres.</summary>
    public float JumpAnimationAmplitude = 0.5f;

    public SceneObject[] ForceActivateThese = [];

    /// <summary>The second one is the root whose bodies <see cref="ToggleBodies2"/> sets free.</summary>
    public Transform[] Lol = [];

    BikeController? _bikeController;
    IGhostRider? _ghostBikeController;
    Rigidbody[] _bodyParts = [];
    bool _ghostEventsRegistered;
    bool _isAlive = true;
    float _hipOffset;
    bool _isJumpAnimationOn;
    float _jumpTimer;
    bool _flipForwardDown;
    bool _flipBackwadDown;
    bool _isAnimatingLeft;
    bool _isAnimatingRight;

    /// <summary>The part of the rider that cameras follow after a fall.</summary>
    public Transform RagdollTransform => _bodyParts[0].Transform;

    public bool IsFlipDown => _ghostBikeController?.IsFlipDown ?? BikeInputWrapper.GetIsPressingFlip;

    /// <summary>Reading it takes the press: it is true once for each.</summary>
    public bool WasFlipForwardDownedThisFrame =>
        _ghostBikeController?.WasFlipForwardDownedThisFrame ?? WasPressed(BikeInputWrapper.GetIsPressingFlipForward, ref _flipForwardDown);

    /// <summary>Reading it takes the press: it is true once for each.</summary>
    public bool WasFlipBackwardDownedThisFrame =>
        _ghostBikeController?.WasFlipBackwardDownedThisFrame ?? WasPressed(BikeInputWrapper.GetIsPressingFlipBackward, ref _flipBackwadDown);

    bool IsGhost => _ghostBikeController is not null;

    Vector3 BikeVelocity => _ghostBikeController?.Rigidbody.Velocity ?? _bikeController!.Velocity;

    /// <summary>Takes over the rider that was put on the bike.</summary>
    public void Init(CharacterHelper character)
    {
        Animator = character.animator;
        if (Animators is { Length: > 0 }) Animators[0] = character.animator;
        HipConstraint = character.HipConstraint;
        HipRotationConstraints = character.HipRigs;
        AnimationHelperTransform = character.animationHelper;
    }

    /// <summary>Makes this the rider of a recorded drive. To be called before his first frame.</summary>
    public void SetGhostGhostBike(IGhostRider ghost)
    {
        _ghostBikeController = ghost;
        CollectBodyParts();
        RegisterGhostEvents();
    }

    public void SetTrigger(string name)
    {
        if (Animators is not { Length: > 0 }) Animator.SetTrigger(name);
        else foreach (var animator in Animators) animator.SetTrigger(name);
    }

    public void OnJump()
    {
        _isJumpAnimationOn = true;
        _jumpTimer = 0;
    }

    /// <summary>Metres that the hips are higher on top of everything else.</summary>
    public void SetHipOffset(float offset) => _hipOffset = offset;

    public void SetAnimatorSpeed(float speed) => Animator.Speed = speed;

    /// <summary>Gives one skeleton the pose of another.</summary>
    public void Testi(Transform from, Transform to)
    {
        for (var i = 0; i < Math.Min(from.ChildCount, to.ChildCount); i++)
        {
            Transform source = from.GetChild(i), copy = to.GetChild(i);
            copy.LocalPosition = source.LocalPosition;
            copy.LocalRotation = source.LocalRotation;
            Testi(source, copy);
        }
    }

    public void ToggleBodies2(bool isOn)
    {
        foreach (var body in Lol[1].SceneObject.GetComponentsInChildren<Rigidbody>())
        {
            body.IsKinematic = false;
            body.IsContinuous = body.Interpolate = true;
            body.Velocity = BikeVelocity;
        }
    }

    public void OnPlayerDied()
    {
        if (!_isAlive) return;
        _isAlive = false;
        Enabled = false;
        foreach (var animator in AllAnimators) animator.Enabled = false;
        SetRagdoll(true);
        if (_ghostBikeController is null or { IsReplayGhost: true } && LevelController.Instance is not { IsGoalReached: true })
            CameraController.Instance.IfExists()?.SetNewTarget(RagdollTransform);

        foreach (var part in _bodyParts)
            part.AddForce((part.Transform.Position - Transform.Position).Normalised() * Burst, ForceMode.Acceleration);
    }

    protected override void OnStart()
    {
        _bikeController = GetComponent<BikeController>();
        if (IsGhost) RegisterGhostEvents();
        else
        {
            if (InGameUIController.Instance?.GetUI<InGameUI_On>() is { } page) page.OnJumpPressed += OnJump;
            if (_bikeController is not null) _bikeController.OnPlayerDied += OnPlayerDied;
            CollectBodyParts();
        }

        SetRagdoll(false);
        foreach (var target in ForceActivateThese) target.SetActive(true);
    }

    protected override void OnLateUpdate()
    {
        Lean();
        PlaceHips();
    }

    ReadOnlySpan<Animator> AllAnimators => Animators is { Length: > 0 } ? Animators : new ReadOnlySpan<Animator>(ref Animator);

    static bool WasPressed(bool isDown, ref bool wasDown)
    {
        var isNew = isDown && !wasDown;
        wasDown = isDown;
        return isNew;
    }

    void RegisterGhostEvents()
    {
        if (_ghostEventsRegistered) return;
        _ghostEventsRegistered = true;
        _ghostBikeController!.OnJumpPressed += OnJump;
        _ghostBikeController.OnGhostDied += OnPlayerDied;
    }

    void CollectBodyParts()
    {
        var own = GetComponent<Rigidbody>();
        _bodyParts = [.. SceneObject.GetComponentsInChildren<Rigidbody>().Where(body =>
            body != own && (body.SceneObject.Layer == Layers.Bike || (IsGhost && body.SceneObject.Layer == Layers.Ghosts)))];
    }

    void Lean()
    {
        // A backward press in the frame of a forward one isn't looked at yet and counts in the next frame.
        if (WasFlipForwardDownedThisFrame) Begin("Right", isForward: true);
        else if (WasFlipBackwardDownedThisFrame) Begin("Left", isForward: false);
        if (IsFlipDown) return;

        if (_isAnimatingLeft) SetTrigger("FromLeft");
        if (_isAnimatingRight) SetTrigger("FromRight");
        _isAnimatingLeft = _isAnimatingRight = false;
        Animator.Speed = 1;
    }

    void Begin(string trigger, bool isForward)
    {
        SetTrigger(trigger);
        _isAnimatingLeft = !isForward;
        _isAnimatingRight = isForward;

        var isGoingBack = _ghostBikeController?.IsFlipBackwardDown ?? BikeInputWrapper.GetIsPressingFlipBackward;
        var way = MathF.Abs((isGoingBack ? -1 : 1) - AnimationHelperTransform.LocalPosition.Z);
        Animator.Speed = way > 1 ? 1 + (SpeedFactorOnEndToEndAnimations - 1) * Math.Clamp(way - 1, 0, 1) : 1;
    }

    void PlaceHips()
    {
        var lean = AnimationHelperTransform.LocalPosition.Z;
        var share = Math.Clamp(MathF.Abs(lean), 0, 1);
        var far = Vector3.Lerp(IdlePosition, lean <= 0 ? BackwardPosition : ForwardPosition, share);
        HipConstraint.Offset = new Vector3(0, -far.Z, far.Y + JumpBob() + _hipOffset);
        if (!OverrideHipRotation) return;

        var data = HipRotationConstraintsData;
        var farTurns = lean <= 0 ? data.BackwardRotationDeltaOffsets : data.ForwardRotationDeltaOffsets;
        for (var i = 0; i < HipRotationConstraints.Length; i++)
        {
            var aim = HipRotationConstraints[i];
            var idle = data.IdleRotationDeltaOffsets[i];
            var turn = Rotations.AngleAxis(-(idle + (farTurns[i] - idle) * share), aim.ConstrainedObject.Right);
            var joint = aim.ConstrainedObject.Position;
            aim.Target.Position = joint + Vector3.Transform(HipRotationTargets[i].Position - joint, turn);
        }
    }

    float JumpBob()
    {
        if (!_isJumpAnimationOn) return 0;
        var height = JumpAnimationAmplitude * JumpHipPositionCurve.Evaluate(_jumpTimer / JumpAnimationTime);
        _jumpTimer += Time.Delta;
        if (_jumpTimer > JumpAnimationTime) _isJumpAnimationOn = false;
        return height;
    }

    /// <summary>Alive, the limbs follow the animation and push nothing; dead, they fall.</summary>
    void SetRagdoll(bool isFalling)
    {
        if (isFalling)
            foreach (var animator in AllAnimators)
                if (animator.GetComponent<RiderRig>() is { } rig) rig.Enabled = false;

        var velocity = isFalling ? BikeVelocity : default;
        foreach (var part in _bodyParts)
        {
            part.IsKinematic = !isFalling;
            if (part.GetComponent<Collider>() is { } collider)
            {
                collider.IsTrigger = !isFalling;
                if (isFalling) collider.Material = RagdollMaterial;
            }
            if (isFalling)
            {
                part.Transform.SetParent(Transform.Parent);
                part.SceneObject.Layer = IsGhost ? Layers.Ghosts : Layers.Bike;
                part.IsContinuous = part.Interpolate = true;
                part.Velocity = velocity;
            }
            if (part.GetComponent<Joint>() is { } joint) joint.Enabled = isFalling;
        }
    }
}
