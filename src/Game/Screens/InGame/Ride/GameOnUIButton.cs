namespace Brackenride;

/// <summary>A button of the ride: it does something for as long as it is held.</summary>
public sealed class GameOnUIButton : Component, IPointerDownHandler, IPointerUpHandler
{
    public SceneObject PressedParent = null!;
    public SceneObject NotPressedParent = null!;
    public Action? Down, Up;

    public void TogglePressEvent(bool isPressed)
    {
        PressedParent.SetActive(isPressed);
        NotPressedParent.SetActive(!isPressed);
    }

    public void OnPointerDown(PointerEvent pointer) => Down?.Invoke();

    public void OnPointerUp(PointerEvent pointer) => Up?.Invoke();

    protected override void OnDisable() => TogglePressEvent(false);
}
