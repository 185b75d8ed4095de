namespace Brackenride.Engine;

/// <summary>A keyboard, pad or pointer with its named controls. Sources write the controls; actions read them.</summary>
public sealed class InputDevice(DeviceKind kind, string displayName)
{
    readonly Dictionary<string, int> _indices = [];
    readonly List<string> _names = [];
    float[] _values = new float[16];
    float[] _previous = new float[16];

    public DeviceKind Kind { get; } = kind;

    public string DisplayName { get; } = displayName;

    public bool IsGamepad => Kind is DeviceKind.Gamepad or DeviceKind.PlayStationGamepad or DeviceKind.XboxGamepad;

    /// <summary>Whether any control moved since the last frame.</summary>
    public bool HasChanged { get; private set; }

    /// <summary>Where a pointer stands, in pixels of the window from its lower left corner, as elements are placed.</summary>
    public Vector2 Position { get; set; }

    public float this[string control]
    {
        get => Get(IndexOf(control));
        set => Set(IndexOf(control), value);
    }

    public bool IsPressed(string control) => this[control] >= InputSystem.PressPoint;

    public bool WasPressed(string control)
    {
        var i = IndexOf(control);
        return _values[i] >= InputSystem.PressPoint && _previous[i] < InputSystem.PressPoint;
    }

    public bool WasReleased(string control)
    {
        var i = IndexOf(control);
        return _values[i] < InputSystem.PressPoint && _previous[i] >= InputSystem.PressPoint;
    }

    /// <summary>Whether a button, not a stick, went down in this frame.</summary>
    public bool WasAnyButtonPressed
    {
        get
        {
            for (var i = 0; i < _names.Count; i++)
                if (_values[i] >= InputSystem.PressPoint && _previous[i] < InputSystem.PressPoint && !_names[i].Contains("Stick/")) return true;
            return false;
        }
    }

    internal int IndexOf(string control)
    {
        if (_indices.TryGetValue(control, out var index)) return index;
        index = _names.Count;
        _names.Add(control);
        _indices[control] = index;
        if (index == _values.Length)
        {
            Array.Resize(ref _values, index * 2);
            Array.Resize(ref _previous, index * 2);
        }
        return index;
    }

    internal float Get(int index) => _values[index];

    internal void Set(int index, float value)
    {
        if (_values[index] == value) return;
        _values[index] = value;
        HasChanged = true;
    }

    internal void EndFrame()
    {
        Array.Copy(_values, _previous, _names.Count);
        HasChanged = false;
    }

    internal void MarkChanged() => HasChanged = true;
}
