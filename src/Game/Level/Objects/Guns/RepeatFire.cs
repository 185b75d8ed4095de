/*
 * Adds up frame time and, once it exceeds secondInterval, plays the particle system found on the
 * same object, together with the first clip if there is one.
 */
namespace Brackenride;

/// <summary>Flashes and bangs in an even beat, and hits nobody.</summary>
public sealed class RepeatFire : Component
{
    const float HearingDistance = 50;

    public float secondInterval = 1;

    /// <summary>The first one is the shot.</summary>
    public AudioClip[] AudioClips = [];

    ParticleSystem? particleMuzzle;
    AudioSource? gunsource;
    float sinceLastTime;

    protected override void OnStart()
    {
        particleMuzzle = GetComponent<ParticleSystem>();
        if (AudioClips.Length > 0) gunsource = SoundController.Instance?.CreateAudioSource(SceneObject, AudioClips[0], is3dSound: true);
        if (gunsource is not null) gunsource.MaxDistance = HearingDistance;
    }

    protected override void OnUpdate()
    {
        sinceLastTime += Time.Delta;
        // Without a particle system the sound stays silent too.
        if (sinceLastTime <= secondInterval || particleMuzzle is null) return;
        // What ran over is dropped: with an interval of 1 and frames of 0.4 seconds, it fires
        // every 1.2.
        sinceLastTime = 0;
        particleMuzzle.Play();
        gunsource?.Play();
    }
}
