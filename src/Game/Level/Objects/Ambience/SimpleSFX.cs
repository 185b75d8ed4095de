namespace Brackenride;

/// <summary>Plays a sound when something comes into its trigger, or leaves it.</summary>
public sealed class SimpleSFX : Component
{
    public enum Type { TriggerEnter = 0, TriggerExit = 1 }

    public Type playOn;

    /// <summary>One bit for each layer that sets it off.</summary>
    public int layerMask = -1;

    public AudioClip? clip;
    public float volume = 1;
    public float maxDistance = 50;
    public float pitch = 1;

    /// <summary>The lowest and the highest pitch; drawn once for each place.</summary>
    public Vector2 randomPitch;

    public bool useRandomPitch;

    /// <summary>It stays silent until the next checkpoint brings the level back to how it was.</summary>
    public bool onlyOnce;

    public AudioSource? clipSource;
    public bool hasPlayed;

    protected override void OnStart()
    {
        if (GetComponent<Collider>() is not { IsTrigger: true }) Log.Warning($"'{Name}': Add a Trigger Collider!");

        clipSource = SoundController.Instance?.CreateAudioSource(SceneObject, is3dSound: true);
        if (clipSource is not null)
        {
            (clipSource.Volume, clipSource.MaxDistance) = (volume, maxDistance);
            clipSource.Pitch = useRandomPitch ? Chance.Range(randomPitch.X, randomPitch.Y) : pitch;
        }
        if (onlyOnce) LevelController.Instance.OnCheckpointActivated += Rearm;
    }

    protected override void OnTriggerEnter(Collider other) => Answer(Type.TriggerEnter, other);

    protected override void OnTriggerExit(Collider other) => Answer(Type.TriggerExit, other);

    void Rearm() => hasPlayed = false;

    void Answer(Type contact, Collider other)
    {
        if (contact != playOn || (layerMask & (1 << other.SceneObject.Layer)) <= 0) return;
        if (clip is null || clipSource is null || (onlyOnce && hasPlayed)) return;

        clipSource.PlayOneShot(clip);
        hasPlayed = true;
    }
}
