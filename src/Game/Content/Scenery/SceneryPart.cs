namespace Brackenride;

/// <summary>One mesh of the scenery, and how it is drawn.</summary>
sealed record SceneryPart(Mesh Mesh, Material Material, bool CastsShadow, bool IsStatic, SeenSizes Sizes)
{
    /// <summary>The place that it belongs to. What stands there comes and goes together, or else the ends of logs would float without their bark.</summary>
    public (int X, int Z) Cell { get; init; }

    public Bounds CellBounds { get; init; }

    public void Place(SceneObject root)
    {
        Mesh.IsOnlyDrawn = true;
        var renderer = new SceneObject(Mesh.Name, root.Transform)
            .AddComponent<MeshRenderer>(r => (r.Mesh, r.Material, r.CastsShadow, r.IsStatic) = (Mesh, Material, CastsShadow, IsStatic));
        if (Sizes != default) renderer.SceneObject.AddComponent<LodGroup>(g =>
        {
            g.Extent = CellBounds;
            g.SetLevels(new LodGroup.Level(Sizes.Most, []), new LodGroup.Level(Sizes.Least, [renderer]));
        });
    }
}
