namespace Brackenride;

// What the player has reached: stars, best times, and how far the levels are open.
public sealed partial class LevelDataManager
{
    /// <summary>The best time of a level that was never finished.</summary>
    public const float NoTime = 999999;

    /// <summary>More levels than there will ever be.</summary>
    const int AllOpen = 1000;

    const string playerPrefsSkipIndexKey = "SkipLevelIndex";

    const int NoneDone = -1;

    int _highestOpenLevelOrderNumber = NoneDone;

    // By level id, and second rounds by the id of their first. Absent until they are first asked for.
    int[]? _levelStars, _levelStarsSecondRound;
    float[]? _levelTimes, _levelTimesSecondRound;

    /// <summary>The place of the last normal level that was finished or skipped; -1 for a new player. All that opens in the game asks for it.</summary>
    public int GetHighestOpenLevelNumber() => _highestOpenLevelOrderNumber;

    /// <summary>Finds that place from what is saved. Needed once at the start, and for whoever has changed the save by other ways.</summary>
    public void GetHighestOpenOrderNumber()
    {
        _highestOpenLevelOrderNumber = Preferences.GetInt(playerPrefsSkipIndexKey, NoneDone);
        foreach (var level in _normalLevels)
            if (IsLevelCompleted(level.ID)) OpenUpTo(level.OrderNumber);
    }

    /// <summary>Finishing a level opens the next one and the bonus level beside it.</summary>
    public bool IsLevelLocked(int id)
    {
        var level = GetLevelData(id);
        return level.OrderNumber - (level.IsBonusLevel ? 0 : 1) > _highestOpenLevelOrderNumber;
    }

    /// <summary>Opens what comes after a level that the player can't do.</summary>
    public void SkipLevelWithID(int id)
    {
        var place = GetLevelOrderNumber(id);
        Preferences.SetInt(playerPrefsSkipIndexKey, place);
        OpenUpTo(place);
    }

    public void UnlockAllLevels()
    {
        _highestOpenLevelOrderNumber = AllOpen;
        Preferences.SetInt(playerPrefsSkipIndexKey, AllOpen);
    }

    public void ResetHighestUnlockedLevels()
    {
        _highestOpenLevelOrderNumber = 0;
        Preferences.DeleteKey(playerPrefsSkipIndexKey);
    }

    /// <summary>0 to 3.</summary>
    public int GetStarsFromLevel(int id)
    {
        GetLevelStarsFromLocalData();
        return Entry(IsSecondRoundLevel(id) ? _levelStarsSecondRound : _levelStars, id, missing: 0);
    }

    public bool IsLevelCompleted(int id) => GetStarsFromLevel(id) > 0;

    /// <summary>Also takes stars away: whoever calls it wants to keep the better result.</summary>
    public void SetStarsFromLevel(int id, int stars)
    {
        if (id < 0) return;
        GetLevelStarsFromLocalData();
        if (IsSecondRoundLevel(id))
            LocalDataManager.Instance.LevelStarsSecondRound = _levelStarsSecondRound = With(_levelStarsSecondRound, id, stars, missing: 0);
        else LocalDataManager.Instance.LevelStars = _levelStars = With(_levelStars, id, stars, missing: 0);
        if (stars > 0) OpenUpTo(GetLevelOrderNumber(id));
    }

    /// <summary>Seconds, or <see cref="NoTime"/>.</summary>
    public float GetBestLevelTime(int id)
    {
        GetLevelTimesArrays();
        var time = Entry(IsSecondRoundLevel(id) ? _levelTimesSecondRound : _levelTimes, id, NoTime);
        return time < 1 ? NoTime : time;
    }

    public void SetNewBestLevelTime(int id, float seconds)
    {
        if (id < 0) return;
        GetLevelTimesArrays();
        if (IsSecondRoundLevel(id))
            LocalDataManager.Instance.LevelTimesSecondRound = _levelTimesSecondRound = With(_levelTimesSecondRound, id, seconds, NoTime);
        else LocalDataManager.Instance.LevelTimes = _levelTimes = With(_levelTimes, id, seconds, NoTime);
    }

    /// <summary>Bonus levels count, second rounds don't.</summary>
    public int GetAmountOfLevelsCompleted()
    {
        GetLevelStarsFromLocalData();
        return _levelStars!.Count(static stars => stars is 1 or 2 or 3);
    }

    /// <summary>Reads everything anew, after another save took the place of the old one.</summary>
    public void ForceLoadLevelData()
    {
        _levelStars = _levelStarsSecondRound = null;
        _levelTimes = _levelTimesSecondRound = null;
        _levelRewards = _levelRewardsTwoStar = _levelRewardsOneStar = null;
        GetLevelRewardFromLocalData();
    }

    /// <summary>Makes room for more entries.</summary>
    public static T[] FormatArray<T>(T[]? array, int minimumLength, T defaultValue) where T : struct
    {
        if (array is null) return new T[minimumLength];
        if (array.Length >= minimumLength) return array;
        var longer = new T[minimumLength];
        array.CopyTo(longer, 0);
        longer.AsSpan(array.Length).Fill(defaultValue);
        return longer;
    }

    protected override void OnStart()
    {
        GetHighestOpenOrderNumber();
        GetLevelRewardFromLocalData();
    }

    void GetLevelStarsFromLocalData()
    {
        _levelStars ??= LocalDataManager.Instance.LevelStars;
        _levelStarsSecondRound ??= LocalDataManager.Instance.LevelStarsSecondRound;
    }

    void GetLevelTimesArrays()
    {
        _levelTimes ??= LocalDataManager.Instance.LevelTimes;
        _levelTimesSecondRound ??= LocalDataManager.Instance.LevelTimesSecondRound;
    }

    void OpenUpTo(int place) => _highestOpenLevelOrderNumber = Math.Max(place, _highestOpenLevelOrderNumber);

    static T Entry<T>(T[]? values, int id, T missing)
    {
        var index = id % SecondRoundLevelIndexOffset;
        return values is not null && index >= 0 && index < values.Length ? values[index] : missing;
    }

    static T[] With<T>(T[]? values, int id, T value, T missing) where T : struct
    {
        var index = id % SecondRoundLevelIndexOffset;
        var changed = FormatArray(values ?? [], index + 1, missing);
        changed[index] = value;
        return changed;
    }
}
