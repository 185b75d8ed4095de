namespace Brackenride;

/// <summary>Where a joint is and how it is turned, in the rider's own frame.</summary>
readonly record struct JointPose(Vector3 Position, Quaternion Rotation)
{
    public Vector3 At(Vector3 local) => Position + Vector3.Transform(local, Rotation);
}
