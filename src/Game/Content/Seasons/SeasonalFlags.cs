/*
 * Makes a flag material for a season from an SVG drawing put together in code. Of asks the shared
 * store and gives it a function that makes the material, which calls Picture for the texture;
 * Picture wraps the drawing from DrawingOf in an SVG element. Seasonal drawings lay a sign over
 * Ground, and any season without its own falls back to Chequers.
 */
using Season = Brackenride.GlobalSettings.SeasonalEvent;

namespace Brackenride;

/// <summary>The cloth of the flags at start and goal: chequered as a rule, and with a sign of its own in each season.</summary>
static class SeasonalFlags
{
    /// <summary>
    /// Four times the 72 by 48 of the drawing, so its proportions are kept; change both sides
    /// together.
    /// </summary>
    const int Width = 288, Height = 192;

    /// <summary>
    /// Keyed by season, so each season has its own entry.
    /// </summary>
    static readonly SharedAssets<Season, Material> _materials = new();

    public static Material Of(Season season) =>
        _materials.Get(season, () => new Material($"Flag {season}") { MainTexture = Picture(season), TakesCover = false });

    static Texture Picture(Season season) =>
        Texture.FromSvg($"Flag {season}", $"<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 72 48'>{DrawingOf(season)}</svg>", Width, Height);

    /// <summary>
    /// SVG paints in order, so Ground has to come first or it would cover the sign. All coordinates
    /// lie within 72 by 48, with the middle at x = 36.
    /// </summary>
    static string DrawingOf(Season season) => season switch
    {
        Season.Christmas => Ground("#1F7A4C", "#F6F1E6")
            + "<path d='M36 7L46 20H41L50 32H22L31 20H26z' fill='#F6F1E6'/><rect x='33.5' y='32' width='5' height='6' fill='#F2B632'/>"
            + "<circle cx='36' cy='7' r='2.6' fill='#F2B632'/>",
        Season.Easter => Ground("#F2C84B", "#6FA54A")
            + "<ellipse cx='36' cy='24' rx='11' ry='15' fill='#E87A9A'/>"
            + "<path d='M25.5 21l5 4 5-4 5 4 5.5-4' fill='none' stroke='#F6F1E6' stroke-width='2.6'/>"
            + "<path d='M26 30h20' stroke='#2E8C9A' stroke-width='2.6'/>",
        Season.Halloween => Ground("#4A2E6E", "#F08A3C")
            + "<ellipse cx='36' cy='26' rx='15' ry='12' fill='#F08A3C'/><rect x='34.5' y='9' width='3.5' height='7' fill='#6FA54A'/>"
            + "<path d='M28 23l4-5 3 5zM37 23l3-5 4 5zM27 28h18l-4 5-3-3-3 3-3-3-2 3z' fill='#2A1A3E'/>",
        Season.LNY => Ground("#C8281E", "#F2B632")
            + "<ellipse cx='36' cy='23' rx='12' ry='10' fill='#F2B632'/>"
            + "<path d='M30 14v18M36 13v20M42 14v18' stroke='#C8281E' stroke-width='1.6'/>"
            + "<path d='M30 12h12M30 34h12M36 34v8' stroke='#F6D77A' stroke-width='2.6'/>",
        Season.ValentinesDay => Ground("#F6D6DE", "#D8436A")
            + "<path d='M36 40C23 31 20 25 20 19c0-5 4-8 8-8 3 0 6 2 8 5 2-3 5-5 8-5 4 0 8 3 8 8 0 6-3 12-16 21z' fill='#D8436A'/>",
        _ => Chequers(),
    };

    /// <summary>
    /// The hem's strokes are 4 wide and centred on y = 2 and 46, so they fill the top and bottom 4
    /// units exactly.
    /// </summary>
    static string Ground(string cloth, string hem) =>
        $"<rect width='72' height='48' fill='{cloth}'/><path d='M0 2h72M0 46h72' stroke='{hem}' stroke-width='4'/>";

    static string Chequers()
    {
        // Numbers 6 by 4 squares row by row. Adding the row i / 6 shifts every other row by one:
        // 0, 2 and 4 are dark in the first, 7, 9 and 11 in the second. Square 7 becomes "M12 12",
        // followed by a 12 by 12 outline.
        var squares = string.Concat(Enumerable.Range(0, 24).Where(static i => (i + i / 6) % 2 == 0)
            .Select(static i => $"M{i % 6 * 12} {i / 6 * 12}h12v12h-12z"));
        // All twelve dark squares share one path over a light ground, which shows through as the
        // other twelve.
        return $"<rect width='72' height='48' fill='#F6F1E6'/><path d='{squares}' fill='#18253F'/>";
    }
}
