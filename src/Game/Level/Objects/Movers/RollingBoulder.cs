namespace Brackenride;

/// <summary>Waits above the track, drops when the bike has come by, and rolls along the track at an even speed. A respawn puts it back.</summary>
public sealed class RollingBoulder : Component
{
    /// <summary>Where its middle comes by, the steps evenly apart in time.</summary>
    public Vector3[] Way = [];

    public float SecondsPerStep = 0.1f;
    public float Radius = 1;

    /// <summary>What turns; the boulder itself only moves.</summary>
    public Transform? Stone;

    const string Harmless = "Untagged";

    AudioSource? _rumble;
    float _seconds;
    bool _isLoose;

    public void LetGo()
    {
        if (_isLoose) return;
        _isLoose = true;
        SceneObject.Tag = "killzone";
        _rumble?.Play();
    }

    protected override void OnStart()
    {
        _rumble = SoundController.Instance.IfExists()?.CreateAudioSource(SceneObject, SoundLibrary.Get("train-rolling"), isLooping: true, is3dSound: true);
        LevelController.Instance.OnCheckpointActivated += PutBack;
        PutBack();
    }

    protected override void OnPhysicsStep()
    {
        if (!_isLoose) return;
        _seconds += Time.Step;
        var at = _seconds / SecondsPerStep;
        var i = (int)at;
        if (i + 1 >= Way.Length)
        {
            SceneObject.SetActive(false);
            return;
        }
        var (from, to) = (Way[i], Way[i + 1]);
        Transform.Position = Vector3.Lerp(from, to, at - i);
        var ahead = (to - from).Flat().Length() * Time.Step / SecondsPerStep;
        if (Stone is not null) Stone.LocalRotation = Rotations.Euler(ahead / Radius * Vectors.DegreesPerRadian, 0, 0) * Stone.LocalRotation;
    }

    void PutBack()
    {
        (_isLoose, _seconds) = (false, 0);
        SceneObject.Tag = Harmless;
        _rumble?.Stop();
        Transform.Position = Way[0];
        SceneObject.SetActive(true);
    }
}
