namespace Brackenride;

/// <summary>Lets most impacts be heard, each a little differently.</summary>
public sealed class BulletImpactAudio : Component
{
    public AudioSource? audioSource;
    public AudioClip[] impactClips = [];
    public float chanceOfSound = 0.75f;

    float? originalVolume;

    public void PlayImpactAudio()
    {
        if (audioSource is null || impactClips.Length == 0) return;
        // Taken once: each impact would make the next one quieter.
        originalVolume ??= audioSource.Volume;
        audioSource.Clip = impactClips[Chance.Range(0, impactClips.Length)];
        audioSource.Volume = originalVolume.Value * Chance.Range(0.75f, 1);
        audioSource.Pitch = Chance.Range(0.85f, 1.15f);
        audioSource.Play();
    }

    protected override void OnEnable()
    {
        if (Chance.Value < chanceOfSound) PlayImpactAudio();
    }
}
