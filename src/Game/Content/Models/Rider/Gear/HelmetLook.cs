namespace Brackenride;

/// <summary>A helmet's colours and fittings. Painted textures are kept under its name.</summary>
public sealed record HelmetLook
{
    public string Name { get; init; } = "standard";

    public int Main { get; init; } = 0x0E86D8;
    public int Light { get; init; } = 0xF5F4F0;
    public int Accent { get; init; } = 0xFF5A2E;
    public int Dark { get; init; } = 0x18253F;
    public int LensTop { get; init; } = 0xFFB347;
    public int LensFoot { get; init; } = 0xFF4E6A;
    public HelmetPattern Pattern { get; init; }
    public string Number { get; init; } = "27";
    public HelmetCrest Crest { get; init; }
    public bool HasPeak { get; init; } = true;

    /// <summary>Without them it has a grille.</summary>
    public bool HasGoggles { get; init; } = true;
}
