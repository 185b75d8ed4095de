namespace Brackenride;

/// <summary>Thinks of a few dozen things that a scripted rider could do now, rides each in the mind, and keeps the cheapest.</summary>
sealed class RidePlanner(GroundAhead ground, Lessons lessons, RiderStyle style)
{
    /// <summary>Above this a plan is worth looking for a better one, with the jump key or a stop.</summary>
    const float WorryingRisk = 20;
    const float PriceOfChange = 3;

    /// <summary>Metres before an obstacle at which the bike should leap: less than nothing is in the air behind an edge.</summary>
    static readonly float[] _leapDistances = [-1.5f, 0, 1, 2, 3.5f];

    /// <summary>Seconds for which he thinks of waiting for a deck that moves.</summary>
    static readonly float[] _waits = [0.2f, 0.4f, 0.7f, 1, 1.5f, 2, 2.6f, 3.3f, 4, 5];

    readonly TrialRide _trial = new(ground, lessons, style);
    RiddenBike _bike = null!;
    Leap _leap;
    float _boldness;
    RideForecast _forecast;

    public RidePlan Plan { get; private set; }

    /// <summary>How it would end.</summary>
    public RideForecast Forecast => _forecast;

    public void Forget() => Plan = default;

    public void HasPressedJump() => Plan = Plan with { JumpKeyPlace = null };

    /// <param name="boldness">Edges count for their price divided by this.</param>
    public void Choose(RiddenBike bike, Leap leap, float boldness, bool mayJump)
    {
        (_bike, _leap, _boldness) = (bike, leap, boldness);
        // What was right a moment ago mostly still is, and a good plan to begin with saves most of the trouble with the others.
        // A jump under way goes on as it was planned, down to the seconds.
        var last = _leap.IsPending || Plan.IsWaiting
            ? Plan.After(ScriptedRider.SecondsPerDecision)
            : Plan with { Waits = false, First = FirstThrottle(Plan), FirstSeconds = style.FirstAction };
        Plan = default;
        _forecast = new RideForecast { Cost = float.MaxValue };
        Consider(last);
        _forecast.Cost -= PriceOfChange;
        ConsiderAll(default);
        if (ground.Now.NextObstacle(_bike.Place.X) is { } next && ground.IsServed(next)) ConsiderWaiting(next);
        if (_forecast.Risk <= WorryingRisk && !_forecast.Crashes && Plan.Speed >= 3) return;

        ConsiderAll(new RidePlan { StopsAfterLanding = true });
        if (mayJump && ground.Now.NextObstacle(_bike.Place.X) is { } obstacle) ConsiderJumps(obstacle);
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
        return tooFast < -0.5f ? Throttle.Gas : plan.First == Throttle.Brake && tooFast < ScriptedRider.SlowestBraking ? Throttle.Roll : plan.First;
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
        foreach (var speed in style.Speeds)
        {
            var plan = kind with { First = Throttle.Gas, FirstSeconds = style.FirstAction, Speed = speed };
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
            if (speedNow > speed - 0.5f && !(speed == 0 && speedNow > ScriptedRider.SlowestBraking)) Consider(plan with { First = Throttle.Roll });
            if (speedNow > speed + (speed == 0 ? ScriptedRider.SlowestBraking : 1)) Consider(plan with { First = Throttle.Brake });
        }
    }

    /// <summary>Takes a plan over when it is cheaper than the best one so far.</summary>
    void Consider(in RidePlan plan)
    {
        var found = _trial.Ride(plan, _bike, _leap, _boldness, _forecast.Cost);
        // To hop or to wait is of no use where it ends before the edge.
        if ((plan.JumpKeyPlace is not null || plan.Waits) && found.End < ground.Now.NextObstacle(_bike.Place.X)) return;
        if (plan.JumpKeyPlace is not null) found.Cost += style.PriceOfJump;
        if (found.Cost < _forecast.Cost) (Plan, _forecast) = (plan, found);
    }
}
