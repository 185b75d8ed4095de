namespace Brackenride;

/// <summary>Colours that say how things stand with the player's money and belongings.</summary>
public sealed class UIColorsSO
{
    public Vector4 ResourceTextPositive { get; init; } = Palette.Teal;

    public Vector4 ResourceTextNegative { get; init; } = Palette.TooDear;

    public Vector4 GrayScaleColor { get; init; } = Palette.OutOfReach;
}
