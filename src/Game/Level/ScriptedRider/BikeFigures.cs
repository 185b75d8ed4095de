namespace Brackenride;

/// <summary>What a scripted rider knows of his bike.</summary>
readonly struct BikeFigures(BikeController bike)
{
    const float WheelMass = 8;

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
    public float Acceleration(float speed) => _force.ForceAt(_force.SpeedShare(speed * 3.6f)) / Mass;
}
