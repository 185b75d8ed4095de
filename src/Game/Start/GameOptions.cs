using System.Globalization;

namespace Brackenride;

/// <summary>What the player or developer asked for on the command line.</summary>
public sealed record GameOptions(int? Level, PictureQuality? Quality)
{
    public const string Usage = "Usage: Brackenride [--level N] [--page NAME] [--quality low|medium|high] [--server URL] [--log graphics] [--sample-ads]";

    const string SampleAds = "--sample-ads";

    /// <summary>Where friends race each other.</summary>
    public Uri? Server { get; init; }

    /// <summary>For those who work on a page: it opens alone, with sample data.</summary>
    public string? Page { get; init; }

    /// <summary>For those who work on the drawing: what OpenGL finds wrong goes to the log.</summary>
    public bool LogsGraphicsErrors { get; init; }

    /// <summary>For those who work on the advertising, which players never see: ads that the game draws itself.</summary>
    public bool HasSampleAds { get; init; }

    /// <summary>Reads the arguments; what is wrong with them comes back as one line.</summary>
    public static GameOptions? Parse(string[] arguments, out string? error)
    {
        var options = new GameOptions(null, null) { HasSampleAds = arguments.Contains(SampleAds) };
        error = null;
        for (var i = 0; i < arguments.Length; i++)
        {
            var name = arguments[i];
            // The link by which the game was opened stands among them.
            if (name == SampleAds || Device.IsLink(name)) continue;
            var value = ++i < arguments.Length ? arguments[i] : null;
            switch (name)
            {
                case "--level" when int.TryParse(value, NumberStyles.None, CultureInfo.InvariantCulture, out var level):
                    options = options with { Level = level };
                    break;
                case "--quality" when QualityOf(value) is { } quality:
                    options = options with { Quality = quality };
                    break;
                case "--server" when RaceLink.ReadAddress(value) is { } address:
                    options = options with { Server = address };
                    break;
                case "--page" when value is not null:
                    options = options with { Page = value };
                    break;
                case "--log" when value == "graphics":
                    options = options with { LogsGraphicsErrors = true };
                    break;
                case "--level" or "--page" or "--quality" or "--server" or "--log":
                    error = value is null ? $"Option {name} needs a value. {Usage}" : $"Option {name} can't be '{value}'. {Usage}";
                    if (name == "--level") error += $" {Levels.List}.";
                    if (name == "--server") error += " An address is like anna-laptop, 192.168.1.20 or https://example.org.";
                    return null;
                default:
                    error = $"Unknown option '{name}'. {Usage}";
                    return null;
            }
        }
        return options;
    }

    static PictureQuality? QualityOf(string? word) => word?.ToLowerInvariant() switch
    {
        "low" => PictureQuality.Low,
        "medium" => PictureQuality.Medium,
        "high" => PictureQuality.High,
        _ => null,
    };
}
