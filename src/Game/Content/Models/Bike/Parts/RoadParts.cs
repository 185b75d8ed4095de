/*
 * Builds parts that road bikes share, and works out the colour of their painted surfaces. The
 * building methods append to the mesh they are given and leave their last paint set on it. Parts
 * that come in pairs are drawn at positive x and then mirrored from a count taken just before, so
 * anything on the middle line has to stay outside that stretch. PaintAt adds no geometry: it turns
 * a point in side view into a colour, and its measures have to agree with those of SideCovers.
 */
namespace Brackenride;

/// <summary>What bikes for the road have in common: chrome, lamps, and mudguards close to the wheels.</summary>
static class RoadParts
{
    static readonly Paint _chrome = new(0xD5D8DC, 0.18f, 0.95f);

    /// <summary>A round one that hangs between the fork's legs.</summary>
    public static void Lamp(MeshBuilder mesh, BikeLook look, float size)
    {
        var center = ForkModel.On(0.70f, 0, 0.115f);
        // The scale comes first in the product, so the lamp grows about its own middle and its
        // place on the fork stays put. It looks forwards and slightly down.
        var pose = Matrix4x4.CreateScale(size) * Poses.Along(center, new Vector3(0, -0.04f, 1), Vector3.UnitX);
        mesh.Paint = new Paint(look.Dark, 0.25f, 0.2f);
        mesh.Lathe([new(0, -0.085f), new(0.040f, -0.078f), new(0.070f, -0.045f), new(0.086f, 0), new(0.088f, 0.022f)], pose, 28, 60);
        mesh.Paint = new Paint(0xE4E7EA, 0.12f, 0.95f);
        // Ring and glass each begin a little behind the front edge of the piece before, 0.016
        // against 0.022 and 0.034 against 0.040, so no gap shows between them.
        mesh.Lathe([new(0.086f, 0.016f), new(0.095f, 0.022f), new(0.095f, 0.034f), new(0.084f, 0.040f)], pose, 28, 40);
        mesh.Paint = new Paint(0xFFEFC4, 0.08f, 0, 0.10f);
        mesh.Lathe([new(0.085f, 0.034f), new(0.060f, 0.046f), new(0.030f, 0.053f), new(0, 0.055f)], pose, 28, 70);

        var arm = mesh.Count;
        mesh.Paint = new Paint(0x24262B, 0.45f, 0.4f);
        // The rod does not go through the pose, so its inner end is scaled by hand: at size 1.2 it
        // starts 0.096 from the middle.
        mesh.Rod(center + new Vector3(0.080f * size, 0, 0), ForkModel.On(0.70f, ForkModel.HalfWidth), 0.009f, 8);
        mesh.MirrorAcrossX(arm);
    }

    /// <summary>Round ones on stalks.</summary>
    public static void Mirrors(MeshBuilder mesh)
    {
        var mark = mesh.Count;
        mesh.Paint = _chrome;
        mesh.Pipe([new(0.240f, 1.205f, 0.285f), new(0.265f, 1.265f, 0.300f), new(0.300f, 1.335f, 0.285f)], 0.0055f, 8);
        var pose = Poses.Along(new(0.318f, 1.372f, 0.280f), new Vector3(0, 0.05f, 1), Vector3.UnitX);
        // The axis points forwards, so the domed back with its 0.022 faces ahead and the flat side
        // at -0.009 faces the rider. The stalk ends about 0.041 from the middle, within the rim's
        // 0.049.
        mesh.Lathe([new(0, 0.022f), new(0.028f, 0.018f), new(0.047f, 0.002f), new(0.049f, -0.006f), new(0.045f, -0.009f), new(0, -0.009f)], pose, 22, 50);
        mesh.MirrorAcrossX(mark);
    }

    public static void FrontMudguard(BikePiece piece, float from, float to)
    {
        var mark = piece.Painted.Count;
        piece.Painted.Arc(BikeDrawing.FrontAxle, 0.338f, 0.062f, from, to);
        LiveryMap.Wear(piece.Painted, mark);
        var stay = piece.Plain.Count;
        piece.Plain.Paint = _chrome;
        // The stay meets the guard 12 degrees in from its first end, a little under the arc and
        // just inside its half width: with from at -60 that is -48.
        piece.Plain.Rod(BikeDrawing.FrontAxle + new Vector3(0.078f, 0.02f, 0),
            On(BikeDrawing.FrontAxle, 0.326f, from + 12) + new Vector3(0.060f, 0, 0), 0.005f, 7);
        piece.Plain.MirrorAcrossX(stay);
    }

    /// <summary>It sits on the swing arm and goes up and down with its wheel.</summary>
    /// <param name="lampAt">Degrees beyond the top at which it carries a lamp.</param>
    public static void RearMudguard(BikePiece arm, float from, float to, float halfWidth, float? lampAt)
    {
        const float radius = 0.35f;
        var mark = arm.Painted.Count;
        arm.Painted.Arc(BikeDrawing.RearAxle, radius, halfWidth, from, to, backwards: true);
        LiveryMap.Wear(arm.Painted, mark);

        var mesh = arm.Plain;
        var stay = mesh.Count;
        mesh.Paint = _chrome;
        // Here from and to count backwards but On counts forwards, hence the minus. From -42 to 84
        // the middle is 21, and the stay ends 20 degrees beyond it, 41 behind the top.
        mesh.Rod(BikeDrawing.RearAxle + new Vector3(0.108f, 0.02f, 0),
            On(BikeDrawing.RearAxle, radius - 0.02f, -(from + to) / 2 - 20) + new Vector3(halfWidth, 0, 0), 0.006f, 7);
        mesh.MirrorAcrossX(stay);
        // Without an angle there is no lamp, but guard and stays are complete by now. The housing
        // keeps the chrome set above.
        if (lampAt is not { } at) return;
        mesh.Box(new(0.07f, 0.05f, 0.03f), 0.010f, Poses.At(On(BikeDrawing.RearAxle, radius + 0.018f, -at), new(-24, 0, 0)));
        mesh.Paint = new Paint(0xFF3A24, 0.25f, 0, 0.25f);
        mesh.Box(new(0.058f, 0.038f, 0.02f), 0.008f, Poses.At(On(BikeDrawing.RearAxle, radius + 0.035f, -at), new(-24, 0, 0)));
    }

    /// <summary>Springs beside the wheel, from the arm up to the seat.</summary>
    public static void Damper(MeshBuilder mesh, BikeLook look)
    {
        var mark = mesh.Count;
        Vector3 foot = new(0.128f, 0.370f, -0.62f), top = new(0.112f, 0.845f, -0.47f);
        mesh.Paint = _chrome;
        mesh.Rod(foot, top, 0.010f, 10);
        mesh.Rod(Vector3.Lerp(foot, top, 0.62f), top, 0.024f, 14);
        const int turns = 9;
        // A whole number of steps for each turn, so the turns look alike and the coil ends at the
        // angle where it began.
        var steps = turns * mesh.Segments(10, 5);
        var helix = new Vector3[steps + 1];
        var along = Vector3.Normalize(top - foot);
        // The damper leans less than two degrees sideways, so x and this vector serve as the
        // coil's two axes without being squared up.
        var aside = Vector3.Cross(along, Vector3.UnitX);
        for (var i = 0; i <= steps; i++)
        {
            var (sin, cos) = MathF.SinCos(i / (float)steps * turns * MathF.Tau);
            // The coil runs from 0.10 to 0.62 of the way up, where the wider sleeve begins.
            helix[i] = Vector3.Lerp(foot, top, 0.10f + 0.52f * i / steps) + (Vector3.UnitX * cos + aside * sin) * 0.025f;
        }
        mesh.Tube(helix, 0.0055f, 7, rounded: true);
        mesh.MirrorAcrossX(mark);
    }

    public static void SideCovers(MeshBuilder mesh, float lower = 0)
    {
        // A positive value moves the whole outline down. PaintAt needs the same value, or the
        // number's field drifts off the cover.
        var down = new Vector2(0, -lower);
        mesh.Panel(
            [
                new Vector2(-0.10f, 0.800f) + down, new Vector2(-0.115f, 0.665f) + down, new Vector2(-0.20f, 0.615f) + down, new Vector2(-0.32f, 0.640f) + down,
                new Vector2(-0.40f, 0.740f) + down, new Vector2(-0.41f, 0.835f) + down, new Vector2(-0.25f, 0.845f) + down,
            ], new Vector2(-0.25f, 0.735f) + down, 0.022f, 0.008f, static _ => 0.112f);
    }

    /// <summary>Along the lower edge of a seat, on both sides.</summary>
    public static void Piping(MeshBuilder mesh, BikeLook look, ReadOnlySpan<Vector3> line)
    {
        // The line is given for one side, and the other is its mirror image.
        var mark = mesh.Count;
        mesh.Paint = new Paint(look.Light, 0.5f);
        mesh.Pipe(line, 0.0045f, 6);
        mesh.MirrorAcrossX(mark);
    }

    /// <summary>Gloss, a second colour below a swept line on the tank, and a number in a round field on the side cover.</summary>
    /// <param name="word">Far enough ahead for the rider's knee.</param>
    public static Vector3 PaintAt(LiveryBrush brush, float z, float y, Vector2 word, float lower = 0)
    {
        Vector2 cover = new(-0.25f, 0.735f - lower);
        // The cover is tested before the tank because their ranges overlap: z -0.10 at y 0.80 lies
        // in both and belongs to the cover.
        if (z is > -0.45f and < -0.06f && y < 0.86f - lower)
        {
            var field = Vector2.Distance(new Vector2(z, y), cover);
            // What is positive counts as inside. At 0.080 from the middle the accent has 0.003 and
            // the light field -0.004, which leaves an accent ring 0.007 wide.
            return brush.Number(Brush.Over(Brush.Over(brush.Main, brush.Accent, 0.083f - field), brush.Light, 0.076f - field),
                brush.Dark, z, y, cover, height: 0.085f, lean: 0);
        }
        if (z is < -0.22f or > 0.34f || y < 0.78f) return brush.Main;

        // Height above a wavy line that moves with the word. At the word's own z the line runs
        // about 0.018 below word.Y; 0.155 further back it is 0.058 below.
        var sweep = y - word.Y + 0.058f - 0.045f * MathF.Sin((z - word.X + 0.155f) * 7);
        return brush.Word(brush.Swept(z, y, sweep), brush.Light, z, y, word, height: 0.042f, width: 0.13f, slant: 0, lean: 0.12f);
    }

    /// <summary>
    /// Degrees from the top forwards, so points behind the axle need negative ones.
    /// </summary>
    static Vector3 On(Vector3 axle, float radius, float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees / Vectors.DegreesPerRadian);
        return axle + new Vector3(0, radius * cos, radius * sin);
    }
}
