namespace Brackenride;

/// <summary>
/// Shows what a ride throws up: dust under the wheels in the colours of the country, a cloud where a wheel comes down after a long flight,
/// and smoke and flames from the exhaust that goes with the bike's paint.
/// </summary>
public sealed class BikeEffects : Component
{
    /// <summary>Metres per second; slower wheels stir nothing.</summary>
    const float SlowestDust = 5;

    const float SecondsBetweenFlames = 1;

    /// <summary>Switched on anew for each burst of flames.</summary>
    public SceneObject? ExhaustFlamesObject;

    /// <summary>Holds a <see cref="WheelDust"/>; each wheel gets one.</summary>
    public Template? DustParticleEffect;

    public SceneObject? ConstantExhaustObject;

    /// <summary>Shows while the throttle is open.</summary>
    public SceneObject? ConstantGasDownEffect;

    /// <summary>For the front wheel, then for the rear one.</summary>
    public SceneObject[] LandingDustObjects = [];

    /// <summary>Paints choose their exhaust by its place in these four lists.</summary>
    public SceneObject[] ExhaustParents = [];
    public SceneObject[] PressExhaustEffects = [];
    public SceneObject[] ConstantExhaustEffects = [];
    public SceneObject?[] ConstantGasDownEffects = [];

    /// <summary>Seconds.</summary>
    public float TireOnAirTimeToTriggerLandingDust = 5;

    /// <summary>Puffs a second under each wheel.</summary>
    public float DustRate = 40;

    readonly WheelDust[] _dust = new WheelDust[2];
    readonly float[] _lastTimeTireOnGround = new float[2];

    /// <summary>Who moves the bike: its rider, or else a recorded drive.</summary>
    BikeController? _bike;
    GhostBikeController? _ghost;

    Wheel[] _wheels = [];
    Rigidbody _body = null!;
    bool _isDustEnabled;
    float _lastTimeExhaustFlamesShown = float.NegativeInfinity;
    bool _wasGasDown;

    /// <summary>Over the platform that the bike stands on, a wheel stirs half as much.</summary>
    float DustSpeed => _bike is { IsOnMovingPhysicsPlatform: true } ? _bike.RelativeMovingPlatformSpeed / 2 : _body.Velocity.Length();

    bool IsAlive => _ghost?.IsAlive ?? _bike!.IsAlive;

    /// <summary>Gives the bike another exhaust.</summary>
    public void SetExhaustFlamesIndex(int index)
    {
        if (PressExhaustEffects.Length == 0) return;
        for (var i = 0; i < ExhaustParents.Length; i++)
        {
            ExhaustParents[i].SetActive(i == index);
            ConstantExhaustEffects[i].SetActive(i == index);
        }
        ExhaustFlamesObject = PressExhaustEffects[index];
        ConstantExhaustObject = ConstantExhaustEffects[index];
        ConstantGasDownEffect = ConstantGasDownEffects[index];
    }

    /// <summary>For bikes that only stand there to be looked at, and for ghosts.</summary>
    public void DisableExhaustEffect() => ConstantExhaustObject?.SetActive(false);

    protected override void OnStart()
    {
        ExhaustFlamesObject?.SetActive(false);
        // It has just been put down, and not come down after a flight.
        Array.Fill(_lastTimeTireOnGround, Time.Now);
        _ghost = GetComponentInParent<GhostBikeController>();
        _bike = _ghost is null ? GetComponent<BikeController>() : null;
        if ((_ghost?.Wheels ?? _bike?.Wheels) is not { } wheels)
        {
            // Nobody rides it.
            Enabled = false;
            return;
        }
        (_wheels, _body) = (wheels, GetComponent<Rigidbody>()!);
        if (Scenes.FindFirst<LevelMetaData>() is { } level) SetUpDust(level.Theme);
    }

    protected override void OnUpdate()
    {
        // A dead rider's wheels have gone their own way, and his bike hears no throttle.
        for (var i = 0; i < _wheels.Length; i++) ShowWheel(i, IsAlive && _wheels[i].IsOnGround);
        ShowExhaust(IsAlive && (_ghost?.IsGasDown ?? _bike!.IsPressingGas));
    }

    static void Retrigger(SceneObject? effect)
    {
        effect?.SetActive(false);
        effect?.SetActive(true);
    }

    void SetUpDust(Theme theme)
    {
        if (DustParticleEffect is null || GameData.Instance?.GetDustParameters(theme) is not { IsDustEnabled: true } look) return;
        _isDustEnabled = true;
        for (var i = 0; i < _dust.Length; i++)
        {
            _dust[i] = DustParticleEffect.Instantiate(Transform).GetComponent<WheelDust>()!;
            _dust[i].TakeLook(look);
        }
        foreach (var landing in LandingDustObjects) landing.GetComponent<WheelDust>()?.TakeLook(look);
    }

    void ShowWheel(int index, bool isOnGround)
    {
        if (isOnGround)
        {
            if (Time.Now > _lastTimeTireOnGround[index] + TireOnAirTimeToTriggerLandingDust) ShowLanding(index);
            _lastTimeTireOnGround[index] = Time.Now;
        }
        if (!_isDustEnabled) return;

        var dust = _dust[index];
        dust.Rate = isOnGround && DustSpeed > SlowestDust ? DustRate : 0;
        if (isOnGround) dust.Follow(_wheels[index], _body.Velocity);
    }

    void ShowLanding(int index)
    {
        var effect = LandingDustObjects[index];
        effect.GetComponent<WheelDust>()?.Follow(_wheels[index], _body.Velocity);
        Retrigger(effect);
    }

    void ShowExhaust(bool isGasDown)
    {
        if (isGasDown == _wasGasDown) return;
        _wasGasDown = isGasDown;
        ConstantGasDownEffect?.SetActive(isGasDown);
        if (!isGasDown || Time.Now <= _lastTimeExhaustFlamesShown + SecondsBetweenFlames) return;
        _lastTimeExhaustFlamesShown = Time.Now;
        Retrigger(ExhaustFlamesObject);
    }
}
