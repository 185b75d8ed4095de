namespace Brackenride;

/// <summary>
/// Works out all joints of a rider on a bike from what leads him: his hips, the lean of his back, where he looks, and what hands and feet hold on to.
/// </summary>
sealed class RiderPose
{
    /// <summary>Limbs never stretch out fully: they would snap when they bend again.</summary>
    const float LongestReach = 0.995f;

    /// <summary>Degrees that the upper back is rounder than the lower one.</summary>
    const float RoundBack = 12;

    public readonly JointPose[] Joints = new JointPose[RiderBuild.JointCount];

    public Vector3 Hips;

    /// <summary>The ways in which waist and chest lie above what is below them.</summary>
    public Vector3 LowerBack = Vector3.UnitY, UpperBack = Vector3.UnitY;
    public Quaternion Gaze = Quaternion.Identity;

    /// <summary>Degrees that the shoulders are turned to the right.</summary>
    public float Twist;
    public JointPose LeftGrip, RightGrip, LeftPeg, RightPeg;

    /// <summary>How often the hips may give way until hands and feet all get to where they belong.</summary>
    const int MostTries = 4;

    /// <summary>How far the knees point outwards for each unit that they point forwards.</summary>
    public float KneesOut = 0.22f;

    JointPose this[RiderJoint joint] { get => Joints[(int)joint]; set => Joints[(int)joint] = value; }

    public void Solve()
    {
        var hips = Hips;
        PlaceBody(hips);
        for (var i = 0; i < MostTries && Pull() is var pull && pull != Vector3.Zero; i++) PlaceBody(hips += pull);

        Reach(RiderJoint.LeftHip, Foot(LeftPeg), RiderBuild.Thigh, RiderBuild.Shin, new Vector3(-KneesOut, 0.25f, 1), 1);
        Reach(RiderJoint.RightHip, Foot(RightPeg), RiderBuild.Thigh, RiderBuild.Shin, new Vector3(KneesOut, 0.25f, 1), 1);
        Reach(RiderJoint.LeftShoulder, Hand(LeftGrip, -1), RiderBuild.UpperArm, RiderBuild.Forearm, new Vector3(-0.8f, -0.05f, -0.55f), -1);
        Reach(RiderJoint.RightShoulder, Hand(RightGrip, 1), RiderBuild.UpperArm, RiderBuild.Forearm, new Vector3(0.8f, -0.05f, -0.55f), -1);
    }

    /// <summary>Gives a rider's joints this pose.</summary>
    public void ApplyTo(Transform[] joints)
    {
        for (var i = 0; i < joints.Length; i++)
        {
            var at = Joints[i];
            if (RiderBuild.Joints[i].Parent is { } parent)
            {
                var above = Joints[(int)parent];
                var back = Quaternion.Inverse(above.Rotation);
                joints[i].SetLocalPose(Vector3.Transform(at.Position - above.Position, back), back * at.Rotation);
            }
            else joints[i].SetLocalPose(at.Position, at.Rotation);
        }
    }

    void PlaceBody(Vector3 hips)
    {
        var stomach = Rotations.FromTo(Vector3.UnitY, LowerBack) * Rotations.Euler(0, Twist / 2, 0);
        var torso = Rotations.FromTo(Vector3.UnitY, UpperBack) * Rotations.Euler(0, Twist, 0);
        this[RiderJoint.Hips] = new JointPose(hips, Quaternion.Slerp(Quaternion.Identity, stomach, 0.6f));
        Hang(RiderJoint.Stomach, stomach);
        Hang(RiderJoint.Torso, torso);
        Hang(RiderJoint.UpperBack, torso * Rotations.Euler(RoundBack, 0, 0));
        Hang(RiderJoint.Neck, Quaternion.Slerp(this[RiderJoint.UpperBack].Rotation, Gaze, 0.6f));
        Hang(RiderJoint.Head, Gaze);
    }

    /// <summary>The way that the body has to go for the limb that is farthest from its hold.</summary>
    Vector3 Pull()
    {
        Vector3 most = default;
        Try(RiderJoint.LeftShoulder, Hand(LeftGrip, -1), RiderBuild.UpperArm + RiderBuild.Forearm);
        Try(RiderJoint.RightShoulder, Hand(RightGrip, 1), RiderBuild.UpperArm + RiderBuild.Forearm);
        Try(RiderJoint.LeftHip, Foot(LeftPeg), RiderBuild.Thigh + RiderBuild.Shin);
        Try(RiderJoint.RightHip, Foot(RightPeg), RiderBuild.Thigh + RiderBuild.Shin);
        return most with { X = 0 };

        void Try(RiderJoint root, JointPose hold, float length)
        {
            var way = hold.Position - Root(root);
            var missing = way.Length() - length * LongestReach;
            if (missing > 0 && missing * missing > most.LengthSquared()) most = way.Normalised() * (missing * 1.05f);
        }
    }

    Vector3 Root(RiderJoint limb)
    {
        var (_, parent, offset) = RiderBuild.Joints[(int)limb];
        return this[parent!.Value].At(offset);
    }

    static JointPose Foot(JointPose peg) => new(peg.At(RiderBuild.AnkleFromPeg), peg.Rotation);

    static JointPose Hand(JointPose grip, int side) => new(grip.At(RiderBuild.WristFromGrip * new Vector3(side, 1, 1)), grip.Rotation);

    void Hang(RiderJoint joint, Quaternion rotation)
    {
        var (_, parent, offset) = RiderBuild.Joints[(int)joint];
        this[joint] = new JointPose(this[parent!.Value].At(offset), rotation);
    }

    /// <summary>
    /// Bends a limb of two bones so that its end gets to the target, with the middle joint towards the pole. Knees open forwards (1), elbows backwards (-1).
    /// </summary>
    void Reach(RiderJoint root, JointPose target, float upper, float lower, Vector3 pole, int opening)
    {
        var start = Root(root);
        var way = target.Position - start;
        var length = Math.Clamp(way.Length(), 0.05f, (upper + lower) * LongestReach);
        way = way.Normalised();
        if (way == Vector3.Zero) way = -Vector3.UnitY;

        var along = (upper * upper - lower * lower + length * length) / (2 * length);
        var out_ = Vectors.ProjectOnPlane(pole, way).Normalised();
        var middle = start + way * along + out_ * MathF.Sqrt(MathF.Max(0, upper * upper - along * along));
        var end = start + way * length;

        this[root] = new JointPose(start, Rotations.Look(Vectors.ProjectOnPlane(out_ * opening, middle - start), start - middle));
        this[root + 1] = new JointPose(middle, Rotations.Look(Vectors.ProjectOnPlane(out_ * opening, end - middle), middle - end));
        this[root + 2] = target with { Position = end };
    }
}
