/*
 * Draws the fork in two halves so that the lower one can move with the wheel while the upper one
 * stays with the handlebar. On turns distances along, across and ahead of the fork into a point,
 * and nearly everything is placed through it, so the parts follow the rake set in BikeDrawing. In
 * both halves one leg is drawn and mirrored first; single parts such as caliper, clamps and stem
 * must follow the mirror call.
 */
namespace Brackenride;

/// <summary>Builds the fork: the lower halves that go up and down with the wheel, and the upper ones with their clamps.</summary>
static class ForkModel
{
    /// <summary>
    /// From the bike's middle to the centre of each leg. Guards built elsewhere use it too, so they
    /// stay round the legs when it changes.
    /// </summary>
    public const float HalfWidth = 0.092f;

    /// <summary>
    /// Lies 28 mm behind the axle, so the legs run behind the wheel's centre instead of through it.
    /// </summary>
    static readonly Vector3 Foot = BikeDrawing.FrontAxle + new Vector3(0, 0, -0.028f);

    /// <summary>A point along the fork: metres up from its foot, to the side, and forward.</summary>
    public static Vector3 On(float up, float x = 0, float forward = 0) =>
        Foot + BikeDrawing.ForkUp * up + Vector3.UnitX * x + BikeDrawing.ForkForward * forward;

    public static void Lower(BikePiece piece, BikeLook look)
    {
        var mesh = piece.Plain;
        var leg = mesh.Count;
        mesh.Paint = new Paint(0xE8ECF0, 0.12f, 1);
        // Long enough to reach into the upper tube when the wheel hangs.
        mesh.Rod(On(0.02f, HalfWidth), On(0.62f, HalfWidth), 0.0235f, 18);
        mesh.Paint = new Paint(0x3A3F48, 0.4f, 0.7f);
        mesh.Tube([On(-0.045f, HalfWidth, 0.012f), On(-0.02f, HalfWidth, 0.010f), On(0.03f, HalfWidth, 0.004f), On(0.075f, HalfWidth)],
            t => new Vector2(0.030f - 0.004f * t, 0.036f - 0.010f * t), 14);
        mesh.Paint = new Paint(0xC4C8CC, 0.3f, 0.9f);
        mesh.Rod(BikeDrawing.FrontAxle + Vector3.UnitX * HalfWidth, BikeDrawing.FrontAxle + Vector3.UnitX * (HalfWidth + 0.036f), 0.014f, 10);
        mesh.MirrorAcrossX(leg);

        // Comes after the mirror call because the brake is on one side only.
        var caliper = BikeDrawing.FrontAxle + new Vector3(0.058f, 0.075f, -0.098f);
        mesh.Paint = new Paint(0x30353E, 0.4f, 0.6f);
        mesh.Box(new(0.035f, 0.10f, 0.05f), 0.010f, Poses.At(caliper, new(-38, 0, 0)));
        mesh.Paint = new Paint(look.Accent, 0.35f, 0.3f);
        // The shift of 19 mm lets this plate stand a little out of the caliper's outer face, whose
        // half width is 17.5 mm.
        mesh.Box(new(0.006f, 0.05f, 0.018f), 0.002f, Poses.At(caliper + new Vector3(0.019f, 0, 0), new(-38, 0, 0)));
    }

    public static void Upper(BikePiece piece, BikeLook look)
    {
        var mesh = piece.Plain;
        var leg = mesh.Count;
        mesh.Paint = new Paint(look.Anodised, 0.28f, 0.9f);
        // Starts 0.34 up, while the bright rod of the lower half reaches 0.62. That overlap of
        // 0.28 is how far the halves can part before a gap opens.
        mesh.Tube([On(0.34f, HalfWidth), On(0.36f, HalfWidth), On(0.385f, HalfWidth), On(0.60f, HalfWidth), On(0.865f, HalfWidth)],
            t => new Vector2(t < 0.2f ? 0.034f : 0.0295f), 20);
        mesh.Paint = new Paint(0x24262B, 0.45f, 0.2f);
        mesh.Rod(On(0.325f, HalfWidth), On(0.345f, HalfWidth), 0.032f, 18);
        mesh.Paint = new Paint(look.Accent, 0.3f, 0.5f);
        mesh.Rod(On(0.865f, HalfWidth), On(0.88f, HalfWidth), 0.022f, 14);
        mesh.Bolt(On(0.88f, HalfWidth), BikeDrawing.ForkUp, 0.009f);
        mesh.MirrorAcrossX(leg);

        // Each clamp spans both legs in one piece, so it has no place before the mirror call.
        Clamp(mesh, 0.565f, 0.034f);
        Clamp(mesh, 0.835f, 0.026f);
        mesh.Paint = new Paint(0xC4C8CC, 0.35f, 0.9f);
        // The stem passes through both clamps, at 0.565 and 0.835. It runs 4 cm behind the legs'
        // line, inside the clamps' deeper middle.
        mesh.Rod(On(0.55f, 0, -0.04f), On(0.86f, 0, -0.04f), 0.016f, 12);
    }

    static void Clamp(MeshBuilder mesh, float up, float thickness)
    {
        // Drawn looking down the fork: x to the side, y forward. The rear edge reaches back to
        // -0.062 in the middle to enclose the stem.
        var outline = Outlines.Rounded(
        [
            new(-0.135f, -0.038f), new(-0.05f, -0.062f), new(0.05f, -0.062f), new(0.135f, -0.038f),
            new(0.135f, 0.036f), new(0.05f, 0.022f), new(-0.05f, 0.022f), new(-0.135f, 0.036f),
        ], 0.03f, mesh.Segments(4, 1));
        mesh.Paint = new Paint(0x2E333C, 0.38f, 0.75f);
        mesh.Extrude(outline, thickness, 0.005f, Poses.FromAxes(On(up), Vector3.UnitX, BikeDrawing.ForkForward, BikeDrawing.ForkUp));
    }
}
