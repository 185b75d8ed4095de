namespace Brackenride;

/// <summary>What a piece of track stands on, as the ramp's builder wants to be told.</summary>
static class TrackLegs
{
    const float TrussDepth = 0.45f;
    const float LowestTrestle = 0.6f;

    /// <summary>From here on there are fewer legs and braces, or they would be louder than the track above them.</summary>
    const float TallTrestle = 4.5f;

    /// <summary>Legs stand in the ground, not on it.</summary>
    public const float InGround = 0.4f;

    public static void Plan(RampCreator ramp, TrackPiece piece, in TrackMeasures measures)
    {
        var beams = ramp.SupportBeamParams;
        beams.CreatSupportBeams = piece.Make.Support != TrackSupport.Nothing && measures.LongestLeg > LowestTrestle;
        beams.AutoRaycastLength = false;
        beams.VerticalBeamLenght = measures.LongestLeg + InGround;
        beams.Material = (RampData.SupportStandMaterial)TrackBuilder.WoodOf(piece.Theme);
        // On one pair of legs in its middle, the lip of a kicker would hang in the air.
        var (apart, betweenBraces) = measures.LongestLeg > TallTrestle ? (Math.Clamp(piece.Length / 2, 3, 4.5f), 2.6f) : (3, 1.3f);
        switch (piece.Make.Support)
        {
            case TrackSupport.Trestles:
                PlaceStands(beams, piece.Length, apart);
                (beams.BeamWidth, beams.VerticalBeamAngle, beams.SupportBeamOutsideAmount) = (0.12f, 9, 0.25f);
                (beams.DistanceBetweenHorizontalBeams, beams.HorizontalBeamAngle) = (betweenBraces, 8);
                break;
            case TrackSupport.Panels:
                // The boards hide the upper part of the trestles; where they reach the ground, there are none.
                beams.CreatSupportBeams &= !TrackPanels.ReachGround(measures.LongestLeg);
                PlaceStands(beams, piece.Length, apart);
                (beams.BeamWidth, beams.VerticalBeamAngle, beams.SupportBeamOutsideAmount) = (0.12f, 9, -0.15f);
                (beams.DistanceBetweenHorizontalBeams, beams.HorizontalBeamAngle) = (betweenBraces, 8);
                break;
            case TrackSupport.Girders:
                ramp.UnderStructureParams.CreateUnderStructure = true;
                (ramp.UnderStructureParams.Height, ramp.UnderStructureParams.BeamWidth, ramp.UnderStructureParams.TargetBeamAngle) = (TrussDepth, 0.06f, 45);
                PlaceStands(beams, piece.Length, apart: 6);
                (beams.BeamWidth, beams.VerticalBeamAngle, beams.SupportBeamOutsideAmount) = (0.07f, 6, 0.12f);
                (beams.DistanceBetweenHorizontalBeams, beams.HorizontalBeamAngle) = (0.45f, 25);
                beams.Material = RampData.SupportStandMaterial.Steel;
                break;
            case TrackSupport.Posts:
                beams.Type = SupportBeamType.Single;
                PlaceStands(beams, piece.Length, apart: 2.5f);
                (beams.BeamWidth, beams.SupportBeamOutsideAmount) = (0.16f, 0.1f);
                break;
            case TrackSupport.Chains:
                beams.Type = SupportBeamType.Chain;
                PlaceStands(beams, piece.Length, apart: 4);
                (beams.BeamWidth, beams.SupportBeamOutsideAmount, beams.VerticalBeamLenght) = (0.12f, 0.4f, TrackMasts.ChainLength);
                (beams.ChainLength, beams.ChainThickness, beams.Material) = (0.16f, 0.025f, RampData.SupportStandMaterial.MetalRusty);
                break;
            case TrackSupport.Brackets:
                beams.Type = SupportBeamType.SideMount;
                PlaceStands(beams, piece.Length, apart: 3);
                (beams.BeamWidth, beams.RightOverAbount, beams.LeftOverAbount) = (0.12f, 0.1f, TrackMasts.Behind);
                beams.Material = RampData.SupportStandMaterial.Steel;
                break;
            case TrackSupport.Scaffolding:
                beams.Type = SupportBeamType.ConstructionScaffolding;
                beams.ScaffoldingUseAutoSize = true;
                (beams.ScaffoldingAutoSizeTargetDivision, beams.ScaffoldingDiagonalPercentage01) = (3, 0.3f);
                (beams.ScalloldingBasePoleWidth, beams.ScaffoldingSupportPoleWidth, beams.ScaffoldingCornerBrickWidth) = (0.09f, 0.05f, 0.13f);
                (beams.ScaffoldingExtraLengthOnTop, beams.ScaffoldingExtraLengthOnBottom) = (0, measures.Lowest - measures.Ground + InGround);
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
}
