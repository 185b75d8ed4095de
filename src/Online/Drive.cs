using System.Security.Cryptography;
using System.Text.Json;

namespace Brackenride.Online;

/// <summary>A recorded ride as it is kept: packed, and checked, since other games will play it.</summary>
/// <param name="Data">The bytes behind the text that games exchange.</param>
/// <param name="Time">Milliseconds.</param>
/// <param name="Rider">As much of him as stands in a drive.</param>
sealed record Drive(byte[] Data, int Level, int Time, Profile Rider)
{
    /// <summary>Opponents wait on levels below this one.</summary>
    public const int Levels = 1000;

    /// <summary>Three times what ten minutes of riding need.</summary>
    const int Longest = 190_000;

    const int LongestTime = 600_000;

    /// <summary>Level ids are smaller. The second round of a level has the same id and this much more.</summary>
    const int SecondRound = 1_000_000;

    /// <summary>Follows from the content, so that a game knows it before it has met a server, and sending again changes nothing.</summary>
    public string Address { get; } = Convert.ToHexString(SHA256.HashData(Data), 0, 10);

    /// <summary>Which levels and bikes there are, the game knows that rides against it: tomorrow there may be more.</summary>
    public static Drive Read(byte[] data)
    {
        if (data.Length > Longest) throw new Refused("replayData is too long");
        try
        {
            var whole = Packing.Unpack<Packed>(data);
            var rider = Packing.Unpack<Who>(whole.P);
            var fault = whole.T is <= 0 or > LongestTime ? "it takes no time, or too long"
                : whole.L < 0 || whole.L >= 2 * SecondRound || whole.L % SecondRound >= Levels ? "there is no such level"
                : whole.B < 1 || whole.S < 0 ? "there is no such bike"
                : whole.Tr < 0 || rider.N is null || Call.Clean(rider.N, RaceService.LongestName) != rider.N ? "there is no such rider"
                : Packing.Unpack<Way>(whole.D).FindFault(whole.K, whole.E);
            if (fault is not null) throw new Refused($"replayData is no ride: {fault}");
            return new Drive(data, whole.L, whole.T, new Profile(rider.N, rider.F ?? "", rider.M, rider.I, whole.B, whole.S, whole.Tr, 0, "", ""));
        }
        catch (Exception error) when (error is JsonException or InvalidDataException or FormatException)
        {
            throw new Refused("replayData is no drive");
        }
    }

    public static int BikeOf(byte[] data) => Packing.Unpack<Packed>(data).B;

    /// <summary>The same ride by another rider.</summary>
    public Drive By(Profile rider)
    {
        var who = Packing.Pack(new Who(rider.Name, rider.Flag, rider.IsMale, rider.Items));
        return new Drive(Packing.Pack(Packing.Unpack<Packed>(Data) with { P = Convert.ToBase64String(who), Tr = rider.Trophies }), Level, Time, rider);
    }

    // The names are those of the packed text.
    sealed record Packed(int T, string? K, string? D, string? P, int B, int S, int L, int Tr, string? E);

    sealed record Who(string? N, string? F, bool M, int[]? I);
}
