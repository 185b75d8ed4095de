namespace Brackenride;

// What a platform sounds like.
public sealed partial class MovingPlatform
{
    public AudioClip? StartClip, EndClip, MovingClip;

    /// <summary>For groups in which each deck has a time of its own.</summary>
    public AudioClip?[] EndClips = [];

    public float Volume = 1;

    /// <summary>Metres at which it can't be heard any more.</summary>
    public float MaxDistance = 50;

    AudioSource? clipSource, loopSource;
    bool sfxStarted, sfxEnded;

    void MakeSounds()
    {
        clipSource = MakeSource(null, loops: false);
        if (MovingClip is not null) loopSource = MakeSource(MovingClip, loops: true);
    }

    AudioSource? MakeSource(AudioClip? clip, bool loops)
    {
        var source = SoundController.Instance?.CreateAudioSource(SceneObject, clip, loops, is3dSound: true);
        if (source is not null) (source.Volume, source.MaxDistance) = (Volume, MaxDistance);
        return source;
    }

    void ForgetSounds() => sfxStarted = sfxEnded = false;

    void StopLoop() => loopSource?.Stop();

    void PlayStart()
    {
        if (sfxStarted) return;
        sfxStarted = true;
        if (StartClip is not null) clipSource?.PlayOneShot(StartClip);
        loopSource?.Play();
    }

    /// <param name="index">-1 when any of them has come to an end.</param>
    void PlayEnd(int index)
    {
        if (index < 0 && sfxEnded) return;
        sfxEnded = true;
        StopLoop();
        if ((EndClip ?? (index < 0 ? null : At(EndClips, index))) is { } clip) clipSource?.PlayOneShot(clip);
    }
}
