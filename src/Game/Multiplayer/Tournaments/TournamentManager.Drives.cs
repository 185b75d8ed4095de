namespace Brackenride;

// The recorded drives that the player races, and his own that others will race.
public sealed partial class TournamentManager
{
    /// <summary>Drives that are kept for each round.</summary>
    public static int NumberOfSlotsPerRound = 10;

    /// <summary>The first tournament has an easier and a harder form of each round.</summary>
    const int PoolsOfFirstTournament = 2 * RoundsPerTournament;

    const int MostDraws = 1002;
    const int TrophiesForHarderTournament = 1000;
    const float SecondsBetweenRefreshes = 2;

    /// <summary>Seconds around the time for three stars, by round.</summary>
    static readonly (float From, float To)[] _easyTimes = [(10, 40), (0, 20), (-10, 20)];

    readonly List<int> _levelsWithEnoughDrives = [], _levelsNeedingDrives = [];

    /// <summary>By level: the drives on it, of all rounds.</summary>
    readonly Dictionary<int, int> _tournamentChildCounts = [];

    /// <summary>By the name of each pool.</summary>
    Dictionary<string, Dictionary<int, int>> _pools = [];

    int _saveIndex, _lastDriveSlot = -1;
    float _lastRefreshTime = -1;

    /// <summary>Where this player's drives are kept, among those of others.</summary>
    public int SaveIndex => _saveIndex;

    public bool IsLevelAvailable(int level) => _levelsWithEnoughDrives.Contains(level) || _tournamentChildCounts.GetValueOrDefault(level) > 0;

    public bool IsTournamentAvailable(int tournamentIndex) =>
        tournamentIndex == 0 ? IsLevelAvailable(DefaultTournamentLevelIndex) : Array.TrueForAll(_secondTournamentIndexes, IsLevelAvailable);

    public bool DoesTournamentNeedDrives(int level) => IsInitialized && (_levelsNeedingDrives.Contains(level) || !_levelsWithEnoughDrives.Contains(level));

    public int GetNumberOfDrivesNeededForLevel(int levelIndex) =>
        _secondTournamentIndexes.Contains(levelIndex) ? NumberOfSlotsPerRound : NumberOfSlotsPerRound * PoolsOfFirstTournament;

    /// <summary>Asks how many drives there are. Impatient players don't make it faster.</summary>
    /// <returns>False when that was asked a moment ago.</returns>
    public bool RefreshTournament()
    {
        if (_lastRefreshTime >= 0 && _lastRefreshTime > Time.Now - SecondsBetweenRefreshes) return false;
        _lastRefreshTime = Time.Now;
        CheckLevels(_refreshed.Raise);
        return true;
    }

    /// <summary>Who has won today, or wins elsewhere, meets better riders.</summary>
    public bool UseHarderTournament() => HasClaimedTournamentRewardToday() || LocalDataManager.Instance.Trophies > TrophiesForHarderTournament;

    /// <summary>Brings the drive that the player races in this round.</summary>
    public void GetTournamentDrive(int tournament, int round, Action<TrackData> callback, Action errorCallback)
    {
        var level = GetTournamentLevelId(tournament, round);
        if (FindPool(tournament, round, level) is not { } pool)
        {
            errorCallback();
            return;
        }
        var count = Math.Min(_pools[pool][level], NumberOfSlotsPerRound);
        OpponentPool.Find(pool, level, count == NumberOfSlotsPerRound ? GetRandomDriveSlot() : Chance.Range(0, count), callback, errorCallback);
    }

    /// <summary>The player has won this level alone.</summary>
    public void SaveDriveForTournamentSeedDriveIfNeeded(TrackData data, int level)
    {
        if (DoesTournamentNeedDrives(level))
            SaveDriveAdSeedDrive(data, level, level != DefaultTournamentLevelIndex && level != TommorrowsDefaultTournamentLevelIndex);
    }

    /// <summary>The player has finished a race of a tournament.</summary>
    public void SaveTournamentDrive(TrackData data, int level, int round, int tournament)
    {
        if (!CheckPlayerName(data.Profile)) return;
        if (DoesTournamentNeedDrives(level)) SaveDriveAdSeedDrive(data, level, tournament != 0);
        else if (tournament != 0) Upload(data, PoolOf(tournament, round, isHard: false), _saveIndex);
        else if (UseHarderTournament()) Upload(data, PoolOf(tournament, round, isHard: true), _saveIndex);
        else if (GetFirebaseRoundForNoobDirve(data, level, round) is >= 0 and var slot) Upload(data, PoolOf(tournament, slot, isHard: false), _saveIndex);
    }

    public static float GetTargetTime(int levelIndex) => LevelDataManager.Instance.GetTargetTimeFor3Stars(levelIndex);

    public static bool IsTimeGoodForNoobs(TrackData data, int level, int round) =>
        IsAroundTarget(data, level, _easyTimes[round is >= 0 and < RoundsPerTournament ? round : RoundsPerTournament - 1]);

    /// <summary>The round for which the drive is neither too good nor too bad, if possible the one in which it was ridden; or -1.</summary>
    public static int GetFirebaseRoundForNoobDirve(TrackData data, int level, int round)
    {
        if (IsTimeGoodForNoobs(data, level, round)) return round;
        int[] others = [.. Enumerable.Range(0, RoundsPerTournament).Where(r => r != round && IsTimeGoodForNoobs(data, level, r))];
        return others.Length == 0 ? -1 : others[Chance.Range(0, others.Length)];
    }

    public static bool IsDriveGoodForFirebase(TrackData data, int level) => IsAroundTarget(data, level, (-10, 40));

    public static bool IsReasonableTime(TrackData data) => data.Time is > 10 and < 120;

    public int GetTrackDataSaveIndex() => _saveIndex = GetOwnIndex("dofkposdfkps", NumberOfSlotsPerRound);

    /// <summary>One after the other, but for the player's own.</summary>
    public int GetRandomDriveSlot()
    {
        var last = _lastDriveSlot < 0 ? GetIndex(_saveIndex, NumberOfSlotsPerRound) : _lastDriveSlot;
        var next = last + 1 == _saveIndex ? last + 2 : last + 1;
        return _lastDriveSlot = next >= NumberOfSlotsPerRound ? 0 : next;
    }

    /// <summary>Drawn once, and kept.</summary>
    static int GetOwnIndex(string key, int count)
    {
        if (!Preferences.HasKey(key)) Preferences.SetInt(key, Chance.Range(0, count));
        return Preferences.GetInt(key);
    }

    static int GetIndex(int ignoreIndex, int maxIndexExclusive)
    {
        var index = Chance.Range(0, maxIndexExclusive);
        for (var draws = 0; index == ignoreIndex; draws++)
        {
            if (draws == MostDraws)
            {
                Log.Info("???");
                break;
            }
            index = Chance.Range(0, maxIndexExclusive);
        }
        return index;
    }

    static bool IsAroundTarget(TrackData data, int level, (float From, float To) window) =>
        data.Time - GetTargetTime(level) is var late && late > window.From && late < window.To;

    static string PoolOf(int tournament, int round, bool isHard) => $"t{tournament}r{round}{(isHard ? "h" : "")}";

    static IEnumerable<string> PoolsOf(int tournament) => Enumerable.Range(0, RoundsPerTournament)
        .SelectMany(round => tournament == 0
            ? (string[])[PoolOf(0, round, isHard: false), PoolOf(0, round, isHard: true)]
            : [PoolOf(tournament, round, isHard: false)]);

    /// <summary>The one that is meant for the round; while there is nobody in it, the nearest in which somebody is.</summary>
    string? FindPool(int tournament, int round, int level)
    {
        var isHard = tournament == 0 && UseHarderTournament();
        return PoolsOf(tournament).Where(pool => _pools.GetValueOrDefault(pool)?.GetValueOrDefault(level) > 0)
            .OrderBy(pool => pool == PoolOf(tournament, round, isHard) ? 0 : 1 + Math.Abs(pool[3] - '0' - round)).FirstOrDefault();
    }

    void CheckLevels(Action callback) => OpponentPool.Count(PoolsOf(0).Concat(PoolsOf(1)), pools =>
    {
        _pools = pools;
        CountDrives();
        var isFirst = !IsInitialized;
        IsInitialized = true;
        if (isFirst) _onInitialized.Raise();
        callback();
    });

    void CountDrives()
    {
        _tournamentChildCounts.Clear();
        _levelsWithEnoughDrives.Clear();
        _levelsNeedingDrives.Clear();
        Count(0, [DefaultTournamentLevelIndex, TommorrowsDefaultTournamentLevelIndex]);
        Count(1, _secondTournamentIndexes);

        void Count(int tournament, int[] levels)
        {
            foreach (var level in levels)
            {
                var drives = _tournamentChildCounts[level] = PoolsOf(tournament).Sum(pool => _pools.GetValueOrDefault(pool)?.GetValueOrDefault(level) ?? 0);
                (drives >= GetNumberOfDrivesNeededForLevel(level) ? _levelsWithEnoughDrives : _levelsNeedingDrives).Add(level);
            }
        }
    }

    /// <summary>Fills a place that is still free.</summary>
    void SaveDriveAdSeedDrive(TrackData data, int level, bool tounament)
    {
        if (!DoesTournamentNeedDrives(level)) return;
        var round = tounament
            ? Array.IndexOf(_secondTournamentIndexes, level)
            : IsTimeGoodForNoobs(data, level, 0) ? 0 : IsTimeGoodForNoobs(data, level, 1) ? 1 : -1;
        if (round < 0) return;
        var pool = PoolOf(tounament ? 1 : 0, round, isHard: false);
        var drives = _pools.GetValueOrDefault(pool)?.GetValueOrDefault(level) ?? 0;
        Upload(data, pool, drives < NumberOfSlotsPerRound ? drives : _saveIndex);
    }

    void Upload(TrackData data, string pool, int slot)
    {
        if (IsReasonableTime(data) && IsDriveGoodForFirebase(data, data.LevelId)) OpponentPool.Leave(pool, slot, data, () => CheckLevels(static () => { }));
    }
}
