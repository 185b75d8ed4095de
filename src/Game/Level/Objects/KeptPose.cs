namespace Brackenride;

/// <summary>How a part of a level lay when the level began, so that a respawn can put it back.</summary>
readonly struct KeptPose(Transform part)
{
    readonly Vector3 _position = part.LocalPosition;
    readonly Quaternion _rotation = part.LocalRotation;

    public void Restore()
    {
        if (part.Exists()) part.SetLocalPose(_position, _rotation);
    }
}
