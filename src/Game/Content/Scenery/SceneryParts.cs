namespace Brackenride;

/// <summary>Jobs that each make one mesh of the scenery. They run side by side; only then do the meshes come into the level.</summary>
sealed class SceneryParts
{
    readonly List<(Material Material, Func<Mesh?> Make, bool CastsShadow, bool IsStatic)> _jobs = [];

    /// <param name="isStatic">Throws far shadows, and is drawn together with its neighbours.</param>
    public void Add(Material material, Func<Mesh?> make, bool castsShadow, bool isStatic = false) => _jobs.Add((material, make, castsShadow, isStatic));

    public void Place(SceneObject root)
    {
        var meshes = new Mesh?[_jobs.Count];
        Parallel.For(0, meshes.Length, i => meshes[i] = _jobs[i].Make());
        for (var i = 0; i < meshes.Length; i++)
        {
            if (meshes[i] is not { Triangles.Length: > 0 } mesh) continue;
            var (material, _, castsShadow, isStatic) = _jobs[i];
            mesh.IsOnlyDrawn = !isStatic;
            var part = new SceneObject(mesh.Name, root.Transform);
            part.AddComponent<MeshRenderer>(r => (r.Mesh, r.Material, r.CastsShadow, r.IsStatic) = (part.Own(mesh), material, castsShadow, isStatic));
        }
    }
}
