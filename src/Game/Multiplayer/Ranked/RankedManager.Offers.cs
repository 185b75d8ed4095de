namespace Brackenride;

// The player's own drives become opponents for others.
public sealed partial class RankedManager
{
    /// <summary>From so many trophies on, every drive is good enough.</summary>
    const int TrophiesOfExperts = 1000;

    /// <summary>Places in the list of levels that beginners have come to know.</summary>
    const int LastLevelOfBeginners = 14;

    /// <summary>Seconds over the time for three stars.</summary>
    const float LongestDelay = 40;

    /// <summary>Whether others would like to race this drive, which was ridden just now.</summary>
    public bool IsDriveGoodForFirebase(TrackData data)
    {
        var levels = LevelDataManager.Instance;
        var level = LevelController.Instance.LevelID;
        if (!levels.DoesLevelExist(level) || levels.GetIsBonusLevel(level)) return false;
        if (data.Trophies >= TrophiesOfExperts) return true;
        var best = levels.GetTargetTimeFor3Stars(level);
        return levels.GetLevelOrderNumber(level) <= LastLevelOfBeginners && data.Time > best && data.Time < best + LongestDelay;
    }

    public void SaveRankedDriveIfNeeded(TrackData data)
    {
        if (IsDriveGoodForFirebase(data)) SaveDataToFirebase(data);
    }

    public void SaveSinglePlayerDriveForRankedIdNeeded(TrackData data)
    {
        if (!IsInitialized || !IsDriveGoodForFirebase(data)) return;
        var range = GetRange(data.Trophies);
        if (IsCounted(range, "?????") && !HasLevelEnoughDrives(range, data.LevelId)) SaveDataToFirebase(data);
    }

    public bool HasLevelEnoughDrives(TrophyRange range, int level) =>
        !IsCounted(range, "???") || DrivesOf(range, level) >= GetNumberOfDrivesPerLevelInRange(range);

    /// <summary>Takes the next free place, or that of an older drive.</summary>
    public void SaveDataToFirebase(TrackData data)
    {
        var range = GetRange(data.Trophies);
        if (!IsCounted(range, "?????")) return;
        SaveToFirebaseSlot(data, range, HasLevelEnoughDrives(range, data.LevelId) ? GetRandomDriveIndex(range) : DrivesOf(range, data.LevelId));
    }

    public void SaveToFirebaseSlot(TrackData data, TrophyRange range, int slot) => OpponentPool.Leave(GetRangeName(range), slot, data,
        () => UpdateRankedDriveAmounts(RaceLink.PlayerId, range, data.LevelId, Math.Max(slot + 1, DrivesOf(range, data.LevelId))));

    /// <summary>Tells how many drives a level has now, and hears the same of all levels in the range.</summary>
    public static void UpdateRankedDriveAmounts(string playerId, TrophyRange trophyRange,
        int level, int number, Action? callback = null, Action? errorCallback = null) =>
        OpponentPool.Update("updateRankedDriveAmounts", new()
        {
            ["version"] = "PROD", ["gameVersion"] = "", ["playerId"] = playerId,
            ["trophyRange"] = GetRangeName(trophyRange), ["level"] = level, ["number"] = number,
        }, counts =>
        {
            Instance.SaveLevelCounts(trophyRange, Known(counts));
            callback?.Invoke();
        }, errorCallback);

    public static bool CheckPlayerName(PlayerProfileSimple? profile) => PlayerNames.IsPlain(profile?.Name);

    public static int GetRandomDriveIndex(TrophyRange range) => Chance.Range(0, GetNumberOfDrivesPerLevelInRange(range));

    /// <summary>Where it isn't known how many drives there are, none can be left.</summary>
    bool IsCounted(TrophyRange range, string complaint)
    {
        if (_numberOfLevels.ContainsKey(range)) return true;
        Log.Info(complaint);
        return false;
    }

    int DrivesOf(TrophyRange range, int level) => _numberOfLevels[range].GetValueOrDefault(level);
}
