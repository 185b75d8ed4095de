/*
 * Stores 16-bit samples behind a fixed 44-byte header and loads them again. Write emits the header
 * fields in order, then the sample memory as it stands; Read picks the same fields out by byte
 * offset, so a change to the layout must be made in both.
 */
using System.Runtime.InteropServices;

namespace Brackenride.Engine;

/// <summary>Sounds as WAV files with 16 bits, which any player opens.</summary>
public static class WavFile
{
    const int HeaderSize = 44;

    public static void Write(string path, AudioSamples samples)
    {
        var size = samples.Values.Length * sizeof(short);
        using var file = new BinaryWriter(new FileStream(path, FileMode.Create, FileAccess.Write, FileShare.None));
        file.Write("RIFF"u8);
        // Counts all that follows the first 8 bytes: 400 bytes of samples give 436.
        file.Write(HeaderSize - 8 + size);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write((short)1);
        file.Write((short)samples.Channels);
        file.Write(AudioClip.Rate);
        file.Write(AudioClip.Rate * samples.Channels * sizeof(short));
        file.Write((short)(samples.Channels * sizeof(short)));
        file.Write((short)16);
        file.Write("data"u8);
        file.Write(size);
        file.Write(MemoryMarshal.AsBytes(samples.Values.AsSpan()));
    }

    /// <summary>Reads what <see cref="Write"/> wrote. Null when the file is missing, damaged or of another kind.</summary>
    public static AudioSamples? Read(string path)
    {
        if (!File.Exists(path)) return null;
        using var file = File.OpenRead(path);
        Span<byte> header = stackalloc byte[HeaderSize];
        if (file.ReadAtLeast(header, HeaderSize, throwOnEndOfStream: false) < HeaderSize) return null;

        var channels = BitConverter.ToInt16(header[22..]);
        var size = BitConverter.ToInt32(header[40..]);
        // The samples must fill the rest of the file exactly: 400 bytes need a length of 444, so a
        // cut-off file or one with further chunks is refused, as is an empty recording.
        var isOurs = header.StartsWith("RIFF"u8) && header[36..].StartsWith("data"u8) && BitConverter.ToInt32(header[24..]) == AudioClip.Rate
            && channels is 1 or 2 && size > 0 && size % (channels * sizeof(short)) == 0 && size == file.Length - HeaderSize;
        if (!isOurs) return null;

        // One value per channel and frame: 400 bytes make 200 values, or 100 stereo frames.
        var values = new short[size / sizeof(short)];
        file.ReadExactly(MemoryMarshal.AsBytes(values.AsSpan()));
        return new AudioSamples(values, channels);
    }
}
