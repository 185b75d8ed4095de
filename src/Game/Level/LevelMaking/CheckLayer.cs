namespace Brackenride;

/// <summary>Tells the log on which layer its object is: what meets it depends on that.</summary>
public sealed class CheckLayer : Component
{
    public void Check() => Log.Info($"{SceneObject.Layer} is the layer of '{SceneObject}'.");
}
