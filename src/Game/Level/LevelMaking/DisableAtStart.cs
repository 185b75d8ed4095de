namespace Brackenride;

/// <summary>Hides its object when the level starts. Others may show it again.</summary>
public sealed class DisableAtStart : Component
{
    protected override void OnStart() => SceneObject.SetActive(false);
}
