/*
 * Shapes and colours the Motocross kind, the one the others are measured against: it leaves
 * BarRise, TailDrop and Rake at zero, so Coachwork.Bend returns a point unchanged. Frame puts
 * tank, guards and panels together from small helpers, taking a single mesh where one is enough
 * and the whole piece where both are needed. PaintAt goes its own way and sorts a side place (z,
 * y) into the part that lies there.
 */
namespace Brackenride;

/// <summary>High mudguards, radiator guards and a long flat seat: what most people draw when they draw a dirt bike.</summary>
sealed class MotocrossCoachwork : Coachwork
{
    public override bool HasHandGuards => true;

    public override bool HasCrossbar => true;

    public override void Frame(BikePiece piece, BikeLook look)
    {
        Tank(piece);
        OffRoadParts.Seat(piece.Plain, look);
        OffRoadParts.Radiators(piece.Plain);
        RadiatorGuards(piece.Painted);
        SidePanels(piece.Painted);
        OffRoadParts.RearMudguard(piece);
        ExhaustModel.High(piece);
    }

    public override void FrontEnd(BikePiece piece, BikeLook look)
    {
        OffRoadParts.NumberPlate(piece);
        OffRoadParts.FrontMudguard(piece);
    }

    public override void Fork(BikePiece piece, BikeLook look) => OffRoadParts.ForkGuards(piece);

    /// <summary>
    /// The arms are tried from the top, so each leans on those before it. A place at (-0.40, 0.80)
    /// is on the side panel, but (-0.40, 0.95) is too high for that arm and falls through to the
    /// rear mudguard. The radiator guards end at z 0.435, just short of the first two arms.
    /// </summary>
    public override Vector3 PaintAt(LiveryBrush brush, float z, float y) => (z, y) switch
    {
        ( > 0.44f, < 0.70f) => brush.ForkGuard(z, y),
        ( > 0.44f, _) => brush.Tip(z - 0.925f + (y - 0.82f) * 0.8f),
        ( > -0.16f, _) => Shroud(brush, z, y),
        ( > -0.70f, < 0.905f) => SidePanel(brush, z, y),
        _ => brush.Tip(-z - 0.93f),
    };

    static Vector3 Shroud(LiveryBrush brush, float z, float y)
    {
        const float slant = 0.62f;
        // Leaves the top of tank and guard in one colour, before pattern or word can run up onto
        // it.
        if (y > 0.955f) return brush.Main;
        var color = brush.Pattern(z, y, new(0.20f, 0.775f), slant);
        return brush.Word(color, brush.Light, z, y, new(0.262f, 0.832f), height: 0.047f, width: 0.20f, slant, lean: 0.22f);
    }

    static Vector3 SidePanel(LiveryBrush brush, float z, float y)
    {
        var across = LiveryBrush.Across(z, y, new(-0.20f, 0.70f), 0.62f);
        // Main begins where across is below -0.055. The accent line next covers -0.053 to -0.041,
        // so 2 mm of the light ground stays between them. Dark comes after both and covers them at
        // the front.
        var color = Brush.Over(brush.Light, brush.Main, -across - 0.055f);
        color = Brush.Over(color, brush.Accent, 0.006f - MathF.Abs(across + 0.047f));
        color = Brush.Over(color, brush.Dark, -LiveryBrush.Across(z, y, new(-0.12f, 0.80f), 1.15f));
        return brush.Number(color, brush.Dark, z, y, new(-0.405f, 0.818f), height: 0.090f, lean: 0.18f);
    }

    static void Tank(BikePiece piece)
    {
        piece.Painted.Cover(2.7f,
        [
            new(0.315f, 0.030f, 0.965f, 0.93f), new(0.30f, 0.060f, 0.985f, 0.90f), new(0.26f, 0.088f, 1, 0.86f), new(0.19f, 0.108f, 1.002f, 0.80f),
            new(0.10f, 0.110f, 0.985f, 0.775f), new(0, 0.092f, 0.955f, 0.79f), new(-0.08f, 0.074f, 0.935f, 0.82f), new(-0.12f, 0.05f, 0.92f, 0.86f),
        ]);
        piece.Plain.FuelCap(new(0, 0.996f, 0.185f), lean: 6);
    }

    /// <summary>
    /// The function gives the distance from the middle: 0.118 at the back, 0.168 at the front
    /// corner (0.435, 0.845), and up to 0.030 less towards the lower and upper edges, which turns
    /// them in.
    /// </summary>
    static void RadiatorGuards(MeshBuilder mesh) => mesh.Panel(
        [
            new(0.405f, 0.915f), new(0.435f, 0.845f), new(0.330f, 0.640f), new(0.235f, 0.560f), new(0.175f, 0.600f),
            new(0.120f, 0.735f), new(-0.035f, 0.845f), new(-0.14f, 0.915f), new(0.02f, 0.945f), new(0.22f, 0.965f),
        ], new(0.215f, 0.80f), 0.020f, 0.009f,
        p => 0.118f + 0.050f * Noise.SmoothStep(-0.12f, 0.34f, p.X) - 0.030f * Noise.SmoothStep(0.72f, 0.55f, p.Y)
            - 0.030f * Noise.SmoothStep(0.90f, 0.97f, p.Y));

    /// <summary>
    /// Bulges to 0.144 between z -0.36 and -0.45 and narrows to 0.104 by z -0.65, with the upper
    /// edge drawn in a little more.
    /// </summary>
    static void SidePanels(MeshBuilder mesh) => mesh.Panel(
        [new(-0.085f, 0.845f), new(-0.115f, 0.700f), new(-0.235f, 0.665f), new(-0.42f, 0.735f), new(-0.585f, 0.830f), new(-0.63f, 0.895f), new(-0.36f, 0.885f)],
        new(-0.32f, 0.775f), 0.012f, 0.008f,
        p => 0.118f + 0.026f * Noise.SmoothStep(-0.12f, -0.36f, p.X) - 0.040f * Noise.SmoothStep(-0.45f, -0.65f, p.X)
            - 0.02f * Noise.SmoothStep(0.85f, 0.90f, p.Y));
}
