namespace Brackenride;

/// <summary>Knows all levels that can be played, and how far the player has come with them. It outlives every load.</summary>
public sealed partial class LevelDataManager : Component
{
    /// <summary>A level's second round has the level's id and this as its own.</summary>
    public const int SecondRoundLevelIndexOffset = 1_000_000;

    readonly Dictionary<int, LevelData> _byId = [];
    readonly List<LevelData> _normalLevels = [];
    readonly List<LevelData?> _bonusLevels = [];

    /// <summary>There from the first scene on.</summary>
    public static LevelDataManager Instance { get; private set; } = null!;

    /// <summary>All of them, in the order of the level map.</summary>
    public LevelData[] Levels { get; private set; } = [];

    /// <summary>By <see cref="LevelData.OrderNumber"/>.</summary>
    public IReadOnlyList<LevelData> NormalLevels => _normalLevels;

    /// <summary>The bonus level behind each normal one; absent behind most.</summary>
    public IReadOnlyList<LevelData?> BonusLevels => _bonusLevels;

    /// <exception cref="KeyNotFoundException">Ids from outside may be unknown: ask <see cref="DoesLevelExist"/> first.</exception>
    public LevelData GetLevelData(int id) => _byId.GetValueOrDefault(id) ?? throw new KeyNotFoundException($"The catalogue has no level {id}.");

    public bool DoesLevelExist(int id) => _byId.ContainsKey(id);

    public string GetLevelName(int id) => GetLevelData(id).LevelName;

    public string GetLevelCode(int id) => GetLevelData(id).LevelCode;

    public string GetAnalyticsLevelCode(int id) => GetLevelData(id).AnalyticsLevelCode;

    public Theme GetTheme(int id) => GetLevelData(id).Theme;

    public Difficulty GetDifficulty(int id) => GetLevelData(id).Difficulty;

    public int GetGemReward(int id) => GetLevelData(id).GemReward;

    public SecondRoundLevelMissions? GetMissions(int id) => GetLevelData(id).Missions;

    public int GetLevelOrderNumber(int id) => GetLevelData(id).OrderNumber;

    public float GetTargetTimeFor2Stars(int id) => GetLevelData(id).TargetTimeFor2Stars;

    public float GetTargetTimeFor3Stars(int id) => GetLevelData(id).TargetTimeFor3Stars;

    public bool GetIsBonusLevel(int id) => GetLevelData(id).IsBonusLevel;

    public int GetAmountOfSecretCollectiblesInLevel(int id) => GetLevelData(id).NumberOfSecretCollectibles;

    public int GetTotalAmountOfSecretCollectibles() => Levels.Sum(static l => l.NumberOfSecretCollectibles);

    /// <summary>Where a new player begins; -1 without any levels.</summary>
    public int GetFirstLevelIndex() => GetIndexFromOrderNumber(0);

    /// <summary>The id of the normal level at that place, or -1.</summary>
    public int GetIndexFromOrderNumber(int orderNumber) => orderNumber >= 0 && orderNumber < _normalLevels.Count ? _normalLevels[orderNumber].ID : -1;

    /// <summary>The bonus level beside a level, or -1.</summary>
    public int GetIndexOfBonusLevel(int id) => _bonusLevels[GetLevelOrderNumber(id)]?.ID ?? -1;

    public bool IsFirstBonusLevel(int id) => Array.Find(Levels, static l => l.IsBonusLevel)?.ID == id;

    public static bool IsSecondRoundLevel(int id) => id >= SecondRoundLevelIndexOffset;

    /// <summary>How many levels lie in each kind of country, for those who make more of them. Second rounds don't count.</summary>
    public string EDITOR_GetLevelThemeInfo()
    {
        return $"Normal levels:\n{Count(_normalLevels)}\n\nBonus levels:\n{Count(_bonusLevels)}";

        static string Count(IReadOnlyList<LevelData?> levels) => string.Join('\n', Enum.GetValues<Theme>()
            .Select(theme => $"{theme}: {levels.Count(l => l?.Theme == theme && !IsSecondRoundLevel(l.ID))}"));
    }

    /// <summary>Takes the levels in the order of the level map. The places on it are counted here, so that a level may be left out.</summary>
    internal void List(IEnumerable<LevelData> levels)
    {
        var all = new List<LevelData>();
        _byId.Clear();
        _normalLevels.Clear();
        _bonusLevels.Clear();
        foreach (var level in levels)
        {
            if (level.IsBonusLevel && _normalLevels.Count == 0)
            {
                Log.Error($"Bonus level {level.ID} stands before all normal levels.");
                continue;
            }
            if (!_byId.TryAdd(level.ID, level))
            {
                Log.Error($"Level {level.ID} is listed twice.");
                continue;
            }
            all.Add(level);
            if (level.IsBonusLevel)
            {
                _bonusLevels[^1] = level;
            }
            else
            {
                _normalLevels.Add(level);
                _bonusLevels.Add(null);
            }
            level.OrderNumber = _normalLevels.Count - 1;
            level.AnalyticsLevelCode = level.LevelCode;
            if (level is { TargetTimeFor3Stars: 0, Missions: { } missions })
                (level.TargetTimeFor3Stars, level.TargetTimeFor2Stars) = (missions.ThreeStarTime, missions.TwoStarTime);
        }
        Levels = [.. all];
    }

    /// <summary>A catalogue that this version doesn't have must not leave the player without levels.</summary>
    static LevelData[] ReadCatalogue()
    {
        if (LevelDataBaker.GetLevelDataFromJson() is { Length: > 0 } levels) return levels;
        RemoteConfigControl.customConfig.levelJSonName = LevelDataBaker.StandardCatalogue;
        return LevelDataBaker.GetLevelDataFromJson();
    }

    protected override void OnCreate()
    {
        if (Instance.Exists())
        {
            SceneObject.Destroy();
            return;
        }
        Instance = this;
        Statics.ResetWithHost(static () => Instance = null!);
        SceneObject.KeepAcrossLoads();
        // The catalogue may name levels that have yet to be built.
        List(ReadCatalogue().Where(static l => Brackenride.Levels.Find(l.ID % SecondRoundLevelIndexOffset) is not null));
    }
}
