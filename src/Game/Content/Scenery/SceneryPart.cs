namespace Brackenride;

/// <summary>One mesh of the scenery, and how it is drawn.</summary>
sealed record SceneryPart(Mesh Mesh, Material Material, bool CastsShadow, bool IsStatic, float LeastHeight)
{
    public void Place(SceneObject root)
    {
        Mesh.IsOnlyDrawn = true;
        var renderer = new SceneObject(Mesh.Name, root.Transform)
            .AddComponent<MeshRenderer>(r => (r.Mesh, r.Material, r.CastsShadow, r.IsStatic) = (Mesh, Material, CastsShadow, IsStatic));
        if (LeastHeight > 0) renderer.SceneObject.AddComponent<LodGroup>(g => g.SetLevels(new LodGroup.Level(LeastHeight, [renderer])));
    }
}
