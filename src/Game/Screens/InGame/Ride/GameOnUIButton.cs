namespace Brackenride;

/// <summary>A button of the ride: it does something for as long as it is held.</summary>
public sealed class GameOnUIButton : Component, IPointerDownHandler, IPointerUpHandler
{
    public SceneObject PressedParent = null!;
    public SceneObject NotPressedParent = null!;
    public Action? Down, Up;

    int _pressedIn = -1;

    /// <summary>The press began in this frame.</summary>
    internal bool IsNewlyPressed => _pressedIn == Time.FrameCount;

    public void TogglePressEvent(bool isPressed)
    {
        if (isPressed && !PressedParent.IsSwitchedOn) _pressedIn = Time.FrameCount;
        PressedParent.SetActive(isPressed);
        NotPressedParent.SetActive(!isPressed);
    }

    public void OnPointerDown(PointerEvent pointer) => Down?.Invoke();

    public void OnPointerUp(PointerEvent pointer) => Up?.Invoke();

    protected override void OnDisable() => TogglePressEvent(false);
}
