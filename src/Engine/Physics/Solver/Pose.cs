namespace Brackenride.Engine;

/// <summary>Where an object lies and how it is turned, relative to its parent.</summary>
readonly record struct Pose(Vector3 Position, Quaternion Rotation)
{
    public static Pose Of(Transform transform) => new(transform.LocalPosition, transform.LocalRotation);
}
