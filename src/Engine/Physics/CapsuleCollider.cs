namespace Brackenride.Engine;

/// <summary>A rounded rod: limbs, frames, posts.</summary>
public sealed class CapsuleCollider : Collider
{
    public float Radius { get; set; } = 0.5f;

    /// <summary>The whole length, both round ends included.</summary>
    public float Height { get; set; } = 2;

    /// <summary>The local axis along which the capsule lies: 0 x, 1 y, 2 z.</summary>
    public int Axis { get; set; } = 1;
}
