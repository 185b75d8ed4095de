namespace Brackenride.Engine;

/// <summary>A thing in a scene: a name, a place and the components that make it what it is.</summary>
public sealed class SceneObject : EngineObject
{
    static readonly List<Component> _toRefresh = [];

    readonly List<Component> _components = [];
    List<EngineObject>? _owned;
    bool _isSwitchedOn;

    /// <summary>Makes an object in the scene that is being built, or else in the active scene.</summary>
    public SceneObject(string name, Transform? parent = null, bool active = true) : this(name, new Transform(), parent, active) { }

    /// <summary>For transforms of another kind, such as those of the interface.</summary>
    public SceneObject(string name, Transform transform, Transform? parent, bool active)
    {
        Name = name;
        _isSwitchedOn = active;
        Transform = transform;
        Transform.Attach(this);
        _components.Add(Transform);
        Scene = parent?.SceneObject.Scene ?? Scenes.Target;
        if (parent is null) Scene.Add(this);
        else Transform.SetParent(parent, keepWorldPose: false);
        Transform.Refresh();
    }

    public string Name { get; set; }

    public string Tag { get; set; } = "Untagged";

    /// <summary>0 to 31; rays, cameras and collisions choose by it.</summary>
    public int Layer { get; set; }

    public Transform Transform { get; }

    public Scene Scene { get; internal set; }

    /// <summary>The object's own switch; it takes part in the game only while its ancestors are on too.</summary>
    public bool IsSwitchedOn => _isSwitchedOn;

    public bool IsActive => _isSwitchedOn && !IsDestroyed && (Transform.Parent is { } parent ? parent.SceneObject.IsActive : Scene.IsAwake);

    public IReadOnlyList<Component> Components => _components;

    /// <summary>For what runs in every frame: going through a list itself makes no garbage.</summary>
    internal List<Component> ComponentList => _components;

    /// <summary>Goes up whenever a component comes or goes.</summary>
    internal int ComponentsVersion { get; private set; }

    public void SetActive(bool active)
    {
        if (_isSwitchedOn == active || IsDestroyed) return;
        _isSwitchedOn = active;
        RefreshBranch();
    }

    public T AddComponent<T>() where T : Component, new() => AddComponent<T>(null);

    /// <summary>The set-up runs before the component's creation hook, which can then rely on the values given there.</summary>
    public T AddComponent<T>(Action<T>? setUp) where T : Component, new()
    {
        var component = new T();
        component.Attach(this);
        _components.Add(component);
        ComponentsVersion++;
        setUp?.Invoke(component);
        component.Refresh();
        return component;
    }

    public T GetOrAddComponent<T>() where T : Component, new() => GetComponent<T>() ?? AddComponent<T>();

    public T? GetComponent<T>() where T : class
    {
        foreach (var component in _components)
            if (component is T { } found && !component.IsDestroyed) return found;
        return null;
    }

    public void GetComponents<T>(List<T> into) where T : class
    {
        foreach (var component in _components)
            if (component is T { } found && !component.IsDestroyed) into.Add(found);
    }

    /// <summary>Looks at the object itself first, then at its ancestors.</summary>
    public T? GetComponentInParent<T>(bool includeInactive = false) where T : class
    {
        for (var at = Transform; at is not null; at = at.Parent)
            if ((includeInactive || at.SceneObject.IsActive) && at.SceneObject.GetComponent<T>() is { } found) return found;
        return null;
    }

    /// <summary>Looks at the object itself first, then below it, depth first.</summary>
    public T? GetComponentInChildren<T>(bool includeInactive = false) where T : class
    {
        if (!includeInactive && !IsActive) return null;
        if (GetComponent<T>() is { } own) return own;
        for (var i = 0; i < Transform.ChildCount; i++)
            if (Transform.GetChild(i).SceneObject.GetComponentInChildren<T>(includeInactive) is { } found) return found;
        return null;
    }

    public List<T> GetComponentsInChildren<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        GetComponentsInChildren(found, includeInactive);
        return found;
    }

    public void GetComponentsInChildren<T>(List<T> into, bool includeInactive = false) where T : class
    {
        if (!includeInactive && !IsActive) return;
        GetComponents(into);
        for (var i = 0; i < Transform.ChildCount; i++)
            Transform.GetChild(i).SceneObject.GetComponentsInChildren(into, includeInactive);
    }

    public void SetLayerOfBranch(int layer)
    {
        Layer = layer;
        for (var i = 0; i < Transform.ChildCount; i++) Transform.GetChild(i).SceneObject.SetLayerOfBranch(layer);
    }

    /// <summary>Makes a mesh, texture or material that was made at run time go with this object.</summary>
    public T Own<T>(T asset) where T : EngineObject
    {
        (_owned ??= []).Add(asset);
        return asset;
    }

    /// <summary>Lets the object outlive scene loads.</summary>
    public void KeepAcrossLoads()
    {
        Transform.SetParent(null);
        MoveTo(Scenes.Persistent);
    }

    public override void DestroyNow()
    {
        if (IsDestroyed) return;
        EndBranch();
        Transform.Leave();
    }

    /// <summary>Its name behind those of all that it belongs to.</summary>
    public override string ToString() => Transform.Parent is { } parent ? $"{parent.SceneObject}/{Name}" : Name;

    internal void MoveTo(Scene scene)
    {
        if (Scene == scene) return;
        if (Transform.Parent is null)
        {
            Scene.Remove(this);
            scene.Add(this);
        }
        SetScene(scene);
        RefreshBranch();
    }

    internal void Detach(Component component)
    {
        _components.Remove(component);
        ComponentsVersion++;
    }

    /// <summary>Parents come to life before their children, and everything in the order in which it was added.</summary>
    internal void RefreshBranch()
    {
        if (!Scene.IsAwake) return;
        // Listed first, because whoever wakes may move or destroy others of the branch.
        var from = _toRefresh.Count;
        GetComponentsInChildren(_toRefresh, includeInactive: true);
        var to = _toRefresh.Count;
        for (var i = from; i < to; i++) _toRefresh[i].Refresh();
        _toRefresh.RemoveRange(from, to - from);
    }

    void EndBranch()
    {
        if (IsDestroyed) return;
        EndParts();
        IsDestroyed = true;
        EndParts(); // some make new ones as they go
        if (Transform.Parent is null) Scene.Remove(this);
        if (_owned is not null) foreach (var asset in _owned) asset.DestroyNow();
    }

    /// <summary>The last first: whatever came later may lean on what was there before.</summary>
    void EndParts()
    {
        for (var i = Transform.ChildCount - 1; i >= 0; i--)
            if (i < Transform.ChildCount) Transform.GetChild(i).SceneObject.EndBranch();
        for (var i = _components.Count - 1; i >= 0; i--)
            if (i < _components.Count) _components[i].End();
    }

    void SetScene(Scene scene)
    {
        Scene = scene;
        for (var i = 0; i < Transform.ChildCount; i++) Transform.GetChild(i).SceneObject.SetScene(scene);
    }
}
