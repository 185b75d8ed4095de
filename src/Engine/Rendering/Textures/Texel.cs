namespace Brackenride.Engine;

/// <summary>One point of a painted surface: its colour, and how it feels to the light.</summary>
public readonly record struct Texel(Vector3 Color, float Roughness = 1, float Metal = 0, float Height = 0, float Alpha = 1);
