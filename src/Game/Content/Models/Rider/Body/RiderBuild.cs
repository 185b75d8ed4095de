namespace Brackenride;

/// <summary>
/// The rider's bones. When he stands upright with hanging arms, all joints look the same way as he does: x right, y up, z forward.
/// He is drawn 1.75 m tall on the bike's drawing and shrinks with it.
/// </summary>
static class RiderBuild
{
    public static readonly float Scale = BikeDrawing.Scale;

    public static readonly int JointCount = Enum.GetValues<RiderJoint>().Length;

    public static readonly float Waist = 0.17f * Scale, Chest = 0.20f * Scale, Collar = 0.155f * Scale, Neck = 0.165f * Scale;
    public static readonly float UpperArm = 0.285f * Scale, Forearm = 0.265f * Scale, Thigh = 0.43f * Scale, Shin = 0.435f * Scale;

    /// <summary>Name, parent and place below the parent of each joint.</summary>
    public static readonly (string Name, RiderJoint? Parent, Vector3 Offset)[] Joints =
    [
        ("Spine.001", null, Vector3.Zero),
        ("Spine.002", RiderJoint.Hips, Vector3.Zero),
        ("Spine.003", RiderJoint.Stomach, new(0, Waist, 0)),
        ("Spine.004", RiderJoint.Torso, new(0, Chest, 0)),
        ("Neck", RiderJoint.UpperBack, new(0, Collar, 0)),
        ("Head", RiderJoint.Neck, new(0, Neck, 0.02f * Scale)),
        ("L.Shoulder", RiderJoint.UpperBack, new Vector3(-0.158f, 0.085f, 0.015f) * Scale),
        ("L.Arm", RiderJoint.LeftShoulder, new(0, -UpperArm, 0)),
        ("L.Hand", RiderJoint.LeftArm, new(0, -Forearm, 0)),
        ("R.Shoulder", RiderJoint.UpperBack, new Vector3(0.158f, 0.085f, 0.015f) * Scale),
        ("R.Arm", RiderJoint.RightShoulder, new(0, -UpperArm, 0)),
        ("R.Hand", RiderJoint.RightArm, new(0, -Forearm, 0)),
        ("L.Hip", RiderJoint.Hips, new Vector3(-0.088f, -0.045f, 0.015f) * Scale),
        ("L.Shin", RiderJoint.LeftHip, new(0, -Thigh, 0)),
        ("L.Foot", RiderJoint.LeftShin, new(0, -Shin, 0)),
        ("R.Hip", RiderJoint.Hips, new Vector3(0.088f, -0.045f, 0.015f) * Scale),
        ("R.Shin", RiderJoint.RightHip, new(0, -Thigh, 0)),
        ("R.Foot", RiderJoint.RightShin, new(0, -Shin, 0)),
    ];

    /// <summary>The wrist as seen from the middle of the grip that the hand holds, for the right hand.</summary>
    public static readonly Vector3 WristFromGrip = new Vector3(-0.006f, 0.045f, -0.088f) * Scale;

    /// <summary>The ankle as seen from the middle of the peg that the foot stands on.</summary>
    public static readonly Vector3 AnkleFromPeg = new Vector3(0, 0.112f, -0.055f) * Scale;
}
