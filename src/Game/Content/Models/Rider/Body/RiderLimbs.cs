namespace Brackenride;

/// <summary>Gives a rider's body its weight: parts that notice what they hit while he rides, and that fall, tied together, when he crashes.</summary>
static class RiderLimbs
{
    /// <summary>
    /// Mass in kilograms; thickness, length and middle of the part in metres, as seen from its joint; what it hangs on, and how far it may swing from there.
    /// </summary>
    readonly record struct Limb(RiderJoint Joint, float Mass, float Radius, float Length, Vector3 Center,
        RiderJoint? HangsOn = null, float Swing = 0, float Twist = 0, int Axis = 1);

    static readonly Limb[] _limbs =
    [
        new(RiderJoint.Hips, 14, 0.11f, 0.32f, new(0, -0.02f, 0), Axis: 0),
        new(RiderJoint.Torso, 26, 0.13f, 0.40f, new(0, 0.15f, 0), RiderJoint.Hips, 35, 25),
        new(RiderJoint.Head, 6, 0.15f, 0.30f, Vector3.Zero, RiderJoint.Torso, 40, 45),
        new(RiderJoint.LeftShoulder, 3, 0.055f, 0.30f, new(0, -0.13f, 0), RiderJoint.Torso, 80, 50),
        new(RiderJoint.LeftArm, 2.5f, 0.045f, 0.32f, new(0, -0.15f, 0), RiderJoint.LeftShoulder),
        new(RiderJoint.RightShoulder, 3, 0.055f, 0.30f, new(0, -0.13f, 0), RiderJoint.Torso, 80, 50),
        new(RiderJoint.RightArm, 2.5f, 0.045f, 0.32f, new(0, -0.15f, 0), RiderJoint.RightShoulder),
        new(RiderJoint.LeftHip, 9, 0.085f, 0.46f, new(0, -0.20f, 0), RiderJoint.Hips, 55, 25),
        new(RiderJoint.LeftShin, 5, 0.060f, 0.54f, new(0, -0.24f, 0), RiderJoint.LeftHip),
        new(RiderJoint.RightHip, 9, 0.085f, 0.46f, new(0, -0.20f, 0), RiderJoint.Hips, 55, 25),
        new(RiderJoint.RightShin, 5, 0.060f, 0.54f, new(0, -0.24f, 0), RiderJoint.RightHip),
    ];

    public static void Add(RiderRig rig)
    {
        foreach (var limb in _limbs)
        {
            var part = rig[limb.Joint].SceneObject;
            part.AddComponent<Rigidbody>(b => (b.Mass, b.CenterOfMass, b.IsKinematic, b.AngularDrag) = (limb.Mass, limb.Center, true, 2));
            part.AddComponent<CapsuleCollider>(c => (c.Radius, c.Height, c.Center, c.Axis, c.IsTrigger) =
                (limb.Radius, limb.Length, limb.Center, limb.Axis, true));
            if (limb.HangsOn is { } joint) Tie(part, rig[joint].GetComponent<Rigidbody>()!, limb);
        }

        foreach (var joint in (ReadOnlySpan<RiderJoint>)[RiderJoint.Head, RiderJoint.Torso]) rig[joint].SceneObject.AddComponent<BodyPartCollisionDetector>();
        foreach (var joint in (ReadOnlySpan<RiderJoint>)[RiderJoint.LeftShoulder, RiderJoint.RightShoulder])
        {
            rig[joint].SceneObject.AddComponent<BodyPartCollisionDetector>();
            rig[joint].SceneObject.AddComponent<ToggleCharacterBodyColliderDependingOnSpeed>();
        }
    }

    /// <summary>Limbs are tied as they are at the moment of the crash: knees and elbows are bent then, and open farther than they close.</summary>
    static void Tie(SceneObject part, Rigidbody to, Limb limb)
    {
        const float opens = 85, closes = 40;
        if (limb.Swing > 0) part.AddComponent<BallJoint>(j => (j.Enabled, j.ConnectedBody, j.SwingLimit, j.TwistLimit) = (false, to, limb.Swing, limb.Twist));
        else
        {
            var isKnee = limb.Joint is RiderJoint.LeftShin or RiderJoint.RightShin;
            part.AddComponent<HingeJoint>(j => (j.Enabled, j.ConnectedBody, j.MinAngle, j.MaxAngle) =
                (false, to, isKnee ? -opens : -closes, isKnee ? closes : opens));
        }
    }
}
