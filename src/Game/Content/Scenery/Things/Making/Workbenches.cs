namespace Brackenride;

/// <summary>Where a thing is put together: a workbench for each stuff that it has.</summary>
/// <param name="detail">1 for what is seen from near, less for what stands far away.</param>
sealed class Workbenches(float detail)
{
    readonly SortedDictionary<SceneryStuff, MeshBuilder> _benches = [];

    readonly List<(SceneryStuff, Mesh)> _plants = [];

    public MeshBuilder this[SceneryStuff stuff]
    {
        get
        {
            if (!_benches.TryGetValue(stuff, out var bench)) _benches[stuff] = bench = new MeshBuilder { Detail = detail };
            return bench;
        }
    }

    public MeshBuilder Plain => this[SceneryStuff.Plain];

    /// <summary>Whether small parts would be seen.</summary>
    public bool IsFine => Plain.IsFine;

    /// <summary>Puts a tree into a thing, such as into its garden. It can't be moved afterwards.</summary>
    /// <param name="density">Of its leaves: less for one that is far away, or small.</param>
    public void Plant(TreeKind kind, int tint, Vector3 foot, float height, Dice dice, float density = 1)
    {
        var tree = kind.Build((int)dice.Next(0, 100), IsFine ? density : 0.45f * density);
        foreach (var (stuff, mesh, color) in (ReadOnlySpan<(SceneryStuff, Mesh, Vector3)>)[(kind.Leaves, tree.Leaves, Colors.Rgb(tint)),
            (SceneryStuff.Wood, tree.Wood, Vector3.One)])
        {
            var bed = new Bed();
            bed.Plant(mesh, Bed.Pose(foot, dice.Turn(), height / TreeModel.Height), color);
            _plants.Add((stuff, bed.ToMesh("Plant")));
        }
    }

    public (SceneryStuff Stuff, Mesh Mesh)[] Finish() =>
        [.. _plants, .. _benches.Where(static bench => bench.Value.Count > 0).Select(static bench => (bench.Key, bench.Value.ToMesh("Thing")))];
}
