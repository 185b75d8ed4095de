namespace Brackenride;

/// <summary>Places and spins the wheel that the player sees. The physical one is pushed about too roughly to be looked at.</summary>
sealed class VisualWheel
{
    const float SlowestFollow = 0.01f;
    const int SkippedAfterMiss = 2;

    static readonly (float Sin, float Cos)[] _playersFan = Fan(20);
    static readonly (float Sin, float Cos)[] _ghostsFan = Fan(10);

    readonly Wheel _wheel;
    readonly Suspension _suspension;
    float _offset;
    float _angle;
    float _degreesPerSecond;
    Vector3 _lastPosition;

    public VisualWheel(Wheel wheel, Suspension suspension)
    {
        (_wheel, _suspension) = (wheel, suspension);
        _lastPosition = wheel.VisualPosition;
        _offset = Vector3.Distance(wheel.VisualPosition, wheel.Marker.Position);
    }

    public void Update()
    {
        Spin();
        Place();
    }

    /// <summary>Rolls as far as the bike has moved. In the air the wheel goes on turning as it did.</summary>
    void Spin()
    {
        if (_wheel.IsOnGround && _wheel.Bike is not { ShouldHoldStill: true }) _degreesPerSecond = RollingSpeed();

        _angle = (_angle + _degreesPerSecond * Time.Delta) % 360;
        _wheel.VisualTransform.LocalRotation = Rotations.Euler(_angle, 0, 0);
    }

    float RollingSpeed()
    {
        var velocity = _wheel.BikeBody.Velocity;
        if (Time.Delta <= 0.001f || velocity.Length() < 0.01f) return 0;

        var position = _wheel.VisualPosition;
        var way = MathF.Min(Vector3.Distance(position, _lastPosition), Vector3.Distance(_wheel.GroundPoint, _wheel.LastGroundPoint));
        _lastPosition = position;
        var sign = Vectors.Angle(velocity, _wheel.GroundForward) < 90 ? 1 : -1;
        return way * sign * Vectors.DegreesPerRadian / _wheel.Radius / Time.Delta;
    }

    /// <summary>
    /// Rides with the body and slides down to the ground as quickly as the suspension works.
    /// It never lags behind on its way up, or it would sink into the deck.
    /// </summary>
    void Place()
    {
        var marker = _wheel.Marker;
        var visual = _wheel.VisualTransform;
        Vector3 from = marker.Position, down = -marker.Up;
        var position = from + down * _offset;

        var isOverGround = _wheel.FindsGround(out var ground);
        var target = isOverGround
            ? ClearOfGround(_wheel.PlaceOn(ground), down)
            : _wheel.Position + down * _wheel.VisualWheelOffset;

        visual.Position = _wheel.IsPenetrating || (isOverGround && Vector3.Dot(position - target, down) > 0)
            ? target
            : Vectors.MoveTowards(position, target, Time.Delta * _wheel.TESTI10 * MathF.Max(_suspension.Activity, SlowestFollow));
        _offset = Vector3.Distance(visual.Position, from);
    }

    /// <summary>Lifts the wheel until its rim clears the ground before and behind it too.</summary>
    Vector3 ClearOfGround(Vector3 place, Vector3 down)
    {
        var forward = _wheel.Transform.Forward;
        var nearest = _wheel.Radius;
        var fan = _wheel.IsGhost ? _ghostsFan : _playersFan;
        for (var i = 0; i < fan.Length; i++)
        {
            var (sin, cos) = fan[i];
            if (PhysicsWorld.Raycast(place, down * cos - forward * sin, _wheel.Radius, out var hit, _wheel.StandsOn))
                nearest = MathF.Min(nearest, hit.Distance);
            else i += SkippedAfterMiss;
        }
        return place + _wheel.Up * (_wheel.Radius - nearest);
    }

    static (float, float)[] Fan(int count)
    {
        var fan = new (float, float)[count];
        for (var i = 0; i < count; i++) fan[i] = MathF.SinCos((i / (count - 1f) * 90 - 45) / Vectors.DegreesPerRadian);
        return fan;
    }
}
