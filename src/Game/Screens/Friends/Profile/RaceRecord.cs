/*
 * Turns wins and losses into three texts; counts that come as strings pass through Read first,
 * then take the same path.
 */
using System.Globalization;

namespace Brackenride;

/// <summary>Tells how many races somebody has won and lost.</summary>
static class RaceRecord
{
    public static void Show(Text won, Text lost, Text percent, int wins, int losses)
    {
        (won.Value, lost.Value) = (Helpers.FormatAmount(wins), Helpers.FormatAmount(losses));
        percent.Value = string.Create(CultureInfo.InvariantCulture, $"{PercentOf(wins, losses)}%");
    }

    /// <summary>What others have sent may be no number.</summary>
    public static void Show(Text won, Text lost, Text percent, string? wins, string? losses) => Show(won, lost, percent, Read(wins), Read(losses));

    /// <summary>
    /// No wins returns early, which also avoids 0/0. 2 wins and 1 loss give 67; 1 and 7 give 12.5,
    /// which rounds to the even 12.
    /// </summary>
    internal static int PercentOf(int wins, int losses) => wins == 0 ? 0 : (int)MathF.Round(wins / (float)(wins + losses) * 100, MidpointRounding.ToEven);

    /// <summary>
    /// Takes digits only: null, "-3", "1,000" or a number too big for int count as 0.
    /// </summary>
    static int Read(string? count) => int.TryParse(count, NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : 0;
}
