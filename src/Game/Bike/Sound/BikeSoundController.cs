namespace Brackenride;

/// <summary>
/// The sound of a bike and the shouts of its rider. The engine is one of three things at a time, idling, pulling or revving freely,
/// and each change blends from one loop into another.
/// </summary>
public sealed class BikeSoundController : Component
{
    public enum State { Null = 0, Idle = 1, Acceleration = 2, Revving = 3 }

    /// <summary>Without a load the engine drops at once.</summary>
    const float BlendFromRevvingTime = 0.1f;

    /// <summary>Only a fast engine pops when the throttle closes.</summary>
    const float ReleaseRpm = 3500;
    const float ReleaseVolume = 0.8f;

    /// <summary>A level that has just been loaded tidies up within its first frames, which would tear the starter's sound.</summary>
    const int FramesBeforeStart = 12;

    /// <summary>The starter's recording already idles when the loop joins in (seconds).</summary>
    const float IdleJoinsAt = 0.7f;
    const float IdleIsFullAt = 1.3f;

    /// <summary>The bike rides at the left of the picture, but the player sits in its saddle: he hears it nearly in the middle.</summary>
    const float Width = 0.2f;

    public BikeSoundClipsSO SoundClips = new();
    public AudioClip? YeehawClip;
    public AudioClip? YeehawClipFemale;
    public AudioClip[] OuchClips = [];
    public AudioClip[] OuchClipsFemale = [];

    /// <summary>Lets the engine rev up to its limiter in the air; it needs the two sources below.</summary>
    public bool UseLimiter;

    public AudioSource? LimiterSource;
    public AudioSource? StartLimiterSource;

    public float BlendToIdleTime = 0.8f;
    public float BlendToGasTime = 0.25f;

    /// <summary>Holds the engine at one pitch instead of letting it follow the wheel.</summary>
    public bool OverridePitch;

    /// <summary>That pitch; otherwise how much higher this engine speaks than others.</summary>
    public float Pitch = 1;

    readonly EngineRevs _revs = new();
    BikeController _bike = null!;
    State _state = State.Idle;
    AudioSource _gasSource = null!;
    AudioSource _releaseGasSource = null!;
    AudioSource _idleSource = null!;
    AudioSource? _sfxSource;
    AudioSource? _previousAudioSource;
    AudioSource _currentAudioSource = null!;
    float _currentAudioSourceVolume = 1;
    float _blendTime = 1;
    Routine? _startRoutine;
    TyreSounds _tyres = null!;
    RidingWind _wind = null!;

    static bool IsRiderFemale => RiderLooks.Of(RiderTemplates.Chosen).Figure.IsFemale
        || LocalDataManager.Instance.IfExists() is { SelectedBodyType: (int)CharacterVisualController.CharacterBodyType.Female };

    public void PlayYeehawClip() => PlayClip(IsRiderFemale ? YeehawClipFemale : YeehawClip);

    public void PlayClip(AudioClip? clip)
    {
        if (clip is not null) _sfxSource?.PlayOneShot(clip);
    }

    public void ChangeState(State state)
    {
        if (state == _state) return;
        if (_state == State.Revving) StartLimiterSource!.Stop();
        switch (state)
        {
            case State.Idle:
                _blendTime = _state == State.Revving ? BlendFromRevvingTime : BlendToIdleTime;
                if (_revs.Rpm > ReleaseRpm) PlayBetween(SoundClips.ReleaseGasClip, ReleaseVolume, _revs.Rpm / EngineSounds.ReleaseStartRpm);
                ChangeSources(_idleSource);
                break;
            case State.Revving:
                _blendTime = BlendToGasTime;
                _releaseGasSource.Stop();
                StartLimiterSource!.StartPosition = EngineSounds.FlareAt(_revs.Rpm);
                StartLimiterSource.Play();
                LimiterSource!.StartAnywhere();
                ChangeSources(LimiterSource);
                break;
            case State.Acceleration:
                _blendTime = BlendToGasTime;
                _releaseGasSource.Stop();
                // A loop that can still be heard is not swapped: over rough ground the engine would change its voice with every hop.
                if (!_gasSource.IsPlaying) RandomizeGasClip();
                ChangeSources(_gasSource);
                break;
        }
        _state = state;
    }

    /// <summary>Blends to another source. A blend that turns round halfway goes on from where it was.</summary>
    public void ChangeSources(AudioSource source)
    {
        if (source == _currentAudioSource) return;
        StopRoutine(_startRoutine);
        if (_previousAudioSource is not null && _previousAudioSource != source)
        {
            _previousAudioSource.Volume = 0;
            _previousAudioSource.Stop();
        }
        (_previousAudioSource, _currentAudioSource) = (_currentAudioSource, source);
        _currentAudioSourceVolume = 1 - _currentAudioSourceVolume;
        Blend(0);
        if (!source.IsPlaying) source.Play();
    }

    /// <summary>Another loop each time the throttle opens.</summary>
    public void RandomizeGasClip()
    {
        if (SoundClips.GasClips.Length == 0) return;
        _gasSource.Clip = SoundClips.GasClips[Chance.Range(0, SoundClips.GasClips.Length)];
        _gasSource.StartAnywhere();
    }

    protected override void OnStart()
    {
        _bike = GetComponent<BikeController>()!;
        if (SoundController.Instance is not { } sounds)
        {
            Enabled = false;
            return;
        }
        _idleSource = sounds.CreateAudioSource(SceneObject, SoundClips.IdleClip, isLooping: true, is3dSound: true);
        _gasSource = sounds.CreateAudioSource(SceneObject, SoundClips.ReleaseGasClip, isLooping: true, is3dSound: true);
        _releaseGasSource = sounds.CreateAudioSource(SceneObject, SoundClips.ReleaseGasClip, is3dSound: true);
        _sfxSource = sounds.CreateAudioSource(SceneObject, is3dSound: true);
        _tyres = new TyreSounds(_bike, sounds, sounds.CreateAudioSource(SceneObject, isLooping: true, is3dSound: true));
        _wind = new RidingWind(_bike, sounds);
        if (OverridePitch) HoldPitch();
        var sources = new List<AudioSource>();
        SceneObject.GetComponents(sources);
        foreach (var source in sources) source.Width = Width;

        _bike.OnPlayerDied += CryOut;
        _currentAudioSource = _idleSource;

        // After a checkpoint the engine is running already.
        if (LevelController.Instance.GameTime == 0) _startRoutine = StartRoutine(StartEngine());
        _idleSource.Play();
    }

    protected override void OnUpdate()
    {
        Blend(Time.Delta);
        if (_bike.IsAlive) ChangeState(WantedState());
        _revs.Follow(_bike is { IsAlive: true, IsPressingGas: true }, _bike.GetPlayerCurrentSpeed(), runsFree: _bike.IsAlive && _state == State.Revving);
        if (!OverridePitch) TunePitches();
        _tyres.Update();
        _wind.Update();
    }

    protected override void OnPhysicsStep()
    {
        if (_bike is { IsAlive: true, IsPressingJump: true, IsAnyWheelOnGround: true }) _tyres.Leap();
    }

    State WantedState()
    {
        // The brake is heard as throttle: riders play with both.
        if (!_bike.IsPressingGas && !_bike.IsPressingBrake) return State.Idle;
        if (_bike.IsRearOnGround) return State.Acceleration;
        return UseLimiter ? State.Revving : State.Idle;
    }

    /// <summary>Whichever loops sound together, they are one engine.</summary>
    void TunePitches()
    {
        (_idleSource.Pitch, _gasSource.Pitch) = (_revs.IdlePitch * Pitch, _revs.GasPitch * Pitch);
        if (LimiterSource is not null) LimiterSource.Pitch = _revs.LimiterPitch * Pitch;
        if (StartLimiterSource is not null) StartLimiterSource.Pitch = _revs.Rpm / EngineSounds.RpmOfFlare(StartLimiterSource.Position) * Pitch;
    }

    void HoldPitch()
    {
        _idleSource.Pitch = _gasSource.Pitch = _releaseGasSource.Pitch = Pitch;
        if (LimiterSource is not null) LimiterSource.Pitch = Pitch;
        if (StartLimiterSource is not null) StartLimiterSource.Pitch = Pitch;
    }

    void PlayBetween(AudioClip? clip, float volume = 1, float pitch = 1)
    {
        (_releaseGasSource.Clip, _releaseGasSource.Volume) = (clip, volume);
        if (!OverridePitch) _releaseGasSource.Pitch = pitch * Pitch;
        _releaseGasSource.Play();
    }

    IEnumerator<Wait?> StartEngine()
    {
        _idleSource.Volume = 0;
        for (var frame = 0; frame < FramesBeforeStart; frame++) yield return null;
        PlayBetween(SoundClips.StartClip);
        for (var time = 0f; time < IdleIsFullAt; time += Time.Delta)
        {
            _idleSource.Volume = Math.Max(0, (time - IdleJoinsAt) / (IdleIsFullAt - IdleJoinsAt));
            yield return null;
        }
        _idleSource.Volume = 1;
    }

    void Blend(float seconds)
    {
        if (_previousAudioSource is null) return;
        _currentAudioSourceVolume = Math.Min(_currentAudioSourceVolume + seconds / _blendTime, 1);
        _currentAudioSource.Volume = _currentAudioSourceVolume;
        _previousAudioSource.Volume = 1 - _currentAudioSourceVolume;
        if (_currentAudioSourceVolume < 1) return;
        _previousAudioSource.Stop();
        _previousAudioSource = null;
    }

    void CryOut()
    {
        _blendTime = BlendToIdleTime;
        ChangeSources(_idleSource);
        var clips = IsRiderFemale ? OuchClipsFemale : OuchClips;
        if (clips.Length > 0) PlayClip(clips[Chance.Range(0, clips.Length)]);
    }
}
