namespace Brackenride;

/// <summary>For notes and measures that lie about in a level while it is laid out: they are gone as soon as it comes in.</summary>
public sealed class DeleteOnAwake : Component
{
    protected override void OnCreate() => SceneObject.Destroy();
}
