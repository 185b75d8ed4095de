namespace Brackenride.Engine;

/// <summary>
/// A recording on which sounds are laid, in mono or stereo. On a looping one, what runs over the end goes on at the start, so there is no seam.
/// </summary>
public sealed class Tape
{
    public const int Rate = AudioClip.Rate;

    public Tape(double seconds, bool stereo = false, bool loops = false)
    {
        Left = new float[Samples(seconds)];
        Right = stereo ? new float[Left.Length] : Left;
        Loops = loops;
    }

    public Tape(float[] mono, bool loops = false) => (Left, Right, Loops) = (mono, mono, loops);

    public float[] Left { get; }
    public float[] Right { get; }
    public bool Loops { get; }

    public bool IsStereo => Left != Right;
    public float[][] Channels => IsStereo ? [Left, Right] : [Left];
    public int Length => Left.Length;
    public double Seconds => Length / (double)Rate;

    public static int Samples(double seconds) => (int)Math.Round(seconds * Rate);

    /// <summary>Adds a sound at a time in seconds; pan runs from -1 (left) to 1 (right).</summary>
    public Tape Lay(double at, float[] sound, double gain = 1, double pan = 0)
    {
        if (!IsStereo)
        {
            Add(Left, Samples(at), sound, gain);
            return this;
        }

        var angle = (pan + 1) * Math.PI / 4;
        Add(Left, Samples(at), sound, gain * Math.Cos(angle) * Math.Sqrt(2));
        Add(Right, Samples(at), sound, gain * Math.Sin(angle) * Math.Sqrt(2));
        return this;
    }

    public Tape Lay(double at, Tape other, double gain = 1)
    {
        Add(Left, Samples(at), other.Left, gain);
        if (IsStereo) Add(Right, Samples(at), other.Right, gain);
        return this;
    }

    /// <summary>Scales both sides alike, so that the highest sample has this size.</summary>
    public Tape Peak(double size = 1)
    {
        var gain = size / Math.Max(1e-9, Channels.Max(c => c.Max(Math.Abs)));
        foreach (var channel in Channels) channel.Gain(gain);
        return this;
    }

    /// <summary>The finished recording. Half a step of noise turns rounding errors, which would whistle in quiet tails, into silence.</summary>
    public AudioSamples ToSamples()
    {
        var channels = Channels;
        var dice = new SoundDice(1);
        var values = new short[Length * channels.Length];
        var at = 0;
        for (var i = 0; i < Length; i++)
            foreach (var channel in channels)
                values[at++] = (short)Math.Clamp(Math.Round(channel[i] * 32767 + dice.Noise() * 0.5), short.MinValue, short.MaxValue);
        return new AudioSamples(values, channels.Length);
    }

    void Add(float[] target, int start, float[] sound, double gain)
    {
        var g = (float)gain;
        if (!Loops)
        {
            var end = Math.Min(sound.Length, target.Length - start);
            for (var i = Math.Max(0, -start); i < end; i++) target[start + i] += sound[i] * g;
            return;
        }

        var at = (start % target.Length + target.Length) % target.Length;
        foreach (var sample in sound)
        {
            target[at] += sample * g;
            if (++at == target.Length) at = 0;
        }
    }
}
