namespace Brackenride.Online;

/// <summary>Work that must be done once, whichever server comes first.</summary>
static class Chores
{
    /// <returns>Whether it is for the caller to do; nobody else gets it until then.</returns>
    public static bool Claim(Store store, string name, long now, long until) => store.Write(db => db.Run($"""
        insert into chores values ({name}, {until}) on conflict (name) do update set due = excluded.due where chores.due <= {now}
        """) == 1);
}
