namespace Brackenride.Engine;

/// <summary>A switch.</summary>
public class Toggle : Selectable, IPointerClickHandler, ISubmitHandler
{
    bool _isOn;

    public Listeners<bool> Changed { get; } = new();

    /// <summary>What is shown while the switch is on.</summary>
    public SceneObject? Mark { get; set; }

    public bool IsOn
    {
        get => _isOn;
        set
        {
            if (_isOn == value) return;
            SetSilently(value);
            Changed.Raise(value);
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
        IsOn = !IsOn;
        return true;
    }
}
