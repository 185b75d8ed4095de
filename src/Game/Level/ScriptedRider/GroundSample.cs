namespace Brackenride;

/// <summary>The ground at one place along the level; the slope is rise by run.</summary>
readonly record struct GroundSample(bool IsThere, float Height, float Slope);
