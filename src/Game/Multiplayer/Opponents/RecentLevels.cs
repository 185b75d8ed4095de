namespace Brackenride;

/// <summary>Where the player has met his last opponents: the next ones wait elsewhere, if there is enough to choose from.</summary>
/// <param name="key">In the player's preferences.</param>
sealed class RecentLevels(string key)
{
    public const int Most = 5;

    /// <summary>The last one first.</summary>
    public int[] Levels
    {
        get => Preferences.GetString(key) is { Length: > 0 } saved ? JsonHelpers.DeserializeObject<int[]>(saved) ?? [] : [];
        set => Preferences.SetString(key, JsonHelpers.Serialize(value));
    }

    /// <summary>Those that the player can ride alone as well, and has perhaps ridden.</summary>
    public static int[] OpenOf(IEnumerable<int> levels) =>
        [.. levels.Where(static l => LevelDataManager.Instance.DoesLevelExist(l) && !LevelDataManager.Instance.IsLevelLocked(l))];

    public static int[] Add(int[] recent, int level) => [level, .. recent.Take(Most - 1)];

    public int Draw(int[] levels)
    {
        var recent = Levels;
        // Of a few levels, half of them can rest.
        int[] choice = [.. levels.Except(recent.Take(levels.Length > Most ? Most : levels.Length / 2))];
        var level = choice[Chance.Range(0, choice.Length)];
        Levels = Add(recent, level);
        return level;
    }
}
