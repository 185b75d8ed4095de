namespace Brackenride;

/// <summary>Models a post behind the track with an arm over it and a rope. What hangs on the rope has its top at the origin.</summary>
static class GallowsModel
{
    const float Behind = -1.5f, Rope = 0.8f;

    /// <param name="foot">How far below the origin the post begins.</param>
    public static Mesh Build(float foot)
    {
        var mesh = new MeshBuilder { Paint = new Paint(0xF7B32B, 0.45f) };
        mesh.Beam(new Vector3(Behind, -foot, 0), new Vector3(Behind, Rope + 0.1f, 0), 0.12f, 0.12f, Vector3.UnitX);
        mesh.Beam(new Vector3(Behind - 0.2f, Rope, 0), new Vector3(0.2f, Rope, 0), 0.1f, 0.1f, Vector3.UnitZ);
        mesh.Paint = new Paint(0x2A2A2E, 0.5f);
        mesh.Beam(new Vector3(Behind, Rope - 0.6f, 0), new Vector3(Behind + 0.6f, Rope, 0), 0.07f, 0.07f, Vector3.UnitZ);
        mesh.Paint = new Paint(0xC9A46A, 0.95f);
        mesh.Rod(default, new Vector3(0, Rope, 0), 0.02f, 6);
        return mesh.ToMesh("Gallows");
    }
}
