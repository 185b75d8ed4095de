/*
 * Makes up the players, friendships, drives and news that the load runs on. Secrets, ids and
 * stored drives follow from the player's number, so a caller can work them out again without
 * asking the database; changing a seed or the order of draws breaks this for a database filled
 * earlier. Fill writes the players in batches through Add. Drive and Variant make packed rides to
 * send, while the stored drives of DriveOf are plain noise.
 */
using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using Brackenride.Online;

namespace Brackenride.Bench;

/// <summary>Players and drives that look like real ones to the race service. Players come in pairs of friends.</summary>
static class SamplePlayers
{
    public const int Levels = 40;

    const int Batch = 1000;
    const int DrivesPerPlayer = 3;

    /// <summary>Milliseconds: all stored drives have it.</summary>
    const int Time = 30_000;

    public static string Secret(int player) => $"a-secret-of-sample-player-{player:D8}";

    public static string Id(int player) => RaceService.IdOf(Secret(player));

    /// <summary>
    /// Flips the last bit: 6 and 7 are each other's friend. So the number of players must be even.
    /// </summary>
    public static int FriendOf(int player) => player ^ 1;

    /// <summary>A ride as the game sends it: a sample each 0.04 s, packed twice.</summary>
    public static string Drive(Random random, int level, int seconds)
    {
        var count = seconds * 25;
        var lists = Enumerable.Range(0, 5).Select(_ => new string[count]).ToArray();
        var (climb, turn, input) = (0.0, 0.0, 'q');
        for (var i = 0; i < count; i++)
        {
            // Keeps 95 % and adds at most 0.5 either way, so climb stays within 10 and the number
            // written from it within 80.
            climb = climb * 0.95 + random.NextDouble() - 0.5;
            turn = turn * 0.9 + random.NextDouble() * 6 - 3;
            if (random.Next(25) == 0) input = (char)('a' + random.Next(26));
            (lists[0][i], lists[1][i], lists[2][i], lists[3][i], lists[4][i]) =
                ("40", $"{(int)(climb * 8)}", $"{10_000 / count + (int)(climb * 2)}", $"{(int)turn}", $"{input}");
        }
        var texts = lists.Select(static l => string.Join('_', l)).ToArray();
        return Pack(new
        {
            T = seconds * 1000, K = "", D = Pack(new { T = texts[0], Y = texts[1], Z = texts[2], A = texts[3], I = texts[4] }),
            P = Pack(new { N = "Rider", F = "fi", M = true, I = new int[6] }), B = 1 + random.Next(10),
            S = 0, L = level, Tr = random.Next(5000), E = (string?)null,
        });
    }

    /// <summary>Another drive without the work of packing the samples again.</summary>
    public static string Variant(string drive, Random random)
    {
        // Only the outer packing is undone; the samples inside stay packed text. One new number is
        // enough to make the bytes differ.
        using var packed = new GZipStream(new MemoryStream(Convert.FromBase64String(drive)), CompressionMode.Decompress);
        var fields = JsonSerializer.Deserialize<Dictionary<string, object?>>(packed)!;
        fields["Tr"] = random.Next();
        return Pack(fields);
    }

    /// <summary>Each has sent the friend three drives.</summary>
    public static void Fill(Store store, int players) => Parallel.For(0, players / Batch,
        new ParallelOptions { MaxDegreeOfParallelism = 4 }, part => store.Write(db =>
    {
        // Only whole batches are filled: 2500 players would give 2000.
        for (var player = part * Batch; player < (part + 1) * Batch; player++) Add(db, player);
        return true;
    }));

    public static byte[] DriveOf(int player, int number)
    {
        // No two drives share a seed: player 4, number 1 gives 13.
        var random = new Random(player * DrivesPerPlayer + number);
        var data = new byte[random.Next(4000, 8000)];
        random.NextBytes(data);
        return data;
    }

    public static string Address(byte[] data) => Convert.ToHexString(SHA256.HashData(data), 0, 10);

    static void Add(Db db, int player)
    {
        var (id, friend, now) = (Id(player), Id(FriendOf(player)), DateTimeOffset.UtcNow.ToUnixTimeSeconds());
        // The friend entry gets this mark and the challenges the three after it. The last, mark +
        // 3, also goes into the player's row, where the load reads it as the latest news heard.
        var mark = NewsMark.At(now) - DrivesPerPlayer;
        // From 500 to about 6090, with more players low than high: the middle one has about 1745.
        var trophies = (long)(500 * Math.Exp(new Random(player).NextDouble() * 2.5));
        var profile = new Profile("Rider" + player, "fi", true, [0, 3, 0, 7, 1, 2], 3, 1, (int)trophies, 20, "12", "9").Write();
        var secret = SHA256.HashData(Encoding.UTF8.GetBytes(Secret(player)));
        db.Run($"insert into players values ({id}, {secret}, {"Rider" + player}, 'fi', {trophies}, {profile}, {mark + DrivesPerPlayer}, 0)");
        db.Run($"insert into friends values ({id}, {friend})");
        db.Run($"insert into news values ({id}, {mark}, 'friend', {$$"""{"id":"{{friend}}"}"""})");
        for (var n = 0; n < DrivesPerPlayer; n++)
        {
            var data = DriveOf(player, n);
            var (drive, challenge) = (Address(data), $"{player:D8}-{n}");
            db.Run($"insert into drives values ({drive}, {id}, {n}, {Time}, {now}, {data})");
            db.Run($"insert into challenges values ({challenge}, {id}, {friend}, {drive}, {now}, null, null)");
            // Names the friend's challenge, not the player's own: player 7 reads of 00000006-0,
            // which is stored along with player 6.
            var news = $$"""
                {"id":"{{FriendOf(player):D8}}-{{n}}","friend":"{{friend}}","level":{{n}},"drive":"{{drive}}","time":30,"message":"Rider challenged you!"}
                """;
            db.Run($"insert into news values ({id}, {mark + n + 1}, 'challenge', {news})");
        }
    }

    static string Pack(object value)
    {
        using var packed = new MemoryStream();
        // The zip stream must be closed before the bytes are taken, because it writes its last
        // part only then.
        using (var zip = new GZipStream(packed, CompressionLevel.Fastest)) JsonSerializer.Serialize(zip, value);
        return Convert.ToBase64String(packed.ToArray());
    }
}
