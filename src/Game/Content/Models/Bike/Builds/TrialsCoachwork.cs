/*
 * Builds a bike with a low, narrow spine and colours it by place. Frame lofts the spine and adds
 * pad, rear mudguard and exhaust, while FrontEnd and Fork leave their shapes to OffRoadParts.
 * PaintAt knows only z and y, not which part it colours, so it tells the parts apart by where they
 * lie, and its limits must move with them.
 */
namespace Brackenride;

/// <summary>Next to nothing: a spine that sinks to where others have a seat, because its rider stands.</summary>
sealed class TrialsCoachwork : Coachwork
{
    static readonly Vector3 _can = new(0.118f, 0.690f, -0.30f), _canEnd = new(0.125f, 0.715f, -0.56f);

    public override WheelSpec FrontWheel => new(TyreKind.Trials, RimKind.Wire, 0.086f, 0.070f);

    public override WheelSpec RearWheel => new(TyreKind.Trials, RimKind.Wire, 0.116f, 0.108f);

    public override float TailDrop => 0.075f;

    public override float Upright => 4;

    public override Vector3 ExhaustTip => _canEnd;

    public override void Frame(BikePiece piece, BikeLook look)
    {
        // The top falls from 0.985 near the front to 0.812 at z = -0.28, about 0.15 below the seat
        // point of the common drawing.
        piece.Painted.Cover(2.8f,
        [
            new(0.315f, 0.030f, 0.965f, 0.92f), new(0.29f, 0.060f, 0.985f, 0.87f), new(0.21f, 0.080f, 0.978f, 0.79f), new(0.09f, 0.082f, 0.925f, 0.755f),
            new(-0.05f, 0.070f, 0.855f, 0.740f), new(-0.20f, 0.060f, 0.812f, 0.735f), new(-0.38f, 0.056f, 0.812f, 0.750f), new(-0.52f, 0.040f, 0.840f, 0.79f),
        ]);
        piece.Plain.FuelCap(new(0, 0.972f, 0.20f), lean: 14);
        piece.Plain.Paint = new Paint(look.Seat, 0.85f);
        // The pad's underside lies below the spine's top and its upper side about 0.02 above, so
        // no gap shows.
        piece.Plain.Hull(3, [new(-0.16f, 0.02f, 0.826f, 0.81f), new(-0.19f, 0.046f, 0.833f, 0.80f), new(-0.33f, 0.050f, 0.830f, 0.80f),
            new(-0.42f, 0.040f, 0.834f, 0.81f), new(-0.45f, 0.02f, 0.838f, 0.825f)]);
        OffRoadParts.RearMudguard(piece, foot: -0.055f, length: 0.47f, rise: 0.015f);
        ExhaustModel.Short(piece.Plain, _can, _canEnd);
    }

    public override void FrontEnd(BikePiece piece, BikeLook look)
    {
        OffRoadParts.NumberPlate(piece, size: 0.74f);
        OffRoadParts.FrontMudguard(piece, length: 0.53f);
    }

    public override void Fork(BikePiece piece, BikeLook look) => OffRoadParts.ForkGuards(piece);

    public override Vector3 PaintAt(LiveryBrush brush, float z, float y)
    {
        // The spine ends at z = 0.315, so what lies ahead of 0.40 is fork guard below y = 0.70 and
        // mudguard above. The mudguard turns light beyond z = 0.83.
        if (z > 0.40f) return y < 0.70f ? brush.ForkGuard(z, y) : brush.Tip(z - 0.83f);
        // Negated because the rear tip points backwards: light begins behind z = -0.84. The
        // spine's last 0.02 falls in here too and simply gets the main colour.
        if (z < -0.50f) return brush.Tip(-z - 0.84f);
        var color = brush.Pattern(z, y, new(0.04f, 0.905f), 0.42f);
        return brush.Word(color, brush.Light, z, y, new(0.185f, 0.900f), height: 0.046f, width: 0.15f, slant: 0.30f, lean: 0.2f);
    }
}
