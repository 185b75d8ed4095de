/*
 * Shapes and colours the Beak kind of bike, whose single instance Coachwork.Of hands out. Frame
 * and FrontEnd add shapes to two meshes of the piece, Painted for livery surfaces and Plain for
 * parts with a Paint of their own, while PaintAt answers separately with the colour of a side
 * place (z, y). The zones in PaintAt are cut to the coordinates used by the two build methods, so
 * a shape moved along z can land in another zone.
 */
namespace Brackenride;

/// <summary>One line from a hooked bill to a blade of a tail, on slick tyres.</summary>
sealed class BeakCoachwork : Coachwork
{
    /// <summary>
    /// Shared by ExhaustTip and the pipe built in Frame, so the gases leave where the pipe ends.
    /// </summary>
    static readonly Vector3 _tip = new(0.052f, 0.905f, -0.80f);

    public override WheelSpec FrontWheel => new(TyreKind.Slick, RimKind.Cast, 0.098f, 0.062f);

    public override WheelSpec RearWheel => new(TyreKind.Slick, RimKind.Cast, 0.118f, 0.068f);

    public override bool HasAirBox => false;

    public override float BarRise => -0.02f;

    public override Vector3 ExhaustTip => _tip;

    /// <summary>
    /// Cover and Hull take sections as z, half width, top and bottom. Panel outlines are (z, y),
    /// and the function with them gives the distance from the middle: the large feathers stand at
    /// 0.104 up to z -0.08 and swell to 0.156 from z 0.34 on, less up to 0.040 above y 0.92.
    /// </summary>
    public override void Frame(BikePiece piece, BikeLook look)
    {
        piece.Painted.Cover(3,
        [
            new(0.34f, 0.030f, 1.000f, 0.93f), new(0.31f, 0.078f, 1.032f, 0.88f), new(0.22f, 0.104f, 1.040f, 0.81f),
            new(0.08f, 0.098f, 1.010f, 0.79f), new(-0.06f, 0.074f, 0.965f, 0.82f), new(-0.13f, 0.050f, 0.935f, 0.86f),
        ]);
        piece.Plain.FuelCap(new(0, 1.040f, 0.22f), lean: 4);
        // Feathers that end in points.
        piece.Painted.Panel(
            [
                new(0.480f, 0.985f), new(0.450f, 0.900f), new(0.330f, 0.800f), new(0.260f, 0.610f), new(0.165f, 0.735f),
                new(0.030f, 0.790f), new(-0.10f, 0.880f), new(-0.02f, 0.960f), new(0.24f, 1.010f),
            ], new(0.200f, 0.875f), 0.020f, 0.010f,
            static p => 0.104f + 0.052f * Noise.SmoothStep(-0.08f, 0.34f, p.X) - 0.040f * Noise.SmoothStep(0.92f, 1.02f, p.Y));
        // The tail grows out of the seat like a scythe.
        piece.Painted.Cover(2.8f,
        [
            new(-0.16f, 0.050f, 0.895f, 0.84f), new(-0.24f, 0.096f, 0.922f, 0.835f), new(-0.44f, 0.102f, 0.955f, 0.860f), new(-0.62f, 0.082f, 1.000f, 0.915f),
            new(-0.78f, 0.054f, 1.065f, 0.985f), new(-0.92f, 0.030f, 1.140f, 1.075f), new(-1.02f, 0.012f, 1.210f, 1.165f), new(-1.07f, 0.004f, 1.245f, 1.225f),
        ]);
        // Second row of feathers, below the seat.
        piece.Painted.Panel([new(-0.095f, 0.880f), new(-0.120f, 0.760f), new(-0.220f, 0.690f), new(-0.340f, 0.790f),
            new(-0.600f, 0.930f), new(-0.360f, 0.905f)], new(-0.250f, 0.820f), 0.014f, 0.008f,
            static p => 0.112f - 0.050f * Noise.SmoothStep(-0.36f, -0.60f, p.X));
        piece.Plain.Paint = new Paint(look.Seat, 0.8f);
        piece.Plain.Hull(3.2f,
        [
            new(0.02f, 0.040f, 0.990f, 0.95f), new(-0.02f, 0.062f, 0.996f, 0.92f), new(-0.16f, 0.078f, 0.968f, 0.88f),
            new(-0.36f, 0.094f, 0.972f, 0.90f), new(-0.52f, 0.082f, 1.002f, 0.93f), new(-0.60f, 0.050f, 1.018f, 0.97f),
        ]);
        ExhaustModel.UnderSeat(piece.Plain, _tip);
    }

    public override void FrontEnd(BikePiece piece, BikeLook look)
    {
        var mark = piece.Painted.Count;
        piece.Painted.Hull(2.4f,
        [
            new(0.385f, 0.070f, 1.110f, 0.975f), new(0.435f, 0.098f, 1.118f, 0.940f), new(0.520f, 0.094f, 1.075f, 0.925f), new(0.640f, 0.074f, 1.008f, 0.902f),
            new(0.780f, 0.052f, 0.948f, 0.868f), new(0.900f, 0.034f, 0.882f, 0.814f), new(0.980f, 0.018f, 0.812f, 0.758f), new(1.015f, 0.006f, 0.755f, 0.728f),
        ]);
        // Works from the mark on, so the mark has to be read before the hull is added.
        LiveryMap.Wear(piece.Painted, mark);
        // Narrow eyes.
        var eye = piece.Plain.Count;
        piece.Plain.Paint = new Paint(0xFFF0C4, 0.06f, 0, 0.6f);
        // One eye, with u running forward and v up. From u 0 to 1 it goes from z 0.510 to 0.625,
        // sinks from 1.016 to 0.976 and narrows from 0.036 high to 0.009.
        piece.Plain.Sheet((u, v) => new Vector3(0.099f - 0.020f * u + 0.004f * MathF.Sin(v * MathF.PI),
            1.016f - 0.040f * u + (v - 0.5f) * 0.036f * (1 - 0.75f * u), 0.510f + 0.115f * u), 6, 4, 0.006f, 60);
        piece.Plain.MirrorAcrossX(eye);
        RallyCoachwork.Screen(piece.Plain, new(0, 1.108f, 0.455f), new(0, 1.200f, 0.375f), 0.084f);
    }

    public override Vector3 PaintAt(LiveryBrush brush, float z, float y)
    {
        if (z > 0.36f)
        {
            // The upper bill is dark at its point.
            var bill = z - 0.86f + (y - 0.84f) * 0.4f;
            // At y 0.84 the dark point starts at z 0.86, with a light stripe from 0.83 to 0.85
            // behind it. The last layer darkens the underside, below y 0.925 at z 0.40 and below
            // 0.775 at z 0.90.
            return Brush.Over(Brush.Over(Brush.Over(brush.Main, brush.Dark, bill), brush.Light, 0.010f - MathF.Abs(bill + 0.020f)),
                brush.Dark, 0.925f - 0.30f * (z - 0.40f) - y);
        }
        if (z < -0.14f)
        {
            var blade = LiveryBrush.Across(z, y, new(-0.60f, 0.950f), -0.52f);
            // The light line reaches 0.006 to both sides of the edge and is laid last, so it
            // covers the seam between main and dark.
            var color = Brush.Over(Brush.Over(brush.Main, brush.Dark, -blade), brush.Light, 0.006f - MathF.Abs(blade));
            return brush.Number(color, brush.Light, z, y, new(-0.335f, 0.893f), height: 0.050f, lean: 0.2f);
        }
        return brush.Word(brush.Pattern(z, y, new(0.20f, 0.84f), 0.75f), brush.Light, z, y,
            new(0.205f, 0.915f), height: 0.058f, width: 0.24f, slant: 0.20f, lean: 0.25f);
    }
}
