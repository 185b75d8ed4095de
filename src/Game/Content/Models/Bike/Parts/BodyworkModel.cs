/*
 * Shapes a bike's body from its look by adding parts to two meshes: piece.Painted, which wears the
 * livery, and piece.Plain, coloured through its Paint. Build is the way in and chooses between a
 * trials cover in one piece and a separate tank, seat and panels. The meshes are shared by the
 * parts, so a method that must colour, mirror or dress just its own corners notes mesh.Count
 * before it draws. Paint holds until it is set again, so it has to be set before the shape that
 * needs it.
 */
namespace Brackenride;

/// <summary>Builds what clothes the bike: tank, seat, radiators and their guards, side panels, rear mudguard.</summary>
static class BodyworkModel
{
    public static void Build(BikePiece piece, BikeLook look)
    {
        // Trials bikes leave here: the slim cover stands in for tank, seat and side panels, and
        // building those as well would put them through it.
        if (look.Build == BikeBuild.Trials)
        {
            SlimCover(piece, look);
            RearMudguard(piece);
            return;
        }
        Tank(piece);
        Seat(piece.Plain, look);
        if (look.HasRadiatorGuards) Radiators(piece.Plain);
        RadiatorGuards(piece.Painted);
        SidePanels(piece.Painted);
        RearMudguard(piece);
    }

    static void Tank(BikePiece piece)
    {
        // Wear gets this count as the start of the tank, so it must be read before the hull is
        // added.
        var mark = piece.Painted.Count;
        // Stations run from front to back, each with its place along z, half width, top and
        // bottom. The widest, at z 0.10, is 0.22 m across.
        piece.Painted.Hull(2.7f,
        [
            new(0.315f, 0.030f, 0.965f, 0.93f), new(0.30f, 0.060f, 0.985f, 0.90f), new(0.26f, 0.088f, 1, 0.86f), new(0.19f, 0.108f, 1.002f, 0.80f),
            new(0.10f, 0.110f, 0.985f, 0.775f), new(0, 0.092f, 0.955f, 0.79f), new(-0.08f, 0.074f, 0.935f, 0.82f), new(-0.12f, 0.05f, 0.92f, 0.86f),
        ]);
        LiveryMap.Wear(piece.Painted, mark);
        piece.Plain.Paint = new Paint(0x2A2D33, 0.35f, 0.6f);
        // The last radius of 0 closes the cap. It stands at 0.996, some 5 mm below the tank's top
        // there, so its rim leaves no gap.
        piece.Plain.Lathe([new(0.040f, 0), new(0.040f, 0.012f), new(0.034f, 0.018f), new(0, 0.020f)], Poses.At(new(0, 0.996f, 0.185f), new(6, 0, 0)));
    }

    /// <summary>Tank and cover of a trials bike in one; riders stand.</summary>
    static void SlimCover(BikePiece piece, BikeLook look)
    {
        var mark = piece.Painted.Count;
        piece.Painted.Hull(2.8f,
        [
            new(0.315f, 0.030f, 0.965f, 0.92f), new(0.29f, 0.062f, 0.985f, 0.87f), new(0.20f, 0.086f, 0.985f, 0.80f), new(0.08f, 0.090f, 0.955f, 0.78f),
            new(-0.06f, 0.076f, 0.905f, 0.79f), new(-0.22f, 0.066f, 0.872f, 0.81f), new(-0.40f, 0.062f, 0.875f, 0.83f), new(-0.52f, 0.045f, 0.885f, 0.86f),
        ]);
        LiveryMap.Wear(piece.Painted, mark);
        piece.Plain.Paint = new Paint(look.Seat, 0.85f);
        // The pad's top is at 0.895 where the cover's is near 0.872, so it stands about 2 cm proud
        // and the two surfaces don't fight.
        piece.Plain.Hull(3, [new(-0.17f, 0.02f, 0.885f, 0.87f), new(-0.20f, 0.052f, 0.895f, 0.865f), new(-0.33f, 0.056f, 0.896f, 0.865f), new(-0.42f, 0.045f, 0.896f, 0.87f), new(-0.45f, 0.02f, 0.888f, 0.875f)]);
    }

    static void Seat(MeshBuilder mesh, BikeLook look)
    {
        var mark = mesh.Count;
        var cover = new Paint(look.Seat, 0.85f);
        mesh.Paint = cover;
        mesh.Hull(3.2f,
        [
            new(0.175f, 0.02f, 1.012f, 1), new(0.16f, 0.045f, 1.024f, 0.985f), new(0.10f, 0.060f, 1.022f, 0.955f), new(0, 0.066f, 0.995f, 0.90f), new(-0.15f, 0.072f, 0.965f, 0.868f),
            new(-0.32f, 0.086f, 0.958f, 0.866f), new(-0.50f, 0.096f, 0.972f, 0.880f), new(-0.63f, 0.092f, 0.985f, 0.905f), new(-0.685f, 0.075f, 0.975f, 0.92f), new(-0.70f, 0.05f, 0.955f, 0.935f),
        ]);
        // Brightens just the upward faces behind z 0.05; the sides and the nose on the tank keep
        // the plain colour. The ref is what lets the loop write into the mesh itself.
        foreach (ref var corner in mesh.From(mark))
            if (corner.Normal.Y > 0.6f && corner.Position.Z < 0.05f) corner.Color = new Vector4(cover.Color * 1.4f, 1);

        // A second mark, since the hull already spans both sides and only the piping needs a
        // mirror image. The piping follows the seat's edge: x is 0.096 at z -0.50, just the seat's
        // half width there.
        var piping = mesh.Count;
        mesh.Paint = new Paint(look.Accent, 0.6f);
        mesh.Pipe([new(0.060f, 0.948f, 0.06f), new(0.069f, 0.912f, -0.04f), new(0.074f, 0.893f, -0.16f), new(0.087f, 0.892f, -0.32f), new(0.096f, 0.905f, -0.50f), new(0.090f, 0.930f, -0.64f)], 0.0048f, 6);
        mesh.MirrorAcrossX(piping);
    }

    static void Radiators(MeshBuilder mesh)
    {
        var mark = mesh.Count;
        Vector3 center = new(0.105f, 0.765f, 0.270f), lean = new(-20, 0, 0);
        mesh.Paint = new Paint(0x50565F, 0.6f, 0.5f);
        mesh.Box(new(0.085f, 0.21f, 0.030f), 0.006f, Poses.At(center, lean));
        mesh.Paint = new Paint(0x9A9FA6, 0.5f, 0.8f);
        var fins = mesh.Segments(11, 3);
        for (var i = 0; i < fins; i++)
        {
            // Spreads the fins over 0.18 m about the centre: with 11 fins, i = 0 gives -0.09, 5
            // gives 0 and 10 gives 0.09. Fewer than two would divide by zero.
            var up = (i / (fins - 1f) - 0.5f) * 0.18f;
            // Each fin also moves forward by 0.355 of its rise, so the stack slants. Fins are
            // deeper than the core, 0.036 against 0.030, and so show on both faces.
            mesh.Box(new(0.078f, 0.004f, 0.036f), 0, Poses.At(center + new Vector3(0, up, up * 0.355f), lean));
        }
        mesh.MirrorAcrossX(mark);
    }

    /// <summary>
    /// The outline is in (z, y), and the function gives each point's distance from the bike's
    /// middle. At z 0.34 and y 0.80 that is 0.118 + 0.050 = 0.168; towards the top and bottom edges
    /// up to 0.030 comes off, which tucks them in.
    /// </summary>
    static void RadiatorGuards(MeshBuilder mesh) => mesh.Panel(
        [
            new(0.405f, 0.915f), new(0.435f, 0.845f), new(0.330f, 0.640f), new(0.235f, 0.560f), new(0.175f, 0.600f),
            new(0.120f, 0.735f), new(-0.035f, 0.845f), new(-0.14f, 0.915f), new(0.02f, 0.945f), new(0.22f, 0.965f),
        ], new(0.215f, 0.80f), 0.020f, 0.009f,
        p => 0.118f + 0.050f * Noise.SmoothStep(-0.12f, 0.34f, p.X) - 0.030f * Noise.SmoothStep(0.72f, 0.55f, p.Y) - 0.030f * Noise.SmoothStep(0.90f, 0.97f, p.Y));

    /// <summary>
    /// Uses the same (z, y) outline. The panel bulges to 0.144 at z -0.40 and draws in to about
    /// 0.086 at its rear tip, inside the seat's half width of 0.092.
    /// </summary>
    static void SidePanels(MeshBuilder mesh) => mesh.Panel(
        [new(-0.085f, 0.845f), new(-0.115f, 0.700f), new(-0.235f, 0.665f), new(-0.42f, 0.735f), new(-0.585f, 0.830f), new(-0.63f, 0.895f), new(-0.36f, 0.885f)],
        new(-0.32f, 0.775f), 0.012f, 0.008f,
        p => 0.118f + 0.026f * Noise.SmoothStep(-0.12f, -0.36f, p.X) - 0.040f * Noise.SmoothStep(-0.45f, -0.65f, p.X) - 0.02f * Noise.SmoothStep(0.85f, 0.90f, p.Y));

    static void RearMudguard(BikePiece piece)
    {
        var mark = piece.Painted.Count;
        piece.Painted.Sheet((u, v) =>
        {
            var across = (u - 0.5f) * 2;
            var tip = ForkModel.RoundTip(v, 0.80f);
            var width = (0.100f - 0.026f * v) * MathF.Max(0.17f, ForkModel.RoundTip(v, 0.86f));
            // The outer two fifths bend down more steeply than the cubic curve alone. At the very
            // edge droop is 0.106 for v = 0 but 0.038 for v = 1, so the deep channel flattens
            // towards the tail.
            var droop = 0.026f * MathF.Abs(across * across * across) + MathF.Max(0, MathF.Abs(across) - 0.6f) * (0.17f * (1 - v) + 0.03f);
            var ridge = 0.008f * MathF.Exp(-across * across * 18);
            return new Vector3(across * width, 0.890f + 0.060f * v + 0.050f * v * v + (ridge - droop) * tip, -0.44f - 0.575f * v);
        }, 16, 24, 0.006f, 50);
        LiveryMap.Wear(piece.Painted, mark, raise: 0.07f);
        piece.Plain.Paint = new Paint(0xFF3A24, 0.25f, 0, 0.25f);
        piece.Plain.Box(new(0.07f, 0.018f, 0.02f), 0.005f, Poses.At(new(0, 0.958f, -0.985f), new(-14, 0, 0)));
    }
}
