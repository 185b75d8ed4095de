using System.Globalization;

namespace Brackenride;

/// <summary>
/// How many races the player has won and lost: against each friend, under his id, and in ranked races, under <see cref="RankedManager.GetRankedDataKey"/>.
/// </summary>
static class RaceScores
{
    /// <summary>A text that is damaged counts as none.</summary>
    public static (int Wins, int Losses) Of(string? opponent)
    {
        var parts = LocalDataManager.Instance.PvPWinLossData.GetValueOrDefault(opponent ?? "", "").Split(RankedManager.GetRankedDataSeparator);
        var isWhole = int.TryParse(parts[0], CultureInfo.InvariantCulture, out var wins)
            & int.TryParse(parts[^1], CultureInfo.InvariantCulture, out var losses);
        return isWhole && parts.Length == 2 ? (wins, losses) : (0, 0);
    }

    public static void Add(string opponent, bool won)
    {
        var (wins, losses) = Of(opponent);
        var scores = LocalDataManager.Instance.PvPWinLossData;
        (wins, losses) = won ? (wins + 1, losses) : (wins, losses + 1);
        scores[opponent] = string.Create(CultureInfo.InvariantCulture, $"{wins}{RankedManager.GetRankedDataSeparator}{losses}");
        LocalDataManager.Instance.PvPWinLossData = scores;
    }
}
