namespace Brackenride;

/// <summary>Lets a loose thing be heard when it is hit or falls, the louder the harder.</summary>
public sealed class KnockSound : Component
{
    const float HearingDistance = 40;

    /// <summary>Seconds between two: what tumbles touches the ground all the time.</summary>
    const float Pause = 0.12f;

    /// <summary>m/s that its hits change its speed by, from which on it is heard, and heard in full.</summary>
    const float Softest = 0.6f, Hardest = 6;

    public AudioClip[] Clips = [];

    AudioSource? _source;
    Rigidbody? _body;
    float _lastTime;

    protected override void OnStart()
    {
        _source = SoundController.Instance?.CreateAudioSource(SceneObject, is3dSound: true);
        _source?.MaxDistance = HearingDistance;
        _body = GetComponent<Rigidbody>();
    }

    protected override void OnCollisionEnter(Collision collision)
    {
        if (_source is null || _body is null || Clips.Length == 0 || Time.Now - _lastTime < Pause) return;
        var hardness = collision.Impulse.Length() / _body.Mass;
        if (hardness < Softest) return;
        _lastTime = Time.Now;
        _source.Pitch = Chance.Range(0.9f, 1.1f);
        _source.PlayOneShot(Clips.GetRandomElement()!, (hardness / Hardest).Clamp01());
    }
}
