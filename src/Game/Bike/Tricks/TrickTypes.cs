namespace Brackenride;

/// <summary>What riders do besides riding.</summary>
public enum TrickTypes
{
    FRONTFLIP = 0,
    BACKFLIP = 1,

    /// <summary>Rides on the rear wheel.</summary>
    WHEELIE = 2,

    /// <summary>Rides on the front wheel.</summary>
    STOPPIE = 3,
}
