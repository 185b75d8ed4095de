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
        if (loadSceneType == LoadType.Default)
        {
            _beforeExitScene.Raise();
            Engine.Scenes.Load(sceneName, SceneLoad.Single);
            return null;
        }
        if ((anim is null ? _animDefault : GetAnim(anim)) is not { } picture) return null;
        picture.BeforeLoad(sceneName, () => StartRoutine(LoadSceneAnimIE(sceneName, picture, onDone)));
        return picture;
    }

    /// <summary>Made when it is first asked for.</summary>
    public AnimLoadSceneBase? GetAnim(Template anim)
    {
        if (_listAnim.Find(a => a.Name == anim.Name) is { } known) return known;
        if (SpawnAnim(anim) is not { } made) return null;
        _listAnim.Add(made);
        return made;
    }

    public void RemoveAllAnimObj()
    {
        foreach (var anim in _listAnim) anim.SceneObject.Destroy();
        _listAnim.Clear();
    }

    protected override void OnCreate()
    {
        _setting = LoadSceneSettings.Load();
        GetComponent<Canvas>()!.SortOrder = _setting.OrderInLayer;
        _animDefault = SpawnAnim(_setting.LoadSceneAnimDefault);
        Engine.Scenes.SceneLoaded += OnSceneLoaded;
        Statics.ResetWithHost(static () => (_instance, IsLoading, _currentLoadType) = (null, false, LoadType.Default));
    }

    AnimLoadSceneBase? SpawnAnim(Template template)
    {
        var anim = template.Instantiate(Transform).GetComponent<AnimLoadSceneBase>();
        if (anim is null) Log.Error($"Cannot spawn anim {template.Name}");
        anim?.SetupDefault();
        return anim;
    }

    static void OnSceneLoaded(Scene scene)
    {
        if (_currentLoadType == LoadType.Default) IsLoading = false;
        _onLoadSceneDone.Raise(scene.Name);
    }

    IEnumerator<Wait?> LoadSceneAnimIE(string sceneName, AnimLoadSceneBase anim, Action? onDone)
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
}
