using System.Text;

namespace Brackenride.Engine;

/// <summary>Knows all input devices and keeps the enabled actions up to date. Tests and scripted riders press the controls of devices of their own.</summary>
public static class InputSystem
{
    /// <summary>How far an analog control must go to count as pressed.</summary>
    public const float PressPoint = 0.5f;

    /// <summary>How far it must come back to count as released, so that a trembling trigger is pressed once.</summary>
    internal const float ReleasePoint = 0.375f;

    static readonly List<InputDevice> _devices = [];
    static readonly List<InputAction> _actions = [];
    static readonly Listeners<InputDevice> _anyInput = new();
    static IInputSource? _source;

    public static IReadOnlyList<InputDevice> Devices => _devices;

    /// <summary>All fingers that are on the screen now.</summary>
    public static List<Touch> Touches { get; } = [];

    /// <summary>It is a finger that moves the mouse: some windows take both for one.</summary>
    public static bool IsMouseFinger { get; set; }

    /// <summary>The letters that were typed since the last frame, whatever keys the player's keyboard has them on.</summary>
    public static List<Rune> Typed { get; } = [];

    /// <summary>Somebody is writing: no letter works an action.</summary>
    public static bool IsTyping { get; set; }

    /// <summary>Raised for every device that changed, before the actions react.</summary>
    public static event Action<InputDevice> AnyInput { add => _anyInput.Add(value); remove => _anyInput.Remove(value); }

    public static InputDevice? Keyboard => Find(DeviceKind.Keyboard);

    public static InputDevice? Mouse => Find(DeviceKind.Mouse);

    public static InputDevice? Touchscreen => Find(DeviceKind.Touchscreen);

    /// <summary>Grows whenever a device comes or goes, so that bindings look again.</summary>
    internal static int DeviceVersion { get; private set; }

    public static InputDevice AddDevice(DeviceKind kind, string displayName)
    {
        var device = new InputDevice(kind, displayName);
        _devices.Add(device);
        DeviceVersion++;
        return device;
    }

    public static void RemoveDevice(InputDevice device)
    {
        if (_devices.Remove(device)) DeviceVersion++;
    }

    internal static void Start(IInputSource? source)
    {
        _source = source;
        AddDevice(DeviceKind.Keyboard, "Keyboard");
        AddDevice(DeviceKind.Mouse, "Mouse");
        FrameLoop.Add(FramePhase.Input, Update);
        FrameLoop.Add(FramePhase.End, EndFrame);
    }

    internal static void Stop()
    {
        _source = null;
        _devices.Clear();
        Touches.Clear();
        Typed.Clear();
        IsTyping = IsMouseFinger = false;
        _actions.Clear();
        _anyInput.Clear();
        DeviceVersion++;
    }

    internal static void Enable(InputAction action)
    {
        if (!_actions.Contains(action)) _actions.Add(action);
    }

    static void Update()
    {
        _source?.Poll();
        for (var i = 0; i < _devices.Count; i++)
            if (_devices[i].HasChanged) _anyInput.Raise(_devices[i]);

        // An action may switch others on and off.
        for (var i = 0; i < _actions.Count; i++)
            if (_actions[i].IsEnabled) _actions[i].Update();
        _actions.RemoveAll(static a => !a.IsEnabled);
    }

    static void EndFrame()
    {
        Typed.Clear();
        for (var i = 0; i < _devices.Count; i++) _devices[i].EndFrame();
    }

    static InputDevice? Find(DeviceKind kind)
    {
        foreach (var device in _devices)
            if (device.Kind == kind) return device;
        return null;
    }
}
