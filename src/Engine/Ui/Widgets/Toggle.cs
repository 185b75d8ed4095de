/*
 * Holds an on/off state that clicks and submits flip while the control can react. Flipping goes
 * through IsOn, which shows the mark, raises Changed and only then lets the group switch off the
 * others, whereas SetSilently leaves out listeners and group.
 */
namespace Brackenride.Engine;

/// <summary>A switch.</summary>
public class Toggle : Selectable, IPointerClickHandler, ISubmitHandler
{
    bool _isOn;

    public Listeners<bool> Changed { get; } = new();

    /// <summary>What is shown while the switch is on.</summary>
    public SceneObject? Mark { get; set; }

    /// <summary>Set by the group that it was added to.</summary>
    public ToggleGroup? Group { get; internal set; }

    public bool IsOn
    {
        get => _isOn;
        set
        {
            // Others in the group that are already off stop here and raise nothing.
            if (_isOn == value) return;
            SetSilently(value);
            Changed.Raise(value);
            if (value) Group.IfExists()?.SwitchOffOthers(this);
        }
    }

    public void SetSilently(bool isOn)
    {
        _isOn = isOn;
        Mark.IfExists()?.SetActive(isOn);
    }

    public void OnPointerClick(PointerEvent pointer) => Flip();

    public virtual bool OnSubmit() => Flip();

    protected internal override void OnEnable()
    {
        base.OnEnable();
        Mark.IfExists()?.SetActive(_isOn);
    }

    bool Flip()
    {
        if (!CanReact) return false;
        // In a group that doesn't allow none, the toggle that is on stays on, yet the click counts
        // as handled.
        if (!IsOn || Group.IfExists() is not { AllowsNone: false }) IsOn = !IsOn;
        return true;
    }
}
