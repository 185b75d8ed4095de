using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Brackenride.Engine;

/// <summary>The convex hull of a cloud of points, flat ones too.</summary>
sealed class HullShape(ReadOnlySpan<JVector> points) : RigidBodyShape
{
    // A wheel's mesh has thousands of points, of which the solver would try each one many times in every step.
    readonly VertexSupportMap _points = new(ShapeHelper.SampleHull(points, subdivisions: 2));

    public override void SupportMap(in JVector direction, out JVector result) => _points.SupportMap(direction, out result);

    public override void GetCenter(out JVector point) => _points.GetCenter(out point);

    /// <summary>That of the box around it: near enough for what tumbles, and never zero.</summary>
    public override void CalculateMassInertia(out JSymmetricMatrix inertia, out JVector com, out float mass)
    {
        CalculateBoundingBox(JQuaternion.Identity, JVector.Zero, out var box);
        var size = JVector.Max(box.Max - box.Min, new JVector(0.01f));
        new TransformedShape(new BoxShape(size), (box.Min + box.Max) * 0.5f).CalculateMassInertia(out inertia, out com, out mass);
    }
}
