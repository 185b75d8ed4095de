using System.Globalization;
using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;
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

    const int LongestUnpacked = 2_000_000;
    const int LongestTime = 600_000;
    const int Bikes = 10;
    const int SamplesPerCorrection = 100;
    const string Inputs = "abcdefghijklmnopqrstuvwxyzABCDEF";

    /// <summary>Level ids are smaller. The second round of a level has the same id and this much more.</summary>
    const int SecondRound = 1_000_000;

    /// <summary>Follows from the content, so that a game knows it before it has met a server, and sending again changes nothing.</summary>
    public string Address { get; } = Convert.ToHexString(SHA256.HashData(Data), 0, 10);

    public static Drive Read(byte[] data)
    {
        if (data.Length > Longest) throw new Refused("replayData is too long");
        try
        {
            var whole = Unpack<Packed>(data);
            var rider = Unpack<Who>(whole.P);
            return HasSamples(Unpack<Samples>(whole.D), whole.E) && AreNumbers(whole.K is "" or null ? "" : UnpackText(whole.K), out _)
                && whole is { T: > 0 and <= LongestTime, B: >= 1 and <= Bikes, S: >= 0, L: >= 0 and < 2 * SecondRound, Tr: >= 0 } && whole.L % SecondRound < Levels
                && rider.N is { } name && Call.Clean(name, Call.LongestName) == name
                ? new Drive(data, whole.L, whole.T, new Profile(name, rider.F ?? "", rider.M, rider.I, whole.B, whole.S, whole.Tr, 0, "", ""))
                : throw new Refused("replayData is no ride");
        }
        catch (Exception error) when (error is JsonException or InvalidDataException or FormatException or DecoderFallbackException)
        {
            throw new Refused("replayData is no drive");
        }
    }

    /// <summary>The same ride by another rider.</summary>
    public Drive By(Profile rider)
    {
        var whole = Unpack<Packed>(Data) with { P = Convert.ToBase64String(Pack(new Who(rider.Name, rider.Flag, rider.IsMale, rider.Items))), Tr = rider.Trophies };
        return new Drive(Pack(whole), Level, Time, rider);
    }

    static bool HasSamples(Samples samples, string? corrections)
    {
        if (!AreNumbers(samples.T, out var count) || count < 2 || samples.T!.Contains('-')) return false;
        foreach (var list in (ReadOnlySpan<string?>)[samples.Y, samples.Z, samples.A])
            if (!AreNumbers(list, out var length) || length < count) return false;
        var inputs = (samples.I ?? "").Split('_');
        if (inputs.Length < count || !Array.TrueForAll(inputs, static i => i.Length > 0 && Inputs.Contains(i[0]))) return false;
        if (corrections is "" or null) return true;
        var fixes = Unpack<Corrections>(corrections);
        return AreNumbers(fixes.Y, out var heights) && AreNumbers(fixes.Z, out var places) && Math.Min(heights, places) >= count / SamplesPerCorrection;
    }

    /// <summary>Whole numbers with "_" between them; a zero may be left out.</summary>
    static bool AreNumbers(string? list, out int count)
    {
        count = 0;
        if (list is null) return false;
        foreach (var item in list.AsSpan().Split('_'))
        {
            count++;
            if (list.AsSpan()[item] is { Length: > 0 } number && !int.TryParse(number, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out _)) return false;
        }
        return true;
    }

    static T Unpack<T>(string? text) => Unpack<T>(Convert.FromBase64String(text ?? ""));

    static T Unpack<T>(byte[] data) => JsonSerializer.Deserialize<T>(UnpackBytes(data)) ?? throw new InvalidDataException();

    static string UnpackText(string text) => Encoding.UTF8.GetString(UnpackBytes(Convert.FromBase64String(text)));

    static ReadOnlySpan<byte> UnpackBytes(byte[] data)
    {
        using var unzip = new GZipStream(new MemoryStream(data), CompressionMode.Decompress);
        var unpacked = new MemoryStream();
        var part = new byte[16_384];
        for (int read; (read = unzip.Read(part)) > 0; unpacked.Write(part, 0, read))
            if (unpacked.Length > LongestUnpacked) throw new Refused("replayData is too long");
        return unpacked.GetBuffer().AsSpan(0, (int)unpacked.Length);
    }

    static byte[] Pack(object value)
    {
        var packed = new MemoryStream();
        using (var zip = new GZipStream(packed, CompressionLevel.Optimal)) JsonSerializer.Serialize(zip, value);
        return packed.ToArray();
    }

    // The names are those of the packed text.
    sealed record Packed(int T, string? K, string? D, string? P, int B, int S, int L, int Tr, string? E);

    sealed record Samples(string? T, string? Y, string? Z, string? A, string? I);

    sealed record Corrections(string? Z, string? Y);

    sealed record Who(string? N, string? F, bool M, int[]? I);
}
