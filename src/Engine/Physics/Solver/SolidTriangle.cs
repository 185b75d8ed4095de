/*
 * Casts rays against one mesh face, from its front only. It finds where the ray meets the plane,
 * then asks IsOutside about each edge with a small tolerance.
 */
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Brackenride.Engine;

/// <summary>One face of a mesh collider.</summary>
sealed class SolidTriangle(Collider collider, TriangleMesh mesh, int index) : TriangleShape(mesh, index)
{
    public Collider Collider { get; } = collider;

    /// <summary>
    /// Reaches a hair beyond the edges: with exact ones, a ray along a seam misses the triangles on both sides.
    /// </summary>
    public override bool LocalRayCast(in JVector origin, in JVector direction, out JVector normal, out float lambda)
    {
        ref readonly var face = ref Mesh.Indices[Index];
        normal = face.Normal;
        lambda = float.MaxValue;

        var approach = JVector.Dot(face.Normal, direction);
        // Rays from behind or along the face miss; this also keeps the division below away from
        // zero.
        if (approach >= -1e-9f) return false;

        var vertices = Mesh.Vertices;
        ref readonly var a = ref vertices[face.IndexA];
        ref readonly var b = ref vertices[face.IndexB];
        ref readonly var c = ref vertices[face.IndexC];
        var distance = JVector.Dot(face.Normal, a - origin) / approach;
        if (distance < 0) return false;

        var point = origin + distance * direction;
        // Rounding grows with the coordinates, so the slack does too: at (100, 0, 100) it is about
        // 0.00011.
        var slack = 1e-5f + 5e-7f * (MathF.Abs(point.X) + MathF.Abs(point.Y) + MathF.Abs(point.Z));
        if (IsOutside(a, b, point, face.Normal, slack) || IsOutside(b, c, point, face.Normal, slack) || IsOutside(c, a, point, face.Normal, slack))
            return false;

        lambda = distance;
        return true;
    }

    static bool IsOutside(in JVector from, in JVector to, in JVector point, in JVector normal, float slack)
    {
        var edge = to - from;
        // With a unit normal this is the distance from the edge times the edge's length, negative
        // outside. Comparing squares below spares the root.
        var side = JVector.Dot(JVector.Cross(edge, point - from), normal);
        return side < 0 && side * side > slack * slack * edge.LengthSquared();
    }
}
