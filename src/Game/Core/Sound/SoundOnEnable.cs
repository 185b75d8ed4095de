/*
 * Plays Clip from a 3D source made on its own object and reused at later enablings.
 */
namespace Brackenride;

/// <summary>Is heard whenever its object is switched on.</summary>
public sealed class SoundOnEnable : Component
{
    public AudioClip Clip = null!;
    public float Volume = 1, MaxDistance = 50;

    AudioSource? _source;

    protected override void OnEnable()
    {
        _source ??= SoundController.Instance?.CreateAudioSource(SceneObject, is3dSound: true);
        // Without a sound manager it stays silent; the next enabling tries again.
        if (_source is null) return;
        _source.MaxDistance = MaxDistance;
        _source.PlayOneShot(Clip, Volume);
    }
}
