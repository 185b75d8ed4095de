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

    const float SecondsBetweenJumps = 1;
    const float SlowestBraking = 0.8f;
    const float SlowestRollingBack = 0.3f;
    const float LightWheels = 0.22f;

    /// <summary>Metres before an obstacle at which the bike should leap: less than nothing is in the air behind an edge.</summary>
    static readonly float[] _leapDistances = [-1.5f, 0, 1, 2, 3.5f];

    /// <summary>Seconds for which he thinks of waiting for a deck that moves.</summary>
    static readonly float[] _waits = [0.2f, 0.4f, 0.7f, 1, 1.5f, 2, 2.6f, 3.3f, 4, 5];

    readonly GroundAhead _ground = new();
    readonly StuckSense _stuck = new();
    readonly Lessons _lessons = new();
    readonly LoopSense _loops = new();
    readonly RiderFingers _fingers = new();
    BalanceSense _balance = null!;
    TrialRide _trial = null!;
    RiddenBike _bike = null!;
    RidePlan _plan;
    RideForecast _forecast;
    bool _isUnderWay;
    bool _holdsStill;
    int _steps;
    float _sinceJumpKey;

    /// <summary>Its time counts from the next decision.</summary>
    Leap _leap = Leap.None;

    public RiderStyle Style { get; set; } = RiderStyle.Safe;

    bool IsWaiting => _plan.Waits && _plan.FirstSeconds > 0;

    bool IsPatient => IsWaiting || _plan.StopPlace is not null;

    protected override void OnCreate()
    {
        _balance = new BalanceSense(_ground);
        _trial = new TrialRide(_ground, _lessons, Style);
    }

    protected override void OnStart() => LevelController.Instance.OnGameFinished += () =>
    {
        if (LevelController.Instance.GameResult == GameResult.Defeat) _lessons.Learn();
    };

    protected override void OnPhysicsStep()
    {
        var run = LevelController.Instance;
        // The run may begin at any step; its first one finds him ready.
        if (run.IsGameRunning != _isUnderWay) (_isUnderWay, _steps) = (run.IsGameRunning, 0);
        if (_steps++ % StepsPerDecision != 0)
        {
            if (_holdsStill && run.PlayerBike == _bike.Controller) _fingers.Press(HoldingThrottle(_bike.Velocity.X), 0);
            return;
        }
        _holdsStill = false;
        _sinceJumpKey += SecondsPerDecision;
        _leap = _leap.Time <= SecondsPerDecision ? Leap.None : _leap with { Time = _leap.Time - SecondsPerDecision };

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
        _leap = Leap.None;
        _ground.Learn(way);
        _loops.Learn(way);
        _stuck.Forget();
    }

    void Ride()
    {
        _lessons.Watch(_bike);
        if (_loops.IsInside(_bike))
        {
            Press(Throttle.Gas, 0, false);
            return;
        }
        _ground.Look(_bike.Controller.Position);
        if (!_bike.Controller.IsAnyWheelOnGround)
        {
            _plan = default;
            Press(Throttle.Gas, _balance.FlipInAir(_bike, _leap), false);
            return;
        }

        if (_stuck.IsHopeless)
        {
            _lessons.Learn();
            _fingers.PressCheckpoint();
            return;
        }

        ChoosePlan();
        var (place, speed) = (_bike.Place.X, _bike.Velocity.X);
        var shouldBackUp = _stuck.ShouldBackUp(place, speed, _plan.Speed == 0, !IsPatient && _ground.Now.HasRoomBehind(place, -speed));
        var forLoop = _loops.Approach(_bike);
        var throttle = shouldBackUp ? Throttle.Brake : forLoop ?? ThrottleFor(speed);
        if (_balance.IsGoingOver(_bike)) throttle = Throttle.Roll;
        Press(throttle, shouldBackUp ? _balance.FlipOffEdge(_bike) : _balance.FlipOnGround(_bike, _leap.IsPending), !shouldBackUp && forLoop is null && _plan.IsTimeToJump(place, speed) && !_forecast.Crashes);
    }

    void ChoosePlan()
    {
        // What was right a moment ago mostly still is, and a good plan to begin with saves most of the trouble with the others.
        // A jump under way goes on as it was planned, down to the seconds.
        var last = _leap.IsPending || IsWaiting ? _plan.After(SecondsPerDecision) : _plan with { Waits = false, First = FirstThrottle(_plan), FirstSeconds = Style.FirstAction };
        _plan = default;
        _forecast = new RideForecast { Cost = float.MaxValue };
        Consider(last);
        _forecast.Cost -= PriceOfChange;
        ConsiderAll(default);
        if (_ground.Now.NextObstacle(_bike.Place.X) is { } next && _ground.IsServed(next)) ConsiderWaiting(next);
        if (_forecast.Risk <= WorryingRisk && !_forecast.Crashes && _plan.Speed >= 3) return;

        ConsiderAll(new RidePlan { StopsAfterLanding = true });
        if (_sinceJumpKey >= SecondsBetweenJumps && _ground.Now.NextObstacle(_bike.Place.X) is { } obstacle) ConsiderJumps(obstacle);
    }

    /// <summary>For a deck that moves: here, or as near to it as he can come.</summary>
    void ConsiderWaiting(float obstacle)
    {
        const float roomForWheel = 1.6f, near = 14;
        ConsiderAll(new RidePlan { StopPlace = obstacle - roomForWheel });
        if (obstacle > _bike.Place.X + near) return;
        foreach (var seconds in _waits) ConsiderAll(default, wait: seconds);
    }

    /// <summary>Who has come down to his speed brakes no longer.</summary>
    Throttle FirstThrottle(in RidePlan plan)
    {
        var tooFast = _bike.Velocity.X - plan.Speed;
        return tooFast < -0.5f ? Throttle.Gas : plan.First == Throttle.Brake && tooFast < SlowestBraking ? Throttle.Roll : plan.First;
    }

    void ConsiderJumps(float obstacle)
    {
        for (var stops = 0; stops <= 1; stops++)
        {
            var jump = new RidePlan { StopsAfterLanding = stops > 0 };
            ConsiderAll(jump with { JumpKeyPlace = _bike.Place.X });
            foreach (var distance in _leapDistances) ConsiderAll(jump, obstacle - distance);
        }
    }

    /// <summary>Plans of one kind, at all speeds.</summary>
    void ConsiderAll(in RidePlan kind, float? leapPlace = null, float wait = 0)
    {
        var speedNow = _bike.Velocity.X;
        var jumps = _leap.IsPending || kind.JumpKeyPlace is not null || leapPlace is not null;
        foreach (var speed in Style.Speeds)
        {
            var plan = kind with { First = Throttle.Gas, FirstSeconds = Style.FirstAction, Speed = speed };
            if (leapPlace is not null)
            {
                plan = plan with { JumpKeyPlace = leapPlace - speed * _bike.JumpAnswer };
                if (plan.IsTimeToJump(_bike.Place.X, speedNow)) continue;
            }
            if (wait > 0)
            {
                if (speed > 0) Consider(plan with { Waits = true, First = Throttle.Brake, FirstSeconds = wait });
                continue;
            }
            if (speed > 0 && !(jumps && speedNow > speed)) Consider(plan);
            // Who is slower than he wants to be doesn't wait: he would stand for ever before each risk.
            if (speedNow > speed - 0.5f && !(speed == 0 && speedNow > SlowestBraking)) Consider(plan with { First = Throttle.Roll });
            if (speedNow > speed + (speed == 0 ? SlowestBraking : 1)) Consider(plan with { First = Throttle.Brake });
        }
    }

    /// <summary>Takes a plan over when it is cheaper than the best one so far.</summary>
    void Consider(in RidePlan plan)
    {
        var found = _trial.Ride(plan, _bike, _leap, _stuck.Boldness, _forecast.Cost);
        // To hop or to wait is of no use where it ends before the edge.
        if ((plan.JumpKeyPlace is not null || plan.Waits) && found.End < _ground.Now.NextObstacle(_bike.Place.X)) return;
        if (plan.JumpKeyPlace is not null) found.Cost += Style.PriceOfJump;
        if (found.Cost < _forecast.Cost) (_plan, _forecast) = (plan, found);
    }

    Throttle ThrottleFor(float speed)
    {
        if (_forecast.Crashes) return ThrottleWhenAllIsLost(speed);
        var throttle = _plan.ThrottleAt(0, _bike.Place.X, speed, _bike.Braking);
        if (_leap.IsNear(0, throttle)) return Throttle.Roll;
        if (throttle != Throttle.Brake) return throttle;
        _holdsStill = speed < SlowestBraking;
        return _holdsStill ? HoldingThrottle(speed) : WouldBrakingSpoilJump(speed) ? Throttle.Roll : Throttle.Brake;
    }

    /// <summary>A bike that stands would be driven backwards by its brake, and only gas stops one that rolls back: short taps keep it where it is.</summary>
    static Throttle HoldingThrottle(float speed) => speed > 0.4f ? Throttle.Brake : speed < -0.2f ? Throttle.Gas : Throttle.Roll;

    Throttle ThrottleWhenAllIsLost(float speed)
    {
        if (speed < -SlowestRollingBack) return Throttle.Gas;
        if (_leap.IsPending || speed < 2.5f) return Throttle.Roll;
        var stop = speed * speed / (2 * _bike.Braking);
        return _ground.Now.NextObstacle(_bike.Place.X) is { } obstacle && _bike.Place.X + stop > obstacle - 1.2f ? Throttle.Gas : Throttle.Brake;
    }

    bool WouldBrakingSpoilJump(float speed) =>
        _bike.Controller.FrontWheel.Compression + _bike.Controller.RearWheel.Compression < LightWheels
        || _forecast.TakeOffTime < 0.15f
        || _ground.Now.IsLipNear(_bike.Place.X, speed);

    void Press(Throttle throttle, int flip, bool jump)
    {
        _fingers.Press(throttle, flip);
        if (!jump) return;
        _fingers.PressJump();
        _sinceJumpKey = 0;
        _leap = new Leap(_bike.JumpAnswer, _bike.GroundNormal);
        _plan = _plan with { JumpKeyPlace = null };
    }
}
