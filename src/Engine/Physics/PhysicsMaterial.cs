namespace Brackenride.Engine;

/// <summary>
/// How a surface grips and bounces. Where two touch, their values are averaged. A collider without one is of middling grip and dead.
/// </summary>
public sealed record PhysicsMaterial(string Name, float StaticFriction = 0.6f, float DynamicFriction = 0.6f, float Bounciness = 0)
{
    internal static PhysicsMaterial Plain { get; } = new("Plain");
}
