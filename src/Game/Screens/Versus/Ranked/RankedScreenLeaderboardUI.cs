namespace Brackenride;

/// <summary>The ranking on the page of ranked races: the best, and who is near the player.</summary>
public sealed class RankedScreenLeaderboardUI : Component
{
    /// <summary>Of the best that are always there, when the player is further down.</summary>
    const int Podium = 3;

    public OSVLayoutModule layoutModule = null!;

    /// <summary>In place of the rows, while there are none.</summary>
    public Text Notice = null!;

    OSVEngine? _osv;

    /// <summary>Newer rows, which came while the list was still being made.</summary>
    List<LeaderboardData>? _next;

    public void OnLeaderboardUpdated(List<LeaderboardData> rows) => SetupScrollView(rows);

    public void SetupScrollView(List<LeaderboardData> rows)
    {
        if (_osv is { IsInitializing: true })
        {
            Log.Warning("[RankedScreenLeaderboardUI] OSV was initializing, not creating a new one");
            _next = rows;
            return;
        }
        var room = (int)((layoutModule.Rect().Size.Y + RankRows.Gap) / (RankRows.RankHeight + RankRows.Gap));
        var shown = Choose(rows, Math.Max(room, Podium + 1));
        Notice.Value = shown.Count > 0 ? "" : "The leaderboard can't be reached.";
        _osv?.Dispose();
        _osv = new OSVEngine(layoutModule, shown.Count, RankRows.Rank, i => shown[i], () =>
        {
            var next = _next;
            _next = null;
            if (next is not null) SetupScrollView(next);
        });
    }

    /// <summary>Fills the rows that there are: with the best, or with the first three and those around the player.</summary>
    internal static List<LeaderboardData> Choose(List<LeaderboardData> rows, int room)
    {
        var own = rows.FindIndex(static row => row.IsLocalPlayer);
        if (own < room) return rows[..Math.Min(room, rows.Count)];
        var around = room - Podium;
        var from = Math.Clamp(own - around / 2, Podium, rows.Count - around);
        return [.. rows[..Podium], .. rows.GetRange(from, around)];
    }

    protected override void OnEnable()
    {
        RankedManager.Instance.LeaderboardUpdated += OnLeaderboardUpdated;
        if (_osv is null) Notice.Value = "Asking who is the best ...";
        // While the game loads, all pages open once, and nobody looks.
        if (!Curtain.IsDown) RankedManager.Instance.RefreshLeaderboard(LocalDataManager.Instance.Trophies);
    }

    protected override void OnDisable()
    {
        RankedManager.Instance?.LeaderboardUpdated -= OnLeaderboardUpdated;
        _next = null;
        if (_osv is not { IsInitializing: true }) return;
        // Nobody can say how many rows fit into a list that isn't seen.
        _osv.Dispose();
        _osv = null;
    }
}
