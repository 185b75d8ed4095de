namespace Brackenride;

// Who races whom, and what comes next. A handler for each kind of race decides that.
public sealed partial class PVPUI
{
    TrackData? data;
    GameType gameType;
    PVPUIHandlerBase? handler;

    /// <summary>The opponent is ready, and nobody has asked for him yet.</summary>
    bool pendingOtherPlayerReady;

    public enum PVPUIState { Greeting, Won, Lost }

    public static PVPUI? Instance { get => field.IfExists(); private set; }

    /// <summary>Shown when the page opens next.</summary>
    public PVPUIState CurrentState { get; set; }

    public void SetState(PVPUIState state) => CurrentState = state;

    public TrackData? GetData() => data;

    /// <param name="drive">The opponent's; none while he is looked for.</param>
    public void SetData(TrackData? drive, GameType type)
    {
        Log.Info($"[PVPUI] Set Data: {drive?.Profile?.Name ?? "nobody"}, GameType: {type}");
        (data, gameType) = (drive, type);
        if (IsActiveAndEnabled) handler?.SetData(drive);
    }

    public void ClearData() => data = null;

    public void OnStartGamePressed() => handler?.OnStartPressed();

    public void OnBackPressed() => handler?.OnBackPressed();

    public void WaitForOtherPlayer() => handler?.WaitForOtherPlayer();

    public void OtherPlayerReady()
    {
        pendingOtherPlayerReady = true;
        handler?.OnOtherPlayerReady();
    }

    public bool IsPendingOtherPlayerReady() => pendingOtherPlayerReady;

    public void ClearPendingOtherPlayerReady() => pendingOtherPlayerReady = false;

    protected override void OnCreate()
    {
        Instance = this;
        Statics.ResetWithHost(static () => Instance = null);
        continueButton.AddListener(OnStartGamePressed);
        backButton.AddListener(OnBackPressed);
    }

    protected override void OnEnable()
    {
        handler = gameType switch
        {
            GameType.Tournament => new PVPUITournament(this, data),
            GameType.Ranked => new PVPUIRanked(this, data),
            GameType.FriendlyChallenge => new PVPUIFriendlyChallenge(this, data),
            GameType.Null or GameType.SinglePlayer => handler,
            _ => throw new NotImplementedException($"[PVPUI] No valid handler for game type {gameType}?"),
        };
        handler?.OnEnable();
    }
}
