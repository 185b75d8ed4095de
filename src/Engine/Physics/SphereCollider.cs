namespace Brackenride.Engine;

/// <summary>A ball: wheels, boulders, pick-ups.</summary>
public sealed class SphereCollider : Collider
{
    public float Radius { get; set; } = 0.5f;
}
