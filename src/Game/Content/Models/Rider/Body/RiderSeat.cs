namespace Brackenride;

/// <summary>How a rider sits on any bike, as seen from its seat: he stands a little on the pegs, with a low and ready back.</summary>
static class RiderSeat
{
    static readonly Vector3 _seat = BikeDrawing.InBody(BikeDrawing.Seat);

    public static readonly Vector3 IdleHips = FromSeat(new(0, 1.165f, -0.345f));
    public static readonly Vector3 ForwardHips = FromSeat(new(0, 1.180f, -0.200f));
    public static readonly Vector3 BackwardHips = FromSeat(new(0, 1.090f, -0.560f));

    /// <summary>Metres that the hips can sink until the saddle stops them, and rise until the knees are nearly straight.</summary>
    const float RoomBelow = 0.08f, RoomAbove = 0.14f;

    /// <summary>Degrees that waist and chest lean forward.</summary>
    public const float LowerLean = 30, UpperLean = 50;

    public static Vector3 Leaning(float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees / Vectors.DegreesPerRadian);
        return new Vector3(0, cos, sin);
    }

    /// <summary>What a joint of his back points to while he leans neither way, a good arm's length above it.</summary>
    public static Vector3 AimPoint(RiderJoint joint)
    {
        const float distance = 0.8f;
        return joint == RiderJoint.Stomach
            ? IdleHips + Leaning(LowerLean) * distance
            : IdleHips + Leaning(LowerLean) * RiderBuild.Waist + Leaning(UpperLean) * distance;
    }

    public static RiderPose Pose() => new()
    {
        Hips = IdleHips,
        LowerBack = Leaning(LowerLean),
        UpperBack = Leaning(UpperLean),
        LeftGrip = Spot(BikeDrawing.Grip, -1),
        RightGrip = Spot(BikeDrawing.Grip, 1),
        LeftPeg = Spot(BikeDrawing.Peg, -1),
        RightPeg = Spot(BikeDrawing.Peg, 1),
    };

    /// <summary>Where the hips really get to when the ride throws them up or down: soft at first, then no further.</summary>
    public static float HipHeight(float thrownTo)
    {
        var off = thrownTo - IdleHips.Y;
        var room = off < 0 ? RoomBelow : RoomAbove;
        return IdleHips.Y + room * MathF.Tanh(off / room);
    }

    static Vector3 FromSeat(Vector3 drawn) => BikeDrawing.InBody(drawn) - _seat;

    static JointPose Spot(Vector3 drawn, int side) => new(FromSeat(drawn * new Vector3(side, 1, 1)), Quaternion.Identity);
}
