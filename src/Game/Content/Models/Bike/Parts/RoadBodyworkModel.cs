/*
 * Adds the body parts of a road bike to the meshes of a BikePiece: tank, tail, side covers and
 * mudguard go into Painted, while filler cap, seat, stays and lamp go into Plain. Build handles
 * what is fixed to the frame and picks its shapes by BikeBuild; RearMudguard is called apart, with
 * the piece of the swing arm. Paint is state on the mesh and colours what is added after it, so it
 * has to be set before each shape. A count taken beforehand marks where a part begins, for the
 * livery or the mirroring that follows.
 */
namespace Brackenride;

/// <summary>Builds tank, seat, side covers and rear mudguard of bikes that were made for roads.</summary>
static class RoadBodyworkModel
{
    public static void Build(BikePiece piece, BikeLook look)
    {
        var painted = piece.Painted;
        // Taken before the tank, so that Wear covers the tank and a racer's tail together but
        // nothing that was in the mesh earlier.
        var mark = painted.Count;
        painted.Hull(2.3f, TankOf(look.Build));
        // The tail hump starts at z -0.46, ahead of the racer seat's end at -0.52, so the two
        // overlap and leave no gap.
        if (look.Build == BikeBuild.Racer)
            painted.Hull(2.4f,
            [
                new(-0.46f, 0.080f, 0.975f, 0.870f), new(-0.49f, 0.102f, 1.015f, 0.858f), new(-0.56f, 0.108f, 1.032f, 0.855f), new(-0.67f, 0.096f, 1.020f, 0.862f),
                new(-0.78f, 0.068f, 0.992f, 0.880f), new(-0.86f, 0.030f, 0.965f, 0.910f),
            ]);
        LiveryMap.Wear(painted, mark);
        SideCovers(painted);

        piece.Plain.Paint = new Paint(0xD5D8DC, 0.2f, 0.95f);
        // One place serves the three tanks. The cap's top is at 1.046 + 0.018 = 1.064, and the
        // racer's tank, the highest, reaches about 1.058 there, so a taller tank would swallow the
        // cap.
        piece.Plain.Lathe([new(0.036f, 0), new(0.036f, 0.010f), new(0.028f, 0.016f), new(0, 0.018f)], Poses.At(new(0, 1.046f, 0.16f), new(4, 0, 0)));
        Seat(piece.Plain, look);
    }

    /// <summary>
    /// Each row is a cross-section: z, half width, upper and lower height, from front to back. The
    /// last row lies behind the first row of the same build's seat, which hides the joint: the
    /// cruiser's tank ends at -0.20 and its seat starts at -0.13.
    /// </summary>
    static Vector4[] TankOf(BikeBuild build) => build switch
    {
        BikeBuild.Cruiser =>
        [
            new(0.325f, 0.035f, 0.985f, 0.93f), new(0.30f, 0.085f, 1.020f, 0.895f), new(0.23f, 0.122f, 1.042f, 0.86f), new(0.12f, 0.138f, 1.040f, 0.84f),
            new(0, 0.124f, 1.005f, 0.835f), new(-0.12f, 0.090f, 0.955f, 0.835f), new(-0.20f, 0.050f, 0.910f, 0.845f),
        ],
        BikeBuild.Racer =>
        [
            new(0.325f, 0.050f, 0.985f, 0.91f), new(0.30f, 0.110f, 1.030f, 0.86f), new(0.22f, 0.142f, 1.060f, 0.81f), new(0.10f, 0.146f, 1.055f, 0.79f),
            new(0, 0.120f, 1.020f, 0.80f), new(-0.08f, 0.092f, 0.975f, 0.82f), new(-0.14f, 0.055f, 0.935f, 0.85f),
        ],
        _ =>
        [
            new(0.315f, 0.035f, 0.990f, 0.93f), new(0.29f, 0.092f, 1.030f, 0.89f), new(0.22f, 0.126f, 1.052f, 0.85f), new(0.12f, 0.134f, 1.050f, 0.83f),
            new(0.02f, 0.112f, 1.020f, 0.83f), new(-0.06f, 0.084f, 0.985f, 0.845f), new(-0.12f, 0.045f, 0.950f, 0.87f),
        ],
    };

    static void Seat(MeshBuilder mesh, BikeLook look)
    {
        mesh.Paint = new Paint(look.Seat, 0.7f);
        mesh.Hull(3, look.Build switch
        {
            BikeBuild.Cruiser =>
            [
                new(-0.13f, 0.045f, 0.930f, 0.87f), new(-0.18f, 0.105f, 0.958f, 0.862f), new(-0.30f, 0.140f, 0.962f, 0.862f), new(-0.42f, 0.138f, 0.985f, 0.865f),
                new(-0.47f, 0.125f, 1.035f, 0.875f), new(-0.60f, 0.110f, 1.040f, 0.885f), new(-0.70f, 0.070f, 1.020f, 0.90f),
            ],
            BikeBuild.Racer =>
            [
                new(-0.09f, 0.050f, 0.955f, 0.88f), new(-0.15f, 0.090f, 0.965f, 0.870f), new(-0.30f, 0.112f, 0.962f, 0.868f), new(-0.44f, 0.112f, 0.975f, 0.870f), new(-0.52f, 0.080f, 0.985f, 0.88f),
            ],
            _ =>
            [
                new(-0.08f, 0.045f, 0.955f, 0.89f), new(-0.12f, 0.088f, 0.985f, 0.875f), new(-0.28f, 0.112f, 0.982f, 0.870f), new(-0.50f, 0.118f, 0.990f, 0.872f),
                new(-0.68f, 0.110f, 0.998f, 0.880f), new(-0.75f, 0.085f, 0.985f, 0.892f), new(-0.77f, 0.045f, 0.960f, 0.91f),
            ],
        });
        if (look.Build == BikeBuild.Cruiser) BackRest(mesh);

        // Piping along the lower edge.
        if (look.Build != BikeBuild.Classic) return;
        // The line keeps 0.001 outside the classic seat's half width, as 0.113 against 0.112 at z
        // -0.28. Whoever reshapes that seat has to move these points too.
        var piping = mesh.Count;
        mesh.Paint = new Paint(look.Light, 0.5f);
        mesh.Pipe([new(0.086f, 0.892f, -0.115f), new(0.113f, 0.888f, -0.28f), new(0.119f, 0.890f, -0.50f), new(0.111f, 0.898f, -0.68f), new(0.085f, 0.908f, -0.755f)], 0.0045f, 6);
        mesh.MirrorAcrossX(piping);
    }

    static void BackRest(MeshBuilder mesh)
    {
        // The pad is drawn before the paint changes, so it wears the seat's colour that is still
        // set on the mesh.
        mesh.Hull(3, [new(-0.70f, 0.045f, 1.20f, 1.08f), new(-0.715f, 0.085f, 1.235f, 1.06f), new(-0.74f, 0.085f, 1.235f, 1.06f), new(-0.755f, 0.045f, 1.20f, 1.08f)]);
        mesh.Paint = new Paint(0xD5D8DC, 0.18f, 0.95f);
        // The hoop runs from one side over the top to the other by itself, so it is not mirrored.
        mesh.Pipe([new(0.100f, 0.86f, -0.58f), new(0.098f, 0.98f, -0.70f), new(0.090f, 1.16f, -0.755f), new(0, 1.265f, -0.765f), new(-0.090f, 1.16f, -0.755f), new(-0.098f, 0.98f, -0.70f), new(-0.100f, 0.86f, -0.58f)], 0.0085f, 10);
    }

    /// <summary>
    /// Outline and middle are given as z and y. They match RoadParts.SideCovers with nothing
    /// lowered.
    /// </summary>
    static void SideCovers(MeshBuilder mesh) => mesh.Panel(
        [new(-0.10f, 0.800f), new(-0.115f, 0.665f), new(-0.20f, 0.615f), new(-0.32f, 0.640f), new(-0.40f, 0.740f), new(-0.41f, 0.835f), new(-0.25f, 0.845f)],
        new(-0.25f, 0.735f), 0.022f, 0.008f, static _ => 0.112f);

    /// <summary>It sits on the swing arm and goes up and down with its wheel.</summary>
    public static void RearMudguard(BikePiece arm, BikeLook look)
    {
        // The lamp's 66 degrees stay short of both ends the guard can have, 84 and 100, so there
        // is mudguard beneath it.
        const float radius = 0.35f, lampAt = 66;
        var mark = arm.Painted.Count;
        arm.Painted.Arc(BikeDrawing.RearAxle, radius, 0.078f, from: -42, to: look.Build == BikeBuild.Cruiser ? 100 : 84, backwards: true);
        LiveryMap.Wear(arm.Painted, mark);

        var mesh = arm.Plain;
        var stay = mesh.Count;
        mesh.Paint = new Paint(0xD5D8DC, 0.2f, 0.95f);
        mesh.Rod(BikeDrawing.RearAxle + new Vector3(0.108f, 0.02f, 0), On(radius - 0.02f, 48) + new Vector3(0.080f, 0, 0), 0.006f, 7);
        // Mirrored before the lamp is added: the lamp sits on the middle line and would otherwise
        // be doubled.
        mesh.MirrorAcrossX(stay);
        mesh.Box(new(0.07f, 0.05f, 0.03f), 0.010f, Poses.At(On(radius + 0.018f, lampAt), new(-24, 0, 0)));
        mesh.Paint = new Paint(0xFF3A24, 0.25f, 0, 0.25f);
        // The red glass is smaller than its housing and 0.017 further from the axle, so it shows
        // on the outside.
        mesh.Box(new(0.058f, 0.038f, 0.02f), 0.008f, Poses.At(On(radius + 0.035f, lampAt), new(-24, 0, 0)));

        // Counts degrees from the top of the wheel backwards: 0 is straight above the axle, 90
        // straight behind it at the same height.
        static Vector3 On(float radius, float degrees)
        {
            var (sin, cos) = MathF.SinCos(degrees / Vectors.DegreesPerRadian);
            return BikeDrawing.RearAxle + new Vector3(0, radius * cos, -radius * sin);
        }
    }
}
