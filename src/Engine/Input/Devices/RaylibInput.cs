/*
 * Once a frame, Poll lets raylib gather its events and then copies the state of keys, mouse,
 * fingers and pads into the devices of InputSystem, where bindings find it by control name. The
 * keyboard and the mouse must be there before the first call; the touchscreen and the pads are
 * added when they first show up. Keys and mouse buttons pass through a PolledButton each, so their
 * states live here from frame to frame, while pad buttons and axes are copied as they are.
 */
using System.Text;
using Raylib_cs;

namespace Brackenride.Engine;

/// <summary>Reads keyboard, mouse, touch and gamepads through the window.</summary>
sealed class RaylibInput : IInputSource
{
    const int MostGamepads = 4;

    // Sticks never rest quite at zero; without this their noise would outvote a held key.
    const float StickDeadZone = 0.125f, StickFull = 0.925f;

    /// <summary>
    /// The names are what follows the slash in a binding's path, so a changed name leaves its
    /// bindings without a key. The ranges count on KeyboardKey having consecutive values: 2 gives
    /// "c" and KeyboardKey.A + 2, which is C.
    /// </summary>
    static readonly (string Control, KeyboardKey Key)[] _keys =
    [
        .. Enumerable.Range(0, 26).Select(i => (((char)('a' + i)).ToString(), KeyboardKey.A + i)),
        .. Enumerable.Range(0, 10).Select(i => (i.ToString(), KeyboardKey.Zero + i)),
        .. Enumerable.Range(1, 12).Select(i => ($"f{i}", KeyboardKey.F1 + (i - 1))),
        ("space", KeyboardKey.Space), ("enter", KeyboardKey.Enter), ("escape", KeyboardKey.Escape), ("tab", KeyboardKey.Tab),
        ("backspace", KeyboardKey.Backspace), ("delete", KeyboardKey.Delete), ("home", KeyboardKey.Home), ("end", KeyboardKey.End),
        ("leftArrow", KeyboardKey.Left), ("rightArrow", KeyboardKey.Right), ("upArrow", KeyboardKey.Up), ("downArrow", KeyboardKey.Down),
        ("leftCtrl", KeyboardKey.LeftControl), ("rightCtrl", KeyboardKey.RightControl),
        ("leftShift", KeyboardKey.LeftShift), ("rightShift", KeyboardKey.RightShift),
    ];

    /// <summary>
    /// The order matters: the index also goes to MouseTaps.Take, which expects 0 for left, 1 for
    /// right and 2 for middle.
    /// </summary>
    static readonly (string Control, MouseButton Button)[] _mouseButtons =
        [("leftButton", MouseButton.Left), ("rightButton", MouseButton.Right), ("middleButton", MouseButton.Middle)];

    /// <summary>
    /// The face buttons are named by where they lie, not by what is printed on them. Triggers are
    /// missing because they are read as axes.
    /// </summary>
    static readonly (string Control, GamepadButton Button)[] _buttons =
    [
        ("buttonSouth", GamepadButton.RightFaceDown), ("buttonEast", GamepadButton.RightFaceRight),
        ("buttonWest", GamepadButton.RightFaceLeft), ("buttonNorth", GamepadButton.RightFaceUp),
        ("dpad/up", GamepadButton.LeftFaceUp), ("dpad/down", GamepadButton.LeftFaceDown),
        ("dpad/left", GamepadButton.LeftFaceLeft), ("dpad/right", GamepadButton.LeftFaceRight),
        ("leftShoulder", GamepadButton.LeftTrigger1), ("rightShoulder", GamepadButton.RightTrigger1),
        ("start", GamepadButton.MiddleRight), ("select", GamepadButton.MiddleLeft),
        ("leftStickPress", GamepadButton.LeftThumb), ("rightStickPress", GamepadButton.RightThumb),
    ];

    /// <summary>
    /// The index is raylib's number of the pad; null where none is connected.
    /// </summary>
    readonly InputDevice?[] _gamepads = new InputDevice?[MostGamepads];
    /// <summary>
    /// Runs parallel to _keys, as _mouseStates does to _mouseButtons.
    /// </summary>
    readonly PolledButton[] _keyStates = new PolledButton[_keys.Length];
    readonly PolledButton[] _mouseStates = new PolledButton[_mouseButtons.Length];
    readonly List<int> _pressed = [];
    /// <summary>
    /// Null until the first finger is seen; from then on the device stays.
    /// </summary>
    InputDevice? _touchscreen;

    public void Poll()
    {
        // The library would do this at the end of a frame, and at F12 and Ctrl+F12 write files of its own making.
        Raylib.PollInputEvents();
        PollKeyboard(InputSystem.Keyboard!);
        PollMouse(InputSystem.Mouse!);
        PollTouch();
        for (var i = 0; i < MostGamepads; i++) PollGamepad(i);
    }

    void PollKeyboard(InputDevice keyboard)
    {
        // The queue also holds keys that are up again by now, which IsKeyDown would miss. It is
        // read until it yields 0.
        _pressed.Clear();
        while (Raylib.GetKeyPressed() is var key and not 0) _pressed.Add(key);

        while (Raylib.GetCharPressed() is var letter and not 0)
            if (Rune.IsValid(letter)) InputSystem.Typed.Add(new Rune(letter));

        // Only changes are passed on, so that a scripted rider can hold keys of the same keyboard.
        for (var i = 0; i < _keys.Length; i++)
        {
            // PolledButton is a struct: without the ref, Update would change a copy and the state
            // would be lost.
            ref var state = ref _keyStates[i];
            var wasDown = state.IsDown;
            // A tap within one frame gives false and true here, so the key is down for this frame
            // and up in the next.
            state.Update(Raylib.IsKeyDown(_keys[i].Key), _pressed.Contains((int)_keys[i].Key));
            if (state.IsDown != wasDown) keyboard[_keys[i].Control] = state.IsDown ? 1 : 0;
        }
        // Taken from the device rather than from _keyStates, so a Ctrl key held by a script counts
        // too. With both held, letting one go leaves it at 1.
        keyboard["ctrl"] = Math.Max(keyboard["leftCtrl"], keyboard["rightCtrl"]);
    }

    void PollMouse(InputDevice mouse)
    {
        var position = PlaceOf(Raylib.GetMousePosition());
        if (position != mouse.Position)
        {
            // Setting the position alone doesn't count as a change of the device, so that is
            // marked separately.
            mouse.Position = position;
            mouse.MarkChanged();
        }
        // The system counts clicks on other windows too.
        bool isOurs = Raylib.IsWindowFocused() && Raylib.IsCursorOnScreen();
        for (var i = 0; i < _mouseButtons.Length; i++)
        {
            // Taken even when the click isn't ours: that uses it up, or it would pass for a new
            // one once the pointer is back on the window.
            var wasTapped = MouseTaps.Take(i);
            _mouseStates[i].Update(Raylib.IsMouseButtonDown(_mouseButtons[i].Button), wasTapped && isOurs);
            mouse[_mouseButtons[i].Control] = _mouseStates[i].IsDown ? 1 : 0;
        }
        // Has to follow the loop: on an X server the number of fingers is only brought up to date
        // while Take counts the clicks.
        InputSystem.IsMouseFinger = MouseTaps.AreByFinger();
        mouse["scroll"] = Raylib.GetMouseWheelMove();
    }

    /// <summary>The window counts from its upper left corner, and on finely grained screens some systems do it in larger units than pixels.</summary>
    static Vector2 PlaceOf(Vector2 pointer)
    {
        // At least 1, so that a window without a size doesn't lead to a division by zero.
        var window = new Vector2(Math.Max(1, Raylib.GetScreenWidth()), Math.Max(1, Raylib.GetScreenHeight()));
        // In a window of 1280 x 720 units drawn with 2560 x 1440 pixels, (100, 20) is turned over
        // to (100, 700) and becomes (200, 1400).
        return new Vector2(pointer.X, window.Y - pointer.Y) * new Vector2(Raylib.GetRenderWidth(), Raylib.GetRenderHeight()) / window;
    }

    void PollTouch()
    {
        var fingers = Raylib.GetTouchPointCount();
        InputSystem.Touches.Clear();
        // Once the device exists, polling goes on without fingers, so that "press" falls back to
        // 0.
        if (fingers == 0 && _touchscreen is null) return;
        for (var i = 0; i < fingers; i++) InputSystem.Touches.Add(new Touch(Raylib.GetTouchPointId(i), PlaceOf(Raylib.GetTouchPosition(i))));
        _touchscreen ??= InputSystem.AddDevice(DeviceKind.Touchscreen, "Touchscreen");
        // When the last finger lifts, the position stays where it was.
        if (fingers > 0) _touchscreen.Position = InputSystem.Touches[0].Position;
        _touchscreen["press"] = fingers > 0 ? 1 : 0;
    }

    void PollGamepad(int index)
    {
        // A ref into the array, so assigning to pad fills or empties the slot itself.
        ref var pad = ref _gamepads[index];
        if (!Raylib.IsGamepadAvailable(index))
        {
            // With the slot emptied, the next pad at this index gets a device of its own, with the
            // kind that its name calls for.
            if (pad is not null) InputSystem.RemoveDevice(pad);
            pad = null;
            return;
        }
        if (pad is null)
        {
            var name = Raylib.GetGamepadName_(index);
            pad = InputSystem.AddDevice(KindOf(name), name);
        }

        foreach (var (control, button) in _buttons) pad[control] = Raylib.IsGamepadButtonDown(index, button) ? 1 : 0;
        SetStick(pad, "leftStick", Axis(GamepadAxis.LeftX), Axis(GamepadAxis.LeftY));
        SetStick(pad, "rightStick", Axis(GamepadAxis.RightX), Axis(GamepadAxis.RightY));
        pad["leftTrigger"] = Trigger(GamepadAxis.LeftTrigger);
        pad["rightTrigger"] = Trigger(GamepadAxis.RightTrigger);

        float Axis(GamepadAxis axis) => Raylib.GetGamepadAxisMovement(index, axis);

        // A trigger at rest reads -1, and one that the pad doesn't have 0.
        float Trigger(GamepadAxis axis) => Axis(axis) is var pull and not 0 ? Math.Clamp((pull + 1) / 2, 0, 1) : 0;
    }

    static void SetStick(InputDevice pad, string stick, float x, float y)
    {
        // The "Stick/" in these names keeps them from counting as buttons in
        // InputDevice.WasAnyButtonPressed. Raylib's y grows downwards, so up takes -y.
        var (left, right, up, down) = stick == "leftStick"
            ? ("leftStick/left", "leftStick/right", "leftStick/up", "leftStick/down")
            : ("rightStick/left", "rightStick/right", "rightStick/up", "rightStick/down");
        pad[left] = Deflection(-x);
        pad[right] = Deflection(x);
        pad[up] = Deflection(-y);
        pad[down] = Deflection(y);

        // Maps 0.125 to 0, 0.525 to 0.5 and 0.925 to 1. The side that the stick leans away from
        // gets a negative value and is clamped to 0.
        static float Deflection(float value) => Math.Clamp((value - StickDeadZone) / (StickFull - StickDeadZone), 0, 1);
    }

    static DeviceKind KindOf(string name)
    {
        // A pad that no name gives away still works bindings to "Gamepad", since BoundControl
        // accepts the other two kinds there as well.
        return Has("xbox") || Has("x-box") || Has("xinput") ? DeviceKind.XboxGamepad
            // To Windows, some are just "Wireless Controller".
            : Has("playstation") || Has("dualshock") || Has("dualsense") || Has("sony") || name == "Wireless Controller" ? DeviceKind.PlayStationGamepad
            : DeviceKind.Gamepad;

        bool Has(string part) => name.Contains(part, StringComparison.OrdinalIgnoreCase);
    }
}
