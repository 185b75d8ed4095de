/*
 * Turns a mesh into solver shapes: one hull around the scaled vertices, or a SolidTriangle per
 * face with its points already placed by the given Placement. IsMadeOfFaces picks faces only for a
 * non-convex mesh without a body or on a kinematic one. Rigidbody therefore reshapes such
 * colliders when its IsKinematic changes.
 */
using System.Runtime.InteropServices;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Brackenride.Engine;

/// <summary>The shape of a mesh: exact triangles for what stands still or is moved by the game, the convex hull for what falls and tumbles.</summary>
public sealed class MeshCollider : Collider
{
    public Mesh? Mesh { get; set { field = value; Reshape(); } }

    public bool IsConvex { get; set { field = value; Reshape(); } }

    private protected override RigidBodyShape? CreateCore(Vector3 scale)
    {
        if (!Mesh.Exists() || Mesh.Vertices.Length == 0) return null;
        var points = new JVector[Mesh.Vertices.Length];
        for (var i = 0; i < points.Length; i++) points[i] = Mesh.Vertices[i] * scale;
        return new HullShape(points);
    }

    private protected override bool IsMadeOfFaces(Rigidbody? body) => !IsConvex && body is null or { IsKinematic: true };

    private protected override RigidBodyShape[] CreateFaces(in Placement place)
    {
        if (!Mesh.Exists() || Mesh.Triangles.Length == 0) return [];

        var points = new Vector3[Mesh.Vertices.Length];
        // Center is added before placing, so it scales and turns with the object.
        for (var i = 0; i < points.Length; i++) points[i] = place.ToOuter(Mesh.Vertices[i] + Center);

        var corners = Mesh.Triangles;
        // Scale (-1, 1, 1) mirrors; (-1, -1, 1) is only a half turn.
        if (place.Scale.X * place.Scale.Y * place.Scale.Z < 0)
        {
            // A mirrored mesh would have its faces turned inwards.
            corners = [.. corners];
            for (var i = 0; i + 2 < corners.Length; i += 3) (corners[i], corners[i + 1]) = (corners[i + 1], corners[i]);
        }

        // Leftover indices are cut off: 8 become 6.
        var mesh = new TriangleMesh(MemoryMarshal.Cast<Vector3, JVector>(points), corners.AsSpan(0, corners.Length / 3 * 3), ignoreDegenerated: true);
        // Counted from the built mesh, since degenerate triangles are left out.
        var faces = new RigidBodyShape[mesh.Indices.Length];
        for (var i = 0; i < faces.Length; i++) faces[i] = new SolidTriangle(this, mesh, i);
        return faces;
    }
}
