namespace Brackenride.Engine;

/// <summary>Takes finished meshes back onto the workbench, to shade several of them together.</summary>
public static class MeshImport
{
    public static void Add(this MeshBuilder builder, ReadOnlySpan<Vector3> vertices, ReadOnlySpan<int> triangles, Matrix4x4 pose)
    {
        var mark = builder.Count;
        for (var i = 0; i < triangles.Length; i += 3) builder.Triangle(vertices[triangles[i]], vertices[triangles[i + 1]], vertices[triangles[i + 2]]);
        builder.Move(mark, pose);
    }
}
