namespace Brackenride;

// Finds somebody to race against: a level first, then one of the drives that others have left there.
public sealed partial class RankedManager
{
    const string RecentLevelsKey = "previouslyDrivenLevelsForRange";
    const int MostRecentLevels = 5, MostDraws = 100;

    /// <summary>Below the last one on the leaderboard, when the player meets his own drive.</summary>
    const int LeastBelow = 101, MostBelow = 1000;

    /// <summary>Drives by range and level. A range that the service hasn't told about yet is missing.</summary>
    readonly Dictionary<TrophyRange, Dictionary<int, int>> _numberOfLevels = [];

    Action<TrackData>? _onDriveDownloadedCallback;

    /// <summary>Exactly one of the two follows.</summary>
    public void GetRankedDrive(Action<TrackData> callback, Action errorCallback)
    {
        _onDriveDownloadedCallback = callback;
        if (ChooseRange(GetRange(Save.Trophies)) is not { } range)
        {
            Log.Info("[RankedManager] Nobody has left a drive yet.");
            errorCallback();
            return;
        }
        var level = GetLevelIndex(range);
        var fields = RaceLink.BaseFields;
        (fields["pool"], fields["level"], fields["slot"]) = (GetRangeName(range), level, Chance.Range(0, _numberOfLevels[range][level]));
        RaceLink.Ask("getOpponent", fields, answer =>
        {
            if (DriveText.Read(answer) is { } drive) OnDriveDownloaded(drive);
            else errorCallback();
        }, error =>
        {
            Log.Warning($"[RankedManager] No opponent: {error}");
            errorCallback();
        });
    }

    /// <summary>An opponent is there. Who meets himself sees somebody else.</summary>
    public void OnDriveDownloaded(TrackData data)
    {
        if (data.Profile is null || data.Profile.Name == PlayerPrefsHelper.PlayerName)
        {
            data.Profile = new PlayerProfileSimple
            {
                Name = PlayerPrefsHelper.GetDefaultPlayerName(), Flag = GameData.Instance.DEBUG_EDITOR_ONLY_GetRandomFlag(), IsMale = Helpers.RandomBool, Items = ItemDataManager.Instance.DEBUG_GetRandomCharacter(),
            };
            var lowest = GetLowestTrophiesOnLeaderboard();
            if (data.Trophies >= lowest) data.Trophies = Math.Max(0, Chance.Range(lowest - MostBelow, lowest - LeastBelow + 1));
        }
        _currentOpponentProfile = data.Profile;
        NoteOpponent(data.Profile, data.LevelId);
        _onDriveDownloadedCallback?.Invoke(data);
    }

    /// <summary>A level with drives, and if there is much to choose from, not one of those that the player has just ridden.</summary>
    public int GetLevelIndex(TrophyRange range)
    {
        int[] levels = [.. _numberOfLevels[range].Keys];
        var recent = GetPreviouslyDrivenLevelsForRange(range);
        var level = levels[Chance.Range(0, levels.Length)];
        for (var draws = 1; draws < MostDraws && levels.Length > MostRecentLevels && recent.Contains(level); draws++) level = levels[Chance.Range(0, levels.Length)];
        SetPreviouslyDrivenLevelsForRange(range, AddLevelToPreviousLevelArray(recent, level));
        return level;
    }

    public static int[] AddLevelToPreviousLevelArray(int[] levels, int level) => [level, .. levels.Take(MostRecentLevels - 1)];

    /// <summary>All ranges share them.</summary>
    public static int[] GetPreviouslyDrivenLevelsForRange(TrophyRange range) =>
        PlayerPrefsHelper.GetString(RecentLevelsKey) is { Length: > 0 } saved ? JsonHelpers.DeserializeObject<int[]>(saved) ?? [] : [];

    public static void SetPreviouslyDrivenLevelsForRange(TrophyRange range, int[] levels) => PlayerPrefsHelper.SetString(RecentLevelsKey, JsonHelpers.Serialize(levels));

    public void SaveLevelCounts(TrophyRange range, Dictionary<int, int> levelCounts) => _numberOfLevels[range] = levelCounts;

    /// <summary>The player's own range if it offers enough; else the lower one, unless that offers less.</summary>
    TrophyRange? ChooseRange(TrophyRange own)
    {
        if (!_numberOfLevels.ContainsKey(own)) return null;
        var lower = GetPreviousRange(own);
        var chosen = LevelsIn(own) > MostRecentLevels || LevelsIn(own) >= LevelsIn(lower) ? own : lower;
        return LevelsIn(chosen) > 0 ? chosen : null;
    }

    int LevelsIn(TrophyRange range) => _numberOfLevels.TryGetValue(range, out var levels) ? levels.Count : 0;
}
