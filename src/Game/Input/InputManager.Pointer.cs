namespace Brackenride;

public sealed partial class InputManager
{
    const string Press = "press", LeftButton = "leftButton";

    /// <summary>A finger on the screen, or the left mouse button held.</summary>
    public bool IsTouching => IsHeld(InputSystem.Touchscreen, Press) || IsHeld(InputSystem.Mouse, LeftButton);

    /// <summary>Fingers want buttons on the screen, a mouse doesn't.</summary>
    public bool IsTouchingByFinger => IsHeld(InputSystem.Touchscreen, Press) || (InputSystem.IsMouseFinger && IsHeld(InputSystem.Mouse, LeftButton));

    public bool TouchDown => InputSystem.Touchscreen?.WasPressed(Press) == true || InputSystem.Mouse?.WasPressed(LeftButton) == true;

    public bool TouchUp => InputSystem.Touchscreen?.WasReleased(Press) == true || InputSystem.Mouse?.WasReleased(LeftButton) == true;

    /// <summary>Ask only while something touches.</summary>
    public Vector3 GetTouchPosition()
    {
        if (IsHeld(InputSystem.Touchscreen, Press)) return new Vector3(InputSystem.Touchscreen!.Position, 0);
        if (IsHeld(InputSystem.Mouse, LeftButton)) return new Vector3(InputSystem.Mouse!.Position, 0);
        Log.Error("Not toucing screen, yet pos is being called. dont do this >:(");
        return Vector3.Zero;
    }

    static bool IsHeld(InputDevice? device, string control) => device?.IsPressed(control) == true;
}
