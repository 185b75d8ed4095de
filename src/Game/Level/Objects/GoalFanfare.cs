namespace Brackenride;

/// <summary>Sounds when a run is won. The music steps back behind it.</summary>
public sealed class GoalFanfare : Component
{
    /// <summary>Decibels by which the music steps back, and the seconds that it takes there and back again.</summary>
    const float Dip = -4, DipDown = 0.1f, DipUp = 1;

    /// <summary>Seconds until its last chord has died away enough.</summary>
    const float Length = 2.4f;

    public AudioClip? Clip;

    /// <summary>All music runs through it, whatever volume the player has set.</summary>
    public AudioMixerGroup Music = null!;

    AudioSource? _source;

    protected override void OnStart()
    {
        _source = SoundController.Instance?.CreateAudioSource(SceneObject, Clip);
        LevelController.Instance.OnGameFinished += Play;
    }

    void Play()
    {
        if (LevelController.Instance.GameResult != GameResult.Victory) return;
        _source?.Play();
        StopAllRoutines();
        StartRoutine(LowerMusic());
    }

    IEnumerator<Wait?> LowerMusic()
    {
        for (var time = 0f; time < Length + DipUp; time += Time.RealDelta)
        {
            Music.Decibels = Dip * Math.Clamp(Math.Min(time / DipDown, (Length + DipUp - time) / DipUp), 0, 1);
            yield return null;
        }
        Music.Decibels = 0;
    }
}
