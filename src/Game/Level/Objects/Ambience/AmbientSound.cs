namespace Brackenride;

/// <summary>What a place sounds like all the time: it is heard everywhere, and begins anywhere in its loop.</summary>
public sealed class AmbientSound : Component
{
    public AudioClip Clip = null!;
    public float Volume = 1;

    AudioSource? _source;

    protected override void OnStart()
    {
        _source = SoundController.Instance?.CreateAudioSource(SceneObject, Clip, isLooping: true);
        if (_source is null) return;
        _source.Volume = Volume;
        _source.StartAnywhere();
        _source.Play();
    }
}
