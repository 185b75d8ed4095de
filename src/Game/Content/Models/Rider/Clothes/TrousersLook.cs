namespace Brackenride;

/// <summary>The colours and lettering of a pair of trousers. Painted textures are kept under its name.</summary>
public sealed record TrousersLook
{
    public string Name { get; init; } = "standard";

    public int Main { get; init; } = 0x18253F;
    public int Stripe { get; init; } = 0xF5F4F0;
    public int Line { get; init; } = 0x0E86D8;
    public int Knee { get; init; } = 0x2C3A58;
    public int KneeRim { get; init; } = 0xFF5A2E;
    public GarmentPattern Pattern { get; init; }

    /// <summary>Armour on the thighs, in the colour of the stripe.</summary>
    public bool HasPlates { get; init; }

    public string Word { get; init; } = "STUNT";
    public float Looseness { get; init; } = 1;
}
