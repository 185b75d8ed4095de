namespace Brackenride;

/// <summary>
/// Keeps the score of the player's ranked races. What a race can bring and cost is settled when it begins; the loss is noted at once,
/// so that whoever leaves a race pays for it as if he had lost.
/// </summary>
public sealed partial class RankedManager : Component
{
    /// <summary>Nobody gains or loses more in one race.</summary>
    const int MostTrophies = 60;

    /// <summary>For each band of trophies, below its upper end: what a victory over an equal brings and a defeat costs.</summary>
    static readonly (int Below, int Win, int Loss)[] _stakes =
    [
        (600, 80, -10), (1000, 40, -10), (2000, 30, -15), (3000, 15, -15), (4000, 10, -20), (5000, 5, -30), (int.MaxValue, 3, -60),
    ];

    /// <summary>Absent only while the game starts.</summary>
    public static RankedManager Instance { get; private set; } = null!;

    /// <summary>What the race that was begun last brings and costs.</summary>
    public (int Win, int Loss) Stake { get; private set; }

    static LocalDataManager Save => LocalDataManager.Instance;

    static PlayerProfileSimple? CurrentOpponent => LevelController.Instance.VersusOpponentData?.Profile;

    /// <summary>A hundred trophies between the two are worth one, up to ten.</summary>
    public static int CalculateTrophyChange(int playerTrophies, int opponentTrophies, bool didWin)
    {
        var (_, win, loss) = Array.Find(_stakes, band => playerTrophies < band.Below);
        var lead = Math.Clamp((opponentTrophies - playerTrophies) / 100f, -10, 10);
        var change = didWin ? Math.Max(1, win + lead) : Math.Min(-1, loss + lead);
        return (int)MathF.Round(Math.Clamp(change, -MostTrophies, MostTrophies), MidpointRounding.ToEven);
    }

    public void StartRankedRace(int opponentTrophies)
    {
        CheckRageQuit();
        Stake = StakeAgainst(opponentTrophies);
        Save.NegativeTrophiesInCaseOfRageQuit = Stake.Loss;
        NoteOpponent(CurrentOpponent, LevelController.Instance.LevelID);
    }

    public void SetRankedRaceFinished(bool wasVictory)
    {
        var change = ChangeTrophies(wasVictory ? Stake.Win : Stake.Loss);
        Save.NegativeTrophiesInCaseOfRageQuit = 0;
        Remember(LevelController.Instance.LevelID, CurrentOpponent, wasVictory, change);
        RefreshLeaderboard(Save.Trophies);
    }

    /// <summary>Whoever has left his last race, by whatever way, has lost it. He pays once.</summary>
    public void CheckRageQuit()
    {
        if (Save.NegativeTrophiesInCaseOfRageQuit is not (< 0 and var penalty)) return;
        var change = ChangeTrophies(penalty);
        Save.NegativeTrophiesInCaseOfRageQuit = 0;
        Remember(LeftLevel, LeftOpponent, won: false, change);
    }

    /// <summary>The race that was to begin can't be ridden: nobody loses anything.</summary>
    public void CallOffRace() => Save.NegativeTrophiesInCaseOfRageQuit = 0;

    /// <summary>What a race against somebody would bring and cost now.</summary>
    internal static (int Win, int Loss) StakeAgainst(int opponentTrophies) =>
        (CalculateTrophyChange(Save.Trophies, opponentTrophies, didWin: true), CalculateTrophyChange(Save.Trophies, opponentTrophies, didWin: false));

    protected override void OnCreate()
    {
        Instance = this;
        Statics.ResetWithHost(static () => Instance = null!);
    }

    protected override void OnStart() => Initialize();

    /// <returns>The change that is left after nobody fell below zero.</returns>
    static int ChangeTrophies(int change)
    {
        var before = Save.Trophies;
        Save.Trophies = Math.Max(0, before + change);
        return Save.Trophies - before;
    }
}
