using System.Globalization;

namespace Brackenride;

/// <summary>How many races the player has won and lost: against each friend, under his id, and in ranked races, under <see cref="RankedManager.GetRankedDataKey"/>.</summary>
static class RaceScores
{
    /// <summary>A text that is damaged counts as none.</summary>
    public static (int Wins, int Losses) Of(string? opponent)
    {
        var parts = LocalDataManager.Instance.PvPWinLossData.GetValueOrDefault(opponent ?? "", "").Split(RankedManager.GetRankedDataSeparator);
        return parts.Length == 2 && int.TryParse(parts[0], CultureInfo.InvariantCulture, out var wins) && int.TryParse(parts[1], CultureInfo.InvariantCulture, out var losses)
            ? (wins, losses)
            : (0, 0);
    }

    public static void Add(string opponent, bool won)
    {
        var (wins, losses) = Of(opponent);
        var scores = LocalDataManager.Instance.PvPWinLossData;
        scores[opponent] = string.Create(CultureInfo.InvariantCulture, $"{(won ? wins + 1 : wins)}{RankedManager.GetRankedDataSeparator}{(won ? losses : losses + 1)}");
        LocalDataManager.Instance.PvPWinLossData = scores;
    }
}
