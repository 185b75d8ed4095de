namespace Brackenride;

/// <summary>Stands before everything while scenes load. It outlives them all, and is on exactly while its object is active.</summary>
public sealed class LoadingScreenUI : Component
{
    const float SecondsForEachDot = 0.5f;
    const int MostDots = 3;

    /// <summary>The share of its way that the bar has still to go after a second.</summary>
    const float BarRest = 0.002f;

    public Image? LoadingBar;
    public Text? LoadingTitleText;

    /// <summary>Where the player will be when it goes.</summary>
    public Text? DestinationText;

    /// <summary>Asks a new player for his consent, where the law wants that; the menu waits behind it.</summary>
    public SceneObject? GdprDialog;

    /// <summary>Keeps the keys from the pages below, which are there already while the rest loads.</summary>
    internal FocusScope? Focus;

    SceneObject _gameObject = null!;
    int _loadingTextPhase;
    float _timeCounter;

    public static LoadingScreenUI? Instance { get => field.IfExists(); private set; }

    public bool IsOn => _gameObject.IsSwitchedOn;

    public bool IsGdprDialogOpen => GdprDialog is { IsSwitchedOn: true };

    /// <summary>Seconds for which the player sees the last picture instead: a short wait should not flash.</summary>
    public float Patience { get; private set; }

    /// <summary>0 to 1, as the bar shows it.</summary>
    public float Progress { get; private set; }

    /// <summary>Says what comes, before the screen is switched on.</summary>
    public void Announce(string destination, float patience)
    {
        DestinationText?.Value = destination;
        Patience = patience;
    }

    protected override void OnCreate()
    {
        _gameObject = SceneObject;
        if (Instance is not null) return;
        Instance = this;
        Statics.ResetWithHost(static () => Instance = null);
        SceneObject.KeepAcrossLoads();
    }

    protected override void OnEnable()
    {
        Curtain.IsDown = true;
        Focus?.Enabled = true;
        Progress = 0;
        OnUpdate();
    }

    protected override void OnDisable()
    {
        Curtain.IsDown = false;
        Focus?.Enabled = false;
    }

    /// <summary>In real time: a game that was paused as it was left must not look as if it hung.</summary>
    protected override void OnUpdate()
    {
        _timeCounter += Time.RealDelta;
        if (_timeCounter >= SecondsForEachDot)
        {
            _timeCounter = 0;
            LoadingTitleText?.Value = "LOADING" + new string('.', _loadingTextPhase);
            _loadingTextPhase = (_loadingTextPhase + 1) % (MostDots + 1);
        }

        var loaded = (SceneController.Instance.IfExists()?.LoadinStatus01 ?? 0).Clamp01();
        Progress = loaded < Progress ? loaded : loaded + (Progress - loaded) * MathF.Pow(BarRest, Time.RealDelta);
        LoadingBar?.FillAmount = Progress;
    }
}
