namespace Brackenride;

/// <summary>The ground at one place along the level; the slope is rise by run. A deck that moves carries a bike along, in metres per second.</summary>
readonly record struct GroundSample(bool IsThere, float Height, float Slope, Vector2 Carries = default);
