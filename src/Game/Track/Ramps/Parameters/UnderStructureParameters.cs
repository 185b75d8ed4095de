namespace Brackenride;

/// <summary>The truss below a ramp.</summary>
public sealed class UnderStructureParameters
{
    public bool CreateUnderStructure;
    public float Height = 1.5f;
    public float BeamWidth = 0.2f;

    /// <summary>Degrees between the diagonals and the deck, 10 to 80.</summary>
    public float TargetBeamAngle = 60;

    public RampData.MaterialType Material = RampData.MaterialType.Steel;
}
