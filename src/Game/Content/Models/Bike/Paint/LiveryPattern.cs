namespace Brackenride;

/// <summary>The designs in which a bike's plastic parts are painted.</summary>
public enum LiveryPattern
{
    /// <summary>Slanted wedges that run up towards the front.</summary>
    Slash,

    /// <summary>Thin lines from nose to tail.</summary>
    Lines,

    /// <summary>Chequered flags on the sides.</summary>
    Chequers,

    /// <summary>Rays that spread from the steering head.</summary>
    Rays,
}
