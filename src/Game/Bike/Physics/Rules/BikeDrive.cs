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

    /// <summary>Metres a second, each second: enough for the fastest bike on the shortest deck behind a goal, and no emergency stop.</summary>
    const float RollOutBraking = 16;

    /// <summary>Degrees between bike and ground from which on it climbs a wall.</summary>
    const float SteepAngle = 30;

    /// <summary>Braking on a steep climb counts as pulling back, for whoever watches the rider.</summary>
    public bool IsFakingBackflip { get; private set; }

    public void Step()
    {
        IsFakingBackflip = false;
        if (LevelController.Instance is { IsGoalReached: true, GameState: GameState.GameOver })
        {
            RollOut();
            return;
        }
        bool gas = BikeInputWrapper.IsPressingGas, brake = BikeInputWrapper.IsPressingBrake;
        if (!gas && !brake) return;

        var ground = GroundDirection();
        var share = bike.Force.SpeedShare(bike.SpeedKMH, isForward: gas);
        if (share > SlowestBraking && bike.IsAnyWheelOnGround && IsAgainstMotion(ground, gas, brake)) Brake(gas);
        else if (share < ForceParameters.ShareAtTopSpeed && bike.IsRearOnGround) Drive(ground, share, brake);
    }

    /// <summary>Behind the goal the keys belong to the pages: the rider stops by himself before the track ends.</summary>
    void RollOut()
    {
        if (bike.IsAnyWheelOnGround) bike.Rigidbody.Velocity = Vectors.MoveTowards(bike.Velocity, Vector3.Zero, RollOutBraking * Time.Step);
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
