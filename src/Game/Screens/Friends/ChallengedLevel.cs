namespace Brackenride;

/// <summary>Where friends race, as their pages show it. It may be a level that this version of the game doesn't have.</summary>
readonly record struct ChallengedLevel(LevelData? Level)
{
    public string Code => Level?.LevelCode ?? "--";

    public string Name => Level?.LevelName ?? "Unknown Level";

    public string Country => Level is null ? "" : GameData.Instance.LevelThemes.GetCorrectThemeInfo(Level.Theme).ThemeName;

    public Sprite Photo => Level is null ? GameData.Instance.LevelThemes.GetThemeSprite(Theme.Mountain) : LevelPhotos.Of(Level);

    public static ChallengedLevel Of(int id) => new(LevelDataManager.Instance.DoesLevelExist(id) ? LevelDataManager.Instance.GetLevelData(id) : null);
}
