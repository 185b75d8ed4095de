namespace Brackenride;

/// <summary>How hard a bike turns about its side axis. Each torque is the size of a pair of opposite forces, not a moment.</summary>
public sealed class TorqueParameters
{
    public float FlipTorqueOnAir;
    public float FlipForwardTorqueOnGround;
    public float FlipBackwardTorqueOnGround;
    public float BrakingTorque;

    /// <summary>From this speed on the brakes dip the nose with all of <see cref="BrakingTorque"/>.</summary>
    public float MaxBrakeTorqueSpeedKMH;
}
