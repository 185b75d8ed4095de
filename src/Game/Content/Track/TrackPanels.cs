namespace Brackenride;

/// <summary>
/// Painted boards that close a ramp's sides. They reach the ground or, where that is far down, a level edge:
/// then the ramp looks like a box on trestles.
/// </summary>
static class TrackPanels
{
    const float LongestToGround = 3.6f, Longest = 4;

    /// <summary>They begin below the kerbs' painted blocks, a little farther in.</summary>
    const float BelowDeck = 0.15f, BehindKerbs = 0.03f;

    const float Step = 0.5f;

    /// <summary>Below the lowest place of the deck.</summary>
    const float LeastBoards = 0.3f;

    public static bool ReachGround(float longestLeg) => longestLeg <= LongestToGround;

    public static Mesh Build(TrackPiece piece, RampCreator ramp)
    {
        // With legs below them they end on the way down.
        var edge = ramp.SupportBeamParams.CreatSupportBeams ? ramp.Transform.Position.Y - BelowDeck - LeastBoards : float.NegativeInfinity;
        var half = piece.Make.Width / 2 + KerbPainter.Width - BehindKerbs;
        var count = Math.Max(1, (int)MathF.Ceiling(piece.Length / Step));
        var (tops, feet) = (new Vector3[count + 1], new Vector3[count + 1]);
        for (var i = 0; i <= count; i++)
        {
            var surface = piece.SurfaceAt(piece.Length * i / count);
            tops[i] = surface - Vector3.UnitY * BelowDeck;
            feet[i] = surface with { Y = Math.Max(Math.Max(edge, piece.GroundBelow(surface.Z) - TrackLegs.InGround), surface.Y - Longest) };
        }

        var boards = new MeshBuilder();
        for (var i = 0; i < count; i++)
            foreach (var side in (ReadOnlySpan<Vector3>)[Vector3.UnitX * half, Vector3.UnitX * -half])
                AddFace(feet[i] + side, tops[i] + side, tops[i + 1] + side, feet[i + 1] + side, isTurned: side.X < 0);
        var right = Vector3.UnitX * half;
        AddFace(feet[0] + right, tops[0] + right, tops[0] - right, feet[0] - right, isTurned: true);
        AddFace(feet[^1] + right, tops[^1] + right, tops[^1] - right, feet[^1] - right, isTurned: false);
        if (piece.Route.IsCurved)
            foreach (ref var corner in boards.From(0)) corner.Position = piece.Route.ToWorld(corner.Position);
        boards.Smooth(0, 20);
        return boards.ToMesh($"{piece.Name} panels");

        void AddFace(Vector3 a, Vector3 b, Vector3 c, Vector3 d, bool isTurned)
        {
            if (isTurned) (a, b, c, d) = (d, c, b, a);
            boards.Quad(a, b, c, d, Uv(a), Uv(b), Uv(c), Uv(d));
        }

        // Boards stand side by side along the track, and across it at the ends.
        Vector2 Uv(Vector3 at) => new Vector2(at.Z - piece.Start.Z + at.X - half, at.Y - piece.Start.Y) / (2 * half);
    }
}
