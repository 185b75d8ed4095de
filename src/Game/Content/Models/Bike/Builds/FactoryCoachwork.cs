/*
 * Shapes and colours the Factory kind: its own tank, wings, side panels and seat, with radiators,
 * number plate and rear mudguard from OffRoadParts and the front mudguard from RoadParts. Frame
 * builds the fixed parts and PaintAt colours side places by testing zones from the outside in, so
 * the first match wins. The silencer's two ends are shared between Frame and ExhaustTip.
 */
namespace Brackenride;

/// <summary>A works racer on tarmac wheels: sharp wings, a mudguard close to the tyre, a seat like a board, two silencers below a high tail.</summary>
sealed class FactoryCoachwork : Coachwork
{
    /// <summary>
    /// Front and rear end of the silencer, which climbs 0.108 over a run of 0.41. Frame builds it
    /// from both, and the gases leave at the second.
    /// </summary>
    static readonly Vector3 _can = new(0.135f, 0.742f, -0.46f), _canEnd = new(0.128f, 0.850f, -0.87f);

    public override WheelSpec FrontWheel => new(TyreKind.Road, RimKind.Cast, 0.104f, 0.056f);

    public override WheelSpec RearWheel => new(TyreKind.Road, RimKind.Cast, 0.140f, 0.062f);

    public override bool HasCrossbar => true;

    public override bool HasHandGuards => true;

    public override Vector3 ExhaustTip => _canEnd;

    /// <summary>
    /// The wings stand 0.182 from the middle at (0.385, 0.700). Their lower part is drawn in by up
    /// to 0.036 and the top edge by up to 0.040, so the low point at (0.300, 0.500) comes to about
    /// 0.143.
    /// </summary>
    public override void Frame(BikePiece piece, BikeLook look)
    {
        piece.Painted.Cover(3.4f,
        [
            new(0.33f, 0.030f, 0.985f, 0.93f), new(0.30f, 0.062f, 1.000f, 0.89f), new(0.22f, 0.088f, 1.005f, 0.82f),
            new(0.08f, 0.090f, 0.990f, 0.79f), new(-0.06f, 0.070f, 0.965f, 0.82f), new(-0.12f, 0.05f, 0.95f, 0.86f),
        ]);
        piece.Plain.FuelCap(new(0, 1.003f, 0.235f), lean: 3);
        OffRoadParts.Radiators(piece.Plain);

        // Wings that reach ahead of the fork and point at the ground.
        piece.Painted.Panel(
            [
                new(0.520f, 0.945f), new(0.490f, 0.860f), new(0.385f, 0.700f), new(0.300f, 0.500f), new(0.215f, 0.560f),
                new(0.130f, 0.730f), new(-0.060f, 0.815f), new(-0.20f, 0.905f), new(0.02f, 0.950f), new(0.25f, 0.985f),
            ], new(0.230f, 0.810f), 0.016f, 0.008f,
            p => 0.112f + 0.070f * Noise.SmoothStep(-0.14f, 0.36f, p.X) - 0.036f * Noise.SmoothStep(0.70f, 0.50f, p.Y)
                - 0.040f * Noise.SmoothStep(0.90f, 0.98f, p.Y));
        // Widest between z -0.36 and -0.50, at 0.128 + 0.034 = 0.162, which is outside the
        // silencer's line at 0.135. Behind that it closes in by 0.060 towards the tail.
        piece.Painted.Panel(
            [new(-0.075f, 0.850f), new(-0.130f, 0.680f), new(-0.250f, 0.640f), new(-0.47f, 0.740f),
                new(-0.72f, 0.900f), new(-0.80f, 0.975f), new(-0.36f, 0.895f)],
            new(-0.33f, 0.775f), 0.010f, 0.008f,
            p => 0.128f + 0.034f * Noise.SmoothStep(-0.12f, -0.36f, p.X) - 0.060f * Noise.SmoothStep(-0.50f, -0.78f, p.X)
                - 0.02f * Noise.SmoothStep(0.85f, 0.90f, p.Y));

        // Another name for the whole Plain mesh, not for the seat alone, which is why the
        // silencers go into it below.
        var seat = piece.Plain;
        seat.Paint = new Paint(look.Seat, 0.85f);
        seat.Hull(4,
        [
            new(0.215f, 0.02f, 1.020f, 1), new(0.20f, 0.045f, 1.032f, 0.99f), new(0.05f, 0.060f, 1.018f, 0.93f), new(-0.15f, 0.068f, 0.990f, 0.88f),
            new(-0.34f, 0.080f, 0.985f, 0.88f), new(-0.46f, 0.082f, 1.000f, 0.89f), new(-0.50f, 0.080f, 1.032f, 0.90f),
            new(-0.66f, 0.070f, 1.050f, 0.94f), new(-0.72f, 0.040f, 1.040f, 0.97f),
        ]);
        OffRoadParts.RearMudguard(piece, foot: 0.035f, length: 0.60f, rise: 0.085f);
        ExhaustModel.Twin(seat, _can, _canEnd, look);
    }

    public override void FrontEnd(BikePiece piece, BikeLook look) => OffRoadParts.NumberPlate(piece, size: 1.16f);

    public override void Fork(BikePiece piece, BikeLook look) => RoadParts.FrontMudguard(piece, from: -58, to: 34);

    public override Vector3 PaintAt(LiveryBrush brush, float z, float y)
    {
        if (z > 0.36f && y < 0.70f) return brush.Main;
        // Needs the height as well: the side panel also reaches behind z -0.70, and its part up to
        // y 0.93 goes on to the next test.
        if (z < -0.70f && y > 0.93f) return brush.Tip(-z - 0.96f);
        if (z < -0.10f)
        {
            var panel = Brush.Over(brush.Light, brush.Main, LiveryBrush.Across(z, y, new(-0.62f, 0.885f), 1.1f));
            // Laid after the main colour, so dark wins where the two overlap, and the number goes
            // on top of both.
            panel = Brush.Over(panel, brush.Dark, -LiveryBrush.Across(z, y, new(-0.14f, 0.80f), 1.0f));
            return brush.Number(panel, brush.Dark, z, y, new(-0.385f, 0.805f), height: 0.115f, lean: 0.22f);
        }
        var color = brush.Pattern(z, y, new(0.24f, 0.80f), 0.95f);
        return brush.Word(color, brush.Light, z, y, new(0.265f, 0.885f), height: 0.060f, width: 0.25f, slant: 0.30f, lean: 0.25f);
    }
}
