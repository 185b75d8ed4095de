/*
 * Fires one bullet whenever the next due time has passed, taking it from a list that Initialize
 * fills and NextBullet goes round. Initialize and Trigger call each other, and their flags end the
 * circle. Whether OnEnable, OnStart or a bike's entry comes first, the bullets exist before the
 * first shot. A rewind stills a gun with WaitForTrigger until it is triggered again.
 */
namespace Brackenride;

/// <summary>Fires in an even beat, from the start or once the bike has come by. It never stops again.</summary>
public sealed class Gun : Component
{
    const int FirstBullets = 10;
    const float SlowestRate = 0.01f;
    const float HearingDistance = 50;

    /// <summary>Where bullets leave it; its forward axis is the aim.</summary>
    public Transform BarrelTransform = null!;

    public Template BulletTemplate = null!;
    public ParticleSystem? MuzzleParticles;

    /// <summary>The first one is the shot.</summary>
    public AudioClip[] AudioClips = [];

    public float BulletsPerSecond = 2;

    /// <summary>m/s.</summary>
    public float SpeedMS = 100;

    /// <summary>Degrees to each side.</summary>
    public float MaxSpreadAngle = 5;

    public int MaxBullets = 50;
    public bool WaitForTrigger, TriggerOnEnable;

    /// <summary>So that fast bullets don't pass through thin things.</summary>
    public bool UseRaycast;

    readonly List<Bullet> _bullets = [];
    AudioSource? _audioSource;
    bool _isTriggered, _isInitialized;
    double _nextBulletTime;
    int _currentIndex;

    /// <summary>
    /// Seconds between shots: a rate of 2 gives 0.5, while zero or less counts as 0.01 and gives
    /// 100.
    /// </summary>
    float Interval => 1 / Math.Max(BulletsPerSecond, SlowestRate);

    public void Trigger()
    {
        Initialize();
        if (_isTriggered) return;
        _isTriggered = true;
        _nextBulletTime = Time.PreciseNow + Interval;
    }

    public void Initialize()
    {
        if (_isInitialized) return;
        // Set before the call to Trigger below, which comes back here and would otherwise fill the
        // list without end.
        _isInitialized = true;
        for (var i = 0; i < FirstBullets; i++) AddBullet();
        if (AudioClips.Length > 0) _audioSource = SoundController.Instance?.CreateAudioSource(SceneObject, AudioClips[0], is3dSound: true);
        if (_audioSource is not null) _audioSource.MaxDistance = HearingDistance;
        if (!WaitForTrigger) Trigger();
    }

    protected override void OnEnable()
    {
        if (TriggerOnEnable) Trigger();
    }

    protected override void OnStart()
    {
        Initialize();
        if (WaitForTrigger) LevelController.Instance.OnRewound += () => _isTriggered = false;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (Helpers.IsBike(other)) Trigger();
    }

    protected override void OnUpdate()
    {
        if (!_isTriggered || Time.PreciseNow < _nextBulletTime) return;

        // Counted from the due time, not from now, so late frames don't slow the beat. Shots
        // missed in a long frame follow one per update.
        _nextBulletTime += Interval;
        var spread = new Vector3(Chance.Range(-MaxSpreadAngle, MaxSpreadAngle), Chance.Range(-MaxSpreadAngle, MaxSpreadAngle), 0);
        NextBullet().SetBullet(BarrelTransform.Position, Vector3.Transform(BarrelTransform.Forward, Rotations.Euler(spread)), SpeedMS, UseRaycast);
        MuzzleParticles?.Play();
        _audioSource?.Play();
    }

    Bullet NextBullet()
    {
        // While the bullet whose turn it is still flies, the list grows and the index stays. Once
        // MaxBullets is reached, that bullet is taken out of the air and reused. The limit only
        // stops growth: the first 10 are made even if it is lower.
        if (_bullets[_currentIndex].IsEnabled && _bullets.Count < MaxBullets) return AddBullet();
        var bullet = _bullets[_currentIndex];
        _currentIndex = (_currentIndex + 1) % _bullets.Count;
        return bullet;
    }

    Bullet AddBullet()
    {
        var bullet = BulletTemplate.Instantiate(Transform).GetComponentInChildren<Bullet>(includeInactive: true)!;
        _bullets.Add(bullet);
        return bullet;
    }
}
