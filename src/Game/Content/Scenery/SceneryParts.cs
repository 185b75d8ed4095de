namespace Brackenride;

/// <summary>Jobs that each make a piece of the scenery. They run side by side; then neighbouring pieces of one material become one mesh.</summary>
/// <param name="isWide">Makes large pieces of what lies far and wide:
/// where much of it is seen at once, draw calls cost more than what is off the screen.</param>
sealed class SceneryParts(bool isWide = false)
{
    /// <summary>Metres: large enough to save draw calls, small enough to leave out what is off the screen.</summary>
    const float CellSize = 32, LargeCellSize = 96;

    readonly List<Func<IEnumerable<SceneryPart>>> _jobs = [];

    /// <summary>What shines in the dark.</summary>
    public List<Lamp> Lamps { get; } = [];

    /// <param name="isStatic">Throws far shadows.</param>
    public void Add(Material material, Func<Mesh?> make, bool castsShadow, bool isStatic = false, SeenSizes sizes = default) =>
        Add(() => make() is { } mesh ? [(material, mesh)] : [], castsShadow, isStatic, sizes);

    /// <summary>Adds what is made of several materials at once.</summary>
    public void Add(Func<IEnumerable<(Material Material, Mesh Mesh)>> make, bool castsShadow, bool isStatic = false, SeenSizes sizes = default) =>
        _jobs.Add(() => make().Where(static part => part.Mesh.Triangles.Length > 0)
            .Select(part => new SceneryPart(part.Mesh, part.Material, castsShadow, isStatic, sizes)));

    public SceneryPart[] Make()
    {
        var parts = new SceneryPart[_jobs.Count][];
        Parallel.For(0, parts.Length, i => parts[i] = [.. _jobs[i]()]);
        var made = parts.SelectMany(InOneCell).ToArray();
        var cells = made.Where(static part => part.Sizes != default).GroupBy(static part => part.Cell)
            .ToDictionary(static cell => cell.Key, static cell => BoundsOf(cell));
        var neighbours = made.GroupBy(static part => (part.Material, part.CastsShadow, part.IsStatic, part.Sizes, part.Cell)).ToArray();
        var united = new SceneryPart[neighbours.Length];
        Parallel.For(0, united.Length, i => united[i] = Unite([.. neighbours[i]]) with { CellBounds = cells.GetValueOrDefault(neighbours[i].Key.Cell) });
        return united;
    }

    /// <summary>What one job made stays together.</summary>
    IEnumerable<SceneryPart> InOneCell(SceneryPart[] job)
    {
        if (job.Length == 0) return job;
        // Of what stands close by, much is off the screen.
        var size = isWide && !job[0].IsStatic && job[0].Sizes == default ? LargeCellSize : CellSize;
        var center = BoundsOf(job).Center / size;
        return job.Select(part => part with { Cell = ((int)MathF.Floor(center.X), (int)MathF.Floor(center.Z)) });
    }

    static Bounds BoundsOf(IEnumerable<SceneryPart> parts) =>
        parts.Select(static part => part.Mesh.Bounds).Aggregate(static (all, next) => all.Including(next));

    static SceneryPart Unite(SceneryPart[] neighbours)
    {
        if (neighbours is [var single]) return single;
        var bed = new Bed();
        foreach (var part in neighbours) bed.Plant(part.Mesh, Matrix4x4.Identity, Vector3.One);
        return neighbours[0] with { Mesh = bed.ToMesh(neighbours[0].Mesh.Name) };
    }
}
