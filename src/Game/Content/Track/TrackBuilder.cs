namespace Brackenride;

/// <summary>Makes ramps of the game's usual kinds from what a designer says of them.</summary>
public static class TrackBuilder
{
    // Long sections would cut the corner where a level stretch begins to rise.
    const float LeastSection = 0.5f, MostSection = 1;
    const float TrussDepth = 0.45f, TrussPanel = 0.5f;
    const float LowestTrestle = 0.6f;

    /// <summary>Where boards would have to be longer, they end below the deck, and trestles show under them.</summary>
    const float LongestBoards = 3.6f, HungBoards = 1.2f;

    // Legs stand in the ground, not on it.
    const float LegsInGround = 0.4f;

    /// <summary>The profile's first height is the height of the piece's start; the profile is in metres, both ways.</summary>
    public static RampCreator Build(TrackPiece piece, Transform level)
    {
        // Scaffolding is made for straight decks.
        if (piece is { FollowsLevelPath: true, Support: TrackSupport.Scaffolding }) piece = piece with { Support = TrackSupport.Girders };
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
                CustomCurve = piece.Profile, Length = piece.Length, Height = measures.Highest - measures.Lowest, Width = piece.Width,
                Thickness = KerbPainter.Below, Material = piece.Deck == default ? (RampData.RampMaterial)WoodOf(piece.Theme) : piece.Deck,
                OverridePresision = true, TriOptimization_Length = LeastSection, TriOptimization_MaxLength = piece.Support == TrackSupport.Girders ? TrussPanel : MostSection,
            };
            r.BorderParams = new BorderParameters
            {
                CreateBorder = piece.HasKerbs, Width = KerbPainter.Width, StepHeight = KerbPainter.Above, UVScale = KerbPainter.Blocks * KerbPainter.BlockLength,
                OverridedMaterial = RampStock.Kerb,
            };
        });
        AddSupport(ramp, piece, measures);
        root.SetActive(true);
        if (piece.Support == TrackSupport.Panels) AddPanels(ramp, piece, measures, level);
        return ramp;
    }

    /// <summary>A block below the deck that reaches into the ground and is never ridden on.</summary>
    static void AddPanels(RampCreator deck, TrackPiece piece, Measures measures, Transform level)
    {
        const float belowDeck = 0.15f, behindKerbs = 0.03f;
        var block = new SceneObject($"{piece.Name} panels", level, active: false);
        block.Transform.SetPose(deck.Transform.Position - Vector3.UnitY * belowDeck, deck.Transform.Rotation);
        block.AddComponent<RampCreator>(r =>
        {
            r.ShouldFollowLevelPath = piece.FollowsLevelPath;
            r.RampParams = new RampParameters
            {
                CustomCurve = piece.Profile, Length = piece.Length, Height = deck.RampParams.Height, Width = piece.Width + 2 * (KerbPainter.Width - behindKerbs),
                Thickness = AreBoardsHung(measures) ? HungBoards : Math.Max(0.1f, measures.LongestLeg - belowDeck + LegsInGround),
                CreateSolid = true, AddCollider = false, OverridedMaterial = RampStock.PanelsOf(piece.Theme),
                OverridePresision = true, TriOptimization_Length = LeastSection, TriOptimization_MaxLength = MostSection,
            };
        });
        block.SetActive(true);
    }

    static bool AreBoardsHung(in Measures measures) => measures.LongestLeg > LongestBoards;

    static void AddSupport(RampCreator ramp, TrackPiece piece, Measures measures)
    {
        var beams = ramp.SupportBeamParams;
        var support = piece.Support == TrackSupport.Panels ? AreBoardsHung(measures) ? TrackSupport.Trestles : TrackSupport.Nothing : piece.Support;
        beams.CreatSupportBeams = support != TrackSupport.Nothing && measures.LongestLeg > LowestTrestle;
        beams.AutoRaycastLength = false;
        beams.VerticalBeamLenght = measures.LongestLeg + LegsInGround;
        switch (support)
        {
            case TrackSupport.Trestles:
                PlaceStands(beams, piece.Length, apart: 3);
                (beams.BeamWidth, beams.VerticalBeamAngle, beams.SupportBeamOutsideAmount) = (0.12f, 9, 0.25f);
                (beams.DistanceBetweenHorizontalBeams, beams.HorizontalBeamAngle) = (1.3f, 8);
                beams.Material = (RampData.SupportStandMaterial)WoodOf(piece.Theme);
                break;
            case TrackSupport.Girders:
                ramp.UnderStructureParams.CreateUnderStructure = true;
                (ramp.UnderStructureParams.Height, ramp.UnderStructureParams.BeamWidth, ramp.UnderStructureParams.TargetBeamAngle) = (TrussDepth, 0.06f, 45);
                PlaceStands(beams, piece.Length, apart: 6);
                (beams.BeamWidth, beams.VerticalBeamAngle, beams.SupportBeamOutsideAmount) = (0.07f, 6, 0.12f);
                (beams.DistanceBetweenHorizontalBeams, beams.HorizontalBeamAngle) = (0.45f, 25);
                beams.Material = RampData.SupportStandMaterial.Steel;
                break;
            case TrackSupport.Scaffolding:
                beams.Type = SupportBeamType.ConstructionScaffolding;
                beams.ScaffoldingUseAutoSize = true;
                beams.ScaffoldingAutoSizeTargetDivision = 2;
                (beams.ScalloldingBasePoleWidth, beams.ScaffoldingSupportPoleWidth, beams.ScaffoldingCornerBrickWidth) = (0.09f, 0.05f, 0.13f);
                (beams.ScaffoldingExtraLengthOnTop, beams.ScaffoldingExtraLengthOnBottom) = (0, measures.Lowest - measures.Ground + LegsInGround);
                beams.ScaffoldingTrimAboveStructure = true;
                beams.Material = RampData.SupportStandMaterial.Steel;
                break;
        }
    }

    /// <summary>Half a gap stays free at both ends, or the legs of two pieces that meet would cross.</summary>
    static void PlaceStands(SupportBeams beams, float length, float apart)
    {
        var count = Math.Max(1, (int)MathF.Round(length / apart));
        beams.NumberOfOfStands = count;
        beams.OverrideStandPositions = true;
        beams.OverridedPositionArray = [.. Enumerable.Range(0, count).Select(stand => (stand + 0.5f) / count)];
    }

    /// <summary>All of the stock's tables begin with the same three woods.</summary>
    static RampData.PlankMaterial WoodOf(Theme theme) => theme switch
    {
        Theme.Winter => RampData.PlankMaterial.WoodSnowy,
        Theme.Swamp => RampData.PlankMaterial.WoodMossy,
        _ => RampData.PlankMaterial.Wood,
    };

    static Measures Measure(TrackPiece piece)
    {
        const int samples = 1000;
        var measures = new Measures(float.MaxValue, float.MinValue, float.MaxValue, 0);
        for (var i = 0; i <= samples; i++)
        {
            var surface = piece.SurfaceAt(piece.Length * i / samples);
            var ground = piece.GroundBelow(surface.Z);
            measures = new Measures(
                Math.Min(measures.Lowest, surface.Y), Math.Max(measures.Highest, surface.Y),
                Math.Min(measures.Ground, ground), Math.Max(measures.LongestLeg, surface.Y - ground));
        }
        return measures;
    }

    /// <summary>Heights of the deck and of the ground below it, and the most that they are apart.</summary>
    readonly record struct Measures(float Lowest, float Highest, float Ground, float LongestLeg);
}
