namespace Brackenride.Engine;

/// <summary>
/// Which scenes there are and which are loaded. Loads and unloads queue and run between frames, one after the other:
/// what was asked to go is gone before what comes next is made. What can go at once is not even drawn in the frame that it was asked to go in.
/// </summary>
public static class Scenes
{
    static readonly Dictionary<string, Recipe> _recipes = [];
    static readonly Queue<SceneOperation> _queue = new();
    static readonly List<Scene> _loaded = [];
    static readonly Listeners<Scene> _sceneLoaded = new();

    readonly record struct Recipe(Action Build, int BuildIndex, bool IsMadeAside);

    /// <summary>Where objects live that outlive every load.</summary>
    public static Scene Persistent { get; private set; } = new("Persistent", -1, awake: true);

    /// <summary>Where new objects without a parent go: the first scene that is loaded, else the persistent one.</summary>
    public static Scene Active { get; private set; } = Persistent;

    public static IReadOnlyList<Scene> Loaded => _loaded;

    public static bool IsBusy => _queue.Count > 0;

    /// <summary>A scene has come in, and all in it has awoken.</summary>
    public static event Action<Scene> SceneLoaded { add => _sceneLoaded.Add(value); remove => _sceneLoaded.Remove(value); }

    /// <summary>
    /// How much of the scene that is being made is done, 0 to 1.
    /// Its recipe says so from time to time, and is stopped there when nobody wants the scene any more.
    /// </summary>
    public static float BuildProgress { set => SceneBuild.Current?.Share = value; }

    internal static Scene Target => SceneBuild.Current?.Scene ?? Active;

    /// <summary>
    /// Whether scenes can be made while frames go on. Where nobody watches, they come in between two frames, so that each run is like the last.
    /// </summary>
    internal static bool MakesAside { get; set; }

    /// <summary>Names a scene and says what is in it. Base scenes have a number too.</summary>
    /// <param name="isMadeAside">The recipe runs on a thread of its own, while the game goes on. It must not touch what lives.</param>
    public static void Register(string name, Action build, int buildIndex = -1, bool isMadeAside = false) =>
        _recipes[name] = new Recipe(build, buildIndex, isMadeAside);

    public static SceneOperation Load(string name, SceneLoad mode = SceneLoad.Additive)
    {
        if (!_recipes.ContainsKey(name)) throw new ArgumentException($"There is no scene named '{name}'.");
        return Enqueue(new SceneOperation(name, mode));
    }

    public static SceneOperation Load(int buildIndex, SceneLoad mode = SceneLoad.Additive) => Load(NameOf(buildIndex), mode);

    public static SceneOperation Unload(Scene scene) =>
        scene != Persistent ? Enqueue(new SceneOperation(scene)) : throw new ArgumentException("What outlives every load can't be unloaded.");

    /// <summary>Unloads what a load has brought in. What has yet to come in never will.</summary>
    public static SceneOperation Undo(SceneOperation load) => Enqueue(new SceneOperation(load));

    public static Scene? Find(string name) => _loaded.Find(s => s.Name == name);

    public static string NameOf(int buildIndex)
    {
        foreach (var (name, recipe) in _recipes)
            if (recipe.BuildIndex == buildIndex) return name;
        throw new ArgumentException($"There is no scene with the number {buildIndex}.");
    }

    /// <summary>The first active component of a type in the loaded scenes, in their order. Recipes find what they have made so far.</summary>
    public static T? FindFirst<T>() where T : class
    {
        if (SceneBuild.Current is { } build)
        {
            foreach (var root in build.Scene.Roots)
                if (root.GetComponentInChildren<T>(includeInactive: true) is { } found) return found;
            return null;
        }
        foreach (var root in Persistent.Roots)
            if (root.GetComponentInChildren<T>() is { } found) return found;
        foreach (var scene in _loaded)
            foreach (var root in scene.Roots)
                if (root.GetComponentInChildren<T>() is { } found) return found;
        return null;
    }

    /// <summary>The first active object with a tag.</summary>
    public static SceneObject? FindTagged(string tag) => FindObject(tag, static (one, tag) => one.Tag == tag);

    public static SceneObject? FindNamed(string name) => FindObject(name, static (one, name) => one.Name == name);

    public static List<T> FindAll<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        if (SceneBuild.Current is { } build)
        {
            foreach (var root in build.Scene.Roots) root.GetComponentsInChildren(found, includeInactive: true);
            return found;
        }
        foreach (var root in Persistent.Roots) root.GetComponentsInChildren(found, includeInactive);
        foreach (var scene in _loaded)
            foreach (var root in scene.Roots) root.GetComponentsInChildren(found, includeInactive);
        return found;
    }

    static SceneObject? FindObject(string wanted, Func<SceneObject, string, bool> isIt)
    {
        foreach (var transform in FindAll<Transform>())
            if (isIt(transform.SceneObject, wanted)) return transform.SceneObject;
        return null;
    }

    static SceneOperation Enqueue(SceneOperation operation)
    {
        _queue.Enqueue(operation);
        return operation;
    }

    /// <summary>Runs the operations that are due. One that waits also holds back those behind it.</summary>
    /// <param name="onlyUnloads">Ends before the first load.</param>
    internal static void RunQueue(bool onlyUnloads = false)
    {
        while (_queue.TryPeek(out var operation) && (operation.IsUnload || !onlyUnloads) && operation.Advance())
        {
            _queue.Dequeue();
            operation.Finish();
        }
    }

    internal static void Reset()
    {
        foreach (var operation in _queue) operation.Abandon();
        foreach (var scene in _loaded.ToArray()) Remove(scene);
        Persistent.Unload();
        Persistent = new Scene("Persistent", -1, awake: true);
        Active = Persistent;
        _queue.Clear();
        _recipes.Clear();
        _sceneLoaded.Clear();
        MakesAside = false;
    }

    internal static SceneBuild StartBuild(string name)
    {
        var recipe = _recipes[name];
        return new SceneBuild(name, recipe.BuildIndex, recipe.Build).Start(aside: recipe.IsMadeAside && MakesAside);
    }

    internal static void LetIn(Scene scene, SceneLoad mode)
    {
        if (mode == SceneLoad.Single)
            foreach (var old in _loaded.ToArray()) Remove(old);
        _loaded.Add(scene);
        if (Active == Persistent) Active = scene;
        scene.WakeUp();
        _sceneLoaded.Raise(scene);
    }

    internal static void Remove(Scene? scene)
    {
        if (scene is null) return;
        scene.Unload();
        _loaded.Remove(scene);
        if (Active == scene) Active = _loaded.Count > 0 ? _loaded[0] : Persistent;
    }
}
