using Jitter2.Dynamics;

namespace Brackenride.Engine;

/// <summary>Two library bodies that are about to be tied, and how the second, the joint's own, lies in the world.</summary>
readonly record struct JointPlace(RigidBody First, RigidBody Second, Vector3 Position, Vector3 Anchor, Quaternion Rotation)
{
    public Vector3 ToWorld(Vector3 ownAxis) => Vector3.Transform(ownAxis, Rotation);
}
