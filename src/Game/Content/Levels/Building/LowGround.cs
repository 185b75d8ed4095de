namespace Brackenride;

/// <summary>A stretch where the country lies lower than the track would have it, so that something fits in below.</summary>
public sealed record LowGround(float From, float To, float Height);
