namespace Brackenride.Engine;

/// <summary>
/// A recipe for an object with all that hangs below it. Its components come to life only when the whole is complete.
/// Below an interface element, it makes another.
/// </summary>
public sealed class Template(string name, Action<SceneObject> build)
{
    public string Name { get; } = name;

    public SceneObject Instantiate(Transform? parent = null, bool active = true) => Instantiate(Vector3.Zero, Quaternion.Identity, parent, active);

    /// <summary>The pose is local when there is a parent.</summary>
    public SceneObject Instantiate(Vector3 position, Quaternion rotation, Transform? parent = null, bool active = true)
    {
        var root = new SceneObject(Name, parent is RectTransform ? new RectTransform() : new Transform(), parent, active: false);
        root.Transform.LocalPosition = position;
        root.Transform.LocalRotation = rotation;
        build(root);
        if (active) root.SetActive(true);
        return root;
    }
}
