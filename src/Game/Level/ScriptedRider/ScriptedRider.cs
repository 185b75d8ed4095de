namespace Brackenride;

/// <summary>
/// Rides a level by himself with a player's buttons and nothing else. He tries levels out, shows them in the test mode and makes opponents' drives.
/// Ten times a second he looks at the track, rides a few dozen plans in his mind and presses what the cheapest one begins with.
/// </summary>
public sealed class ScriptedRider : Component
{
    internal const float SecondsPerDecision = StepsPerDecision * Time.Step;
    const int StepsPerDecision = 5;

    const float SecondsBetweenJumps = 1;
    internal const float SlowestBraking = 0.8f;
    const float SlowestRollingBack = 0.3f;
    const float LightWheels = 0.22f;

    readonly GroundAhead _ground = new();
    readonly StuckSense _stuck = new();
    readonly Lessons _lessons = new();
    readonly LoopSense _loops = new();
    readonly RiderFingers _fingers = new();
    BalanceSense _balance = null!;
    RidePlanner _planner = null!;
    RiddenBike _bike = null!;
    bool _isUnderWay;
    bool _holdsStill;

    /// <summary>Flips that he wants and that his fingers haven't pressed yet, a decision each.</summary>
    readonly Queue<int> _lateFlips = new();

    int _steps;
    float _sinceJumpKey;

    /// <summary>Its time counts from the next decision.</summary>
    Leap _leap = Leap.None;

    public RiderStyle Style { get; set; } = RiderStyle.Safe;

    protected override void OnCreate()
    {
        _balance = new BalanceSense(_ground);
        _planner = new RidePlanner(_ground, _lessons, Style);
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
            _planner.Forget();
            Press(Throttle.Gas, _balance.FlipInAir(_bike, _leap), false);
            return;
        }

        if (_stuck.IsHopeless)
        {
            _lessons.Learn();
            _fingers.PressCheckpoint();
            return;
        }

        _planner.Choose(_bike, _leap, _stuck.Boldness, mayJump: _sinceJumpKey >= SecondsBetweenJumps);
        var (place, speed) = (_bike.Place.X, _bike.Velocity.X);
        var shouldBackUp = _stuck.ShouldBackUp(place, speed, _planner.Plan.IsWaiting, _planner.Plan.Speed == 0,
            !_planner.Plan.IsPatient && _ground.Now.HasRoomBehind(place, -speed));
        var forLoop = _loops.Approach(_bike);
        var throttle = shouldBackUp ? Throttle.Brake : forLoop ?? ThrottleFor(speed);
        if (_balance.IsGoingOver(_bike)) throttle = Throttle.Roll;
        Press(throttle, shouldBackUp ? _balance.FlipOffEdge(_bike) : _balance.FlipOnGround(_bike, _leap.IsPending),
            !shouldBackUp && forLoop is null && _planner.Plan.IsTimeToJump(place, speed) && !_planner.Forecast.Crashes);
    }

    Throttle ThrottleFor(float speed)
    {
        if (_planner.Forecast.Crashes) return ThrottleWhenAllIsLost(speed);
        var throttle = _planner.Plan.ThrottleAt(0, _bike.Place.X, speed, _bike.Braking);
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
        || _planner.Forecast.TakeOffTime < 0.15f
        || _ground.Now.IsLipNear(_bike.Place.X, speed);

    void Press(Throttle throttle, int flip, bool jump)
    {
        _fingers.Press(throttle, Late(flip));
        if (!jump) return;
        _fingers.PressJump();
        _sinceJumpKey = 0;
        _leap = new Leap(_bike.JumpAnswer, _bike.GroundNormal);
        _planner.HasPressedJump();
    }

    /// <summary>Speeds are planned ahead, but who keeps his balance can only answer.</summary>
    int Late(int flip)
    {
        _lateFlips.Enqueue(flip);
        return _lateFlips.Count > Style.Reaction / SecondsPerDecision ? _lateFlips.Dequeue() : 0;
    }
}
