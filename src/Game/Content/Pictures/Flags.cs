/*
 * Turns short descriptions of flags into sprites by way of SVG. The helpers Rows, Columns, Cross,
 * Bar, Disc, Star and Shape each return SVG elements as text, and a flag is their sum; what is
 * added later covers what came before. The texts are put together once, when the class is
 * initialised, while Draw makes textures of them only when All or FindOfClub asks through _made.
 * All coordinates are in units of a 60 by 40 field with y pointing down.
 */
using System.Globalization;
using System.Text;

namespace Brackenride;

/// <summary>The flags under which players ride, drawn from a few words each. All are 60 wide and 40 high.</summary>
static class Flags
{
    /// <summary>
    /// Draw multiplies both sides by PixelsPerUnit, so textures are 180 by 120 pixels. Some
    /// drawings contain 60 and 40 as plain numbers and wouldn't follow a change here.
    /// </summary>
    const int Width = 60, Height = 40, PixelsPerUnit = 3;

    /// <summary>By the small letters of the country's code. The first one is for those who haven't chosen any.</summary>
    static readonly (string Code, string Drawing)[] _drawings =
    [
        ("racing", Chequers()),
        ("ar", Rows("74ACDF", "FFFFFF", "74ACDF") + Disc(30, 20, 4.5f, "F6B40E")),
        ("at", Rows("ED2939", "FFFFFF", "ED2939")),
        ("be", Columns("000000", "FAE042", "ED2939")),
        ("bg", Rows("FFFFFF", "00966E", "D62612")),
        ("br", Rows("009C3B") + Shape("FFDF00", "4,20 30,4 56,20 30,36") + Disc(30, 20, 8, "002776")),
        ("ch", Rows("D52B1E") + Bar(26, 8, 8, 24, "FFFFFF") + Bar(18, 16, 24, 8, "FFFFFF")),
        ("cl", Rows("FFFFFF", "D52B1E") + Bar(0, 0, 20, 20, "0039A6") + Star(10, 10, 6, "FFFFFF")),
        ("cn", Rows("DE2910") + Star(10, 11, 6.5f, "FFDE00") + Star(20, 4, 2, "FFDE00")
            + Star(24, 8, 2, "FFDE00") + Star(24, 14, 2, "FFDE00") + Star(20, 18, 2, "FFDE00")),
        ("co", Bar(0, 0, 60, 20, "FCD116") + Bar(0, 20, 60, 10, "003893") + Bar(0, 30, 60, 10, "CE1126")),
        ("cz", Rows("FFFFFF", "D7141A") + Shape("11457E", "0,0 30,20 0,40")),
        ("de", Rows("000000", "DD0000", "FFCE00")),
        ("dk", Cross("C8102E", "FFFFFF", 6)),
        ("ee", Rows("0072CE", "000000", "FFFFFF")),
        ("es", Rows("AA151B", "F1BF00", "F1BF00", "AA151B")),
        ("fi", Cross("FFFFFF", "003580", 10)),
        ("fr", Columns("0055A4", "FFFFFF", "EF4135")),
        ("gb", UnionFlag()),
        ("gr", Rows("0D5EAF", "FFFFFF", "0D5EAF", "FFFFFF", "0D5EAF", "FFFFFF", "0D5EAF", "FFFFFF", "0D5EAF")
            + Bar(0, 0, 22.2f, 22.2f, "0D5EAF") + Bar(8.9f, 0, 4.4f, 22.2f, "FFFFFF") + Bar(0, 8.9f, 22.2f, 4.4f, "FFFFFF")),
        ("hu", Rows("CE2939", "FFFFFF", "477050")),
        ("id", Rows("CE1126", "FFFFFF")),
        ("ie", Columns("169B62", "FFFFFF", "FF883E")),
        ("is", Cross("02529C", "FFFFFF", 8) + CrossOnly("DC1E35", 4)),
        ("it", Columns("009246", "FFFFFF", "CE2B37")),
        ("jp", Rows("FFFFFF") + Disc(30, 20, 12, "BC002D")),
        ("lt", Rows("FDB913", "006A44", "C1272D")),
        ("lv", Bar(0, 0, 60, 40, "9E3039") + Bar(0, 16, 60, 8, "FFFFFF")),
        ("ng", Columns("008751", "FFFFFF", "008751")),
        ("nl", Rows("AE1C28", "FFFFFF", "21468B")),
        ("no", Cross("BA0C2F", "FFFFFF", 10) + CrossOnly("00205B", 5)),
        ("pe", Columns("D91023", "FFFFFF", "D91023")),
        ("pl", Rows("FFFFFF", "DC143C")),
        ("ro", Columns("002B7F", "FCD116", "CE1126")),
        ("se", Cross("006AA7", "FECC02", 8)),
        ("tr", Rows("E30A17") + Disc(21, 20, 10, "FFFFFF") + Disc(23.5f, 20, 8, "E30A17") + Star(34, 20, 5, "FFFFFF")),
        ("ua", Rows("0057B7", "FFD700")),
        ("us", Stripes() + Bar(0, 0, 24, 21.5f, "3C3B6E") + Stars()),
        ("vn", Rows("DA251D") + Star(30, 20, 11, "FFFF00")),
    ];

    /// <summary>
    /// Holds the full list under one key and a list of at most one sprite for a club's code. Those
    /// codes end in Club, so they differ from the key of the full list.
    /// </summary>
    static readonly SharedAssets<string, IReadOnlyList<Sprite>> _made = new();

    /// <summary>
    /// Keeps the order of _drawings, so the flag for those who haven't chosen stays at index 0.
    /// </summary>
    public static IReadOnlyList<Sprite> All => _made.Get("flags", static () => [.. _drawings.Select(static flag => Draw(flag.Code, flag.Drawing))]);

    /// <summary>Behind a country's code: on its flag is the round badge of the game's own club.</summary>
    public const string Club = "-club";

    /// <summary>None where there is no such country.</summary>
    public static Sprite? FindOfClub(string code) => _made.Get(code, () =>
    {
        // Find gives a default tuple when nothing matches, and its Drawing is null. A plain "fr"
        // finds nothing either; only "fr-club" does.
        var country = Array.Find(_drawings, d => d.Code + Club == code).Drawing;
        // The badge's rim ends at 58.5 and 38.5, which is 1.5 from the right and the lower edge.
        // The star sits 0.3 below the discs' centre, as its lower points reach less far than its
        // top.
        return country is null ? [] : [Draw(code, country + Disc(49, 29, 9.5f, "FFF6E6") + Disc(49, 29, 8, "14203A") + Star(49, 29.3f, 6.6f, "FFC23A"))];
    }).FirstOrDefault();

    static Sprite Draw(string code, string drawing) =>
        new(Texture.FromSvg(code, $"<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 {Width} {Height}'>{drawing}</svg>",
            Width * PixelsPerUnit, Height * PixelsPerUnit));

    /// <summary>
    /// Bands of equal height from the top down: three colours get 13.33 each, and a single one
    /// fills the field. Repeating a colour makes a band wider, as Spain's yellow shows.
    /// </summary>
    static string Rows(params string[] colors) => Bands(colors, static (i, size, color) => Bar(0, i * size, Width, size, color), Height);

    static string Columns(params string[] colors) => Bands(colors, static (i, size, color) => Bar(i * size, 0, size, Height, color), Width);

    /// <summary>
    /// Divides room evenly and leaves to draw which way the bands run. The division is in floats,
    /// so thirteen stripes leave no rest at the edge.
    /// </summary>
    static string Bands(string[] colors, Func<int, float, string, string> draw, float room)
    {
        var bands = new StringBuilder();
        for (var i = 0; i < colors.Length; i++) bands.Append(draw(i, room / colors.Length, colors[i]));
        return bands.ToString();
    }

    /// <summary>The cross of the north, its middle nearer to the pole.</summary>
    static string Cross(string field, string color, float thickness) => Rows(field) + CrossOnly(color, thickness);

    /// <summary>
    /// Both bars are centred on (21, 20): a thickness of 6 covers x from 18 to 24. Laid over a
    /// wider Cross it leaves a border; 4 on 8 leaves 2 on each side.
    /// </summary>
    static string CrossOnly(string color, float thickness) =>
        Bar(21 - thickness / 2, 0, thickness, Height, color) + Bar(0, 20 - thickness / 2, Width, thickness, color);

    /// <summary>
    /// The order matters: white diagonals, red ones on them, then the white cross over both and the
    /// red one last. 14 against 8 leaves 3 of white beside the red.
    /// </summary>
    static string UnionFlag() => Rows("012169")
        + "<path d='M0 0L60 40M60 0L0 40' stroke='#FFFFFF' stroke-width='8'/><path d='M0 0L60 40M60 0L0 40' stroke='#C8102E' stroke-width='3'/>"
        + Bar(23, 0, 14, 40, "FFFFFF") + Bar(0, 13, 60, 14, "FFFFFF") + Bar(26, 0, 8, 40, "C8102E") + Bar(0, 16, 60, 8, "C8102E");

    /// <summary>
    /// Even stripes are red, so red comes first and last, seven against six. Seven of them are
    /// 21.54 high, which is where the blue corner of 21.5 ends.
    /// </summary>
    static string Stripes() => Rows([.. Enumerable.Range(0, 13).Select(static i => i % 2 == 0 ? "B22234" : "FFFFFF")]);

    static string Stars()
    {
        var stars = new StringBuilder();
        // Even rows start at 0 and hold six stars, odd ones start at 1 and hold five: 5 * 6 + 4 *
        // 5 = 50.
        for (var row = 0; row < 9; row++)
            for (var x = row % 2; x < 11; x += 2) stars.Append(Star(2 + x * 2, 2.3f + row * 2.1f, 1.1f, "FFFFFF"));
        return stars.ToString();
    }

    static string Chequers()
    {
        var squares = new StringBuilder(Rows("FFF6E6"));
        // Six columns by four rows. Adding the row, i / 6, shifts the pattern: without it square 6
        // would be dark like square 0 above it, and there would be stripes.
        for (var i = 0; i < 24; i++)
            if ((i + i / 6) % 2 == 0) squares.Append(Bar(i % 6 * 10, i / 6 * 10, 10, 10, "14203A"));
        return squares.ToString();
    }

    static string Star(float x, float y, float radius, string color)
    {
        var points = new StringBuilder();
        // Ten corners in steps of 36 degrees, clockwise from the top, in turn on the outer and the
        // inner radius. For (30, 20) and radius 11 the first is 30,9 and the second 32.47,16.6.
        for (var i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 5);
            var reach = i % 2 == 0 ? radius : radius * 0.382f;
            // A comma parts x from y here, so a culture that writes decimals with a comma would
            // garble the points.
            points.Append(CultureInfo.InvariantCulture, $"{x + reach * sin:0.##},{y - reach * cos:0.##} ");
        }
        return Shape(color, points.ToString());
    }

    /// <summary>
    /// The invariant culture keeps the decimal point that SVG needs; a third of the height has to
    /// read 13.33, not 13,33.
    /// </summary>
    static string Bar(float x, float y, float width, float height, string color) =>
        string.Create(CultureInfo.InvariantCulture, $"<rect x='{x}' y='{y}' width='{width}' height='{height}' fill='#{color}'/>");

    static string Disc(float x, float y, float radius, string color) =>
        string.Create(CultureInfo.InvariantCulture, $"<circle cx='{x}' cy='{y}' r='{radius}' fill='#{color}'/>");

    static string Shape(string color, string points) => $"<polygon points='{points}' fill='#{color}'/>";
}
