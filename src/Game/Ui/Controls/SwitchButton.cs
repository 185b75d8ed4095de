namespace Brackenride;

/// <summary>A switch between two sides, of which one is lit.</summary>
public class SwitchButton : Component
{
    public Graphic? LeftImage, RightImage;

    public Vector4 ActiveColor = Vector4.One, DeactiveColor = Vector4.Zero;

    public virtual void ToggleButtonTo(bool rightActive)
    {
        LeftImage?.Color = rightActive ? DeactiveColor : ActiveColor;
        RightImage?.Color = rightActive ? ActiveColor : DeactiveColor;
    }
}
