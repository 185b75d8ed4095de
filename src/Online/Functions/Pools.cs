using System.Text.Json.Nodes;

namespace Brackenride.Online;

/// <summary>
/// The opponents that everybody can meet: a few places for each level.
/// House riders wait in places of their own behind those of the players, so that somebody is
/// left for whoever would otherwise meet himself, and for everybody when a player goes.
/// </summary>
static class Pools
{
    /// <summary>By pool: how many places it has on a level.</summary>
    static readonly Dictionary<string, int> _slots = new()
    {
        // By the trophies of those who race there.
        ["_0_1000"] = 3, ["_1000_2000"] = 1, ["_2000_3000"] = 1, ["_3000_4000"] = 1, ["_4000_"] = 3,
        ["event"] = 3,
        // Tournament and round; h is the harder form.
        ["t0r0"] = 10, ["t0r1"] = 10, ["t0r2"] = 10, ["t0r0h"] = 10, ["t0r1h"] = 10, ["t0r2h"] = 10,
        ["t1r0"] = 10, ["t1r1"] = 10, ["t1r2"] = 10,
    };

    /// <summary>Where the house's riders of a pool wait.</summary>
    public static string HouseOf(string pool) => $"{pool} house";

    public static string CountRanked(Call call) => Digits(Count(call, call.Text("trophyRange")));

    public static string CountEvent(Call call) => Digits(Count(call, "event"));

    public static string CountAll(Call call)
    {
        var all = new JsonObject();
        foreach (var pool in call.Texts("pools", _slots.Count))
            all[pool] = new JsonObject(Count(call, pool).Select(static c => KeyValuePair.Create(c.Level.ToString(), (JsonNode?)c.Places)));
        return all.ToJsonString();
    }

    public static string Save(Call call)
    {
        var (pool, slot) = (call.Text("pool"), call.Number("slot"));
        if (slot < 0 || slot >= SlotsOf(pool)) throw new Refused("there is no such slot");
        var drive = call.Drive ?? throw new Refused("replayData is missing");
        if (drive.Level >= Drive.Levels) throw new Refused("nobody meets opponents there");

        var address = Drives.Keep(call.Db, drive, call.Sender, call.Now);
        var taken = call.Db.Rows(
            $"select name, slot, drive from pool join drives on drives.id = pool.drive where name in ({pool}, {HouseOf(pool)}) and pool.level = {drive.Level}",
            static row => (Pool: row.GetString(0), Slot: row.GetInt64(1), Drive: row.GetString(2)));
        // Sent twice, it waits once.
        if (taken.Exists(t => t.Pool == pool && t.Drive == address)) return address;
        slot = Enumerable.Range(0, SlotsOf(pool)).Select(static free => (long)free).Except(taken.Select(static t => t.Slot)).FirstOrDefault(slot);
        call.Db.Run($"""
            insert into pool values ({pool}, {drive.Level}, {slot}, {address})
            on conflict (name, level, slot) do update set drive = excluded.drive
            """);
        return address;
    }

    /// <summary>Brings whoever waits nearest to the wanted place. Nobody meets himself while there is somebody else.</summary>
    public static string GetOpponent(Call call)
    {
        var (pool, level) = (call.Text("pool"), call.Number("level"));
        var slot = Math.Clamp(call.Number("slot"), 0, SlotsOf(pool) - 1);
        var waiting = call.Db.Rows($"""
            select drives.id from pool join drives on drives.id = pool.drive where name in ({pool}, {HouseOf(pool)}) and pool.level = {level}
            order by case when maker = {call.Sender} then 1 else 0 end, abs(slot - {slot}), slot, case when name = {pool} then 0 else 1 end
            """, static row => row.GetString(0));
        // A game may have fewer bikes than others.
        long? bikes = call.Has("bikes") ? call.Number("bikes") : null;
        foreach (var address in waiting)
            if (Drives.Find(call.Db, address) is { } data && (bikes is null || Drive.BikeOf(data) <= bikes)) return Convert.ToBase64String(data);
        throw new Refused(Refused.NotHere, "nobody waits there");
    }

    static int SlotsOf(string pool) => _slots.TryGetValue(pool, out var slots) ? slots : throw new Refused("there is no such pool");

    /// <summary>By level, up to which place somebody waits for the asking player; where he is alone, he has himself.</summary>
    static List<(long Level, long Places)> Count(Call call, string pool)
    {
        SlotsOf(pool);
        return call.Db.Rows($"""
            select pool.level, max(slot) + 1, max(case when maker = {call.Sender} then 0 else slot + 1 end) from pool join drives on drives.id = pool.drive
            where name in ({pool}, {HouseOf(pool)}) group by pool.level order by pool.level
            """, static row => (row.GetInt64(0), row.GetInt64(2) is > 0 and var others ? others : row.GetInt64(1)));
    }

    /// <summary>One digit for each level, from level 0 on.</summary>
    static string Digits(List<(long Level, long Places)> counts)
    {
        var digits = new char[counts.Count == 0 ? 0 : counts[^1].Level + 1];
        digits.AsSpan().Fill('0');
        foreach (var (level, places) in counts) digits[level] = (char)('0' + Math.Min(places, 9));
        return new string(digits);
    }
}
