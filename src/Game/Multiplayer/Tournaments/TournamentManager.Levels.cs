namespace Brackenride;

// Where the tournaments are raced: on other levels each day.
public sealed partial class TournamentManager
{
    /// <summary>Of the first tournament, one for each day: all its rounds are raced there.</summary>
    public int[] TournamentLevels = [1, 2, 3, 4, 25, 6, 10, 27, 7, 8, 0, 85];

    /// <summary>Of the second one: three for each day, one for each round.</summary>
    public int[] SecondTournamentLevels = [223, 227, 230, 231, 233, 237, 160, 154, 157];

    public DateTime TournamentsDayZero = new(2024, 2, 1);

    int[] _secondTournamentIndexes = [223, 227, 230];
    int _todaysTournamentLevelIndex, _tommorrowsTournamentLevelIndex;

    /// <summary>Today's level of the first tournament.</summary>
    public int DefaultTournamentLevelIndex => TournamentLevels[_todaysTournamentLevelIndex];

    public int TommorrowsDefaultTournamentLevelIndex => TournamentLevels[_tommorrowsTournamentLevelIndex];

    /// <summary>Whoever races into the next day stays on the levels on which he began.</summary>
    public void SetLevelIndexes()
    {
        if (TournamentScreenUI.Instance is { tournamentState: TournamentScreenUI.TournamentState.OnGoing }) return;
        var day = (int)Math.Floor((Clock.Now - TournamentsDayZero).TotalDays);
        _todaysTournamentLevelIndex = Turn(day, TournamentLevels.Length);
        _tommorrowsTournamentLevelIndex = Turn(day + 1, TournamentLevels.Length);
        var first = Turn(day, SecondTournamentLevels.Length / RoundsPerTournament) * RoundsPerTournament;
        _secondTournamentIndexes = SecondTournamentLevels[first..(first + RoundsPerTournament)];
        CountDrives();

        // A clock can stand before the first day.
        static int Turn(int day, int count) => (day % count + count) % count;
    }

    public int GetTournamentLevelId(int tournament, int round) => tournament == 0 ? DefaultTournamentLevelIndex : _secondTournamentIndexes[round];

    public LevelData[] GetAllTournamentLevelsByID(int tournament)
    {
        switch (tournament)
        {
            case 0: return [LevelDataManager.Instance.GetLevelData(DefaultTournamentLevelIndex)];
            case 1: return [.. _secondTournamentIndexes.Select(LevelDataManager.Instance.GetLevelData)];
            default:
                Log.Error("Tournament ID not supported! -- " + tournament);
                return [];
        }
    }

    /// <summary>Preferably where others still need somebody to race.</summary>
    public int GetPractiseLevelId(int tournament)
    {
        if (tournament == 0) return DefaultTournamentLevelIndex;
        foreach (var level in _secondTournamentIndexes)
            if (!_levelsWithEnoughDrives.Contains(level) && _tournamentChildCounts.TryGetValue(level, out var drives) && drives == 0) return level;
        return _secondTournamentIndexes[Chance.Range(0, RoundsPerTournament)];
    }

    public string GetTournamentName(int tournamentId)
    {
        const string second = "Winter Tournament";
        if (tournamentId != 0) return second;

        var name = GameData.Instance.LevelThemes.GetCorrectThemeInfo(LevelDataManager.Instance.GetTheme(DefaultTournamentLevelIndex)).ThemeName + " Tournament";
        // They stand side by side.
        return name == second ? "Daily Tournament" : name;
    }
}
