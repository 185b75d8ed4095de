namespace Brackenride;

/// <summary>Marks a page for those who make the game: players never see it.</summary>
public sealed class DevVersionCanvas : Component
{
    protected override void OnCreate() => SceneObject.SetActive(false);
}
