namespace Brackenride.Engine;

/// <summary>Does something when it is clicked, or submitted while it is selected.</summary>
public class Button : Selectable, IPointerClickHandler, ISubmitHandler
{
    public Listeners Clicked { get; } = new();

    public void OnPointerClick(PointerEvent pointer) => Click();

    public bool OnSubmit()
    {
        if (!CanReact) return false;
        OnClicked();
        return true;
    }

    public void Click() => OnSubmit();

    /// <summary>
    /// For the button's own key. It does nothing while something else is open on top, nor when the same press already works what is selected.
    /// </summary>
    public void ClickByKey() => UiNavigation.Press(this);

    /// <summary>For buttons that do more than tell those who listen.</summary>
    protected virtual void OnClicked() => Clicked.Raise();
}
