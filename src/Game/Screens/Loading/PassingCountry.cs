using System.Globalization;
using System.Text;

namespace Brackenride;

/// <summary>Draws the country that passes by on the loading page, in strips whose two ends fit together.</summary>
static class PassingCountry
{
    /// <summary>Of a strip of hills, in units of the page. No strip is higher than what is seen of it: every pixel costs.</summary>
    public const int HillsWidth = 1536, HillsHeight = 160;

    public const int TrackWidth = 512, TrackHeight = 132;

    /// <param name="roll">How much the crest rises and falls.</param>
    /// <param name="trees">Their height; 0 for far hills.</param>
    public static Texture Hills(string name, string color, float roll, float trees, int seed)
    {
        var svg = Begin(HillsWidth, HillsHeight).Append($"<path fill='{color}' d='M0 {HillsHeight}");
        for (var x = 0; x <= HillsWidth; x += 16) Add(svg, $"L{x} {CrestAt(x):0.0}");
        svg.Append($"L{HillsWidth} {HillsHeight}z");
        if (trees > 0)
            for (var x = 0f; x < HillsWidth; x += trees * 0.3f)
            {
                if (Wave(x, 2, 1) + Wave(x, 5, 2) < -0.1f) continue;
                var height = trees * (0.6f + 0.4f * MathF.Abs(MathF.Sin(x * 12.9f + seed)));
                // One that stands on the seam has to be seen on both sides of it.
                AddTree(x, height);
                if (x < trees) AddTree(x + HillsWidth, height);
            }
        return Texture.FromSvg(name, svg.Append("'/></svg>").ToString(), HillsWidth, HillsHeight);

        float CrestAt(float x) => trees + roll - roll * (0.6f * Wave(x, 1, 0) + 0.4f * Wave(x, 3, 3));

        // Whole waves only, or the ends wouldn't meet.
        float Wave(float x, int times, int kind) => MathF.Sin(x / HillsWidth * times * MathF.Tau + seed * 1.7f + kind);

        void AddTree(float x, float height)
        {
            var foot = CrestAt(x) + 5;
            Add(svg, $"M{x:0.0} {foot - height:0.0}L{x + height * 0.2f:0.0} {foot:0.0}L{x - height * 0.2f:0.0} {foot:0.0}z");
        }
    }

    /// <summary>All that stands still: the morning sky with its sun above, and the valley in the shade below.</summary>
    public static Texture Sky(float horizon)
    {
        const int width = 640, height = 360;
        var svg = Begin(width, height);
        Add(svg, $"""
            <linearGradient id='sky' x1='0' y1='0' x2='0' y2='1'>
                <stop offset='0' stop-color='#2B5C9C'/>
                <stop offset='0.55' stop-color='#6FA6D8'/>
                <stop offset='1' stop-color='#F8DDB4'/>
            </linearGradient>
            """);
        Add(svg, $"""
            <linearGradient id='valley' x1='0' y1='0' x2='0' y2='1'>
                <stop offset='0.42' stop-color='#1F3B6C'/>
                <stop offset='1' stop-color='#0A1228'/>
            </linearGradient>
            """);
        Add(svg, $"""
            <radialGradient id='sun'>
                <stop offset='0' stop-color='#FFF3D6' stop-opacity='0.95'/>
                <stop offset='0.25' stop-color='#FFEBC4' stop-opacity='0.55'/>
                <stop offset='0.6' stop-color='#FFE2B0' stop-opacity='0.16'/>
                <stop offset='1' stop-color='#FFD8A0' stop-opacity='0'/>
            </radialGradient>
            """);
        Add(svg, $"""
            <rect width='{width}' height='{height * horizon}' fill='url(#sky)'/>
            <circle cx='480' cy='{height * horizon - 42}' r='190' fill='url(#sun)'/>
            <rect y='{height * horizon}' width='{width}' height='{height * (1 - horizon)}' fill='url(#valley)'/>
            """);
        return Texture.FromSvg("passing sky", svg.Append("</svg>").ToString(), width, height);
    }

    /// <summary>Planks with red and white stones along their edge, on trestles.</summary>
    public static Texture Track()
    {
        const int stones = 8, stone = TrackWidth / stones, boards = 32;
        var svg = Begin(TrackWidth, TrackHeight);
        // The legs stand in the shade of the valley.
        svg.Append("""
            <linearGradient id='leg' gradientUnits='userSpaceOnUse' x1='0' y1='44' x2='0' y2='132'>
                <stop offset='0' stop-color='#6B4A44'/>
                <stop offset='1' stop-color='#3A3350' stop-opacity='0'/>
            </linearGradient>
            """);
        for (var leg = 0; leg < 2; leg++)
        {
            var x = TrackWidth * (leg + 0.5f) / 2;
            Add(svg, $"""
                <path stroke='url(#leg)' stroke-width='11' d='M{x - 6} 44L{x - 28} 132M{x + 6} 44L{x + 28} 132'/>
                <path stroke='#4A3A4E' stroke-opacity='0.6' stroke-width='8' d='M{x - 20} 100L{x + 20} 100'/>
                """);
        }
        Add(svg, $"<rect y='36' width='{TrackWidth}' height='13' fill='#7A5440'/><rect width='{TrackWidth}' height='8' fill='#D9A468'/>");
        for (var i = 0; i < boards; i++) Add(svg, $"<rect x='{i * TrackWidth / boards}' width='2' height='8' fill='#A87546'/>");
        for (var i = 0; i < stones; i++) Add(svg, $"<rect x='{i * stone}' y='8' width='{stone}' height='28' fill='{(i % 2 == 0 ? "#E5482F" : "#FFF6E6")}'/>");
        Add(svg, $"<rect y='29' width='{TrackWidth}' height='7' fill='#14203A' fill-opacity='0.22'/>");
        return Texture.FromSvg("passing track", svg.Append("</svg>").ToString(), TrackWidth, TrackHeight);
    }

    /// <summary>A long row of stones, which the player sees being laid.</summary>
    public static Texture Kerb()
    {
        const int width = 2424, height = 20, stone = 40, lean = 12;
        var svg = Begin(width, height).Append($"<rect width='{width}' height='{height}' fill='#FFF6E6'/>");
        for (var x = -lean; x < width; x += 2 * stone) Add(svg, $"<path fill='#FF6A3D' d='M{x + lean} 0h{stone}l{-lean} {height}h{-stone}z'/>");
        return Texture.FromSvg("laid kerb", svg.Append("</svg>").ToString(), width, height);
    }

    static StringBuilder Begin(int width, int height) => new($"<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 {width} {height}'>");

    static void Add(StringBuilder svg, FormattableString piece) => svg.Append(piece.ToString(CultureInfo.InvariantCulture));
}
