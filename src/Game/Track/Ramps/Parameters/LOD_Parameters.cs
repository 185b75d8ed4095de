namespace Brackenride;

/// <summary>When a large ramp is no longer drawn.</summary>
public sealed class LOD_Parameters
{
    public const float culledPercentageDefaultValue = 0.1f;

    public bool ShouldUseLOD = true;
    public bool overwriteDefaultCulledPercentage;

    /// <summary>Shares of the screen's height.</summary>
    public float overWrittenCulledPercentage = 0.1f;

    public float culledPercentage => overwriteDefaultCulledPercentage ? overWrittenCulledPercentage : culledPercentageDefaultValue;
}
