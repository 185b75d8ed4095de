namespace Brackenride;

/// <summary>How the interface shows the kinds of country that levels lie in.</summary>
/// <param name="themeInfos">In the order of <see cref="Theme"/>.</param>
public sealed class LevelThemeSO(LevelThemeSO.ThemeInfo[] themeInfos)
{
    public enum LevelPlatformType { Wood = 0, Metal = 1 }

    public sealed record ThemeInfo(string ThemeName, Theme Theme, Vector4 ThemeColorFrame, Vector4 ThemeColorBackGround, LevelPlatformType LevelPlatformType);

    public ThemeInfo[] ThemeInfos { get; } = themeInfos;

    public ThemeInfo GetCorrectThemeInfo(Theme theme)
    {
        if ((int)theme < ThemeInfos.Length) return ThemeInfos[(int)theme];
        Log.Error($"The list is missing a theme so cannot return theme: {theme}, there are total of {ThemeInfos.Length} themes and you are trying to get theme number: {(int)theme}");
        return ThemeInfos[(int)Theme.Mountain];
    }

    public Vector4 GetBackgroundColorForTheme(Theme theme) => GetCorrectThemeInfo(theme).ThemeColorBackGround;

    public Vector4 GetBackgroundColorForThemeOriginalAlpha(Theme theme, Vector4 originalColor) => GetBackgroundColorForTheme(theme) with { W = originalColor.W };

    public Vector4 GetFrameColorForTheme(Theme theme, Vector4 originalColor) => GetCorrectThemeInfo(theme).ThemeColorFrame with { W = originalColor.W };

    /// <summary>The background in the same tone, but so many times as bright.</summary>
    public Vector4 GetThemeBGColorWithModifiedHSVValue(Theme theme, float modifier) =>
        Vector4.Clamp(GetBackgroundColorForTheme(theme) * modifier, Vector4.Zero, Vector4.One) with { W = 1 };

    /// <summary>All warm coasts share one.</summary>
    public Sprite GetThemeSprite(Theme theme) => ThemePhotos.Of(theme is Theme.Island or Theme.Mediterranean ? Theme.Ocean : theme);
}
