using System.IO.Compression;

namespace Brackenride;

/// <summary>Packs bytes with gzip.</summary>
public static class CompressionUtility
{
    /// <summary>The platform writes nothing at all for no input, which other readers don't take for gzip.</summary>
    static readonly byte[] _nothing = [0x1f, 0x8b, 8, 0, 0, 0, 0, 0, 0, 0xff, 3, 0, 0, 0, 0, 0, 0, 0, 0, 0];

    public static byte[] Compress(byte[] bytes)
    {
        if (bytes.Length == 0) return [.. _nothing];
        using var packed = new MemoryStream();
        using (var gzip = new GZipStream(packed, CompressionMode.Compress)) gzip.Write(bytes);
        return packed.ToArray();
    }

    /// <param name="most">For what comes from elsewhere: a few packed bytes can hold more than there is memory.</param>
    /// <exception cref="InvalidDataException">It is no gzip, or holds more bytes than that.</exception>
    public static byte[] Decompress(byte[] bytes, int most = int.MaxValue)
    {
        using var packed = new MemoryStream(bytes);
        using var gzip = new GZipStream(packed, CompressionMode.Decompress);
        using var unpacked = new MemoryStream();
        var part = new byte[81920];
        for (int count; (count = gzip.Read(part)) > 0; unpacked.Write(part, 0, count))
            if (unpacked.Length + count > most) throw new InvalidDataException($"There is more in it than {most} bytes.");
        return unpacked.ToArray();
    }
}
