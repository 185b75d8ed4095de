/*
 * A bike's entry starts a timer that runs in each frame while the bike stays alive and within the
 * radius. When it runs out, the bike is launched, the effects go on and a cooldown begins, during
 * which entries are dropped rather than kept for later.
 */
namespace Brackenride;

/// <summary>Shoots a bike that has stood in its circle for a moment straight up.</summary>
public sealed class Skylift : Component
{
    const float PullToMiddle = 0.1f;

    /// <summary>m/s.</summary>
    public float VelocityToBeAdded = 50;

    /// <summary>Seconds.</summary>
    public float TimeDelay = 0.5f, CoolDownTime = 3;

    /// <summary>Shown while it cools down.</summary>
    public SceneObject[] ActivateThese = [];

    BikeController? _bike;
    bool _isBikeInside, _isCooldownOn;
    float _radius, _insideTimer, _cooldownTimer;

    public void ToggleActivations(bool isOn)
    {
        foreach (var effect in ActivateThese) effect.SetActive(isOn);
    }

    protected override void OnStart() => _radius = GetComponent<SphereCollider>()?.Radius ?? 1;

    protected override void OnTriggerEnter(Collider other)
    {
        if (_isBikeInside || _isCooldownOn || Helpers.GetBike(other) is not { } bike) return;
        (_bike, _isBikeInside, _insideTimer) = (bike, true, 0);
    }

    protected override void OnUpdate()
    {
        if (_isCooldownOn) CoolDown();
        else if (_isBikeInside) WaitForBike();
    }

    void CoolDown()
    {
        _cooldownTimer += Time.Delta;
        if (_cooldownTimer <= CoolDownTime) return;
        _isCooldownOn = false;
        ToggleActivations(false);
    }

    void WaitForBike()
    {
        // Leaving is found by distance, not by a trigger exit, and height doesn't count: a hop on
        // the spot keeps the timer running.
        if (_bike is not { IsAlive: true } bike || !bike.Exists() || bike.Position.DistanceIgnoreY(Transform.Position) > _radius)
        {
            _isBikeInside = false;
            return;
        }
        _insideTimer += Time.Delta;
        if (_insideTimer > TimeDelay) Launch(bike);
    }

    void Launch(BikeController bike)
    {
        (_isBikeInside, _isCooldownOn, _cooldownTimer) = (false, true, 0);
        // A bike 2 m off the middle gets 0.2 m/s towards it. The velocity is replaced, not added
        // to, so its run-up has no effect on the flight.
        var toMiddle = (Transform.Position - bike.Position) * PullToMiddle;
        bike.Rigidbody.Velocity = new Vector3(toMiddle.X, VelocityToBeAdded, toMiddle.Z);
        ToggleActivations(true);
    }
}
