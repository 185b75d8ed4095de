namespace Brackenride.Online;

/// <summary>Keeps how many players have so many trophies. Ranks follow from that, and nobody has to count all who are better.</summary>
static class Standings
{
    /// <summary>The trophies of those who aren't on the leaderboard.</summary>
    public const long None = -1;

    /// <summary>The caller has changed the player's row before: that locks it, so that of two who come at once the second sees what the first did.</summary>
    public static void Set(Db db, string player, long trophies)
    {
        var before = db.Rows($"select trophies from players where id = {player}", static row => row.GetInt64(0));
        if (before.Count == 0 || before[0] == trophies) return;
        // In the same order by everybody: they would otherwise wait for each other.
        foreach (var (place, change) in ((long, long)[])(before[0] < trophies ? [(before[0], -1), (trophies, 1)] : [(trophies, 1), (before[0], -1)]))
            if (place != None)
                db.Run($"insert into standings values ({place}, {change}) on conflict (trophies) do update set players = standings.players + excluded.players");
        db.Run($"update players set trophies = {trophies} where id = {player}");
    }

    public static long RankOf(Db db, string player, long trophies) =>
        1 + db.Value<long>($"select cast(coalesce(sum(players), 0) as bigint) from standings where trophies > {trophies}")
        + db.Value<long>($"select count(*) from players where trophies = {trophies} and id > {player}");
}
