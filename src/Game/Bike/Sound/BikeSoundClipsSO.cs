namespace Brackenride;

/// <summary>The voice of one bike's engine.</summary>
public sealed class BikeSoundClipsSO
{
    /// <summary>Loops at full throttle, all at <see cref="EngineSounds.PullRpm"/>; each time the throttle opens, one is drawn.</summary>
    public AudioClip[] GasClips = [];

    /// <summary>A loop at <see cref="EngineSounds.IdleRpm"/>.</summary>
    public AudioClip? IdleClip;

    public AudioClip? ReleaseGasClip;

    /// <summary>The starter, and the engine as it catches.</summary>
    public AudioClip? StartClip;
}
