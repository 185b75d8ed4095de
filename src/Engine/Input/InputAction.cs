namespace Brackenride.Engine;

/// <summary>Something that the player can do, whatever key or button is bound to it.</summary>
public sealed class InputAction
{
    readonly Listeners<InputAction> _started = new(), _performed = new(), _canceled = new();
    readonly List<BoundValue> _values = [];
    bool _isActive;
    bool _mustRestFirst;

    public string Name { get; init; } = "";

    /// <summary>"Value" follows the control that is pressed most, "PassThrough" the one that changed last, "Button" reports presses.</summary>
    public string Type { get; init; } = "";

    /// <summary>
    /// Whether what the player holds already when the action is enabled works it. Otherwise that has to be let go first: it was meant for something else.
    /// </summary>
    public bool InitialStateCheck { get; init; }

    public IReadOnlyList<InputBinding> Bindings { get; private set; } = [];

    public bool IsEnabled { get; private set; }

    /// <summary>What its listeners are being told.</summary>
    public InputPhase Phase { get; private set; }

    /// <summary>Raised when the player begins to work it, before it is performed for the first time.</summary>
    public event Action<InputAction> Started { add => _started.Add(value); remove => _started.Remove(value); }

    /// <summary>Raised when a button goes past its press point, and whenever a value changes.</summary>
    public event Action<InputAction> Performed { add => _performed.Add(value); remove => _performed.Remove(value); }

    /// <summary>Raised when the player lets go, and when it is disabled under his fingers.</summary>
    public event Action<InputAction> Canceled { add => _canceled.Add(value); remove => _canceled.Remove(value); }

    /// <summary>The value of a one-dimensional action.</summary>
    public float Axis => Vector.X;

    public Vector2 Vector { get; private set; }

    public void Enable()
    {
        if (IsEnabled) return;
        IsEnabled = true;
        InputSystem.Enable(this);
        OverlookWhatIsHeld();
    }

    public void Disable()
    {
        var wasActive = _isActive;
        IsEnabled = _isActive = false;
        Vector = Vector2.Zero;
        if (wasActive) Tell(InputPhase.Canceled, _canceled);
    }

    /// <param name="mask">Bindings that don't match it are there, but work nothing.</param>
    /// <param name="devices">The only ones that count, if not all do.</param>
    internal void Bind(IReadOnlyList<InputBinding> bindings, InputBinding? mask, IReadOnlyList<InputDevice>? devices)
    {
        Bindings = bindings;
        Vector = Vector2.Zero;
        _values.Clear();
        foreach (var binding in bindings)
        {
            if (!binding.IsPartOfComposite) _values.Add(new BoundValue(binding.IsComposite ? binding.Path : ""));
            if (binding.IsComposite || mask is not null && !binding.Matches(mask)) continue;
            _values[^1].AddPart(binding.IsPartOfComposite ? binding.Name : "", new BoundControl(binding.Path, devices));
        }
        if (IsEnabled) OverlookWhatIsHeld();
    }

    internal void Update()
    {
        var before = Vector;
        Read();
        var wasActive = _isActive;
        _isActive = IsWorked();
        if (_mustRestFirst)
        {
            _mustRestFirst = _isActive;
            _isActive = false;
        }

        if (_isActive && !wasActive) Tell(InputPhase.Started, _started);
        if (_isActive && (!wasActive || (Type != "Button" && Vector != before))) Tell(InputPhase.Performed, _performed);
        else if (wasActive && !_isActive) Tell(InputPhase.Canceled, _canceled);
    }

    void Tell(InputPhase phase, Listeners<InputAction> listeners)
    {
        // A listener may disable it, which tells all of that before the others hear of this.
        var outer = Phase;
        Phase = phase;
        listeners.Raise(this);
        Phase = outer;
    }

    void OverlookWhatIsHeld()
    {
        if (InitialStateCheck) return;
        Read();
        _mustRestFirst = IsWorked();
    }

    void Read()
    {
        foreach (var value in _values) value.Update();
        Vector = Type == "PassThrough" ? LatestChange() : Strongest();
    }

    bool IsWorked() =>
        Type == "Button" ? Vector.Length() >= (_isActive ? InputSystem.ReleasePoint : InputSystem.PressPoint) : Vector != Vector2.Zero;

    Vector2 LatestChange()
    {
        var latest = Vector;
        foreach (var value in _values)
            if (value.HasChanged) latest = value.Value;
        return latest;
    }

    Vector2 Strongest()
    {
        var strongest = Vector2.Zero;
        foreach (var value in _values)
            if (value.Value.LengthSquared() > strongest.LengthSquared()) strongest = value.Value;
        return strongest;
    }
}
