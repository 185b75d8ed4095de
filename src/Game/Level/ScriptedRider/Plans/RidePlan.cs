namespace Brackenride;

enum Throttle { Gas, Roll, Brake }

/// <summary>
/// What a scripted rider thinks of doing: this for some seconds, then ride on at a speed.
/// He may press jump when he comes to a place, and stop after the flight.
/// </summary>
readonly record struct RidePlan(Throttle First, float FirstSeconds, float Speed)
{
    /// <summary>Metres per second above the wanted speed that are not worth braking for.</summary>
    const float Tolerance = 2;

    /// <summary>The first thing is to wait for a deck that moves.</summary>
    public bool Waits { get; init; }

    /// <summary>Where he means to stand and see what comes.</summary>
    public float? StopPlace { get; init; }

    public bool StopsAfterLanding { get; init; }

    /// <summary>Where he presses jump. The bike leaps a moment later, in the air too.</summary>
    public float? JumpKeyPlace { get; init; }

    public bool IsWaiting => Waits && FirstSeconds > 0;

    /// <summary>Who stands for a reason doesn't look for a run-up.</summary>
    public bool IsPatient => IsWaiting || StopPlace is not null;

    public bool IsStandingThere(float place, float speed) => place > StopPlace - 0.5f && MathF.Abs(speed) < 0.3f;

    /// <summary>Who still backs up for a run-up has the place ahead of him, wherever he is.</summary>
    public bool IsTimeToJump(float place, float speed) => place >= JumpKeyPlace && speed > -0.3f;

    /// <summary>The same plan a little later.</summary>
    public RidePlan After(float seconds) => this with { FirstSeconds = Math.Max(0, FirstSeconds - seconds) };

    public Throttle ThrottleAt(float seconds, float place, float speed, float braking)
    {
        const float reaction = 0.1f;
        if (place + speed * reaction + speed * speed / (2 * braking) > StopPlace) return Throttle.Brake;
        if (seconds < FirstSeconds) return First;
        if (speed < Speed) return Throttle.Gas;
        return speed > Speed + (Speed == 0 ? 0 : Tolerance) ? Throttle.Brake : Throttle.Roll;
    }
}
