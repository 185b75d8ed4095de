using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Brackenride.Online;

/// <summary>Through this riders exchange their drives. It keeps nothing in memory: many servers can share a database.</summary>
public sealed class RaceService(Store store, TimeProvider clock)
{
    /// <summary>Lets a new player in; asking again changes nothing. Whoever is unknown anywhere says it and asks again.</summary>
    public const string Hello = "hello";

    /// <summary>Letters in a player's name; no game takes more.</summary>
    public const int LongestName = 12;

    /// <summary>After so many days drives and challenges are forgotten.</summary>
    public const int DaysKept = 120;

    /// <summary>The header by which a game knows that it is this service that answers.</summary>
    public const string Sign = "Brackenride-Races";

    static readonly Dictionary<string, Function> _functions = new()
    {
        [Hello] = new(static _ => "") { Writes = true },
        ["removeUser"] = new(Players.Remove) { Writes = true, IsForStrangers = true },
        ["doesPlayerExist"] = new(Players.DoesExist),
        ["addProfile"] = new(Players.AddProfile) { Writes = true, WhenAway = WhenAway.WaitsForNewer, ShowsPlayer = true },
        ["getProfile"] = new(Players.GetProfile) { SenderField = null, WhenAway = WhenAway.AsksAtHome },
        ["getTournamentProfiles"] = new(Players.GetTournamentProfiles) { WhenAway = WhenAway.AsksAtHome },
        ["updateLeaderboard"] = new(Players.UpdateLeaderboard)
            { Writes = true, SenderField = "playerId", WhenAway = WhenAway.WaitsForNewer, ShowsPlayer = true },
        ["getLeaderboard"] = new(Players.GetLeaderboard) { WhenAway = WhenAway.AsksAtHome },

        // House riders befriend whoever asks for news.
        ["news"] = new(Friends.GetNews) { ShowsPlayer = true },
        ["addFriend"] = new(Friends.Add) { Writes = true, EndsHiding = true },
        ["removeFriend"] = new(Friends.Remove) { Writes = true },
        ["challengeFriend"] = new(Challenges.Send) { Writes = true },
        ["reportChallengeResult"] = new(Challenges.ReportResult) { Writes = true, WhenAway = WhenAway.Waits },
        ["removeChallenges"] = new(Challenges.Remove) { Writes = true },
        ["removeOldResults"] = new(Challenges.RemoveOldResults) { Writes = true },

        ["saveOpponent"] = new(Pools.Save) { Writes = true, WhenAway = WhenAway.Waits, ShowsPlayer = true },
        ["getOpponent"] = new(Pools.GetOpponent) { WhenAway = WhenAway.AsksAtHome, EndsHiding = true },
        ["getDrive"] = new(Drives.Get) { WhenAway = WhenAway.AsksAtHome },
        ["getDriveCounts"] = new(Pools.CountAll) { WhenAway = WhenAway.AsksAtHome },
        ["updateRankedDriveAmounts"] = new(Pools.CountRanked) { SenderField = "playerId", WhenAway = WhenAway.AsksAtHome },
        ["updateEventsDriveAmounts"] = new(Pools.CountEvent) { SenderField = "playerId", WhenAway = WhenAway.AsksAtHome },
        ["clearOldReplaysDaily"] = new(Cleaning.Run),
    };

    public RaceService(Store store) : this(store, TimeProvider.System) { }

    public static IEnumerable<string> FunctionNames => _functions.Keys;

    public static RequestKind KindOf(string name) => _functions.TryGetValue(name, out var function) ? function : new RequestKind();

    /// <summary>A player's id follows from the secret: the game has it before it ever met a server, and the same on each.</summary>
    public static string IdOf(string secret) => IdOf(Hash(secret));

    /// <summary>Under what a drive will be found once it is sent; empty when there is none.</summary>
    /// <exception cref="Refused">It is no drive.</exception>
    public static string AddressOf(string replayData) => replayData == "" ? "" : Drive.Read(Convert.FromBase64String(replayData)).Address;

    /// <summary>What each drive from elsewhere has to pass, here as in a game, before anybody races it.</summary>
    /// <exception cref="Refused">It is none, or nobody could ride it.</exception>
    /// <exception cref="FormatException">It is no text of ours.</exception>
    public static void CheckDrive(string replayData) => Drive.Read(Convert.FromBase64String(replayData));

    /// <summary>Throws away what nobody can want any more. It may be called often, and by many servers; it happens once a day.</summary>
    public void CleanDaily() => Cleaning.Run(store, clock.GetUtcNow().ToUnixTimeSeconds());

    /// <exception cref="Refused">The request is wrong, or not for this player.</exception>
    public string Ask(string name, JsonElement fields, string secret)
    {
        if (!_functions.TryGetValue(name, out var function)) throw new Refused(Refused.NotHere, "there is no such function");
        if (fields.ValueKind != JsonValueKind.Object) throw new Refused("there are no fields");
        if (!HasWholeTexts(fields)) throw new Refused("a text is broken");
        if (secret.Length is < 32 or > 64) throw new Refused(Refused.UnknownPlayer, "there is no secret");
        var hash = Hash(secret);
        var id = IdOf(hash);
        // Unpacked here, where nobody waits for a turn at writing.
        var drive = function.Writes ? ReadDrive(fields) : null;
        return function.Writes ? store.Write(Run) : store.Read(Run);

        string Run(Db db)
        {
            if (name == Hello) Players.Create(db, id, hash);
            var known = db.Value<byte[]>($"select secret from players where id = {id}");
            if (known is null ? !function.IsForStrangers : !CryptographicOperations.FixedTimeEquals(known, hash))
                throw new Refused(Refused.UnknownPlayer, "the player is unknown");
            var call = new Call(store, db, id, fields, drive, clock.GetUtcNow().ToUnixTimeSeconds());
            if (function.SenderField is { } field && call.Has(field) && call.Text(field) != id) throw new Refused(403, $"{field} is somebody else");
            return function.Run(call);
        }
    }

    /// <summary>JSON can describe half a sign, which no text can hold.</summary>
    static bool HasWholeTexts(JsonElement fields)
    {
        try
        {
            Read(fields);
            return true;
        }
        catch (InvalidOperationException) { return false; }

        static void Read(JsonElement value)
        {
            if (value.ValueKind == JsonValueKind.String) value.GetString();
            else if (value.ValueKind == JsonValueKind.Array) foreach (var item in value.EnumerateArray()) Read(item);
            else if (value.ValueKind == JsonValueKind.Object)
                foreach (var field in value.EnumerateObject())
                {
                    _ = field.Name;
                    Read(field.Value);
                }
        }
    }

    static Drive? ReadDrive(JsonElement fields)
    {
        if (!fields.TryGetProperty("replayData", out var field)) return null;
        if (field.ValueKind != JsonValueKind.String || !field.TryGetBytesFromBase64(out var data)) throw new Refused("replayData is no drive");
        if (data.Length == 0) return null;
        var drive = Drive.Read(data);
        return drive.Rider.Flag == Call.CleanFlag(drive.Rider.Flag!) ? drive : throw new Refused("replayData is no drive of a player");
    }

    static string IdOf(byte[] hash) => Convert.ToHexString(hash, 0, 10);

    static byte[] Hash(string secret) => SHA256.HashData(Encoding.UTF8.GetBytes(secret));
}
