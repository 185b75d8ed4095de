namespace Brackenride;

/// <summary>Lets the tyres be heard on whatever is below them: rolling, skidding, leaping and landing.</summary>
sealed class TyreSounds
{
    /// <summary>Metres per second at which the rolling loops were made.</summary>
    const float RollingSpeed = 10;

    const float SpeedOfFullVolume = 8;
    const float SlowestSkid = 3;

    /// <summary>Metres per second against the ground. From here on a landing shakes the whole bike.</summary>
    const float HardLanding = 6;

    const float FaintestLanding = 1;

    /// <summary>The second wheel comes down within this time. The recordings have it already, so it counts only when it hits harder.</summary>
    const float SecondWheel = 0.15f;

    /// <summary>By <see cref="GroundKind"/>.</summary>
    static readonly GroundClips[] _clips =
    [
        new("roll-wood", "skid-hard", "land-wood"),
        new("roll-dirt", "skid-dirt", "land-dirt"),
        new("roll-metal", "skid-hard", "land-metal"),
    ];

    readonly BikeController _bike;
    readonly GroundSense _ground;
    readonly AudioSource _rolling, _skid, _soft, _hard, _leap;
    float _lastLanding = float.NegativeInfinity;
    float _lastImpact;
    int _take;
    Vector3? _fall;

    public TyreSounds(BikeController bike, SoundController sounds, AudioSource rolling)
    {
        (_bike, _rolling) = (bike, rolling);
        _ground = new GroundSense(bike.RearWheel);
        _skid = sounds.CreateAudioSource(bike.SceneObject, isLooping: true, is3dSound: true);
        _soft = sounds.CreateAudioSource(bike.SceneObject, is3dSound: true);
        _hard = sounds.CreateAudioSource(bike.SceneObject, is3dSound: true);
        _leap = sounds.CreateAudioSource(bike.SceneObject, SoundLibrary.Get("bike-leap"), is3dSound: true);

        // The ground's slope, which decides how hard this was, is known only after the step.
        bike.OnJumpLanded += _ => _fall ??= _bike.Velocity;
    }

    public void Update()
    {
        _ground.Update();
        var clips = _clips[(int)_ground.Kind];
        var speed = _bike.IsOnMovingPhysicsPlatform ? _bike.RelativeMovingPlatformSpeed : _bike.GetPlayerCurrentSpeed();
        var loudness = Math.Min(speed / SpeedOfFullVolume, 1);

        // The brake also backs the bike up.
        var forwards = Vector3.Dot(_bike.Velocity, _bike.LevelForward);

        Run(_rolling, clips.Roll, _bike is { IsAlive: true, IsAnyWheelOnGround: true } ? loudness : 0);
        _rolling.Pitch = Math.Clamp(speed / RollingSpeed, 0.6f, 1.6f);
        Run(_skid, clips.Skid, _bike is { IsAlive: true, IsPressingBrake: true, IsRearOnGround: true } && forwards > SlowestSkid ? loudness : 0);

        if (_fall is { } fall) Land(-Vector3.Dot(fall, (_bike.IsRearOnGround ? _bike.RearWheel : _bike.FrontWheel).GroundNormal));
        _fall = null;
    }

    /// <summary>Jump was pressed. The bike answers late, and until then the fork is heard.</summary>
    public void Leap() => _leap.PlayDelayed(Math.Max(0, _bike.Force.JumpDelay - ChassisSounds.LeapAt));

    /// <summary>A loop that is not heard is stopped.</summary>
    static void Run(AudioSource source, AudioClip clip, float volume)
    {
        source.Volume = volume;
        if (volume == 0)
        {
            source.Stop();
            return;
        }
        if (source.IsPlaying && source.Clip == clip) return;
        source.Clip = clip;
        source.StartAnywhere();
        source.Play();
    }

    void Land(float impact)
    {
        if (impact < FaintestLanding || (Time.Now < _lastLanding + SecondWheel && impact < _lastImpact * 1.5f)) return;
        (_lastLanding, _lastImpact) = (Time.Now, impact);

        var isHard = impact >= HardLanding;
        var source = isHard ? _hard : _soft;
        var clips = _clips[(int)_ground.Kind];
        var takes = isHard ? clips.Hard : clips.Soft;

        // Never the same one twice running.
        _take = (_take + Chance.Range(1, takes.Length)) % takes.Length;
        source.Clip = takes[_take];
        source.Volume = Math.Min(impact / (isHard ? 2 * HardLanding : HardLanding), 1);
        source.Pitch = Chance.Range(0.95f, 1.05f);
        source.Play();
    }
}
