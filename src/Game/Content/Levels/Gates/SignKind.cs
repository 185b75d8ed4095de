namespace Brackenride;

/// <summary>What a sign asks of the rider, or tells him.</summary>
public enum SignKind
{
    /// <summary>Keep the throttle open.</summary>
    Gas,

    /// <summary>Let it go in time.</summary>
    Slow,

    /// <summary>A ramp, and behind it a flight.</summary>
    Ramp,

    /// <summary>The way goes on far below.</summary>
    Drop,

    /// <summary>Air enough for a somersault.</summary>
    Flip,
}
