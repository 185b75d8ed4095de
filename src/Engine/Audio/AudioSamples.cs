namespace Brackenride.Engine;

/// <summary>The samples of a sound, left and right in turn if it is in stereo. They stay in 16 bits: as floats, a piece of music would take 70 MB.</summary>
public sealed class AudioSamples(short[] values, int channels)
{
    public short[] Values { get; } = values;

    public int Channels { get; } = channels;

    public int Frames => Values.Length / Channels;
}
