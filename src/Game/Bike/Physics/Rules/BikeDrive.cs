namespace Brackenride;

/// <summary>Gas and brake: the engine pushes along the ground where the rear wheel touches it.</summary>
sealed class BikeDrive(BikeController bike)
{
    /// <summary>Below this speed (metres per second) a steep face ahead leads the bike upwards, with less force than level ground would.</summary>
    const float SlowSpeed = 8, ForceAtFace = 0.8f;

    /// <summary>How much of the way over the ground is left in the way up the face.</summary>
    const float GroundShare = 0.2f;

    /// <summary>Slower bikes don't brake, they set off the other way. A share of the force curve.</summary>
    const float SlowestBraking = 0.05f;

    /// <summary>Braking a roll backwards on the front wheel alone needs this much more torque.</summary>
    const float FrontWheelOnlyFactor = 20;

    /// <summary>Degrees between bike and ground from which on it climbs a wall.</summary>
    const float SteepAngle = 30;

    bool _hasSetOff;

    /// <summary>Braking on a steep climb counts as pulling back, for whoever watches the rider.</summary>
    public bool IsFakingBackflip { get; private set; }

    public void Step()
    {
        IsFakingBackflip = false;
        bool gas = BikeInputWrapper.IsPressingGas, brake = BikeInputWrapper.IsPressingBrake;
        _hasSetOff |= gas;
        if (!gas && !brake)
        {
            if (!_hasSetOff) StayAtStart();
            return;
        }

        var ground = GroundDirection();
        var share = bike.Force.SpeedShare(bike.SpeedKMH, isForward: gas);
        if (share > SlowestBraking && bike.IsAnyWheelOnGround && IsAgainstMotion(ground, gas, brake)) Brake(gas);
        else if (share < ForceParameters.ShareAtTopSpeed && bike.IsRearOnGround) Drive(ground, share, brake);
    }

    /// <summary>
    /// Whoever only tries the brake where he begins has his feet on the ground, and doesn't roll back off the track. On a slope nothing holds him.
    /// </summary>
    void StayAtStart()
    {
        const float steepest = 0.1f;
        if (bike.IsRearOnGround && MathF.Abs(bike.RearWheel.GroundForward.Y) < steepest && Vector3.Dot(bike.Velocity, bike.LevelForward) < 0) bike.SlowDown();
    }

    Vector3 GroundDirection()
    {
        var rear = bike.RearWheel;
        var ground = rear.GroundForward;
        if (!rear.Nylkyttaako || bike.Velocity.Length() >= SlowSpeed) return ground;

        var face = rear.NylkytysGroundForward;
        return (face + (ground - face) * GroundShare) * ForceAtFace;
    }

    bool IsAgainstMotion(Vector3 ground, bool gas, bool brake)
    {
        if (bike.Velocity.Length() <= 1) return false;

        var angle = Vectors.Angle(ground, bike.Velocity);
        return (brake && angle < 90) || (gas && angle > 90);
    }

    void Brake(bool gas)
    {
        var torque = bike.Torque.BrakingTorque * (bike.SpeedKMH / bike.Torque.MaxBrakeTorqueSpeedKMH).Clamp01();
        if (!gas) bike.AddTorqueToWheel(bike.IsFrontWheelOnGround ? bike.FrontWheel : bike.RearWheel, torque);
        else if (bike.IsRearOnGround) bike.AddTorqueToWheel(bike.RearWheel, -torque);
        else bike.AddTorqueToWheel(bike.FrontWheel, -torque * FrontWheelOnlyFactor);

        bike.Rigidbody.Velocity = Vectors.MoveTowards(bike.Velocity, Vector3.Zero, bike.Force.BrakingSpeed * Time.Step);
    }

    void Drive(Vector3 ground, float speedShare, bool brake)
    {
        var force = bike.Force;
        var rear = bike.RearWheel;
        var strength = force.ForceAt(speedShare);
        if (bike.IsOnCustomGround) strength *= bike.CustomGroundSlowingDownPercentage;
        var push = ground * (strength * BikeInputWrapper.GetGasInput);
        var point = rear.GroundPoint;

        var steepness = Vectors.Angle(rear.GroundForward, bike.Forward);
        if (steepness > SteepAngle)
        {
            var wall = (steepness / 90).Clamp01();
            push *= 1 + wall * (bike.WheelieBonus - 1);
            point = point.Lerp(bike.Position, wall * bike.PhysicsHAX.WheelieHelper01);
        }
        if (force.ShouldUseCustomForcePointHelper)
            point = point.Lerp(bike.Position, force.CustomForcePointHelperAmount01);

        bike.Rigidbody.AddForceAtPosition(WithoutPushIntoObstacle(push), point);
        if (brake && !BikeInputWrapper.GetIsPressingFlip && ground.Y > 0.5f) IsFakingBackflip = true;
    }

    Vector3 WithoutPushIntoObstacle(Vector3 push)
    {
        var front = bike.FrontWheel;
        return front.IsPenetrating && Vector3.Dot(push, front.PentrationNormal) < 0
            ? Vectors.ProjectOnPlane(push, front.PentrationNormal)
            : push;
    }
}
