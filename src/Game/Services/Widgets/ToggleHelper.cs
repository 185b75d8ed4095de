namespace Brackenride;

/// <summary>Does one thing when a switch goes on, and another when it goes off.</summary>
public abstract class ToggleHelper : Component
{
    public Toggle Toggle { get; set; } = null!;

    public abstract void IsOnItem();

    protected abstract void IsOffItem();

    protected override void OnCreate() => Toggle.Changed.Add(OnChanged);

    void OnChanged(bool isOn)
    {
        if (isOn) IsOnItem();
        else IsOffItem();
    }
}
