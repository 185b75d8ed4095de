/*
 * Puts a race server under a steady load of mixed questions, checks the answers and prints how
 * long they took. Run fills the database if need be, starts the server, sends once to warm it up
 * and once to measure, then counts challenges that went missing. In Send many games take turns
 * side by side; a turn goes through AskSomething to Ask, which times the call and judges the
 * answer. The games share concurrent collections, which Print reads after all have ended. The
 * checks rest on what Fill and SamplePlayers have stored, so they must change together.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Text.Json;
using Brackenride.Online;

namespace Brackenride.Bench;

/// <summary>Many games ask one server at once, and check every answer.</summary>
sealed class RaceLoad
{
    const int Players = 100_000;
    const int Games = 200;
    const int CallsPerSecond = 500;

    /// <summary>Until then the server is busy with its own compilation.</summary>
    const int WarmUpSeconds = 25;

    /// <summary>Nobody answers it: that is what the web server and this machine cost by themselves.</summary>
    const string Nothing = "nothing";

    readonly RaceClient _client;
    readonly ConcurrentBag<(string Function, double Milliseconds)> _times = [];
    readonly ConcurrentDictionary<string, int> _faults = new();
    readonly ConcurrentBag<(int Sender, string Challenge)> _sent = [];
    /// <summary>
    /// Made once, so that packing them doesn't slow the sending. Level 0 lasts 25 s, level 39 lasts
    /// 64 s.
    /// </summary>
    readonly string[] _drives = [.. Enumerable.Range(0, SamplePlayers.Levels)
        .Select(static level => SamplePlayers.Drive(new Random(level), level, 25 + level))];

    /// <summary>By player: the mark of the last news before all this.</summary>
    readonly Dictionary<string, long> _heard;

    RaceLoad(RaceClient client, Dictionary<string, long> heard) => (_client, _heard) = (client, heard);

    /// <param name="database">Filled when it is empty. Without one it is a file that goes afterwards.</param>
    public static async Task Run(int seconds, string? database)
    {
        var folder = Directory.CreateTempSubdirectory("races-").FullName;
        try
        {
            database ??= Path.Combine(folder, "races.db");
            var heard = Fill(database);
            // Disposal runs backwards: the server is killed first, then the client goes, and only
            // then is the folder with the database file deleted.
            using var client = new RaceClient(RaceServerProcess.Address);
            using var server = await RaceServerProcess.Start(database, client);
            // This object is dropped with its times, faults and challenges, so nothing of the
            // warm-up gets into the result.
            await new RaceLoad(client, heard).Send(WarmUpSeconds);
            var load = new RaceLoad(client, heard);
            var took = await load.Send(seconds);
            load.Print(took, await load.CountLost());
        }
        finally { Directory.Delete(folder, recursive: true); }
    }

    static Dictionary<string, long> Fill(string database)
    {
        using var store = new Store(database);
        // Friends in the table mean that it was filled before. Such a database must hold all the
        // sample players, because _heard is looked up by their ids.
        if (store.Read(static db => db.Value<long>($"select count(*) from friends")) == 0) Fill(store, isServer: database.Contains("Host="));
        return store.Read(static db => db.Rows($"select id, news from players", static row => (row.GetString(0), row.GetInt64(1)))).ToDictionary();
    }

    static void Fill(Store store, bool isServer)
    {
        var clock = Stopwatch.StartNew();
        SamplePlayers.Fill(store, Players);
        // Counts the players for each number of trophies, so they must be stored first.
        store.Write(static db => db.Run($"insert into standings select trophies, count(*) from players group by trophies"));
        var races = new RaceService(store);
        for (var level = 0; level < SamplePlayers.Levels; level++)
            for (var slot = 0; slot < 3; slot++)
                races.Ask("saveOpponent",
                    JsonSerializer.SerializeToElement(new { pool = "event", slot, replayData = SamplePlayers.Drive(new Random(level * 10 + slot), level, 30) }),
                    SamplePlayers.Secret(0));
        // PostgreSQL does this by itself, some minutes after such a change.
        if (isServer) store.Read(static db => db.Run($"vacuum analyze"));
        Console.WriteLine($"{Players} players with {Players * 3} drives, stored in {clock.Elapsed.TotalSeconds:0} s");
    }

    async Task<double> Send(int seconds)
    {
        var clock = Stopwatch.StartNew();
        // From one turn of a game to its next: 1000 * 200 / 500 = 400 ms.
        const double pause = 1000.0 * Games / CallsPerSecond;
        await Task.WhenAll(Enumerable.Range(0, Games).Select(async _ =>
        {
            var random = new Random();
            // Spreads the first turns over one pause; otherwise all 200 games would ask at the
            // same moment.
            await Task.Delay(random.Next((int)pause));
            while (clock.Elapsed.TotalSeconds < seconds)
            {
                var started = Stopwatch.GetTimestamp();
                await AskSomething(random);
                // The answer's time is part of the pause: after 30 ms the game waits 370 more. A
                // turn longer than 400 ms is followed by the next at once, and the rate falls.
                var rest = pause - Stopwatch.GetElapsedTime(started).TotalMilliseconds;
                if (rest > 1) await Task.Delay((int)rest);
            }
        }));
        // Longer than asked for, as the last turns are still finished; Print divides by this.
        return clock.Elapsed.TotalSeconds;
    }

    void Print(double seconds, int lost)
    {
        var functions = _times.GroupBy(static t => t.Function)
            .ToDictionary(static g => g.Key, static g => g.Select(static t => t.Milliseconds).Order().ToArray());
        var all = _times.Where(static t => t.Function != Nothing).Select(static t => t.Milliseconds).Order().ToArray();
        // At least one such call must have been answered, or the lookup throws.
        var nothing = functions[Nothing];
        Console.WriteLine($"{_times.Count / seconds:0} calls/s by {Games} games: median {At(all, 0.5):0.0} ms, "
            + $"99 % {At(all, 0.99):0.0} ms, which is {At(all, 0.99) / At(nothing, 0.99):0.00} times that of an empty answer");
        Console.WriteLine($"{_sent.Count} challenges, {lost} lost; faults: "
            + $"{(_faults.IsEmpty ? "none" : string.Join(", ", _faults.Select(static f => $"{f.Value} x {f.Key}")))}");
        foreach (var (name, times) in functions.OrderBy(static f => f.Key))
            Console.WriteLine($"  {name,-26}{times.Length,8} {At(times, 0.5),8:0.0} {At(times, 0.99),8:0.0}");
    }

    /// <summary>
    /// Rounds down to a value that was really measured: of 200 values, 0.99 takes index 197 and 0.5
    /// index 99. An empty array throws.
    /// </summary>
    static double At(double[] sorted, double part) => sorted[(int)((sorted.Length - 1) * part)];

    async Task AskSomething(Random random)
    {
        var player = random.Next(Players);
        var (me, friendNumber, level) = (SamplePlayers.Id(player), SamplePlayers.FriendOf(player), random.Next(SamplePlayers.Levels));
        var friend = SamplePlayers.Id(friendNumber);
        // Each bound less the one before is a share in percent: a roll of 31 asks for fresh news
        // (32 - 8 = 24 %), a roll of 32 for all news (8 %).
        switch (random.Next(100))
        {
            case < 8:
                await Ask(Nothing, new { }, player, static _ => true, status: 404);
                break;
            case < 32:
                // The mark is from before the load, so the answer may be empty or hold what came
                // since, but nothing at or before the mark.
                await Ask("news", new { ownId = me, since = _heard[me] }, player,
                    text => Marks(text) is var marks && marks.All(mark => mark > _heard[me]) && IsRising(marks));
                break;
            case < 40:
                // SamplePlayers has stored four entries for each player, one friend and three
                // challenges, so fewer are a fault.
                await Ask("news", new { ownId = me, since = 0 }, player, static text => Marks(text) is { Length: > 3 } marks && IsRising(marks));
                break;
            case < 55:
                await Ask("getOpponent", new { ownId = me, pool = "event", level, slot = random.Next(3) }, player, static text => text.Length > 1000);
                break;
            case < 65:
                var address = SamplePlayers.Address(SamplePlayers.DriveOf(player, 0));
                // DriveOf makes the same bytes again from the player's number, so the hash shows
                // whether the stored ones came back unchanged.
                await Ask("getDrive", new { ownId = me, address }, player, text => SamplePlayers.Address(Convert.FromBase64String(text)) == address);
                break;
            case < 70:
                // Nobody is his own opponent.
                await Ask("updateEventsDriveAmounts", new { gameVersion = "", playerId = me, level, number = 1 }, player,
                    static text => text.Length >= SamplePlayers.Levels && text[..SamplePlayers.Levels].All(static places => places is '2' or '3'));
                break;
            case < 78:
                // The name stays as it was filled in, because the check of getProfile looks for
                // it.
                await Ask("updateLeaderboard", new { playerId = me, trophies = $"{random.Next(500, 6000)}", name = "Rider" + player, flag = "fi" },
                    player, static text => text == "");
                break;
            case < 82:
                await Ask("getLeaderboard", new { ownId = me }, player, text => text.Contains(me));
                break;
            case < 88:
                // The quotes keep Rider12 from matching Rider123.
                await Ask("getProfile", new { playerId = friend }, player, text => text.Contains($"\"Rider{friendNumber}\""));
                break;
            case < 90:
                await Ask("getTournamentProfiles", new { ownId = me }, player, static text => JsonDocument.Parse(text).RootElement.GetArrayLength() == 12);
                break;
            case < 93:
                await Ask("saveOpponent", new { ownId = me, pool = "event", slot = random.Next(3), replayData = SamplePlayers.Variant(_drives[level], random) },
                    player, static text => text.Length == 20);
                break;
            case < 94:
                // Goes 2 to 99,997 steps round the circle of players, so it never hits the player
                // or the friend one number away. Player 7 can get 9 to 99,999 and 0 to 4.
                await Ask("addFriend", new { ownId = me, friendId = SamplePlayers.Id((player + 2 + random.Next(Players - 4)) % Players) },
                    player, static text => text == "");
                break;
            default:
                await Race(random, player, friendNumber, level);
                break;
        }
    }

    async Task Race(Random random, int player, int friend, int level)
    {
        var challengeId = Guid.NewGuid().ToString("N")[..20];
        // Only an accepted challenge is reported on. With 6 turns in 100 making this second call,
        // the rate can reach about 530 a second.
        if (await Ask("challengeFriend", new { friendId = SamplePlayers.Id(friend), replayData = SamplePlayers.Variant(_drives[level], random),
            message = "Rider challenged you!", challengeId, testi = "lol", levelId = level }, player, static text => text.Length == 20))
        {
            // Noted before the friend reports, so a challenge whose report fails is looked for
            // too.
            _sent.Add((player, challengeId));
            await Ask("reportChallengeResult", new { friendId = SamplePlayers.Id(player), challengeResult = true, message = "HA!", challengeId, testi = "lol",
                replayData = SamplePlayers.Variant(_drives[level], random), gameTime = 30.5f }, friend, static text => text.Length == 20);
        }
    }

    async Task<int> CountLost()
    {
        var lost = 0;
        await Parallel.ForEachAsync(_sent, async (challenge, _) =>
        {
            // Asks the client directly, which keeps these calls out of the times and faults.
            if (!(await _client.Ask("news", new { since = 0 }, challenge.Sender)).Text.Contains(challenge.Challenge)) Interlocked.Increment(ref lost);
        });
        return lost;
    }

    /// <summary>
    /// True only if each mark is larger than the one before: 3, 5, 5 fails because Distinct
    /// shortens it. No marks at all pass.
    /// </summary>
    static bool IsRising(long[] marks) => marks.SequenceEqual(marks.Distinct().Order());

    static long[] Marks(string news) => [.. JsonDocument.Parse(news).RootElement.EnumerateArray().Select(static entry => entry.GetProperty("mark").GetInt64())];

    async Task<bool> Ask(string function, object fields, int player, Func<string, bool> isRight, int status = 200)
    {
        var started = Stopwatch.GetTimestamp();
        try
        {
            var (answered, text) = await _client.Ask(function, fields, player);
            // Taken before the check, so parsing and hashing don't count. Wrong answers are timed
            // too, calls that threw are not.
            _times.Add((function, Stopwatch.GetElapsedTime(started).TotalMilliseconds));
            // The check sees the text only when the status fits, so it can parse without looking
            // out for an error message.
            if (answered == status && isRight(text)) return true;
            _faults.AddOrUpdate($"{function} {answered} {(text.Length > 60 ? text[..60] : text)}", 1, static (_, n) => n + 1);
        }
        catch (Exception error) when (error is HttpRequestException or TaskCanceledException)
        {
            _faults.AddOrUpdate($"{function} {error.GetType().Name}", 1, static (_, n) => n + 1);
        }
        return false;
    }
}
