/*
 * Puts together what the rider's hands hold, mostly in piece.Plain, with the hand guards' shells
 * in piece.Painted. Build draws the bar whole, then grip and lever for one side, and mirrors these
 * two. Hand guards mirror themselves, and cables come last because each takes its own course.
 * Crossbar and guards depend on the Coachwork of the build, cables on HasSmallParts.
 */
namespace Brackenride;

/// <summary>Builds the handlebar with its grips, levers, hand guards and cables.</summary>
static class CockpitModel
{
    public static void Build(BikePiece piece, BikeLook look)
    {
        var mesh = piece.Plain;
        mesh.Paint = new Paint(0x30343C, 0.3f, 0.8f);
        mesh.Pipe(
        [
            new(-0.395f, 1.205f, 0.245f), new(-0.27f, 1.205f, 0.270f), new(-0.205f, 1.190f, 0.292f), new(-0.105f, 1.120f, 0.333f), new(-0.05f, 1.113f, 0.338f),
            new(0.05f, 1.113f, 0.338f), new(0.105f, 1.120f, 0.333f), new(0.205f, 1.190f, 0.292f), new(0.27f, 1.205f, 0.270f), new(0.395f, 1.205f, 0.245f),
        ], 0.0125f, 12, 5);
        var coachwork = Coachwork.Of(look.Build);
        if (coachwork.HasCrossbar)
        {
            // The ends at x 0.2 and height 1.187 meet the bar's own bend at 0.205 and 1.190.
            mesh.Rod(new(-0.2f, 1.187f, 0.294f), new(0.2f, 1.187f, 0.294f), 0.007f, 10);
            mesh.Paint = new Paint(look.Accent, 0.8f);
            mesh.Tube([new(-0.115f, 1.187f, 0.294f), new(0.115f, 1.187f, 0.294f)], _ => new Vector2(0.026f), 16, 4, rounded: true);
        }

        // Must come after the bar and crossbar, which already span both sides, and before the
        // grip; everything from here to the mirror call is doubled.
        var half = mesh.Count;
        Grip(mesh);
        Lever(mesh);
        mesh.MirrorAcrossX(half);
        if (coachwork.HasHandGuards) HandGuards(piece);
        if (piece.HasSmallParts) Cables(mesh, look);
    }

    static void Grip(MeshBuilder mesh)
    {
        mesh.Paint = new Paint(0x3A3F48, 0.35f, 0.7f);
        mesh.Box(new(0.034f, 0.05f, 0.036f), 0.006f, Poses.At(new(0.05f, 1.102f, 0.338f), new(25, 0, 0)));

        Vector3 inner = new(0.268f, 1.205f, 0.2704f), outer = new(0.40f, 1.205f, 0.244f);
        // Ribs need all 16 steps: stations 0 and 1 have t below 0.07 and form the flange, then
        // even ones get 0.0188 and odd ones 0.0170. With 8 steps, t * 16 is even at each station,
        // so the ribs merge into a plain grip.
        var steps = mesh.Segments(16, 2);
        var line = new Vector3[steps + 1];
        for (var i = 0; i <= steps; i++) line[i] = Vector3.Lerp(inner, outer, i / (float)steps);
        mesh.Paint = new Paint(0x232529, 0.9f);
        // A flange at the inner end, then ribs.
        mesh.Tube(line, t => new Vector2(t < 0.07f ? 0.029f : 0.0170f + ((int)MathF.Round(t * 16) % 2 == 0 ? 0.0018f : 0)), 14);
    }

    static void Lever(MeshBuilder mesh)
    {
        mesh.Paint = new Paint(0xC4C8CC, 0.25f, 0.95f);
        mesh.Tube(
            Paths.Through([new(0.225f, 1.2f, 0.3f), new(0.25f, 1.198f, 0.335f), new(0.32f, 1.195f, 0.335f), new(0.385f, 1.193f, 0.318f)], mesh.Segments(5, 1)),
            _ => new Vector2(0.0060f, 0.0045f), 8);
        mesh.Paint = new Paint(0x2A2D33, 0.45f, 0.5f);
        // This block sits round the lever's first point and hides where the tube begins.
        mesh.Box(new(0.045f, 0.030f, 0.04f), 0.006f, Poses.At(new(0.222f, 1.20f, 0.300f)));
    }

    static void HandGuards(BikePiece piece)
    {
        var mark = piece.Painted.Count;
        piece.Painted.Sheet((u, v) =>
        {
            var b = (v - 0.5f) * 2;
            // Half the guard's height: about 0.033 at the inner end, 0.049 near the middle and
            // 0.036 at the outer end. The cubic term in z below then sweeps that outer end back by
            // 0.055.
            var height = 0.043f * (0.55f + 0.6f * MathF.Sin(0.35f + u * 2.3f));
            return new Vector3(0.225f + 0.195f * u, 1.200f + b * height + 0.006f * u,
                0.375f + 0.018f * MathF.Sin(u * 3.1f) - 0.055f * u * u * u - 0.018f * b * b);
        }, 12, 8, 0.005f, 50, LiveryMap.HandGuard);
        piece.Painted.MirrorAcrossX(mark);

        piece.Plain.Paint = new Paint(0x2A2D33, 0.45f, 0.5f);
        // The arms go into the other mesh, so they need a mark and a mirror call of their own.
        var arm = piece.Plain.Count;
        piece.Plain.Rod(new(0.21f, 1.195f, 0.29f), new(0.235f, 1.197f, 0.365f), 0.007f, 7);
        piece.Plain.MirrorAcrossX(arm);
    }

    static void Cables(MeshBuilder mesh, BikeLook look)
    {
        mesh.Paint = new Paint(0x24262B, 0.6f);
        // Runs down to x 0.092, the fork leg's distance from the middle, so it ends beside one
        // leg.
        mesh.Pipe([new(0.215f, 1.20f, 0.31f), new(0.15f, 1.18f, 0.43f), new(0.05f, 1.08f, 0.46f),
            new(0.07f, 0.92f, 0.44f), new(0.110f, 0.74f, 0.560f), new(0.092f, 0.59f, 0.615f)], 0.0048f, 7, 7);
        mesh.Pipe([new(-0.215f, 1.20f, 0.31f), new(-0.13f, 1.20f, 0.41f), new(0, 1.12f, 0.42f), new(0.05f, 1, 0.37f), new(0.02f, 0.92f, 0.33f)], 0.0042f, 7, 7);
        mesh.Paint = new Paint(look.Accent, 0.6f).Shaded(0.8f);
        mesh.Pipe([new(0.20f, 1.19f, 0.29f), new(0.12f, 1.17f, 0.39f), new(0.02f, 1.05f, 0.40f), new(-0.05f, 0.95f, 0.27f)], 0.004f, 7, 7);
    }
}
