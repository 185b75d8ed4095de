namespace Brackenride;

/// <summary>Puts up one of several boards.</summary>
public sealed class RandomBoard : Component
{
    public SceneObject[] objs = [];

    protected override void OnStart()
    {
        if (objs.Length > 0) objs.GetRandomElement()!.SetActive(true);
    }
}
