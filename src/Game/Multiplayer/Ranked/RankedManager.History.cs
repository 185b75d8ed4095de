/*
 * Records ranked races in two forms: totals of wins and losses, kept by RaceScores, and a list of
 * single races, kept as JSON in the save. Remember updates both when a race is over. The list is
 * read from the save at first use and then held in memory until ReadHistoryAnew drops it.
 * Separately, NoteOpponent puts the opponent and level in the preferences, where LeftOpponent and
 * LeftLevel find them again.
 */
using System.Globalization;

namespace Brackenride;

// The races that are over, and how many were won and lost.
public sealed partial class RankedManager
{
    /// <summary>
    /// The 101st race pushes out the oldest; the totals still count it.
    /// </summary>
    const int LongestHistory = 100;
    const string OpponentKey = "rageQuitProfile", LevelKey = "rageQuitLevel";

    /// <summary>
    /// Null means not read yet. If an old list stayed here after the data were exchanged, the next
    /// race would write it over the new save.
    /// </summary>
    List<MatchHistoryData>? _matchHistory;

    /// <summary>The last one first.</summary>
    public List<MatchHistoryData> MatchHistoryData => _matchHistory ??=
        Save.RankedMatchHistory is { Length: > 0 } saved ? JsonHelpers.DeserializeObject<List<MatchHistoryData>>(saved) ?? [] : [];

    /// <summary>
    /// Also 0 when the last race changed nothing.
    /// </summary>
    public int TrophiesFromLastMatch => MatchHistoryData.Count > 0 ? MatchHistoryData[0].deltaTrophies : 0;

    public static string GetRankedDataKey => "Ranked1v1";

    /// <summary>
    /// Seven wins and three losses are stored as "7:3". With another separator, scores already
    /// stored would no longer split in two and would count as none.
    /// </summary>
    public static string GetRankedDataSeparator => ":";

    /// <summary>The level of a race that was left is the one that was asked for.</summary>
    static int LeftLevel => PlayerPrefsHelper.GetInt(LevelKey, LevelDataManager.Instance.GetFirstLevelIndex());

    static PlayerProfileSimple? LeftOpponent
    {
        get
        {
            // Damaged text counts as no opponent; other kinds of exception reach the caller.
            try { return StringCompression.Decompress<PlayerProfileSimple?>(PlayerPrefsHelper.GetString(OpponentKey), null); }
            catch (Exception error) when (error is FormatException or IOException or InvalidDataException)
            {
                Log.Error($"[RankedManager] The opponent of the race that was left can't be read: {error.Message}");
                return null;
            }
        }
    }

    public static string GetRankedWins(bool win = true)
    {
        var (wins, losses) = RaceScores.Of(GetRankedDataKey);
        return (win ? wins : losses).ToString(CultureInfo.InvariantCulture);
    }

    public static string GetRankedLosses() => GetRankedWins(win: false);

    /// <summary>After the player's data were exchanged.</summary>
    internal void ReadHistoryAnew() => _matchHistory = null;

    /// <summary>In case that the race is left.</summary>
    static void NoteOpponent(PlayerProfileSimple? opponent, int level)
    {
        // Without an opponent the text is emptied, or the one from an earlier race would remain.
        PlayerPrefsHelper.SetString(OpponentKey, opponent is null ? "" : StringCompression.Compress(opponent));
        PlayerPrefsHelper.SetInt(LevelKey, level);
    }

    void Remember(int level, PlayerProfileSimple? opponent, bool won, int deltaTrophies)
    {
        RaceScores.Add(GetRankedDataKey, won);
        AddMatchToMatchHistory(new MatchHistoryData
        {
            ID = level, name = opponent?.Name ?? "", flag = opponent?.Flag ?? "", won = won, deltaTrophies = deltaTrophies, timeStamp = Clock.Now,
        });
    }

    void AddMatchToMatchHistory(MatchHistoryData match)
    {
        MatchHistoryData.Insert(0, match);
        if (MatchHistoryData.Count > LongestHistory) MatchHistoryData.RemoveAt(MatchHistoryData.Count - 1);
        // Changing the list in memory doesn't touch the save, so the whole list is written again.
        Save.RankedMatchHistory = JsonHelpers.Serialize(MatchHistoryData);
    }
}
