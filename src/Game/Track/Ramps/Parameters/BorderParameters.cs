namespace Brackenride;

/// <summary>The kerbs along both edges of a ramp.</summary>
public sealed class BorderParameters
{
    public bool CreateBorder = true;
    public float Width = 0.5f;

    /// <summary>How far a kerb stands above the deck.</summary>
    public float StepHeight = 0.1f;

    /// <summary>Gives every stretch faces of its own.</summary>
    public bool MakeSharp;

    /// <summary>Metres that one repeat of the texture covers.</summary>
    public float UVScale = 1;

    /// <summary>Turns the texture by a quarter, on the ramp's beams too.</summary>
    public bool FlipUV;

    public RampData.BorderMaterial Material;
    public Material? OverridedMaterial;
}
