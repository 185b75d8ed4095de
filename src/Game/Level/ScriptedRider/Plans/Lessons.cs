namespace Brackenride;

/// <summary>What a scripted rider has learnt from his falls: he doesn't come by the same place in the same way again.</summary>
sealed class Lessons
{
    /// <summary>Seconds after a take-off at which one flight is told from another: by then a jump that was pressed for has come.</summary>
    const float Telling = 0.5f;

    const float ShortestFlight = 0.2f;

    /// <summary>Flights that ended longer ago than this many seconds have nothing to do with a fall.</summary>
    const float Guilty = 4;

    /// <summary>Metres per second within which two rides are the same.</summary>
    const float SameSpeed = 1;

    const float PriceOfSameAgain = 400;

    readonly List<Mark> _learnt = [], _flights = [];
    Mark _latest, _takeOff;
    float _now, _airTime;

    /// <summary>Remembers how the last flights went, and how he rides now. Called with each decision.</summary>
    public void Watch(RiddenBike bike)
    {
        _now += ScriptedRider.SecondsPerDecision;
        if (!bike.Controller.IsAnyWheelOnGround)
        {
            _airTime += ScriptedRider.SecondsPerDecision;
            if (_airTime > Telling) return;
        }
        else
        {
            if (_airTime > ShortestFlight) _flights.Add(_latest);
            _airTime = 0;
        }
        _latest = new Mark(_now, bike.Place.X, bike.Velocity);
        if (bike.Controller.IsRearOnGround && bike.Controller.IsFrontWheelOnGround) _takeOff = _latest;
    }

    /// <summary>After a fall, or when he has given up.</summary>
    public void Learn()
    {
        // What went wrong where he left the ground can't always be seen from how he flew.
        _learnt.Add(_takeOff);
        _learnt.Add(_latest);
        foreach (var flight in _flights)
            if (flight.Time > _now - Guilty) _learnt.Add(flight);
        _flights.Clear();
        _airTime = 0;
    }

    /// <summary>What it costs to ride on from one place to another like this.</summary>
    public float RiskBetween(float from, float to, Vector2 velocity)
    {
        var risk = 0f;
        foreach (var bad in _learnt)
            if (bad.Place > from && bad.Place <= to && Vector2.DistanceSquared(bad.Velocity, velocity) < SameSpeed * SameSpeed) risk += PriceOfSameAgain;
        return risk;
    }

    readonly record struct Mark(float Time, float Place, Vector2 Velocity);
}
