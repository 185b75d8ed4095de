namespace Brackenride.Engine;

/// <summary>A set of objects that comes and goes as a whole: the menu, a level, the game's controllers.</summary>
public sealed class Scene
{
    internal Scene(string name, int buildIndex, bool awake)
    {
        Name = name;
        BuildIndex = buildIndex;
        IsAwake = awake;
    }

    public string Name { get; }

    /// <summary>The scene's number among those that were registered with one; -1 for levels and the persistent scene.</summary>
    public int BuildIndex { get; }

    public bool IsLoaded { get; internal set; }

    /// <summary>While a scene is being built its objects sleep, so that each finds the others complete when it is created.</summary>
    internal bool IsAwake { get; set; }

    internal List<SceneObject> Roots { get; private set; } = [];

    internal void Add(SceneObject root)
    {
        // Parting what was destroyed from its parent doesn't bring it back.
        if (!root.IsDestroyed) Roots.Add(root);
    }

    internal void Remove(SceneObject root) => Roots.Remove(root);

    internal void WakeUp()
    {
        IsAwake = true;
        // Some leave for the persistent scene as soon as they wake.
        foreach (var root in Roots.ToArray())
            if (!root.IsDestroyed) root.RefreshBranch();
        IsLoaded = true;
    }

    internal void Unload()
    {
        while (Roots.Count > 0) Roots[^1].DestroyNow();
        IsLoaded = false;
        IsAwake = false;
    }
}
