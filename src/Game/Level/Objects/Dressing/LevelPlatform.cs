namespace Brackenride;

/// <summary>The spot of a stand: one at a time stands on it.</summary>
public sealed class LevelPlatform : Component
{
    LevelPlatformInstance? currentPlatform;

    /// <param name="active">Otherwise the spot stays empty.</param>
    /// <param name="showSupport">Where the ground is level with the stand, nothing needs to hold it.</param>
    public void SetPlatform(bool active, Template? platform, bool showSupport)
    {
        currentPlatform.IfExists()?.SceneObject.DestroyNow();
        currentPlatform = active ? platform?.Instantiate(Transform).GetComponent<LevelPlatformInstance>() : null;
        currentPlatform?.Transform.SetLocalPose(Vector3.Zero, Quaternion.Identity);
        currentPlatform?.SetSupport(showSupport);
    }
}
