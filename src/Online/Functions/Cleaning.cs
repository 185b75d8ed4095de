namespace Brackenride.Online;

/// <summary>Throws away what nobody can want any more.</summary>
static class Cleaning
{
    const long Day = 24 * 60 * 60;
    const long Kept = RaceService.DaysKept * Day;

    public static string Run(Call call)
    {
        Run(call.Store, call.Now);
        return "";
    }

    /// <summary>Everybody may ask for it; it happens once a day.</summary>
    public static void Run(Store store, long now)
    {
        if (!Chores.Claim(store, "cleaning", now, now + Day)) return;
        var before = now - Kept;
        // A few at a time, so that nobody waits. Opponents of the pools stay, and so do house riders' drives.
        while (store.Write(db => db.Run($"""
                delete from drives where id in (
                    select id from drives where made < {before} and id not in (select drive from pool) and maker not in (select id from players where visit < 0)
                    order by made limit 100)
                """)) > 0)
        {
        }
        store.Write(db => db.Run($"delete from challenges where made < {before}"));
        store.Write(db => db.Run($"delete from news where mark < {NewsMark.At(before)}"));
    }
}
