namespace Brackenride;

/// <summary>Where friends race, as their pages show it. It may be a level that this version of the game doesn't have.</summary>
readonly record struct ChallengedLevel(LevelData? Level)
{
    public string Code => Level?.LevelCode ?? "--";

    public string Name => Level?.LevelName ?? "Unknown Level";

    public string Country => Level is null ? "" : GameData.Instance.LevelThemes.GetCorrectThemeInfo(Level.Theme).ThemeName;

    public Sprite Photo => Level is null ? GameData.Instance.LevelThemes.GetThemeSprite(Theme.Mountain) : LevelPhotos.Of(Level);

    /// <summary>For a place that is much wider than high.</summary>
    public Sprite WidePhoto => Level is null ? Photo : LevelPhotos.RiderOf(Level, width: 1, height: 0.62f);

    public static ChallengedLevel Of(int id) => new(LevelDataManager.Instance.DoesLevelExist(id) ? LevelDataManager.Instance.GetLevelData(id) : null);
}
