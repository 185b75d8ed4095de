namespace Brackenride;

/// <summary>
/// Reacts once to a bike or a train that comes in:
/// switches things on or off, plays an animation, hands falling debris the bike's speed. A respawn puts all of it back.
/// </summary>
public sealed class ActivateObject : Component
{
    const float LeastShare = 0.001f;

    /// <summary>The main thing that is switched.</summary>
    public SceneObject? activeObject;

    /// <summary>These are off until the bike comes.</summary>
    public SceneObject[] activateObjects = [];

    /// <summary>These go off when it comes.</summary>
    public SceneObject[] deactivateObjects = [];

    /// <summary>A clip of this object's own animator.</summary>
    public string theAnimationName = "";

    public bool ignoreCheckpoint;

    /// <summary>What becomes of the main thing; at the start it is the opposite.</summary>
    public bool activateOrNot = true;

    public bool activateOnlyOnTrain, activateOnAnyTrigger;

    /// <summary>A bike that stands in here before the start sets it off at the start.</summary>
    public bool waitGameStartBeforeActivation = true;

    /// <summary>The share of the bike's velocity that the bodies of the main thing get.</summary>
    public float InheritVelocityFromPlayerPercent;

    /// <summary>Seconds of real time.</summary>
    public float TriggerDelayTime;

    /// <summary>The particles of the main thing fly as fast as the bike.</summary>
    public bool AdjustEffectSpeedUsingPlayerSpeed;

    public bool DeactivateAfterExiting;

    readonly List<KeptPose> _poses = [];
    List<Rigidbody> _bodies = [];
    Animator? _animator;
    bool doDelayedActivation, hasGivenVelocity;

    protected override void OnStart()
    {
        if (activeObject is not null)
        {
            activeObject.SetActive(!activateOrNot);
            _poses.Add(new KeptPose(activeObject.Transform));
            _animator = GetComponent<Animator>();
            if (_animator is not null) _animator.Enabled = false;
            if (MathF.Abs(InheritVelocityFromPlayerPercent) > LeastShare) _bodies = activeObject.GetComponentsInChildren<Rigidbody>(includeInactive: true);
        }
        foreach (var part in activateObjects.Concat(deactivateObjects)) _poses.Add(new KeptPose(part.Transform));
        Switch(activateObjects, false);
        if (!ignoreCheckpoint) LevelController.Instance.OnCheckpointActivated += PutBack;
    }

    protected override void OnDisable() => activeObject.IfExists()?.SetActive(!activateOrNot);

    protected override void OnTriggerEnter(Collider other)
    {
        var isBike = other.SceneObject.Layer == Layers.Bike;
        doDelayedActivation = waitGameStartBeforeActivation && isBike && activeObject is not null && LevelController.Instance.GameState == GameState.NotStarted;
        if (doDelayedActivation) return;

        var hasWork = activeObject is not null || activateObjects.Length > 0 || deactivateObjects.Length > 0;
        if (activateOnlyOnTrain ? other.SceneObject.Layer == Layers.Trains : (isBike && hasWork) || activateOnAnyTrigger) Trigger();
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (DeactivateAfterExiting && other.SceneObject.Layer == Layers.Bike) activeObject.IfExists()?.SetActive(false);
    }

    protected override void OnUpdate()
    {
        if (!doDelayedActivation || LevelController.Instance.GameState != GameState.Running) return;
        doDelayedActivation = false;
        Trigger();
    }

    void Trigger()
    {
        if (TriggerDelayTime > 0) StartRoutine(ActivateLater());
        else Activate();
    }

    IEnumerator<Wait?> ActivateLater()
    {
        yield return Wait.RealSeconds(TriggerDelayTime);
        Activate();
    }

    void Activate()
    {
        if (activeObject.Exists()) ActivateMainObject(activeObject);
        Switch(activateObjects, true);
        Switch(deactivateObjects, false);
    }

    void ActivateMainObject(SceneObject target)
    {
        var bike = LevelController.Instance.PlayerBike;
        if (AdjustEffectSpeedUsingPlayerSpeed && bike is not null && target.GetComponent<ParticleSystem>() is { } particles)
        {
            var speed = bike.GetPlayerCurrentSpeed();
            particles.StartSpeed = (0.8f * speed, 1.2f * speed);
        }
        target.SetActive(activateOrNot);
        if (_animator is { Enabled: false })
        {
            _animator.Enabled = true;
            _animator.Play(theAnimationName);
        }
        if (hasGivenVelocity || bike is null) return;
        hasGivenVelocity = true;
        foreach (var body in _bodies)
            if (body.Exists()) body.Velocity = bike.Velocity * InheritVelocityFromPlayerPercent;
    }

    void PutBack()
    {
        if (_animator is not null) _animator.Enabled = false;
        activeObject.IfExists()?.SetActive(!activateOrNot);
        Switch(activateObjects, false);
        Switch(deactivateObjects, true);
        foreach (var pose in _poses) pose.Restore();
        hasGivenVelocity = false;
    }

    static void Switch(SceneObject[] parts, bool on)
    {
        foreach (var part in parts)
            if (part.Exists()) part.SetActive(on);
    }
}
