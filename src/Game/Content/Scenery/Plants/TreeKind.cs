namespace Brackenride;

/// <summary>A kind of tree: how one is modelled, what its leaves are cut from, and which of the painted trees stand for it from afar.</summary>
/// <param name="Build">By a seed and the density of its leaves, 1 for a tree beside the track.</param>
sealed record TreeKind(SceneryStuff Leaves, Func<int, float, TreeModel> Build, int FirstFar, int FarCount)
{
    public static readonly TreeKind
        Fir = new(SceneryStuff.Needles, FirTree.Build, 0, 3),
        Leafy = new(SceneryStuff.Leaves, static (seed, density) => LeafyTree.Build(seed, density, isSlender: seed % 5 > 2),
            FarTreePainter.Firs, FarTreePainter.Leafies),
        Palm = new(SceneryStuff.Fronds, PalmTree.Build, FarTreePainter.Palm, 2),
        Cypress = new(SceneryStuff.Leaves, CypressTree.Build, FarTreePainter.Cypress, 1),
        Pine = new(SceneryStuff.Leaves, PineTree.Build, FarTreePainter.Pine, 1),
        Dead = new(SceneryStuff.Leaves, DeadTree.Build, FarTreePainter.Dead, 1);

    /// <summary>One of the painted ones.</summary>
    public int PickFar(Dice dice) => FirstFar + (int)(dice.Next() * FarCount);
}
