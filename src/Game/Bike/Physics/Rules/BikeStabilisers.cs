namespace Brackenride;

/// <summary>Keeps a bike on the ground from turning faster than a rider can answer, and its front wheel down under full gas.</summary>
sealed class BikeStabilisers(BikeController bike)
{
    /// <summary>Metres per second at which the wind holds the nose down without help.</summary>
    const float SpeedWithoutHelp = 100;

    bool _areCollidersOff;

    public void Step()
    {
        var hax = bike.PhysicsHAX;
        var isFlipping = BikeInputWrapper.GetIsPressingFlip;
        if (bike.IsAnyWheelOnGround) LimitPitchRate(isFlipping ? hax.MaxAngularVelocityOnGroundFlipping : hax.MaxAngularVelocityOnGround);

        if (BikeInputWrapper.IsPressingGas && bike.IsRearOnGround && !bike.IsFrontWheelOnGround && !isFlipping)
            bike.AddTorqueToWheel(bike.FrontWheel, hax.AntiWheelieTorque * (1 - (bike.Velocity.Length() / SpeedWithoutHelp).Clamp01()));

        TurnOffColliders();
    }

    void LimitPitchRate(float limit)
    {
        var body = bike.Rigidbody;
        var right = bike.Transform.Right;
        var rate = Vector3.Dot(body.AngularVelocity, right);
        if (MathF.Abs(rate) > limit) body.AngularVelocity = right * (rate < 0 ? -limit : limit);
    }

    void TurnOffColliders()
    {
        if (_areCollidersOff || bike.CollidersToTurnOffOnHighSpeeds.Length == 0) return;

        _areCollidersOff = true;
        foreach (var collider in bike.CollidersToTurnOffOnHighSpeeds) collider.Enabled = false;
    }
}
