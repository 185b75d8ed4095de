namespace Brackenride;

/// <summary>A jersey's colours and lettering. Painted textures are kept under its name.</summary>
public sealed record JerseyLook
{
    public string Name { get; init; } = "standard";

    public int Main { get; init; } = 0xFF5A2E;
    public int Dark { get; init; } = 0x18253F;
    public int Light { get; init; } = 0xF5F4F0;
    public GarmentPattern Pattern { get; init; }
    public JerseyExtra Extra { get; init; }
    public string Number { get; init; } = "27";
    public string Word { get; init; } = "STUNT";

    /// <summary>How deep its folds are, 1 for usual cloth.</summary>
    public float Looseness { get; init; } = 1;
}
