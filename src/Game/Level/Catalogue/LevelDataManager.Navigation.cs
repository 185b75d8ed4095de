namespace Brackenride;

// From one level to the next, by what the player looks for.
public sealed partial class LevelDataManager
{
    /// <summary>The id of the next normal level that fits, or -1. From a bonus level it is the one after the normal level beside it.</summary>
    public int GetNextMainLevelIDfromID(int id, LevelSelectFilter filter) => Nearest(GetLevelOrderNumber(id), 1, filter);

    public int GetPreviousMainLevelIndexFromIndex(int id, LevelSelectFilter filter) => Nearest(GetLevelOrderNumber(id), -1, filter);

    /// <summary>The same as a place on the map.</summary>
    public int GetNextLevelIndexFromID(int id, LevelSelectFilter filter) =>
        GetNextMainLevelIDfromID(id, filter) is >= 0 and var next ? GetLevelOrderNumber(next) : -1;

    /// <summary>What the level map shows, locked levels included.</summary>
    public IReadOnlyList<LevelData> GetLevelDataAccordingToFilter(LevelSelectFilter filter) => filter switch
    {
        LevelSelectFilter.NoFilter => _normalLevels,
        LevelSelectFilter.LevelStars => _normalLevels.FindAll(l => GetStarsFromLevel(l.ID) < 3),
        _ => _normalLevels.FindAll(l => !IsLevelCompleted(l.ID)),
    };

    int Nearest(int place, int step, LevelSelectFilter filter)
    {
        for (var i = place + step; i >= 0 && i < _normalLevels.Count; i += step)
            if (IsWanted(_normalLevels[i].ID, filter)) return _normalLevels[i].ID;
        return -1;
    }

    bool IsWanted(int id, LevelSelectFilter filter) => filter == LevelSelectFilter.NoFilter || (!IsLevelLocked(id) && filter switch
    {
        LevelSelectFilter.LevelCompletion => !IsLevelCompleted(id),
        LevelSelectFilter.LevelStars => GetStarsFromLevel(id) < 3,
        _ => SecretCollectibleManager.Instance is { } secrets
            && secrets.GetAmountOfSecretCollectiblesCollectedInLevel(id) < secrets.GetTotalAmountOfSecretCollectiblsInLevel(id),
    });
}
