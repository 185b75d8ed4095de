/*
 * Reads and writes the players table for requests about profiles, trophies and the leaderboard.
 * AddProfile and UpdateLeaderboard both set the name and flag columns, from which GetLeaderboard
 * builds its rows, while the profile requests return the stored profile text as it is. Changes of
 * trophies go through Standings, which also gives the rank around which GetLeaderboard numbers a
 * player's neighbours. Remove undoes all of it, in an order that its later steps depend on.
 */
using System.Text.Json.Nodes;

namespace Brackenride.Online;

/// <summary>What players show of themselves, and where they stand.</summary>
static class Players
{
    const int MostProfiles = 12;

    /// <summary>
    /// An id that is already there keeps its row, and so its secret.
    /// </summary>
    public static void Create(Db db, string id, byte[] secret) =>
        db.Run($"insert into players values ({id}, {secret}, '', '', {Standings.None}, '', 0, 0) on conflict do nothing");

    public static string DoesExist(Call call) => IsThere(call, call.Text("friendId")) ? "true" : "false";

    public static bool IsThere(Call call, string id) => call.Db.Value<string>($"select id from players where id = {id}") is not null;

    public static string AddProfile(Call call)
    {
        var profile = Profile.Read(call.Text("profile", 2000)).Clean();
        call.Db.Run($"update players set profile = {profile.Write()}, name = {profile.Name}, flag = {profile.Flag} where id = {call.Sender}");
        return "";
    }

    /// <summary>
    /// A player whose profile is still empty is answered like an id that nobody has.
    /// </summary>
    public static string GetProfile(Call call) =>
        call.Db.Value<string>($"select profile from players where id = {call.Text("playerId")}") is { Length: > 0 } profile
            ? profile
            : throw new Refused(Refused.NotHere, "playerId has no profile");

    /// <summary>Ids are spread evenly, so those after a random one are random players, found without reading all.</summary>
    public static string GetTournamentProfiles(Call call)
    {
        // Six hexadecimal digits, compared with the ids as text: 255 becomes 0000FF.
        var from = Random.Shared.Next(0x1000000).ToString("X6");
        var profiles = call.Db.Rows($"select profile from players where id > {from} and profile <> '' and id <> {call.Sender} order by id limit 24",
            static row => row.GetString(0));
        // Too near the end of the ids, the search goes on from the beginning. The two ranges don't
        // overlap, so no player comes twice.
        if (profiles.Count < 24)
            profiles.AddRange(call.Db.Rows($"select profile from players where id <= {from} and profile <> '' and id <> {call.Sender} order by id limit 24",
                static row => row.GetString(0)));
        // Of players with the same name only the first stays. Reading more rows than are returned
        // leaves some to replace those dropped.
        return $"[{string.Join(',', profiles.DistinctBy(static p => Profile.Read(p).Name).Take(MostProfiles))}]";
    }

    public static string UpdateLeaderboard(Call call)
    {
        if (!long.TryParse(call.Text("trophies"), out var trophies) || trophies is < 0 or > 100_000) throw new Refused("trophies are no number");
        var (name, flag) = (Call.Clean(call.Text("name", 1000), RaceService.LongestName), Call.CleanFlag(call.Text("flag")));
        call.Db.Run($"update players set name = {name}, flag = {flag} where id = {call.Sender}");
        Standings.Set(call.Db, call.Sender, trophies);
        return "";
    }

    /// <summary>The ten best, and the asking player with five on each side.</summary>
    public static string GetLeaderboard(Call call)
    {
        var me = call.Sender;
        var trophies = call.Db.Value<long>($"select trophies from players where id = {me}");
        // The queries below must order as this rank does, by trophies and then by id, or the
        // numbers given to the rows would be wrong.
        var rank = Standings.RankOf(call.Db, me, trophies);

        var best = Rows(call, $"select id, name, flag, trophies from players where trophies >= 0 order by trophies desc, id desc limit 10");
        // Ascending, so that the limit keeps the five nearest above, not the five best. They are
        // turned round afterwards to stand best first.
        var above = Rows(call, $"""
            select id, name, flag, trophies from players where (trophies, id) > ({trophies}, {me}) and trophies >= 0
            order by trophies, id limit 5
            """);
        // Includes the player himself, hence six rows for five neighbours.
        var below = Rows(call, $"""
            select id, name, flag, trophies from players where (trophies, id) <= ({trophies}, {me}) and trophies >= 0
            order by trophies desc, id desc limit 6
            """);
        above.Reverse();

        // With rank 8 and five rows above, the neighbours get 8 - 5 = 3 up to 13. Ranks 3 to 10
        // are then there twice, and the entry from the best is kept, which leaves 1 to 13.
        var rows = best.Select(static (row, i) => (Rank: i + 1L, Row: row))
            .Concat(above.Concat(below).Select((row, i) => (Rank: rank - above.Count + i, Row: row)))
            .DistinctBy(static entry => entry.Rank);
        return new JsonArray([.. rows.Select(static entry => new JsonObject
        {
            ["name"] = entry.Row.Name, ["flag"] = entry.Row.Flag, ["trophies"] = entry.Row.Trophies,
            ["rank"] = entry.Rank, ["playerId"] = entry.Row.Id,
        })]).ToJsonString();
    }

    /// <summary>Takes all of the player away: what he shows, whom he knows, and his drives, also where others meet them.</summary>
    public static string Remove(Call call)
    {
        var me = call.Sender;
        call.Db.Run($"update players set name = '' where id = {me}");
        Standings.Set(call.Db, me, Standings.None);
        // Part writes news for this player too, so his news can only be deleted after this, and
        // his own row last.
        foreach (var friend in call.Db.Rows($"select friend from friends where player = {me} order by friend", static row => row.GetString(0)))
            Friends.Part(call, friend);
        call.Db.Run($"delete from challenges where sender = {me} or receiver = {me}");
        // Before the drives go, since this finds the places in the pools by the maker of their
        // drives.
        call.Db.Run($"delete from pool where drive in (select id from drives where maker = {me})");
        call.Db.Run($"delete from drives where maker = {me}");
        call.Db.Run($"delete from news where player = {me}");
        call.Db.Run($"delete from players where id = {me}");
        return "";
    }

    /// <summary>
    /// Columns are read by position, so each query must select id, name, flag and trophies in this
    /// order.
    /// </summary>
    static List<(string Id, string Name, string Flag, long Trophies)> Rows(Call call, FormattableString sql) =>
        call.Db.Rows(sql, static row => (row.GetString(0), row.GetString(1), row.GetString(2), row.GetInt64(3)));
}
