namespace Brackenride;

/// <summary>The feeler that notices when a wheel has sunk into something solid.</summary>
public sealed class PenetrationPreventionParameters
{
    public bool SkipPenetrationCheck;

    /// <summary>Degrees that the feeler leans from straight down.</summary>
    public float RayAngle = -25;
    public float RayLength = 0.33f;
    public float StartOffset = 0.1f;

    /// <summary>Feels along the forward axis of <see cref="DirectionTransform"/> in place of the values above.</summary>
    public bool UseDirectionTransform;
    public Transform? DirectionTransform;
}
