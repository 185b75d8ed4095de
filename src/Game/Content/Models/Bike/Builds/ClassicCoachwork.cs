/*
 * Shapes and colours the Classic kind, mostly from shared road parts set round a tank and seat of
 * its own. The work is split by what moves: Frame holds the fixed parts, FrontEnd the lamp and
 * mirrors that turn with the bar, and Fork and SwingArm the mudguards that follow the wheels.
 * PaintAt leaves the zones to RoadParts, with a point on the side of the tank.
 */
namespace Brackenride;

/// <summary>A round tank, a long bench, a lamp, chrome, and mudguards that follow the wheels.</summary>
sealed class ClassicCoachwork : Coachwork
{
    public override WheelSpec FrontWheel => new(TyreKind.Road, RimKind.Wire, 0.090f, 0.076f);

    public override WheelSpec RearWheel => new(TyreKind.Road, RimKind.Wire, 0.108f, 0.088f);

    public override float Upright => 10;

    public override float BarRise => 0.045f;

    public override Vector3 Seat => BikeDrawing.Seat - new Vector3(0, 0.050f, 0.02f);

    /// <summary>
    /// Belongs with ExhaustModel.Low in Frame: swap one and the other has to follow.
    /// </summary>
    public override Vector3 ExhaustTip => ExhaustModel.LowEnd;

    public override void Frame(BikePiece piece, BikeLook look)
    {
        piece.Painted.Cover(2.3f,
        [
            new(0.315f, 0.035f, 0.990f, 0.93f), new(0.29f, 0.098f, 1.034f, 0.89f), new(0.22f, 0.134f, 1.060f, 0.85f), new(0.11f, 0.142f, 1.054f, 0.83f),
            new(0.01f, 0.118f, 1.015f, 0.83f), new(-0.07f, 0.084f, 0.970f, 0.845f), new(-0.13f, 0.045f, 0.930f, 0.87f),
        ]);
        RoadParts.SideCovers(piece.Painted);
        piece.Plain.FuelCap(new(0, 1.050f, 0.17f), lean: 4, chrome: true);
        KneePads(piece.Plain);

        piece.Plain.Paint = new Paint(look.Seat, 0.7f);
        // The top climbs from 0.968 at z -0.40 to 1.000 at z -0.46, which makes the step behind
        // the rider.
        piece.Plain.Hull(3,
        [
            new(-0.09f, 0.045f, 0.940f, 0.89f), new(-0.13f, 0.092f, 0.968f, 0.870f), new(-0.28f, 0.116f, 0.962f, 0.862f), new(-0.40f, 0.120f, 0.968f, 0.864f),
            new(-0.46f, 0.118f, 1.000f, 0.868f), new(-0.68f, 0.108f, 1.006f, 0.880f), new(-0.75f, 0.085f, 0.992f, 0.892f), new(-0.77f, 0.045f, 0.965f, 0.91f),
        ]);
        // Runs 1 to 4 mm outside the seat along its length, as 0.117 beside 0.116 at z -0.28, so
        // that it isn't buried in the hull.
        RoadParts.Piping(piece.Plain, look, [new(0.088f, 0.886f, -0.125f), new(0.117f, 0.880f, -0.28f),
            new(0.122f, 0.884f, -0.46f), new(0.110f, 0.898f, -0.68f), new(0.086f, 0.908f, -0.755f)]);
        ExhaustModel.Low(piece.Plain);
    }

    public override void FrontEnd(BikePiece piece, BikeLook look)
    {
        RoadParts.Lamp(piece.Plain, look, size: 1.08f);
        RoadParts.Mirrors(piece.Plain);
    }

    public override void Fork(BikePiece piece, BikeLook look) => RoadParts.FrontMudguard(piece, from: -74, to: 42);

    public override void SwingArm(BikePiece piece, BikeLook look)
    {
        RoadParts.RearMudguard(piece, from: -42, to: 92, halfWidth: 0.078f, lampAt: 70);
        RoadParts.Damper(piece.Plain, look);
    }

    public override Vector3 PaintAt(LiveryBrush brush, float z, float y) => RoadParts.PaintAt(brush, z, y, new(0.155f, 0.965f));

    /// <summary>Rubber on both sides of the tank.</summary>
    static void KneePads(MeshBuilder mesh)
    {
        mesh.Paint = new Paint(0x17181A, 0.8f);
        // Both Min terms only pull inwards, so the pad is flat at 0.122 ahead of z 0.04 and below
        // y 0.93, and then follows the tank as it narrows. At the rear corner (-0.045, 0.950) it
        // stands at 0.122 - 0.0085 - 0.001 = 0.1125.
        mesh.Panel([new(0.065f, 0.985f), new(0.075f, 0.890f), new(-0.035f, 0.885f), new(-0.045f, 0.950f)], new(0.015f, 0.925f), 0.008f, 0.02f,
            static p => 0.122f + 0.10f * MathF.Min(0, p.X - 0.04f) + 0.05f * MathF.Min(0, 0.93f - p.Y));
    }
}
