namespace Brackenride.Engine;

/// <summary>Fog that a ride goes through for a while, in front of the haze that always belongs to a place.</summary>
/// <param name="Color">sRGB.</param>
/// <param name="Start">Metres at which linear fog begins.</param>
/// <param name="End">Metres at which linear fog hides everything.</param>
/// <param name="Density">For the two exponential kinds: how much of what is left goes with each metre.</param>
public readonly record struct Fog(FogMode Mode, Vector3 Color, float Start = 1, float End = 200, float Density = 0.005f)
{
    /// <summary>The part of a thing's light that gets lost over a distance.</summary>
    public float At(float distance) => Mode switch
    {
        FogMode.Linear => Math.Clamp((distance - Start) / MathF.Max(End - Start, 1e-3f), 0, 1),
        FogMode.Exponential => 1 - MathF.Exp(-Density * distance),
        FogMode.ExponentialSquared => 1 - MathF.Exp(-Density * distance * Density * distance),
        _ => 0,
    };
}
