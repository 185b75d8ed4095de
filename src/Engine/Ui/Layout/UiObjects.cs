namespace Brackenride.Engine;

/// <summary>Makes interface elements: scene objects whose place is a rectangle.</summary>
public static class UiObjects
{
    /// <summary>A layer over the whole window.</summary>
    public static Canvas NewCanvas(string name, int sortOrder = 0, Transform? parent = null) =>
        new SceneObject(name, new RectTransform(), parent, active: true).AddComponent<Canvas>(c => c.SortOrder = sortOrder);

    /// <summary>The place of an element that carries the component.</summary>
    public static RectTransform Rect(this Component component) => (RectTransform)component.Transform;

    public static RectTransform NewChild(this RectTransform parent, string name, bool active = true) =>
        (RectTransform)new SceneObject(name, new RectTransform(), parent, active).Transform;

    public static T NewChild<T>(this RectTransform parent, string name, Action<T>? setUp = null) where T : Component, new() =>
        parent.NewChild(name).SceneObject.AddComponent(setUp);
}
