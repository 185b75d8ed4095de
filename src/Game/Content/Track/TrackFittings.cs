namespace Brackenride;

/// <summary>What belongs to a piece of track but is only seen: it is made with the scenery and drawn with it.</summary>
static class TrackFittings
{
    public static void AddTo(SceneryParts parts, TrackPiece piece, RampCreator ramp)
    {
        parts.Add(RampStock.Stone, () => TrackFeet.Build(piece, ramp), castsShadow: true, isStatic: true, piece.Route.IsCurved ? new SeenSizes(0.4f) : default);
        if (piece.Make.Support == TrackSupport.Panels)
            parts.Add(RampStock.PanelsOf(piece.Theme), () => TrackPanels.Build(piece, ramp), castsShadow: true, isStatic: true);
        if (piece.Make.Support is TrackSupport.Chains or TrackSupport.Brackets)
        {
            var material = piece.Make.Support == TrackSupport.Brackets
                ? RampData.SupportStandMaterial.Steel
                : (RampData.SupportStandMaterial)TrackBuilder.WoodOf(piece.Theme);
            parts.Add(ramp.RampData!.GetSupportStandMaterial(material)!, () => TrackMasts.Build(piece, ramp), castsShadow: true, isStatic: true);
        }
    }
}
