namespace Brackenride;

/// <summary>How a bike pulls, brakes and jumps.</summary>
public sealed class ForceParameters
{
    /// <summary>The force that <see cref="MaxForce"/> stands for was tuned per step and in thousands.</summary>
    const float ForceScale = 1000 * Time.Step;

    /// <summary>The top speeds that the force curve was drawn for. Upgraded bikes are faster.</summary>
    const float DrawnTopSpeedKMH = 120, DrawnTopSpeedBackwardsKMH = 40;

    /// <summary>On the way to a higher top speed, a bike pulls as it does here on its curve.</summary>
    const float CruisingShare = 0.8f;

    /// <summary>From here on the engine has nothing left to give.</summary>
    internal const float ShareAtTopSpeed = 0.999f;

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

    /// <summary>Where a bike is on its force curve: 0 at rest, 1 at top speed.</summary>
    internal float SpeedShare(float speedKMH, bool isForward = true)
    {
        if (MaxSpeedKMH > DrawnTopSpeedKMH && speedKMH > CruisingShare * DrawnTopSpeedKMH)
            return MathF.Max(CruisingShare, (speedKMH - (MaxSpeedKMH - DrawnTopSpeedKMH)) / DrawnTopSpeedKMH);
        return speedKMH / (isForward ? DrawnTopSpeedKMH : DrawnTopSpeedBackwardsKMH);
    }

    /// <summary>Newtons at full gas; none at top speed.</summary>
    internal float ForceAt(float speedShare) => speedShare >= ShareAtTopSpeed ? 0 : ForceCurve.Evaluate(speedShare).Clamp01() * MaxForce * ForceScale;
}
