namespace Brackenride.Engine;

/// <summary>Does something when it is clicked, or submitted while it is selected.</summary>
public sealed class Button : Selectable, IPointerClickHandler, ISubmitHandler
{
    public Listeners Clicked { get; } = new();

    public void OnPointerClick(PointerEvent pointer) => Click();

    public void OnSubmit() => Click();

    public void Click()
    {
        if (CanReact) Clicked.Raise();
    }
}
