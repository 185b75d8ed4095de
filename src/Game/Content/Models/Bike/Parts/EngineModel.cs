/*
 * Models the engine in piece.Plain from the crankcase outwards. Build mirrors the round covers,
 * while crankcase and cylinders already straddle the middle and the levers belong to one side, so
 * these stay outside the mirrored stretch. Coachwork decides between one cylinder with a
 * carburettor and two without, and whether there is an air box. Cylinder works along any direction
 * it is given, which lets both layouts share it.
 */
namespace Brackenride;

/// <summary>Builds the engine: crankcase with covers, finned cylinder, carburettor and air box, kick starter and pedal.</summary>
static class EngineModel
{
    /// <summary>Draws in the yz plane: x of the outline runs along z.</summary>
    static readonly Matrix4x4 SideView = Poses.FromAxes(Vector3.Zero, Vector3.UnitZ, Vector3.UnitY, Vector3.UnitX);

    public static void Build(BikePiece piece, BikeLook look)
    {
        var mesh = piece.Plain;
        mesh.Paint = new Paint(0xB4B9BF, 0.50f, 0.55f);
        mesh.Extrude(Outlines.Rounded(
            [new(-0.155f, 0.50f), new(-0.15f, 0.335f), new(-0.06f, 0.292f), new(0.12f, 0.292f), new(0.185f, 0.345f), new(0.19f, 0.43f), new(0.13f, 0.515f)],
            0.05f, mesh.Segments(5, 2)),
            0.165f, 0.014f, SideView, 45);

        // Only the covers lie between this mark and the mirror call. Anything added in between
        // would appear on both sides.
        var covers = mesh.Count;
        Covers(mesh, look);
        mesh.MirrorAcrossX(covers);
        var coachwork = Coachwork.Of(look.Build);
        if (coachwork.HasTwoCylinders)
        {
            // The feet are 0.145 apart and the cylinders lean away from each other, about 25
            // degrees forward and 23 back, which makes a V of some 47 degrees.
            Cylinder(mesh, look, new(0, 0.49f, 0.105f), Vector3.Normalize(new(0, 1, 0.46f)));
            Cylinder(mesh, look, new(0, 0.49f, -0.040f), Vector3.Normalize(new(0, 1, -0.42f)));
        }
        else
        {
            Cylinder(mesh, look, new(0, 0.50f, 0.045f), Vector3.Normalize(new(0, 1, 0.16f)));
            // Only for a single cylinder: the carburettor lies behind it, from z -0.03 to -0.20,
            // where the second cylinder of the V would stand.
            Carburettor(mesh);
        }
        if (coachwork.HasAirBox)
        {
            mesh.Paint = new Paint(0x1F2227, 0.85f);
            mesh.Box(new(0.15f, 0.22f, 0.30f), 0.03f, Poses.At(new(0, 0.755f, -0.36f), new(-8, 0, 0)), 2);
        }
        Levers(mesh);
    }

    static void Covers(MeshBuilder mesh, BikeLook look)
    {
        // Both covers start at x 0.080, a little inside half the crankcase's width of 0.165, so no
        // gap shows at their rims.
        Vector3 clutch = new(0.080f, 0.402f, -0.045f), ignition = new(0.080f, 0.385f, 0.110f);
        mesh.Paint = new Paint(0x8A9098, 0.40f, 0.55f);
        mesh.Lathe([new(0.107f, 0), new(0.107f, 0.014f), new(0.098f, 0.024f), new(0.088f, 0.026f),
            new(0.082f, 0.021f), new(0.06f, 0.021f), new(0.054f, 0.027f), new(0, 0.029f)],
            Poses.Along(clutch, Vector3.UnitX, Vector3.UnitY), 36);
        mesh.Paint = new Paint(look.Accent, 0.4f, 0.35f).Shaded(0.95f);
        mesh.Lathe([new(0.052f, 0), new(0.052f, 0.018f), new(0.044f, 0.028f), new(0.02f, 0.030f), new(0, 0.030f)],
            Poses.Along(ignition, Vector3.UnitX, Vector3.UnitY));
        mesh.Paint = new Paint(0xE8ECF0, 0.35f, 0.9f);
        // The offset of 0.021 brings the bolts to the cover's surface: at radius 0.100 its profile
        // is about 0.022 high.
        Ring(clutch + Vector3.UnitX * 0.021f, 0.100f, 9);
        Ring(ignition + Vector3.UnitX * 0.024f, 0.046f, 4);

        void Ring(Vector3 center, float radius, int bolts)
        {
            for (var i = 0; i < bolts; i++)
            {
                // Spaces the bolts evenly, 40 degrees apart for nine, with the first 0.3 radians
                // from straight up. Sine goes to z and cosine to y, since the ring lies in the yz
                // plane.
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / bolts + 0.3f);
                mesh.Bolt(center + new Vector3(0, cos, sin) * radius, Vector3.UnitX, 0.0052f);
            }
        }
    }

    /// <summary>
    /// The direction must have length 1, because heights along it are in metres from the foot.
    /// </summary>
    static void Cylinder(MeshBuilder mesh, BikeLook look, Vector3 foot, Vector3 way)
    {
        var fins = mesh.Segments(11, 5);
        for (var i = 0; i < fins; i++)
        {
            var share = i / (fins - 1f);
            // With 11 fins the shares run in tenths, so the last three, from 0.8 up, become the
            // head: darker and 5 % wider.
            var isHead = share > 0.7f;
            var size = isHead ? 1.05f : 1;
            mesh.Paint = new Paint(isHead ? 0x6A7078 : 0xAEB3B9, 0.5f, 0.8f);
            mesh.Box(new(0.175f * size, 0.0075f, 0.165f * size), 0.003f, On(0.020f + share * 0.195f));
        }
        mesh.Paint = new Paint(0x4A4F57, 0.6f, 0.6f);
        // Reaches from 0 to 0.23 along the cylinder and is 0.135 wide, so fins of 0.175 stand out
        // 2 cm on each side. The cap above starts at 0.225 and overlaps it.
        mesh.Box(new(0.135f, 0.23f, 0.125f), 0.012f, On(0.115f));
        mesh.Paint = new Paint(0x3A3F48, 0.4f, 0.7f);
        mesh.Box(new(0.12f, 0.05f, 0.12f), 0.014f, On(0.25f));
        mesh.Paint = new Paint(look.Accent, 0.7f);
        mesh.Pipe([new(0.02f, 0.775f, 0.09f), new(0.05f, 0.83f, 0.10f), new(0.07f, 0.82f, 0.18f)], 0.007f, 8, 5);

        Matrix4x4 On(float up) => Poses.Along(foot + way * up, way, Vector3.UnitX);
    }

    static void Carburettor(MeshBuilder mesh)
    {
        mesh.Paint = new Paint(0x7C828A, 0.5f, 0.7f);
        mesh.Rod(new(0, 0.62f, -0.03f), new(0, 0.635f, -0.11f), 0.036f, 14);
        mesh.Paint = new Paint(0x1F2227, 0.85f);
        // Begins 1 cm before the first rod ends and is thicker, so the joint is covered.
        mesh.Rod(new(0, 0.635f, -0.10f), new(0, 0.67f, -0.20f), 0.042f, 14);
    }

    static void Levers(MeshBuilder mesh)
    {
        mesh.Paint = new Paint(0xC4C8CC, 0.3f, 0.9f);
        mesh.Pipe([new(0.105f, 0.44f, -0.05f), new(0.125f, 0.50f, -0.08f), new(0.128f, 0.60f, -0.105f), new(0.135f, 0.635f, -0.10f)], 0.008f, 8, 5);
        mesh.Pipe([new(0.115f, 0.365f, -0.10f), new(0.135f, 0.335f, -0.02f), new(0.145f, 0.345f, 0.085f)], 0.007f, 8, 5);
        // A tread for the foot, placed at the end of the pedal's pipe just above; the two have to
        // move together.
        mesh.Box(new(0.045f, 0.010f, 0.032f), 0.003f, Poses.At(new(0.150f, 0.350f, 0.092f)));
    }
}
