/*
 * Builds the swing arm and the shock absorber into a piece's Plain mesh, as two separate calls.
 * Arm draws one side and mirrors it, adds the cross-piece in the middle, and ends with the drive
 * on the positive x side: a closed tube with a casing, or a chain, as the Coachwork of the build
 * says. Chain lays a closed path round both sprockets and then draws it as one tube or as single
 * links. Shock places its parts by their share of the line between its two mounts.
 */
namespace Brackenride;

/// <summary>Builds the swing arm with the chain that runs along it, and the shock absorber's spring between arm and frame.</summary>
static class SwingArmModel
{
    /// <summary>The chain runs this far on the camera's side of the middle.</summary>
    const float ChainSide = 0.062f;
    /// <summary>
    /// Distance between the middles of two links. The boxes are 0.0185 long, so neighbours overlap
    /// by 0.002 and the chain has no gaps.
    /// </summary>
    const float ChainLink = 0.0165f;

    public static void Arm(BikePiece piece, BikeLook look)
    {
        var mesh = piece.Plain;
        var axle = BikeDrawing.RearAxle;
        var half = mesh.Count;
        mesh.Paint = new Paint(0xC4C8CC, 0.38f, 0.85f);
        // The arm's height changes along its length t: 0.044 at the pivot, about 0.046 halfway and
        // 0.024 at the axle.
        mesh.Tube(Paths.Through(
            [BikeDrawing.SwingArmPivot + new Vector3(0.060f, 0, 0), new(0.085f, 0.425f, -0.27f), new(0.098f, 0.385f, -0.45f),
                new(0.104f, 0.338f, -0.66f), new(0.104f, 0.326f, -0.775f)], mesh.Segments(5, 1)),
            t => new Vector2(0.016f, 0.044f - 0.020f * t + 0.012f * MathF.Sin(t * 3.1f)), 16, 4.5f);
        mesh.Paint = new Paint(0x2E333C, 0.4f, 0.6f);
        mesh.Box(new(0.014f, 0.054f, 0.075f), 0.006f, Poses.At(axle + new Vector3(0.122f, 0, -0.015f)));
        mesh.Paint = new Paint(look.Accent, 0.35f, 0.9f);
        mesh.Bolt(axle + new Vector3(0.129f, 0, 0), Vector3.UnitX, 0.013f);
        mesh.Paint = new Paint(look.Anodised, 0.3f, 0.8f);
        mesh.Rod(axle + new Vector3(0.104f, -0.003f, -0.08f), axle + new Vector3(0.104f, -0.003f, -0.10f), 0.007f, 6);
        // What comes before this line exists on both sides. What follows is either centred already
        // or belongs to one side, and must not be mirrored.
        mesh.MirrorAcrossX(half);

        mesh.Paint = new Paint(0xC4C8CC, 0.4f, 0.85f);
        mesh.Box(new(0.16f, 0.07f, 0.06f), 0.014f, Poses.At(new(0, 0.425f, -0.30f), new(8, 0, 0)));
        // WheelModel asks the same question before it draws the rear sprocket, so chain and
        // sprocket come and go together.
        if (!Coachwork.Of(look.Build).HasChain)
        {
            mesh.Rod(new(0.106f, 0.425f, -0.20f), axle + new Vector3(0.106f, 0, 0.03f), 0.034f, 16);
            mesh.Lathe([new(0, -0.030f), new(0.055f, -0.030f), new(0.066f, -0.012f), new(0.062f, 0.020f), new(0.030f, 0.030f), new(0, 0.030f)],
                Poses.Along(axle + new Vector3(0.112f, 0, 0), Vector3.UnitX, Vector3.UnitY), 24);
            return;
        }
        mesh.Paint = new Paint(0x20242C, 0.6f);
        mesh.Box(new(0.036f, 0.055f, 0.10f), 0.010f, Poses.At(new(0.064f, 0.268f, -0.555f), new(-6, 0, 0)));
        Chain(mesh, piece.HasSmallParts);
    }

    /// <summary>Rounded both sprockets and straight between them.</summary>
    static void Chain(MeshBuilder mesh, bool hasLinks)
    {
        // Points in side view, with z as X and y as Y.
        Vector2 small = new(-0.085f, 0.435f), large = new(BikeDrawing.RearAxle.Z, BikeDrawing.RearAxle.Y);
        const float smallRadius = 0.036f, largeRadius = 0.102f;
        var way = small - large;
        var along = MathF.Atan2(way.Y, way.X);
        // The angle by which the straight runs depart from the line between the middles, because
        // the sprockets differ in size: a difference of 0.066 over a distance of 0.66 gives 0.1
        // radians. The distance has to be larger than the difference, or Asin yields NaN.
        var lean = MathF.Asin((largeRadius - smallRadius) / way.Length());
        var path = new List<Vector3>();
        // The chain wraps the small sprocket by a half turn less twice the lean and the large one
        // by as much more. The end of one arc joins the start of the other, which makes the upper
        // straight run.
        Arc(small, smallRadius, along - MathF.PI / 2 + lean, along + MathF.PI / 2 - lean);
        Arc(large, largeRadius, along + MathF.PI / 2 - lean, along + MathF.PI * 1.5f + lean);
        // Back to the first point, which adds the lower run.
        path.Add(path[0]);

        mesh.Paint = new Paint(0xC4C8CC, 0.3f, 0.9f);
        mesh.Lathe([new(0, -0.004f), new(0.033f, -0.004f), new(0.033f, 0.004f), new(0, 0.004f)],
            Poses.Along(new(ChainSide, small.Y, small.X), Vector3.UnitX, Vector3.UnitY), 14, 30);
        if (!hasLinks)
        {
            mesh.Paint = new Paint(0x9A7C3E, 0.5f, 0.8f);
            mesh.Tube(path.ToArray(), _ => new Vector2(0.007f), 4);
            return;
        }

        // Both count distance along the path: walked up to the start of this stretch, next to the
        // middle of the coming link. They carry over, so spacing ignores the corners. With walked
        // 0.010 and a length of 0.030, links at 0.0165 and 0.033 fall at 0.22 and 0.77 of the
        // stretch, and 0.0495 waits for the next one.
        float walked = 0, next = 0;
        var count = 0;
        for (var i = 1; i < path.Count; i++)
        {
            var step = path[i] - path[i - 1];
            var length = step.Length();
            // Points that coincide give no direction, and the division by length below would fail.
            if (length < 1e-5f) continue;
            for (; next < walked + length; next += ChainLink, count++)
            {
                // Wide and narrow links alternate, and the count runs on from one stretch to the
                // next.
                var isOuter = count % 2 == 0;
                mesh.Paint = new Paint(isOuter ? 0xC79A3C : 0x9A7C3E, 0.35f, 0.9f);
                mesh.Box(new(isOuter ? 0.017f : 0.011f, 0.0125f, 0.0185f), 0,
                    Poses.FromAxes(path[i - 1] + step * ((next - walked) / length), Vector3.UnitX, Vector3.Cross(step / length, Vector3.UnitX), step / length));
            }
            walked += length;
        }

        void Arc(Vector2 center, float radius, float from, float to)
        {
            for (var i = 0; i <= 14; i++)
            {
                // Fifteen points, both ends included; the cosine goes to z and the sine to y.
                var (sin, cos) = MathF.SinCos(from + (to - from) * i / 14);
                path.Add(new Vector3(ChainSide, center.Y + sin * radius, center.X + cos * radius));
            }
        }
    }

    /// <summary>Drawn from its upper mount to its lower one, so that it can be pressed together along that line.</summary>
    public static void Shock(BikePiece piece, BikeLook look)
    {
        const int turns = 7;
        var mesh = piece.Plain;
        Vector3 top = BikeDrawing.ShockTop, foot = BikeDrawing.ShockFoot;
        var down = Vector3.Normalize(foot - top);
        var forward = Vector3.Cross(down, Vector3.UnitX);
        mesh.Paint = new Paint(0xE8ECF0, 0.15f, 1);
        mesh.Rod(top, foot, 0.012f, 12);
        mesh.Paint = new Paint(look.Anodised, 0.3f, 0.85f);
        // The body covers the upper 0.42 of the rod, inside the coil.
        mesh.Rod(top, On(0.42f), 0.024f, 14);

        var steps = turns * mesh.Segments(14, 6);
        var helix = new Vector3[steps + 1];
        for (var i = 0; i <= steps; i++)
        {
            var share = i / (float)steps;
            var (sin, cos) = MathF.SinCos(share * turns * MathF.Tau);
            // The coil keeps between the two collars: it runs from 0.14 to 0.88, and they end at
            // 0.125 and begin at 0.895. Collars of 0.046 reach past the coil's 0.037.
            helix[i] = On(0.14f + 0.74f * share) + (Vector3.UnitX * cos + forward * sin) * 0.037f;
        }
        mesh.Paint = new Paint(look.Accent, 0.35f, 0.05f);
        mesh.Tube(helix, 0.0072f, 8, rounded: true);

        mesh.Paint = new Paint(0x30353E, 0.4f, 0.6f);
        mesh.Rod(On(0.095f), On(0.125f), 0.046f, 18);
        mesh.Rod(On(0.895f), On(0.925f), 0.046f, 18);

        Vector3 On(float share) => Vector3.Lerp(top, foot, share);
    }
}
