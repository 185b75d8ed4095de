namespace Brackenride;

/// <summary>Makes ramps of the game's usual kinds from what a designer says of them.</summary>
public static class TrackBuilder
{
    // Long sections would cut the corner where a level stretch begins to rise.
    const float LeastSection = 0.5f, MostSection = 1;
    const float TrussDepth = 0.45f, TrussPanel = 0.5f;
    const float LowestTrestle = 0.6f;

    // Legs stand in the ground, not on it.
    const float LegsInGround = 0.4f;

    /// <summary>The profile's first height is the height of the piece's start; the profile is in metres, both ways.</summary>
    public static RampCreator Build(TrackPiece piece, Transform level)
    {
        var heights = Heights(piece.Profile);
        var root = new SceneObject(piece.Name, level, active: false);
        // A ramp is placed by its lowest height.
        root.Transform.LocalPosition = piece.Start + Vector3.UnitY * (heights.Lowest - piece.Profile.Evaluate(0));
        var ramp = root.AddComponent<RampCreator>(r =>
        {
            r.RampDataTemplate = RampStock.Of(piece.Theme);
            r.RampParams = new RampParameters
            {
                CustomCurve = piece.Profile, Length = piece.Length, Height = heights.Highest - heights.Lowest, Width = piece.Width,
                Thickness = KerbPainter.Below, Material = DeckMaterial(piece),
                OverridePresision = true, TriOptimization_Length = LeastSection, TriOptimization_MaxLength = piece.Support == TrackSupport.Girders ? TrussPanel : MostSection,
            };
            r.BorderParams = new BorderParameters
            {
                CreateBorder = piece.HasKerbs, Width = KerbPainter.Width, StepHeight = KerbPainter.Above, UVScale = KerbPainter.Blocks * KerbPainter.BlockLength,
                OverridedMaterial = RampStock.Kerb,
            };
        });
        AddSupport(ramp, piece, root.Transform.Position.Y - piece.GroundHeight, heights.Highest - heights.Lowest);
        root.SetActive(true);
        if (piece.Support == TrackSupport.Panels) AddPanels(ramp, piece, level);
        return ramp;
    }

    /// <summary>A block below the deck that reaches into the ground and is never ridden on.</summary>
    static void AddPanels(RampCreator deck, TrackPiece piece, Transform level)
    {
        const float belowDeck = 0.15f, behindKerbs = 0.03f;
        var block = new SceneObject($"{piece.Name} panels", level, active: false);
        block.Transform.Position = deck.Transform.Position - Vector3.UnitY * belowDeck;
        block.AddComponent<RampCreator>(r => r.RampParams = new RampParameters
        {
            CustomCurve = piece.Profile, Length = piece.Length, Height = deck.RampParams.Height, Width = piece.Width + 2 * (KerbPainter.Width - behindKerbs),
            Thickness = Math.Max(0.1f, block.Transform.Position.Y + deck.RampParams.Height - piece.GroundHeight + LegsInGround),
            CreateSolid = true, AddCollider = false, OverridedMaterial = RampStock.PanelsOf(piece.Theme),
            OverridePresision = true, TriOptimization_Length = LeastSection, TriOptimization_MaxLength = MostSection,
        });
        block.SetActive(true);
    }

    static void AddSupport(RampCreator ramp, TrackPiece piece, float lowestLeg, float rise)
    {
        var beams = ramp.SupportBeamParams;
        beams.CreatSupportBeams = piece.Support is not (TrackSupport.Nothing or TrackSupport.Panels) && lowestLeg + rise > LowestTrestle;
        beams.AutoRaycastLength = false;
        beams.VerticalBeamLenght = lowestLeg + rise + LegsInGround;
        var wood = WoodOf(piece.Theme);
        switch (piece.Support)
        {
            case TrackSupport.Trestles:
                beams.NumberOfOfStands = Math.Max(2, (int)MathF.Round(piece.Length / 3));
                (beams.BeamWidth, beams.VerticalBeamAngle, beams.SupportBeamOutsideAmount) = (0.12f, 9, 0.25f);
                (beams.DistanceBetweenHorizontalBeams, beams.HorizontalBeamAngle) = (1.3f, 8);
                beams.Material = wood switch { 1 => RampData.SupportStandMaterial.WoodSnowy, 2 => RampData.SupportStandMaterial.WoodMossy, _ => RampData.SupportStandMaterial.Wood };
                break;
            case TrackSupport.Girders:
                ramp.UnderStructureParams.CreateUnderStructure = true;
                (ramp.UnderStructureParams.Height, ramp.UnderStructureParams.BeamWidth, ramp.UnderStructureParams.TargetBeamAngle) = (TrussDepth, 0.06f, 45);
                beams.NumberOfOfStands = Math.Max(2, (int)MathF.Round(piece.Length / 6));
                (beams.BeamWidth, beams.VerticalBeamAngle, beams.SupportBeamOutsideAmount) = (0.07f, 6, 0.12f);
                (beams.DistanceBetweenHorizontalBeams, beams.HorizontalBeamAngle) = (0.45f, 25);
                beams.Material = RampData.SupportStandMaterial.Steel;
                break;
            case TrackSupport.Scaffolding:
                beams.Type = SupportBeamType.ConstructionScaffolding;
                beams.ScaffoldingUseAutoSize = true;
                beams.ScaffoldingAutoSizeTargetDivision = 2;
                (beams.ScalloldingBasePoleWidth, beams.ScaffoldingSupportPoleWidth, beams.ScaffoldingCornerBrickWidth) = (0.09f, 0.05f, 0.13f);
                (beams.ScaffoldingExtraLengthOnTop, beams.ScaffoldingExtraLengthOnBottom) = (0, lowestLeg + LegsInGround);
                beams.ScaffoldingTrimAboveStructure = true;
                beams.Material = RampData.SupportStandMaterial.Steel;
                break;
        }
    }

    static RampData.RampMaterial DeckMaterial(TrackPiece piece) => piece.Deck != default
        ? piece.Deck
        : WoodOf(piece.Theme) switch { 1 => RampData.RampMaterial.WoodSnowy, 2 => RampData.RampMaterial.WoodMossy, _ => RampData.RampMaterial.Wood };

    static int WoodOf(Theme theme) => theme switch { Theme.Winter => 1, Theme.Swamp => 2, _ => 0 };

    static (float Lowest, float Highest) Heights(AnimationCurve profile)
    {
        const int samples = 1000;
        var (lowest, highest) = (float.MaxValue, float.MinValue);
        var length = profile[^1].Time - profile[0].Time;
        for (var i = 0; i <= samples; i++)
        {
            var height = profile.Evaluate(profile[0].Time + length * i / samples);
            (lowest, highest) = (Math.Min(lowest, height), Math.Max(highest, height));
        }
        return (lowest, highest);
    }
}
