namespace Brackenride;

/// <summary>How a bike is steadied between the moment its front wheel passes the lip of a ramp and the moment its rear wheel does.</summary>
public sealed class RampExitSmoothingParameters
{
    public bool SkipRampSmoothing = true;
    public bool AddAlsoTorque;
    public bool DontAddForceToRearWheelWhenExitingRamp;
    public bool KillAngularVelocityOneFrameAfterRampExit = true;
    public float TorqueFactor = 1;

    /// <summary>Metres per second.</summary>
    public float MinSpeed = 10;

    /// <summary>Physics steps with both wheels pressed in that make a ramp.</summary>
    public int FrameCountRequiredForDetectingRampExit = 5;

    /// <summary>A wheel whose suspension is pressed in less than this (0 to 1) counts as light.</summary>
    public float MinSuspensionCompressing = 0.15f;
}
