namespace Brackenride;

/// <summary>The two who race, before and after it. <see cref="VersusPage"/> lays it out.</summary>
public sealed partial class PVPUI : Component, ICancelHandler
{
    public GenericButton continueButton = null!, backButton = null!;

    public Vector4 VictoryColor = Palette.Gold, DefeatColor = Palette.Coral;

    TrackData? data;
    GameType gameType;
    PVPUIHandlerBase? handler;

    /// <summary>The opponent is ready, and nobody has asked for him yet.</summary>
    bool pendingOtherPlayerReady;

    bool _isResultNew;

    public enum PVPUIState { Greeting, Won, Lost }

    /// <summary>There with the menu, be it that nobody has seen the page yet.</summary>
    public static PVPUI? Instance => MainMenuUI.Instance?.PvpScreen?.GetComponent<PVPUI>();

    /// <summary>Shown when the page opens next.</summary>
    public PVPUIState CurrentState { get; private set; }

    public void SetState(PVPUIState state) => (CurrentState, _isResultNew) = (state, state != PVPUIState.Greeting);

    public TrackData? GetData() => data;

    /// <param name="drive">The opponent's; none while he is looked for.</param>
    public void SetData(TrackData? drive, GameType type)
    {
        Log.Info($"[PVPUI] Set Data: {drive?.Profile?.Name ?? "nobody"}, GameType: {type}");
        (data, gameType) = (drive, type);
        handler?.SetData(drive);
    }

    public void ClearData() => data = null;

    /// <summary>A tournament may run out of patience while the player looks at another page.</summary>
    public void OnStartGamePressed() => (handler ?? NewHandler())?.OnStartPressed();

    public void OnBackPressed() => handler?.OnBackPressed();

    public void WaitForOtherPlayer() => handler?.WaitForOtherPlayer();

    public void OtherPlayerReady()
    {
        pendingOtherPlayerReady = true;
        handler?.OnOtherPlayerReady();
    }

    public bool IsPendingOtherPlayerReady() => pendingOtherPlayerReady;

    public void ClearPendingOtherPlayerReady() => pendingOtherPlayerReady = false;

    /// <summary>Whoever has met his opponent races him, and a result is taken note of.</summary>
    public bool OnCancel()
    {
        if (CurrentState != PVPUIState.Greeting) continueButton.Click();
        else if (backButton.SceneObject.IsActive) backButton.Click();
        return true;
    }

    /// <summary>Settles a result once, however often the page opens with it.</summary>
    internal bool TakeResult()
    {
        var isNew = _isResultNew;
        _isResultNew = false;
        return isNew;
    }

    protected override void OnCreate()
    {
        continueButton.AddListener(OnStartGamePressed);
        backButton.AddListener(OnBackPressed);
        PreviousBike.AddListener(() => RideNextBike(-1));
        NextBike.AddListener(() => RideNextBike(1));
    }

    protected override void OnEnable()
    {
        if (NewHandler() is not { } fresh) return;
        handler = fresh;
        VersusPage.PutPlates(this, isOver: CurrentState != PVPUIState.Greeting);
        handler.OnEnable();
        BikeDataManager.Instance.OnNewBikeEquipped += OnBikeChanged;
    }

    protected override void OnDisable()
    {
        handler = null;
        BikeDataManager.Instance?.OnNewBikeEquipped -= OnBikeChanged;
    }

    PVPUIHandlerBase? NewHandler() => gameType switch
    {
        GameType.Tournament => new PVPUITournament(this, data),
        GameType.Ranked => new PVPUIRanked(this, data),
        GameType.FriendlyChallenge => new PVPUIFriendlyChallenge(this, data),
        GameType.Null or GameType.SinglePlayer => null,
        _ => throw new NotImplementedException($"[PVPUI] No valid handler for game type {gameType}?"),
    };
}
