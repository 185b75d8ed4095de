/*
 * Copies the turn, the place or both from another transform in each frame and adds a fixed offset;
 * while that transform doesn't exist, it stays as it is.
 */
namespace Brackenride;

/// <summary>Keeps to another part's turn or place without hanging on it.</summary>
public sealed class FollowTransformValues : Component
{
    public Transform? FollowTransform;

    /// <summary>Degrees and metres.</summary>
    public Vector3 RotationOffset, PositionOffset;

    public bool IsLocal = true, FollowPosition, FollowRotation = true;

    protected override void OnUpdate()
    {
        if (!FollowTransform.Exists()) return;
        if (FollowRotation)
        {
            // Local angles count from each one's own parent, so the two look alike in the world
            // only if their parents are turned alike.
            if (IsLocal) Transform.LocalEulerAngles = FollowTransform.LocalEulerAngles + RotationOffset;
            else Transform.EulerAngles = FollowTransform.EulerAngles + RotationOffset;
        }
        if (!FollowPosition) return;
        if (IsLocal) Transform.LocalPosition = FollowTransform.LocalPosition + PositionOffset;
        else Transform.Position = FollowTransform.Position + PositionOffset;
    }
}
