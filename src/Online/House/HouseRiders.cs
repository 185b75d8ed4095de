using System.Reflection;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Brackenride.Online;

/// <summary>
/// Riders who come with the game, so that nobody ever races alone. All that is known of them stands in their drives: a file for each level,
/// `Rivals/Drives/LEVEL.json`, with a list of drives as games exchange them.
/// </summary>
public static class HouseRiders
{
    /// <summary>Lets them move in, and anew when the program brings other drives than last time, or lets them wait elsewhere.</summary>
    /// <param name="content">Has the drives and the list of levels.</param>
    /// <param name="onFault">Hears which drives can't be ridden: those stay away.</param>
    public static void Settle(Store store, Assembly content, Action<string> onFault)
    {
        var edition = $"{content.ManifestModule.ModuleVersionId} {typeof(HouseRiders).Module.ModuleVersionId}";
        if (store.Read(static db => db.Value<string>($"select edition from contents where name = 'house riders'")) == edition) return;
        var drives = ReadDrives(content, onFault);
        store.Write(db =>
        {
            // Of servers that start together, one does it.
            if (db.Run($"""
                insert into contents values ('house riders', {edition}) on conflict (name) do update set edition = excluded.edition
                where contents.edition <> excluded.edition
                """) == 1)
            {
                Settle(db, drives);
            }
            return true;
        });
    }

    internal static void Settle(Db db, IReadOnlyCollection<(float Over, Drive Drive)> drives)
    {
        db.Run($"delete from pool where drive in (select id from drives where maker in (select id from players where visit < 0))");
        db.Run($"delete from drives where maker in (select id from players where visit < 0)");
        foreach (var rides in drives.GroupBy(static d => d.Drive.Rider.Name))
        {
            var profile = Introduce(rides.First().Drive);
            var id = IdOf(profile.Name!);
            // Without a secret nobody can act for them.
            db.Run($"""
                insert into players values ({id}, {Array.Empty<byte>()}, {profile.Name}, {profile.Flag}, {Standings.None}, {profile.Write()}, 0, -1)
                on conflict (id) do update set name = excluded.name, flag = excluded.flag, profile = excluded.profile
                """);
            Standings.Set(db, id, profile.Trophies);
            foreach (var (_, drive) in rides) Drives.Keep(db, drive, id, DateTimeOffset.UtcNow.ToUnixTimeSeconds());
        }
        foreach (var level in drives.GroupBy(static d => d.Drive.Level))
        {
            var rides = level.ToList();
            foreach (var place in HousePlace.All)
            {
                var slot = place.FirstSlot;
                foreach (var chosen in place.Choose(rides))
                {
                    var drive = place.Suit(chosen);
                    if (drive != chosen) Drives.Keep(db, drive, IdOf(drive.Rider.Name!), DateTimeOffset.UtcNow.ToUnixTimeSeconds());
                    db.Run($"insert into pool values ({Pools.HouseOf(place.Pool)}, {level.Key}, {slot++}, {drive.Address})");
                }
            }
        }
    }

    internal static string IdOf(string name) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes("house rider " + name)), 0, 10);

    /// <summary>Who has so many trophies has ridden for a while.</summary>
    static Profile Introduce(Drive drive) =>
        drive.Rider with { Level = 3 + drive.Rider.Trophies / 90, RankedWins = $"{drive.Rider.Trophies / 9}", RankedLosses = $"{drive.Rider.Trophies / 11}" };

    static List<(float Over, Drive Drive)> ReadDrives(Assembly content, Action<string> onFault)
    {
        var drives = new List<(float, Drive)>();
        foreach (var level in ReadFile<Level[]>(content, "Json/Levels_Zelph.json") ?? [])
            foreach (var (number, text) in (ReadFile<string[]>(content, $"Rivals/Drives/{level.ID}.json") ?? []).Index())
            {
                try
                {
                    var drive = Drive.Read(Convert.FromBase64String(text));
                    drives.Add((drive.Time / 1000f - level.TargetTimeFor3Stars, drive));
                }
                catch (Exception error) when (error is Refused or FormatException)
                {
                    onFault($"The house's drive {number} of level {level.ID} stays away: {error.Message}");
                }
            }
        return drives;
    }

    static T? ReadFile<T>(Assembly content, string name) where T : class
    {
        using var file = content.GetManifestResourceStream(name);
        return file is null ? null : JsonSerializer.Deserialize<T>(file);
    }

    sealed record Level(int ID, float TargetTimeFor3Stars);
}
