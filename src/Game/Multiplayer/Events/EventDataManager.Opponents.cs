namespace Brackenride;

// Whom the player races, and which of his own drives others will meet.
public sealed partial class EventDataManager
{
    const string Pool = "event";

    /// <summary>Seconds; what takes less or more is no race.</summary>
    const float ShortestDrive = 5, LongestDrive = 300;

    /// <summary>Seconds over the time for three stars that opponents take, by the thirds of the ladder.</summary>
    static readonly (float Least, float Most)[] _times = [(7, 18), (2, 8), (-3, 2.5f)];

    static readonly RecentLevels _recentLevels = new("previouslyDrivenLevelsInEvent");

    /// <summary>Each third of the ladder has opponents of its own.</summary>
    public static int NumberOfDrivesPerLevel = 3;

    /// <summary>By level: how many drives wait there.</summary>
    Dictionary<int, int> _numberOfLevels = [];

    /// <summary>Whoever has asked last.</summary>
    Action<TrackData>? _onDriveDownloadedCallback;

    /// <summary>Asks where there are opponents.</summary>
    public static void RefreshLevelAmounts(Action? callback = null, Action? errorCallback = null) =>
        UpdateEventsDriveAmounts(RaceLink.PlayerId, 0, 0, callback, errorCallback);

    /// <summary>Brings the next opponent, or says that there is none. Exactly one of the two follows.</summary>
    public void GetEventReplay(Action<TrackData> callback, Action errorCallback)
    {
        _onDriveDownloadedCallback = callback;
        if (GetLevelIndex() is not { } level)
        {
            errorCallback();
            return;
        }
        var (slot, count) = (GetFirebaseSlot(), _numberOfLevels[level]);
        if (slot >= count) slot = Chance.Range(0, count);
        var progress = Progress;
        if (!progress.HasTriedEvent) TellAnalytics();
        progress.HasTriedEvent = true;
        Progress = progress;

        OpponentPool.Find(Pool, level, slot, drive => Present(drive, callback), errorCallback);
    }

    /// <summary>An opponent is there. Who meets himself sees somebody else.</summary>
    public void OnDriveDownloaded(TrackData drive) => Present(drive, _onDriveDownloadedCallback);

    static void Present(TrackData drive, Action<TrackData>? callback)
    {
        OpponentPool.Disguise(drive);
        callback?.Invoke(drive);
    }

    public static bool CheckPlayerName(PlayerProfileSimple? profile) => PlayerNames.IsPlain(profile?.Name);

    /// <summary>The player's drive of an event race.</summary>
    public void SaveEventDriveIfNeeded(TrackData drive)
    {
        if (IsDriveGoodForFirebase(drive)) SaveDataToFirebase(drive);
    }

    /// <summary>The player's drive of a level that he has won alone.</summary>
    public void SaveSinglePlayerDriveForEventIdNeeded(TrackData drive)
    {
        if (IsInitialized && IsDriveGoodForFirebase(drive) && !HasLevelEnoughDrives(drive.LevelId)) SaveDataToFirebase(drive);
    }

    public void SaveLevelCounts(Dictionary<int, int> levelCounts) => _numberOfLevels = levelCounts;

    /// <summary>Tells how many drives a level has now, and hears the same of all levels.</summary>
    public static void UpdateEventsDriveAmounts(string playerId, int level, int number, Action? callback, Action? errorCallback) =>
        OpponentPool.Update("updateEventsDriveAmounts", new()
        {
            ["version"] = "PROD", ["gameVersion"] = "", ["playerId"] = playerId, ["level"] = level, ["number"] = number,
        }, counts =>
        {
            if (Instance is { } events)
            {
                events.SaveLevelCounts(counts);
                events.IsInitialized = true;
            }
            callback?.Invoke();
        }, errorCallback);

    /// <summary>One of the event's levels that the player has reached, if there is one; null where nobody is to be met.</summary>
    int? GetLevelIndex()
    {
        int[] known = [.. _numberOfLevels.Keys.Where(LevelDataManager.Instance.DoesLevelExist)];
        int[] levels = [.. known.Intersect(GetCurrentEvent().Levels)];
        if (levels.Length == 0) levels = known;
        if (levels.Length == 0) return null;

        var open = RecentLevels.OpenOf(levels);
        return _recentLevels.Draw(open.Length > 0 ? open : levels);
    }

    /// <summary>The further up the ladder, the better they are.</summary>
    int GetFirebaseSlot()
    {
        var steps = GetCurrentEvent().rewards.Count;
        if (steps > 0) return Math.Clamp(Progress.CurrentWins * NumberOfDrivesPerLevel / steps, 0, NumberOfDrivesPerLevel - 1);
        Log.Error("What event is this??");
        return 0;
    }

    static bool IsDriveGoodForFirebase(TrackData drive) =>
        !LevelDataManager.Instance.GetIsBonusLevel(drive.LevelId) && drive.Time is > ShortestDrive and < LongestDrive;

    bool HasLevelEnoughDrives(int level) => _numberOfLevels.GetValueOrDefault(level) >= NumberOfDrivesPerLevel;

    void SaveDataToFirebase(TrackData drive) =>
        SaveToFirebaseSlot(drive, HasLevelEnoughDrives(drive.LevelId) ? GetFirebaseSlot() : _numberOfLevels.GetValueOrDefault(drive.LevelId));

    void SaveToFirebaseSlot(TrackData drive, int slot)
    {
        // A free place takes anybody. But whoever is too good for the first steps, or too slow for the last ones, would spoil them for all who come after.
        var late = drive.Time - LevelDataManager.Instance.GetTargetTimeFor3Stars(drive.LevelId);
        if (HasLevelEnoughDrives(drive.LevelId) && (late < _times[slot].Least || late > _times[slot].Most)) return;
        OpponentPool.Leave(Pool, slot, drive, static () => RefreshLevelAmounts());
    }
}
