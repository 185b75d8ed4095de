namespace Brackenride.Engine;

/// <summary>How a surface grips and bounces. A collider without one is of middling grip and dead.</summary>
public sealed record PhysicsMaterial(string Name, float StaticFriction = 0.6f, float DynamicFriction = 0.6f, float Bounciness = 0);
