/*
 * Builds a fully enclosed bike and colours it, both in the coordinates of the drawing: z forward,
 * y up. Frame lofts tank, nose, sides and tail into the painted mesh, whose paint is projected
 * from the side, and puts seat, trim, screen and exhaust stub into the plain one. BikeLivery asks
 * PaintAt for the colour at each (z, y) of that side view, so its places must follow the shapes in
 * Frame: move a panel alone and its number or word stays behind.
 */
namespace Brackenride;

/// <summary>Closed from nose to tail, with discs for wheels: nobody sees what drives it.</summary>
sealed class SuperbikeCoachwork : Coachwork
{
    /// <summary>
    /// Ends the stub drawn in Frame and is also handed out as ExhaustTip, so the two can't drift
    /// apart.
    /// </summary>
    static readonly Vector3 _tip = new(0.135f, 0.290f, -0.34f);

    public override WheelSpec FrontWheel => new(TyreKind.Slick, RimKind.Disc, 0.104f, 0.052f);

    public override WheelSpec RearWheel => new(TyreKind.Slick, RimKind.Disc, 0.118f, 0.058f);

    public override bool HasAirBox => false;

    public override float BarRise => -0.10f;

    public override float Upright => -8;

    public override float TailDrop => 0.02f;

    /// <summary>
    /// Comes to (0, 0.915, -0.31), inside the pad that Trim draws from about 0.89 to 0.95 there;
    /// move both together.
    /// </summary>
    public override Vector3 Seat => BikeDrawing.Seat - new Vector3(0, 0.050f, 0.03f);

    public override Vector3 ExhaustTip => _tip;

    public override void Frame(BikePiece piece, BikeLook look)
    {
        var painted = piece.Painted;
        // Sections run from front to back and give z, half width, top and bottom. The second, at z
        // = 0.26, is 0.23 wide and reaches from y = 0.82 to 1.05.
        painted.Cover(3,
        [
            new(0.30f, 0.060f, 1.010f, 0.88f), new(0.26f, 0.115f, 1.050f, 0.82f), new(0.16f, 0.138f, 1.066f, 0.79f),
            new(0.03f, 0.128f, 1.040f, 0.78f), new(-0.08f, 0.094f, 0.975f, 0.79f), new(-0.15f, 0.060f, 0.925f, 0.82f),
        ]);
        piece.Plain.FuelCap(new(0, 1.062f, 0.12f), lean: 2);
        // The nose, wide enough for the fork to turn in.
        painted.Cover(2.5f,
        [
            new(0.325f, 0.130f, 1.075f, 0.955f), new(0.400f, 0.158f, 1.105f, 0.890f), new(0.500f, 0.150f, 1.095f, 0.855f), new(0.600f, 0.118f, 1.045f, 0.850f),
            new(0.690f, 0.072f, 0.975f, 0.855f), new(0.745f, 0.030f, 0.920f, 0.865f), new(0.765f, 0.008f, 0.895f, 0.878f),
        ]);
        // Its sides come down over the engine and end in a keel.
        painted.Panel(
            [
                new(0.560f, 0.930f), new(0.500f, 0.840f), new(0.415f, 0.745f), new(0.395f, 0.560f),
                new(0.330f, 0.400f), new(0.180f, 0.265f), new(-0.06f, 0.215f), new(-0.31f, 0.225f),
                new(-0.20f, 0.320f), new(-0.06f, 0.420f), new(0.030f, 0.580f), new(0.015f, 0.760f), new(0.080f, 0.880f), new(0.330f, 0.985f),
            ], new(0.200f, 0.600f), 0.016f, 0.012f,
            static p => 0.142f + 0.022f * Noise.SmoothStep(0.10f, 0.40f, p.X) - 0.050f * Noise.SmoothStep(0.36f, 0.22f, p.Y)
                - 0.030f * Noise.SmoothStep(0.50f, 0.58f, p.X));
        // A second skin makes the edge of light between them.
        painted.Panel([new(-0.08f, 0.870f), new(-0.10f, 0.740f), new(-0.22f, 0.700f), new(-0.46f, 0.815f), new(-0.66f, 0.930f), new(-0.40f, 0.920f)],
            new(-0.28f, 0.820f), 0.014f, 0.008f, static _ => 0.112f);
        // The tail's underside climbs faster than its top: 0.17 thick at z = -0.58, it has 0.013
        // left at the last section, which nearly closes the end.
        painted.Cover(3,
        [
            new(-0.44f, 0.070f, 0.975f, 0.880f), new(-0.47f, 0.098f, 1.030f, 0.875f), new(-0.58f, 0.102f, 1.070f, 0.900f), new(-0.72f, 0.082f, 1.082f, 0.960f),
            new(-0.86f, 0.052f, 1.085f, 1.020f), new(-0.97f, 0.022f, 1.088f, 1.058f), new(-1.02f, 0.006f, 1.088f, 1.075f),
        ]);
        Trim(piece.Plain, look);
        // Its first point rests on the nose, whose top is about 1.10 high at z = 0.475, so a lower
        // nose needs a lower screen.
        RallyCoachwork.Screen(piece.Plain, new(0, 1.095f, 0.475f), new(0, 1.245f, 0.300f), 0.120f);
        ExhaustModel.Stub(piece.Plain, _tip);
    }

    /// <summary>
    /// Empty because the nose is already part of Frame.
    /// </summary>
    public override void FrontEnd(BikePiece piece, BikeLook look) { }

    public override void Fork(BikePiece piece, BikeLook look) => RoadParts.FrontMudguard(piece, from: -64, to: 36);

    public override void SwingArm(BikePiece piece, BikeLook look) => RoadParts.RearMudguard(piece, from: -52, to: 30, halfWidth: 0.074f, lampAt: null);

    public override Vector3 PaintAt(LiveryBrush brush, float z, float y)
    {
        // Second skin and tail leave early and so get neither pattern nor word. The belly also
        // reaches behind z = -0.05, but stays below y = 0.66 and keeps the pattern. At z = -0.30
        // the accent line runs at y = 0.90, clear of the number, which ends at 0.853.
        if (z < -0.05f && y > 0.66f)
            return brush.Number(Brush.Over(brush.Main, brush.Accent, 0.007f - MathF.Abs(LiveryBrush.Across(z, y, new(-0.60f, 0.985f), -0.28f))),
                brush.Accent, z, y, new(-0.300f, 0.815f), height: 0.075f, lean: 0.25f);
        var color = brush.Pattern(z, y, new(0.26f, 0.66f), 0.98f);
        // A thin bright edge along the belly.
        color = Brush.Over(color, brush.Accent, 0.006f - MathF.Abs(y - 0.285f - 0.06f * MathF.Sin(z * 6)));
        // Comes last, to lie over pattern and belly edge. Letters are 0.070 high until the word is
        // more than about 4.3 times as wide as high; at 6 times they shrink to 0.050.
        return brush.Word(color, brush.Light, z, y, new(0.225f, 0.745f), height: 0.070f, width: 0.30f, slant: 0.16f, lean: 0.3f);
    }

    static void Trim(MeshBuilder mesh, BikeLook look)
    {
        mesh.Paint = new Paint(look.Seat, 0.8f);
        mesh.Hull(3, [new(-0.10f, 0.050f, 0.940f, 0.89f), new(-0.15f, 0.090f, 0.950f, 0.885f), new(-0.32f, 0.106f, 0.950f, 0.890f),
            new(-0.45f, 0.094f, 0.975f, 0.90f), new(-0.49f, 0.050f, 0.990f, 0.92f)]);
        // Eyes like the rim of the sun behind the moon.
        var mark = mesh.Count;
        mesh.Paint = new Paint(look.Accent, 0.1f, 0, 0.7f);
        // From u = 0 to 1 the strip runs forward from z = 0.455 to 0.660 while x closes in from
        // 0.157 to 0.045; v gives it its height of 0.020.
        mesh.Sheet((u, v) => new Vector3(0.157f - 0.100f * u * u - 0.012f * u, 0.985f - 0.050f * u + (v - 0.5f) * 0.020f, 0.455f + 0.205f * u),
            8, 2, 0.006f, 60);
        // The mark was taken after the seat, so only the strip is mirrored; the seat already spans
        // both sides.
        mesh.MirrorAcrossX(mark);
        // Sits on the centre line, hence after the mirroring, which would double it. It keeps the
        // accent paint set above.
        mesh.Box(new(0.060f, 0.010f, 0.02f), 0.003f, Poses.At(new(0, 1.060f, -0.985f), new(-6, 0, 0)));
    }
}
