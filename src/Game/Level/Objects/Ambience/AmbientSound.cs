namespace Brackenride;

/// <summary>What a place or a thing sounds like all the time. It begins anywhere in its loop.</summary>
public sealed class AmbientSound : Component
{
    public AudioClip Clip = null!;
    public float Volume = 1;

    /// <summary>Metres at which it can't be heard any more; 0 is heard everywhere.</summary>
    public float MaxDistance;

    AudioSource? _source;

    protected override void OnStart()
    {
        _source = SoundController.Instance?.CreateAudioSource(SceneObject, Clip, isLooping: true, is3dSound: MaxDistance > 0);
        if (_source is null) return;
        (_source.Volume, _source.MaxDistance) = (Volume, MaxDistance);
        _source.StartAnywhere();
        _source.Play();
    }
}
