using System.Security.Cryptography;

namespace Brackenride.Online;

/// <summary>
/// Two house riders who become friends with everybody, so that nobody is alone. They act when a player asks for news, and only then:
/// no server has to keep an eye on the clock for them.
/// </summary>
static class HouseFriends
{
    const int MostFriends = 2;
    const int MostLevels = 1000;
    const int IdLength = 20;

    // Seconds.
    const int FirstVisit = 10 * 60;
    const int ShortestPause = 8 * 60 * 60, LongestPause = 24 * 60 * 60;
    const int FastestAnswer = 60, SlowestAnswer = 120;

    /// <summary>When somebody will have answered a challenge; null when that is for a player to decide.</summary>
    public static object? AnswerTime(Call call, string receiver) =>
        Find(call.Db, receiver) is null ? null : call.Now + Random.Shared.Next(FastestAnswer, SlowestAnswer);

    public static bool IsOne(Call call, string id) => Find(call.Db, id) is not null;

    public static void Act(Call call)
    {
        var levels = call.Has("wonLevels") ? call.Numbers("wonLevels", MostLevels) : [];
        var isVisit = levels.Count > 0 && call.Db.Value<long>($"select visit from players where id = {call.Sender}") <= call.Now;
        // Reading takes nobody's turn at writing, so that is done only when there is something to say.
        if (isVisit || call.Db.Value<long>($"select count(*) from challenges where sender = {call.Sender} and due <= {call.Now}") > 0)
        {
            call.Write(writing =>
            {
                AnswerChallenges(writing);
                if (isVisit) Visit(writing, levels);
            });
        }
    }

    static void AnswerChallenges(Call call)
    {
        var due = call.Db.Rows($"update challenges set due = null where sender = {call.Sender} and due <= {call.Now} returning id, receiver, drive",
            static row => (Id: row.GetString(0), Rider: row.GetString(1), Drive: row.GetString(2)));
        foreach (var (id, rider, theirs) in due)
        {
            var (level, time) = call.Db.Rows($"select level, time from drives where id = {theirs}", static row => (row.GetInt64(0), row.GetInt64(1)))
                .FirstOrDefault();
            if (Find(call.Db, rider) is { } profile && Ride(call.Db, profile, level, time) is { } drive)
            {
                var won = drive.Time < time;
                Challenges.Answer(call, id, won, Drives.Keep(call.Db, drive, maker: "", call.Now),
                    drive.Time / 1000f, won ? "HAHAHAAHHA! YOU LOST!" : "You win... This time");
            }
            else
            {
                Challenges.Answer(call, id, won: false, "", 0, "You win... This time");
            }
        }
    }

    static void Visit(Call call, List<long> levels)
    {
        var trophies = call.Db.Value<long>($"select trophies from players where id = {call.Sender}");
        var riders = call.Db.Rows($"select id from players where visit < 0 order by abs(trophies - {trophies}), id limit {MostFriends}",
            static row => row.GetString(0));
        if (riders.Count == 0) return;
        // Claimed first: two servers may be asked at once.
        if (call.Db.Run($"update players set visit = {call.Now + FirstVisit} where id = {call.Sender} and visit = 0") == 1)
        {
            // Elsewhere he may have found some already.
            var known = call.Db.Value<long>($"select count(*) from friends join players on players.id = friend where player = {call.Sender} and visit < 0");
            foreach (var rider in riders.Skip((int)known)) Friends.Join(call, rider);
        }
        else if (call.Db.Run(
            $"update players set visit = {call.Now + Random.Shared.Next(ShortestPause, LongestPause)} where id = {call.Sender} and visit <= {call.Now}") == 1)
        {
            SendChallenge(call, levels);
        }
    }

    /// <summary>From a house friend who doesn't wait for an answer, on a level that the player has won.</summary>
    static void SendChallenge(Call call, List<long> levels)
    {
        var free = call.Db.Rows($"""
            select friend from friends join players on players.id = friend where player = {call.Sender} and visit < 0
            and friend not in (select sender from challenges where receiver = {call.Sender} and answer is null)
            """, static row => row.GetString(0));
        if (free.Count == 0) return;
        var rider = free[Random.Shared.Next(free.Count)];
        var profile = Find(call.Db, rider)!;
        if (levels.Shuffle().Select(level => Ride(call.Db, profile, level, time: null)).FirstOrDefault(static d => d is not null) is not { } drive) return;
        var id = RandomNumberGenerator.GetString("ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789", IdLength);
        Challenges.Challenge(call, id, rider, call.Sender, Drives.Keep(call.Db, drive, maker: "", call.Now),
            drive.Level, drive.Time, $"{profile.Name} challenged you!");
    }

    /// <summary>One of the house's drives of that level, with this rider in the saddle: one of the three nearest to a time, or any.</summary>
    static Drive? Ride(Db db, Profile rider, long level, long? time)
    {
        var drives = db.Rows($"select id, time from drives where level = {level} and maker in (select id from players where visit < 0)",
            static row => (Id: row.GetString(0), Time: row.GetInt64(1)));
        if (drives.Count == 0) return null;
        var fitting = time is null ? drives : drives.OrderBy(d => Math.Abs(d.Time - time.Value)).Take(3).ToList();
        var data = db.Value<byte[]>($"select data from drives where id = {fitting[Random.Shared.Next(fitting.Count)].Id}")!;
        return Drive.Read(data).By(rider);
    }

    /// <summary>Null when it is no house rider.</summary>
    static Profile? Find(Db db, string id) =>
        db.Value<string>($"select profile from players where id = {id} and visit < 0") is { } profile ? Profile.Read(profile) : null;
}
