namespace Brackenride.Engine;

/// <summary>Moves the selection with arrow keys, W, A, S and D, direction pad and stick, and works the selected element.</summary>
static class UiNavigation
{
    static KeyRepeat<Vector2> _steps;
    static FocusScope? _top;
    static Button? _hotKeyed;

    /// <summary>
    /// For a button whose own key was pressed. The same press may work the selected element, perhaps this very button:
    /// it then does only that, so that one press is one click.
    /// </summary>
    public static void Press(Button button)
    {
        if (UiFocus.Reaches(button.SceneObject)) _hotKeyed ??= button;
    }

    public static void Update()
    {
        bool submit = false, cancel = false;
        var direction = Vector2.Zero;
        for (var i = 0; i < InputSystem.Devices.Count; i++)
        {
            var device = InputSystem.Devices[i];
            if (device.Kind == DeviceKind.Keyboard)
            {
                submit |= device.WasPressed("enter");
                cancel |= device.WasPressed("escape");
                direction += Read(device, "leftArrow", "rightArrow", "downArrow", "upArrow");
                if (!InputSystem.IsTyping) direction += Read(device, "a", "d", "s", "w");
            }
            else if (device.IsGamepad)
            {
                submit |= device.WasPressed("buttonSouth");
                cancel |= device.WasPressed("buttonEast");
                direction += Read(device, "dpad/left", "dpad/right", "dpad/down", "dpad/up");
                direction += Read(device, "leftStick/left", "leftStick/right", "leftStick/down", "leftStick/up");
            }
        }

        var isTaken = submit && TellSelected<ISubmitHandler>(static h => h.OnSubmit());
        isTaken |= cancel && TellSelected<ICancelHandler>(static h => h.OnCancel(), goesUp: true);
        var hotKeyed = _hotKeyed.IfExists();
        _hotKeyed = null;
        if (!isTaken) hotKeyed?.Click();
        // Whoever holds the throttle when a page opens doesn't want to choose another button.
        if (UiFocus.Top is var top && top != _top)
        {
            _top = top;
            _steps.Drop();
        }
        if (_steps.IsDue(direction)) Move(direction);
    }

    public static void Reset() => (_steps, _top, _hotKeyed) = (default, null, null);

    static Vector2 Read(InputDevice device, string left, string right, string down, string up) =>
        new(Pressed(device, right) - Pressed(device, left), Pressed(device, up) - Pressed(device, down));

    static int Pressed(InputDevice device, string control) => device.IsPressed(control) ? 1 : 0;

    /// <summary>Answers whether somebody did something with it. After a click beside everything, that's where keys began.</summary>
    /// <param name="goesUp">Whether an ancestor may do what the nearest one had no use for.</param>
    static bool TellSelected<T>(Func<T, bool> reaction, bool goesUp = false) where T : class, IUiHandler
    {
        var isDone = false;
        var selected = UiFocus.IsUsable(EventSystem.Selected) ? EventSystem.Selected : UiFocus.Top is { } top ? UiFocus.FirstIn(top)?.SceneObject : null;
        for (var at = selected?.Transform; at is not null; at = at.Parent)
            if (EventSystem.TellOne<T, Func<T, bool>>(at.SceneObject, reaction, (h, react) => isDone |= react(h)) && (isDone || !goesUp)) break;
        return isDone;
    }

    static void Move(Vector2 direction)
    {
        var top = UiFocus.Top;
        if (!UiFocus.IsUsable(EventSystem.Selected))
        {
            if (top is not null && UiFocus.FirstIn(top) is { } first) first.Select();
        }
        else if (!TellSelected<IMoveHandler>(h => h.OnMove(direction)) && Selectable.Next(EventSystem.Selected, Vector2.Normalize(direction), top) is { } next)
            next.Select();
    }
}
