namespace Brackenride;

/// <summary>
/// Rides a level by himself with a player's buttons and nothing else. He tries levels out, shows them in the test mode and makes opponents' drives.
/// Ten times a second he looks at the track, rides a few dozen plans in his mind and presses what the cheapest one begins with.
/// </summary>
public sealed class ScriptedRider : Component
{
    internal const float SecondsPerDecision = StepsPerDecision * Time.Step;
    const int StepsPerDecision = 5;

    /// <summary>Above this a plan is worth looking for a better one, with the jump key or a stop.</summary>
    const float WorryingRisk = 20;
    const float PriceOfChange = 3;
    const float PriceOfJump = 30;

    /// <summary>Seconds that the button takes to reach the bike.</summary>
    const float ButtonLatency = Time.Step;
    const float SecondsBetweenJumps = 1;
    const float LightWheels = 0.22f;

    static readonly float[] _jumpDistances = [0.9f, 1.8f, 3];

    readonly GroundAhead _ground = new();
    readonly StuckSense _stuck = new();
    readonly RiderFingers _fingers = new();
    BalanceSense _balance = null!;
    TrialRide _trial = null!;
    RiddenBike _bike = null!;
    RidePlan _plan;
    RideForecast _forecast;
    bool _isUnderWay;
    int _steps;
    float _sinceJumpKey;

    public RiderStyle Style { get; set; } = RiderStyle.Safe;

    float JumpAnswer => _bike.JumpDelay + ButtonLatency;

    float JumpPendingFor => JumpAnswer - _sinceJumpKey;

    bool IsJumpPending => JumpPendingFor > 0;

    protected override void OnCreate()
    {
        _balance = new BalanceSense(_ground);
        _trial = new TrialRide(_ground, Style);
    }

    protected override void OnPhysicsStep()
    {
        var run = LevelController.Instance;
        // The run may begin at any step; its first one finds him ready.
        if (run.IsGameRunning != _isUnderWay) (_isUnderWay, _steps) = (run.IsGameRunning, 0);
        if (_steps++ % StepsPerDecision != 0) return;
        _sinceJumpKey += SecondsPerDecision;

        if (run.PlayerBike is not { IsAlive: true } bike || run.IsCountdownOn || (run.GameState == GameState.NotStarted && !StandsStill(bike)))
        {
            _fingers.Release();
            return;
        }
        if (_bike?.Controller != bike) Mount(bike);
        if (run.GameState == GameState.GameOver) Press(_bike!.Velocity.X > 1 ? Throttle.Brake : Throttle.Roll, 0, false);
        else Ride();
    }

    /// <summary>A run that begins on moving springs is another each time.</summary>
    static bool StandsStill(BikeController bike) => bike.AreWheelHoldPositionsSet && MathF.Abs(bike.Velocity.Y) < 0.001f;

    void Mount(BikeController bike)
    {
        var way = new LevelWay(LevelPath.Instance!);
        _bike = new RiddenBike(bike, way);
        _sinceJumpKey = SecondsBetweenJumps;
        _ground.Learn(way);
        _stuck.Forget();
    }

    void Ride()
    {
        _ground.Look(_bike.Controller.Position);
        if (!_bike.Controller.IsAnyWheelOnGround)
        {
            _plan = default;
            Press(Throttle.Gas, _balance.FlipInAir(_bike), false);
            return;
        }

        ChoosePlan();
        var (place, speed) = (_bike.Place.X, _bike.Velocity.X);
        var shouldBackUp = _stuck.ShouldBackUp(place, speed, _plan.Speed == 0, _forecast.Cost, _ground.HasRoomBehind(place));
        var throttle = shouldBackUp ? Throttle.Brake : ThrottleFor(speed);
        if (_balance.IsGoingOver(_bike)) throttle = Throttle.Roll;
        Press(throttle, _balance.FlipOnGround(_bike, IsJumpPending), !shouldBackUp && _plan.JumpsNow && !_forecast.Crashes);
    }

    void ChoosePlan()
    {
        // What was right a moment ago mostly still is, and a good plan to begin with saves most of the trouble with the others.
        // A jump under way goes on as it was planned, down to the seconds.
        var last = IsJumpPending ? _plan.After(SecondsPerDecision) : _plan with { JumpsNow = false, JumpPlace = null, FirstSeconds = Style.FirstAction };
        _plan = default;
        _forecast = new RideForecast { Cost = float.MaxValue };
        Consider(last);
        _forecast.Cost -= PriceOfChange;
        ConsiderAll(default);
        if (_forecast.Risk <= WorryingRisk && !_forecast.Crashes && _plan.Speed >= 3) return;

        ConsiderAll(new RidePlan { StopsAfterLanding = true });
        if (_sinceJumpKey >= SecondsBetweenJumps && _ground.NextObstacle(_bike.Place.X) is { } obstacle) ConsiderJumps(obstacle);
    }

    void ConsiderJumps(float obstacle)
    {
        for (var stops = 0; stops <= 1; stops++)
        {
            var jump = new RidePlan { StopsAfterLanding = stops > 0 };
            ConsiderAll(jump with { JumpsNow = true });
            foreach (var distance in _jumpDistances) ConsiderAll(jump with { JumpPlace = obstacle - distance });
        }
    }

    /// <summary>Plans of one kind, at all speeds.</summary>
    void ConsiderAll(in RidePlan kind)
    {
        var speedNow = _bike.Velocity.X;
        foreach (var speed in Style.Speeds)
        {
            var plan = kind with { First = Throttle.Gas, FirstSeconds = Style.FirstAction, Speed = speed };
            Consider(plan);
            // Who is slower than he wants to be doesn't wait: he would stand for ever before each risk.
            if (speedNow > speed - 0.5f) Consider(plan with { First = Throttle.Roll });
            if (speedNow > speed + 1) Consider(plan with { First = Throttle.Brake });
        }
    }

    /// <summary>Takes a plan over when it is cheaper than the best one so far.</summary>
    void Consider(in RidePlan plan)
    {
        var jumpsIn = IsJumpPending ? JumpPendingFor : plan.JumpsNow ? JumpAnswer : float.PositiveInfinity;
        var found = _trial.Ride(plan, _bike, jumpsIn, _stuck.Boldness, _forecast.Cost);
        // The key answers late: what would have to jump sooner can't.
        if (plan.JumpPlace is not null && !IsJumpPending && (found.JumpTime < JumpAnswer || float.IsInfinity(found.JumpTime))) return;
        if (plan.JumpsNow || plan.JumpPlace is not null) found.Cost += PriceOfJump;
        if (found.Cost < _forecast.Cost) (_plan, _forecast) = (plan, found);
    }

    Throttle ThrottleFor(float speed)
    {
        if (_forecast.Crashes) return ThrottleWhenAllIsLost(speed);
        if (IsJumpPending && JumpPendingFor < 0.12f) return Throttle.Roll;
        var throttle = _plan.ThrottleAt(0, speed);
        if (throttle != Throttle.Brake) return throttle;
        return (IsJumpPending && JumpPendingFor < 0.4f) || WouldBrakingSpoilJump(speed) ? Throttle.Roll : Throttle.Brake;
    }

    Throttle ThrottleWhenAllIsLost(float speed)
    {
        if (IsJumpPending || speed < 2.5f) return Throttle.Roll;
        var stop = speed * speed / (2 * _bike.Braking);
        return _ground.NextObstacle(_bike.Place.X) is { } obstacle && _bike.Place.X + stop > obstacle - 1.2f ? Throttle.Gas : Throttle.Brake;
    }

    bool WouldBrakingSpoilJump(float speed) =>
        _bike.Controller.FrontWheel.Compression + _bike.Controller.RearWheel.Compression < LightWheels
        || _forecast.TakeOffTime < 0.15f
        || _ground.IsLipNear(_bike.Place.X, speed);

    void Press(Throttle throttle, int flip, bool jump)
    {
        _fingers.Press(throttle, flip);
        if (!jump) return;
        _fingers.PressJump();
        _sinceJumpKey = 0;
    }
}
