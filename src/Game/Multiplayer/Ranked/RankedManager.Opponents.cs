namespace Brackenride;

// Finds somebody to race against: a level first, then one of the drives that others have left there.
public sealed partial class RankedManager
{
    /// <summary>Below the last one on the leaderboard, when the player meets his own drive.</summary>
    const int LeastBelow = 101, MostBelow = 1000;

    /// <summary>All ranges share them.</summary>
    static readonly RecentLevels _recentLevels = new("previouslyDrivenLevelsForRange");

    /// <summary>Drives by range and level. A range that the service hasn't told about yet is missing.</summary>
    readonly Dictionary<TrophyRange, Dictionary<int, int>> _numberOfLevels = [];

    /// <summary>Exactly one of the two follows.</summary>
    public void GetRankedDrive(Action<TrackData> callback, Action errorCallback)
    {
        if (ChooseRange(GetRange(Save.Trophies)) is not { } range)
        {
            Log.Info("[RankedManager] Nobody has left a drive yet.");
            errorCallback();
            return;
        }
        var level = GetLevelIndex(range);
        OpponentPool.Find(GetRangeName(range), level, Chance.Range(0, _numberOfLevels[range][level]), drive =>
        {
            OnDriveDownloaded(drive);
            callback(drive);
        }, errorCallback);
    }

    /// <summary>An opponent is there. Who meets himself sees somebody else, who isn't on the leaderboard either.</summary>
    public void OnDriveDownloaded(TrackData data)
    {
        if (!OpponentPool.Disguise(data)) return;
        var lowest = GetLowestTrophiesOnLeaderboard();
        if (data.Trophies >= lowest) data.Trophies = Math.Max(0, Chance.Range(lowest - MostBelow, lowest - LeastBelow + 1));
    }

    /// <summary>None that the player has yet to reach, if there is enough to choose from.</summary>
    public int GetLevelIndex(TrophyRange range)
    {
        int[] levels = [.. _numberOfLevels[range].Keys], open = RecentLevels.OpenOf(levels);
        return _recentLevels.Draw(open.Length > RecentLevels.Most ? open : levels);
    }

    public static int[] AddLevelToPreviousLevelArray(int[] levels, int level) => RecentLevels.Add(levels, level);

    public static int[] GetPreviouslyDrivenLevelsForRange(TrophyRange range) => _recentLevels.Levels;

    public static void SetPreviouslyDrivenLevelsForRange(TrophyRange range, int[] levels) => _recentLevels.Levels = levels;

    public void SaveLevelCounts(TrophyRange range, Dictionary<int, int> levelCounts) => _numberOfLevels[range] = levelCounts;

    /// <summary>The player's own range if it offers enough; else the lower one, unless that offers less.</summary>
    TrophyRange? ChooseRange(TrophyRange own)
    {
        if (!_numberOfLevels.ContainsKey(own)) return null;
        var lower = GetPreviousRange(own);
        var chosen = LevelsIn(own) > RecentLevels.Most || LevelsIn(own) >= LevelsIn(lower) ? own : lower;
        return LevelsIn(chosen) > 0 ? chosen : null;
    }

    int LevelsIn(TrophyRange range) => _numberOfLevels.TryGetValue(range, out var levels) ? levels.Count : 0;
}
