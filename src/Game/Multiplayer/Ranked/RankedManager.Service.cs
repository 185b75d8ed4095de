using System.Globalization;

namespace Brackenride;

// What the race service is asked for and told.
public sealed partial class RankedManager
{
    readonly Listeners _onInitialized = new();
    readonly Listeners<List<LeaderboardData>> _leaderboardUpdated = new();

    /// <summary>The service has told where there are opponents.</summary>
    public bool IsInitialized { get; private set; }

    /// <summary>The last ranking that came.</summary>
    public LeaderboardData[] LeaderboardData { get; private set; } = [];

    public event Action OnInitialized { add => _onInitialized.Add(value); remove => _onInitialized.Remove(value); }

    public event Action<List<LeaderboardData>> LeaderboardUpdated { add => _leaderboardUpdated.Add(value); remove => _leaderboardUpdated.Remove(value); }

    /// <summary>At the start, and whenever the player comes back into the menu: a race that he has left is settled now.</summary>
    public void Initialize()
    {
        CheckRageQuit();
        // Nobody is raced in the test mode.
        if (!LevelController.Instance.DEBUG_TESTAUSTILA) CheckTrophyRangesOnFirebase();
    }

    /// <summary>Asks where there are opponents. Exactly one of the two follows.</summary>
    public void CheckTrophyRangesOnFirebase(Action? callback = null, Action? errorCallback = null)
    {
        OpponentPool.Count(_ranges.Select(GetRangeName), pools =>
        {
            foreach (var range in _ranges) SaveLevelCounts(range, Known(pools.GetValueOrDefault(GetRangeName(range), [])));
            if (!IsInitialized)
            {
                IsInitialized = true;
                _onInitialized.Raise();
            }
            callback?.Invoke();
        }, errorCallback);
    }

    public void RefreshLeaderboard(int currentTrophies)
    {
        Log.Info($"[RankedManager] RefreshLeaderboard ({currentTrophies})");
        UpdateLeaderboard(RaceLink.PlayerId, PlayerPrefsHelper.PlayerName, currentTrophies, Save.CountryCode ?? "", GetLeaderboard, GetLeaderboard);
    }

    public int GetLowestTrophiesOnLeaderboard() => LeaderboardData.Length == 0 ? 0 : LeaderboardData.Min(static row => row.trophies);

    /// <summary>The player calls himself something else from now on.</summary>
    public void UpdatePlayerName(string name)
    {
        for (var i = 0; i < LeaderboardData.Length; i++)
            if (LeaderboardData[i].IsLocalPlayer) LeaderboardData[i].name = name;
        if (LeaderboardData.Length > 0) _leaderboardUpdated.Raise([.. LeaderboardData]);
    }

    /// <summary>Puts the player into the ranking.</summary>
    public static void UpdateLeaderboard(string playerId, string name, int trophies, string flag, Action callback, Action errorCallback) =>
        RaceLink.Ask("updateLeaderboard", new()
        {
            ["version"] = "PROD", ["playerId"] = playerId, ["trophies"] = trophies.ToString(CultureInfo.InvariantCulture), ["name"] = name, ["flag"] = flag,
        }, _ => callback(), _ => errorCallback());

    void GetLeaderboard() => RaceLink.Ask("getLeaderboard", RaceLink.BaseFields, answer =>
    {
        if (JsonHelpers.DeserializeObject<LeaderboardData[]>(answer) is not { } rows)
        {
            ReportNoLeaderboard();
            return;
        }
        // The service counts from 1.
        for (var i = 0; i < rows.Length; i++) rows[i].rank--;
        LeaderboardData = rows;
        _leaderboardUpdated.Raise([.. rows]);
    }, _ => ReportNoLeaderboard());

    /// <summary>The last one that came is better than none.</summary>
    void ReportNoLeaderboard()
    {
        Log.Warning("[RankedManager] Error getting online leaderboard");
        _leaderboardUpdated.Raise([.. LeaderboardData]);
    }

    /// <summary>Others may have newer levels.</summary>
    static Dictionary<int, int> Known(Dictionary<int, int> levels) =>
        levels.Where(static l => l.Value > 0 && LevelDataManager.Instance.DoesLevelExist(l.Key)).ToDictionary();
}
