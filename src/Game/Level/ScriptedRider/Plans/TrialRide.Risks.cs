namespace Brackenride;

// What can go wrong on the way, and what it costs.
sealed partial class TrialRide
{
    const float PriceOfMissingMetre = 12;
    const float PriceOfCrash = 1000;
    const float PriceOfStopAtEdge = 700;

    /// <summary>A bike whose front wheel has lost the ground already dips its nose.</summary>
    const float PriceOfLateLeap = 300;

    /// <summary>From a steep slope the bike leaps back instead of up.</summary>
    const float PriceOfSlantedLeap = 600;

    /// <summary>A second with one wheel on the track and the other on a deck that moves away at a metre per second.</summary>
    const float PriceOfDriftingWheels = 600;

    const float PriceOfNearMiss = 300;
    const float PriceOfDippingNose = 2000;

    /// <summary>What a wheel in the air may touch and still get over.</summary>
    const float HighestTouch = 0.2f;

    /// <summary>Seconds for which the front wheel may hang over an edge before the nose goes down with it.</summary>
    const float HarmlessHang = 0.2f;

    void EndHang()
    {
        if (_hangTime > HarmlessHang) _risk += PriceOfDippingNose * (_hangTime - HarmlessHang) * (_hangTime - HarmlessHang);
        _hangTime = 0;
    }

    void Land(Vector2 normal)
    {
        var flight = MathF.Abs(_at.X - _flightStart);
        var wasFlight = _flightTime >= 0.15f;
        _flightTime = 0;
        _landingTime = _time;
        if (!wasFlight) return;

        _hasLanded = true;
        var margin = style.LandingMargin * flight;
        PriceEdge(GroundLeft(-1) - 1.2f - margin);
        PriceEdge(GroundLeft(1) - 0.8f - margin);

        var impact = -Vector2.Dot(_velocity, normal);
        if (impact <= 5) return;
        _risk += style.PriceOfHardLanding * (impact - 5) * (impact - 5);
        if (impact > 12) _risk += 60;
    }

    void PriceEdge(float toSpare)
    {
        if (toSpare < 0) _risk += PriceOfStopAtEdge * Math.Min(1, 0.1f - 0.8f * toSpare) / _boldness;
        else if (toSpare < 1.5f) _risk += 8 * (1.5f - toSpare);
    }

    /// <summary>How far the ground reaches on from here; less than nothing where it only begins further on, under the other wheel.</summary>
    float GroundLeft(int direction)
    {
        var isOnGround = _ground.TryGet(_at.X, out _);
        var search = isOnGround ? direction : -direction;
        var nearest = float.MaxValue;
        foreach (ref readonly var found in _ground.Breaks)
        {
            var distance = (found.Place - _at.X) * search;
            if (distance >= 0) nearest = Math.Min(nearest, distance);
        }
        return isOnGround ? nearest : nearest < 2 * WheelsFromMiddle ? -nearest : 0;
    }

    bool IsStandingAtEdge
    {
        get
        {
            const float still = 0.5f, near = 0.9f;
            if (MathF.Abs(_velocity.X) > still) return false;
            foreach (ref readonly var found in _ground.Breaks)
                if (MathF.Abs(found.Place - _at.X) < near) return true;
            return false;
        }
    }

    bool IsDropBetween(in GroundSample rear, in GroundSample front)
    {
        foreach (ref readonly var found in _ground.Breaks)
            if (found.Place > _at.X - WheelsFromMiddle && found.Place < _at.X + WheelsFromMiddle) return front.Height < rear.Height;
        return false;
    }

    /// <summary>What stands up in the way of the front wheel stops the bike, or worse.</summary>
    void MeetBreaks(float before)
    {
        foreach (ref readonly var found in _ground.Breaks)
        {
            if (!found.After.IsThere || found.Place <= before + FrontOfWheel || found.Place > _at.X + FrontOfWheel) continue;

            if (_flightTime > 0)
            {
                var height = found.After.Height - (_at.Y - UndersideBelowMiddle);
                if (!found.Before.IsThere) MeetFarEdge(height);
                else if (height >= HighestTouch) HitStep(height);
            }
            else if (found.StepUp > 0.28f)
            {
                HitStep(found.StepUp);
            }
        }
    }

    /// <summary>Who would come over it only just may not: no bounce is as high as it was thought to be.</summary>
    void MeetFarEdge(float height)
    {
        const float margin = 0.25f;
        if (height >= HighestTouch) _crashes = true;
        else if (height > HighestTouch - margin) _risk += PriceOfNearMiss * (height - HighestTouch + margin) / margin;
    }

    void HitStep(float height)
    {
        if (height > 0.7f) _crashes = true;
        else _risk += height > 0.35f ? 250 : 40;
    }
}
