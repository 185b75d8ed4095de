namespace Brackenride;

/// <summary>What a scripted rider knows of his bike.</summary>
readonly struct BikeFigures(BikeController bike)
{
    const float WheelMass = 8;

    /// <summary>The engine's share is written for one physics step of a bike that weighs in tons.</summary>
    const float ForceScale = 1000 * Time.Step;

    readonly ForceParameters _force = bike.Force;

    /// <summary>With its wheels.</summary>
    public float Mass { get; } = bike.Rigidbody.Mass + 2 * WheelMass;

    /// <summary>Metres per second that are gained along the ground's normal.</summary>
    public float JumpSpeed => _force.JumpForce;

    public float JumpDelay => _force.JumpDelay;

    public float Braking => _force.BrakingSpeed;

    /// <summary>How quickly the bike starts to turn in the air, in degrees per second squared.</summary>
    public float FlipAcceleration { get; } = bike.Torque.FlipTorqueOnAir / bike.Rigidbody.Inertia.X * Vectors.DegreesPerRadian;

    /// <summary>At full gas, in metres per second squared.</summary>
    public float Acceleration(float speed)
    {
        var kmh = speed * 3.6f;
        var share = kmh / 120;
        if (_force.MaxSpeedKMH > 120 && kmh > 96) share = kmh > _force.MaxSpeedKMH - 24 ? (kmh - (_force.MaxSpeedKMH - 120)) / 120 : 0.8f;
        return share >= 0.999f ? 0 : Math.Clamp(_force.ForceCurve.Evaluate(share), 0, 1) * _force.MaxForce * ForceScale / Mass;
    }
}
