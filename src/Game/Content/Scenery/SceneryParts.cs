namespace Brackenride;

/// <summary>Jobs that each make a piece of the scenery. They run side by side; then neighbouring pieces of one material become one mesh.</summary>
sealed class SceneryParts
{
    /// <summary>Metres: large enough to save draw calls, small enough to leave out what is off the screen.</summary>
    const float CellSize = 32;

    readonly List<Func<IEnumerable<SceneryPart>>> _jobs = [];

    /// <param name="isStatic">Throws far shadows.</param>
    public void Add(Material material, Func<Mesh?> make, bool castsShadow, bool isStatic = false, SeenSizes sizes = default) =>
        Add(() => make() is { } mesh ? [(material, mesh)] : [], castsShadow, isStatic, sizes);

    /// <summary>Adds what is made of several materials at once.</summary>
    public void Add(Func<IEnumerable<(Material Material, Mesh Mesh)>> make, bool castsShadow, bool isStatic = false, SeenSizes sizes = default) =>
        _jobs.Add(() => make().Where(static part => part.Mesh.Triangles.Length > 0).Select(part => new SceneryPart(part.Mesh, part.Material, castsShadow, isStatic, sizes)));

    public SceneryPart[] Make()
    {
        var parts = new SceneryPart[_jobs.Count][];
        Parallel.For(0, parts.Length, i => parts[i] = [.. _jobs[i]()]);
        var made = parts.SelectMany(static part => part).ToArray();
        var neighbours = made.Where(static part => part.IsStatic).GroupBy(static part => (part.Material, part.CastsShadow, part.Sizes, CellOf(part.Mesh))).ToArray();
        var united = new SceneryPart[neighbours.Length];
        Parallel.For(0, united.Length, i => united[i] = Unite([.. neighbours[i]]));
        return [.. made.Where(static part => !part.IsStatic), .. united];
    }

    static (int X, int Z) CellOf(Mesh mesh) => ((int)MathF.Floor(mesh.Bounds.Center.X / CellSize), (int)MathF.Floor(mesh.Bounds.Center.Z / CellSize));

    static SceneryPart Unite(SceneryPart[] neighbours)
    {
        if (neighbours is [var single]) return single;
        var bed = new Bed();
        foreach (var part in neighbours) bed.Plant(part.Mesh, Matrix4x4.Identity, Vector3.One);
        return neighbours[0] with { Mesh = bed.ToMesh(neighbours[0].Mesh.Name) };
    }
}
