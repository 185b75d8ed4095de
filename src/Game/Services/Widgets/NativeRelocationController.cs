namespace Brackenride;

/// <summary>Hides the places that native ads would take, as long as there are none.</summary>
public sealed class NativeRelocationController : SingletonMono<NativeRelocationController>
{
    public List<SceneObject> NativeObjects = [];

    /// <summary>There is nothing to show.</summary>
    public bool ShowId(string id) => false;

    protected override void Init() => NativeObjects.ForEach(CommonHelper.HideObject);
}
