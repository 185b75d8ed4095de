/*
 * Shapes and colours the Rally kind. Frame builds two tanks, side panels, seat and luggage, and
 * FrontEnd the tower with lamps and screen, borrowing mudguards, fork guards and exhaust from
 * shared helpers. PaintAt sorts side places into those parts by z and y, and its tests depend on
 * their order. Screen is used by BeakCoachwork too, so a change to it shows on both bikes.
 */
namespace Brackenride;

/// <summary>Made to cross deserts by night: a tower with two lamps and a screen, tanks on both sides, a roll of luggage.</summary>
sealed class RallyCoachwork : Coachwork
{
    public override WheelSpec FrontWheel => WheelSpec.Knobbly(0.092f);

    public override WheelSpec RearWheel => WheelSpec.Knobbly(0.122f);

    public override bool HasHandGuards => true;

    public override float Upright => 6;

    public override float BarRise => 0.02f;

    /// <summary>
    /// The hanging tank is a panel whose distance from the middle grows from 0.122 at the back to
    /// 0.162 from z 0.20 on. Above y 0.92 it is drawn in by up to 0.045, so that its top corner at
    /// (0.22, 0.995) comes to about 0.118 and meets the first tank.
    /// </summary>
    public override void Frame(BikePiece piece, BikeLook look)
    {
        piece.Painted.Cover(2.6f,
        [
            new(0.33f, 0.040f, 0.995f, 0.92f), new(0.30f, 0.095f, 1.030f, 0.87f), new(0.22f, 0.130f, 1.045f, 0.81f),
            new(0.08f, 0.130f, 1.030f, 0.78f), new(-0.04f, 0.098f, 0.985f, 0.79f), new(-0.12f, 0.060f, 0.94f, 0.84f),
        ]);
        piece.Plain.FuelCap(new(0, 1.042f, 0.20f), lean: 3);
        // The second tank hangs down beside the engine.
        piece.Painted.Panel(
            [
                new(0.400f, 0.960f), new(0.440f, 0.860f), new(0.400f, 0.690f), new(0.310f, 0.520f), new(0.180f, 0.505f),
                new(0.090f, 0.620f), new(0.030f, 0.775f), new(-0.13f, 0.870f), new(-0.02f, 0.965f), new(0.22f, 0.995f),
            ], new(0.220f, 0.760f), 0.040f, 0.012f,
            static p => 0.122f + 0.040f * Noise.SmoothStep(-0.14f, 0.20f, p.X) - 0.045f * Noise.SmoothStep(0.92f, 1.0f, p.Y));
        piece.Painted.Panel([new(-0.085f, 0.855f), new(-0.115f, 0.690f), new(-0.235f, 0.640f),
            new(-0.46f, 0.690f), new(-0.66f, 0.830f), new(-0.68f, 0.905f), new(-0.36f, 0.890f)],
            new(-0.34f, 0.775f), 0.016f, 0.008f,
            static p => 0.124f + 0.022f * Noise.SmoothStep(-0.12f, -0.36f, p.X) - 0.020f * Noise.SmoothStep(-0.50f, -0.70f, p.X));

        var plain = piece.Plain;
        plain.Paint = new Paint(look.Seat, 0.85f);
        plain.Hull(3.4f,
        [
            new(0.02f, 0.040f, 0.975f, 0.93f), new(-0.02f, 0.066f, 0.985f, 0.90f), new(-0.15f, 0.085f, 0.968f, 0.875f), new(-0.36f, 0.102f, 0.966f, 0.874f),
            new(-0.42f, 0.104f, 0.985f, 0.876f), new(-0.60f, 0.098f, 0.992f, 0.890f), new(-0.64f, 0.070f, 0.985f, 0.90f),
        ]);
        Luggage(plain, look);
        OffRoadParts.RearMudguard(piece, foot: 0, length: 0.56f, rise: -0.020f);
        ExhaustModel.High(piece);
    }

    public override void FrontEnd(BikePiece piece, BikeLook look)
    {
        OffRoadParts.FrontMudguard(piece);
        piece.Painted.Cover(3,
        [
            new(0.400f, 0.100f, 1.300f, 0.960f), new(0.440f, 0.128f, 1.310f, 0.930f), new(0.500f, 0.124f, 1.265f, 0.915f),
            new(0.555f, 0.104f, 1.190f, 0.918f), new(0.590f, 0.070f, 1.110f, 0.930f), new(0.602f, 0.030f, 1.050f, 0.960f),
        ]);
        foreach (var height in (ReadOnlySpan<float>)[1.125f, 1.000f])
        {
            // The lower lamp sits at z 0.582, the upper at 0.582 - 0.125 * 0.22 = 0.5545, so the
            // pair follows the slope of the tower. The direction tips both slightly upwards.
            var pose = Poses.Along(new(0, height, 0.582f - (height - 1) * 0.22f), new Vector3(0, 0.10f, 1), Vector3.UnitX);
            piece.Plain.Paint = new Paint(0x24262B, 0.4f, 0.4f);
            piece.Plain.Lathe([new(0, -0.03f), new(0.058f, -0.01f), new(0.060f, 0.020f), new(0.050f, 0.026f)], pose, 24, 40);
            piece.Plain.Paint = new Paint(0xEAF6FF, 0.06f, 0, 0.5f);
            // The glass uses the pose of its housing and so stays centred in it. It starts at
            // radius 0.052 inside the 0.060 shell and domes out to 0.036, past the rim at 0.026.
            piece.Plain.Lathe([new(0.052f, 0.020f), new(0.034f, 0.032f), new(0, 0.036f)], pose, 24, 70);
        }
        Screen(piece.Plain, new(0, 1.275f, 0.482f), new(0, 1.420f, 0.395f), 0.116f);
    }

    public override void Fork(BikePiece piece, BikeLook look) => OffRoadParts.ForkGuards(piece);

    public override Vector3 PaintAt(LiveryBrush brush, float z, float y)
    {
        if (z > 0.44f && y < 0.70f) return brush.ForkGuard(z, y);
        // Has to come before the test for z above 0.46, or the front of the tower would be
        // coloured as mudguard.
        if (z > 0.38f && y > 0.905f)
            return brush.Number(Brush.Over(brush.Main, brush.Accent, 0.006f - MathF.Abs(LiveryBrush.Across(z, y, new(0.47f, 0.97f), 0.8f))),
                brush.Light, z, y, new(0.478f, 1.085f), height: 0.070f, lean: 0.1f);
        // Places between z 0.38 and 0.46 that are too low for the tower go on to the last lines,
        // since the hanging tank reaches z 0.440.
        if (z > 0.46f) return brush.Tip(z - 0.925f + (y - 0.82f) * 0.8f);
        if (z < -0.70f) return brush.Tip(-z - 0.93f);
        // Turning the sign puts the main colour on the other side of the slanting line, and the
        // number goes over both.
        if (z < -0.13f) return brush.Number(Brush.Over(brush.Light, brush.Main, LiveryBrush.Across(z, y, new(-0.36f, 0.70f), -0.5f) * -1),
            brush.Dark, z, y, new(-0.40f, 0.800f), height: 0.095f, lean: 0.15f);
        var color = brush.Pattern(z, y, new(0.20f, 0.72f), 0.85f);
        return brush.Word(color, brush.Light, z, y, new(0.215f, 0.895f), height: 0.062f, width: 0.25f, slant: 0.06f, lean: 0.2f);
    }

    /// <summary>Dark glass, bent round its middle.</summary>
    internal static void Screen(MeshBuilder mesh, Vector3 foot, Vector3 top, float halfWidth)
    {
        // Stays set on the mesh afterwards, so whatever is added next needs a Paint of its own.
        mesh.Paint = new Paint(0x5C7286, 0.05f, 0.9f);
        mesh.Sheet((u, v) =>
        {
            // Runs from -1 to 1 across the glass. Its square sets the sides back, by 0.0125
            // halfway out and 0.050 at the edge, which gives the bend.
            var across = (u - 0.5f) * 2;
            // The width shrinks by up to 30% towards the top, where the cube keeps most of the
            // loss. The floor of 0.3 stops the rounded tip from closing to a point: at the very
            // top at least 0.7 * 0.3 = 0.21 of halfWidth is left.
            var width = halfWidth * (1 - 0.30f * v * v * v) * MathF.Max(0.3f, OffRoadParts.RoundTip(v, 0.7f));
            return Vector3.Lerp(foot, top, v) + new Vector3(across * width, 0, -0.050f * across * across);
        }, 12, 10, 0.004f, 60);
    }

    static void Luggage(MeshBuilder mesh, BikeLook look)
    {
        mesh.Paint = new Paint(0x2A2D33, 0.45f, 0.5f);
        mesh.Box(new(0.20f, 0.012f, 0.24f), 0.004f, Poses.At(new(0, 0.968f, -0.775f), new(-6, 0, 0)));
        mesh.Paint = new Paint(0xC9B48A, 0.95f);
        // The two outer points lie 5 mm beyond their neighbours and have the smaller radius, so
        // the roll keeps its full 0.072 nearly to the ends and then drops to 0.050.
        mesh.Tube([new(-0.185f, 1.048f, -0.775f), new(-0.18f, 1.048f, -0.775f), new(0.18f, 1.048f, -0.775f), new(0.185f, 1.048f, -0.775f)],
            static t => new Vector2(t is 0 or 1 ? 0.050f : 0.072f), 18, rounded: true);
        mesh.Paint = new Paint(look.Accent, 0.8f);
        // Two straps, 24 mm wide. Their radius is 3.5 mm more than the roll's, or they would
        // vanish inside it.
        foreach (var x in (ReadOnlySpan<float>)[-0.09f, 0.09f])
            mesh.Tube([new(x - 0.012f, 1.048f, -0.775f), new(x + 0.012f, 1.048f, -0.775f)], static _ => new Vector2(0.0755f), 18);
    }
}
