namespace Brackenride;

/// <summary>Steadies the bike while its front wheel has passed the lip of a ramp and its rear wheel hasn't, or it would leave nose first.</summary>
sealed class BikeRampExit(BikeController bike)
{
    int _stepsInsideRamp;

    public bool IsInProgress { get; private set; }

    public void Step()
    {
        var rules = bike.RampExitSmoothingParams;
        if (rules.SkipRampSmoothing) return;

        var body = bike.Rigidbody;
        if (bike.Velocity.Length() < rules.MinSpeed)
        {
            if (IsInProgress && rules.KillAngularVelocityOneFrameAfterRampExit && !BikeInputWrapper.GetIsPressingFlip) body.AngularVelocity = Vector3.Zero;
            Reset();
        }
        else if (!IsPressedIn(bike.RearWheel)) Reset();
        else if (IsPressedIn(bike.FrontWheel))
        {
            _stepsInsideRamp++;
            LiftNose(isLeaving: false);
        }
        else if (IsInProgress)
        {
            body.AngularVelocity = Vector3.Zero;
            LiftNose(isLeaving: true);
        }
        else if (_stepsInsideRamp >= rules.FrameCountRequiredForDetectingRampExit) IsInProgress = true;
        else _stepsInsideRamp = 0;
    }

    bool IsPressedIn(Wheel wheel) => wheel.IsOnGround && wheel.Compression > bike.RampExitSmoothingParams.MinSuspensionCompressing;

    /// <summary>Helps a nose that hangs below the line of the ramp: the more the further it hangs, once it is out.</summary>
    void LiftNose(bool isLeaving)
    {
        var rules = bike.RampExitSmoothingParams;
        if (!rules.AddAlsoTorque || BikeInputWrapper.GetIsPressingFlip) return;

        var degrees = Vectors.SignedAngle(bike.RearWheel.GroundNormal, bike.Up, bike.Transform.Right);
        if (degrees <= 0) return;
        var strength = isLeaving ? degrees / 10 + 1 : 1;
        bike.AddTorqueToWheel(bike.RearWheel, -strength * rules.TorqueFactor * bike.Torque.FlipBackwardTorqueOnGround);
    }

    void Reset()
    {
        _stepsInsideRamp = 0;
        IsInProgress = false;
    }
}
