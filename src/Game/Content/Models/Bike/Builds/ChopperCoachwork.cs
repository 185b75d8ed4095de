/*
 * Shapes and colours the Chopper kind, mixing its own tank, seat, back rest and pegs with shared
 * pieces from RoadParts and ExhaustModel. The numbers among the properties do as much as the
 * meshes: Coachwork.Bend reads BarRise, TailDrop and Rake to move the common parts, so the seat
 * and tank drawn in Frame have to agree with them. Frame adds what is bolted on, SwingArm the
 * mudguard that moves with the rear wheel.
 */
namespace Brackenride;

/// <summary>A long raked fork, a handlebar to hang from, a drop of a tank, and a back rest for company.</summary>
sealed class ChopperCoachwork : Coachwork
{
    public override WheelSpec FrontWheel => new(TyreKind.Road, RimKind.Wire, 0.064f, 0.052f);

    public override WheelSpec RearWheel => new(TyreKind.Road, RimKind.Wire, 0.150f, 0.120f);

    public override bool HasTwoCylinders => true;

    public override bool HasChain => false;

    public override float TailDrop => 0.10f;

    public override float BarRise => 0.17f;

    /// <summary>
    /// Bend multiplies this by the height above the front axle, so a point 0.5 m above it and ahead
    /// of z 0.30 moves back 0.10 m, while the axle itself stays put.
    /// </summary>
    public override float Rake => 0.20f;

    public override float Upright => 22;

    public override Vector3 Seat => BikeDrawing.Seat - new Vector3(0, 0.135f, 0.075f);

    public override Vector3 Peg => BikeDrawing.Peg + new Vector3(0, 0.010f, 0.20f);

    public override Vector3 ExhaustTip => new(0.172f, 0.335f, -1.00f);

    public override void Frame(BikePiece piece, BikeLook look)
    {
        piece.Painted.Cover(2.1f,
        [
            new(0.270f, 0.030f, 1.010f, 0.95f), new(0.245f, 0.080f, 1.052f, 0.92f), new(0.17f, 0.112f, 1.064f, 0.88f), new(0.06f, 0.108f, 1.030f, 0.855f),
            new(-0.06f, 0.078f, 0.965f, 0.845f), new(-0.15f, 0.042f, 0.900f, 0.840f), new(-0.19f, 0.014f, 0.870f, 0.848f),
        ]);
        piece.Plain.FuelCap(new(0, 1.056f, 0.14f), lean: 8, chrome: true);
        // PaintAt passes the same 0.06 for lower. Change both together, or the paint no longer
        // matches the covers.
        RoadParts.SideCovers(piece.Painted, lower: 0.06f);

        piece.Plain.Paint = new Paint(look.Seat, 0.7f);
        piece.Plain.Hull(2.8f,
        [
            new(-0.15f, 0.050f, 0.850f, 0.80f), new(-0.20f, 0.118f, 0.872f, 0.790f), new(-0.34f, 0.150f, 0.868f, 0.790f), new(-0.45f, 0.146f, 0.900f, 0.795f),
            new(-0.50f, 0.124f, 0.965f, 0.81f), new(-0.62f, 0.110f, 0.972f, 0.83f), new(-0.71f, 0.070f, 0.955f, 0.85f),
        ]);
        // The x values lie within 2 mm of the seat's half widths, as 0.152 beside 0.150 at z
        // -0.34, so the line has to move with the hull above.
        RoadParts.Piping(piece.Plain, look,
            [new(0.118f, 0.812f, -0.20f), new(0.152f, 0.812f, -0.34f), new(0.148f, 0.820f, -0.45f), new(0.112f, 0.850f, -0.62f)]);
        BackRest(piece.Plain, look);
        ForwardPegs(piece.Plain);
        ExhaustModel.Pipes(piece.Plain, chrome: true, end: ExhaustTip, apart: 0.072f, fishtail: true);
    }

    public override void FrontEnd(BikePiece piece, BikeLook look) => RoadParts.Lamp(piece.Plain, look, size: 0.84f);

    public override void SwingArm(BikePiece piece, BikeLook look) => RoadParts.RearMudguard(piece, from: -30, to: 108, halfWidth: 0.094f, lampAt: 84);

    public override Vector3 PaintAt(LiveryBrush brush, float z, float y) => RoadParts.PaintAt(brush, z, y, new(0.105f, 0.975f), lower: 0.06f);

    static void BackRest(MeshBuilder mesh, BikeLook look)
    {
        mesh.Paint = new Paint(0xE2E5E8, 0.14f, 0.95f);
        // One pipe goes up one side, over the middle and down the other, so no mirroring is
        // needed. Its feet start at height 0.80, just below the underside of the seat there.
        mesh.Pipe(
        [
            new(0.098f, 0.80f, -0.58f), new(0.098f, 0.95f, -0.71f), new(0.092f, 1.18f, -0.79f), new(0.060f, 1.32f, -0.825f), new(0, 1.385f, -0.84f),
            new(-0.060f, 1.32f, -0.825f), new(-0.092f, 1.18f, -0.79f), new(-0.098f, 0.95f, -0.71f), new(-0.098f, 0.80f, -0.58f),
        ], 0.0125f, 10);
        mesh.Paint = new Paint(look.Seat, 0.7f);
        mesh.Hull(2.8f, [new(-0.735f, 0.040f, 1.190f, 1.06f), new(-0.750f, 0.080f, 1.215f, 1.035f),
            new(-0.775f, 0.080f, 1.220f, 1.04f), new(-0.790f, 0.040f, 1.200f, 1.07f)]);
    }

    /// <summary>The feet rest on bars of their own, far ahead.</summary>
    static void ForwardPegs(MeshBuilder mesh)
    {
        var mark = mesh.Count;
        // Repeats the sum in Peg, which a static method can't read. The two must stay equal, or
        // the feet miss the bars.
        var peg = BikeDrawing.Peg + new Vector3(0, 0.010f, 0.20f);
        mesh.Paint = new Paint(0xD5D8DC, 0.2f, 0.95f);
        // Both ends lie 0.012 below the peg place, so the bar is level and its top, at a radius of
        // 0.013, comes 1 mm above that place.
        mesh.Rod(peg - new Vector3(0.12f, 0.012f, 0), peg + new Vector3(0.05f, -0.012f, 0), 0.013f, 12);
        mesh.MirrorAcrossX(mark);
    }
}
