/*
 * Shapes and colours the Minibike kind, with a tank, seat and rack of its own among shared road
 * parts. Seat, TailDrop and the seat hull in Frame are all low together: the first places the
 * rider, the second makes Bend lower the common frame, and the third is what one sees. A change to
 * one calls for a look at the others.
 */
namespace Brackenride;

/// <summary>All tyres and handlebar: a toy of a tank, a fat little seat, and much air between the parts.</summary>
sealed class MinibikeCoachwork : Coachwork
{
    /// <summary>
    /// Both ends shape the silencer in Frame, and ExhaustTip lets the gases out at the second.
    /// </summary>
    static readonly Vector3 _can = new(0.150f, 0.560f, -0.30f), _canEnd = new(0.160f, 0.700f, -0.80f);

    public override WheelSpec FrontWheel => new(TyreKind.Trials, RimKind.Cast, 0.112f, 0.128f);

    public override WheelSpec RearWheel => new(TyreKind.Trials, RimKind.Cast, 0.118f, 0.132f);

    public override float TailDrop => 0.085f;

    public override float Upright => 12;

    public override float BarRise => 0.10f;

    public override Vector3 Seat => BikeDrawing.Seat - new Vector3(0, 0.105f, 0.02f);

    public override Vector3 ExhaustTip => _canEnd;

    public override void Frame(BikePiece piece, BikeLook look)
    {
        piece.Painted.Cover(2.1f,
        [
            new(0.300f, 0.030f, 0.935f, 0.90f), new(0.275f, 0.085f, 0.985f, 0.86f), new(0.21f, 0.118f, 1.005f, 0.83f),
            new(0.12f, 0.118f, 0.990f, 0.82f), new(0.05f, 0.088f, 0.950f, 0.83f), new(0.01f, 0.040f, 0.905f, 0.86f),
        ]);
        piece.Plain.FuelCap(new(0, 0.998f, 0.175f), lean: 4, chrome: true);
        // PaintAt hands RoadParts the same 0.08, so covers and their colours sit equally low.
        RoadParts.SideCovers(piece.Painted, lower: 0.08f);

        piece.Plain.Paint = new Paint(look.Seat, 0.75f);
        // Starts at z -0.02, while the tank ends at 0.01, which leaves 3 cm open between them.
        piece.Plain.Hull(2.6f,
        [
            new(-0.02f, 0.040f, 0.855f, 0.80f), new(-0.06f, 0.098f, 0.895f, 0.785f), new(-0.18f, 0.132f, 0.908f, 0.785f), new(-0.36f, 0.138f, 0.912f, 0.790f),
            new(-0.50f, 0.124f, 0.908f, 0.795f), new(-0.56f, 0.080f, 0.885f, 0.81f), new(-0.58f, 0.030f, 0.86f, 0.83f),
        ]);
        // Keeps 3 mm outside the seat at its widest, 0.141 beside 0.138, and has to follow any
        // change to the hull.
        RoadParts.Piping(piece.Plain, look, [new(0.100f, 0.815f, -0.065f), new(0.135f, 0.812f, -0.18f),
            new(0.141f, 0.816f, -0.36f), new(0.127f, 0.820f, -0.50f), new(0.080f, 0.834f, -0.56f)]);
        Rack(piece.Plain);
        ExhaustModel.Upswept(piece.Plain, _can, _canEnd);
    }

    public override void FrontEnd(BikePiece piece, BikeLook look)
    {
        RoadParts.Lamp(piece.Plain, look, size: 1.16f);
        RoadParts.Mirrors(piece.Plain);
    }

    public override void Fork(BikePiece piece, BikeLook look) => RoadParts.FrontMudguard(piece, from: -40, to: 34);

    public override void SwingArm(BikePiece piece, BikeLook look) => RoadParts.RearMudguard(piece, from: -24, to: 66, halfWidth: 0.080f, lampAt: 52);

    public override Vector3 PaintAt(LiveryBrush brush, float z, float y) => RoadParts.PaintAt(brush, z, y, new(0.155f, 0.915f), lower: 0.08f);

    /// <summary>For a picnic basket.</summary>
    static void Rack(MeshBuilder mesh)
    {
        mesh.Paint = new Paint(0xD5D8DC, 0.2f, 0.95f);
        // The bars start at z -0.56, inside the end of the seat, so their front ends are hidden.
        // They are set out on both sides of the middle, so nothing has to be mirrored.
        foreach (var x in (ReadOnlySpan<float>)[-0.075f, -0.025f, 0.025f, 0.075f]) mesh.Rod(new(x, 0.860f, -0.56f), new(x, 0.875f, -0.83f), 0.0065f, 8);
        // Joins the rear ends of the two outer bars at the same points and bows 2 cm further back
        // in the middle.
        mesh.Pipe([new(-0.075f, 0.875f, -0.83f), new(0, 0.880f, -0.85f), new(0.075f, 0.875f, -0.83f)], 0.0065f, 8);
        // The long bars have risen to about 0.866 here, so at a radius of 0.0065 the cross bar
        // sinks into them and looks welded on.
        mesh.Rod(new(-0.085f, 0.868f, -0.66f), new(0.085f, 0.868f, -0.66f), 0.0065f, 8);
        mesh.Rod(new(-0.085f, 0.872f, -0.76f), new(0.085f, 0.872f, -0.76f), 0.0065f, 8);
    }
}
