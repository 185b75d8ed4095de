namespace Brackenride.Engine;

/// <summary>Sources that are made louder, softer or faster together. What happens to a group happens to those below it too.</summary>
public sealed class AudioMixerGroup
{
    /// <summary>From here down a group is silent.</summary>
    public const float Silence = -80;

    readonly AudioMixerGroup? _parent;
    float _decibels;
    float _gain = 1;

    internal AudioMixerGroup(AudioMixer mixer, string name, AudioMixerGroup? parent) => (Mixer, Name, _parent) = (mixer, name, parent);

    public AudioMixer Mixer { get; }

    public string Name { get; }

    public float Pitch { get; set; } = 1;

    public float Decibels
    {
        get => _decibels;
        set
        {
            _decibels = value;
            _gain = value <= Silence ? 0 : MathF.Pow(10, value / 20);
        }
    }

    internal float TotalGain => _gain * (_parent?.TotalGain ?? 1);

    internal float TotalPitch => Pitch * (_parent?.TotalPitch ?? 1);
}
