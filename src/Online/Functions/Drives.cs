using System.Text.Json.Nodes;

namespace Brackenride.Online;

/// <summary>Recorded drives, and the pools of opponents that they fill.</summary>
static class Drives
{
    /// <summary>By pool: how many drives it holds of a level.</summary>
    static readonly Dictionary<string, int> _slots = new()
    {
        // By the trophies of those who race there.
        ["_0_1000"] = 3, ["_1000_2000"] = 1, ["_2000_3000"] = 1, ["_3000_4000"] = 1, ["_4000_"] = 3,
        ["event"] = 3,
        // Tournament and round; h is the harder form.
        ["t0r0"] = 10, ["t0r1"] = 10, ["t0r2"] = 10, ["t0r0h"] = 10, ["t0r1h"] = 10, ["t0r2h"] = 10,
        ["t1r0"] = 10, ["t1r1"] = 10, ["t1r2"] = 10,
    };

    public static string CountRanked(Call call) => Digits(Count(call, call.Text("trophyRange")));

    public static string CountEvent(Call call) => Digits(Count(call, "event"));

    public static string CountAll(Call call)
    {
        var all = new JsonObject();
        foreach (var pool in call.Texts("pools", _slots.Count))
            all[pool] = new JsonObject(Count(call, pool).Select(static c => KeyValuePair.Create(c.Level.ToString(), (JsonNode?)c.Drives)));
        return all.ToJsonString();
    }

    public static string SaveOpponent(Call call)
    {
        var (pool, slot) = (call.Text("pool"), call.Number("slot"));
        if (slot < 0 || slot >= SlotsOf(pool)) throw new Refused("there is no such slot");
        var drive = call.Drive ?? throw new Refused("replayData is missing");
        if (drive.Level >= Drive.Levels) throw new Refused("nobody meets opponents there");
        var address = Keep(call.Db, drive, call.Sender, call.Now);
        Place(call.Db, pool, drive.Level, slot, address);
        return address;
    }

    public static string GetOpponent(Call call) => Packed(call.Db.Value<byte[]>($"""
        select data from pool join drives on drives.id = pool.drive
        where name = {call.Text("pool")} and pool.level = {call.Number("level")} and slot = {call.Number("slot")}
        """));

    public static string Get(Call call) => Packed(call.Db.Value<byte[]>($"select data from drives where id = {call.Text("address")}"));

    /// <summary>Stores a drive, or notes that it is still of use.</summary>
    public static string Keep(Db db, Drive drive, string maker, long now)
    {
        var address = drive.Address;
        db.Run($"""
            insert into drives values ({address}, {maker}, {drive.Level}, {drive.Time}, {now}, {drive.Data})
            on conflict (id) do update set made = excluded.made
            """);
        return address;
    }

    public static void Place(Db db, string pool, long level, long slot, string address) => db.Run($"""
        insert into pool values ({pool}, {level}, {slot}, {address})
        on conflict (name, level, slot) do update set drive = excluded.drive
        """);

    static int SlotsOf(string pool) => _slots.TryGetValue(pool, out var slots) ? slots : throw new Refused("there is no such pool");

    static List<(long Level, long Drives)> Count(Call call, string pool)
    {
        SlotsOf(pool);
        return call.Db.Rows($"select level, count(*) from pool where name = {pool} group by level order by level", static row => (row.GetInt64(0), row.GetInt64(1)));
    }

    /// <summary>One digit for each level, from level 0 on.</summary>
    static string Digits(List<(long Level, long Drives)> counts)
    {
        var digits = new char[counts.Count == 0 ? 0 : counts[^1].Level + 1];
        digits.AsSpan().Fill('0');
        foreach (var (level, drives) in counts) digits[level] = (char)('0' + Math.Min(drives, 9));
        return new string(digits);
    }

    static string Packed(byte[]? data) => data is null ? throw new Refused(Refused.NotHere, "there is no such drive") : Convert.ToBase64String(data);
}
