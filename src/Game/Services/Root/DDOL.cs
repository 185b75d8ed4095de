namespace Brackenride;

/// <summary>The root of all services that outlive scenes. It also says when the player leaves the game, and when he is back.</summary>
public sealed class DDOL : Component
{
    enum State { NeverPaused, Paused, Resumed }

    static DDOL? _instance;

    readonly Listeners<bool> _pauseChanged = new();
    readonly Listeners _cameToGame = new(), _paused = new(), _resumed = new(), _quit = new(), _updated = new();
    State _state;

    /// <summary>Made when somebody first asks for it.</summary>
    public static DDOL Instance
    {
        get
        {
            Setup();
            return _instance!;
        }
    }

    /// <summary>After each of the others: whether the player has left.</summary>
    public event Action<bool> OnApplicationPauseE { add => _pauseChanged.Add(value); remove => _pauseChanged.Remove(value); }

    /// <summary>He has come without having left before, as when the game starts.</summary>
    public event Action OnBackToTheGame { add => _cameToGame.Add(value); remove => _cameToGame.Remove(value); }

    public event Action OnAppPause { add => _paused.Add(value); remove => _paused.Remove(value); }

    public event Action OnAppResume { add => _resumed.Add(value); remove => _resumed.Remove(value); }

    public event Action OnApplicationQuitE { add => _quit.Add(value); remove => _quit.Remove(value); }

    public event Action OnUpdateE { add => _updated.Add(value); remove => _updated.Remove(value); }

    public static void Setup()
    {
        if (!_instance.Exists()) new SceneObject(nameof(DDOL)).AddComponent<DDOL>();
    }

    protected override void OnCreate()
    {
        if (_instance.Exists()) return;
        _instance = this;
        Statics.ResetWithHost(static () => _instance = null);
        SceneObject.KeepAcrossLoads();
        Host.ForegroundChanged += OnForegroundChanged;
    }

    protected override void OnUpdate() => _updated.Raise();

    protected override void OnQuit() => _quit.Raise();

    void OnForegroundChanged(bool isInForeground)
    {
        if (!isInForeground)
        {
            _state = State.Paused;
            _paused.Raise();
        }
        else if (_state == State.NeverPaused) _cameToGame.Raise();
        else
        {
            _state = State.Resumed;
            _resumed.Raise();
        }
        _pauseChanged.Raise(!isInForeground);
    }
}
