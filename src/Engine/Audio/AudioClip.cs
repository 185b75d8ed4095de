namespace Brackenride.Engine;

/// <summary>A recorded sound. Its samples may arrive long after the clip was handed out; until then it is silent.</summary>
public sealed class AudioClip(string name)
{
    /// <summary>Samples a second, of every clip and of the mixed sound.</summary>
    public const int Rate = 48000;

    AudioSamples? _samples;

    public string Name { get; } = name;

    public bool IsReady => Samples is not null;

    /// <summary>Seconds; 0 as long as the samples are missing.</summary>
    public float Length => Samples is { } samples ? samples.Frames / (float)Rate : 0;

    internal AudioSamples? Samples => Volatile.Read(ref _samples);

    /// <summary>Can be called from any thread, also while the clip is being played.</summary>
    public void Fill(AudioSamples samples)
    {
        if (samples.Frames > 0) Volatile.Write(ref _samples, samples);
    }

    /// <summary>Lets go of the samples until they are brought again. What already plays comes to its end.</summary>
    public void Empty() => Volatile.Write(ref _samples, null);

    public override string ToString() => Name;
}
