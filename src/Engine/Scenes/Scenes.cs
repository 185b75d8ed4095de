namespace Brackenride.Engine;

/// <summary>
/// Which scenes there are and which are loaded. Loads and unloads queue and run between frames, one after the other:
/// what was asked to go is gone before what comes next is made.
/// </summary>
public static class Scenes
{
    static readonly Dictionary<string, (int BuildIndex, Action Build)> _recipes = [];
    static readonly Queue<SceneOperation> _queue = new();
    static readonly List<Scene> _loaded = [];
    static Scene? _building;

    /// <summary>Where objects live that outlive every load.</summary>
    public static Scene Persistent { get; private set; } = new("Persistent", -1, awake: true);

    /// <summary>Where new objects without a parent go: the first scene that is loaded, else the persistent one.</summary>
    public static Scene Active { get; private set; } = Persistent;

    public static IReadOnlyList<Scene> Loaded => _loaded;

    public static bool IsBusy => _queue.Count > 0;

    internal static Scene Target => _building ?? Active;

    /// <summary>Names a scene and says what is in it. Base scenes have a number too.</summary>
    public static void Register(string name, Action build, int buildIndex = -1) => _recipes[name] = (buildIndex, build);

    public static SceneOperation Load(string name, SceneLoad mode = SceneLoad.Additive)
    {
        if (!_recipes.ContainsKey(name)) throw new ArgumentException($"There is no scene named '{name}'.");
        return Enqueue(new SceneOperation(name, mode));
    }

    public static SceneOperation Load(int buildIndex, SceneLoad mode = SceneLoad.Additive) => Load(NameOf(buildIndex), mode);

    public static SceneOperation Unload(Scene scene) =>
        scene != Persistent ? Enqueue(new SceneOperation(scene)) : throw new ArgumentException("What outlives every load can't be unloaded.");

    /// <summary>Unloads what a load brings in, also when it has yet to run.</summary>
    public static SceneOperation Undo(SceneOperation load) => Enqueue(new SceneOperation(load));

    public static Scene? Find(string name) => _loaded.Find(s => s.Name == name);

    public static string NameOf(int buildIndex)
    {
        foreach (var (name, recipe) in _recipes)
            if (recipe.BuildIndex == buildIndex) return name;
        throw new ArgumentException($"There is no scene with the number {buildIndex}.");
    }

    /// <summary>The first active component of a type in the loaded scenes, in their order.</summary>
    public static T? FindFirst<T>() where T : class
    {
        foreach (var root in Persistent.Roots)
            if (root.GetComponentInChildren<T>() is { } found) return found;
        foreach (var scene in _loaded)
            foreach (var root in scene.Roots)
                if (root.GetComponentInChildren<T>() is { } found) return found;
        return null;
    }

    public static List<T> FindAll<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        foreach (var root in Persistent.Roots) root.GetComponentsInChildren(found, includeInactive);
        foreach (var scene in _loaded)
            foreach (var root in scene.Roots) root.GetComponentsInChildren(found, includeInactive);
        return found;
    }

    static SceneOperation Enqueue(SceneOperation operation)
    {
        _queue.Enqueue(operation);
        return operation;
    }

    /// <summary>Runs the operations that are due. One that holds its activation back also holds back those behind it.</summary>
    internal static void RunQueue()
    {
        while (_queue.TryPeek(out var operation) && operation.AllowActivation)
        {
            if (operation.Leaving is { } leaving) Remove(leaving);
            else Add(operation);
            _queue.Dequeue();
            operation.Finish();
        }
    }

    internal static void Reset()
    {
        foreach (var scene in _loaded.ToArray()) Remove(scene);
        Persistent.Unload();
        Persistent = new Scene("Persistent", -1, awake: true);
        Active = Persistent;
        _queue.Clear();
        _recipes.Clear();
        _building = null;
    }

    static void Add(SceneOperation operation)
    {
        var recipe = _recipes[operation.Name];
        if (operation.Mode == SceneLoad.Single)
            foreach (var old in _loaded.ToArray()) Remove(old);

        var scene = new Scene(operation.Name, recipe.BuildIndex, awake: false);
        _loaded.Add(scene);
        if (Active == Persistent) Active = scene;
        _building = scene;
        try { recipe.Build(); }
        catch (Exception error) { Log.Exception(error, $"Scene '{operation.Name}' could not be built"); }
        finally { _building = null; }
        scene.WakeUp();
        operation.Scene = scene;
    }

    static void Remove(Scene scene)
    {
        scene.Unload();
        _loaded.Remove(scene);
        if (Active == scene) Active = _loaded.Count > 0 ? _loaded[0] : Persistent;
    }
}
