using System.Runtime.InteropServices;
using Concentus;
using Concentus.Enums;

namespace Brackenride.Engine;

/// <summary>A sound as Opus packets of 20 ms each, a tenth of its size and the same to the ear.</summary>
/// <param name="delay">Frames by which what is unpacked comes late.</param>
/// <param name="ends">Where each packet ends.</param>
public sealed class PackedSound(int channels, int frames, int delay, int[] ends, byte[] packets)
{
    internal const int PacketFrames = AudioClip.Rate / 50;

    /// <summary>Packets by which the unpacker has to start earlier to come out right. There are as many before the sound begins.</summary>
    internal const int RunUp = 10;

    const int BitsASecond = 80_000, LargestPacket = 4000;

    /// <summary>Tells these files from others and from damaged ones.</summary>
    const int Mark = 0x4B504F42;

    public int Channels => channels;

    public int Frames => frames;

    internal int Delay => delay;

    /// <summary>Takes a second or two for a minute of music.</summary>
    public static PackedSound Pack(AudioSamples sound)
    {
        var encoder = OpusCodecFactory.CreateEncoder(AudioClip.Rate, sound.Channels, OpusApplication.OPUS_APPLICATION_AUDIO);
        encoder.Bitrate = BitsASecond * sound.Channels;
        var ends = new int[CountPackets(sound.Frames, encoder.Lookahead)];
        var (stretch, packet, packets) = (new short[PacketFrames * sound.Channels], new byte[LargestPacket], new MemoryStream());
        for (var i = 0; i < ends.Length; i++)
        {
            // Music goes round and round: its end leads to its start.
            for (var value = 0; value < stretch.Length; value++)
            {
                var at = (i - RunUp) * stretch.Length + value;
                stretch[value] = sound.Values[(at % sound.Values.Length + sound.Values.Length) % sound.Values.Length];
            }
            packets.Write(packet, 0, encoder.Encode(stretch, PacketFrames, packet, packet.Length));
            ends[i] = (int)packets.Length;
        }
        return new PackedSound(sound.Channels, sound.Frames, encoder.Lookahead, ends, packets.ToArray());
    }

    public void Write(string path)
    {
        using var file = new FileStream(path, FileMode.Create, FileAccess.Write, FileShare.None);
        file.Write(MemoryMarshal.AsBytes<int>([Mark, channels, frames, delay, packets.Length]));
        file.Write(MemoryMarshal.AsBytes(ends.AsSpan()));
        file.Write(packets);
    }

    /// <summary>Reads what <see cref="Write"/> wrote. Null when the file is missing, damaged or of another kind.</summary>
    public static PackedSound? Read(string path)
    {
        if (!File.Exists(path)) return null;
        using var file = File.OpenRead(path);
        var head = new int[5];
        if (file.ReadAtLeast(MemoryMarshal.AsBytes(head.AsSpan()), head.Length * sizeof(int), throwOnEndOfStream: false) < head.Length * sizeof(int))
            return null;

        var (channels, frames, delay, size) = (head[1], head[2], head[3], head[4]);
        if (head[0] != Mark || channels is not (1 or 2) || frames <= 0 || delay < 0 || size <= 0) return null;
        var count = CountPackets(frames, delay);
        if (file.Length != (head.Length + count) * (long)sizeof(int) + size) return null;

        var (ends, packets) = (new int[count], new byte[size]);
        file.ReadExactly(MemoryMarshal.AsBytes(ends.AsSpan()));
        file.ReadExactly(packets);
        return new PackedSound(channels, frames, delay, ends, packets);
    }

    internal ReadOnlySpan<byte> this[int packet] => packets.AsSpan((packet == 0 ? 0 : ends[packet - 1])..ends[packet]);

    static int CountPackets(int frames, int delay) => RunUp + (frames + delay + PacketFrames - 1) / PacketFrames;
}
