namespace Brackenride;

/// <summary>The air that rushes past the helmet, louder and higher with speed.</summary>
sealed class RidingWind
{
    /// <summary>Metres per second.</summary>
    const float Calm = 6;
    const float Storm = 32;

    readonly BikeController _bike;
    readonly AudioSource _source;

    public RidingWind(BikeController bike, SoundController sounds)
    {
        _bike = bike;
        _source = sounds.CreateAudioSource(bike.SceneObject, SoundLibrary.Get("wind-riding"), isLooping: true, is3dSound: true);
        _source.Volume = 0;
        _source.Play();
    }

    public void Update()
    {
        var force = Math.Clamp((_bike.GetPlayerCurrentSpeed() - Calm) / (Storm - Calm), 0, 1);
        _source.Volume = force;
        _source.Pitch = 0.8f + 0.5f * force;
    }
}
