namespace Brackenride;

/// <summary>The rules of the two tournaments: where they are raced today, who may join, and against whose drives.</summary>
public sealed partial class TournamentManager : Component
{
    public const int RoundsPerTournament = 3;

    /// <summary>The mode is open once the player has come beyond this level on the map.</summary>
    public int TournamentUnlockLevel = 13;

    readonly Listeners _onInitialized = new();
    readonly Listeners _dailyRewardClaimed = new();
    readonly Listeners _refreshed = new();

    public static TournamentManager? Instance { get => field.IfExists(); private set; }

    /// <summary>It's known how many drives there are on each level.</summary>
    public bool IsInitialized { get; private set; }

    public event Action OnInitialized { add => _onInitialized.Add(value); remove => _onInitialized.Remove(value); }

    public event Action DailyRewardClaimed { add => _dailyRewardClaimed.Add(value); remove => _dailyRewardClaimed.Remove(value); }

    /// <summary>The numbers of drives are new.</summary>
    public event Action Refreshed { add => _refreshed.Add(value); remove => _refreshed.Remove(value); }

    /// <summary>The player is in the menu, perhaps on another day.</summary>
    public void Initialize()
    {
        SetLevelIndexes();
        if (!IsTournamentAvailable(0) || !IsTournamentAvailable(1)) RefreshTournament();
    }

    protected override void OnCreate()
    {
        Instance = this;
        Statics.ResetWithHost(static () => Instance = null);
    }

    protected override void OnStart()
    {
        // In the test mode there is one level and nobody else.
        if (LevelController.Instance.DEBUG_TESTAUSTILA) return;
        GetTrackDataSaveIndex();
        Initialize();
    }
}
