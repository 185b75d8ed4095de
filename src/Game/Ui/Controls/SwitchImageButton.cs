namespace Brackenride;

/// <summary>A switch that shows another picture for each of its sides.</summary>
public sealed class SwitchImageButton : SwitchButton
{
    public Image ImageToSwitch = null!;

    public Sprite? PrimarySprite, SecondarySprite;

    public override void ToggleButtonTo(bool rightActive) => ImageToSwitch.Sprite = rightActive ? SecondarySprite : PrimarySprite;
}
