using Jitter2.Collision.Shapes;

namespace Brackenride.Engine;

/// <summary>A rounded rod: limbs, frames, posts.</summary>
public sealed class CapsuleCollider : Collider
{
    public float Radius { get; set { field = value; Reshape(); } } = 0.5f;

    /// <summary>The whole length, both round ends included.</summary>
    public float Height { get; set { field = value; Reshape(); } } = 2;

    /// <summary>The local axis along which the capsule lies: 0 x, 1 y, 2 z.</summary>
    public int Axis { get; set { field = value; Reshape(); } } = 1;

    private protected override Quaternion CoreRotation => Axis switch
    {
        0 => new Quaternion(0, 0, -0.70710678f, 0.70710678f),
        2 => new Quaternion(0.70710678f, 0, 0, 0.70710678f),
        _ => Quaternion.Identity,
    };

    private protected override RigidBodyShape CreateCore(Vector3 scale)
    {
        scale = Vector3.Abs(scale);
        var (along, across) = Axis switch
        {
            0 => (scale.X, Math.Max(scale.Y, scale.Z)),
            2 => (scale.Z, Math.Max(scale.X, scale.Y)),
            _ => (scale.Y, Math.Max(scale.X, scale.Z)),
        };
        var radius = AtLeastSomething(Radius * across);
        return new RodShape(radius, Math.Max(0, Height * along - 2 * radius));
    }
}
