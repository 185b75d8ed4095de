namespace Brackenride;

/// <summary>Throws the bike forward or backward, about a wheel on the ground or freely in the air.</summary>
sealed class BikeFlips(BikeController bike)
{
    const float ShareOnGround = 0.55f;

    public void Step()
    {
        if (!BikeInputWrapper.GetIsPressingFlip) return;

        var flip = bike.FlipInput;
        var torque = bike.Torque;
        if (!bike.IsAnyWheelOnGround) bike.Rigidbody.AddTorque(bike.Transform.Right * (flip * torque.FlipTorqueOnAir));
        else if (flip > 0)
            bike.AddTorqueToWheel(bike.IsFrontWheelOnGround ? bike.FrontWheel : bike.RearWheel, flip * torque.FlipForwardTorqueOnGround * ShareOnGround);
        else
            bike.AddTorqueToWheel(bike.IsRearOnGround ? bike.RearWheel : bike.FrontWheel, flip * torque.FlipBackwardTorqueOnGround * ShareOnGround);
    }
}
