namespace Brackenride;

/// <summary>Plants of a few flat cards with a whole plant painted on each: far trees, grass and flowers. All are one metre high.</summary>
static class CardModels
{
    /// <summary>
    /// A tree that is seen from the track, which lies towards +x. Two crossed cards stay full as the rider passes; one is enough on the horizon.
    /// </summary>
    public static Mesh FarTree(int kind, bool isCrossed)
    {
        var tree = new MeshBuilder();
        var from = kind / (float)FarTreePainter.Kinds;
        foreach (var turn in isCrossed ? (ReadOnlySpan<float>)[-0.7f, 0.7f] : [0])
            AddCard(tree, turn, 0.5f, from, 1f / FarTreePainter.Kinds);
        // Lit like something round, not like a board.
        tree.Shade(0, static p => (Vector3.Normalize(new Vector3(0.65f, 0.45f + 0.5f * p.Y, p.Z * 1.5f)), 0.55f + 0.45f * p.Y));
        return tree.ToMesh("Far tree");
    }

    public static Mesh Tuft((float From, float Width) plant, float half)
    {
        var tuft = new MeshBuilder();
        foreach (var turn in (ReadOnlySpan<float>)[0, 1.6f]) AddCard(tuft, turn, half, plant.From, plant.Width);
        tuft.Shade(0, static p => (Vector3.Normalize(new Vector3(p.X * 0.5f, 1, p.Z * 0.5f)), 0.75f + 0.25f * p.Y));
        return tuft.ToMesh("Tuft");
    }

    static void AddCard(MeshBuilder mesh, float turn, float half, float from, float width)
    {
        var (sin, cos) = MathF.SinCos(turn);
        var side = new Vector3(sin, 0, cos) * half;
        mesh.Quad(-side, side, side + Vector3.UnitY, Vector3.UnitY - side, new(from, 0), new(from + width, 0), new(from + width, 1), new(from, 1));
    }
}
