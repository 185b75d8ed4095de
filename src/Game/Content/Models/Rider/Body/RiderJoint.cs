namespace Brackenride;

/// <summary>The joints of a rider, parents before their children. Left is -x.</summary>
public enum RiderJoint
{
    Hips, Stomach, Torso, UpperBack, Neck, Head,
    LeftShoulder, LeftArm, LeftHand, RightShoulder, RightArm, RightHand,
    LeftHip, LeftShin, LeftFoot, RightHip, RightShin, RightFoot,
}
