namespace Brackenride.Engine;

/// <summary>A point that a curve goes through, with its slope on either side.</summary>
public record struct Keyframe(float Time, float Value, float InTangent = 0, float OutTangent = 0);
