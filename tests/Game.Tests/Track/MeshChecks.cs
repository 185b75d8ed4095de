/*
 * Helps the other tests judge meshes: Volume tells by its sign whether faces look outwards, and
 * AssertSound rejects broken numbers and indices.
 */
namespace Brackenride.Tests;

static class MeshChecks
{
    /// <summary>Faces that all look outwards enclose a positive volume; one that looks inwards takes its share away.</summary>
    public static float Volume(this Mesh mesh)
    {
        // Each triangle spans a tetrahedron with the origin, so the sum is free of the origin's
        // place only when the mesh is closed.
        var volume = 0f;
        for (var i = 0; i < mesh.Triangles.Length; i += 3)
            volume += Vector3.Dot(mesh.Vertices[mesh.Triangles[i]],
                Vector3.Cross(mesh.Vertices[mesh.Triangles[i + 1]], mesh.Vertices[mesh.Triangles[i + 2]])) / 6;
        return volume;
    }

    public static void AssertSound(this Mesh mesh)
    {
        // One NaN or infinity spoils the whole sum, so one check covers three coordinates. Empty
        // arrays pass.
        Assert.All(mesh.Vertices, v => Assert.True(float.IsFinite(v.X + v.Y + v.Z), $"{mesh.Name}: {v}"));
        Assert.All(mesh.Normals, n => Assert.True(MathF.Abs(n.Length() - 1) < 0.01f, $"{mesh.Name}: {n}"));
        Assert.All(mesh.Uv, uv => Assert.True(float.IsFinite(uv.X + uv.Y), $"{mesh.Name}: {uv}"));
        Assert.All(mesh.Triangles, i => Assert.InRange(i, 0, mesh.Vertices.Length - 1));
    }
}
