namespace Brackenride.Engine;

/// <summary>Triangles of one material at one place.</summary>
struct DrawItem
{
    public GpuMesh Mesh;
    public int First, Count;
    public Material Material;
    public Matrix4x4 World;
    public int SortingOrder;
    public bool IsMirrored;
    public bool ReceivesShadow;

    /// <summary>Whether the corners say themselves how rough and metallic they are.</summary>
    public bool HasSurface;
}
