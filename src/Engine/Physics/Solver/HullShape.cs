using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Brackenride.Engine;

/// <summary>The convex hull of a cloud of points, flat ones too.</summary>
sealed class HullShape(ReadOnlySpan<JVector> points) : RigidBodyShape
{
    const int Views = 160;

    readonly VertexSupportMap _points = new(Outermost(points));

    public override void SupportMap(in JVector direction, out JVector result) => _points.SupportMap(direction, out result);

    public override void GetCenter(out JVector point) => _points.GetCenter(out point);

    /// <summary>That of the box around it: near enough for what tumbles, and never zero.</summary>
    public override void CalculateMassInertia(out JSymmetricMatrix inertia, out JVector com, out float mass)
    {
        CalculateBoundingBox(JQuaternion.Identity, JVector.Zero, out var box);
        var size = JVector.Max(box.Max - box.Min, new JVector(0.01f));
        new TransformedShape(new BoxShape(size), (box.Min + box.Max) * 0.5f).CalculateMassInertia(out inertia, out com, out mass);
    }

    /// <summary>
    /// A wheel's mesh has thousands of points, of which the solver would try each one many times in every step. Those that stand out to some side are enough.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)] // runs at a crash, perhaps for the first time, and must not hold up the picture
    static JVector[] Outermost(ReadOnlySpan<JVector> points)
    {
        var found = new HashSet<JVector>();
        var all = MemoryMarshal.Cast<JVector, Vector3>(points);
        for (var i = 0; i < Views; i++)
        {
            // Evenly over the sphere: each view a golden angle further round and a little lower.
            var height = 1 - (2 * i + 1f) / Views;
            var (sine, cosine) = MathF.SinCos(i * 2.3999632f);
            var radius = MathF.Sqrt(1 - height * height);
            var view = new Vector3(cosine * radius, height, sine * radius);

            var (outermost, reach) = (0, float.NegativeInfinity);
            for (var at = 0; at < all.Length; at++)
            {
                var distance = Vector3.Dot(all[at], view);
                if (distance <= reach) continue;
                (outermost, reach) = (at, distance);
            }
            found.Add(points[outermost]);
        }
        return [.. found];
    }
}
