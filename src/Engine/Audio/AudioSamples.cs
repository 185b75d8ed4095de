namespace Brackenride.Engine;

/// <summary>The samples of a sound, left and right in turn if it is in stereo. They stay in 16 bits: as floats they would take twice the room.</summary>
public class AudioSamples
{
    public AudioSamples(short[] values, int channels) : this(values, channels, values.Length / channels) { }

    protected AudioSamples(short[] values, int channels, int frames) => (Values, Channels, Frames) = (values, channels, frames);

    public short[] Values { get; }

    public int Channels { get; }

    public int Frames { get; }

    /// <summary>The frame that stands first in the values: of packed sounds these hold only what is being heard.</summary>
    protected int First { get; set; }

    /// <summary>Sees to it that these frames can be read, past the end those from the start on.</summary>
    internal virtual void Unpack(int from, int count) { }

    /// <summary>Where a frame stands in the values.</summary>
    internal int PlaceOf(int frame) => (frame < First ? frame - First + Frames : frame - First) * Channels;
}
