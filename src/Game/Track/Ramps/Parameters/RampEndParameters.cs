namespace Brackenride;

/// <summary>Strips across the first and the last edge of a ramp.</summary>
public sealed class RampEndParameters
{
    public bool DrawRampEnds;
    public float Length = 0.5f;

    /// <summary>How far a strip stands above the deck.</summary>
    public float StepHeight = 0.1f;

    public float UVScale = 1;
    public bool FlipUV;
    public RampData.MaterialType Material = RampData.MaterialType.RustedSteel2;
    public Material? OverridedMaterial;
}
