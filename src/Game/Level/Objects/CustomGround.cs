namespace Brackenride;

/// <summary>Marks ground tagged "water" that slows bikes down in its own way.</summary>
public sealed class CustomGround : Component
{
    /// <summary>The share of its top speed that a bike keeps in water.</summary>
    public const float DEFAULT_WATER_SLOWING_EFFECT_01 = 0.75f;

    public bool OverrideWaterSlowDown;
    public float OverridedWaterSlowDownEffect = DEFAULT_WATER_SLOWING_EFFECT_01;
}
