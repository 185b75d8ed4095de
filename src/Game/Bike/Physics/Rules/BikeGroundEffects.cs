namespace Brackenride;

/// <summary>What the ground does to the bike beyond carrying it: water slows it down, moving platforms take it along.</summary>
sealed class BikeGroundEffects(BikeController bike)
{
    /// <summary>Metres per second that slow ground takes away in a second.</summary>
    const float SlowDown = 30;

    /// <summary>Of the platform under the bike in the last step; zero when there was none.</summary>
    public Vector3 PlatformVelocity { get; private set; }

    public void Step()
    {
        if (bike.IsOnCustomGround) SlowDownOnGround();
        FollowPlatform();
    }

    void SlowDownOnGround()
    {
        var share = bike.CustomGroundSlowingDownPercentage;
        var top = bike.Force.MaxSpeedKMH;
        if (share >= bike.SpeedKMH / top) return;

        var target = bike.Velocity.Normalised() * (share * top / 3.6f);
        bike.Rigidbody.Velocity = Vectors.MoveTowards(bike.Velocity, target, SlowDown * Time.Step);
    }

    /// <summary>Wheels have no grip, so a platform's acceleration is handed on, as far as it goes along the bike.</summary>
    void FollowPlatform()
    {
        var velocity = Vector3.Zero;
        foreach (var wheel in bike.Wheels)
            if (wheel.IsOnMovingPhysicsPlatform && wheel.MovingPhysicsPlatformSpeed.Length() > velocity.Length()) velocity = wheel.MovingPhysicsPlatformSpeed;

        var acceleration = (velocity - PlatformVelocity) / Time.Step;
        PlatformVelocity = velocity;
        if (acceleration == Vector3.Zero) return;

        var share = MathF.Abs(Vector3.Dot(bike.Forward, acceleration.Normalised()));
        bike.Rigidbody.AddForce(acceleration * share, ForceMode.Acceleration);
    }
}
