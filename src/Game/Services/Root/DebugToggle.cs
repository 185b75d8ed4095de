namespace Brackenride;

/// <summary>Takes what only developers should see off the page, unless <see cref="TF_SETUP.isHack"/> is on.</summary>
public sealed class DebugToggle : Component
{
    protected override void OnCreate()
    {
        if (TF_SETUP.Ins is not { isHack: true }) SceneObject.Destroy();
    }
}
