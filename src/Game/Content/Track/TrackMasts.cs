namespace Brackenride;

/// <summary>Masts behind a piece of track that hangs from them or is held by them, so that nothing stands before the rider.</summary>
static class TrackMasts
{
    public const float ChainLength = 3.2f;

    /// <summary>Metres from the deck's far edge to the masts.</summary>
    public const float Behind = 0.8f;

    const float Thickness = 0.16f;

    public static Mesh Build(TrackPiece piece, RampCreator ramp)
    {
        var masts = new MeshBuilder();
        var beams = ramp.SupportBeamParams;
        for (var stand = 0; stand < beams.NumberOfOfStands; stand++)
        {
            var mark = masts.Count;
            var deck = piece.SurfaceAt(piece.Length * beams.PlaceOf(stand)!.Value) - Vector3.UnitY * (ramp.RampParams.Thickness + beams.BeamWidth / 2);
            var foot = deck with { X = -piece.Make.Width / 2 - Behind, Y = piece.GroundBelow(deck.Z) - TrackLegs.InGround };
            if (piece.Make.Support == TrackSupport.Chains) AddGallows(masts, foot, deck, piece.Make.Width / 2 + beams.SupportBeamOutsideAmount / 2);
            else AddMast(masts, foot, deck);
            if (piece.Route.IsCurved) masts.Move(mark, piece.Route.FrameAt(deck.Z));
        }
        return masts.ToMesh($"{piece.Name} masts");
    }

    /// <summary>The chains hang from an arm that reaches over the deck.</summary>
    static void AddGallows(MeshBuilder masts, Vector3 foot, Vector3 deck, float reach)
    {
        var arm = deck.Y + ChainLength + Thickness / 2;
        masts.Beam(foot, foot with { Y = arm + 0.3f }, Thickness, Thickness, Vector3.UnitX);
        masts.Beam(new Vector3(foot.X - 0.3f, arm, deck.Z), new Vector3(reach + 0.2f, arm, deck.Z), Thickness, Thickness, Vector3.UnitZ);
        masts.Beam(new Vector3(foot.X, arm - 1, deck.Z), new Vector3(foot.X + 1, arm, deck.Z), Thickness * 0.7f, Thickness * 0.7f, Vector3.UnitZ);
    }

    static void AddMast(MeshBuilder masts, Vector3 foot, Vector3 deck)
    {
        const float above = 1.6f;
        masts.Beam(foot, foot with { Y = deck.Y + above }, Thickness, Thickness, Vector3.UnitX);
        // A stay from the mast's top to the bracket's end, and a strut below it.
        masts.Rod(foot with { Y = deck.Y + above - 0.1f }, deck with { X = -foot.X - Behind }, 0.018f, 6);
        masts.Beam(foot with { Y = deck.Y - 0.9f }, deck, Thickness * 0.7f, Thickness * 0.7f, Vector3.UnitZ);
    }
}
