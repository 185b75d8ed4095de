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

    /// <summary>Whoever has asked last.</summary>
    Action<TrackData>? _onDriveDownloadedCallback;

    /// <summary>Exactly one of the two follows.</summary>
    public void GetRankedDrive(Action<TrackData> callback, Action errorCallback) => GetDrive(GetRange(Save.Trophies), callback, errorCallback);

    /// <summary>For developers: the opponent of a beginner, or of somebody who has won a little.</summary>
    public void DEBUG_GetDrive(bool getEasy, Action<TrackData> callback, Action errorCallback) =>
        GetDrive(getEasy ? TrophyRange._0_1000 : TrophyRange._1000_2000, callback, errorCallback);

    /// <summary>An opponent is there. Who meets himself sees somebody else, who isn't on the leaderboard either.</summary>
    public void OnDriveDownloaded(TrackData data) => Present(data, _onDriveDownloadedCallback);

    void Present(TrackData data, Action<TrackData>? callback)
    {
        if (OpponentPool.Disguise(data) && GetLowestTrophiesOnLeaderboard() is var lowest && data.Trophies >= lowest)
            data.Trophies = Math.Max(0, Chance.Range(lowest - MostBelow, lowest - LeastBelow + 1));
        callback?.Invoke(data);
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

    void GetDrive(TrophyRange own, Action<TrackData> callback, Action errorCallback)
    {
        _onDriveDownloadedCallback = callback;
        if (ChooseRange(own) is not { } range)
        {
            errorCallback();
            return;
        }
        var level = GetLevelIndex(range);
        OpponentPool.Find(GetRangeName(range), level, Chance.Range(0, _numberOfLevels[range][level]), drive => Present(drive, callback), errorCallback);
    }

    /// <summary>The player's own range if it offers enough; else the lower one, unless that offers less.</summary>
    TrophyRange? ChooseRange(TrophyRange own)
    {
        if (!IsCounted(own, "???")) return null;
        var lower = GetPreviousRange(own);
        var chosen = LevelsIn(own) > RecentLevels.Most || LevelsIn(own) >= LevelsIn(lower) ? own : lower;
        return LevelsIn(chosen) > 0 ? chosen : null;
    }

    int LevelsIn(TrophyRange range) => _numberOfLevels.TryGetValue(range, out var levels) ? levels.Count : 0;
}
