namespace Brackenride.Engine;

/// <summary>What the numbers of a push mean.</summary>
public enum ForceMode
{
    /// <summary>Newtons that act during the next physics step.</summary>
    Force,

    /// <summary>Metres per second squared during the next physics step, whatever the mass.</summary>
    Acceleration,

    /// <summary>Newton seconds, at once.</summary>
    Impulse,

    /// <summary>Metres per second, at once, whatever the mass.</summary>
    VelocityChange,
}
