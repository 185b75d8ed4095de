using System.Globalization;

namespace Brackenride;

public static partial class Helpers
{
    /// <summary>Seconds with a point before the decimals, whatever the player's language.</summary>
    public static string FormatRaceTime(float time, int decimalAmount = 2) =>
        time.ToString(decimalAmount <= 0 ? "0" : "0." + new string('0', decimalAmount), CultureInfo.InvariantCulture);

    /// <summary>"1st", "2nd", "3rd"; no placement yet is a bare number.</summary>
    public static string FormatPlacement(int placement) => placement <= 0 ? FormatTimeValue(placement) : AddOrdinalIndicator(placement);

    public static string AddOrdinalIndicator(int i)
    {
        var suffix = (i % 10, i % 100) switch
        {
            (1, not 11) => "st",
            (2, not 12) => "nd",
            (3, not 13) => "rd",
            _ => "th",
        };
        return FormatTimeValue(i) + suffix;
    }

    public static string FormatTimeValue(int i) => i.ToString(CultureInfo.InvariantCulture);

    /// <summary>Thousands are set apart by a thin blank, or nobody can read a price.</summary>
    public static string FormatAmount(int amount) => amount.ToString("#,0", CultureInfo.InvariantCulture).Replace(',', '\u2009');

    public static string GetStringInSmallerSizeByPercent(int percent, string text) => $"<size={percent}%>{text}</size>";

    public static IconNames GetIconName(Currency c) => c switch
    {
        Currency.Coins => IconNames.Coin,
        Currency.Gems => IconNames.Gem,
        Currency.Tickets => IconNames.Ticket,
        _ => throw new NotImplementedException($"There is no icon for {c}."),
    };

    /// <summary>Draws the icon inside a rich text.</summary>
    public static string GetIconString(IconNames icon) => $"<sprite name={icon}>";

    public static string GetPriceString(Currency c, int price) => $"{GetIconString(GetIconName(c))} {FormatAmount(price)}";

    public static string GetGainString(Currency c, int gain) => $"+{FormatAmount(gain)} {GetIconString(GetIconName(c))}";

    public static string GetTimeLeftString(string timeLeft) => $"{GetIconString(IconNames.Stopwatch)} {timeLeft}";

    /// <summary>Takes a comma for a point.</summary>
    public static bool TryParseFloat(string input, out float result)
    {
        input = input.Replace(',', '.');
        if (float.TryParse(input, NumberStyles.Float, CultureInfo.InvariantCulture, out result)) return true;
        Console.WriteLine("Invalid number format: " + input);
        return false;
    }

    /// <summary>Compares versions such as 1_2 and 1_10: 0 when they are the same, 1 when the first is newer, 2 when the second is.</summary>
    public static int CompareVersions(string version1, string version2)
    {
        var a = version1.Split('_');
        var b = version2.Split('_');
        for (var i = 0; i < Math.Max(a.Length, b.Length); i++)
        {
            var order = Part(a, i).CompareTo(Part(b, i));
            if (order != 0) return order > 0 ? 1 : 2;
        }
        return 0;

        static int Part(string[] parts, int i) => i < parts.Length ? int.Parse(parts[i], CultureInfo.InvariantCulture) : 0;
    }

    /// <summary>A time without a zone counts as universal time.</summary>
    public static DateTime ConvertDateTimeToLocalTime(DateTime time) => time.ToLocalTime();

    public static T[]? CopyArray<T>(T[]? array) => array is null ? null : [.. array];
}
