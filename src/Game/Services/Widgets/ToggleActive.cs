namespace Brackenride;

/// <summary>Objects that come and go together.</summary>
public sealed class ToggleActive : Component
{
    public List<SceneObject> gameObjects = [];

    public void Show() => gameObjects.ForEach(CommonHelper.ShowObject);

    public void Hide() => gameObjects.ForEach(CommonHelper.HideObject);
}
