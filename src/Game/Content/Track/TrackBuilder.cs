namespace Brackenride;

/// <summary>Makes ramps of the game's usual kinds from what a designer says of them.</summary>
public static class TrackBuilder
{
    // Long sections would cut the corner where a level stretch begins to rise.
    const float LeastSection = 0.5f, MostSection = 1;
    const float TrussPanel = 0.5f;
    const float BoardWidth = 0.22f, BoardGap = 0.035f, BoardThickness = 0.08f;

    /// <summary>The profile's first height is the height of the piece's start; the profile is in metres, both ways.</summary>
    public static RampCreator Build(TrackPiece piece, Transform level)
    {
        // Scaffolding is made for straight decks.
        if (piece is { FollowsLevelPath: true, Make.Support: TrackSupport.Scaffolding })
            piece = piece with { Make = piece.Make with { Support = TrackSupport.Girders } };
        var make = piece.Make;
        var measures = Measure(piece);
        var root = new SceneObject(piece.Name, level, active: false);
        // A ramp is placed by its lowest height.
        root.Transform.LocalPosition = piece.Route.ToWorld(piece.Start with { Y = measures.Lowest });
        root.Transform.LocalRotation = Rotations.Euler(0, piece.Route.HeadingAt(piece.Start.Z), 0);
        var ramp = root.AddComponent<RampCreator>(r =>
        {
            r.RampDataTemplate = RampStock.Of(piece.Theme);
            r.ShouldFollowLevelPath = piece.FollowsLevelPath;
            r.RampParams = new RampParameters
            {
                CustomCurve = piece.Profile, Length = piece.Length, Height = measures.Highest - measures.Lowest, Width = make.Width,
                Thickness = make.IsOfBoards ? BoardThickness : KerbPainter.Below, Material = make.Deck == default ? DeckOf(piece.Theme) : make.Deck,
                OverridePresision = true, TriOptimization_Length = LeastSection,
                TriOptimization_MaxLength = make.Support == TrackSupport.Girders ? TrussPanel : MostSection,
                UsePlanks = make.IsOfBoards, PlankMaterial = WoodOf(piece.Theme), PlankWidth = BoardWidth, PlankGap = BoardGap,
                PlankMaxPositionOffset_ = 0.03f, PlankMaxLengthOffset_ = 0.06f, PlankUnderPlankPositionFromEdge = 0.25f,
            };
            r.BorderParams = new BorderParameters
            {
                CreateBorder = make.HasKerbs && !make.IsOfBoards, Width = KerbPainter.Width,
                StepHeight = KerbPainter.Above, UVScale = KerbPainter.Blocks * KerbPainter.BlockLength,
                OverridedMaterial = RampStock.Kerb,
            };
            r.RampEndParams = new RampEndParameters { DrawRampEnds = make.HasEndStrips, Length = 0.12f, StepHeight = 0.004f };
        });
        TrackLegs.Plan(ramp, piece, measures);
        root.SetActive(true);
        return ramp;
    }

    internal static RampData.PlankMaterial WoodOf(Theme theme) => TrackLook.Of(theme).Timber;

    /// <summary>All of the stock's tables begin with the same three woods.</summary>
    static RampData.RampMaterial DeckOf(Theme theme) => TrackLook.Of(theme).Deck ?? (RampData.RampMaterial)WoodOf(theme);

    static TrackMeasures Measure(TrackPiece piece)
    {
        const int samples = 1000;
        var measures = new TrackMeasures(float.MaxValue, float.MinValue, float.MaxValue, 0);
        for (var i = 0; i <= samples; i++)
        {
            var surface = piece.SurfaceAt(piece.Length * i / samples);
            var ground = piece.GroundBelow(surface.Z);
            measures = new TrackMeasures(
                Math.Min(measures.Lowest, surface.Y), Math.Max(measures.Highest, surface.Y),
                Math.Min(measures.Ground, ground), Math.Max(measures.LongestLeg, surface.Y - ground));
        }
        return measures;
    }
}
