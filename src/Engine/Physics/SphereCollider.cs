/*
 * Gives the solver a sphere sized by the largest scale axis, since a sphere cannot stretch.
 */
using Jitter2.Collision.Shapes;

namespace Brackenride.Engine;

/// <summary>A ball: wheels, boulders, pick-ups.</summary>
public sealed class SphereCollider : Collider
{
    public float Radius { get; set { field = value; Reshape(); } } = 0.5f;

    private protected override RigidBodyShape CreateCore(Vector3 scale)
    {
        // Mirroring is ignored: (1, -3, 2) triples the radius.
        scale = Vector3.Abs(scale);
        return new SphereShape(AtLeastSomething(Radius * Math.Max(scale.X, Math.Max(scale.Y, scale.Z))));
    }
}
