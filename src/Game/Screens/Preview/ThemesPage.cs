/*
 * Draws one card for each theme in a grid, with colours, name and picture taken from the game's
 * own theme data, so that they can be compared side by side.
 */
namespace Brackenride;

/// <summary>The pictures that stand for kinds of levels.</summary>
static class ThemesPage
{
    [PageSample("themes")]
    static void Build(RectTransform page)
    {
        var themes = GameData.Instance.LevelThemes;
        // Four columns need 4 * 296 + 3 * 16 = 1232 units of width.
        var grid = page.NewChild<GridLayout>("Themes", static g => (g.CellSize, g.Spacing, g.Columns) = (new Vector2(296, 210), new Vector2(16), 4))
            .Over(24, 24, 24, 24).Rect();
        // Goes by enum value, both ends included; a theme numbered outside them gets no card.
        for (var theme = Theme.Mountain; theme <= Theme.OldTown; theme++)
        {
            var info = themes.GetCorrectThemeInfo(theme);
            grid.Card(info.ThemeName, out var face,
                Skin.Card with { Top = themes.GetThemeBGColorWithModifiedHSVValue(theme, 1.2f),
                    Bottom = info.ThemeColorBackGround, BorderColor = info.ThemeColorFrame });
            face.Photo(themes.GetThemeSprite(theme), 14).AcrossTop(8, 158, 8, 8);
            face.Say(info.ThemeName, 19, FontWeight.Bold).AcrossBottom(8, 28, 16, 8);
        }
    }
}
