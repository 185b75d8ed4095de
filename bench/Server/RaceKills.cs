/*
 * Checks that a race server keeps each write it has confirmed, even when it is killed in the
 * middle of others. In each round a server starts on the same database, the confirmed writes of
 * the round before are looked up, and a crowd of writers sends challenges until the server is
 * killed. Writers share the bag of confirmed writes and the count of calls cut off; the bag is
 * read and emptied only while no writer runs.
 */
using System.Collections.Concurrent;
using Brackenride.Online;

namespace Brackenride.Bench;

/// <summary>Kills a race server while games write, and looks for what it had answered.</summary>
static class RaceKills
{
    const int Players = 1000;
    const int Writers = 30;

    /// <param name="database">Without one it is a file that goes afterwards.</param>
    public static async Task Run(int times, string? database)
    {
        var folder = Directory.CreateTempSubdirectory("races-").FullName;
        try
        {
            database ??= Path.Combine(folder, "races.db");
            using (var store = new Store(database))
                if (store.Read(static db => db.Value<long>($"select count(*) from friends")) == 0) SamplePlayers.Fill(store, Players);
            await Kill(times, database);
        }
        finally { Directory.Delete(folder, recursive: true); }
    }

    static async Task Kill(int times, string database)
    {
        var random = new Random(1);
        var drive = SamplePlayers.Drive(random, 3, 30);
        var written = new ConcurrentBag<(int Receiver, string Challenge, string Data)>();
        var (answered, lost, cut) = (0, 0, 0);
        using var client = new RaceClient(RaceServerProcess.Address);
        // One round more than there are kills, since the last only checks: 3 kills take 4 starts.
        for (var round = 0; round <= times; round++)
        {
            // First the server, so that it is the one who mends the file.
            using var server = await RaceServerProcess.Start(database, client);
            using (var store = new Store(database)) lost += written.Count(entry => !store.Read(db => IsThere(db, entry.Receiver, entry.Challenge, entry.Data)));
            answered += written.Count;
            written.Clear();
            if (round == times) break;

            var writers = Enumerable.Range(0, Writers).Select(_ => Write()).ToArray();
            await Task.Delay(random.Next(100, 1500));
            server.Kill();
            // Each writer ends only when its call fails, so this wait must come after the kill.
            await Task.WhenAll(writers);
        }
        Console.WriteLine($"{times} kills: {answered} answered writes, {lost} lost, {cut} calls cut off");

        // Until the server is gone.
        async Task Write()
        {
            // Random must not be shared between threads, so each writer has its own.
            var own = new Random();
            while (true)
            {
                var (player, challengeId, replayData) = (own.Next(Players), Guid.NewGuid().ToString("N")[..20], SamplePlayers.Variant(drive, own));
                var friend = SamplePlayers.FriendOf(player);
                try
                {
                    var (status, _) = await client.Ask("challengeFriend",
                        new { friendId = SamplePlayers.Id(friend), replayData, challengeId, message = "" }, player);
                    // Only an answer of 200 is a promise. A call that was cut off may have been
                    // stored or not, and neither counts as a loss.
                    if (status == 200) written.Add((friend, challengeId, replayData));
                }
                catch (HttpRequestException)
                {
                    Interlocked.Increment(ref cut);
                    return;
                }
            }
        }
    }

    static bool IsThere(Db db, int receiver, string challenge, string data)
    {
        var drive = db.Value<byte[]>($"select data from drives join challenges on challenges.drive = drives.id where challenges.id = {challenge}");
        var news = db.Value<long>($"select count(*) from news where player = {SamplePlayers.Id(receiver)} and body like {$"%{challenge}%"}");
        // A write is whole when the drive comes back unchanged and the receiver has exactly one
        // piece of news about it. A missing or doubled one counts as lost.
        return drive is not null && Convert.ToBase64String(drive) == data && news == 1;
    }
}
