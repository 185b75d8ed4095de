namespace Brackenride;

/// <summary>How a bike pulls, brakes and jumps.</summary>
public sealed class ForceParameters
{
    /// <summary>Metres per second along the ground's normal.</summary>
    public float JumpForce;

    /// <summary>Seconds from the press to the jump: the rider crouches first.</summary>
    public float JumpDelay = 0.5f;

    public float MaxSpeedKMH = 100;
    public float MaxForce;

    /// <summary>The share of <see cref="MaxForce"/> (0 to 1) from standstill (0) to top speed (1).</summary>
    public AnimationCurve ForceCurve = new();

    /// <summary>Metres per second that the brakes take away in a second.</summary>
    public float BrakingSpeed;

    /// <summary>Lets the engine push nearer to the middle of the bike, by the amount below, so that it lifts the nose less.</summary>
    public bool ShouldUseCustomForcePointHelper;
    public float CustomForcePointHelperAmount01 = 1;
}
