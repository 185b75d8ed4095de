/*
 * Turns a theme into the colours, sprite and platform templates that go with it. Colours and the
 * kind of platform come from one table, indexed by the theme's number in GetCorrectThemeInfo,
 * which falls back to the mountain entry when the table is too short. The platform lookups take a
 * second step in Choose: the theme's entry says wood or metal, and that number picks the template
 * from the array for the wanted size. The sprite comes from ThemePhotos instead of the table.
 */
using PlatformSize = Brackenride.LevelPlatformSelector.StarPlatformType;

namespace Brackenride;

/// <summary>How the interface shows the kinds of country that levels lie in.</summary>
/// <param name="themeInfos">In the order of <see cref="Theme"/>.</param>
public sealed class LevelThemeSO(LevelThemeSO.ThemeInfo[] themeInfos, LevelThemeSO.LevelPlatforms platforms)
{
    /// <summary>
    /// The numbers are indices into the arrays of LevelPlatforms, so changing them means reordering
    /// those arrays too.
    /// </summary>
    public enum LevelPlatformType { Wood = 0, Metal = 1 }

    public sealed record ThemeInfo(string ThemeName, Theme Theme, Vector4 ThemeColorFrame, Vector4 ThemeColorBackGround, LevelPlatformType LevelPlatformType);

    /// <summary>Stands for those who watch, by their size and what they are there for: one for each <see cref="LevelPlatformType"/>.</summary>
    public sealed record LevelPlatforms
    {
        /// <summary>
        /// Choose indexes these without checking their length, so an array left empty throws once a
        /// theme asks for its size.
        /// </summary>
        public Template[] LevelStartPlatformTypesSmall = [], LevelStartPlatformTypesMedium = [];
        public Template[] LevelGoalPlatformTypesSmall = [], LevelGoalPlatformTypesMedium = [];
        public Template[] LevelCrowdPlatformTypesSmall = [], LevelCrowdPlatformTypesMedium = [];
    }

    public ThemeInfo[] ThemeInfos { get; } = themeInfos;

    public LevelPlatforms LevelPlatformPrefabs { get; } = platforms;

    /// <summary>
    /// Goes by position alone and doesn't compare the entry's own Theme, so place 0 belongs to
    /// Theme.Null. With nine entries, Winter (9) is out of range: that is logged and entry 1, the
    /// mountain one, is returned.
    /// </summary>
    public ThemeInfo GetCorrectThemeInfo(Theme theme)
    {
        if ((int)theme < ThemeInfos.Length) return ThemeInfos[(int)theme];
        Log.Error($"The list is missing a theme so cannot return theme: {theme}, "
            + $"there are total of {ThemeInfos.Length} themes and you are trying to get theme number: {(int)theme}");
        return ThemeInfos[(int)Theme.Mountain];
    }

    public Vector4 GetBackgroundColorForTheme(Theme theme) => GetCorrectThemeInfo(theme).ThemeColorBackGround;

    /// <summary>
    /// Only the alpha of the given colour is kept, so something half transparent stays so when it
    /// takes on the theme's tone.
    /// </summary>
    public Vector4 GetBackgroundColorForThemeOriginalAlpha(Theme theme, Vector4 originalColor) =>
        GetBackgroundColorForTheme(theme) with { W = originalColor.W };

    public Vector4 GetFrameColorForTheme(Theme theme, Vector4 originalColor) => GetCorrectThemeInfo(theme).ThemeColorFrame with { W = originalColor.W };

    /// <summary>The background in the same tone, but so many times as bright.</summary>
    public Vector4 GetThemeBGColorWithModifiedHSVValue(Theme theme, float modifier) =>
        Vector4.Clamp(GetBackgroundColorForTheme(theme) * modifier, Vector4.Zero, Vector4.One) with { W = 1 };

    /// <summary>All warm coasts share one.</summary>
    public Sprite GetThemeSprite(Theme theme) => ThemePhotos.Of(theme is Theme.Island or Theme.Mediterranean ? Theme.Ocean : theme);

    public Template? GetStartPlatformForTheme(Theme theme, PlatformSize size) =>
        Choose(theme, size, LevelPlatformPrefabs.LevelStartPlatformTypesSmall, LevelPlatformPrefabs.LevelStartPlatformTypesMedium);

    public Template? GetGoalPlatformForTheme(Theme theme, PlatformSize size) =>
        Choose(theme, size, LevelPlatformPrefabs.LevelGoalPlatformTypesSmall, LevelPlatformPrefabs.LevelGoalPlatformTypesMedium);

    public Template? GetCrowdPlatformForTheme(Theme theme, PlatformSize size) =>
        Choose(theme, size, LevelPlatformPrefabs.LevelCrowdPlatformTypesSmall, LevelPlatformPrefabs.LevelCrowdPlatformTypesMedium);

    /// <summary>
    /// A size other than small or medium gives null, which callers have to expect. A metal theme in
    /// medium size gives medium[1].
    /// </summary>
    Template? Choose(Theme theme, PlatformSize size, Template[] small, Template[] medium) => size switch
    {
        PlatformSize.Small => small[(int)GetCorrectThemeInfo(theme).LevelPlatformType],
        PlatformSize.Medium => medium[(int)GetCorrectThemeInfo(theme).LevelPlatformType],
        _ => null,
    };
}
