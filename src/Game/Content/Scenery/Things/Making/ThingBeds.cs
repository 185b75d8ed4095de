namespace Brackenride;

/// <summary>Copies of things that stand near each other: one mesh for each stuff.</summary>
sealed class ThingBeds
{
    readonly SortedDictionary<SceneryStuff, Bed> _beds = [];

    public void Plant((SceneryStuff Stuff, Mesh Mesh)[] model, in Matrix4x4 pose)
    {
        foreach (var (stuff, mesh) in model)
        {
            if (!_beds.TryGetValue(stuff, out var bed)) _beds[stuff] = bed = new Bed();
            bed.Plant(mesh, pose, Vector3.One);
        }
    }

    public IEnumerable<(Material Material, Mesh Mesh)> Finish(SceneryMaterials materials) =>
        _beds.Select(bed => (materials[bed.Key], bed.Value.ToMesh("Things")));
}
