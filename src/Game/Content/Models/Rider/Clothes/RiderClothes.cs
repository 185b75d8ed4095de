/*
 * Lists the oval sections of a jersey and of a pair of trousers and hands them to SoftPart, which
 * later draws the cloth through wherever the joints are. Jersey and Trousers each build a Garment
 * from a middle tube and two limbs, left before right; Arm and Thigh serve both sides through a
 * sign. The order of the sections and runsUp must agree, since runsUp settles which way the
 * triangles and normals face. Nothing is kept between calls.
 */
namespace Brackenride;

/// <summary>The cut of a rider's clothes: the sections through which jersey and trousers are drawn, in metres of the drawing.</summary>
static class RiderClothes
{
    /// <summary>Places in the jersey's texture.</summary>
    public static readonly Vector4 Body = new(0.005f, 0.01f, 0.60f, 0.98f), Sleeve = new(0.63f, 0.01f, 0.36f, 0.98f);

    /// <summary>Places in the trousers' texture.</summary>
    public static readonly Vector4 Leg = new(0.01f, 0.01f, 0.68f, 0.98f), Seat = new(0.72f, 0.02f, 0.26f, 0.96f);

    /// <summary>
    /// Nine sections from below the stomach up to the neck, hence runsUp. At full quality 4 steps
    /// between neighbours give 8 * 4 + 1 = 33 rings of 37 vertices, the last repeating the first
    /// for the texture's seam.
    /// </summary>
    public static Garment Jersey(JerseyLook look, float breadth, ModelQuality quality) => new(
        new SoftPart(
        [
            new(RiderJoint.Stomach, new(0, -0.01f, 0), 0.168f, 0.142f, 1.02f, 1),
            new(RiderJoint.Stomach, new(0, 0.06f, 0), 0.163f, 0.136f, 0.96f, 0.96f),
            new(RiderJoint.Torso, new(0, 0, 0), 0.152f, 0.126f, 0.88f, 0.93f),
            new(RiderJoint.Torso, new(0, 0.11f, 0.002f), 0.166f, 0.132f, 0.90f, 1),
            new(RiderJoint.UpperBack, new(0, 0, 0.004f), 0.178f, 0.136f, 0.90f, 1.08f),
            new(RiderJoint.UpperBack, new(0, 0.062f, 0.002f), 0.174f, 0.124f, 0.91f, 1),
            new(RiderJoint.UpperBack, new(0, 0.108f, 0), 0.138f, 0.104f, 0.91f, 0.96f),
            new(RiderJoint.UpperBack, new(0, 0.142f, 0), 0.084f, 0.080f, 0.94f, 0.94f),
            new(RiderJoint.Neck, new(0, 0.030f, 0.002f), 0.064f, 0.066f, 0.94f, 0.94f),
        ], Steps(4, quality), Points(36, quality), 2.3f, runsUp: true, Body, look.Looseness, 1, breadth),
        Arm(RiderJoint.LeftShoulder, -1, look, breadth, quality),
        Arm(RiderJoint.RightShoulder, 1, look, breadth, quality));

    /// <summary>
    /// Listed from the shoulder down, so runsUp is false. The anchored first section keeps its
    /// place on the upper back while turning with the shoulder. shoulder + 1 relies on the next
    /// joint of the arm following directly in RiderJoint. The side, -1 or 1, mirrors the offsets
    /// and gives seeds 4 and 6, so the two sleeves fold differently.
    /// </summary>
    static SoftPart Arm(RiderJoint shoulder, int side, JerseyLook look, float breadth, ModelQuality quality) => new(
        [
            new(shoulder, new(side * 0.083f, 0.075f, 0.010f), 0.058f, 0.062f, Anchor: RiderJoint.UpperBack),
            new(shoulder, new(side * -0.012f, -0.022f, 0), 0.076f, 0.080f, 0.86f, 0.88f),
            new(shoulder, new(0, -0.105f, 0), 0.073f, 0.078f, 0.86f, 0.88f),
            new(shoulder, new(0, -0.200f, 0), 0.061f, 0.066f, 0.88f, 0.90f),
            new(shoulder + 1, new(0, -0.050f, -0.004f), 0.057f, 0.062f, 0.90f, 0.90f),
            new(shoulder + 1, new(0, -0.140f, 0), 0.050f, 0.052f, 0.90f, 0.90f),
            new(shoulder + 1, new(0, -0.222f, 0), 0.039f, 0.040f, 0.92f, 0.92f),
            new(shoulder + 1, new(0, -0.250f, 0), 0.031f, 0.031f, 0.92f, 0.92f),
        ], Steps(5, quality), Points(22, quality), 2.1f, runsUp: false, Sleeve, look.Looseness * 1.1f, side + 5, breadth);

    /// <summary>
    /// The seat starts almost closed below the hips and widens upwards. Its folds are 0.7 as deep
    /// as those of the legs.
    /// </summary>
    public static Garment Trousers(TrousersLook look, float breadth, ModelQuality quality) => new(
        new SoftPart(
        [
            new(RiderJoint.Hips, new(0, -0.112f, 0), 0.050f, 0.060f),
            new(RiderJoint.Hips, new(0, -0.090f, 0), 0.108f, 0.112f, 1.03f, 1),
            new(RiderJoint.Hips, new(0, -0.055f, 0), 0.145f, 0.134f, 1.05f, 1.02f),
            new(RiderJoint.Hips, new(0, -0.008f, 0), 0.160f, 0.136f, 1.04f, 1),
            new(RiderJoint.Hips, new(0, 0.040f, 0), 0.146f, 0.118f),
            new(RiderJoint.Hips, new(0, 0.070f, 0), 0.120f, 0.090f),
        ], Steps(2, quality), Points(32, quality), 2.3f, runsUp: true, Seat, look.Looseness * 0.7f, 2, breadth),
        Thigh(RiderJoint.LeftHip, -1, look, breadth, quality),
        Thigh(RiderJoint.RightHip, 1, look, breadth, quality));

    /// <summary>
    /// The first section is about a centimetre in half width, which all but closes the top of the
    /// leg. As in Arm, hip + 1 must be the next joint of the same leg; the seeds are 8 and 10.
    /// </summary>
    static SoftPart Thigh(RiderJoint hip, int side, TrousersLook look, float breadth, ModelQuality quality) => new(
        [
            new(hip, new(0, 0.088f, -0.012f), 0.012f, 0.014f),
            new(hip, new(0, 0.062f, -0.010f), 0.066f, 0.074f, 1.04f, 1.04f),
            new(hip, new(0, 0.010f, -0.004f), 0.094f, 0.108f, 1.04f, 1.04f),
            new(hip, new(0, -0.090f, 0), 0.098f, 0.112f),
            new(hip, new(0, -0.210f, 0), 0.090f, 0.100f, 0.97f, 0.97f),
            new(hip, new(0, -0.335f, 0.002f), 0.079f, 0.090f, 0.94f, 0.94f),
            new(hip + 1, new(0, -0.055f, 0.006f), 0.077f, 0.089f, 0.93f, 0.93f),
            new(hip + 1, new(0, -0.110f, -0.002f), 0.076f, 0.085f, 0.94f, 0.94f),
            new(hip + 1, new(0, -0.158f, -0.004f), 0.079f, 0.090f, 0.95f, 0.95f),
            new(hip + 1, new(0, -0.186f, -0.004f), 0.058f, 0.068f),
            new(hip + 1, new(0, -0.225f, -0.004f), 0.050f, 0.060f),
        ], Steps(5, quality), Points(24, quality), 2.15f, runsUp: false, Leg, look.Looseness, side + 9, breadth);

    /// <summary>
    /// Halves the rings below full quality, rounding down: 5 becomes 2. At least one step must
    /// remain, because SoftPart divides by it.
    /// </summary>
    static int Steps(int full, ModelQuality quality) => quality == ModelQuality.Full ? full : Math.Max(1, full / 2);

    /// <summary>
    /// Has no lower bound, so full must stay large enough for half of it to go round a limb: 22
    /// becomes 11.
    /// </summary>
    static int Points(int full, ModelQuality quality) => quality == ModelQuality.Full ? full : full / 2;
}
