namespace Brackenride.Online;

/// <summary>Throws away what nobody can want any more.</summary>
static class Cleaning
{
    const long Day = 24 * 60 * 60;
    const long Kept = 120 * Day;

    /// <summary>Everybody may ask for it; it happens once a day.</summary>
    public static string Run(Call call)
    {
        if (Chores.Claim(call.Store, "cleaning", call.Now, call.Now + Day)) Run(call.Store, call.Now - Kept);
        return "";
    }

    /// <summary>A few at a time, so that nobody waits. Opponents of the pools stay, and so do house riders' drives.</summary>
    public static int Run(Store store, long before)
    {
        var all = 0;
        for (var some = 1; some > 0; all += some)
        {
            some = store.Write(db => db.Run($"""
                delete from drives where id in (
                    select id from drives where made < {before} and id not in (select drive from pool) and maker not in (select id from players where visit < 0)
                    order by made limit 100)
                """));
        }
        store.Write(db => db.Run($"delete from challenges where made < {before}"));
        store.Write(db => db.Run($"delete from news where mark < {NewsMark.At(before)}"));
        return all;
    }
}
