namespace Brackenride;

/// <summary>A source that is lent to one sound after the other.</summary>
public sealed class AudioSlot(AudioSource source)
{
    public AudioSource source { get; } = source;

    /// <summary>Calls when the sound has come to its end.</summary>
    public Routine? corou { get; set; }

    /// <summary>Makes the sound fade. Whoever stops the slot ends it too, or it would turn down what plays next.</summary>
    public Tween? Fade { get; set; }

    public bool isFadingOut => Fade is { IsOver: false };

    public string? NameClip => source.Clip?.Name;
}
