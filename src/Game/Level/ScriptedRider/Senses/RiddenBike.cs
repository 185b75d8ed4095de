namespace Brackenride;

/// <summary>What a scripted rider knows and feels of his bike. Places and speeds are along the level and upwards.</summary>
sealed class RiddenBike(BikeController bike, LevelWay way)
{
    /// <summary>What the ground lets them do, as measured.</summary>
    const float ShareOfBrakes = 0.75f;

    public BikeController Controller => bike;

    public Vector2 Place => new(way.PlaceOf(bike.Position), bike.Position.Y);

    public Vector2 Velocity => new(Vector3.Dot(bike.Velocity, bike.LevelForward), bike.Velocity.Y);

    /// <summary>Degrees, nose down positive.</summary>
    public float Pitch => MathF.Atan2(-bike.Forward.Y, Vector3.Dot(bike.Forward, bike.LevelForward)) * Vectors.DegreesPerRadian;

    public float PitchRate => Vector3.Dot(bike.Rigidbody.AngularVelocity, Vector3.Cross(Vector3.UnitY, bike.LevelForward)) * Vectors.DegreesPerRadian;

    /// <summary>With its wheels.</summary>
    public float Mass { get; } = bike.Rigidbody.Mass + bike.Wheels.Sum(static wheel => wheel.GetComponent<Rigidbody>()!.Mass);

    /// <summary>Metres per second that are gained along the ground's normal.</summary>
    public float JumpSpeed => bike.Force.JumpForce;

    /// <summary>Seconds from the press to the leap: the button too takes a step to reach the bike.</summary>
    public float JumpAnswer => bike.Force.JumpDelay + Time.Step;

    /// <summary>In which a leap that is pressed for now will go.</summary>
    public Vector2 GroundNormal
    {
        get
        {
            var normals = Vector3.Zero;
            foreach (var wheel in bike.Wheels)
                if (wheel.IsOnGround) normals += wheel.GroundNormal;
            return Vector2.Normalize(new Vector2(Vector3.Dot(normals, bike.LevelForward), Math.Max(normals.Y, 0.01f)));
        }
    }

    /// <summary>In metres per second squared.</summary>
    public float Braking => ShareOfBrakes * bike.Force.BrakingSpeed;

    /// <summary>How quickly the bike starts to turn in the air, in degrees per second squared.</summary>
    public float FlipAcceleration { get; } = bike.Torque.FlipTorqueOnAir / bike.Rigidbody.Inertia.X * Vectors.DegreesPerRadian;

    /// <summary>At full gas, in metres per second squared.</summary>
    public float Acceleration(float speed) => bike.Force.ForceAt(bike.Force.SpeedShare(speed * 3.6f)) / Mass;
}
