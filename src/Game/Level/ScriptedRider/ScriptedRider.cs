namespace Brackenride;

/// <summary>
/// Rides a level by himself with a player's keys and nothing else. He tries levels out, shows them in the test mode and makes opponents' drives.
/// Ten times a second he looks at the track, rides a few dozen plans in his mind and presses what the cheapest one begins with.
/// </summary>
public sealed class ScriptedRider : Component
{
    const int StepsPerDecision = 5;
    const float SecondsPerDecision = StepsPerDecision * Time.Step;

    /// <summary>Above this a plan is worth looking for a better one, with the jump key or a stop.</summary>
    const float WorryingRisk = 20;
    const float PriceOfChange = 3;
    const float PriceOfJump = 30;

    /// <summary>Seconds that the key takes to reach the bike.</summary>
    const float KeyLatency = 0.04f;
    const float SecondsBetweenJumps = 1;
    const float LightWheels = 0.22f;

    /// <summary>Degrees by which a flip key must help before it is worth pressing.</summary>
    const float DeadBand = 3;

    static readonly float[] _jumpDistances = [0.9f, 1.8f, 3];

    readonly GroundAhead _ground = new();
    readonly StuckSense _stuck = new();
    TrialRide _trial = null!;
    InputDevice _keys = null!;
    BikeController? _bike;
    BikeFigures _figures;
    RidePlan _lastPlan;
    int _steps;
    float _sinceJumpKey;

    public RiderStyle Style { get; set; } = RiderStyle.Safe;

    float JumpAnswer => _figures.JumpDelay + KeyLatency;

    float JumpPendingFor => JumpAnswer - _sinceJumpKey;

    bool IsJumpPending => JumpPendingFor > 0;

    Vector2 Place => new(_bike!.Position.Z, _bike.Position.Y);

    Vector2 Velocity => new(_bike!.Velocity.Z, _bike.Velocity.Y);

    protected override void OnCreate()
    {
        _trial = new TrialRide(_ground, Style);
        _keys = InputSystem.AddDevice(DeviceKind.Keyboard, "Scripted rider");
    }

    protected override void OnDestroy() => InputSystem.RemoveDevice(_keys);

    protected override void OnPhysicsStep()
    {
        if (_steps++ % StepsPerDecision != 0) return;
        _sinceJumpKey += SecondsPerDecision;

        var run = LevelController.Instance;
        if (run.PlayerBike is not { IsAlive: true } bike || run.IsCountdownOn)
        {
            _keys.ReleaseAll();
            return;
        }
        if (bike != _bike) Mount(bike);
        if (run.GameState == GameState.GameOver) Press(bike.Velocity.Z > 1 ? Throttle.Brake : Throttle.Roll, 0, false);
        else Ride();
    }

    void Mount(BikeController bike)
    {
        _bike = bike;
        _figures = new BikeFigures(bike);
        _sinceJumpKey = SecondsBetweenJumps;
        _ground.LearnPits();
        _stuck.Forget();
    }

    void Ride()
    {
        _ground.Look(_bike!.Position);
        if (!_bike.IsAnyWheelOnGround)
        {
            _lastPlan = default;
            Press(Throttle.Gas, FlipInAir(), false);
            return;
        }

        var speed = Velocity.X;
        var plan = ChoosePlan(out var forecast);
        var shouldBackUp = _stuck.ShouldBackUp(Place.X, speed, plan.Speed == 0, forecast.Cost, HasRoomBehind());
        var throttle = shouldBackUp ? Throttle.Brake : ThrottleFor(plan, forecast, speed);
        var flip = FlipOnGround(ref throttle);
        Press(throttle, flip, !shouldBackUp && plan.JumpsNow && !forecast.Crashes);
    }

    RidePlan ChoosePlan(out RideForecast forecast)
    {
        var best = default(RidePlan);
        forecast = new RideForecast { Cost = float.MaxValue };
        // What was right a moment ago mostly still is, and a good plan to begin with saves most of the trouble with the others.
        // A jump under way goes on as it was planned, down to the seconds.
        Consider(IsJumpPending ? _lastPlan.After(SecondsPerDecision) : _lastPlan with { JumpsNow = false, JumpPlace = null, FirstSeconds = Style.FirstAction }, ref best, ref forecast);
        forecast.Cost -= PriceOfChange;
        ConsiderAll(default, ref best, ref forecast);

        if (forecast.Risk > WorryingRisk || forecast.Crashes || best.Speed < 3)
        {
            ConsiderAll(new RidePlan { StopsAfterLanding = true }, ref best, ref forecast);
            if (_sinceJumpKey >= SecondsBetweenJumps && NextObstacle(within: 30) is { } obstacle) ConsiderJumps(obstacle, ref best, ref forecast);
        }
        _lastPlan = best;
        return best;
    }

    void ConsiderJumps(float obstacle, ref RidePlan best, ref RideForecast forecast)
    {
        for (var stops = 0; stops <= 1; stops++)
        {
            var jump = new RidePlan { StopsAfterLanding = stops > 0 };
            ConsiderAll(jump with { JumpsNow = true }, ref best, ref forecast);
            foreach (var distance in _jumpDistances) ConsiderAll(jump with { JumpPlace = obstacle - distance }, ref best, ref forecast);
        }
    }

    void ConsiderAll(in RidePlan kind, ref RidePlan best, ref RideForecast forecast)
    {
        var speedNow = Velocity.X;
        foreach (var speed in Style.Speeds)
        {
            Consider(kind with { First = Throttle.Gas, FirstSeconds = Style.FirstAction, Speed = speed }, ref best, ref forecast);
            // Who is slower than he wants to be doesn't wait: he would stand for ever before each risk.
            if (speedNow > speed - 0.5f) Consider(kind with { First = Throttle.Roll, FirstSeconds = Style.FirstAction, Speed = speed }, ref best, ref forecast);
            if (speedNow > speed + 1) Consider(kind with { First = Throttle.Brake, FirstSeconds = Style.FirstAction, Speed = speed }, ref best, ref forecast);
        }
    }

    void Consider(in RidePlan plan, ref RidePlan best, ref RideForecast forecast)
    {
        var jumpsIn = IsJumpPending ? JumpPendingFor : plan.JumpsNow ? JumpAnswer : float.PositiveInfinity;
        var found = _trial.Ride(plan, _figures, Place, Velocity, jumpsIn, _stuck.Boldness, forecast.Cost);
        // The key answers late: what would have to jump sooner can't.
        if (plan.JumpPlace is not null && !IsJumpPending && (found.JumpTime < JumpAnswer || float.IsInfinity(found.JumpTime))) return;
        if (plan.JumpsNow || plan.JumpPlace is not null) found.Cost += PriceOfJump;
        if (found.Cost < forecast.Cost) (best, forecast) = (plan, found);
    }

    Throttle ThrottleFor(in RidePlan plan, in RideForecast forecast, float speed)
    {
        if (forecast.Crashes) return ThrottleWhenAllIsLost(speed);
        if (IsJumpPending && JumpPendingFor < 0.12f) return Throttle.Roll;
        var throttle = plan.ThrottleAt(0, speed);
        if (throttle != Throttle.Brake) return throttle;
        return (IsJumpPending && JumpPendingFor < 0.4f) || WouldBrakingSpoilJump(forecast, speed) ? Throttle.Roll : Throttle.Brake;
    }

    Throttle ThrottleWhenAllIsLost(float speed)
    {
        if (IsJumpPending || speed < 2.5f) return Throttle.Roll;
        var stop = speed * speed / (2 * 0.75f * _figures.Braking);
        return NextObstacle(within: 30) is { } obstacle && Place.X + stop > obstacle - 1.2f ? Throttle.Gas : Throttle.Brake;
    }

    bool WouldBrakingSpoilJump(in RideForecast forecast, float speed) =>
        _bike!.FrontWheel.Compression + _bike.RearWheel.Compression < LightWheels
        || forecast.TakeOffTime < 0.15f
        || _ground.IsLipNear(Place.X, speed);

    /// <summary>Turns the bike so that both wheels meet the ground where the flight ends: of the keys, the one after which it is easiest to get there.</summary>
    int FlipInAir()
    {
        var target = LandingPitch();
        var pitch = PitchOf(_bike!);
        var rate = PitchRateOf(_bike!);
        var best = 0;
        var least = Miss(0) - DeadBand;
        for (var flip = -1; flip <= 1; flip += 2)
        {
            var miss = Miss(flip);
            if (miss < least) (best, least) = (flip, miss);
        }
        return best;

        float Miss(int flip)
        {
            var rateThen = rate + flip * _figures.FlipAcceleration * SecondsPerDecision;
            var pitchThen = pitch + (rate + rateThen) / 2 * SecondsPerDecision;
            var atRest = pitchThen + rateThen * MathF.Abs(rateThen) / (2 * _figures.FlipAcceleration);
            return MathF.Abs(MathF.IEEERemainder(target - atRest, 360));
        }
    }

    float LandingPitch()
    {
        const float step = 0.03f, wheelsFromMiddle = 0.7f, heightAtTouch = 0.65f;
        var (at, velocity) = (Place, Velocity);
        for (var time = 0f; time < 7; time += step)
        {
            velocity.Y += PhysicsWorld.Gravity.Y * step;
            at += velocity * step;
            if (!_ground.TryGet(at.X, out var below) || at.Y > below.Height + heightAtTouch) continue;

            var slope = below.Slope;
            slope += _ground.TryGet(at.X - wheelsFromMiddle, out var behind) ? behind.Slope : below.Slope;
            slope += _ground.TryGet(at.X + wheelsFromMiddle, out var ahead) ? ahead.Slope : below.Slope;
            return -MathF.Atan(slope / 3) * Vectors.DegreesPerRadian;
        }
        return 0;
    }

    /// <summary>Keeps the bike from going over, and lifts its nose onto steps.</summary>
    int FlipOnGround(ref Throttle throttle)
    {
        _ground.TryGet(Place.X, out var ground);
        var noseUp = -PitchOf(_bike!) - MathF.Atan(ground.Slope) * Vectors.DegreesPerRadian;
        var soon = noseUp - 0.25f * PitchRateOf(_bike!);
        if (!_bike!.IsFrontWheelOnGround && soon > 32)
        {
            if (soon > 45) throttle = Throttle.Roll;
            return 1;
        }
        if (!_bike.IsRearOnGround && soon < -25) return -1;
        if (!_bike.IsRearOnGround && noseUp > 8) return 1;
        return IsJumpPending ? 0 : FlipBeforeStep(noseUp);
    }

    int FlipBeforeStep(float noseUp)
    {
        const float axle = 0.7f;
        foreach (ref readonly var found in _ground.Breaks)
        {
            var distance = found.Place - Place.X - axle;
            if (distance < 0 || found.StepUp is < 0.22f or > 1.2f) continue;
            return distance < 1 + 0.25f * Velocity.X && noseUp < 16 + 20 * found.StepUp ? -1 : 0;
        }
        return 0;
    }

    /// <summary>The next place ahead where the ground ends or steps up.</summary>
    float? NextObstacle(float within)
    {
        foreach (ref readonly var found in _ground.Breaks)
            if (found.Place > Place.X && found.Place < Place.X + within && found.Before.IsThere && (!found.After.IsThere || found.StepUp > 0)) return found.Place;
        return null;
    }

    bool HasRoomBehind()
    {
        foreach (ref readonly var found in _ground.Breaks)
            if (found.Place < Place.X && found.Place > Place.X - 3.5f) return false;
        return true;
    }

    void Press(Throttle throttle, int flip, bool jump)
    {
        _keys["w"] = throttle == Throttle.Gas ? 1 : 0;
        _keys["s"] = throttle == Throttle.Brake ? 1 : 0;
        _keys["d"] = flip > 0 ? 1 : 0;
        _keys["a"] = flip < 0 ? 1 : 0;
        _keys["space"] = jump ? 1 : 0;
        if (jump) _sinceJumpKey = 0;
    }

    /// <summary>Degrees, nose down positive.</summary>
    static float PitchOf(BikeController bike) =>
        MathF.Atan2(-bike.Forward.Y, Vector3.Dot(bike.Forward, bike.LevelForward)) * Vectors.DegreesPerRadian;

    static float PitchRateOf(BikeController bike) =>
        Vector3.Dot(bike.Rigidbody.AngularVelocity, Vector3.Cross(Vector3.UnitY, bike.LevelForward)) * Vectors.DegreesPerRadian;
}
