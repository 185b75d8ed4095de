/*
 * Prices a riding plan by simulating it in fixed time steps, so that plans can be compared by
 * cost. Ride resets the shared fields and loops: Advance finds the ground under both wheels, lets
 * RideOn or Fly act on it, moves the bike and adds up risk, then LookOn swaps in the ground of the
 * new time. The fields hold the state of one ride, so an instance can serve ride after ride but
 * not two at once. Times count from the start of the ride.
 */
namespace Brackenride;

/// <summary>
/// Rides a plan in the mind: a point with the bike's weight, springs and engine goes over the ground that is in sight.
/// Every number was measured against the real bike.
/// </summary>
sealed partial class TrialRide(GroundAhead ahead, Lessons lessons, RiderStyle style)
{
    const float Step = 0.03f;
    const float LongestRide = 7;

    const float WheelsFromMiddle = BikeTemplate.AxleDistance;
    const float FrontOfWheel = 1;
    const float UndersideBelowMiddle = 0.5f;
    const float SpringLength = 0.8f;
    const float SpringAboveGround = 0.12f;
    /// <summary>
    /// Share of the spring's length, not metres.
    /// </summary>
    const float EndOfSpring = 0.7f;
    const float SecondsToFindGrip = 0.12f;

    /// <summary>Radians per second, and radians between the bike and the ground below it.</summary>
    const float FastestNoseDown = 1;
    const float MostHang = 0.12f;

    RiddenBike _bike = null!;
    GroundView _ground = null!;
    RidePlan _plan;
    Vector2 _at;
    /// <summary>
    /// _velocity is relative to the deck; _carries is the deck's own motion, added only when the
    /// place moves on.
    /// </summary>
    Vector2 _velocity, _carries;
    float _tilt;
    float _time;
    float _takeOffTime;
    Leap _leap;
    float _boldness;
    float _landingTime;
    float _flightStart;
    /// <summary>
    /// Zero means on the ground: the ride loop, RideOn and IsCrest tell flight from riding by it.
    /// </summary>
    float _flightTime;
    float _hangTime;
    float _risk;
    bool _hasLanded;
    bool _crashes;

    /// <summary>
    /// Edges count for their price divided by the boldness.
    /// A ride that turns out dearer than the limit is given up, at an infinite cost.
    /// </summary>
    public RideForecast Ride(in RidePlan plan, RiddenBike bike, Leap leap, float boldness, float limit)
    {
        (_bike, _plan, _at, _velocity, _leap, _boldness) = (bike, plan, bike.Place, bike.Velocity, leap, boldness);
        _ground = ahead.Now;
        _time = _flightTime = _hangTime = _risk = 0;
        _carries = Vector2.Zero;
        _tilt = _ground.TryGet(_at.X - WheelsFromMiddle, out var rear) ? MathF.Atan(rear.Slope) : 0;
        _takeOffTime = float.PositiveInfinity;
        _landingTime = -1;
        _flightStart = _at.X;
        _hasLanded = _crashes = false;

        var end = _at.X + style.Sight;
        // A flight is followed past the time limit and the end of sight, so that its landing is
        // still priced.
        while (!_crashes && (_flightTime > 0 || (_time < LongestRide && _at.X < end)))
        {
            if (_at.X > _ground.End - FrontOfWheel)
            {
                // Nothing is known of where this flight would come down.
                if (_flightTime > 0) _risk += 150;
                break;
            }
            Advance();
            _time += Step;
            LookOn(ahead.At(_time));
            // Missing metres and a crash aren't counted yet. Only Cost is set in this forecast, so
            // its other values mean nothing.
            if (_risk + style.PriceOfSecond * _time > limit) return new RideForecast { Cost = float.PositiveInfinity };
            // Bounds a flight too, which the loop's own time limit lets go on.
            if (_time > 2 * LongestRide || _plan.IsStandingThere(_at.X, _velocity.X)) break;
        }

        if (_velocity.X < -0.3f) _risk += 300;
        if (!_crashes && IsStandingAtEdge) _risk += PriceOfStopAtEdge / boldness;
        var missing = Math.Max(0, end - _at.X);
        var cost = _risk + style.PriceOfSecond * _time + PriceOfMissingMetre * missing + (_crashes ? PriceOfCrash : 0);
        return new RideForecast(cost, _risk, _crashes, _takeOffTime, _at.X);
    }

    /// <summary>A deck that comes back where the bike is throws it off.</summary>
    void LookOn(GroundView next)
    {
        // Only ground that appears where there was none can hit the bike. With a deck coming in at
        // height 1, a middle below 1.3 crashes.
        if (next == _ground) return;
        foreach (var wheel in (ReadOnlySpan<float>)[-WheelsFromMiddle, 0, WheelsFromMiddle])
            if (next.TryGet(_at.X + wheel, out var comes) && !_ground.TryGet(_at.X + wheel, out _)
                && _at.Y - UndersideBelowMiddle < comes.Height - HighestTouch) _crashes = true;
        _ground = next;
    }

    void Advance()
    {
        var hasRear = _ground.TryGet(_at.X - WheelsFromMiddle, out var rear);
        var hasFront = _ground.TryGet(_at.X + WheelsFromMiddle, out var front);
        if (hasRear && hasFront) _risk += PriceOfDriftingWheels * Vector2.Distance(rear.Carries, front.Carries) * Step;
        // Over lower ground behind an edge the front wheel hangs free.
        if (hasRear && hasFront && IsDropBetween(rear, front)) hasFront = false;
        // Taken before the crest test on purpose: a wheel that hangs over a crest still has ground
        // below, so it counts neither as hanging over an edge nor as a late leap.
        var hasFrontGround = hasFront;
        if (hasRear && hasFront && IsCrest(rear, front)) hasFront = false;

        var carries = Vector2.Zero;
        var compression = 0f;
        var normal = Vector2.UnitY;
        if (hasRear || hasFront)
        {
            float slope, height;
            // With one wheel down, its slope is drawn on to the middle of the bike to get the
            // height there.
            if (hasRear && hasFront) (slope, height) = ((front.Height - rear.Height) / (2 * WheelsFromMiddle), (front.Height + rear.Height) / 2);
            else if (hasRear) (slope, height) = (rear.Slope, rear.Height + rear.Slope * WheelsFromMiddle);
            else (slope, height) = (front.Slope, front.Height - front.Slope * WheelsFromMiddle);

            carries = hasRear ? rear.Carries : front.Carries;
            var cos = 1 / MathF.Sqrt(1 + slope * slope);
            normal = new Vector2(-slope * cos, cos);
            // Above zero once the middle is nearer to the ground than 0.68, measured along the
            // normal. At 0.5 it is 1 - 0.62 / 0.8 = 0.225.
            compression = 1 - ((_at.Y - height) * cos + SpringAboveGround) / SpringLength;
        }

        if (hasRear && !hasFrontGround && compression > 0) _hangTime += Step;
        else EndHang();
        if (compression > 0) RideOn(compression, normal, hasRear, hasRear && hasFront ? 2 : 1);
        else Fly();
        if (_leap.IsIn(_time))
        {
            if (!hasFrontGround) _risk += PriceOfLateLeap;
            _velocity += _leap.Up * _bike.JumpSpeed;
            _leap = Leap.None;
        }

        if (_velocity.X > style.LikedSpeed) _risk += style.PriceOfSpeed * (_velocity.X - style.LikedSpeed) * Step;
        // Speed changes before place, the same order as in BalanceSense's forecast of a landing.
        _velocity.Y += PhysicsWorld.Gravity.Y * Step;
        var before = _at.X;
        // A deck goes on taking along who leaps on it.
        if (compression > 0) _carries = carries;
        _at += (_velocity + _carries) * Step;
        MeetBreaks(before);
        if (_plan.Waits && IsStandingAtEdge) _risk += PriceOfStopAtEdge * Step;
        _risk += lessons.RiskBetween(before, _at.X, _velocity);
        if ((_ground.TryGet(_at.X, out var below) && _at.Y < below.Height - 0.6f) || _at.Y < _ground.Lowest - 4) _crashes = true;
    }

    /// <summary>The nose comes down only so fast: over a sharp crest the front wheel hangs free, and the rear one throws the bike on upwards.</summary>
    bool IsCrest(in GroundSample rear, in GroundSample front)
    {
        var ground = MathF.Atan((front.Height - rear.Height) / (2 * WheelsFromMiddle));
        // The tilt follows falling ground by 0.03 a step at most, but rising ground at once. If
        // flat ground turns to -0.3, the front wheel hangs for about six steps, until the tilt is
        // down to -0.18.
        _tilt = _flightTime > 0 ? ground : Math.Max(ground, _tilt - FastestNoseDown * Step);
        return _tilt > ground + MostHang;
    }

    void RideOn(float compression, Vector2 normal, bool hasRear, int wheels)
    {
        // Must come before the spring pushes: Land prices the impact from the speed at touchdown
        // and ends the flight.
        if (_flightTime > 0) Land(normal);

        var speed = _velocity.Length();
        var inward = -Vector2.Dot(_velocity, normal);
        // Stiffens only above a speed of 10. At 19 and half compression it is 1 + 2 * 0.25 = 1.5.
        var stiffness = 1 + 2 * Math.Min(compression * compression, Math.Max(0, (speed - 10) / 18));
        var push = (4000 * compression + 400 * inward / SpringLength) * stiffness;
        // The push is never negative, so damping can't hold the bike down on the ground.
        _velocity += normal * (Math.Max(0, push) * wheels / _bike.Mass * Step);
        if (compression > EndOfSpring && inward > 0) _velocity += normal * inward;

        if (_plan.IsTimeToJump(_at.X, _velocity.X))
        {
            // The leap itself comes later, when Advance finds its time reached; the normal is kept
            // from the moment of the press.
            _leap = new Leap(_time + _bike.JumpAnswer, normal);
            // On a slope of 0.5 normal.X squared is 0.2, which costs 120.
            _risk += PriceOfSlantedLeap * normal.X * normal.X;
            _plan = _plan with { JumpKeyPlace = null };
        }
        // For about four steps after touchdown neither gas nor brake acts. Short hops count as
        // well once there has been one real landing.
        if (_time - _landingTime < SecondsToFindGrip && _hasLanded) return;

        var along = new Vector2(normal.Y, -normal.X);
        switch (ThrottleNow(Vector2.Dot(_velocity, along)))
        {
            case Throttle.Gas when hasRear:
                _velocity += along * (_bike.Acceleration(speed) * Step);
                break;
            case Throttle.Brake when speed > 0.01f:
                // Scales the whole velocity and stops at zero, so braking never turns into riding
                // backwards.
                _velocity *= Math.Max(0, 1 - _bike.Braking * Step / speed);
                break;
        }
    }

    void Fly()
    {
        if (_flightTime == 0)
        {
            _flightStart = _at.X;
            // Keeps the first take-off; a ride that never flies leaves it at infinity.
            _takeOffTime = Math.Min(_takeOffTime, _time);
        }
        _flightTime += Step;
    }

    Throttle ThrottleNow(float speed)
    {
        if (_plan.StopsAfterLanding && _hasLanded) return speed > 0.3f ? Throttle.Brake : Throttle.Roll;
        var throttle = _plan.ThrottleAt(_time, _at.X, speed, _bike.Braking);
        if (_leap.IsNear(_time, throttle)) return Throttle.Roll;
        // Near a lip the bike rolls instead of braking, as the real rider does in
        // WouldBrakingSpoilJump.
        return throttle == Throttle.Brake && _ground.IsLipNear(_at.X, speed) ? Throttle.Roll : throttle;
    }
}
