namespace Brackenride;

/// <summary>Jobs that each make one mesh of the scenery. They run side by side; only then do the meshes come into the level.</summary>
sealed class SceneryParts
{
    readonly List<(Material Material, Func<Mesh?> Make, bool CastsShadow, bool IsStatic, float LeastHeight)> _jobs = [];

    /// <param name="isStatic">Throws far shadows, and is drawn together with its neighbours.</param>
    /// <param name="leastHeight">The share of the screen's height below which it is left out, for what is too fine to be seen from afar.</param>
    public void Add(Material material, Func<Mesh?> make, bool castsShadow, bool isStatic = false, float leastHeight = 0) =>
        _jobs.Add((material, make, castsShadow, isStatic, leastHeight));

    public void Place(SceneObject root)
    {
        var meshes = new Mesh?[_jobs.Count];
        Parallel.For(0, meshes.Length, i => meshes[i] = _jobs[i].Make());
        for (var i = 0; i < meshes.Length; i++)
        {
            if (meshes[i] is not { Triangles.Length: > 0 } mesh) continue;
            var (material, _, castsShadow, isStatic, leastHeight) = _jobs[i];
            mesh.IsOnlyDrawn = !isStatic;
            var part = new SceneObject(mesh.Name, root.Transform);
            var renderer = part.AddComponent<MeshRenderer>(r => (r.Mesh, r.Material, r.CastsShadow, r.IsStatic) = (part.Own(mesh), material, castsShadow, isStatic));
            if (leastHeight > 0) part.AddComponent<LodGroup>(g => g.SetLevels(new LodGroup.Level(leastHeight, [renderer])));
        }
    }
}
