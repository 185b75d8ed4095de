namespace Brackenride.Engine;

/// <summary>Draws a mesh where its object stands.</summary>
public sealed class MeshRenderer : Component
{
    public Mesh? Mesh { get; set; }

    public Material? Material { get; set; }

    public bool CastsShadow { get; set; } = true;

    public bool ReceivesShadow { get; set; } = true;
}
