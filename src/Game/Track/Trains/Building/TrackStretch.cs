/*
 * Turns a list of track pieces into stretches that each know their start, heading and distance
 * from the railway's beginning. Lay walks the list once, and each stretch's own At(1) and
 * EndHeading give the next one its start.
 */
namespace Brackenride;

/// <summary>A piece of railway in its place on the map. Heights come later.</summary>
readonly record struct TrackStretch(TrainCreator.TrackPiece Piece, Vector3 Start, Vector3 Heading, float From, float Length)
{
    public Vector3 EndHeading => Piece.IsLine ? Heading : Heading.Turned(Piece.Angle, Vector3.UnitY);

    public Vector3 At(float share)
    {
        if (Piece.IsLine) return Start + Heading * (Length * share);
        // The centre lies one radius to the side, at right angles to the heading: right for
        // positive angles, left for negative ones.
        var center = Start + Heading.Turned(Piece.Angle >= 0 ? 90 : -90, Vector3.UnitY) * Piece.Radius;
        return Helpers.GetCirclePathPosition(Start, center, Piece.Angle * share);
    }

    /// <summary>Lays the pieces end to end.</summary>
    public static List<TrackStretch> Lay(List<TrainCreator.TrackPiece> pieces, Transform from)
    {
        var stretches = new List<TrackStretch>();
        var (place, heading, along) = (from.Position, from.Forward.Flat().Normalised(), 0f);
        foreach (var piece in pieces)
        {
            var length = TrainCreator.GetTrackLength(piece);
            // Negated so that NaN is refused too; a piece left out moves neither place nor
            // distance, so the next one joins on without a gap.
            if (!(length > 0 && float.IsFinite(length)))
            {
                Log.Error($"Railway '{from.Name}' leaves out a piece of {length} m.");
                continue;
            }
            var stretch = new TrackStretch(piece, place, heading, along, length);
            stretches.Add(stretch);
            (place, heading, along) = (stretch.At(1), stretch.EndHeading, along + length);
        }
        return stretches;
    }
}
