namespace Brackenride;

/// <summary>Tells others how a switch stands. Going on is heard.</summary>
public sealed class ToggleService : ToggleHelper
{
    public Listeners isOn { get; } = new();

    public Listeners isOff { get; } = new();

    public override void IsOnItem()
    {
        isOn.Raise();
        AudioController.Instance?.PlayClickSound();
    }

    protected override void IsOffItem() => isOff.Raise();
}
