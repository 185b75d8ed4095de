using System.IO.Compression;
using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Brackenride.Online;

/// <summary>Packs and unpacks the parts of a drive: JSON, zipped, and as text where it stands within another part.</summary>
static class Packing
{
    /// <summary>Bytes in any part, unpacked: several times as many as the longest ride needs.</summary>
    const int Largest = 1 << 20;

    /// <summary>What stands there twice, or has no business there, one reader could understand in another way than the next.</summary>
    static readonly JsonSerializerOptions _strict = new() { UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow, AllowDuplicateProperties = false };

    public static T Unpack<T>(string? text) => Unpack<T>(Convert.FromBase64String(text ?? ""));

    public static T Unpack<T>(byte[] data) => JsonSerializer.Deserialize<T>(UnpackBytes(data), _strict) ?? throw new InvalidDataException();

    public static string UnpackText(string text) => Encoding.UTF8.GetString(UnpackBytes(Convert.FromBase64String(text)));

    public static byte[] Pack(object value)
    {
        var packed = new MemoryStream();
        using (var zip = new GZipStream(packed, CompressionLevel.Optimal)) JsonSerializer.Serialize(zip, value);
        return packed.ToArray();
    }

    static ReadOnlySpan<byte> UnpackBytes(byte[] data)
    {
        using var unzip = new GZipStream(new MemoryStream(data), CompressionMode.Decompress);
        var unpacked = new MemoryStream();
        var part = new byte[16_384];
        for (int read; (read = unzip.Read(part)) > 0;)
        {
            unpacked.Write(part, 0, read);
            if (unpacked.Length > Largest) throw new Refused("replayData is too long");
        }
        return unpacked.GetBuffer().AsSpan(0, (int)unpacked.Length);
    }
}
