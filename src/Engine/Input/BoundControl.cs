namespace Brackenride.Engine;

/// <summary>A control path such as "&lt;Gamepad&gt;/buttonSouth", read from whichever devices of that class are there.</summary>
/// <param name="only">The devices that count, if not all do.</param>
sealed class BoundControl(string path, IReadOnlyList<InputDevice>? only)
{
    readonly string _layout = path[1..path.IndexOf('>')];
    readonly string _control = path[(path.IndexOf('/') + 1)..];
    readonly List<(InputDevice Device, int Control)> _sources = [];
    int _deviceVersion = -1;

    bool IsLetter => _layout == nameof(DeviceKind.Keyboard) && (_control.Length == 1 || _control == "space");

    /// <summary>How far the control is pressed on the device where it is pressed most.</summary>
    public float Read()
    {
        if (InputSystem.IsTyping && IsLetter) return 0;
        if (_deviceVersion != InputSystem.DeviceVersion) Resolve();
        var most = 0f;
        foreach (var (device, control) in _sources) most = Math.Max(most, device.Get(control));
        return most;
    }

    void Resolve()
    {
        _deviceVersion = InputSystem.DeviceVersion;
        _sources.Clear();
        foreach (var device in InputSystem.Devices)
            if ((device.Kind.ToString() == _layout || (_layout == "Gamepad" && device.IsGamepad)) && only?.Contains(device) != false)
                _sources.Add((device, device.IndexOf(_control)));
    }
}
