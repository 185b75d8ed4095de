namespace Brackenride;

/// <summary>Shows over a level the paint that comes with it.</summary>
public sealed class BikeUpgradeBigUI : Component
{
    public Panel Frame = null!;

    public void ColorImage(Vector4 color) => Frame.Style = Frame.Style with { BorderColor = color };
}
