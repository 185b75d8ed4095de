/*
 * Welds the frame together from tubes in piece.Plain. The steering head lies on the middle line
 * and is drawn first; beams, rails and peg are drawn for one side and mirrored; the skid plate
 * covers the full width and follows last. Pegs get their teeth only when the piece has small
 * parts.
 */
namespace Brackenride;

/// <summary>Builds the frame with its foot pegs and skid plate.</summary>
static class FrameModel
{
    public static void Build(BikePiece piece, BikeLook look)
    {
        var mesh = piece.Plain;
        var paint = new Paint(look.Frame, 0.42f, 0.25f);
        mesh.Paint = paint;
        mesh.Rod(new(0, 0.865f, 0.378f), new(0, 1.015f, 0.302f), 0.034f, 18);

        var half = mesh.Count;
        // The beam is tall and narrow, 0.030 high at the head and 0.036 about halfway, measured
        // from its centre.
        mesh.Tube(Paths.Through(
            [new(0.02f, 0.955f, 0.315f), new(0.075f, 0.90f, 0.20f), new(0.105f, 0.80f, 0.03f), new(0.108f, 0.66f, -0.11f),
                new(0.100f, 0.50f, -0.165f), new(0.095f, 0.36f, -0.16f)], mesh.Segments(6, 2)),
            t => new Vector2(0.015f, 0.030f + 0.006f * MathF.Sin(t * 3)), 14, 4);
        // Ends at (0.095, 0.36, -0.16), the same point as the beam above, which closes the loop
        // round the engine. Move both or neither.
        mesh.Pipe(
            [new(0.012f, 0.885f, 0.36f), new(0.03f, 0.62f, 0.315f), new(0.075f, 0.36f, 0.25f), new(0.095f, 0.265f, 0.14f),
                new(0.098f, 0.262f, -0.06f), new(0.095f, 0.36f, -0.16f)], 0.0155f, 12);
        mesh.Pipe([new(0.095f, 0.80f, -0.02f), new(0.085f, 0.84f, -0.20f), new(0.075f, 0.865f, -0.62f)], 0.011f, 10);
        mesh.Pipe([new(0.10f, 0.58f, -0.15f), new(0.09f, 0.70f, -0.33f), new(0.075f, 0.85f, -0.56f)], 0.010f, 10);
        Peg(mesh, piece.HasSmallParts);
        mesh.MirrorAcrossX(half);

        mesh.Paint = new Paint(0xC4C8CC, 0.4f, 0.85f);
        mesh.Sheet((u, v) =>
        {
            var x = (u - 0.5f) * 2;
            // The plate is 0.42 high at its front and falls to 0.245 by v = 0.38, then runs level.
            // The outer edges turn up by as much as 3 cm, and the last 6 mm come off to keep it
            // below the frame's tubes.
            var height = 0.245f + 0.175f * Noise.SmoothStep(0.38f, 0, v);
            return new Vector3(x * 0.105f, height + MathF.Max(0, MathF.Abs(x) - 0.7f) * 0.10f - 0.006f, 0.30f - 0.42f * v);
        }, 10, 14, 0.004f);
    }

    static void Peg(MeshBuilder mesh, bool hasTeeth)
    {
        mesh.Paint = new Paint(0xC4C8CC, 0.4f, 0.9f);
        mesh.Box(new(0.105f, 0.014f, 0.056f), 0.004f, Poses.At(BikeDrawing.Peg - new Vector3(0, 0.012f, 0)));
        if (hasTeeth)
            for (var i = 0; i < 5; i++)
            {
                // Teeth stand 21 mm apart from -0.042 to 0.042, in two rows. They sink 2 mm into
                // the plate, whose top is 5 mm below BikeDrawing.Peg.
                mesh.Box(new(0.008f, 0.014f, 0.008f), 0, Poses.At(BikeDrawing.Peg + new Vector3(i * 0.021f - 0.042f, 0, 0.022f)));
                mesh.Box(new(0.008f, 0.014f, 0.008f), 0, Poses.At(BikeDrawing.Peg + new Vector3(i * 0.021f - 0.042f, 0, -0.022f)));
            }
        mesh.Paint = new Paint(0x3A3F48, 0.45f, 0.6f);
        // This bracket has a fixed place, unlike the tread, so it needs a look when
        // BikeDrawing.Peg moves.
        mesh.Box(new(0.05f, 0.05f, 0.045f), 0.008f, Poses.At(new(0.13f, 0.385f, -0.13f)));
    }
}
