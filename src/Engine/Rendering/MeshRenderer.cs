namespace Brackenride.Engine;

/// <summary>Draws a mesh where its object stands.</summary>
public sealed class MeshRenderer : Renderer
{
    public Mesh? Mesh { get; set; }

    /// <summary>
    /// For scenery and tracks, which stand still once they are built: they are drawn together with their neighbours of the same material.
    /// They may still be moved, hidden and destroyed; that costs more than for others.
    /// </summary>
    public bool IsStatic { get; set; }

    public override Bounds WorldBounds => Mesh.Alive() is { } mesh ? mesh.Bounds.Transformed(Transform.LocalToWorld) : new Bounds(Transform.Position, Transform.Position);
}
