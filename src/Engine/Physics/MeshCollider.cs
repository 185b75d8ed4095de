namespace Brackenride.Engine;

/// <summary>The shape of a mesh: exact triangles for what stands still, the convex hull for what moves.</summary>
public sealed class MeshCollider : Collider
{
    public Mesh? Mesh { get; set; }

    public bool IsConvex { get; set; }
}
