/*
 * Shapes and colours the Dragster kind. Frame lays tank, scoops, chin, tail, seat and pipes,
 * FrontEnd a cowl with its lamp glass, and the mudguards come from RoadParts with the wheels.
 * PaintAt splits the side by the same coordinates: cowl and tail are plain, the low chin gets a
 * stripe, and the tank between them carries pattern and word.
 */
namespace Brackenride;

/// <summary>Low and long, with two fat pipes, a closed rear wheel and a seat scooped out behind a broad tank.</summary>
sealed class DragsterCoachwork : Coachwork
{
    public override WheelSpec FrontWheel => new(TyreKind.Road, RimKind.Cast, 0.098f, 0.060f);

    public override WheelSpec RearWheel => new(TyreKind.Slick, RimKind.Disc, 0.158f, 0.078f);

    public override bool HasTwoCylinders => true;

    public override bool HasChain => false;

    public override float TailDrop => 0.085f;

    public override bool HasAirBox => false;

    public override float BarRise => -0.055f;

    public override float Upright => -3;

    public override Vector3 Seat => BikeDrawing.Seat - new Vector3(0, 0.125f, 0.03f);

    /// <summary>
    /// The same numbers stand in the call to ExhaustModel.Pipes in Frame. Keep them equal, or the
    /// gases leave beside the pipe.
    /// </summary>
    public override Vector3 ExhaustTip => new(0.172f, 0.330f, -0.70f);

    /// <summary>
    /// The scoop panel stands 0.140 from the middle up to z 0 and 0.170 from z 0.33 on, so it opens
    /// towards the front.
    /// </summary>
    public override void Frame(BikePiece piece, BikeLook look)
    {
        var painted = piece.Painted;
        painted.Cover(2.9f,
        [
            new(0.34f, 0.045f, 0.985f, 0.92f), new(0.31f, 0.110f, 1.022f, 0.87f), new(0.22f, 0.148f, 1.030f, 0.83f), new(0.08f, 0.146f, 1.000f, 0.81f),
            new(-0.06f, 0.118f, 0.935f, 0.795f), new(-0.15f, 0.084f, 0.880f, 0.79f), new(-0.20f, 0.045f, 0.850f, 0.80f),
        ]);
        // The scoops that feed it, and a chin that splits the wind.
        painted.Panel([new(0.36f, 0.915f), new(0.33f, 0.790f), new(0.20f, 0.745f), new(0.02f, 0.775f), new(-0.06f, 0.840f), new(0.16f, 0.900f)],
            new(0.18f, 0.83f), 0.020f, 0.012f,
            static p => 0.140f + 0.030f * Noise.SmoothStep(0, 0.33f, p.X));
        painted.Cover(2.6f, [new(0.36f, 0.020f, 0.42f, 0.36f), new(0.32f, 0.085f, 0.43f, 0.28f), new(0.20f, 0.118f, 0.36f, 0.215f),
            new(0.02f, 0.122f, 0.31f, 0.200f), new(-0.14f, 0.105f, 0.29f, 0.215f), new(-0.20f, 0.05f, 0.27f, 0.24f)]);
        // The tail begins behind the rider and hugs the wheel.
        painted.Cover(2.5f, [new(-0.44f, 0.060f, 0.935f, 0.835f), new(-0.47f, 0.098f, 0.985f, 0.825f), new(-0.56f, 0.104f, 0.990f, 0.830f),
            new(-0.72f, 0.082f, 0.955f, 0.850f), new(-0.86f, 0.040f, 0.905f, 0.865f), new(-0.90f, 0.012f, 0.890f, 0.875f)]);

        piece.Plain.Paint = new Paint(look.Seat, 0.7f);
        // The seat's top rises from 0.878 at z -0.32 to 0.955 at z -0.475, a stop for the rider.
        // Its end at z -0.49 reaches past the start of the tail at -0.44, so no gap shows between
        // them.
        piece.Plain.Hull(3, [new(-0.14f, 0.050f, 0.875f, 0.81f), new(-0.18f, 0.100f, 0.886f, 0.80f), new(-0.32f, 0.130f, 0.878f, 0.80f),
            new(-0.42f, 0.118f, 0.900f, 0.805f), new(-0.475f, 0.090f, 0.955f, 0.82f), new(-0.49f, 0.050f, 0.950f, 0.85f)]);
        piece.Plain.Paint = new Paint(0xFF3A24, 0.25f, 0, 0.25f);
        piece.Plain.Box(new(0.085f, 0.014f, 0.02f), 0.005f, Poses.At(new(0, 0.895f, -0.893f), new(-10, 0, 0)));
        ExhaustModel.Pipes(piece.Plain, chrome: true, end: new(0.172f, 0.330f, -0.70f), apart: 0.088f);
    }

    public override void FrontEnd(BikePiece piece, BikeLook look)
    {
        // A cowl round the lamp, as small as a helmet.
        piece.Painted.Cover(2.3f, [new(0.40f, 0.070f, 1.135f, 0.980f), new(0.46f, 0.104f, 1.130f, 0.950f),
            new(0.54f, 0.100f, 1.085f, 0.945f), new(0.60f, 0.070f, 1.035f, 0.955f), new(0.625f, 0.035f, 1.005f, 0.970f)]);
        piece.Plain.Paint = new Paint(0xFFF3D0, 0.08f, 0, 0.35f);
        // The glass ends at z 0.636, 11 mm ahead of the cowl's last section at 0.625, which lets
        // it show through the front.
        piece.Plain.Hull(2.6f, [new(0.59f, 0.062f, 1.012f, 0.972f), new(0.618f, 0.050f, 1.008f, 0.976f), new(0.636f, 0.020f, 0.998f, 0.984f)]);
    }

    public override void Fork(BikePiece piece, BikeLook look) => RoadParts.FrontMudguard(piece, from: -34, to: 30);

    /// <summary>
    /// No lamp on this mudguard: the red box that Frame sets into the end of the tail takes that
    /// place.
    /// </summary>
    public override void SwingArm(BikePiece piece, BikeLook look) => RoadParts.RearMudguard(piece, from: -36, to: 64, halfWidth: 0.094f, lampAt: null);

    public override Vector3 PaintAt(LiveryBrush brush, float z, float y)
    {
        // Must come before the height test. The cowl begins at z 0.40 and the tail at -0.44, so
        // both get the bare main colour with no pattern.
        if (z is > 0.40f or < -0.42f) return brush.Main;
        // The chin tops out at 0.43, well under this limit. The stripe is 0.018 high and climbs
        // forward: at z 0.20 its middle is at 0.30 + 0.02 = 0.32, so it covers 0.311 to 0.329.
        if (y < 0.50f) return Brush.Over(brush.Main, brush.Accent, 0.009f - MathF.Abs(y - 0.30f - 0.10f * z));
        var color = brush.Pattern(z, y, new(0.10f, 0.955f), 0.36f);
        return brush.Word(color, brush.Light, z, y, new(0.145f, 0.915f), height: 0.062f, width: 0.20f, slant: 0.14f, lean: 0.25f);
    }
}
