namespace Brackenride.Engine;

/// <summary>
/// One behaviour of a scene object. The engine calls the hooks below,
/// in the order of <see cref="FrameLoop.RunFrame"/>; a component overrides those that it needs
/// and pays for no others.
/// </summary>
public abstract class Component : EngineObject
{
    bool _enabled = true;
    bool _created;
    bool _isOn;
    bool _isEnding;

    public SceneObject SceneObject { get; internal set; } = null!;

    public Transform Transform => SceneObject.Transform;

    public string Name => SceneObject.Name;

    /// <summary>A disabled component gets no frames and steps; it still hears triggers and keeps its routines.</summary>
    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value) return;
            _enabled = value;
            Refresh();
        }
    }

    public bool IsActiveAndEnabled => _isOn;

    internal bool HasStarted { get; private set; }

    /// <summary>Half made, it would fail in every frame, and hide the one error that tells why. So the game goes on without it.</summary>
    internal bool HasFailed { get; private set; }

    internal Callbacks Callbacks { get; private set; } = null!;

    /// <summary>Runs once, when the object first becomes active: inside the call that adds the component to an active object.</summary>
    protected internal virtual void OnCreate() { }

    protected internal virtual void OnEnable() { }

    /// <summary>Runs once, before the component's first frame or physics step.</summary>
    protected internal virtual void OnStart() { }

    /// <summary>Runs before every solver step, every <see cref="Time.Step"/> seconds of game time.</summary>
    protected internal virtual void OnPhysicsStep() { }

    protected internal virtual void OnUpdate() { }

    /// <summary>Runs after routines have resumed: clips, then rigs.</summary>
    protected internal virtual void OnAnimate() { }

    protected internal virtual void OnLateUpdate() { }

    protected internal virtual void OnDisable() { }

    protected internal virtual void OnDestroy() { }

    /// <summary>
    /// A collider of this object, or of the body on it, has met a trigger or is one that something has entered. Once for each pair of colliders.
    /// </summary>
    protected internal virtual void OnTriggerEnter(Collider other) { }

    /// <summary>Runs after each physics step in which the two overlap, the first included.</summary>
    protected internal virtual void OnTriggerStay(Collider other) { }

    /// <summary>Runs when the two part, but not when one of them is switched off or destroyed.</summary>
    protected internal virtual void OnTriggerExit(Collider other) { }

    protected internal virtual void OnCollisionEnter(Collision collision) { }

    /// <summary>Runs after each physics step in which the two touch, the first included.</summary>
    protected internal virtual void OnCollisionStay(Collision collision) { }

    protected internal virtual void OnBecameVisible() { }

    protected internal virtual void OnBecameInvisible() { }

    /// <summary>Runs at a normal end of the program, before anything is destroyed.</summary>
    protected internal virtual void OnQuit() { }

    public T? GetComponent<T>() where T : class => SceneObject.GetComponent<T>();

    public T? GetComponentInParent<T>(bool includeInactive = false) where T : class => SceneObject.GetComponentInParent<T>(includeInactive);

    public T? GetComponentInChildren<T>(bool includeInactive = false) where T : class => SceneObject.GetComponentInChildren<T>(includeInactive);

    /// <summary>
    /// Runs a routine up to its first wait at once, and from then on after each frame's updates. It ends with the component or when its object is deactivated.
    /// </summary>
    public Routine StartRoutine(IEnumerator<Wait?> steps) => Routines.Start(this, steps);

    public void StopRoutine(Routine? routine)
    {
        if (routine?.Owner == this) routine.Stop();
    }

    public void StopAllRoutines() => Routines.StopAllOf(this);

    public override void DestroyNow()
    {
        if (IsDestroyed) return;
        SceneObject.Detach(this);
        End();
    }

    internal void Attach(SceneObject owner)
    {
        SceneObject = owner;
        Callbacks = Callbacks.Of(GetType());
    }

    /// <summary>Brings creation, enabling and disabling in line with the object's and the component's switches.</summary>
    internal void Refresh()
    {
        if (IsDestroyed || _isEnding) return;
        var active = SceneObject.IsActive;
        // Most have never lived when this is asked, and many are being made on another thread.
        if (!active && !_created) return;
        if (active && !_created)
        {
            _created = true;
            Call(static c => c.OnCreate(), nameof(OnCreate));
            if (IsDestroyed) return;
            active = SceneObject.IsActive;
        }

        var shouldBeOn = active && _enabled && _created;
        if (shouldBeOn != _isOn) Switch(shouldBeOn);
        if (!SceneObject.IsActive) Routines.StopAllOf(this);
    }

    internal void End()
    {
        // Two that destroy each other would otherwise never come to an end.
        if (IsDestroyed || _isEnding) return;
        _isEnding = true;
        if (_isOn) Switch(on: false);
        Routines.StopAllOf(this);
        if (_created) Call(static c => c.OnDestroy(), nameof(OnDestroy));
        IsDestroyed = true;
    }

    internal void Start()
    {
        if (HasStarted) return;
        HasStarted = true;
        try { OnStart(); }
        catch (Exception error)
        {
            HasFailed = true;
            Log.Exception(error, $"{GetType().Name}.{nameof(OnStart)} of '{SceneObject}' failed, and the game goes on without it");
        }
    }

    /// <summary>Contains whatever a hook throws: the log names the object, and the frame goes on.</summary>
    internal void Call(Action<Component> hook, string name)
    {
        try { hook(this); }
        catch (Exception error) { Log.Exception(error, $"{GetType().Name}.{name} of '{SceneObject}' failed"); }
    }

    void Switch(bool on)
    {
        _isOn = on;
        if (on)
        {
            FrameLoop.Enter(this);
            Call(static c => c.OnEnable(), nameof(OnEnable));
        }
        else
        {
            FrameLoop.Leave(this);
            Call(static c => c.OnDisable(), nameof(OnDisable));
        }
    }
}
