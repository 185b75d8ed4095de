namespace Brackenride.Engine;

/// <summary>Moves the selection with arrow keys, W, A, S and D, direction pad and stick, and works the selected element.</summary>
static class UiNavigation
{
    static KeyRepeat<Vector2> _steps;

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

        if (EventSystem.Selected is not { IsActive: true } selected) return;
        if (submit) EventSystem.Tell<ISubmitHandler>(selected, static h => h.OnSubmit());
        if (cancel) EventSystem.Tell<ICancelHandler>(selected, static h => h.OnCancel());
        if (_steps.IsDue(direction)) Move(selected, direction);
    }

    public static void Reset() => _steps = default;

    static Vector2 Read(InputDevice device, string left, string right, string down, string up) =>
        new(Pressed(device, right) - Pressed(device, left), Pressed(device, up) - Pressed(device, down));

    static int Pressed(InputDevice device, string control) => device.IsPressed(control) ? 1 : 0;

    static void Move(SceneObject selected, Vector2 direction)
    {
        var isTaken = false;
        EventSystem.Tell<IMoveHandler>(selected, h => isTaken |= h.OnMove(direction));
        if (!isTaken && Selectable.Next(selected, Vector2.Normalize(direction)) is { } next) EventSystem.Select(next.SceneObject);
    }
}
