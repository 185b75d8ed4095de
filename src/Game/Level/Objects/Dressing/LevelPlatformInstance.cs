namespace Brackenride;

/// <summary>A stand for those who watch, and what holds it.</summary>
public sealed class LevelPlatformInstance : Component
{
    public SceneObject? SupportStructure;

    public void SetSupport(bool isShown) => SupportStructure?.SetActive(isShown);
}
