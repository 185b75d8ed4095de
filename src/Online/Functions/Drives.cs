namespace Brackenride.Online;

/// <summary>Recorded drives, each under its address.</summary>
static class Drives
{
    public static string Get(Call call) =>
        Find(call.Db, call.Text("address")) is { } data ? Convert.ToBase64String(data) : throw new Refused(Refused.NotHere, "there is no such drive");

    public static byte[]? Find(Db db, string address) => db.Value<byte[]>($"select data from drives where id = {address}");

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
}
