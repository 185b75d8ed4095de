namespace Brackenride;

/// <summary>Changes the whole scene for the services, plainly or behind a moving picture, and says when.</summary>
public sealed class LoadSceneManager : Component
{
    static readonly Listeners<string> _onLoadSceneDone = new(), _onSceneReady = new();
    static readonly Listeners _beforeExitScene = new(), _onLoadingScene = new();
    static LoadSceneManager? _instance;
    static LoadType _currentLoadType;

    /// <summary>Those that were asked for, one of each type.</summary>
    readonly List<AnimLoadSceneBase> _listAnim = [];

    LoadSceneSettings _setting = null!;
    AnimLoadSceneBase? _animDefault;

    public enum LoadType { Default, LoadSceneAnim }

    public static LoadSceneManager Instance
    {
        get
        {
            if (_instance.Exists()) return _instance;
            _instance = UiObjects.NewCanvas("Load scene canvas", parent: DDOL.Instance.Transform).SceneObject.AddComponent<LoadSceneManager>();
            return _instance;
        }
    }

    /// <summary>From the request until the new scene is there, and the picture before it has gone.</summary>
    public static bool IsLoading { get; set; }

    /// <summary>A scene has come in, whoever has asked for it.</summary>
    public static event Action<string> OnLoadSceneDone { add => _onLoadSceneDone.Add(value); remove => _onLoadSceneDone.Remove(value); }

    /// <summary>The picture before the new scene has gone.</summary>
    public static event Action<string> OnSceneReady { add => _onSceneReady.Add(value); remove => _onSceneReady.Remove(value); }

    public static event Action BeforeExitScene { add => _beforeExitScene.Add(value); remove => _beforeExitScene.Remove(value); }

    /// <summary>Half of the way is done.</summary>
    public static event Action OnLoadingScene { add => _onLoadingScene.Add(value); remove => _onLoadingScene.Remove(value); }

    public static string CurrentScene => Engine.Scenes.Active.Name;

    /// <summary>The scene before the last load behind a picture.</summary>
    public string LastScene { get; private set; } = "";

    /// <summary>Answers the picture that moves meanwhile; a plain load has none, and calls nobody at its end.</summary>
    public AnimLoadSceneBase? LoadScene(string sceneName, Template? anim = null, Action? onDone = null, LoadType loadSceneType = LoadType.Default)
    {
        (IsLoading, _currentLoadType) = (true, loadSceneType);
        FreeRAM();
        if (loadSceneType == LoadType.Default)
        {
            LoadSceneDefault(sceneName);
            return null;
        }
        if ((anim is null ? _animDefault : GetAnim(anim)) is not { } picture) return null;
        picture.BeforeLoad(sceneName, () => StartRoutine(LoadSceneAnimIE(sceneName, picture, onDone)));
        return picture;
    }

    public void LoadSceneDefault(string sceneName)
    {
        _beforeExitScene.Raise();
        Engine.Scenes.Load(sceneName, SceneLoad.Single);
    }

    /// <summary>The way from one scene to the next while the picture moves.</summary>
    public IEnumerator<Wait?> LoadSceneAnimIE(string sceneName, AnimLoadSceneBase anim, Action? onDone)
    {
        anim.StartLoad(sceneName);
        var last = CurrentScene;
        _beforeExitScene.Raise();
        var load = Engine.Scenes.Load(sceneName, SceneLoad.Single);
        LastScene = last;
        for (var isHalfDone = false; !load.IsDone;)
        {
            anim.UpdateLoad(load.Progress);
            if (!isHalfDone && load.Progress > 0.5f)
            {
                isHalfDone = true;
                _onLoadingScene.Raise();
            }
            yield return null;
        }
        onDone?.Invoke();
        anim.EndLoad(sceneName, () =>
        {
            IsLoading = false;
            _onSceneReady.Raise(sceneName);
        });
    }

    /// <summary>The first that was made of its type, whatever template it came from.</summary>
    public AnimLoadSceneBase? GetAnim(Template anim)
    {
        if (SpawnAnim(anim) is not { } made) return null;
        if (_listAnim.Find(a => a.GetType() == made.GetType()) is { } known)
        {
            made.SceneObject.Destroy();
            return known;
        }
        _listAnim.Add(made);
        return made;
    }

    /// <summary>A new one, which nobody sees yet.</summary>
    public AnimLoadSceneBase? SpawnAnim(Template template)
    {
        var copy = template.Instantiate(Transform);
        if (copy.GetComponent<AnimLoadSceneBase>() is { } anim)
        {
            anim.SetupDefault();
            return anim;
        }
        Log.Error($"Cannot spawn anim {template.Name}");
        copy.Destroy();
        return null;
    }

    public void RemoveAllAnimObj()
    {
        foreach (var anim in _listAnim) anim.SceneObject.Destroy();
        _listAnim.Clear();
    }

    /// <summary>Clears away what the scene before has left.</summary>
    public static void FreeRAM() => Leftovers.ClearAtOnce();

    /// <summary>Lays its pictures over the pages.</summary>
    public void SettingCanvas() => GetComponent<Canvas>()!.SortOrder = _setting.OrderInLayer;

    protected override void OnCreate()
    {
        _setting = LoadSceneSettings.Load();
        SettingCanvas();
        _animDefault = SpawnAnim(_setting.LoadSceneAnimDefault);
        Engine.Scenes.SceneLoaded += OnSceneLoaded;
        Statics.ResetWithHost(static () => (_instance, IsLoading, _currentLoadType) = (null, false, LoadType.Default));
    }

    void OnSceneLoaded(Scene scene)
    {
        if (_currentLoadType == LoadType.Default) IsLoading = false;
        SettingCanvas();
        _onLoadSceneDone.Raise(scene.Name);
    }
}
